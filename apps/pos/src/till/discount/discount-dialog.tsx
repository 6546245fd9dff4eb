// Takes a percentage or an amount off the order or one of its lines, and removes discounts again.
// Whether a manager is needed is the agent's decision; the dialog only passes its question on.

import { createSignal, For, Index, Show } from "solid-js";
import { type DerivedOrder, type DiscountReason, lineValue, liveLines, translate } from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { createAttemptId } from "#frame/commands/attempt-id.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { allowedUnless, lowerTotalRefusal, noFoodAdded, nothingTakenOff } from "../entry/lower-total.ts";
import { lineTitle } from "../entry/order-labels.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import {
  type DiscountSize,
  discountLabel,
  discountSizes,
  offeredReasons,
  sizeLabel,
} from "./discount-choices.ts";
import "./discount-dialog.css";

/**
 * The cashier picks a target, a size and a reason, and `apply` sends them as one `applyDiscount`.
 * Applying and removing both go through `runOnOrder` with a check that looks for the discount's id
 * on the order itself. The order is read afresh from the agent store, so the given discounts, the
 * lines and the amount due follow what happens to it while the dialog is open. A voucher takes a
 * separate way through its own panel, which is imported on demand.
 */
const VoucherPanel = lazyView(async () => (await import("../vouchers/voucher-panel.tsx")).VoucherPanel);

/**
 * Kept outside the component, so that it outlasts a closed dialog. `apply` gets its id here and
 * `remove` settles it, so the two must share this one.
 */
const discountId = createAttemptId();

export interface DiscountDialogProps {
  orderId: string;
  onClose: () => void;
}

function GivenDiscounts(props: { order: DerivedOrder }) {
  function remove(discount_id: string): Promise<unknown> {
    // This discount may hold the id of an unanswered attempt, and a removed id cannot be used again.
    discountId.settle();
    // True as well for an empty list, so taking off the last discount counts as done.
    const isGone = ({ discounts }: DerivedOrder) =>
      discounts.every((each) => each.discount_id !== discount_id);
    return runOnOrder("removeDiscount", { order_id: props.order.id, discount_id }, isGone);
  }

  return (
    <Show when={props.order.discounts.length > 0}>
      <h3>{translate("On this order")}</h3>
      <ul class="ruled">
        <For each={props.order.discounts}>
          {(discount) => (
            <li class="spread">
              <span>{discountLabel(discount)}</span>
              <Button tone="danger" size="small" onPress={() => remove(discount.discount_id)}>
                {translate("Remove")}
              </Button>
            </li>
          )}
        </For>
      </ul>
    </Show>
  );
}

/**
 * The panel gets the amount as a function and so reads what is due at that moment, not what was
 * due when it opened. Both of its endings close the whole discount dialog.
 */
function VoucherEntry(props: DiscountDialogProps & { due: number }) {
  const [open, setOpen] = createSignal(false);
  return (
    <>
      <Button class="discount-voucher" chosen={open()} onPress={() => setOpen(!open())}>
        {translate("Voucher number")}
      </Button>
      <Show when={open()}>
        <VoucherPanel
          orderId={props.orderId}
          amount={() => props.due}
          onPaid={props.onClose}
          onDone={props.onClose}
        />
      </Show>
    </>
  );
}

