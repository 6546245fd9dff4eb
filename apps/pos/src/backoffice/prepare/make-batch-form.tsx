// Records a batch of a prepared item: how many, what really came out, and where its ingredients came from.
// The kitchen display opens it too, so it must not import the hub.
import { createMemo, Show } from "solid-js";
import { createStore } from "solid-js/store";
import { mainLocationId, quantityToText, roundThousandth, type StockItem, translate, unitWord } from "#core";
import { DataTable } from "#ui/data-table.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { WarningNote } from "#ui/warning-note.tsx";
import { DoneMeanwhile, type OnDemand } from "../forms/done-meanwhile.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import { assignedLocation, hasManyLocations, knownLocation, locName, onHandAt } from "../forms/locations.ts";
import { type BackOfficeRun, runWithApproval } from "../forms/office-run.ts";
import { batchItems, ingredientByCode, itemName, qtyWithUnit } from "../forms/stock-items.ts";
import { batchWord } from "./batch-words.ts";
import styles from "./prepare.module.css";
import { PrepareSheet } from "./prepare-sheet.tsx";

/**
 * What the form opens with. Its location, `request_id` and `isDue` count only while the item it
 * was opened for is still chosen.
 */
export interface BatchPreset extends OnDemand {
  code?: string;
  batches?: number;
  location?: string;
  request_id?: string;
}

export interface MakeBatchFormProps {
  /** Without one, the form has a runner of its own. */
  run?: BackOfficeRun;
  done: () => void;
  /**
   * Called only after the batch is recorded, and before `done`.
   */
  onMade?: () => void;
  preset?: BatchPreset;
}

/**
 * What has been entered. An undefined `actual` means that the recipe's yield came out, and
 * undefined places mean the usual ones, so both keep following the item and the batch count until
 * someone sets them.
 */
interface BatchEntries {
  code?: string;
  batches: number;
  actual?: number;
  location?: string;
  from?: string;
}

/**
 * Shortcuts for common counts. The "Other" field writes the same `batches`, so any other number
 * can be typed there.
 */
const batchChoices = [
  { value: 0.5, label: "½" },
  { value: 1, label: "1" },
  { value: 1.5, label: "1½" },
  { value: 2, label: "2" },
  { value: 3, label: "3" },
];

/**
 * Everything shown is derived from `form`: the item and batch count give the expected yield, the
 * yield and the typed amount give the shortfall, and the places give the stock that the recipe is
 * compared with.
 */
