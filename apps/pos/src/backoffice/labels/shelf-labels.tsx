// Prints labels for the shelves, with a barcode that counting and receiving can scan.
import { createMemo, createSignal } from "solid-js";
import { clamp, indexBy, type LabelPrintRequest, omitAbsent, type StockItem, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { toast } from "#ui/toasts.tsx";
import { stockGroups } from "../forms/groups.ts";
import { LocationSelect } from "../forms/location-select.tsx";
import { itemsAtLocation, locName } from "../forms/locations.ts";
import { stockedItems } from "../forms/stock-items.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { createGroupedList, GroupedButtons, GroupSelect } from "../picking/grouped-buttons.tsx";

const maxCopies = 10;
const printTimeoutMs = 20_000;

/** A pack's barcode would count a whole pack at each scan, so without another the item's code serves. */
function labelsFor(items: readonly StockItem[], location: string): LabelPrintRequest["labels"] {
  // Barcodes of packs are left out before the lookup, so an item that has only such a one is
  // printed with its own code.
  const ofUnits = agentStore.catalog?.inventory?.barcodes?.filter(({ pack }) => !pack);
  const barcodes = indexBy(ofUnits, ({ code }) => code);
  // An empty location stands for every item, and the labels then carry no location.
  const note = location ? locName(location) : undefined;
  return items.map(({ name, code }) =>
    omitAbsent({ name, code, barcode: barcodes.get(code)?.barcode ?? code, note }),
  );
}

/**
 * Counts labels, not items: three items at 2 copies read "Print 6 labels".
 */
function printLabel(count: number): string {
  return translate("Print {x} {x2}", {
    x: count,
    x2: count === 1 ? translate("label") : translate("labels"),
  });
}

/**
 * The location narrows the items to `shown`, the operator picks codes among them, and `toPrint` is
 * where the two meet. The button's count and the request are both derived from `toPrint` and
 * `copies`, so what is announced is what is sent.
 */
export function ShelfLabels(props: { done: () => void }) {
  const [location, setLocation] = createSignal("");
  const [picked, setPicked] = createSignal<ReadonlySet<string>>(new Set());
  // The field is set right only when it is left: else emptying it and typing 5 would give 15.
  const [typedCopies, setTypedCopies] = createSignal<number | undefined>(1);
  // An empty field or 0 counts as 1, and the rest is rounded and held within the range: 2.6 gives
  // 3, and 25 gives 10. The button and the request use this value even while the field still shows
  // what was typed.
  const copies = () => clamp(Math.round(typedCopies() || 1), 1, maxCopies);
  const shown = createMemo(() => (location() ? itemsAtLocation(location(), stockedItems()) : stockedItems()));
  const groups = createGroupedList(() => stockGroups(shown()));
  // Filters the shown items instead of walking the picked codes, so the labels come out in the
  // list's order, not in the order of the presses.
  const toPrint = createMemo(() => shown().filter(({ code }) => picked().has(code)));

  function toggle(code: string): void {
    // A new set each time: a signal compares by identity, so changing the old set in place would
    // update nothing.
    const next = new Set(picked());
    // `delete` tells whether the code was there, so one call both tests for it and removes it.
    if (!next.delete(code)) next.add(code);
    setPicked(next);
  }

  async function print(): Promise<void> {
    // Taken once, before the wait, so the fallback count below matches what was sent even if the
    // fields change meanwhile.
    const request = { labels: labelsFor(toPrint(), location()), copies: copies() };
    const printed = await run("printLabels", request, { timeoutMs: printTimeoutMs });
    // Without a result the sheet stays open with its picks, ready for another press.
    if (!printed) return;
    // The printer's own count is preferred. If the answer has none, it is worked out: 2 labels at
    // 10 copies make 20.
    const labels =
      "labels" in printed.result ? printed.result.labels : request.labels.length * request.copies;
    toast(translate("{labels} labels printed", { labels }));
    props.done();
  }

  // "Pick all" replaces the pick with every item of the chosen location, whichever group is on
  // view.
  return (
    <ViewSheet
      title={translate("Shelf labels")}
      side="start"
      onClose={props.done}
      footer={
        <Button nextStep size="large" disabled={toPrint().length === 0} onPress={print}>
          {printLabel(toPrint().length * copies())}
        </Button>
      }
    >
      <Pane kind="side">
        <p class="aside">
          {translate(
            "Labels print on the receipt printer: name, code and a barcode the scanner reads. Head office can also print a sheet of A4 labels (Stock → Barcodes).",
          )}
        </p>
        <LocationSelect
          label={translate("Location")}
          none={translate("Every item")}
          value={location()}
          onChange={(id) => {
            setLocation(id);
            // Without this, picks made at one location would count again as soon as an item list
            // that includes them is shown.
            setPicked(new Set<string>());
          }}
        />
        <NumberField
          inputMode="numeric"
          label={translate("Copies of each")}
          value={typedCopies()}
          onValue={setTypedCopies}
          onBlur={() => setTypedCopies(copies())}
        />
        <div class="columns">
          <Button size="small" onPress={() => setPicked(new Set(shown().map(({ code }) => code)))}>
            {translate("Pick all")}
          </Button>
          <Button tone="ghost" size="small" onPress={() => setPicked(new Set<string>())}>
            {translate("Clear")}
          </Button>
        </div>
        <GroupSelect list={groups} />
      </Pane>
      <Pane>
        <GroupedButtons list={groups}>
          {({ code, name }) => (
            <Button kind="rapid" chosen={picked().has(code)} onPress={() => toggle(code)}>
              <bdi>{name}</bdi>
            </Button>
          )}
        </GroupedButtons>
      </Pane>
    </ViewSheet>
  );
}
