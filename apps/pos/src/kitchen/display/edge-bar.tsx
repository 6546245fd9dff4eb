// The bar on an edge beyond which there are tickets (out-of-sight.ts). It lies over others, and takes the taps there: who
// taps it wants to read on, and must not bump what it covers.
import { Button } from "#ui/button.tsx";

interface EdgeBarProps {
  edge: "above" | "below" | "left" | "right";
  onPress: () => void;
}

export function EdgeBar(props: EdgeBarProps) {
  return (
    // Keys and screen readers go from ticket to ticket.
    <Button
      class={`kds-edge kds-edge-${props.edge}`}
      kind="rapid"
      tabindex={-1}
      aria-hidden="true"
      onPress={props.onPress}
    >
      {/* The style sheet turns those to a side, which some devices would draw as small pictures */}
      <span class="kds-arrow">{props.edge === "below" ? "▼" : "▲"}</span>
    </Button>
  );
}
