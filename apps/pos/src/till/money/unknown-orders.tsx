// Orders that were paid here and that the agent which answers now has never heard of: the kitchen may not have either.
import { Show } from "solid-js";
import { translate } from "#core";
import { Banner } from "#ui/banner.tsx";
import { orderNumbers } from "../entry/order-labels.ts";
import { forgetUnknownOrders, unknownPaidOrders } from "./lost-money.ts";

export function UnknownOrders() {
  return (
    <Show when={orderNumbers(unknownPaidOrders())}>
      {(orders) => (
        <Banner
          name={orders()}
          text={translate(
            "Paid, but not known to this till at the moment: {orders}. Make sure that the kitchen has them.",
            { orders: orders() },
          )}
          action={translate("Done")}
          onPress={forgetUnknownOrders}
        />
      )}
    </Show>
  );
}
