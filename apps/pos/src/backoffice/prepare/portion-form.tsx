// Cuts a bulk item into its portions, and holds what came out against what the recipe expects.
import { createMemo, createSignal, Show } from "solid-js";
import { createStore } from "solid-js/store";
import {
  mainLocationId,
  type PortionRow,
  type PortionYield,
  portionYield,
  quantityToText,
  type StockItem,
  translate,
  unitWord,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { type Column, DataTable } from "#ui/data-table.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { WarningNote } from "#ui/warning-note.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import { assignedLocation, hasManyLocations, knownLocation, locName, onHandAt } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { ingredientByCode, itemName, portionItems, qtyWithUnit } from "../forms/stock-items.ts";
import styles from "./prepare.module.css";
import { PrepareSheet } from "./prepare-sheet.tsx";

/** What was really got, by output. One that is left out came out as expected. */
type Outputs = Readonly<Record<string, number>>;

/**
 * The store and the outputs signal hold only what was picked or typed. Item, locations, quantity
 * and preview are worked out from them at each read, so an entry that is cleared falls back to its
 * default without further code.
 */
export function PortionForm(props: FormProps) {
  const { run } = props;
  const items = createMemo(portionItems);
  // The first item is taken once, when the form is set up. With an empty list the code stays
  // undefined, item() finds nothing, and the sheet shows its empty text.
  const [form, setForm] = createStore<{ code?: string; qty?: number; from?: string; location?: string }>({
    code: items()[0]?.code,
  });
  const [outputs, setOutputs] = createSignal<Outputs>({});

  // Looked up afresh in the current list: an item that drops out of it leaves nothing chosen, and
  // PrepareSheet then hides both the form and the button.
  const item = () => items().find(({ code }) => code === form.code);
  const home = () => knownLocation(assignedLocation(form.code ?? "")) ?? mainLocationId;
  const from = () => knownLocation(form.from) ?? home();
  // The first known location wins: the one picked here, then the one set with the item's portions,
  // then the bulk item's home. The place it is taken from skips the middle step.
  const location = () => knownLocation(form.location) ?? knownLocation(item()?.portions?.location) ?? home();
  // With || both an empty field and NaN become 0, which ready() refuses. With ?? a NaN would pass
  // on into the preview and the button's label.
  const qty = () => form.qty || 0;
  const preview = createMemo(() => portionYield(requireCatalog(), form.code ?? "", qty(), outputs()));
  // Outputs that were left out do not hold the button back, and neither does a 0. Only an entry
  // that is not a number does.
  const ready = () => qty() > 0 && !Object.values(outputs()).some(Number.isNaN);

  // Quantity, locations and outputs belong to the item before. The store's setter merges, so each
  // field has to be named as undefined here or it would carry over to the new item.
  function choose(code: string): void {
    setForm({ code, qty: undefined, from: undefined, location: undefined });
    setOutputs({});
  }

  // An emptied field takes its key out instead of storing undefined: { a: 3, b: 2 } with a emptied
  // becomes { b: 2 }, and a counts as expected again. A 0 is kept, as it means that nothing came
  // out.
  function setOutput(code: string, got: number | undefined): void {
    setOutputs(({ [code]: _, ...others }) => (got === undefined ? others : { ...others, [code]: got }));
  }

  // The sheet closes only when the run succeeds. Otherwise it stays open with the entries as they
  // were.
  async function cut(bulk: StockItem): Promise<void> {
    // With a single location both keys are left out of the command, not sent with a default.
    const places = () => (hasManyLocations() ? { location: location(), from: from() } : {});
    const args = () => ({ code: form.code ?? bulk.code, qty: qty(), outputs: outputs(), ...places() });
    const okText = translate("{name}: {amount} cut", { name: bulk.name, amount: qtyWithUnit(qty(), bulk) });
    if (await run("portionStock", args, okText)) props.done();
  }

  return (
    <PrepareSheet
      title={translate("Cut into portions")}
      onClose={props.done}
      items={items()}
      emptyText={translate(
        "Nothing is set up to be cut into portions. Head office sets it on the bulk item in the menu builder (Ingredients → Cut into portions here).",
      )}
      chosen={item()}
      onChoose={choose}
      submitLabel={(bulk) => translate("Cut {x}", { x: qty() > 0 ? qtyWithUnit(qty(), bulk) : "" })}
      ready={ready()}
      onSubmit={cut}
    >
      {(bulk) => (
        <>
          <NumberField
            label={translate("How much {name} you cut ({unitWord})", {
              name: bulk().name,
              unitWord: unitWord(bulk().unit),
            })}
            unit={bulk().unit}
            placeholder={quantityToText(bulk().portions?.from ?? 0, bulk().unit)}
            value={form.qty}
            onValue={(qty) => setForm({ qty })}
          />
          <p>{recipeText(bulk(), from())}</p>
          <Show when={hasManyLocations()}>
            <div class="columns">
              <LocationSelect
                label={translate("Taken from")}
                value={from()}
                onChange={(from) => setForm({ from })}
              />
              <LocationSelect
                label={translate("Portions kept in")}
                value={location()}
                onChange={(location) => setForm({ location })}
              />
            </div>
          </Show>
          <Show when={preview()}>
            {(result) => (
              <YieldTable bulk={bulk()} result={result()} outputs={outputs()} onOutput={setOutput} />
            )}
          </Show>
        </>
      )}
    </PrepareSheet>
  );
}

function recipeText(bulk: StockItem, from: string): string {
  // Outputs without a quantity, or with 0, are dropped: of quantities 3, 0 and none, only the 3 is
  // named. An item without portions gives an empty list.
  const outputs = (bulk.portions?.outputs ?? []).flatMap(({ ingredient, qty = 0 }) =>
    qty > 0 ? `${qtyWithUnit(qty, ingredientByCode(ingredient))} ${itemName(ingredient)}` : [],
  );
  // Stock is read at the place the bulk item is taken from, so the sentence changes with that
  // choice. The place is named only where there are several.
  return translate("{amount} in stock{x}. {amount2} should give {join}.", {
    amount: qtyWithUnit(onHandAt(bulk.code, from), bulk),
    x: hasManyLocations() ? translate(" in {locName}", { locName: locName(from) }) : "",
    amount2: qtyWithUnit(bulk.portions?.from ?? 0, bulk),
    join: outputs.join(", "),
  });
}

/**
 * An entry goes up through onOutput into the form's outputs, the preview is worked out again from
 * them, and the new rows come back down as result.
 */
function YieldTable(props: {
  bulk: StockItem;
  result: PortionYield;
  outputs: Outputs;
  onOutput: (code: string, got: number | undefined) => void;
}) {
  const columns: Column<PortionRow>[] = [
    { head: translate("Cut into"), cell: (row) => <>{itemName(row().code)}</> },
    {
      head: translate("Should be"),
      end: true,
      cell: (row) => <bdi>{qtyWithUnit(row().expected, ingredientByCode(row().code))}</bdi>,
    },
    {
      head: translate("Actually got"),
      end: true,
      width: 180,
      // The field shows the entry itself, not the row's quantity: left blank it shows the expected
      // amount as a placeholder, and showZero lets a typed 0 be told from a blank.
      cell: (row) => (
        <NumberField
          showZero
          unit={ingredientByCode(row().code)?.unit}
          aria-label={translate("{x} actually got", { x: itemName(row().code) })}
          placeholder={quantityToText(row().expected, ingredientByCode(row().code)?.unit)}
          value={props.outputs[row().code]}
          onValue={(got) => props.onOutput(row().code, got)}
        />
      ),
    },
  ];
  // One unreadable entry would spoil the sums over all rows, so the yield and the loss are hidden
  // until it is put right. The table stays, since that is where it is corrected.
  const readable = () => props.result.rows.every(({ qty }) => !Number.isNaN(qty));
  return (
    <>
      <DataTable
        class={styles.table}
        columns={columns}
        rows={props.result.rows}
        keyOf={({ code }) => code}
        flagged={({ qty, expected }) => qty < expected}
      />
      <Show when={readable() && props.result.yield_pct !== null}>
        <p>
          {translate("Yield {yield_pct}% (expected {expected_yield_pct}%).", {
            yield_pct: props.result.yield_pct,
            expected_yield_pct: props.result.expected_yield_pct,
          })}
        </p>
      </Show>
      <Show when={readable() && props.result.waste > 0}>
        <WarningNote>
          {translate("{amount} more loss than expected: booked as portioning wastage.", {
            amount: qtyWithUnit(props.result.waste, props.bulk),
          })}
        </WarningNote>
      </Show>
    </>
  );
}
