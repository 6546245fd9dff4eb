// Records what was thrown away: ingredients, or menu items, whose recipes say what stock they used.
import { createSignal, For, onMount, Show } from "solid-js";
import { createStore } from "solid-js/store";
import {
  catalogIndex,
  type Product,
  pricedSizes,
  type Size,
  startingSize,
  translate,
  type WasteLineArgs,
  wasteReasonLabels,
  wasteReasons,
  wasteUses,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { withHyphens } from "#ui/text-fit.ts";
import { CountedAlready } from "../forms/counted-already.tsx";
import { menuGroups } from "../forms/groups.ts";
import { LocationSelect } from "../forms/location-select.tsx";
import { knownLocation, onHandText } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { isSendable } from "../forms/packs.ts";
import { ingredientByCode, itemName } from "../forms/stock-items.ts";
import { createGroupedList, GroupedButtons, GroupSelect } from "../picking/grouped-buttons.tsx";
import { StockItemPicker } from "../picking/item-picker.tsx";
import styles from "./line-card.module.css";
import { LineCard } from "./line-card.tsx";
import { MovementSheet } from "./movement-sheet.tsx";

/**
 * Built once and shared by the cards of all lines; the buttons stand in the order of
 * `wasteReasons`.
 */
const reasonOptions = wasteReasons.map((value) => ({ value, label: wasteReasonLabels[value] }));

/** Those that the product is made in, in the menu's order. */
function sizesOf(sku: string): Size[] {
  // A product that is no longer in the catalogue has no priced sizes, so the result is an empty
  // list.
  const product = catalogIndex(requireCatalog()).products.get(sku);
  const priced = product ? pricedSizes(requireCatalog(), product) : [];
  // Filters the catalogue's sizes by the priced codes and not the other way round, which is what
  // gives the menu's order.
  return requireCatalog().sizes.filter(({ code }) => priced.includes(code));
}

/**
 * A menu item starts as one piece, with a size already chosen, so a single press makes a full
 * line. An ingredient picked below starts at 0 instead, as its amount has to be entered.
 */
function productLine(product: Product): WasteLineArgs {
  return { sku: product.sku, size: startingSize(requireCatalog(), product), qty: 1, reason: "dropped" };
}

/**
 * A line is one of two shapes: an ingredient has a `code`, a menu item a `sku`. A size goes before
 * the name, as in "Large Cola". When the catalogue lacks the product or the size, its bare code is
 * shown, so the line still has a name.
 */
function labelOf(line: WasteLineArgs): string {
  if ("code" in line) return itemName(line.code);
  const { products, sizes } = catalogIndex(requireCatalog());
  const name = products.get(line.sku)?.name ?? line.sku;
  return line.size ? `${sizes.get(line.size)?.name ?? line.size} ${name}` : name;
}

/** A dish that has to be put together first says nothing of what it held. */
function noteOf(line: WasteLineArgs, location: string | undefined): string | undefined {
  if ("code" in line) return onHandText(line.code, location);
  // `wasteUses` is keyed by the stock that the line takes, so an empty result means that recording
  // it would change no stock.
  const takesNothing = wasteUses(requireCatalog(), line).size === 0;
  return takesNothing ? translate("No stock is taken off for it: add its ingredients.") : undefined;
}

/**
 * Both tabs add to the same `lines`, and `mode` only decides which picker is shown, so one record
 * can mix menu items and ingredients and switching tabs loses nothing. Each line keeps its own
 * reason, while the location holds for all of them.
 */
export function RecordWastage(props: FormProps) {
  const { run } = props;
  const [lines, setLines] = createStore<WasteLineArgs[]>([]);
  const [mode, setMode] = createSignal<"item" | "ingredient">("item");
  const [location, setLocation] = createSignal("");
  // Appends without looking for an equal line: pressing a product twice gives two lines, which can
  // then differ in size or reason.
  const add = (line: WasteLineArgs) => setLines(lines.length, line);
  // Only products whose recipe lists some stock are offered; one with no recipe or an empty list
  // is left out.
  const products = createGroupedList(() =>
    menuGroups(requireCatalog().products.filter(({ recipe }) => recipe?.uses?.length)),
  );
  const ready = () =>
    isSendable(
      lines.map(({ qty }) => qty),
      run.unanswered(),
    );

  async function record(): Promise<void> {
    // Each line is spread into a plain object, so the command doesn't carry the store's proxies.
    // Being a function, it reads the lines and the location when `run` calls it.
    const args = () => ({ lines: lines.map((line) => ({ ...line })), location: knownLocation(location()) });
    // Without a result the form stays open and keeps its lines.
    if (await run("recordWaste", args, translate("Wastage recorded"))) props.done();
  }

  // Changes go through `setLines` at the line's current `place()`, which merges the given field
  // into the line: a new size leaves the quantity and the reason alone. The size can be chosen
  // only on a menu item that has one. Emptying the number field sets the quantity to 0, which
  // takes away the tick and marks the field as owed.
  function card(line: WasteLineArgs, place: () => number) {
    // Only an ingredient has a unit; a menu item is counted in pieces, so its field shows "qty"
    // instead.
    const unit = () => ("code" in line ? ingredientByCode(line.code)?.unit : undefined);
    return (
      <LineCard
        // On a phone the lines lie below all the products.
        ref={(element) => onMount(() => element.scrollIntoView({ block: "nearest" }))}
        name={labelOf(line)}
        note={noteOf(line, knownLocation(location()))}
        filled={line.qty > 0}
        onRemove={() => setLines((all) => all.filter((_, index) => index !== place()))}
        below={
          <ChoiceButtons
            label={translate("Reason")}
            options={reasonOptions}
            value={line.reason}
            onChange={(reason) => setLines(place(), { reason })}
          />
        }
      >
        <Show when={"sku" in line && line.size ? line : undefined}>
          {(product) => (
            <Select
              aria-label={translate("Size")}
              options={sizesOf(product().sku).map(({ code, name }) => ({ value: code, label: name }))}
              value={product().size}
              onChange={(size) => setLines(place(), { size })}
            />
          )}
        </Show>
        <NumberField
          unit={unit()}
          placeholder={"code" in line ? unit() : translate("qty")}
          owed={line.qty === 0}
          value={line.qty}
          onValue={(qty = 0) => setLines(place(), { qty })}
        />
      </LineCard>
    );
  }

  // The notice about counts needs stock codes, so each line with a quantity is first turned into
  // the stock that it uses: a burger is checked by what its recipe takes, not by its own `sku`. An
  // ingredient may be picked again although it has a line, as nothing is excluded, so that part of
  // it can get another reason.
  return (
    <MovementSheet
      title={translate("Record wastage")}
      onClose={props.done}
      submitLabel={translate("Record wastage")}
      ready={ready()}
      onSubmit={record}
      side="end"
      class={styles.wastage}
    >
      <Pane>
        <Tabs
          label={translate("Item")}
          options={[
            { value: "item", label: translate("A menu item") },
            { value: "ingredient", label: translate("An ingredient") },
          ]}
          value={mode()}
          onChange={setMode}
        />
        <Show
          when={mode() === "item"}
          fallback={
            <StockItemPicker exclude={[]} onAdd={(code) => add({ code, qty: 0, reason: "expired" })} />
          }
        >
          <GroupSelect list={products} />
          <GroupedButtons list={products}>
            {(product) => (
              <Button onPress={() => add(productLine(product))}>
                <bdi>{withHyphens(product.name)}</bdi>
              </Button>
            )}
          </GroupedButtons>
        </Show>
      </Pane>
      <Pane kind="side">
        <LocationSelect
          label={translate("Where")}
          none={translate("Where this till sells from, or the item's usual place")}
          value={location()}
          onChange={setLocation}
        />
        <CountedAlready
          record="waste"
          codes={lines.flatMap((line) => (line.qty > 0 ? [...wasteUses(requireCatalog(), line).keys()] : []))}
        />
        <Show when={lines.length > 0}>
          <h3>{translate("Wasted")}</h3>
          <ul>
            <For each={lines}>{card}</For>
          </ul>
        </Show>
      </Pane>
    </MovementSheet>
  );
}
