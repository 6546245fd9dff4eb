// Configures a pizza. What every pizza has (size, base, halves) stands at the side and is already chosen,
// so the usual one is a single press; what goes on and comes off takes the rest of the sheet.
import { createMemo, createSignal, For, Show } from "solid-js";
import {
  catalogIndex,
  type DealSlot,
  midSentence,
  ownEntry,
  type PricingContext,
  type Product,
  pizzaSizes,
  slotProducts,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceGroup, OptionButton, PricedTabs, SizeTabs } from "./choices.tsx";
import {
  draftGroups,
  fixedSize,
  type ItemDraft,
  removableToppings,
  toggled,
  withoutOtherHalf,
} from "./item-draft.ts";
import { createItemDraft, createItemPricing, type ItemBuilderProps, ItemSheet } from "./item-sheet.tsx";
import { OptionGroupPicker } from "./option-group-picker.tsx";
import { surchargeText } from "./option-texts.ts";

/**
 * The draft is only read here. Changes go up through onChange with just the fields that differ,
 * and the owner of the draft lays them over the rest.
 */
interface PizzaProps {
  pizza: Product;
  draft: ItemDraft;
  onChange: (changes: Partial<ItemDraft>) => void;
}

interface FoundationProps extends PizzaProps {
  pricing: PricingContext | undefined;
  /**
   * True when a deal's slot settles the size; the size tabs are then left out altogether.
   */
  sizeIsFixed: boolean;
  onPickHalf: () => void;
}

/**
 * The side of the sheet: size, base and the half and half button. It keeps no state of its own, so
 * what it shows as chosen is what the draft says.
 */
function Foundation(props: FoundationProps) {
  // Reads the size inside the function, so the surcharges of the bases follow a change of size. A
  // base that has none for the chosen size gets no price text.
  const bases = () =>
    requireCatalog().bases.map(({ code, name, surcharge }) => ({
      code,
      name,
      price: surchargeText(ownEntry(surcharge, props.draft.size ?? "")),
    }));

  // With a half chosen, the note says how to undo it. Otherwise it warns of the dearer half, but
  // only where the catalog prices halves by "max".
  function halfNote(): string | undefined {
    if (props.draft.otherHalf) return translate("tap to undo");
    return requireCatalog().half_half?.pricing === "max"
      ? translate("charged at the dearer half")
      : undefined;
  }

  // One button for both ways. With a half chosen, it is dropped together with the removals that
  // only concerned that half: if A and B are off and the pizza itself has just A, then A stays
  // off. Without one, only the list opens, and the draft stays as it is until a pizza is picked
  // there.
  function pressHalf(): void {
    if (props.draft.otherHalf) props.onChange(withoutOtherHalf(props.pizza, props.draft));
    else props.onPickHalf();
  }

  return (
    <div class="builder-side">
      <Show when={!props.sizeIsFixed}>
        <SizeTabs
          product={props.pizza}
          sizes={pizzaSizes(requireCatalog(), props.pizza)}
          pricing={props.pricing}
          value={props.draft.size}
          onChange={(size) => props.onChange({ size })}
        />
      </Show>
      <PricedTabs
        name={translate("Base")}
        places={bases()}
        value={props.draft.base}
        onChange={(base) => props.onChange({ base })}
      />
      <Show when={requireCatalog().half_half?.enabled}>
        <OptionButton
          name={translate("Half & half")}
          chosen={props.draft.otherHalf !== undefined}
          note={halfNote()}
          onPress={pressHalf}
        />
      </Show>
    </div>
  );
}

/**
 * The main part of the sheet: extras, removals and option groups. Extras and removals are lists of
 * codes in which a press adds a code or takes it out, so neither can hold a topping twice through
 * these buttons.
 */
