// Payments that are taken somewhere else and recorded here by their reference.
import { For, Show } from "solid-js";
import { qrApps, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Field } from "#ui/fields.tsx";
import { qrAppLabels } from "../money/qr-apps.ts";
import { tipSuffix } from "./pay-form.ts";
import type { PaySession } from "./pay-session.ts";

/**
 * Panels for payments taken outside the till, by card slip or QR code, where the cashier types in
 * a reference. The fields write straight into the session's form, and nothing is recorded here:
 * that is left to the session's step. Both ways share the question of how much was paid, which
 * appears only when the bill no longer gives a single answer.
 */
export function SlipPanel(props: { session: PaySession }) {
  return (
    <div class="stack pay-reference">
      <p>
        {translate(
          "No card terminal linked to this till. Take the card on the standalone machine, then enter the slip reference.",
        )}
      </p>
      <SlipReference session={props.session} />
    </div>
  );
}

/**
 * Kept apart from the panel above, so that the amount and the reference can be asked for without
 * the advice about a missing terminal.
 */
export function SlipReference(props: { session: PaySession }) {
  const { slipReference, setSlipReference } = props.session.form;
  return (
    <>
      <PaidAmount session={props.session} />
      <Field placeholder={translate("Slip reference")} value={slipReference()} onText={setSlipReference} />
    </>
  );
}

/** Asked once the bill has changed: only the cashier can see what was paid. */
function PaidAmount(props: { session: PaySession }) {
  const { form, outside } = props.session;
  // One choice that differs from the current part is enough to ask. With a part of 5000 and 5000
  // as the only choice nothing is shown; with 5000 and 4000 both are offered. The tip appears in
  // the label only: the value picked is the sum without it.
  return (
    <Show when={outside.choices().some((sum) => sum !== form.part())}>
      <ChoiceButtons
        headed
        label={translate("The bill has changed. How much has the customer paid?")}
        options={outside
          .choices()
          .map((value) => ({ value, label: formatMoneyPlain(value) + tipSuffix(form.tip()) }))}
        value={outside.amount()}
        onChange={outside.pick}
      />
    </Show>
  );
}

/**
 * Enter in the reference field presses the session's step button instead of recording directly, so
 * whatever disables that button holds Enter back too.
 */
export function QrPanel(props: { session: PaySession }) {
  const { part, tip, qrApp, setQrApp, qrReference, setQrReference } = props.session.form;
  return (
    <div class="stack pay-reference">
      <div class="columns">
        <For each={qrApps}>
          {(app) => (
            <Button chosen={qrApp() === app} onPress={() => setQrApp(app)}>
              {app === "other" ? translate("Other QR") : qrAppLabels[app]}
            </Button>
          )}
        </For>
      </div>
      <p>
        {translate(
          "The customer scans the store's code and pays {R}. When the payment shows in the merchant app, enter its reference.",
          { R: formatMoneyPlain(part()) + tipSuffix(tip()) },
        )}
      </p>
      <PaidAmount session={props.session} />
      <Field
        placeholder={translate("Payment reference")}
        value={qrReference()}
        onText={setQrReference}
        onEnter={props.session.pressStep}
      />
    </div>
  );
}
