// Sells a gift voucher as a line of the current order. The agent issues its number once the order is paid.
import { createSignal, For } from "solid-js";
import { amountIn, currentMoneySettings, giftVoucherMax, giftVoucherMin, roundSums, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { sellGiftVoucher } from "../entry/add-line.ts";
import styles from "./vouchers.module.css";

/**
 * In cents, so 5000 stands for 50.00.
 */
const randSums = [5000, 10_000, 20_000, 25_000, 50_000, 100_000];

export interface GiftVoucherSaleProps {
  onClose: () => void;
}

export function GiftVoucherSale(props: GiftVoucherSaleProps) {
  const { onClose } = props;
  const [typed, setTyped] = createSignal<number>();
  // Shared by the presets and the footer button, since both sell through `add`.
  const selling = createOnceAtATime();
  /** 0 outside the limits, which the field does not mark: "1" is on its way to "150". */
  function amount(): number {
    // An empty field counts as 0. An amount beyond either limit also gives 0 instead of being
    // moved to the nearest limit, so no other sum than the one typed is sold.
    const cents = typed() ?? 0;
    return cents >= giftVoucherMin && cents <= giftVoucherMax ? cents : 0;
  }

  // Takes the sum as an argument because a preset sells at once, without passing through the field
  // or changing what was typed there.
  async function add(cents: number): Promise<void> {
    // When nothing was sold the sheet stays open with the typed amount, so the cashier can try
    // again. The message and the closing follow only a sale.
    if (!(await selling.run(() => sellGiftVoucher(cents)))) return;
    toast(
      translate("Gift voucher {R} added. Its number prints once the order is paid.", {
        R: formatMoneyPlain(cents),
      }),
    );
    onClose();
  }

  // `amount()` is read inside the JSX, so the label and the disabled state follow the typing. At 0
  // the label has no sum and the button is disabled, which keeps a sum outside the limits from
  // reaching `add`.
  const footer = (
    <Button
      nextStep
      size="large"
      busy={selling.busy()}
      disabled={amount() === 0}
      onPress={() => add(amount())}
    >
      {translate("Add {x} gift voucher", { x: amount() ? formatMoneyPlain(amount()) : "" })}
    </Button>
  );

  return (
    <Sheet title={translate("Sell a gift voucher")} onClose={onClose} footer={footer}>
      <div class="stack">
        <div class={`cells ${styles.presets}`}>
          <For each={roundSums(randSums, giftVoucherMin)}>
            {(cents) => (
              <Button size="large" onPress={() => add(cents)}>
                <span class="num">{formatMoneyPlain(cents)}</span>
              </Button>
            )}
          </For>
        </div>
        <MoneyField
          aria-label={translate("Gift voucher amount")}
          placeholder={translate("Other amount (R{x} to R{x2})", {
            x: amountIn(giftVoucherMin, currentMoneySettings().locale, 0, true),
            x2: amountIn(giftVoucherMax, currentMoneySettings().locale, 0, true),
          })}
          max={giftVoucherMax}
          value={typed()}
          onValue={setTyped}
        />
        <p class="aside">
          {translate(
            "The voucher is money held for the customer: no VAT now, and it is not counted as sales until it is used. It prints with a number and a QR code, and works in any of the group's stores and online.",
          )}
        </p>
      </div>
    </Sheet>
  );
}
