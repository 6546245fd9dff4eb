// Keeps the page in its store's language. A change costs a reload, so it waits until nobody uses the screen.
import { createEffect, createMemo, on } from "solid-js";
import { regionFromConfig } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { switchLanguage } from "#frame/page/language.ts";
import { nativePlatform } from "#native/bridge.ts";
import { createTimer } from "#ui/timer.ts";
import { reloadIfServed } from "./reload-if-served.ts";

const lookEveryMs = 5000;

export function followStoreLanguage(): void {
  const language = createMemo(() => agentStore.catalog && regionFromConfig(agentStore.catalog).language);
  createEffect(on(language, (code) => code && switchWhenFree(code)));
}

function switchWhenFree(code: string): void {
  const timer = createTimer();
  const lookLater = (wasBusy = false) => timer.after(lookEveryMs, () => look(wasBusy));
  // The mobile app holds its code itself. Any other page's server may have gone during the wait.
  const reload = () => (nativePlatform() ? location.reload() : void reloadIfServed(() => lookLater()));

  function look(wasBusy: boolean): void {
    const busy = inUse() !== undefined;
    // One more round after a sale, in which the cashier reads the change.
    if (busy || wasBusy) lookLater(busy);
    else switchLanguage(code, reload);
  }
  look(false);
}