export function MakeBatchForm(props: MakeBatchFormProps) {
  // Read once, when the form opens: a later change of either prop is not noticed.
  // `runWithApproval()` is called only when no runner was passed.
  const { run = runWithApproval(), preset = {} } = props;
  const items = createMemo(batchItems);
  // Without a preset code the first prepared item is chosen. With no prepared items at all the
  // code is undefined, and so is `item()`.
  const [form, setForm] = createStore<BatchEntries>({
    code: preset.code ?? items()[0]?.code,
    batches: preset.batches ?? 1,
  });

  const item = () => items().find(({ code }) => code === form.code);
  /** A request for sauce is not answered by a batch of dough. */
  const asked = (): BatchPreset => ((preset.code ?? form.code) === form.code ? preset : {});
  // The request's place comes first, then the one in the batch recipe, then the one assigned to
  // the item.
  const usualLocation = () =>
    asked().location ?? item()?.batch?.location ?? assignedLocation(form.code ?? "");
  // A place picked by hand wins over the usual one. Wherever `knownLocation` gives nothing the
  // next choice is tried, and the main location ends the chain, so there is always a place.
  const location = () => knownLocation(form.location) ?? knownLocation(usualLocation()) ?? mainLocationId;
  // Follows the place where the batch is made until it is set by hand, so changing that one moves
  // the ingredients' source too.
  const from = () => knownLocation(form.from) ?? location();
  // Turns NaN into 0, so that the sums below stay numbers and the form is not ready.
  const batches = () => form.batches || 0;
  // Rounded because floating-point products leave a tail: a yield of 0.1 times 3 is
  // 0.30000000000000004, and becomes 0.3.
  const expected = () => roundThousandth((item()?.batch?.yield ?? 0) * batches());
  // With 3.6 expected and 3.2 typed it is 0.4 and the wastage note shows. With nothing typed it is
  // 0, and with 4 typed it is negative, so there is no note.
  const shortfall = () => roundThousandth(expected() - (form.actual ?? expected()));
  // An empty `actual` is fine, since `Number.isNaN(undefined)` is false, and so is 0, for a batch
  // that failed entirely. Only an entry that is not a number blocks it.
  const ready = () => batches() > 0 && !Number.isNaN(form.actual);

  async function make(made: StockItem): Promise<void> {
    // With a single location both keys are left out of the command, just as their selects are left
    // out of the form.
    const places = () => (hasManyLocations() ? { location: location(), from: from() } : {});
    // Read when `run` calls it, from the form as it is then. `actual` stays undefined if nobody
    // typed it, and `request_id` is undefined once another item has been chosen.
    const args = () => {
      const { code = made.code, batches, actual } = form;
      return { code, batches, actual, ...places(), request_id: asked().request_id };
    };
    // The typed amount, or the expected one when the field was left empty, worded before the
    // command runs.
    const amount = qtyWithUnit(form.actual ?? expected(), made);
    // If the command does not succeed the form stays open with its entries, and neither callback
    // is called.
    if (!(await run("makeBatch", args, translate("{name}: {amount} made", { name: made.name, amount }))))
      return;
    props.onMade?.();
    props.done();
  }

  // Choosing another item clears the actual amount and both places, which belonged to the item
  // before, but keeps the number of batches.
  return (
    <PrepareSheet
      title={translate("Make a batch")}
      onClose={props.done}
      items={items()}
      emptyText={translate(
        "No prepared items yet. Head office gives an ingredient a batch recipe in the menu builder (Ingredients → Made here in batches).",
      )}
      chosen={item()}
      onChoose={(code) => setForm({ code, actual: undefined, location: undefined, from: undefined })}
      submitLabel={() =>
        translate("Make {x} {x2}", { x: batches() === 0.5 ? "½" : batches(), x2: batchWord(batches()) })
      }
      ready={ready()}
      onSubmit={make}
    >
      {(made) => (
        <>
          <DoneMeanwhile isDue={asked().isDue} run={run} />
          <h3>{translate("How many batches")}</h3>
          <div class="cells" style={{ "--cell": "280px" }}>
            <Tabs
              label={translate("How many batches")}
              options={batchChoices.map(({ value, label }) => ({ value, label: <bdi>{label}</bdi> }))}
              value={form.batches}
              onChange={(batches) => setForm({ batches })}
            />
            <NumberField
              label={translate("Other")}
              value={form.batches}
              onValue={(batches = 0) => setForm({ batches })}
            />
          </div>
          <p>
            {translate("1 batch makes {amount}. {batches} {x}", {
              amount: qtyWithUnit(made().batch?.yield ?? 0, made()),
              batches: batches(),
              x: batches() === 1 ? translate("batch makes") : translate("batches make"),
            })}{" "}
            <b>
              <bdi>{qtyWithUnit(expected(), made())}</bdi>
            </b>
            .
          </p>
          <Show when={hasManyLocations()}>
            <div class="columns">
              <LocationSelect
                label={translate("Made and kept in")}
                value={location()}
                onChange={(location) => setForm({ location })}
              />
              <LocationSelect
                label={translate("Ingredients come from")}
                value={from()}
                onChange={(from) => setForm({ from })}
              />
            </div>
          </Show>
          <UsesTable item={made()} batches={batches()} from={from()} />
          <NumberField
            showZero
            unit={made().unit}
            label={translate("Actually made ({unitWord})", { unitWord: unitWord(made().unit) })}
            placeholder={quantityToText(expected(), made().unit)}
            value={form.actual}
            onValue={(actual) => setForm({ actual })}
          />
          <Show when={shortfall() > 0}>
            <WarningNote>
              {translate("{amount} short of the recipe: booked as production wastage.", {
                amount: qtyWithUnit(shortfall(), made()),
              })}
            </WarningNote>
          </Show>
        </>
      )}
    </PrepareSheet>
  );
}

/**
 * Compares what the batches need with what lies at `from`. At 0.25 per batch, 3 batches need 0.75,
 * so a row with 0.5 on hand is flagged and one with exactly 0.75 is not. The flag only warns:
 * `ready` does not look at it.
 */
function UsesTable(props: { item: StockItem; batches: number; from: string }) {
  // The key is the place in the recipe, not the ingredient, so an ingredient that is listed twice
  // still gives two distinct rows.
  const rows = () =>
    (props.item.batch?.uses ?? []).map(({ ingredient, qty }, place) => {
      // Can be undefined for a code that is not found; the row is still drawn, without the
      // "(prepared)" mark.
      const used = ingredientByCode(ingredient);
      return {
        key: String(place),
        used,
        name: itemName(ingredient) + (used?.batch ? ` ${translate("(prepared)")}` : ""),
        needed: roundThousandth(qty * props.batches),
        onHand: onHandAt(ingredient, props.from),
      };
    });
  return (
    <DataTable
      class={styles.table}
      rows={rows()}
      keyOf={({ key }) => key}
      flagged={({ needed, onHand }) => onHand < needed}
      columns={[
        { head: translate("Uses"), cell: (row) => <>{row().name}</> },
        {
          head: translate("Quantity"),
          end: true,
          cell: (row) => <bdi>{qtyWithUnit(row().needed, row().used)}</bdi>,
        },
        {
          head: hasManyLocations()
            ? translate("In {locName}", { locName: locName(props.from) })
            : translate("In stock"),
          end: true,
          cell: (row) => <bdi>{qtyWithUnit(row().onHand, row().used)}</bdi>,
        },
      ]}
    />
  );
}
