// A long list of buttons under headings that stay in sight, and the way to each of them. A screenful is drawn at once,
// where the list begins or was gone to, and the rest in steps that a press fits between.
import {
  type Accessor,
  createComputed,
  createEffect,
  createMemo,
  createSignal,
  For,
  type JSX,
  on,
  Show,
} from "solid-js";
import { dotted, sumBy, translate } from "#core";
import { listenToWindow } from "#ui/listen.ts";
import { Select } from "#ui/select.tsx";
import { createTimer } from "#ui/timer.ts";
import type { ItemGroup } from "../forms/groups.ts";
import "#ui/styles/choice-buttons.css";
import styles from "./grouped-buttons.module.css";

const screenful = 100;
const step = 25;
const pauseMs = 30;

interface ListGroup<T> extends ItemGroup<T> {
  /** What it is a part of, where two lists follow one another. */
  list?: string;
}

type GroupedList<T> = ReturnType<typeof createGroupedList<T>>;

export function createGroupedList<T>(listed: Accessor<readonly ListGroup<T>[]>) {
  const groups = createMemo(listed);
  const sections = new Map<ListGroup<T>, HTMLElement>();
  /** Of each group, how many are drawn. */
  const [drawn, setDrawn] = createSignal<ReadonlyMap<ListGroup<T>, number>>(new Map());
  const drawnOf = (group: ListGroup<T>) => drawn().get(group) ?? 0;
  /** Where the drawing begins. */
  let first = 0;
  /** What is drawn above it does not push it out of sight, until a hand moves the list. */
  let goal: HTMLElement | undefined;

  function draw(count: number): void {
    const more = new Map<ListGroup<T>, number>();
    let left = count;
    for (const group of [...groups().slice(first), ...groups().slice(0, first)]) {
      const held = drawnOf(group);
      const added = Math.min(left, group.items.length - held);
      more.set(group, held + added);
      left -= added;
    }
    setDrawn(more);
  }

  // A new catalogue's list is drawn as far as the one before.
  createComputed(
    on(groups, () => {
      const before = sumBy([...drawn().values()], (count) => count);
      draw(Math.max(screenful, before));
    }),
  );

  const timer = createTimer();
  createEffect(() => {
    const isWhole = groups().every((group) => drawnOf(group) === group.items.length);
    if (isWhole) return;
    timer.after(pauseMs, () => {
      draw(step);
      goal?.scrollIntoView();
    });
  });

  for (const type of ["pointerdown", "wheel"] as const) {
    listenToWindow(type, () => {
      goal = undefined;
    });
  }

  return {
    groups,
    sections,
    drawnOf,
    goTo(place: number): void {
      first = place;
      draw(screenful);
      const group = groups()[place];
      goal = group && sections.get(group);
      goal?.scrollIntoView();
    },
  };
}

/** For a list of several screens. */
export function GroupSelect<T>(props: { list: GroupedList<T> }) {
  const { groups, goTo } = props.list;
  const isLong = () => sumBy(groups(), ({ items }) => items.length) > screenful;
  return (
    <Show when={groups().length > 1 && isLong()}>
      <Select
        label={translate("Go to")}
        prompt={translate("Pick…")}
        options={groups().map(({ list, name }, place) => ({
          value: place,
          label: name || list || "",
          group: name ? list : undefined,
        }))}
        onChange={goTo}
      />
    </Show>
  );
}

export function GroupedButtons<T>(props: {
  list: GroupedList<T>;
  class?: string;
  children: (item: T) => JSX.Element;
}) {
  const { groups, sections, drawnOf } = props.list;
  return (
    <For each={groups()}>
      {(group) => (
        <section ref={(section) => sections.set(group, section)} class={styles.group}>
          <Show when={dotted(group.list, group.name)}>{(heading) => <h3>{heading()}</h3>}</Show>
          <div class={`choice-buttons ${props.class ?? ""}`}>
            <For each={group.items.slice(0, drawnOf(group))}>{props.children}</For>
          </div>
        </section>
      )}
    </For>
  );
}
