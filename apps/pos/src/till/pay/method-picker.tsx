// The ways to pay as a row of buttons. While a card is on the terminal or a panel pays, there is no other way.
import { createEffect, createMemo, For, on } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { restMoved } from "#ui/stray-taps.ts";
import { type PayMethod, payMethodLabels } from "./pay-methods.ts";
import type { PaySession } from "./pay-session.ts";

/**
 * Path data drawn in the 24 by 24 view box of PayMethodIcon. The Record type makes a method
 * without a drawing a type error.
 */
const drawings: Record<PayMethod, string> = {
  wallet: "M18 8V5H6a2.5 2.5 0 0 0 0 5h14.5v9.5H6A2.5 2.5 0 0 1 3.5 17V7.5M16.5 14.8h.01",
  cash: "M4.5 6h15a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM9.4 12a2.6 2.6 0 1 0 5.2 0 2.6 2.6 0 1 0-5.2 0M6 12h.01M18 12h.01",
  card: "M5 5h14a2.5 2.5 0 0 1 2.5 2.5v9A2.5 2.5 0 0 1 19 19H5a2.5 2.5 0 0 1-2.5-2.5v-9A2.5 2.5 0 0 1 5 5zM2.5 10h19M6 15h4",
  qr: "M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5M20 14v6h-6",
  voucher: "M3 7h18v3.4a1.7 1.7 0 0 0 0 3.2V17H3v-3.4a1.7 1.7 0 0 0 0-3.2zM14 7v10",
  account: "M8.3 8a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0M4.5 20c.6-4 3.5-6 7.5-6s6.9 2 7.5 6",
};

function PayMethodIcon(props: { method: PayMethod }) {
  return (
    <svg class="icon" viewBox="0 0 24 24" aria-hidden="true">
      <path d={drawings[props.method]} />
    </svg>
  );
}

export function MethodPicker(props: { session: PaySession }) {
  const { form, methods, terminal, paying } = props.session;
  // While a payment is under way, the chosen method alone stays enabled, and card gets no
  // exception. Otherwise a terminal that is starting or active bars everything but card.
  const isBarred = (method: PayMethod) =>
    paying() ? method !== form.method() : method !== "card" && (terminal.starting() || !!terminal.active());
  // Joined to a string so that a new array with the same methods in the same order compares equal
  // and triggers nothing. "cash,card" turning into "wallet,cash,card" does.
  const row = createMemo(() => methods().join());
  /** A tag that is read brings its wallet, and the others make room for it. */
  function restWhenMoved(group: Element): void {
    // Deferred, because the row's first appearance is not a move. The effect is created while the
    // component renders, so it ends with the picker.
    createEffect(on(row, () => restMoved(group), { defer: true }));
  }
  // The ref hands over the group element, which restMoved needs. Methods are strings, so For keeps
  // the buttons of those that remain when another joins.
  return (
    <div ref={restWhenMoved} class="pay-methods" role="radiogroup" aria-label={translate("Payment method")}>
      <For each={methods()}>
        {(method) => (
          <Button
            kind="rapid"
            role="radio"
            aria-checked={form.method() === method}
            disabled={isBarred(method)}
            onPress={() => form.setMethod(method)}
          >
            <PayMethodIcon method={method} />
            {payMethodLabels()[method]}
          </Button>
        )}
      </For>
    </div>
  );
}
