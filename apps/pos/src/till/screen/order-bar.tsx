// On phones, the button that stands for the order while the menu has the screen.
import { Show } from "solid-js";
import { itemCount, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { currentOrder, isBlind } from "../entry/order-entry.ts";

function amountText(): string {
  const { paid = 0, due = 0, total = 0 } = currentOrder() ?? {};
  return paid > 0 ? translate("Due ") + formatMoneyPlain(Math.max(0, due)) : formatMoneyPlain(total);
}

export function OrderBar(props: { onOpen: () => void }) {
  const count = () => itemCount(currentOrder());
  return (
    <div class="order-bar">
      <Button tone={count() > 0 ? "primary" : undefined} size="large" onPress={() => props.onOpen()}>
        <span>{translate("View order ({count})", { count: count() })}</span>
        <Show when={!isBlind(currentOrder())}>
          <span class="num">{amountText()}</span>
        </Show>
      </Button>
    </div>
  );
}
