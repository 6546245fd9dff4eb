// The cash that the customer hands over, typed or picked, and the change that it makes.
import { Index, Show } from "solid-js";
import { centsToRandText, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import type { PayForm } from "./pay-form.ts";
import { SpokenAmount } from "./spoken-amount.tsx";
import { quickCash } from "./tender.ts";

/**
 * Typed and picked cash share one state, the form's cashText: a quick button writes its amount
 * there as text. It is marked as chosen by comparing tendered(), so typing the same sum marks it
 * too.
 */
export function CashPanel(props: { form: PayForm; onEnter: () => void }) {
  // Taken once, when the panel is made. The accessors stay live, but a different form passed in
  // later would not be picked up.
  const { part, charge, tendered, change, cashText, setCashText } = props.form;
  // Missing, empty and whitespace-only text all count as blank, which hides the change line and
  // marks "Exact" as chosen.
  const blank = () => !cashText()?.trim();
  // A change() of NaN flags the field as invalid and hides the line below it. A negative one is a
  // shortfall, shown without its sign: -3000 reads as "Short" with 3000 cents.
  return (
    <div class="pay-cash">
      <Field
        label={translate("Cash received")}
        inputMode="decimal"
        placeholder={centsToRandText(charge())}
        aria-invalid={Number.isNaN(change())}
        value={cashText() ?? ""}
        onText={setCashText}
        onEnter={props.onEnter}
      />
      <Show when={!blank() && !Number.isNaN(change())}>
        <SpokenAmount
          class={`pay-change ${change() >= 0 ? "good" : "error"}`}
          cents={Math.abs(change())}
          words={(R) => (change() >= 0 ? translate("Change {R}", { R }) : translate("Short {R}", { R }))}
        />
      </Show>
      <div class="pay-quick">
        <Button size="two-line" chosen={blank()} disabled={part() === 0} onPress={() => setCashText("")}>
          {translate("Exact")}
          <small class="num">{formatMoneyPlain(charge())}</small>
        </Button>
        <Index each={quickCash(charge())}>
          {(amount) => (
            <Button
              size="two-line"
              chosen={tendered() === amount()}
              disabled={part() === 0}
              onPress={() => setCashText(centsToRandText(amount()))}
            >
              <span class="num">{formatMoneyPlain(amount())}</span>
              <small>{translate("change {R}", { R: formatMoneyPlain(amount() - charge()) })}</small>
            </Button>
          )}
        </Index>
      </div>
    </div>
  );
}
