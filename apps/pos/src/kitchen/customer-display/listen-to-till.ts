// The display's end of the channel: it asks until the till answers, and holds what it was last told.
import { batch, createSignal, onCleanup } from "solid-js";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import {
  type CustomerDisplaySnapshot,
  customerDisplayChannel,
} from "#frame/display/customer-display-snapshot.ts";
import { setMoneyLocale } from "#frame/display/money.ts";
import { createTimer } from "#ui/timer.ts";
import type { DisplayMessage } from "./channel.ts";

const helloEveryMs = 3000;

/**
 * Call it under a Solid owner: the channel is closed when that owner is cleaned up.
 */
export function listenToTill() {
  const [snapshot, setSnapshot] = createSignal<CustomerDisplaySnapshot>();
  const [off, setOff] = createSignal(false);
  const channel = new BroadcastChannel(customerDisplayChannel);
  onCleanup(() => channel.close());

  function show(next: CustomerDisplaySnapshot): void {
    // In one batch, so that nothing is drawn between the changes, such as the new snapshot in the
    // old money format.
    batch(() => {
      setOff(false);
      setMoneyLocale(next.money);
      setSnapshot((shown) => keepUnchanged(shown, next));
    });
  }

  channel.onmessage = ({ data }: MessageEvent<DisplayMessage | null>) => {
    // A snapshot of another version is dropped, and the asking goes on.
    if (data?.t === "snap" && data.s?.v === 1) show(data.s);
    if (data?.t !== "off") return;
    // Set before closing, as a browser may refuse to close a window that no script opened; the
    // page then says that it is off.
    setOff(true);
    window.close();
  };

  const sayHello = () => channel.postMessage({ t: "hello" } satisfies DisplayMessage);
  const asking = createTimer();
  sayHello();
  // A till that opens later hears the next hello, within 3 seconds. After the first snapshot the
  // asking stops.
  asking.every(helloEveryMs, () => (snapshot() ? asking.stop() : sayHello()));

  return { snapshot, off };
}
