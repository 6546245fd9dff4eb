// What the forms for a delivery and for a transfer share: where the goods go, and the way back and on.
import { createSignal } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import type { Receiving } from "./create-receiving.ts";

export function PutItIn(props: { receiving: Receiving }) {
  return (
    <LocationSelect
      label={translate("Put it in")}
      none={translate("Each item's usual place")}
      value={props.receiving.location()}
      onChange={props.receiving.setLocation}
    />
  );
}

export function Overtaken() {
  return (
    <ErrorLine
      text={translate(
        "This order was received or changed meanwhile. Close this form and check what is still expected.",
      )}
    />
  );
}

export interface ReceiveButtonsProps {
  ready: boolean;
  /** Something is still being saved for this form. */
  held?: boolean;
  onReceive: () => Promise<void>;
  onBack: () => void;
}

export function ReceiveButtons(props: ReceiveButtonsProps) {
  // The answer ends the screen, so no other delivery may be begun before it comes.
  const [sending, setSending] = createSignal(false);

  async function receive(): Promise<void> {
    setSending(true);
    await props.onReceive();
    setSending(false);
  }

  return (
    <>
      <Button tone="ghost" size="large" disabled={props.held || sending()} onPress={() => props.onBack()}>
        {translate("Back")}
      </Button>
      <Button nextStep size="large" disabled={props.held || !props.ready} onPress={receive}>
        {translate("Receive")}
      </Button>
    </>
  );
}
