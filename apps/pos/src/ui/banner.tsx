// News for whoever works at a screen, with the one thing to do about it. It stands for as long as it is true.
import { Button, type PressHandler } from "./button.tsx";
import { FloatingBanner, type Urgency } from "./floating-banner.tsx";

export interface BannerProps {
  text: string;
  action: string;
  /** For where its text has no room. When absent, its action stands there. */
  name?: string;
  urgency?: Urgency;
  onPress: PressHandler;
  /** "status" can wait until a screen reader has finished. */
  role?: "alert" | "status";
}

export function Banner(props: BannerProps) {
  return (
    <FloatingBanner
      wide
      place="corner"
      name={props.name ?? props.action}
      tone="warn"
      urgency={props.urgency}
      role={props.role ?? "alert"}
    >
      <p class="whole-lines">{props.text}</p>
      <Button size="small" onPress={props.onPress}>
        {props.action}
      </Button>
    </FloatingBanner>
  );
}
