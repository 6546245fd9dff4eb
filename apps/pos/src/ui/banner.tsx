// News above what somebody works at, with the one thing to do about it. It stands for as long as it is true.
import { Button, type PressHandler } from "./button.tsx";

export interface BannerProps {
  text: string;
  action: string;
  onPress: PressHandler;
  /** "status" can wait until a screen reader has finished. */
  role?: "alert" | "status";
}

export function Banner(props: BannerProps) {
  return (
    <div class="banner" role={props.role ?? "alert"}>
      <span>{props.text}</span>
      <Button size="small" onPress={props.onPress}>
        {props.action}
      </Button>
    </div>
  );
}
