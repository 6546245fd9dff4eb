// The categories, each in its colour, with the subcategories of the open one. Two buttons scroll a rail
// that does not fit, for screens whose touch scrolling is poor.
import { createEffect, createSignal, For, on, onCleanup, Show } from "solid-js";
import { type Category, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { FittedText } from "#ui/fitted-text.tsx";
import { createElementSize, phoneTill } from "#ui/viewport.ts";
import { categoryColour, categoryTree, openGroup } from "./menu-layout.ts";

/**
 * Scroll positions can be fractions of a pixel, so anything within 2 pixels of an end counts as
 * the end. Without this, a button could stay enabled with nothing left to scroll.
 */
const endSlackPx = 2;
/**
 * A floor for the step: on a rail 50 pixels high, 0.8 × 50 = 40 is raised to 56.
 */
const leastStepPx = 56;
/**
 * Less than a full height, so that some of the buttons in sight stay in sight: a rail 500 pixels
 * high moves by 400.
 */
const stepShare = 0.8;
/** The share of a phone's menu that the categories may take with several rows. */
const mostRailShare = 0.3;

/**
 * The choice belongs to the caller: selected comes in, and a press goes out through onChoose. The
 * rail itself keeps only what it measures, with one effect for its rows on a phone and one for its
 * ends.
 */
export function CategoryRail(props: { selected: Category; onChoose: (id: string) => void }) {
  const tree = () => categoryTree(requireCatalog());
  const size = createElementSize();
  // Both ends count as reached until the first measurement, which keeps the scroll buttons hidden.
  const [ends, setEnds] = createSignal({ top: true, bottom: true });
  let rail: HTMLElement | undefined;

  // With 400 of 1000 pixels in sight, the bottom counts as reached from a scrollTop of 598. A rail
  // that fits is at both ends at once, and the scroll buttons go away.
  function measure(): void {
    if (!rail) return;
    const { scrollTop, clientHeight, scrollHeight } = rail;
    setEnds({ top: scrollTop <= endSlackPx, bottom: scrollTop + clientHeight >= scrollHeight - endSlackPx });
  }

  function scroll(direction: number): void {
    rail?.scrollBy({ top: direction * Math.max(leastStepPx, stepShare * size.height()), behavior: "smooth" });
  }

  /** On a phone, the categories stand in rows, all in sight. Where that would take too much room, one row scrolls. */
  createEffect(
    on([tree, size.width, phoneTill], () => {
      // Missing outside a .menu and 0 before layout; in both cases there is no height to take a
      // share of.
      const room = rail?.closest(".menu")?.clientHeight;
      if (!rail || !room) return;
      // The class must go before offsetHeight is read, or the rail would be measured as one row
      // and might never return to several. In a menu 500 pixels high, rows taller than 150 become
      // one.
      rail.classList.remove("one-row");
      rail.classList.toggle("one-row", phoneTill() && rail.offsetHeight > mostRailShare * room);
    }),
  );

  createEffect(
    on([tree, () => props.selected, size.height, size.width], () => {
      // Waits a frame, so that the figures are read once the new buttons are in place. A further
      // change before then cancels the waiting frame and asks for another.
      const frame = requestAnimationFrame(measure);
      onCleanup(() => cancelAnimationFrame(frame));
    }),
  );

  function CategoryButton(key: { category: Category; class: string; expanded?: boolean }) {
    return (
      <Button
        class={`${categoryColour(key.category)} ${key.class}`}
        chosen={key.category.id === props.selected.id}
        aria-expanded={key.expanded}
        onPress={() => props.onChoose(key.category.id)}
      >
        <Show when={phoneTill()} fallback={<FittedText text={key.category.name} lines={2} />}>
          <bdi>{key.category.name}</bdi>
        </Show>
      </Button>
    );
  }

  // A chosen subcategory keeps its group open, because openGroup answers with the parent's id.
  // Without subcategories, subs is undefined: aria-expanded is left out and no list follows.
  function Group(group: { category: Category }) {
    const subs = () => tree().byParent.get(group.category.id);
    const open = () => openGroup(requireCatalog(), props.selected) === group.category.id;
    return (
      <>
        <CategoryButton
          category={group.category}
          class={`${subs() ? "has-subs" : ""} ${open() ? "open" : ""}`}
          expanded={subs() && open()}
        />
        <For each={open() && subs()}>{(sub) => <CategoryButton category={sub} class="sub" />}</For>
      </>
    );
  }

  return (
    <nav class="cats">
      <div
        class="rail"
        ref={(element) => {
          rail = element;
          size.ref(element);
        }}
        onScroll={measure}
      >
        <For each={tree().top}>{(category) => <Group category={category} />}</For>
      </div>
      <Show when={!ends().top || !ends().bottom}>
        <div class="rail-ends">
          <Button
            size="small"
            aria-label={translate("Earlier categories")}
            disabled={ends().top}
            onPress={() => scroll(-1)}
          >
            ▲
          </Button>
          <Button
            size="small"
            aria-label={translate("More categories")}
            disabled={ends().bottom}
            onPress={() => scroll(1)}
          >
            ▼
          </Button>
        </div>
      </Show>
    </nav>
  );
}
