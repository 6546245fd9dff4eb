// Fills a deal slot by slot. A choice that needs configuring opens its own sheet over this one.
import { createMemo, createSignal, For, Index, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import {
  type Deal,
  type DealSlot,
  hasChoices,
  type LineInput,
  type Product,
  productAvailability,
  slotProducts,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { addLineToOrder, type LineExtras } from "../entry/add-line.ts";
import { ChoiceGroup, OptionButton } from "./choices.tsx";
import {
  type DealPreset,
  dealPrice,
  type SlotLines,
  slotSoldOut,
  slotText,
  startingSlots,
  undoableSlot,
  withSlot,
} from "./deal-slots.ts";
import { PizzaBuilder } from "./pizza-builder.tsx";
import { ProductSheet } from "./product-sheet.tsx";
import "./builders.css";

export interface DealBuilderProps {
  deal: Deal;
  /**
   * Slots filled here are skipped when choosing and cannot be undone.
   */
  preset?: DealPreset;
  /** Further arguments of `addLine`. */
  extra?: LineExtras;
  /** Awaited after the deal's line was added, before the sheet closes. */
  onAdded?: () => unknown;
  onClose: () => void;
}

function SlotList(props: { deal: Deal; lines: SlotLines; current: number }) {
  // A slot that already has its line is not marked, even if its product sells out afterwards.
  // While there is no state, nothing counts as unavailable.
  const soldOut = createMemo(() =>
    props.deal.slots.map(
      (slot, index) =>
        !props.lines[index] && slotSoldOut(requireCatalog(), slot, agentStore.state?.unavailable ?? []),
    ),
  );
  // The order of the checks matters: a filled slot shows its item, and an empty one that is sold
  // out says so even when it is the current one, where "choose below" would lead nowhere.
  function standing(index: number): string {
    const line = props.lines[index];
    if (line) return slotText(requireCatalog(), line);
    if (soldOut()[index]) return translate("Sold out");
    return index === props.current ? translate("choose below") : "—";
  }
  return (
    <ol class="deal-slots">
      <Index each={props.deal.slots}>
        {(slot, index) => (
          <li aria-current={index === props.current ? "step" : undefined}>
            <b dir="auto">{slot().name}</b>
            <span classList={{ muted: !props.lines[index], error: soldOut()[index] }}>
              <bdi>{standing(index)}</bdi>
            </span>
          </li>
        )}
      </Index>
    </ol>
  );
}

function SlotChoices(props: { slot: DealSlot; onChoose: (product: Product) => void }) {
  return (
    <div class="builder-main">
      <ChoiceGroup name={props.slot.name}>
        <div class="cells product-cells">
          <For each={slotProducts(requireCatalog(), props.slot)}>
            {(product) => {
              // Each product has its own memo, so when something sells out its button is disabled
              // in place, with the reason as its note, and the product stays in the list.
              const availability = createMemo(() =>
                productAvailability(requireCatalog(), product, agentStore.state?.unavailable ?? []),
              );
              return (
                <OptionButton
                  name={product.name}
                  disabled={!availability().available}
                  note={availability().reason}
                  onPress={() => props.onChoose(product)}
                />
              );
            }}
          </For>
        </div>
      </ChoiceGroup>
    </div>
  );
}

export function DealBuilder(props: DealBuilderProps) {
  // The preset is read once, when the sheet is created. From then on this array, with one entry
  // for each slot and undefined for an open one, is what the current slot, the count, the price
  // and the undo step are worked out from.
  const [lines, setLines] = createSignal(startingSlots(props.deal, props.preset));
  const [configuring, setConfiguring] = createSignal<Product>();
  const { busy, run } = createOnceAtATime();
  // The first open slot, or -1 when the deal is full. With a burger in slot 0 and a preset cola in
  // slot 2 it is 1, and filling that completes the deal.
  const current = () => lines().indexOf(undefined);
  // At -1 this is undefined, which takes the product choices off the sheet.
  const currentSlot = () => props.deal.slots[current()];
  const chosen = () => lines().filter((line) => line !== undefined);
  // Not simply the slot before the current one, since that may be a preset.
  const undoable = () => undoableSlot(lines(), props.preset);
  const price = () => formatMoneyPlain(dealPrice(requireCatalog(), props.deal, lines()));

  // The configuring sheet closes before the line is stored. Storing it moves the current slot on,
  // and a sheet still open would be handed the next slot's conditions for the product it is
  // showing.
  function fill(line: LineInput): void {
    setConfiguring(undefined);
    // The index is read before the new lines are set, so the line lands in the slot that was open
    // when it was chosen.
    setLines(withSlot(lines(), current(), line));
  }

  // A product without choices fills the slot at once. Any other waits for its own sheet, and
  // closing that one without a pick leaves the slot open.
  function choose(product: Product): void {
    if (hasChoices(requireCatalog(), product)) setConfiguring(product);
    else fill({ sku: product.sku });
  }

  async function add(): Promise<void> {
    // Read now: `onAdded` is owed even when the sheet is closed before the agent answers.
    const { deal, extra, onAdded, onClose } = props;
    // chosen() drops the open slots and would shift later lines forward, but the button works only
    // when no slot is open, so each line keeps the place of its slot. The deal's id serves as the
    // sku as well.
    const added = await addLineToOrder({ sku: deal.id, deal: { id: deal.id, slots: chosen() } }, extra);
    // When the line was not added the sheet stays open with everything chosen, so the cashier can
    // try again.
    if (!added) return;
    await onAdded?.();
    onClose();
  }

  // Undo is disabled while the deal is being added, because emptying a slot then would make the
  // sheet differ from what was sent. The configuring sheet is a sibling of this one, not part of
  // it, so closing it leaves the chosen lines alone.
  return (
    <>
      <Sheet
        wide
        holdsWork
        class="builder builder-tall deal-builder"
        title={`${props.deal.name} · ${price()}`}
        onClose={() => props.onClose()}
        footer={
          <>
            <p class="builder-summary" role="status">
              {translate("{length}/{length2} chosen", { length: chosen().length, length2: lines().length })}
            </p>
            <Button
              size="large"
              disabled={undoable() < 0 || busy()}
              onPress={() => setLines(withSlot(lines(), undoable(), undefined))}
            >
              {translate("Undo")}
            </Button>
            <Button about="deal" nextStep size="large" disabled={current() >= 0} onPress={() => run(add)}>
              {translate("Add deal · {R}", { R: price() })}
            </Button>
          </>
        }
      >
        <SlotList deal={props.deal} lines={lines()} current={current()} />
        <Show when={currentSlot()}>{(slot) => <SlotChoices slot={slot()} onChoose={choose} />}</Show>
      </Sheet>
      <Show when={configuring()} keyed>
        {(product) => (
          <Dynamic
            component={product.kind === "pizza" ? PizzaBuilder : ProductSheet}
            product={product}
            slot={currentSlot()}
            onPick={fill}
            onClose={() => setConfiguring(undefined)}
          />
        )}
      </Show>
    </>
  );
}
