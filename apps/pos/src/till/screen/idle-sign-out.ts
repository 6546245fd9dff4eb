// Signs the operator out of a till that nobody has touched for the store's set time. Where it has set none, whoever
// has closed the day still does not stay until the morning, when others would open and sell in their name.
import { createEffect, createMemo } from "solid-js";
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
  const minutes = createMemo(idleMinutes);
  createEffect(() => {
    if (isWebTill || minutes() <= 0 || !currentOperator()) return;
    const timer = createTimer();
    const idleMs = minutes() * minuteMs;
    let touchedAt = Date.now();
    function touched(): void {
      // No timer runs while a tablet sleeps: this touch may have woken it.
      const wasIdle = Date.now() - touchedAt >= idleMs;
      touchedAt = Date.now();
      if (wasIdle) signOut();
      else timer.after(idleMs, signOut);
    }
    listenToWindow("pointerdown", touched, { capture: true });
    listenToWindow("keydown", touched, { capture: true });
    touched();
  });
}
