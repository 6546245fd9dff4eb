// What follows a payment that has worked: the order is paid off, or the dialog stays for the next part.
import { createSignal } from "solid-js";
import type { DerivedOrder } from "#core";
import { until } from "#ui/until.ts";

interface TakenPayment {
  amount: number;
  dueBefore: number;
  /** Whether the order shows the payment yet. */
  isShown: () => boolean;
}

export type Completion = ReturnType<typeof createCompletion>;

export function createCompletion(order: () => DerivedOrder, onPaid: () => void) {
  const [underWay, setUnderWay] = createSignal(0);
  return {
    /** No payment may be started meanwhile. */
    completing: () => underWay() > 0,

    /** The order's own due decides where it can: another till may have paid or added something meanwhile. */
    async complete({ amount, dueBefore, isShown }: TakenPayment): Promise<void> {
      setUnderWay((count) => count + 1);
      const shown = await until(isShown);
      if (shown ? order().due <= 0 : amount >= dueBefore) onPaid();
      setUnderWay((count) => count - 1);
    },
  };
}