function Toppings(props: PizzaProps) {
  // By itself, so that no other change of the draft draws the groups anew.
  const otherHalf = createMemo(() => props.draft.otherHalf);
  // The line and its check for unmet groups are built from draftGroups as well. A group of the
  // other half that blocks the sheet's main button is therefore also on show here, where it can be
  // answered.
  const groups = createMemo(() => draftGroups(requireCatalog(), props.pizza, otherHalf()));
  // The toppings of both halves, each once: A and B on this pizza with B and C on the other give
  // A, B, C.
  const removable = createMemo(() => removableToppings(requireCatalog(), props.pizza, otherHalf()));
  // A pizza may list a code that the catalog's toppings lack; the button then reads the code
  // itself.
  const nameOf = (code: string) => catalogIndex(requireCatalog()).toppings.get(code)?.name ?? code;

  return (
    <div class="builder-main">
      <ChoiceGroup name={translate("Extras")}>
        <div class="cells">
          <For each={requireCatalog().toppings}>
            {({ code, name, price }) => (
              <OptionButton
                name={`+ ${name}`}
                chosen={props.draft.add.includes(code)}
                note={formatMoneyPlain(ownEntry(price, props.draft.size ?? "") ?? 0)}
                onPress={() => props.onChange({ add: toggled(props.draft.add, code) })}
              />
            )}
          </For>
        </div>
      </ChoiceGroup>
      <Show when={removable().length > 0}>
        <ChoiceGroup name={translate("Remove")}>
          <div class="cells">
            <For each={removable()}>
              {(code) => (
                <OptionButton
                  name={translate("No {toLowerCase}", { toLowerCase: midSentence(nameOf(code)) })}
                  takesOff
                  chosen={props.draft.remove.includes(code)}
                  onPress={() => props.onChange({ remove: toggled(props.draft.remove, code) })}
                />
              )}
            </For>
          </div>
        </ChoiceGroup>
      </Show>
      <OptionGroupPicker
        groups={groups()}
        picks={props.draft.picks}
        size={props.draft.size}
        onChange={(picks) => props.onChange({ picks })}
      />
    </div>
  );
}

interface OtherHalvesProps {
  pizza: Product;
  /** Both halves must fit it. */
  slot: DealSlot | undefined;
  onPick: (sku: string) => void;
  onBack: () => void;
}

/**
 * Takes the place of the side and main parts while the other half is being chosen. A press hands
 * on the sku alone; the draft is changed by the caller.
 */
function OtherHalves(props: OtherHalvesProps) {
  // Within a deal, only the products of its slot are offered, since the second half has to fit the
  // deal too. Elsewhere the whole catalog is the source.
  const offered = () => (props.slot ? slotProducts(requireCatalog(), props.slot) : requireCatalog().products);
  // Slots and the catalog can hold more than pizzas, hence the check of the kind. The pizza itself
  // is left out, as a half must differ from it.
  const others = () => offered().filter(({ kind, sku }) => kind === "pizza" && sku !== props.pizza.sku);
  return (
    <div class="builder-main">
      <ChoiceGroup name={translate("Pick the other half")}>
        <div class="cells product-cells">
          <For each={others()}>
            {({ sku, name }) => <OptionButton name={name} onPress={() => props.onPick(sku)} />}
          </For>
        </div>
      </ChoiceGroup>
      <Button class="builder-back" onPress={() => props.onBack()}>
        {translate("Back")}
      </Button>
    </div>
  );
}

/**
 * Holds the draft above both of its views, so that going to the list of halves and back loses
 * nothing. The title, the price at the foot and the buttons all follow from that one draft.
 */
export function PizzaBuilder(props: ItemBuilderProps) {
  const [draft, change] = createItemDraft(props);
  // Yields nothing within a deal's slot, where the order's price lists do not count.
  const pricing = createItemPricing(props);
  const [pickingHalf, setPickingHalf] = createSignal(false);

  // If the catalog does not know the other half, its sku stands in for the name.
  function title(): string {
    const { otherHalf } = draft();
    if (!otherHalf) return props.product.name;
    const other = catalogIndex(requireCatalog()).products.get(otherHalf);
    return `½ ${props.product.name} ½ ${other?.name ?? otherHalf}`;
  }

  // Clears all removals, those of the first pizza included, while size, base, extras and picks
  // stay. The half is set before the list closes, so the parts that come back are drawn with both
  // halves' toppings from the start.
  function pickHalf(otherHalf: string): void {
    change({ otherHalf, remove: [] });
    setPickingHalf(false);
  }

  return (
    <ItemSheet builder={props} draft={draft()} pricing={pricing()} title={title()} class="builder-tall">
      <Show
        when={!pickingHalf()}
        fallback={
          <OtherHalves
            pizza={props.product}
            slot={props.slot}
            onPick={pickHalf}
            onBack={() => setPickingHalf(false)}
          />
        }
      >
        <Foundation
          pizza={props.product}
          draft={draft()}
          onChange={change}
          pricing={pricing()}
          sizeIsFixed={fixedSize(props) !== undefined}
          onPickHalf={() => setPickingHalf(true)}
        />
        <Toppings pizza={props.product} draft={draft()} onChange={change} />
      </Show>
    </ItemSheet>
  );
}
