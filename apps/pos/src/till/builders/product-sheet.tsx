// Configures a product that is no pizza: its size, what to leave out, and its options.
// The free modifiers, which most items share and few guests want, wait behind one button.
import { createMemo, createSignal, For, Show } from "solid-js";
import {
  type CountedPick,
  checkModifierGroup,
  type ModifierGroup,
  pricedSizes,
  productOptionGroups,
  removableIngredients,
  splitFreeGroups,
  sumBy,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceGroup, OptionButton, SizeTabs } from "./choices.tsx";
import { fixedSize, toggled } from "./item-draft.ts";
import { createItemDraft, createItemPricing, type ItemBuilderProps, ItemSheet } from "./item-sheet.tsx";
import { OptionGroupPicker } from "./option-group-picker.tsx";

/**
 * Tells on the closed button what is picked behind it, since those picks go into the line whether
 * the groups are open or not. Totals of 2 and 1 in two groups read "3 picked"; with none the label
 * stands bare.
 */
function freeModifiersLabel(groups: readonly ModifierGroup[], picks: readonly CountedPick[]): string {
  const freeCount = sumBy(groups, (group) => checkModifierGroup(group, picks).total);
  const picked = freeCount > 0 ? translate(" · {freeCount} picked", { freeCount }) : "";
  return translate("Free modifiers{x}", { x: picked });
}

/**
 * Lays out the choices of one product over a single draft, and leaves the preview and the handing
 * on to ItemSheet. Each control sends only its own field to change, so picking a size leaves the
 * removals and option picks as they were.
 */
export function ProductSheet(props: ItemBuilderProps) {
  const [draft, change] = createItemDraft(props);
  const pricing = createItemPricing(props);
  // The tabs show only for two sizes or more, and not where a deal's slot fixes the size. The
  // draft has its starting size either way.
  const sizes = createMemo(() => pricedSizes(requireCatalog(), props.product));
  const removable = createMemo(() => removableIngredients(requireCatalog(), props.product));
  // Splits the groups into the product's own and the free ones that most items share. The memo
  // keeps both lists as the same objects, so opening the free groups adds them below without
  // drawing the product's own anew.
  const groups = createMemo(() => splitFreeGroups(productOptionGroups(requireCatalog(), props.product)));
  // A product with no groups of its own shows the free ones at once, as there is nothing for them
  // to crowd. This is read only when the sheet opens, and from then on it can only go from closed
  // to open: the button disappears once pressed.
  const [freeOpen, setFreeOpen] = createSignal(groups().own.length === 0);

  return (
    <ItemSheet builder={props} draft={draft()} pricing={pricing()} title={props.product.name}>
      <div class="builder-main">
        <Show when={props.product.desc}>
          <p class="muted">{props.product.desc}</p>
        </Show>
        <Show when={sizes().length > 1 && !fixedSize(props)}>
          <SizeTabs
            product={props.product}
            sizes={sizes()}
            pricing={pricing()}
            hint={{ text: translate("Choose 1") }}
            value={draft().size}
            onChange={(size) => change({ size })}
          />
        </Show>
        <Show when={removable().length > 0}>
          <ChoiceGroup name={translate("Leave out")} hint={{ text: translate("Optional") }}>
            <div class="cells option-cells">
              <For each={removable()}>
                {({ code, name }) => (
                  <OptionButton
                    name={translate("No {name}", { name })}
                    takesOff
                    chosen={draft().remove.includes(code)}
                    onPress={() => change({ remove: toggled(draft().remove, code) })}
                  />
                )}
              </For>
            </div>
          </ChoiceGroup>
        </Show>
        <OptionGroupPicker
          groups={freeOpen() ? [...groups().own, ...groups().free] : groups().own}
          picks={draft().picks}
          size={draft().size}
          onChange={(picks) => change({ picks })}
        />
        <Show when={!freeOpen() && groups().free.length > 0}>
          <Button onPress={() => setFreeOpen(true)}>
            {freeModifiersLabel(groups().free, draft().picks)}
          </Button>
        </Show>
      </div>
    </ItemSheet>
  );
}
