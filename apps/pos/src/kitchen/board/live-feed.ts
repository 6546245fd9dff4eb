// The board's feed as the store and the clock move on, and which of its numbers were called just now.
import { type Accessor, createMemo, createSignal, untrack } from "solid-js";
import {
  pickupQueue,
  type ReadyBoardFeed,
  type ReadyBoardSettings,
  readyBoardAt,
  readyBoardStages,
} from "#core";
import { agentStore, orderTickets } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { byOwnClock } from "#frame/agent/ready-times.ts";
import { isBoardPreview } from "#frame/page/page.ts";
import { now, thisMinute } from "#ui/clock.ts";
import { onNewIds } from "#ui/new-ids.ts";
import { syncedNow, syncedSecond } from "../signage/synced-clock.ts";
import { demoReadyBoard } from "./demo-feed.ts";

const freshReadyMs = 12_000;

export function createLiveFeed(settings: Accessor<ReadyBoardSettings>, onCalled: () => void) {
  const queue = createMemo(() => {
    const { state } = agentStore;
    return (
      state &&
      byOwnClock(pickupQueue(state.orders, state.business_day, settings(), orderTickets), syncedNow())
    );
  });

  function currentFeed(): ReadyBoardFeed {
    const known = queue();
    if (known) return readyBoardAt(known, syncedSecond(), settings());
    const stages = readyBoardStages(settings());
    if (isBoardPreview) return demoReadyBoard(stages.length, thisMinute());
    return { preparing: [], stages: stages.map(() => []), ready: [] };
  }
  const feed = createMemo<ReadyBoardFeed>((shown) => keepUnchanged(shown, currentFeed()));

  const [calledAt, setCalledAt] = createSignal<ReadonlyMap<string, number>>(new Map());
  function isFresh(id: string): boolean {
    const ago = now() - (calledAt().get(id) ?? -Infinity);
    // The clock may be set back after the call.
    return ago >= 0 && ago < freshReadyMs;
  }

  // The queue is watched, not the feed: a longer show time brings old numbers back, and those are no news.
  onNewIds(
    () => queue()?.ready.map(({ id }) => id),
    (ids) => {
      const newlyReady = feed().ready.filter(({ id }) => ids.includes(id));
      if (newlyReady.length === 0) return;
      const stillFresh = [...calledAt()].filter(([id]) => isFresh(id));
      setCalledAt(new Map([...stillFresh, ...newlyReady.map(({ id }) => [id, untrack(now)] as const)]));
      onCalled();
    },
  );

  return { feed, isFresh };
}
