// What there is to say and do about the scanned invoice that fills the form.
import { For, Show } from "solid-js";
import { type InvoiceScanResult, type ScannedInvoiceLine, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Select } from "#ui/select.tsx";
import { Verdict } from "#ui/verdict.tsx";
import { stockedOptions } from "../../picking/item-picker.tsx";
import type { InvoiceFinding } from "./check-invoice.ts";
import { InvoiceChecks } from "./invoice-checks.tsx";
import styles from "./scan.module.css";

/**
 * The panel keeps no state: every choice goes out through a callback, and what it shows changes
 * when new props come in.
 */
export interface ScanPanelProps {
  scan: InvoiceScanResult;
  findings: readonly InvoiceFinding[];
  unmatched: readonly ScannedInvoiceLine[];
  onLine: (index: number) => void;
  /**
   * Hand on the line object itself and not a copy: matchLine takes it off the unmatched list by
   * identity.
   */
  onMatch: (line: ScannedInvoiceLine, code: string) => void;
  onDiscard: () => unknown;
}

/**
 * Brings its own leading space, so callers join it directly and a missing or empty text leaves no
 * gap: "C33" gives " (C33)".
 */
const bracketed = (text: string | undefined) => (text ? ` (${text})` : "");

/**
 * Used when the scan has no lines. The readable flag picks the cause, and an error such as
 * "timeout" ends the sentence in brackets: "type it in from the pages. (timeout)".
 */
function unreadText({ readable, extract_error }: InvoiceScanResult): string {
  const cause = readable
    ? translate("The invoice could not be read automatically")
    : translate("Invoice reading is not switched on for this business");
  return translate("{x}: type it in from the pages.{x2}", { x: cause, x2: bracketed(extract_error) });
}

/**
 * "Cola" with code "C33" and a price gives "Cola (C33) · " and then the price. Only an undefined
 * price is left out, so a price of zero still shows. The default description keeps the word
 * "undefined" out of the label.
 */
function wording({ description = "", supplier_code, price }: ScannedInvoiceLine): string {
  return (
    description + bracketed(supplier_code) + (price === undefined ? "" : ` · ${formatMoneyPlain(price)}`)
  );
}

/**
 * A scan without lines gets the warning, one with lines gets the checks, never both. The note from
 * head office depends on sent_at alone and can stand beside either. Unmatched lines get a field
 * each, labelled as the invoice words them, and the scan can be removed in every case.
 */
export function ScanPanel(props: ScanPanelProps) {
  return (
    <>
      <Show when={props.scan.lines.length === 0}>
        <Verdict tone="warn">{unreadText(props.scan)}</Verdict>
      </Show>
      <Show when={props.scan.sent_at}>
        <p class="aside">
          {translate("Checked by head office{x}. Count what arrived and receive it.", {
            x: bracketed(props.scan.sent_by),
          })}
        </p>
      </Show>
      <Show when={props.scan.lines.length > 0}>
        <InvoiceChecks warnings={props.findings} onLine={props.onLine} />
      </Show>
      <Show when={props.unmatched.length > 0}>
        <h3>{translate("Not matched to a stock item")}</h3>
        <For each={props.unmatched}>
          {(line) => (
            <Select
              owed
              label={wording(line)}
              prompt={translate("Pick the stock item, or leave it out…")}
              options={stockedOptions(requireCatalog())}
              onChange={(code) => props.onMatch(line, code)}
            />
          )}
        </For>
        <p class="aside">
          {translate(
            "Lines left out are not received. What you pick is remembered for this supplier's next invoice.",
          )}
        </p>
      </Show>
      <Button tone="ghost" size="small" class={styles.discard} onPress={() => props.onDiscard()}>
        {translate("Not an invoice to receive: remove the scan")}
      </Button>
    </>
  );
}
