// Signs the operator out of a till that nobody has touched for the store's set time. Where it has set none, whoever
// has closed the day still does not stay until the morning, when others would open and sell in their name.
import { createEffect, createMemo, on } from "solid-js";
import { minuteMs } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { currentOperator, setOperator } from "../../staff/index.ts";

const minutesAfterDay = 30;

function idleMinutes(): number {
  const set = agentStore.catalog?.hq?.idle_logout_min ?? 0;
  return set <= 0 && agentStore.state?.business_day === null ? minutesAfterDay : set;
}

/** Sheets that hold work stay, and the sign-in gate covers them: see left-work.ts. */
function signOut(): void {
  if (!workIsOpen()) closeAllSheets();
  setOperator(null);
}

export function signOutWhenIdle(): void {
  let touchedAt = Date.now();
  // No timer runs while a tablet sleeps.
  const isIdleFor = (minutes: number) => minutes > 0 && Date.now() - touchedAt >= minutes * minuteMs;

  createEffect(
    on([createMemo(idleMinutes), currentOperator], ([minutes, operator], before) => {
      // What woke it may be the news that another till has opened the next day.
      if (operator && operator === before?.[1] && isIdleFor(before[0])) return signOut();
      if (isWebTill || minutes <= 0 || !operator) return;
      const timer = createTimer();
      function touched(): void {
        const wasIdle = isIdleFor(minutes);
        touchedAt = Date.now();
        if (wasIdle) signOut();
        else timer.after(minutes * minuteMs, signOut);
      }
      listenToWindow("pointerdown", touched, { capture: true });
      listenToWindow("keydown", touched, { capture: true });
      touchedAt = Date.now();
      touched();
    }),
  );
}
