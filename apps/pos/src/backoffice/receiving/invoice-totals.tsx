// The totals as the invoice prints them, and whether the lines come to the same.
import { Show } from "solid-js";
import { centsToRandText, type InvoiceReconciliation, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { MoneyField } from "#ui/number-field.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { Verdict } from "#ui/verdict.tsx";
import type { Delivery } from "./delivery.ts";
import styles from "./receiving.module.css";

/**
 * Keeps no state of its own: every control shows a field of `delivery` and reports a change as an
 * object with that one field, for the parent to merge. A handler that sent more fields could
 * overwrite what was typed elsewhere.
 */
export function InvoiceTotals(props: { delivery: Delivery; onChange: (fields: Partial<Delivery>) => void }) {
  return (
    <section class={styles.totals}>
      <h3>{translate("Invoice totals")}</h3>
      <MoneyField
        label={translate("Delivery charge ex VAT (R)")}
        placeholder={centsToRandText(0)}
        value={props.delivery.freight}
        onValue={(freight) => props.onChange({ freight })}
      />
      <div>
        <p class="aside">{translate("Spread the delivery charge")}</p>
        <Tabs<Delivery["freightBy"]>
          label={translate("Spread the delivery charge")}
          options={[
            { value: "value", label: translate("By value") },
            { value: "qty", label: translate("By quantity") },
          ]}
          value={props.delivery.freightBy}
          onChange={(freightBy) => props.onChange({ freightBy })}
        />
      </div>
      <MoneyField
        label={translate("Invoice total ex VAT (R)")}
        placeholder={translate("As printed")}
        value={props.delivery.totalEx}
        onValue={(totalEx) => props.onChange({ totalEx })}
      />
      <MoneyField
        label={translate("Invoice total incl VAT (R)")}
        placeholder={translate("As printed")}
        value={props.delivery.totalInc}
        onValue={(totalInc) => props.onChange({ totalInc })}
      />
    </section>
  );
}

/**
 * The delivery part brings its own leading space and is empty without a charge, so the sentence
 * reads "incl VAT." and not "incl VAT ." when there is none.
 */
function inclText({ freight_ex }: InvoiceReconciliation): string {
  const delivery =
    freight_ex > 0 ? translate(" (with {R} delivery)", { R: formatMoneyPlain(freight_ex) }) : "";
  return translate("incl VAT{x}.", { x: delivery });
}

/**
 * An empty string makes the caller's `Show` leave the verdict out. The sign is dropped, so too
 * much and too little read alike. With `diff_inc` 0 and `diff_ex` -500 the text names 500 cents,
 * as both 0 and null fall through to the other total.
 */
function agreementText({ ok, diff_ex, diff_inc }: InvoiceReconciliation): string {
  // Must come before the check of `ok`: with no difference to report, nothing was compared, and
  // "Matches the invoice." would claim too much.
  if (diff_ex === null && diff_inc === null) return "";
  if (ok) return translate("Matches the invoice.");
  // With a slip in the other total, the one incl VAT may be exact.
  const difference = formatMoneyPlain(Math.abs(diff_inc || diff_ex || 0));
  return translate("The invoice differs by {R}: check the lines (a manager can accept it).", {
    R: difference,
  });
}

/**
 * `bdi` keeps the digits and signs of an amount in their own order inside a right-to-left
 * sentence.
 */
function Amount(props: { cents: number; class?: string }) {
  return (
    <b class={props.class}>
      <bdi>{formatMoneyPlain(props.cents)}</bdi>
    </b>
  );
}

/**
 * Takes finished sums and calculates nothing. `ok` sets both the tone and the colour of the
 * sentence on agreement, while the credit depends on `credit_inc` alone and can show beside a
 * matching invoice.
 */
export function InvoiceVerdict(props: { sums: InvoiceReconciliation }) {
  return (
    <Verdict tone={props.sums.ok ? "ok" : "bad"} class={styles.verdict}>
      <p dir="auto">
        <span>
          {translate("Lines add up to")} <Amount cents={props.sums.total_ex} />{" "}
          {translate("ex VAT, VAT {R},", { R: formatMoneyPlain(props.sums.vat) })}
        </span>{" "}
        <span>
          <Amount class="verdict-sum" cents={props.sums.total_inc} /> {inclText(props.sums)}
        </span>
      </p>
      <p dir="auto">
        <Show when={agreementText(props.sums)}>
          {(text) => <strong classList={{ good: props.sums.ok }}>{text()}</strong>}
        </Show>{" "}
        <Show when={props.sums.credit_inc > 0}>
          <span>
            {translate("Credit to claim:")} <Amount cents={props.sums.credit_inc} /> {translate("incl VAT.")}
          </span>
        </Show>
      </p>
    </Verdict>
  );
}
