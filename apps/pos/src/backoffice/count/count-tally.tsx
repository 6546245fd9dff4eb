// The items of a count, area by area, each with its fields. In a long list, rows far out of sight are blank.
import { createMemo, Show } from "solid-js";
import { isWeighable, type StockItem, translate } from "#core";
import { Keyed } from "#ui/keyed.tsx";
import { createNearbyRows } from "#ui/nearby-rows.ts";
import { NumberField } from "#ui/number-field.tsx";
import { Tally, TallyRow } from "#ui/tally.tsx";
import { areasOf } from "../forms/groups.ts";
import { firstPack } from "../forms/packs.ts";
import { type CountEntry, countedQuantity } from "./count-entries.ts";
import { countQuantityText, requiredCodes } from "./count-list.ts";
import type { CountSession } from "./count-session.ts";
import { ScaleReadings } from "./scale-readings.tsx";

/**
 * The headings, places and required codes are memos that read no entries, so a typed figure leaves
 * them alone as long as the list of items stays the same. Only the rows look at what has been
 * entered.
 */
export function CountTally(props: { count: CountSession }) {
  const { count } = props;
  const required = createMemo(requiredCodes);
  const areas = createMemo(() => areasOf(count.items()));
  // Places run on across the areas in the order shown: after an area of three items, the first
  // item of the next one has place 3. Numbering each area from 0 would give several rows the same
  // place among the nearby rows.
  const places = createMemo(
    () =>
      new Map(
        areas()
          .flatMap(({ items }) => items)
          .map(({ code }, place) => [code, place]),
      ),
  );
  const nearby = createNearbyRows(() => places().size);

  // The code is read once, so a row must stay with one item code for as long as it lives. The list
  // below sees to that by using the code as key, while the item itself is read anew when it
  // changes.
  function row(item: () => StockItem) {
    const { code } = item();
    const place = createMemo(() => places().get(code) ?? 0);
    const near = () => nearby.isNear(place());
    // A row out of sight does not read the entries at all, so a typed digit costs it nothing. For
    // a near row the memo passes nothing on while its own entry is the same object.
    const entry = createMemo(() => (near() ? count.entries().get(code) : undefined));
    return (
      <CountRow
        ref={(element) => nearby.watch(element, place)}
        blank={!near()}
        item={item()}
        entry={entry()}
        required={required().has(code)}
        onChange={(changed) => count.change(code, changed)}
      />
    );
  }

  return (
    <Keyed each={areas()}>
      {(area) => (
        <Tally heading={area().name}>
          <Keyed
            each={area().items.map((item) => ({ key: item.code, item }))}
            same={(a, b) => a.item === b.item}
          >
            {(keyed) => row(() => keyed().item)}
          </Keyed>
        </Tally>
      )}
    </Keyed>
  );
}

/**
 * Holds no figures itself: each field reports just the part it changes, as packs, loose or
 * readings, and the session merges that into the item's entry.
 */
function CountRow(props: {
  item: StockItem;
  entry: CountEntry | undefined;
  required: boolean;
  blank: boolean;
  ref: (row: HTMLLIElement) => void;
  onChange: (changed: Partial<CountEntry>) => void;
}) {
  // Gives the item and not a yes or no, so that Show can hand the scale fields an item whose weigh
  // settings are known to be there.
  const weighed = () => (isWeighable(props.item) ? props.item : undefined);
  const pack = () => firstPack(props.item);
  // Weighing is asked first, because a weighed item may come in packs as well. With packs alone
  // the field holds what is left over, and with neither it is the whole quantity.
  const looseWord = () => {
    if (weighed()) return translate("Plus loose");
    return pack() ? translate("Loose") : translate("Quantity");
  };
  // Undefined without an entry. The finite check below turns away both that and NaN, yet lets a
  // counted 0 pass as counted.
  const counted = () => props.entry && countedQuantity(props.item, props.entry);
  const sum = (qty = counted()) =>
    qty === undefined ? translate("not counted yet") : countQuantityText(qty, props.item);
  return (
    <TallyRow
      ref={props.ref}
      blank={props.blank}
      name={props.item.name}
      badge={props.required ? translate("required") : undefined}
      counted={Number.isFinite(counted())}
      sum={sum()}
      details={
        <Show when={weighed()}>
          {(item) => (
            <ScaleReadings
              ing={item()}
              readings={props.entry?.readings ?? []}
              onChange={(readings) => props.onChange({ readings })}
            />
          )}
        </Show>
      }
    >
      <Show when={pack()}>
        {(each) => (
          <NumberField
            whole
            showZero
            label={weighed() ? translate("Full sealed ({name})", { name: each().name }) : each().name}
            value={props.entry?.packs}
            onValue={(packs) => props.onChange({ packs })}
          />
        )}
      </Show>
      <NumberField
        showZero
        unit={props.item.unit}
        label={looseWord()}
        value={props.entry?.loose}
        onValue={(loose) => props.onChange({ loose })}
      />
    </TallyRow>
  );
}
