// For a place that may hold more than it has room for. The parts that do not fit whole are folded away
// (`data-folded`), and a button shows them all until something is pressed that is no choice. They stay in the page with
// their classes and labels, so whatever looks for a control finds it, and `unfoldTo` brings it into view.
import {
  type Accessor,
  createEffect,
  createSignal,
  createUniqueId,
  type JSX,
  on,
  onCleanup,
  onMount,
} from "solid-js";
import { Button, type ButtonProps } from "./button.tsx";
import { isHandWorking } from "./hold-still.ts";
import { listenToWindow } from "./listen.ts";

interface Fold {
  id: string;
  /** In the order of the page. */
  folded: Accessor<readonly HTMLElement[]>;
  /** Goes on the element whose parts fold. Its style limits its size, and lifts the limit under `.unfolded`. */
  ref(place: HTMLElement): void;
  foldedCount: Accessor<number>;
  /** Whether a part with this class is folded. */
  isFolded(part: string): boolean;
  isOpen: Accessor<boolean>;
  toggle(): void;
}

const foldedMark = "data-folded";
const unfoldEvent = "unfold";

/** Opens the fold that hides this control, if one does. */
export function unfoldTo(control: Element): void {
  control.closest(`[${foldedMark}]`)?.dispatchEvent(new Event(unfoldEvent, { bubbles: true }));
}

/** The children that do not fit whole. */
export function overflowing(place: HTMLElement): HTMLElement[] {
  const room = place.getBoundingClientRect();
  return [...place.children].filter((child): child is HTMLElement => {
    if (!(child instanceof HTMLElement)) return false;
    const { bottom, top, width } = child.getBoundingClientRect();
    return width > 0 && (bottom > room.bottom + 1 || top < room.top - 1 || width > room.width + 1);
  });
}

interface FoldRule {
  /** Finds the parts to be folded, while all of them are shown. */
  withoutRoom?: typeof overflowing;
  /** Whether everything stays as it is, until the hand has paused. */
  holds?(): boolean;
}

export function createFold({ withoutRoom = overflowing, holds }: FoldRule = {}): Fold {
  const id = createUniqueId();
  const [folded, setFolded] = createSignal<HTMLElement[]>([]);
  const [isOpen, setIsOpen] = createSignal(false);
  let place: HTMLElement | undefined;
  let frame = 0;
  const content = new MutationObserver(foldSoon);

  function mark(isFolded: boolean): void {
    for (const part of folded()) part.toggleAttribute(foldedMark, isFolded);
  }

  function fold(): void {
    if (!place || isOpen() || holds?.()) return;
    mark(false);
    // First without the button: all may fit in the room that it takes.
    setFolded([]);
    setFolded(withoutRoom(place));
    setFolded(withoutRoom(place));
    mark(true);
    // The button may stand in the place that it is for.
    content.takeRecords();
  }

  function foldSoon(): void {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(fold);
  }

  function setOpen(open: boolean): void {
    if (open === isOpen()) return;
    setIsOpen(open);
    place?.classList.toggle("unfolded", open);
    mark(!open);
    foldSoon();
  }

  function closeAfterPress(event: Event): void {
    const isPress = !(event instanceof KeyboardEvent) || event.key === "Enter" || event.key === " ";
    const button = event.target instanceof Element && event.target.closest("button");
    if (isPress && button && !button.matches("[data-kind=choice]")) setOpen(false);
  }

  function watch(element: HTMLElement): void {
    place = element;
    element.id = id;
    element.classList.add("fold");
    const sizes = new ResizeObserver(foldSoon);
    // The siblings are observed too: the element gets the room that they leave.
    for (const each of element.parentElement?.children ?? []) sizes.observe(each);
    content.observe(element, { childList: true, characterData: true, subtree: true });
    element.addEventListener(unfoldEvent, (event) => {
      event.stopPropagation();
      setOpen(true);
    });
    for (const type of ["pointerup", "keydown", "click"]) element.addEventListener(type, closeAfterPress);
    onCleanup(() => {
      sizes.disconnect();
      content.disconnect();
      cancelAnimationFrame(frame);
    });
  }

  // Parts that come or go under a working hand find their places once it pauses.
  createEffect(on(isHandWorking, (works) => works || foldSoon(), { defer: true }));
  listenToWindow("keydown", ({ key }) => key === "Escape" && setOpen(false));
  listenToWindow("pointerdown", ({ target }) => {
    if (target instanceof Element && !target.closest(`[id="${id}"], [aria-controls="${id}"]`)) setOpen(false);
  });

  return {
    id,
    ref: (element) => onMount(() => watch(element)),
    folded,
    foldedCount: () => folded().length,
    isFolded: (part) => folded().some(({ classList }) => classList.contains(part)),
    isOpen,
    toggle: () => setOpen(!isOpen()),
  };
}

/** Shows only while something is folded away. */
export function FoldButton(props: { fold: Fold; tone?: ButtonProps["tone"]; children: JSX.Element }) {
  return (
    <Button
      tone={props.tone}
      size="small"
      class="fold-button"
      chosen={props.fold.isOpen()}
      hidden={props.fold.foldedCount() === 0}
      aria-expanded={props.fold.isOpen()}
      aria-controls={props.fold.id}
      onPress={props.fold.toggle}
    >
      {props.children}
    </Button>
  );
}
