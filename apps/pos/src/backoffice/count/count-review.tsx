// A count beside what the books expect, with a reason for each difference.
import { createMemo, Show } from "solid-js";
import {
  countVarianceReasons,
  describeWeighing,
  forgottenRecords,
  needsReason,
  ownEntry,
  translate,
} from "#core";
import { type Column, DataTable } from "#ui/data-table.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { reasonLabel } from "#ui/reason-label.ts";
import { Select } from "#ui/select.tsx";
import styles from "./count.module.css";
import { readingsOf } from "./count-entries.ts";
import { countQuantityText } from "./count-list.ts";
import { type CountedItem, type CountSession, differenceOf } from "./count-session.ts";

const reasonOptions = countVarianceReasons.map((reason) => ({ value: reason, label: reasonLabel(reason) }));

/**
 * Decides three things alike: which rows stand first, which difference is bold and which row
 * offers a reason.
 */
const isOut = (row: CountedItem) => needsReason(differenceOf(row));

/** Only draws attention: a smaller difference needs a reason too. */
function isFarOut(row: CountedItem): boolean {
  // Five per cent of what was expected, but at least 1 in the item's unit. With 100 expected the
  // limit is 5, so 5 out is not flagged and 6 is; with 10 expected the limit is 1, not 0.5. A
  // first count is measured against 0, and `Math.abs` keeps the limit right when the books have
  // gone below zero.
  return Math.abs(differenceOf(row)) > Math.max(1, Math.abs(row.expected ?? 0) * 0.05);
}

/**
 * Undefined is not 0 here: the books may well expect none of an item, and that is shown as a
 * quantity.
 */
function expectedText({ item, expected }: CountedItem): string {
  return expected === undefined ? translate("first count") : countQuantityText(expected, item);
}

/**
 * A first count has nothing to differ from, hence the dash. The plus is added by hand for a
 * surplus; zero gets no sign, and NaN comes out as a bare question mark.
 */
function differenceText(row: CountedItem): string {
  if (row.expected === undefined) return "—";
  const difference = differenceOf(row);
  return (difference > 0 ? "+" : "") + countQuantityText(difference, row.item);
}

/**
 * Undefined for an item that is not weighed or has nothing on the scale, and the cell then leaves
 * the line out. The entry's packs go in as the sealed ones.
 */
function weighingText({ item, entry, counted }: CountedItem): string | undefined {
  const readings = readingsOf(item, entry);
  return (
    readings && describeWeighing(item.unit, { readings, sealed: entry.packs, loose: entry.loose }, counted)
  );
}

/** The row as it was while nothing in it has changed, so that a sale elsewhere wakes only its own items. */
function keepRows(before: readonly CountedItem[], after: readonly CountedItem[]): CountedItem[] {
  // Found by the entry object itself, not by code: `withChange` makes a new object for every
  // change, so an edited item finds no earlier row.
  const held = new Map(before.map((row) => [row.entry, row]));
  return after.map((row) => {
    const earlier = held.get(row.entry);
    // A row without an earlier one fails the first test, so `earlier.expected` is not reached for
    // it. The counted quantity is not compared, since `countedQuantity` works from the item and
    // the entry.
    return earlier?.item === row.item && earlier.expected === row.expected ? earlier : row;
  });
}

export function CountReview(props: { count: CountSession }) {
  // Worked out once, as the body of a component does not run again. `flatMap` filters and takes
  // the code in one go.
  const { count } = props;
  // What was out when the review began stands first, and stays there: no row moves while somebody gives reasons.
  const first = new Set(count.countedItems().flatMap((row) => (isOut(row) ? row.item.code : [])));
  const isFirst = ({ item }: CountedItem) => first.has(item.code);
  // Puts the ones that were out ahead: for a = other and b = first the result is 1 - 0, so b comes
  // before a. The sort is stable, so both groups keep the session's order within themselves.
  const listed = () => count.countedItems().sort((a, b) => Number(isFirst(b)) - Number(isFirst(a)));
  // The memo is handed its own last result, starting from an empty list, which is what lets
  // `keepRows` give back the old row objects.
  const rows = createMemo((before: CountedItem[]) => keepRows(before, listed()), []);

  // Built once. Each cell gets its row as a function and calls it in the markup, so a changed row
  // updates its cells in place.
  const columns: Column<CountedItem>[] = [
    { head: translate("Item"), cell: (row) => <>{row().item.name}</> },
    {
      head: translate("Expected"),
      end: true,
      width: 140,
      cell: (row) => <bdi class="muted">{expectedText(row())}</bdi>,
    },
    {
      head: translate("Counted"),
      end: true,
      width: 212,
      cell: (row) => (
        <>
          <bdi>{countQuantityText(row().counted, row().item)}</bdi>
          <Show when={weighingText(row())}>
            {(text) => (
              <small>
                <bdi>{text()}</bdi>
              </small>
            )}
          </Show>
        </>
      ),
    },
    {
      head: translate("Difference"),
      end: true,
      width: 140,
      // The text is the same either way; only a difference that needs a reason is set in bold.
      cell: (row) => (
        <Show when={isOut(row())} fallback={<bdi class="muted">{differenceText(row())}</bdi>}>
          <b>
            <bdi>{differenceText(row())}</bdi>
          </b>
        </Show>
      ),
    },
    {
      head: translate("Reason"),
      whole: true,
      // Reasons are looked up by item code, not kept in the row, so they hold when a row object is
      // replaced. The empty string stands in for a reason not yet given, as the lookup needs a
      // key.
      cell: (row) => (
        <Show when={isOut(row())}>
          <Select
            small
            aria-label={`${translate("Reason")}: ${row().item.name}`}
            prompt={translate("Why?")}
            owed={!count.reasons().has(row().item.code)}
            options={reasonOptions}
            value={count.reasons().get(row().item.code)}
            onChange={(reason) => count.explain([row().item], reason)}
          />
          <Show when={ownEntry(forgottenRecords, count.reasons().get(row().item.code) ?? "")}>
            <small>{translate("This count puts it right. Don't record it as well.")}</small>
          </Show>
        </Show>
      ),
    },
  ];

  // The select at the head holds no value of its own: a pick is passed on at once for the items
  // that `unexplained` gives at that moment.
  return (
    <>
      <Pane kind="side" class={styles.reviewHead}>
        <p>
          {translate(
            "Check the differences before you submit, and say why each one is out. Expected is what the till worked out from the last count, deliveries and sales.",
          )}
        </p>
        <Select
          label={translate("Reason for every difference not given yet")}
          prompt={translate("Pick…")}
          options={reasonOptions}
          onChange={(reason) => count.explain(count.unexplained(), reason)}
        />
      </Pane>
      <Pane kind="list">
        <DataTable
          class={styles.review}
          columns={columns}
          rows={rows()}
          keyOf={({ item }) => item.code}
          flagged={isFarOut}
        />
      </Pane>
    </>
  );
}
