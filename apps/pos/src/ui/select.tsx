// One choice out of a long list, in the platform's own picker. It always shows `value`, so without one it
// goes back to its prompt after every choice: that is how "Add an item" is made.
import { createEffect, createMemo, Index, Show } from "solid-js";
import { groupBy } from "#core";
import { type EntryLook, entryClass } from "./entry.tsx";

export interface SelectOption<T> {
  value: T;
  label: string;
  /** The heading that it stands under. */
  group?: string;
}

export interface SelectProps<T> extends EntryLook {
  /** Shown inside the frame. Without one, give `aria-label`. */
  label?: string;
  "aria-label"?: string;
  /** Shown while no option has the value. It cannot be chosen: for "none", offer an option. */
  prompt?: string;
  options: readonly SelectOption<T>[];
  value?: T;
  onChange: (value: T) => void;
  disabled?: boolean;
}

function Options<T extends string | number>(props: { of: readonly SelectOption<T>[] }) {
  return (
    <Index each={props.of}>{(option) => <option value={option().value}>{option().label}</option>}</Index>
  );
}

export function Select<T extends string | number>(props: SelectProps<T>) {
  const groups = createMemo(() => [...groupBy(props.options, ({ group }) => group).values()]);
  const options = createMemo(() => groups().flat());
  const chosen = () => options().find((option) => option.value === props.value);

  function showValue(select: HTMLSelectElement): void {
    const option = chosen();
    if (option) select.value = String(option.value);
    else select.selectedIndex = props.prompt ? 0 : -1;
  }

  function choose(select: HTMLSelectElement): void {
    const option = options()[select.selectedIndex - (props.prompt ? 1 : 0)];
    if (option) props.onChange(option.value);
    if (select.isConnected) showValue(select);
  }

  return (
    <label class={`entry-pick ${entryClass(props)}`}>
      <Show when={props.label}>
        <span class="label">{props.label}</span>
      </Show>
      <select
        ref={(select) => createEffect(() => showValue(select))}
        class="field"
        classList={{ unset: !chosen() }}
        aria-label={props["aria-label"] ?? props.label}
        disabled={props.disabled}
        onChange={(event) => choose(event.currentTarget)}
      >
        <Show when={props.prompt}>
          <option disabled>{props.prompt}</option>
        </Show>
        <Index each={groups()}>
          {(group) => (
            <Show when={group()[0]?.group} fallback={<Options of={group()} />}>
              {(heading) => (
                <optgroup label={heading()}>
                  <Options of={group()} />
                </optgroup>
              )}
            </Show>
          )}
        </Index>
      </select>
    </label>
  );
}
