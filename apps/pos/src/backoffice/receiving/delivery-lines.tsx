// The goods of a delivery, a row for each line of the invoice. What is rarely needed opens under its row.
import { type Accessor, Show } from "solid-js";
import { centsToRandText, translate, unitWord, vatPercent } from "#core";
import { Button } from "#ui/button.tsx";
import { DataTable } from "#ui/data-table.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { MoneyField, NumberField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { PackLooseFields } from "../forms/pack-loose-fields.tsx";
import { ingredientByCode, itemName, qtyWithUnit } from "../forms/stock-items.ts";
import {
  deliveredQty,
  isUnreadable,
  type LineChanges,
  overInvoiced,
  type ReceiveLine,
  refusalReasons,
} from "./receive-line.ts";
import styles from "./receiving.module.css";

export interface DeliveryLinesProps {
  lines: readonly ReceiveLine[];
  /**
   * The rate that the VAT button sets on a line that stands at zero.
   */
  vatRate: number;
  /** The form holds money, so a line without a price is marked. */
  priced: boolean;
  /** The key of the line whose details show. */
  opened: string | undefined;
  /**
   * Takes undefined to close the details. As there is a single key, opening one line closes the
   * one before.
   */
  onOpen: (key: string | undefined) => void;
  /**
   * Carries only the fields that changed; the form merges them into the line with this key.
   */
  onChange: (key: string, changes: LineChanges) => void;
  onRemove: (key: string) => void;
}

/**
 * An accessor and not a line, so that a cell follows its row's edits without being built again.
 * Call it where the value is used: a value read once outside the markup would stand still.
 */
type Row = Accessor<ReceiveLine>;

/**
 * A reason is stored in the line exactly as it is listed. The dash stands for no reason given.
 */
const reasonOptions = [
  { value: "", label: "—" },
  ...refusalReasons.map((value) => ({ value, label: value })),
];

/**
 * An item that the catalogue lacks has no unit to pass on, hence the optional access, here and in
 * the number fields below.
 */
const unitOf = ({ code }: ReceiveLine) => unitWord(ingredientByCode(code)?.unit);
const amountOf = ({ code }: ReceiveLine, qty: number) => qtyWithUnit(qty, ingredientByCode(code));

function refusedText(line: ReceiveLine): string {
  // Without a reason this stays empty, so the text ends after "refused" with no colon hanging on.
  const reason = line.reason && `: ${line.reason}`;
  return translate("{amount} refused{x}", { amount: amountOf(line, line.rejected), x: reason });
}

function vatText(rate: number): string {
  return rate === 0 ? translate("Zero-rated") : `${vatPercent(rate)}%`;
}

/**
 * Holds no state of its own. Each edit goes up with the line's key, and the changed line comes
 * back through props.lines.
 */
