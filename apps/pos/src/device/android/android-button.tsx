import { Button, type ButtonProps } from "#ui/button.tsx";
import { androidBusy } from "./android-device.ts";

/** Android does one thing at a time. */
export function AndroidButton(props: ButtonProps) {
  return <Button {...props} disabled={androidBusy()} />;
}
