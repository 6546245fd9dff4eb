// A screen's room for news: always as high, with or without cards, so that none that comes or goes pushes a button away.
// What does not fit waits behind "2 more".
import { createEffect, createMemo, createRoot, createSignal, onCleanup } from "solid-js";
import { translate } from "#core";
import { createFold, FoldButton } from "./fold.tsx";
import { isHandWorking } from "./hold-still.ts";
import "./styles/notice-room.css";

const [noticeRoom, setNoticeRoom] = createSignal<HTMLElement>();

/** Of the screen that is drawn, if it has one. */
export { noticeRoom };

export function NoticeRoom() {
  const fold = createFold();
  function attach(cards: HTMLElement): void {
    fold.ref(cards);
    setNoticeRoom(cards);
    onCleanup(() => setNoticeRoom(undefined));
  }
  return (
    <div class="notice-room">
      <FoldButton fold={fold}>{translate("{n} more", { n: fold.foldedCount() })}</FoldButton>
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
export function keepPlace(card: HTMLElement, rank: number): void {
  const room = card.parentElement;
  const age = ++cardCount;
  const order = createMemo<number>(
    (before) => (isHandWorking() ? before : rank * rankSize + age),
    9 * rankSize + age,
  );
  createEffect(() => {
    card.style.order = String(order());
  });
  onCleanup(() => isHandWorking() && room?.append(emptyPlace(card.style.order)));
}

function emptyPlace(order: string): HTMLElement {
  const place = document.createElement("div");
  place.style.order = order;
  createRoot((end) =>
    createEffect(() => {
      if (isHandWorking()) return;
      place.remove();
      end();
    }),
  );
  return place;
}
