// Notices that whoever has said who they are has left: nobody has touched the till for the store's set time. Where it
// has set none, and on a web till, they do not stay into the next day, when others would open and sell in their name.
import { createEffect, on, onCleanup, untrack } from "solid-js";
import { isRecord, minuteMs } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { storeNow, thisMinute } from "#ui/clock.ts";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { goneAt, minutesAfterDay, type Touch } from "./gone-at.ts";
import { staleTradingDay } from "./stale-trading-day.ts";
import { currentPerson, signOutPerson } from "./training/training-state.ts";

const newsWithinMs = minuteMs;
/** When somebody sets a web till's clock, the day may seem over until head office's time has been asked anew. */
const clockSettlesMs = 5000;

/** Kept with the tab: a browser that was closed for the night brings it back with last night's operator. */
const touchKey = "korvu.lastTouch";

function readTouch(): Touch | undefined {
  const kept = tabStorage.readJson(touchKey);
  if (!isRecord(kept) || typeof kept.at !== "number") return undefined;
  return { at: kept.at, day: typeof kept.day === "string" ? kept.day : null };
}

/** Null while none is open: then their day is over. Undefined until it is known. */
const businessDay = () => agentStore.state?.business_day;

/** Whoever signs in has touched the till, also where it is drawn only after that. */
export function noteTouch(): Touch {
  const touch = { at: Date.now(), day: untrack(businessDay) };
  tabStorage.writeJson(touchKey, touch);
  return touch;
}

/** One that nobody has closed ends in the morning. */
function tradingDay(): string | null | undefined {
  const day = businessDay();
  return staleTradingDay(day, storeNow()) ? null : day;
}

const idleMinutes = () => Math.max(0, agentStore.catalog?.hq?.idle_logout_min ?? 0);

export function signOutWhenIdle(): void {
  const minutes = () => (isWebTill ? 0 : idleMinutes());
  whenLeft(currentPerson, minutes, readTouch() ?? noteTouch(), () => {
    // Sheets that hold work stay, and the sign-in gate covers them: see the till's left-work.ts.
    if (!workIsOpen()) closeAllSheets();
    signOutPerson();
  });
}

/** For what acts as somebody who has just said who they are, and need not be the one who sells. */
export function closeWhenIdle(close: () => void): void {
  const minutes = () => idleMinutes() || minutesAfterDay;
  whenLeft(() => true, minutes, noteTouch(), close);
}

/** With 0 minutes, they may leave the till alone for as long as the day lasts. */
function whenLeft(person: () => unknown, minutes: () => number, last: Touch, leave: () => void): void {
  const timer = createTimer();
  /** Their return after a long time. A till that has slept hears only then how the day went on. */
  let back: { from: Touch; at: number } | undefined;

  function wasLeft(from: Touch, until: number): boolean {
    const allowed = goneAt(from, tradingDay(), minutes()) - from.at;
    // After the device's clock was set back, nobody can tell for how long they were gone.
    return Math.abs(until - from.at) >= allowed;
  }

  function isLeft(): boolean {
    const now = Date.now();
    const hasLateNews = back && now - back.at < newsWithinMs && wasLeft(back.from, back.at);
    return Boolean(person() && (hasLateNews || wasLeft(last, now)));
  }

  function wait(): void {
    const ms = isLeft() ? clockSettlesMs : goneAt(last, tradingDay(), minutes()) - Date.now();
    if (person() && Number.isFinite(ms)) timer.after(ms, leave);
    else timer.stop();
  }

  function touched(event: Event): void {
    if (isLeft()) {
      // Whoever finds it left must not press, as nobody, what lay there.
      event.stopPropagation();
      leave();
      return;
    }
    const from = last;
    last = noteTouch();
    if (last.at - from.at >= minutesAfterDay * minuteMs) back = { from, at: last.at };
    wait();
  }
  // On the document, where the guard against second taps hears it as well.
  document.addEventListener("pointerdown", touched, true);
  onCleanup(() => document.removeEventListener("pointerdown", touched, true));
  listenToWindow("keydown", touched, { capture: true });

  // Whoever signs in has just touched it. What was brought back with its tab may have been left long before.
  createEffect(
    on(person, (_, before) => {
      if (before === undefined && isLeft()) return leave();
      last = noteTouch();
      back = undefined;
    }),
  );
  createEffect(() => {
    // No timer runs while a tablet sleeps.
    thisMinute();
    const hasNews = businessDay() !== last.day;
    if (hasNews && isLeft()) leave();
    else wait();
  });
}
