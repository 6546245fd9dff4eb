// Orders that were paid here and that the agent which answers now has never heard of: the kitchen may not have either.
import { Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { forgetUnknownOrders, unknownPaidOrders } from "./seen-payments.ts";

export function UnknownOrders() {
  const names = () =>
    unknownPaidOrders()
      .map(({ number }) => `#${number}`)
      .join(", ");
  return (
    <Show when={names()}>
      {(orders) => (
        <div class="banner" role="alert">
          <span>
            {translate(
              "Paid, but not known to this till at the moment: {orders}. Make sure that the kitchen has them.",
              { orders: orders() },
            )}
          </span>
          <Button size="small" onPress={forgetUnknownOrders}>
            {translate("Done")}
          </Button>
        </div>
      )}
    </Show>
  );
}
