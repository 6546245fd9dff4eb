// Deletes this screen's set-up, but never together with sales that head office has still to get.
import { translate } from "#core";
import { Button, type ButtonProps } from "#ui/button.tsx";
import { webTillClient } from "./client/web-till-client.ts";

interface ForgetButtonProps extends Pick<ButtonProps, "nextStep" | "tone"> {
  label: string;
  /** How many events still have to reach head office; undefined until that is known. */
  waitsFor: number | undefined;
}

export function ForgetButton(props: ForgetButtonProps) {
  const waits = () => (props.waitsFor ?? 0) > 0;
  return (
    <Button
      nextStep={props.nextStep}
      tone={props.tone}
      disabled={props.waitsFor === undefined || waits()}
      onPress={webTillClient.forget}
    >
      {waits() ? translate("Wait for sales to sync") : props.label}
    </Button>
  );
}
