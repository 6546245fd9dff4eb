// News for whoever works at a screen, with the one thing to do about it. It stands for as long as it is true.
import { Button, type PressHandler } from "./button.tsx";
import { FloatingBanner } from "./floating-banner.tsx";

export interface BannerProps {
  text: string;
  action: string;
  onPress: PressHandler;
  /** "status" can wait until a screen reader has finished. */
  role?: "alert" | "status";
}

export function Banner(props: BannerProps) {
  return (
    <FloatingBanner place="corner" tone="warn" role={props.role ?? "alert"}>
      <p>{props.text}</p>
      <Button size="small" onPress={props.onPress}>
        {props.action}
      </Button>
    </FloatingBanner>
  );
}
