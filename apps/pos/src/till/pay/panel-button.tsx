// The button with which a panel takes its payment. Like the dialog's own it rests when a part has just been
// paid, so that a second tap does not pay the next part.
import { createMemo, type ParentProps } from "solid-js";
import { orderById } from "#frame/agent/agent-store.ts";
import { Button, type PressHandler } from "#ui/button.tsx";
import { isFoodComing } from "../entry/add-line.ts";
import { paymentOnItsWay } from "../money/payments.ts";
import { createButtonRest } from "./button-rest.ts";

export interface PanelButtonProps extends ParentProps {
  orderId: string;
  disabled?: boolean;
  onPress: PressHandler;
}

export function PanelButton(props: PanelButtonProps) {
  const { rest, admit } = createButtonRest([createMemo(() => orderById(props.orderId)?.due)]);
  const busy = () => paymentOnItsWay(props.orderId);
  return (
    <Button
      tone="primary"
      size="large"
      class="pay-panel-button"
      busy={busy()}
      disabled={props.disabled || isFoodComing()}
      aria-disabled={rest() && !busy() ? true : undefined}
      data-rest={rest()}
      onPress={() => admit() && props.onPress()}
    >
      {props.children}
    </Button>
  );
}
