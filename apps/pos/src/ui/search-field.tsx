// A field with its hits under it. Finding them is the owner's part: a filter, or `debouncedSearch`.
import { type Accessor, children, Index, type JSX, Show, splitProps } from "solid-js";
import { Button } from "./button.tsx";
import { Field, type FieldProps } from "./fields.tsx";
import "./styles/search-field.css";

export interface SearchFieldProps<T> extends Omit<FieldProps, "children"> {
  hits: readonly T[];
  /** The name of the list, for screen readers. */
  hitsLabel?: string;
  /** What a hit's button shows: `<b>` is its name, and each `<small>` a line under it. */
  children: (hit: Accessor<T>) => JSX.Element;
  onPick: (hit: T) => unknown;
  /** Under the hits, or in their place: that the search is under way, found nothing, or was offline. */
  note?: string;
  /** While this is given, Escape in the field calls it and leaves the sheet open. */
  onEscape?: () => void;
  /** Stands at the end of the field, such as a button to skip. */
  beside?: JSX.Element;
  /** Follows the hits, such as a button to add what was not found. */
  after?: JSX.Element;
  /** For the box of hits, note and `after`. Positioned absolutely, it starts right under the field. */
  resultsClass?: string;
}

export function SearchField<T>(props: SearchFieldProps<T>) {
  const [own, field] = splitProps(props, [
    "hits",
    "hitsLabel",
    "children",
    "onPick",
    "note",
    "onEscape",
    "beside",
    "after",
    "resultsClass",
    "class",
  ]);

  const after = children(() => own.after);

  function hearEscape(event: KeyboardEvent): void {
    if (event.key !== "Escape" || !own.onEscape) return;
    event.stopPropagation();
    own.onEscape();
  }

  return (
    <div class={`stack search ${own.class ?? ""}`}>
      <div class="spread">
        <Field spellcheck={false} {...field} onKeyDown={hearEscape} />
        {own.beside}
      </div>
      <Show when={own.hits.length > 0 || own.note || after()}>
        <div>
          <div class={`stack search ${own.resultsClass ?? ""}`}>
            <Show when={own.hits.length > 0}>
              <ul class="hits" aria-label={own.hitsLabel}>
                <Index each={own.hits}>
                  {(hit) => (
                    <li>
                      <Button onPress={() => own.onPick(hit())}>
                        <span>{own.children(hit)}</span>
                      </Button>
                    </li>
                  )}
                </Index>
              </ul>
            </Show>
            <Show when={own.note}>
              <p class="aside" role="status">
                {own.note}
              </p>
            </Show>
            {after()}
          </div>
        </div>
      </Show>
    </div>
  );
}
