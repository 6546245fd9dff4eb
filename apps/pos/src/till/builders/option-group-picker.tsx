// A product's option groups as buttons. Each shows its full price: the model decides which units are free.
import { For, Show } from "solid-js";
import {
  type CountedPick,
  isHold,
  type ModifierGroup,
  type ModifierOption,
  pickQty,
  removePick,
  toggleModifierPick,
  translate,
} from "#core";
import { Button } from "#ui/button.tsx";
import { toast } from "#ui/toasts.tsx";
import { ChoiceGroup, OptionButton } from "./choices.tsx";
import { groupStanding, optionNote } from "./option-texts.ts";

/**
 * The picks of all groups stand in one flat list, and each button finds its own by group id and
 * option id. What onChange takes is the whole new list, not just the change.
 */
interface PicksProps {
  picks: readonly CountedPick[];
  size?: string;
  onChange: (picks: CountedPick[]) => void;
}

function OptionButtons(props: PicksProps & { group: ModifierGroup; option: ModifierOption }) {
  // A function rather than a value, so that Solid reads the count again whenever the picks change.
  const qty = () => pickQty(props.picks, props.group.id, props.option.id);

  function toggle(): void {
    // A message does not stop the change: it is shown as an error, and the picks that came with it
    // are handed on all the same.
    const { picks, message } = toggleModifierPick(props.group, props.picks, props.option.id);
    if (message) toast(message, "err");
    props.onChange(picks);
  }

  return (
    <div class="option-keys">
      <OptionButton
        chosen={qty() > 0}
        name={props.option.name}
        takesOff={isHold(props.option)}
        note={optionNote(props.group, props.option, props.size)}
        onPress={toggle}
      >
        <Show when={qty() > 1}>
          <b class="option-qty">{qty()}×</b>{" "}
        </Show>
      </OptionButton>
      <Show when={props.group.repeat && qty() > 0}>
        <Button
          class="option-less"
          aria-label={translate("One less {name}", { name: props.option.name })}
          onPress={() => props.onChange(removePick(props.group, props.picks, props.option.id))}
        >
          −
        </Button>
      </Show>
    </div>
  );
}

/**
 * Passes the same picks, size and onChange to the buttons of each group. For matches its rows by
 * object identity, so groups that come back as the same objects keep their buttons, while newly
 * made ones are drawn again.
 */
export function OptionGroupPicker(props: PicksProps & { groups: readonly ModifierGroup[] }) {
  return (
    <For each={props.groups}>
      {(group) => (
        <ChoiceGroup name={group.name} hint={groupStanding(group, props.picks)}>
          <div class="cells option-cells">
            <For each={group.options}>
              {(option) => <OptionButtons {...props} group={group} option={option} />}
            </For>
          </div>
          <Show when={group.free}>
            <small class="muted">{translate("First {free} free", { free: group.free })}</small>
          </Show>
        </ChoiceGroup>
      )}
    </For>
  );
}
