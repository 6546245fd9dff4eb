// Deletes this screen's set-up, but never together with sales that head office does not have yet.
import { translate } from "#core";
import { Button, type ButtonTone } from "#ui/button.tsx";
import { webTillClient } from "./client/web-till-client.ts";

export function ForgetButton(props: { label: string; tone: ButtonTone; unsynced: number | undefined }) {
  const waits = () => (props.unsynced ?? 0) > 0;
  return (
    <Button
      tone={props.tone}
      disabled={props.unsynced === undefined || waits()}
      onPress={webTillClient.forget}
    >
      {waits() ? translate("Wait for sales to sync") : props.label}
    </Button>
  );
}
