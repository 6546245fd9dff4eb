// On phones, the button that stands for the order while the menu has the screen.
import { Show } from "solid-js";
import { dotted, isTabOrder, itemCount, payableAmount, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { DottedText } from "#ui/dotted-text.tsx";
import { otherDay } from "../entry/order-day.ts";
import { currentOrder, isBlind, orderCourse, orderSeat } from "../entry/order-entry.ts";
import { tabTitle } from "../entry/order-labels.ts";
import { placeText } from "../panel/courses.ts";

/**
 * Amounts are in cents. An order of 6500 with nothing paid reads R65.00. As soon as `paid` is
 * above 0, what is still payable takes the total's place, with "Due" before it. Without an order
 * it shows a zero amount.
 */
function amountText(): string {
  const order = currentOrder();
  return order && order.paid > 0
    ? translate("Due ") + formatMoneyPlain(payableAmount(order))
    : formatMoneyPlain(order?.total ?? 0);
}

/** For whom the next dish is: nothing else on a phone's menu tells. */
function placeInHand(): string | undefined {
  const order = currentOrder();
  // A missing order, or one that is not a tab, gives undefined, and the button then has no second
  // line.
  if (!order || !isTabOrder(order)) return undefined;
  // Seat and course count only for a table. On another channel the last part is false and not a
  // text.
  return dotted(
    tabTitle(order),
    otherDay(order),
    order.opened.channel === "table" && placeText(orderSeat(), orderCourse()),
  );
}

export function OrderBar(props: { onOpen: () => void }) {
  // A function and not a value, so that the label and `nextStep` follow the current order. Read
  // once here, the count would stay as it was at mounting.
  const count = () => itemCount(currentOrder());
  return (
    <div class="order-bar">
      <Button kind="rapid" about="order" nextStep={count() > 0} size="large" onPress={() => props.onOpen()}>
        <span>
          {translate("View order ({count})", { count: count() })}
          <Show when={placeInHand()}>
            {(place) => (
              <small>
                <DottedText text={place()} />
              </small>
            )}
          </Show>
        </span>
        <Show when={!isBlind(currentOrder())}>
          <span class="num">{amountText()}</span>
        </Show>
      </Button>
    </div>
  );
}
