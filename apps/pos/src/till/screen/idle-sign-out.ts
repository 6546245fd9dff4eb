// Signs the operator out of a till that nobody has touched for the store's set time.
import { createEffect, createMemo } from "solid-js";
import { minuteMs } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { currentOperator, setOperator } from "../../staff/index.ts";

/** Sheets that hold work stay, and the sign-in gate covers them: see left-work.ts. */
function signOut(): void {
  if (!workIsOpen()) closeAllSheets();
  setOperator(null);
}

export function signOutWhenIdle(): void {
  const minutes = createMemo(() => agentStore.catalog?.hq?.idle_logout_min ?? 0);
  createEffect(() => {
    if (isWebTill || minutes() <= 0 || !currentOperator()) return;
    const timer = createTimer();
    const restart = () => timer.after(minutes() * minuteMs, signOut);
    listenToWindow("pointerdown", restart, { capture: true });
    listenToWindow("keydown", restart, { capture: true });
    restart();
  });
}
