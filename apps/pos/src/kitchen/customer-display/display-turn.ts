// Several tabs of one till share one customer display. It follows the tab in which somebody pressed last.
import { type Accessor, createSignal } from "solid-js";
import { keptStorage } from "#frame/page/web-storage.ts";
import { listenToWindow } from "#ui/listen.ts";

const storageKey = "korvu.customerDisplay.tab";
const ownTab = Math.random().toString(36).slice(2);

/** Whether it is this tab's turn to feed the display. One that is alone need not wait for a press. */
export function createDisplayTurn(): Accessor<boolean> {
  const [holder, setHolder] = createSignal(keptStorage.read(storageKey));

  function take(): void {
    if (holder() === ownTab) return;
    keptStorage.write(storageKey, ownTab);
    setHolder(ownTab);
  }
  listenToWindow("pointerdown", take, { capture: true });
  listenToWindow("keydown", take, { capture: true });
  listenToWindow("storage", ({ key, newValue }) => key === storageKey && setHolder(newValue));
  listenToWindow("pagehide", () => holder() === ownTab && keptStorage.write(storageKey, null));

  return () => holder() === null || holder() === ownTab;
}