export function DiscountDialog(props: DiscountDialogProps) {
  // May be undefined; the title then has no number and the body is not drawn.
  const order = () => orderById(props.orderId);
  /** Without one, the whole order. */
  const [lineId, setLineId] = createSignal<string>();
  // The size starts at 10%, but the reason below starts empty, which keeps the apply button
  // disabled until the cashier has chosen one.
  const [size, setSize] = createSignal<DiscountSize>({ kind: "percent", value: 10 });
  const [reason, setReason] = createSignal<DiscountReason>();

  async function apply(): Promise<void> {
    // Taken out before the wait, since props are live and could name something else afterwards.
    const { orderId: order_id, onClose } = props;
    const picked = reason();
    if (!picked) return toast(translate("Pick a reason"), "err");
    const line_id = lineId();
    // The choice as it stood at the press. It is also the key for the attempt's id, so anything
    // that tells two discounts apart has to be in here before the id is made.
    const discount = {
      order_id,
      scope: line_id ? "line" : "order",
      line_id,
      ...size(),
      reason: picked,
    } as const;
    // A percentage of the whole bill grows with it.
    const grows = !line_id && discount.kind === "percent";
    // At 10%, a bill of R200 loses R20, but R30 once a colleague has added food for R100. The
    // check is set up now, before the command, so that it starts from the order as the cashier saw
    // it. A fixed amount or a discount on one line does not grow with other items and gets a check
    // that never refuses.
    const foodRefusal = grows ? noFoodAdded({ id: order_id }) : () => undefined;
    const changeRefusal = nothingTakenOff({ id: order_id });
    // Derived from the whole choice, so that pressing again after an unanswered attempt can be
    // matched to it, while another size, reason or line counts as a different discount.
    const discount_id = discountId.of(JSON.stringify(discount));
    // Looks for the id and not for an equal size and reason, because the order may already hold
    // another discount just like this one.
    const isGiven = (now: DerivedOrder) => now.discounts.some((each) => each.discount_id === discount_id);
    // The refusals are asked in order and the first one found counts: whether the total may be
    // lowered at all, then added food, then what was taken off. They are wrapped in a function, so
    // the answer is worked out when the check runs and not while these options are put together.
    const done = await runOnOrder("applyDiscount", { ...discount, discount_id }, isGiven, {
      attempt: discountId,
      okText: translate("Discount applied"),
      inPlaceOf: onClose,
      allowed: allowedUnless(() => lowerTotalRefusal({ id: order_id }) ?? foodRefusal() ?? changeRefusal()),
    });
    // Without success the dialog stays open with the target, size and reason still chosen.
    if (done) onClose();
  }

  // No id stands for the whole order, which matches the empty `lineId` at the start, so that
  // button is chosen first. The amount is passed as a function so that the figure follows the
  // order. Fees are filtered out below and cannot be picked as a target.
  const target = (id: string | undefined, name: string, amount: () => number) => (
    <Button size="two-line" chosen={id === lineId()} onPress={() => setLineId(id)}>
      <bdi>{name}</bdi>
      <small class="num">{formatMoneyPlain(amount())}</small>
    </Button>
  );

  // Spells out the choice before it is sent: untouched, it reads "Apply 10% off the order", and
  // with a line picked it ends in "the item".
  const footer = (
    <Button nextStep size="large" disabled={!reason()} onPress={apply}>
      {translate("Apply {x} off {x2}", {
        x: sizeLabel(size()),
        x2: lineId() ? translate("the item") : translate("the order"),
      })}
    </Button>
  );

  return (
    <Sheet
      wide
      title={translate("Discount order #{x}", { x: order()?.number ?? "" })}
      onClose={props.onClose}
      footer={footer}
    >
      <Show when={order()}>
        {(shown) => (
          <div class="stack discount">
            <GivenDiscounts order={shown()} />
            <VoucherEntry {...props} due={shown().due} />
            <h3>{translate("Discount on")}</h3>
            <div class="cells discount-targets">
              {target(undefined, translate("Whole order"), () => shown().subtotal)}
              <For each={liveLines(shown()).filter(({ item }) => item.kind !== "fee")}>
                {(line) => target(line.line_id, lineTitle(line), () => lineValue(line))}
              </For>
            </div>
            <h3>{translate("How much")}</h3>
            <div class="cells discount-sizes">
              <For each={discountSizes()}>
                {(each) => (
                  <Button
                    chosen={each.kind === size().kind && each.value === size().value}
                    onPress={() => setSize(each)}
                  >
                    {sizeLabel(each)}
                  </Button>
                )}
              </For>
            </div>
            <h3>{translate("Reason")}</h3>
            <div class="cluster discount-reasons">
              <Index each={offeredReasons(requireCatalog())}>
                {(each) => (
                  <Button chosen={each().id === reason()} onPress={() => setReason(each().id)}>
                    {each().label}
                  </Button>
                )}
              </Index>
            </div>
            <small class="muted">
              {translate(
                "Larger discounts need a manager's PIN. Every discount is recorded with your name and reason.",
              )}
            </small>
          </div>
        )}
      </Show>
    </Sheet>
  );
}
