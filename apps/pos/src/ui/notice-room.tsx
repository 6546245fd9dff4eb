// A screen's room for news: always as high, with or without cards, so that none that comes or goes pushes a button away.
// What does not fit waits behind a button that names it: a table that calls must not go unseen.
import { type Accessor, createEffect, createMemo, createRoot, createSignal, onCleanup } from "solid-js";
import { dotted } from "#core";
import { DottedText } from "./dotted-text.tsx";
import { createFold, FoldButton, overflowing } from "./fold.tsx";
import { isHandWorking } from "./hold-still.ts";
import "./styles/notice-room.css";

const [noticeRoom, setNoticeRoom] = createSignal<HTMLElement>();

/** Of the screen that is drawn, if it has one. */
export { noticeRoom };

const namesOf = new WeakMap<Element, Accessor<string>>();

export function NoticeRoom() {
  // The empty place of a card that has gone needs no button.
  const fold = createFold({ withoutRoom: (room) => overflowing(room).filter((card) => namesOf.has(card)) });
  const folded = () => [...fold.folded()].sort((a, b) => Number(a.style.order) - Number(b.style.order));
  function attach(cards: HTMLElement): void {
    fold.ref(cards);
    setNoticeRoom(cards);
    onCleanup(() => setNoticeRoom(undefined));
  }
  return (
    <div class="notice-room">
      <FoldButton fold={fold}>
        <span class="whole-lines">
          <DottedText text={dotted(...folded().map((card) => namesOf.get(card)?.()))} />
        </span>
      </FoldButton>
      <div class="notices" data-still ref={attach} />
    </div>
  );
}

const rankSize = 1_000_000;
let cardCount = 0;

/**
 * Cards stand by rank, and then by age. Under a working hand, one that comes stands last, and one that goes leaves its
 * place empty.
 */
export function keepPlace(card: HTMLElement, rank: number, name: Accessor<string>): void {
  namesOf.set(card, name);
  const room = card.parentElement;
  const age = ++cardCount;
  const order = createMemo<number>(
    (before) => (isHandWorking() ? before : rank * rankSize + age),
    9 * rankSize + age,
  );
  createEffect(() => {
    card.style.order = String(order());
  });
  onCleanup(() => isHandWorking() && room?.append(emptyPlace(card)));
}

function emptyPlace(card: HTMLElement): HTMLElement {
  const place = document.createElement("div");
  place.className = card.className; // its width depends on it
  place.style.order = card.style.order;
  createRoot((end) =>
    createEffect(() => {
      if (isHandWorking()) return;
      place.remove();
      end();
    }),
  );
  return place;
}
