// The button with which a panel takes its payment. Like the dialog's own it rests when a part has just been
// paid, so that a second tap does not pay the next part.
import type { ParentProps } from "solid-js";
import { orderById } from "#frame/agent/agent-store.ts";
import { Button, type PressHandler } from "#ui/button.tsx";
import { isFoodComing } from "../entry/add-line.ts";
import { paymentOnItsWay } from "../money/payments.ts";

export interface PanelButtonProps extends ParentProps {
  orderId: string;
  disabled?: boolean;
  onPress: PressHandler;
}

export function PanelButton(props: PanelButtonProps) {
  const busy = () => paymentOnItsWay(props.orderId);
  return (
    <Button
      nextStep
      size="large"
      class="pay-panel-button"
      about={`due ${orderById(props.orderId)?.due}`}
      busy={busy()}
      disabled={props.disabled || isFoodComing()}
      onPress={props.onPress}
    >
      {props.children}
    </Button>
  );
}
