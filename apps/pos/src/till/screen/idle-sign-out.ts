// Signs the operator out of a till that nobody has touched for the store's set time. Where it has set none, whoever
// was there last does not stay into the next day, when others would open and sell in their name.
import { createEffect, createMemo, on } from "solid-js";
import { minuteMs } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { thisMinute } from "#ui/clock.ts";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { currentOperator, setOperator, staleTradingDay } from "../../staff/index.ts";

const minutesAfterDay = 30;

/** Also a day that nobody has closed is over in the morning. */
function dayIsOver(): boolean {
  const day = agentStore.state?.business_day;
  return day === null || staleTradingDay(day, thisMinute()) !== undefined;
}

function idleMinutes(): number {
  const set = agentStore.catalog?.hq?.idle_logout_min ?? 0;
  return set <= 0 && dayIsOver() ? minutesAfterDay : set;
}

/** Sheets that hold work stay, and the sign-in gate covers them: see left-work.ts. */
function signOut(): void {
  if (!workIsOpen()) closeAllSheets();
  setOperator(null);
}

/**
 * When the operator is due to leave. No timer runs while a tablet sleeps, nor while the browser is closed, which brings
 * its tab back in the morning with last night's operator: so the tab keeps this beside them.
 */
const dueKey = "korvu.signOutAt";

export function signOutWhenIdle(): void {
  let dueAt = Number(tabStorage.read(dueKey)) || Infinity;
  const isDue = () => Date.now() >= dueAt;
  function setDue(at: number): void {
    dueAt = at;
    tabStorage.write(dueKey, String(at));
  }

  createEffect(
    on([createMemo(idleMinutes), currentOperator], ([minutes, operator], before) => {
      const wasHere = operator && (!before || operator === before[1]);
      // What woke it may be the news that another till has opened the next day.
      if (wasHere && isDue()) return signOut();
      setDue(Infinity);
      if (isWebTill || minutes <= 0 || !operator) return;
      const timer = createTimer();
      function touched(): void {
        if (isDue()) {
          signOut();
          return;
        }
        setDue(Date.now() + minutes * minuteMs);
        timer.after(minutes * minuteMs, signOut);
      }
      listenToWindow("pointerdown", touched, { capture: true });
      listenToWindow("keydown", touched, { capture: true });
      touched();
    }),
  );
}
