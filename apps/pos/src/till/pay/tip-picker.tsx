// The tip that goes with the next cash, card or QR payment.
import { For } from "solid-js";
import { translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import type { PayForm } from "./pay-form.ts";
import { takesTip } from "./pay-methods.ts";
import { tipFor, tipPercentages } from "./tender.ts";

/**
 * Keeps no state of its own: the tip, the typed text and whether it can be read all live in the
 * form, whose members are taken once at mounting.
 */
export function TipPicker(props: { form: PayForm }) {
  const { method, part, tip, tipText, pickTip, typeTip, isTipReadable } = props.form;
  // Barring disables the buttons and the field but does not clear a tip that was picked before.
  const barred = () => !takesTip(method());
  return (
    <>
      <h3>{translate("Tip")}</h3>
      <div class="pay-tips">
        <Button chosen={tip() === 0} disabled={barred()} onPress={() => pickTip(0)}>
          {translate("No tip")}
        </Button>
        <For each={tipPercentages}>
          {(percentage) => {
            // A function, so that the amount follows the part being paid. A button counts as
            // chosen by its amount, not its percentage: when the part changes, a tip picked
            // earlier may match none, and a typed one lights the field instead.
            const amount = () => tipFor(part(), percentage);
            return (
              <Button
                size="two-line"
                chosen={tip() > 0 && tip() === amount() && tipText() === ""}
                disabled={barred() || part() === 0}
                onPress={() => pickTip(amount())}
              >
                {`${percentage}% `}
                <small class="num">{formatMoneyPlain(amount())}</small>
              </Button>
            );
          }}
        </For>
        <Field
          class={tip() > 0 && tipText() !== "" ? "on" : undefined}
          inputMode="decimal"
          disabled={barred()}
          placeholder={translate("Other")}
          aria-label={translate("Tip in rand")}
          aria-invalid={!isTipReadable()}
          value={tipText()}
          onText={typeTip}
        />
      </div>
    </>
  );
}
