// The outcome of a check. Good news is framed; a warning and bad news are filled.
import { type ParentProps, Show } from "solid-js";
import { Button, type PressHandler } from "./button.tsx";
import type { DotTone } from "./chip.tsx";
import "./styles/verdict.css";

export interface VerdictProps extends ParentProps {
  tone: DotTone;
  heading?: string;
  class?: string;
}

export function Verdict(props: VerdictProps) {
  return (
    <div class={`verdict ${props.tone} ${props.class ?? ""}`} role="status">
      <Show when={props.heading}>
        <h3>
          <bdi>{props.heading}</bdi>
        </h3>
      </Show>
      {props.children}
    </div>
  );
}

/** What a verdict found, one `Finding` a line. */
export function Findings(props: ParentProps) {
  return <ul class="findings">{props.children}</ul>;
}

export function Finding(props: { text: string; tone?: DotTone; onPress?: PressHandler }) {
  return (
    <li>
      <i class={`dot ${props.tone ?? ""}`} />
      <Show when={props.onPress} fallback={<p dir="auto">{props.text}</p>}>
        <Button onPress={props.onPress}>
          <bdi>{props.text}</bdi>
        </Button>
      </Show>
    </li>
  );
}
