// Sends stock back to a supplier, and says what credit to claim for it.
import { createSignal, Show } from "solid-js";
import { centsToRandText, omitAbsent, returnReasonLabels, returnReasons, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { Entry } from "#ui/entry.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { toast } from "#ui/toasts.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import { knownLocation } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { PackLooseFields } from "../forms/pack-loose-fields.tsx";
import { ingredientByCode, itemName } from "../forms/stock-items.ts";
import { supplierOptions } from "../forms/suppliers.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { StockItemPicker } from "../picking/item-picker.tsx";
import { ScanBox } from "../scanning/scan-box.tsx";
import { lookupScan } from "../scanning/stock-scan.ts";
import {
  canSendBack,
  creditToClaim,
  type ReturnLine,
  returnedLines,
  valueAtCost,
  withItem,
} from "./return-lines.ts";
import styles from "./returns.module.css";

/**
 * The buttons stand in the order of returnReasons.
 */
const reasonOptions = returnReasons.map((value) => ({ value, label: returnReasonLabels[value] }));

/**
 * Keeps no state: each field reports only what it changed, and the form merges that into the line.
 */
function ReturnRow(props: {
  line: ReturnLine;
  onChange: (changes: Partial<ReturnLine>) => void;
  onRemove: () => void;
}) {
  // A function, because an edit replaces the line in the props. The item can be missing from the
  // catalog, and then no unit is shown.
  const item = () => ingredientByCode(props.line.code);
  // While no credit is typed, the placeholder shows the value that creditToClaim counts for this
  // line, so the rows and the total in the footer agree: 3250 cents for 13 at 250.
  return (
    <li class={styles.line}>
      <h3>
        <bdi>{itemName(props.line.code)}</bdi>
      </h3>
      <div class={styles.figures}>
        <PackLooseFields
          pack={props.line.pack}
          unit={item()?.unit}
          looseLabel=""
          value={props.line}
          onChange={props.onChange}
        />
        <MoneyField
          label={translate("Credit ex VAT (R)")}
          placeholder={centsToRandText(valueAtCost(props.line))}
          value={props.line.credit}
          onValue={(credit) => props.onChange({ credit })}
        />
      </div>
      <Button tone="ghost" size="small" onPress={() => props.onRemove()}>
        {translate("Remove")}
      </Button>
      <ChoiceButtons
        class={styles.reasons}
        label={translate("Why")}
        options={reasonOptions}
        value={props.line.reason}
        onChange={(reason) => props.onChange({ reason })}
      />
    </li>
  );
}

/**
 * All parts share one list of lines. Scans and the item picker add to it through withItem, the
 * rows change it through edit, and the footer works out from it the credit and whether it can be
 * sent. Sending turns the same list into the command's lines.
 */
export function ReturnToSupplier(props: FormProps) {
  const { run } = props;
  // Empty means that none is picked yet, which keeps Send back disabled.
  const [supplier, setSupplier] = createSignal("");
  const [invoice, setInvoice] = createSignal("");
  // Empty stands for each item's usual place. It goes through knownLocation before it is sent or
  // given to the picker.
  const [location, setLocation] = createSignal("");
  // Changes have to make a new list and a new object for the changed line, never alter one in
  // place: the rows compare lines by identity to see what changed.
  const [lines, setLines] = createSignal<readonly ReturnLine[]>([]);

  // The code is enough to find the line, since withItem keeps one for each. Other lines keep their
  // object, so their rows count as unchanged. A change to undefined overwrites as well, which is
  // how a credit can be taken away again.
  function edit(code: string, changes: Partial<ReturnLine>): void {
    setLines((all) => all.map((line) => (line.code === code ? { ...line, ...changes } : line)));
  }

  function addScanned(code: string): void {
    // The lookup gets the supplier picked so far, which is still empty when somebody scans first.
    // The match also says how much one scan stands for.
    const match = lookupScan(code, supplier());
    // Works from the latest list, so scans in quick succession add up: 12 and then 1 make 13. An
    // unknown barcode leaves the lines alone and only shows the message.
    if (match) setLines((all) => withItem(all, match.code, match.qty));
    else toast(translate("Barcode {code} is not on any stock item", { code }), "err");
  }

  async function sendBack(): Promise<void> {
    // A function, so the form is read when run asks for the arguments. An invoice of nothing but
    // spaces becomes undefined and is left out, and lines without a quantity are dropped by
    // returnedLines.
    const args = () =>
      omitAbsent({
        supplier: supplier(),
        invoice: invoice().trim() || undefined,
        location: knownLocation(location()),
        lines: returnedLines(lines()),
      });
    const okText = translate(
      "Return recorded. Ask the driver to sign the return note; head office tracks the credit.",
    );
    // Closes only on success; otherwise the supplier and the lines stay for another try.
    if (await run("returnStock", args, okText)) props.done();
  }

  // Sending needs a supplier and lines that canSendBack accepts, and an unanswered sending counts
  // in that. Rows are keyed by code, so an edit updates a row rather than building it anew, and
  // the field being typed in is kept. The picker leaves out codes already listed and adds with
  // quantity 0, so an item picked by hand goes back only once a quantity is entered, while a scan
  // brings its own.
  return (
    <ViewSheet
      title={translate("Return to supplier")}
      side="start"
      onClose={props.done}
      footer={
        <>
          <Show when={lines().length > 0}>
            <p class={styles.credit} role="status" dir="auto">
              {translate("Credit to claim:")}{" "}
              <b>
                <bdi>{formatMoneyPlain(creditToClaim(lines()))}</bdi>
              </b>{" "}
              {translate("ex VAT (valued at what the stock cost unless you enter the supplier's price).")}
            </p>
          </Show>
          <Button
            nextStep
            size="large"
            disabled={!supplier() || !canSendBack(lines(), run.unanswered())}
            onPress={sendBack}
          >
            {translate("Send back")}
          </Button>
        </>
      }
    >
      <Pane kind="side">
        <Select
          label={translate("Back to")}
          prompt={translate("Pick the supplier")}
          owed={!supplier()}
          options={supplierOptions()}
          value={supplier()}
          onChange={setSupplier}
        />
        <Entry label={translate("Their invoice (optional)")} value={invoice()} onText={setInvoice} />
        <LocationSelect
          label={translate("Taken from")}
          none={translate("Each item's usual place")}
          value={location()}
          onChange={setLocation}
        />
        <ScanBox onScan={addScanned} />
      </Pane>
      <Pane>
        <ul class={styles.lines}>
          <Keyed
            each={lines().map((line) => ({ key: line.code, line }))}
            same={(before, after) => before.line === after.line}
          >
            {(row) => (
              <ReturnRow
                line={row().line}
                onChange={(changes) => edit(row().key, changes)}
                onRemove={() => setLines((all) => all.filter(({ code }) => code !== row().key))}
              />
            )}
          </Keyed>
        </ul>
        <StockItemPicker
          class={styles.picker}
          exclude={lines().map(({ code }) => code)}
          from={knownLocation(location())}
          onAdd={(code) => setLines((all) => withItem(all, code, 0))}
        />
      </Pane>
    </ViewSheet>
  );
}
