// On phones, the button that stands for the order while the menu has the screen.
import { Show } from "solid-js";
import { itemCount, payableAmount, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { currentOrder, isBlind, orderCourse, orderSeat } from "../entry/order-entry.ts";
import { placeText } from "../panel/courses.ts";

function amountText(): string {
  const order = currentOrder();
  return order && order.paid > 0
    ? translate("Due ") + formatMoneyPlain(payableAmount(order))
    : formatMoneyPlain(order?.total ?? 0);
}

export function OrderBar(props: { onOpen: () => void }) {
  const count = () => itemCount(currentOrder());
  return (
    <div class="order-bar">
      <Button
        rapid
        about="order"
        tone={count() > 0 ? "primary" : undefined}
        size="large"
        onPress={() => props.onOpen()}
      >
        <span>
          {translate("View order ({count})", { count: count() })}
          <Show when={currentOrder()?.opened.channel === "table"}>
            <small>{placeText(orderSeat(), orderCourse())}</small>
          </Show>
        </span>
        <Show when={!isBlind(currentOrder())}>
          <span class="num">{amountText()}</span>
        </Show>
      </Button>
    </div>
  );
}
