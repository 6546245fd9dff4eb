// What a guest has paid at a machine of its own or in an app. The till hears of it only afterwards, when a colleague
// may have changed the bill: the guest has then paid what they were asked for, and only the cashier can see how much.
import { batch, createSignal, untrack } from "solid-js";
import { isWholeNumber } from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

/** What each order's guests were last asked for, on a printed bill or at the till: they may pay while it serves others. */
export const lastAsked = createAgentRecord(keptStorage, "korvu.lastAsked", (stored) =>
  isWholeNumber(stored) ? stored : undefined,
);

/** `part` is what they would be asked for now. */
export function createPaidOutside(orderId: string, part: () => number) {
  const earlier = untrack(() => lastAsked.get(orderId));
  const [asked, setAsked] = createSignal(earlier ? [earlier] : []);
  const [picked, pick] = createSignal<number>();

  function restart(): void {
    batch(() => {
      setAsked([]);
      pick(undefined);
    });
  }

  return {
    amount: () => picked() ?? part(),
    pick,
    choices: () => [...new Set([...asked(), part()])].filter((sum) => sum > 0),
    /** Whether the bill has changed since this dialog asked for it. */
    isInQuestion: () => picked() !== undefined,

    /** Most likely they have paid this already, or are about to. */
    keep(sum: number): void {
      batch(() => {
        setAsked((sums) => [...sums, sum]);
        pick((first) => first ?? sum);
      });
    },

    /** They are asked for another share. */
    restart,
    /** They have paid. */
    forget(): void {
      restart();
      lastAsked.delete(orderId);
    },
  };
}
