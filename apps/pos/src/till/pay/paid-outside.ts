// What a guest has paid at a machine of its own or in an app. The till hears of it only afterwards, when a colleague
// may have changed the bill: the guest has then paid what they were asked for, and only the cashier can see how much.
import { createEffect, createMemo, createSignal, on } from "solid-js";
import { type DerivedOrder, isRecord, isWholeNumber, tableOf } from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import type { PayForm } from "./pay-form.ts";

interface AskedSum {
  sum: number;
  /** How many the order had then. Whoever pays after the next one is asked for something else. */
  payments: number;
}

function isAskedSum(stored: unknown): stored is AskedSum {
  return isRecord(stored) && isWholeNumber(stored.sum) && isWholeNumber(stored.payments);
}

/** By order, on a printed bill or at the till: its guests may pay while that serves others. */
export const askedSums = createAgentRecord(keptStorage, "korvu.askedSums", (stored) =>
  isAskedSum(stored) ? stored : undefined,
);

interface Asking {
  order: () => DerivedOrder;
  form: Pick<PayForm, "method" | "split" | "part">;
  /** Whether they pay in such a way. */
  isChosen: () => boolean;
  /** Changes with each payment that is taken in this dialog. */
  taken: () => unknown;
  /** What the linked terminal may have charged. */
  charged: () => number | undefined;
}

export function createPaidOutside({ order, form, isChosen, taken, charged }: Asking) {
  const { method, split, part } = form;
  /** Another one with each method, share and payment. */
  const question = createMemo(
    on([method, split, taken], () => {
      const [picked, pick] = createSignal<number>();
      return { asked: part(), picked, pick };
    }),
  );

  function before(): number | undefined {
    const asked = split() ? undefined : askedSums.get(order().id);
    return asked?.payments === order().payments.length ? asked.sum : undefined;
  }

  // Guests at a table may be asked by somebody who then closes the dialog and takes the machine there. At the counter
  // they stand before the cashier, who only starts over for what they add.
  createEffect(() => {
    const isTold = split() || before() !== undefined || !tableOf(order());
    if (isTold || !isChosen() || part() === 0) return;
    askedSums.set(order().id, { sum: part(), payments: order().payments.length });
  });

  function choices(): number[] {
    const { asked, picked } = question();
    const sums = new Set([before() ?? 0, charged() ?? 0, asked, picked() ?? 0, part()]);
    return [...sums].filter((sum) => sum > 0);
  }

  return {
    choices,
    pick: (sum: number) => question().pick(sum),
    /** Nothing while only the cashier can tell: a sum taken for granted would be recorded by whoever is in a hurry. */
    amount: () => question().picked() ?? (choices().length === 1 ? choices()[0] : undefined),
  };
}
