// Signs the operator out of a till that nobody has touched for the store's set time. Where it has set none, whoever
// was there last does not stay into the next day, when others would open and sell in their name.
import { createEffect, untrack } from "solid-js";
import { isRecord, minuteMs } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { storeNow, thisMinute } from "#ui/clock.ts";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { currentOperator, setOperator, staleTradingDay } from "../../staff/index.ts";

const minutesAfterDay = 30;

/** Sheets that hold work stay, and the sign-in gate covers them: see left-work.ts. */
function signOut(): void {
  if (!workIsOpen()) closeAllSheets();
  setOperator(null);
}

interface Touch {
  at: number;
  /** The store's day then. */
  day?: string | null;
}

/** Kept with the tab: a browser that was closed for the night brings it back with last night's operator. */
const touchKey = "korvu.lastTouch";

const touchNow = (): Touch => ({ at: Date.now(), day: untrack(() => agentStore.state?.business_day) });

function readTouch(): Touch | undefined {
  const kept = tabStorage.readJson(touchKey);
  if (!isRecord(kept) || typeof kept.at !== "number") return undefined;
  return { at: kept.at, day: typeof kept.day === "string" ? kept.day : null };
}

/** Whether the day on which the till was last touched has ended; one that nobody has closed ends in the morning. */
function dayIsOver(touched: Touch): boolean {
  const day = agentStore.state?.business_day;
  if (day === undefined) return false;
  return day === null || day !== touched.day || staleTradingDay(day, storeNow()) !== undefined;
}

export function signOutWhenIdle(): void {
  if (isWebTill) return;
  const timer = createTimer();
  let last = readTouch() ?? touchNow();
  function idleMs(): number {
    const set = agentStore.catalog?.hq?.idle_logout_min ?? 0;
    const minutes = set <= 0 && dayIsOver(last) ? minutesAfterDay : set;
    return minutes > 0 ? minutes * minuteMs : Number.POSITIVE_INFINITY;
  }
  const isAway = () => Date.now() - last.at >= idleMs();

  /** No timer runs while a tablet sleeps: a touch, or news from another till, may have woken it. */
  function look(isTouched: boolean): void {
    if (currentOperator() && isAway()) {
      signOut();
      return;
    }
    if (isTouched) {
      last = touchNow();
      tabStorage.writeJson(touchKey, last);
    }
    const left = last.at + idleMs() - Date.now();
    if (currentOperator() && Number.isFinite(left)) timer.after(left, signOut);
    else timer.stop();
  }
  listenToWindow("pointerdown", () => look(true), { capture: true });
  listenToWindow("keydown", () => look(true), { capture: true });

  createEffect<ReturnType<typeof currentOperator> | undefined>((before) => {
    const operator = currentOperator();
    // Whoever signs in has just touched it.
    if (before !== undefined && operator !== before) last = touchNow();
    // The day may be over with any of them.
    thisMinute();
    look(before === undefined || operator !== before);
    return operator;
  });
}