export function DeliveryLines(props: DeliveryLinesProps) {
  const change = (line: Row, changes: LineChanges) => props.onChange(line().key, changes);
  const isOpened = ({ key }: ReceiveLine) => key === props.opened;

  // The notes stand independently, so a row can show several. An ordered quantity of 0 is still
  // shown, as only undefined means that the line was not ordered. An invoiced quantity of 0 gives
  // no note, because Show takes it as false.
  const item = (line: Row) => (
    <>
      <bdi>{itemName(line().code)}</bdi>
      <Show when={line().ordered !== undefined}>
        <small>
          <bdi>{translate("Ordered {amount}", { amount: amountOf(line(), line().ordered ?? 0) })}</bdi>
        </small>
      </Show>
      <Show when={line().guessed && line().invoiced}>
        {(qty) => (
          <small class="error">
            <bdi>
              {translate("Invoiced {amount}: check how much came", { amount: amountOf(line(), qty()) })}
            </bdi>
          </small>
        )}
      </Show>
      <Show when={overInvoiced(line())}>
        {(qty) => (
          <small class="error">
            <bdi>{translate("Invoiced {amount}", { amount: amountOf(line(), qty()) })}</bdi>
          </small>
        )}
      </Show>
      <Show when={line().rejected !== 0}>
        <small class="error">
          <bdi>{refusedText(line())}</bdi>
        </small>
      </Show>
    </>
  );

  // The whole line is the value, since packs and loose amount are entered together. A guessed
  // quantity marks the fields as owed until the line no longer counts as guessed.
  function received(line: Row) {
    return (
      <div class={styles.received}>
        <PackLooseFields
          owed={line().guessed}
          pack={line().pack}
          unit={ingredientByCode(line().code)?.unit}
          looseLabel={line().pack ? undefined : ""}
          value={line()}
          onChange={(changes) => change(line, changes)}
        />
      </div>
    );
  }

  // The price is owed only if the form holds money, goods were delivered and nothing was entered.
  // With 3 delivered and no price the field is marked; with 0 delivered it is not, and a price of
  // 0 counts as entered. A free line has no field at all.
  const price = (line: Row) => (
    <Show when={!line().free} fallback={<span class="badge ok">{translate("free")}</span>}>
      <MoneyField
        aria-label={translate("Line ex VAT (R)")}
        placeholder={centsToRandText(0)}
        owed={props.priced && line().price === undefined && deliveredQty(line()) > 0}
        value={line().price}
        onValue={(cents) => change(line, { price: cents })}
      />
    </Show>
  );

  // Switches between zero and the catalogue's rate. A line with some other rate goes to zero at
  // the first press and to the catalogue's rate at the second, so its own rate does not come back.
  const vat = (line: Row) => (
    <Button
      chosen={line().vat === 0}
      onPress={() => change(line, { vat: line().vat === 0 ? props.vatRate : 0 })}
    >
      {vatText(line().vat)}
    </Button>
  );

  // Pressing it on the opened line closes the details; on another line it moves them there.
  const more = (line: Row) => (
    <Button
      tone="ghost"
      aria-expanded={isOpened(line())}
      onPress={() => props.onOpen(isOpened(line()) ? undefined : line().key)}
    >
      {isOpened(line()) ? translate("Less") : translate("More")}
    </Button>
  );

  // The scroll waits for the next frame because a ref runs before the element is in the document.
  // With "nearest" the page does not move if the details are already in view. An emptied refusal
  // becomes 0, since that field must hold a number, while an emptied invoiced quantity may stay
  // undefined. That field is offered only for lines from a scan.
  const details = (line: Row) => (
    // A finding opens them from the other pane, wherever they are.
    <div
      class={styles.details}
      ref={(element) => requestAnimationFrame(() => element.scrollIntoView({ block: "nearest" }))}
    >
      <CheckBox checked={line().free} onChange={(free) => change(line, { free })}>
        {translate("Free / bonus stock (no charge)")}
      </CheckBox>
      <NumberField
        unit={ingredientByCode(line().code)?.unit}
        label={translate("Refused at the door ({unitWord})", { unitWord: unitOf(line()) })}
        value={line().rejected}
        onValue={(rejected = 0) => change(line, { rejected })}
      />
      <Select
        label={translate("Why")}
        options={reasonOptions}
        value={line().reason}
        onChange={(reason) => change(line, { reason })}
      />
      <Button tone="danger" onPress={() => props.onRemove(line().key)}>
        {translate("Remove the line")}
      </Button>
      <Show when={line().scanned}>
        <NumberField
          unit={ingredientByCode(line().code)?.unit}
          label={translate("Invoiced ({unitWord})", { unitWord: unitOf(line()) })}
          value={line().invoiced}
          onValue={(invoiced) => change(line, { invoiced })}
        />
      </Show>
    </div>
  );

  // Rows are told apart by the line's key, the same one that editing, removing and opening go by,
  // and not by the item's code.
  return (
    <DataTable
      class={styles.lines}
      rows={props.lines}
      keyOf={({ key }) => key}
      flagged={isUnreadable}
      opened={isOpened}
      details={details}
      columns={[
        { head: translate("Item"), cell: item },
        { head: translate("Received"), cell: received, width: 224, whole: true },
        { head: translate("Line ex VAT (R)"), cell: price, width: 132, end: true },
        { head: translate("VAT"), cell: vat, width: 106 },
        { head: "", cell: more, width: 66 },
      ]}
    />
  );
}
