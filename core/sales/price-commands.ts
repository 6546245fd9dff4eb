// What lowers or changes an order's price: discounts and price changes, each within head office's
// limit or with a manager, and never below what the guest has already paid.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { cutArg, numericArg, requireChoice, requireValue, textArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { findOrder, requireUnlocked } from "../commands/order-rules.ts";
import { draftEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { discountReasons } from "../events/vocabulary.ts";
import {
  allocateDiscounts,
  discountApprovalText,
  discountPolicy,
  overDiscountLimit,
} from "../menu/discounts.ts";
import type { LineItem } from "../menu/line-item.ts";
import type { DerivedOrder, OrderLine } from "../orders/derived-order.ts";
import { lineValue, liveLines } from "../orders/order-lines.ts";
import { isFiniteNumber, isWholeNumber } from "../values/numbers.ts";
import { requirePaidCovered } from "./order-total.ts";
import { requirePriceAdjustable } from "./prepaid-orders.ts";
import { priceChangeReasons } from "./reasons.ts";
import { setServiceCharge } from "./service-charge.ts";

/**
 * The payload of the event itself, so that the checks below run on the very data that is recorded.
 */
type Discount = Payload<"DiscountApplied">;

// A change of exactly the limit must pass, whatever the division leaves in its last digits.
const pctTolerance = 1e-9;

/**
 * A line that liveLines leaves out fails just as an unknown id does, so neither command can touch
 * it.
 */
function findLiveLine(order: DerivedOrder, args: CommandArgs): OrderLine {
  return requireValue(
    liveLines(order).find(({ line_id }) => line_id === args.line_id),
    "Line not found",
  );
}

/**
 * Only "percent" gives a percentage; whatever else the caller sends as kind is read as an amount
 * in cents. A percentage may have a fraction, such as 12.5, but cents must be whole.
 */
function readDiscountSize(args: CommandArgs): Pick<Discount, "kind" | "value"> {
  const kind = args.kind === "percent" ? "percent" : "amount";
  const value = numericArg(args, "value");
  if (!isFiniteNumber(value) || value <= 0) throw new CommandError("Enter a discount above zero");
  if (kind === "percent" && value > 100) throw new CommandError("A percentage can be at most 100");
  if (kind === "amount" && !isWholeNumber(value))
    throw new CommandError("Amount must be a whole number of cents");
  return { kind, value };
}

/**
 * Tries the discount out on the order before its event is handed over. It throws when nothing is
 * left to take off, when the size needs a manager, or when the guest has already paid too much.
 */
function requireAffordable(
  { catalog }: CommandEnv,
  order: DerivedOrder,
  discount: Discount,
  base: number,
): void {
  const discounts = [...order.discounts, discount];
  // What the new discount really takes off, on top of those already there. An amount of 500 on
  // food with only 300 left to discount adds 300; one that adds 0 is refused.
  const added = allocateDiscounts(order.lines, discounts).total - order.discount_total;
  if (added <= 0) throw new CommandError("Nothing left to discount");
  const policy = discountPolicy(catalog);
  // An approver's name lifts only this limit; the check against payments below holds for approved
  // discounts too.
  if (!discount.approved_by && overDiscountLimit(policy, discount.kind, discount.value, added, base)) {
    throw new CommandError(discountApprovalText(policy));
  }
  requirePaidCovered(order, { discounts }, "The order is already paid past that discount; refund instead");
}

/** What counts as paid online follows a prepaid order's total, also when a discount is taken away. */
function requireDiscountable(order: DerivedOrder): DerivedOrder {
  if (requireUnlocked(order).opened.payment_flow === "prepaid") {
    throw new CommandError("Prepaid orders are discounted on their own channel");
  }
  return order;
}

const applyDiscount: Command = (env, args) => {
  const order = requireDiscountable(findOrder(env.state, args));
  const size = readDiscountSize(args);
  const { reasons } = discountPolicy(env.catalog);
  // The known reasons, narrowed to those that the policy allows; a reason found only in the policy
  // is not offered.
  const offered = discountReasons.filter((reason) => reasons.includes(reason));
  const reason = requireChoice(args, "reason", offered, "Pick a reason for the discount");
  // Any scope but "line" discounts the whole order. With that scope, an unknown line throws here
  // instead of falling back to the order.
  const line = args.scope === "line" ? findLiveLine(order, args) : undefined;
  if (line?.item.kind === "fee") throw new CommandError("Fees cannot be discounted");

  const draft = draftEvent("DiscountApplied", {
    order_id: order.id,
    discount_id: textArg(args, "discount_id") ?? env.newId(),
    scope: line ? "line" : "order",
    line_id: line?.line_id,
    ...size,
    reason,
    note: cutArg(args, "note"),
    by: env.context.staff,
    approved_by: textArg(args, "approved_by"),
  });
  // Checked before the draft is returned, so a refused discount yields no event. The base is the
  // value of what is being discounted.
  requireAffordable(env, order, draft.data, line ? lineValue(line) : order.subtotal);
  return [draft];
};

const removeDiscount: Command = ({ state, context }, args) => {
  const order = requireDiscountable(findOrder(state, args));
  const discount = order.discounts.find(({ discount_id }) => discount_id === args.discount_id);
  const { discount_id } = requireValue(discount, "Discount not found");
  return [draftEvent("DiscountRemoved", { order_id: order.id, discount_id, by: context.staff })];
};

/**
 * Lets a price within the product's own range pass without a manager, both ends included. The line
 * must be marked as open-priced and the catalog must have a range for its sku. With a range of 500
 * to 2000, 2000 passes and 2001 does not; a missing min counts as 0, a missing max as no ceiling.
 */
function inOpenPriceRange(catalog: Catalog, item: LineItem, price: number): boolean {
  const range = item.open_price && catalogIndex(catalog).products.get(item.sku)?.open_price;
  return range ? price >= (range.min ?? 0) && price <= (range.max ?? Infinity) : false;
}

const overridePrice: Command = ({ state, catalog, context }, args) => {
  const order = requirePriceAdjustable(requireUnlocked(findOrder(state, args)));
  const { line_id, item, override } = findLiveLine(order, args);
  if (item.kind === "fee") throw new CommandError("Fees cannot be changed");
  if (item.kind === "deal") throw new CommandError("Change the items in the deal, not the deal price");
  const to = numericArg(args, "price");
  if (!isWholeNumber(to) || to < 0) throw new CommandError("Enter the new price");
  // Compared with the present price, not the first: a line lowered from 1000 to 900 can go back to
  // 1000, which then counts as a change of 0%.
  if (to === item.unit_price) throw new CommandError("That is already the price");
  const reason = requireChoice(args, "reason", priceChangeReasons, "Pick a reason for the price change");

  // Measured from the line's first price, so that small changes in a row count together.
  const from = override?.from ?? item.unit_price;
  // A first price of 0 would divide by zero, so any change from it counts as 100%. Going from 1000
  // to 950 and then to 900 is 10%, not the 5.3% of the last step.
  const changePct = from === 0 ? 100 : (Math.abs(to - from) / from) * 100;
  const limit = discountPolicy(catalog).override_max_pct;
  const approved_by = textArg(args, "approved_by");
  // For example, 70 off 1000 comes out as 7.000000000000001%, which the tolerance lets through a
  // limit of 7.
  if (!approved_by && changePct > limit + pctTolerance && !inOpenPriceRange(catalog, item, to)) {
    throw new CommandError(`Manager approval needed for a price change over ${limit}%`);
  }
  // A copy of the lines with the new price, from which the check against payments works; the order
  // itself stays as it is.
  const lines = order.lines.map((line) =>
    line.line_id === line_id ? { ...line, item: { ...item, unit_price: to } } : line,
  );
  requirePaidCovered(order, { lines }, "The order is already paid past that price; refund instead");
  const note = cutArg(args, "note", 200);
  return [
    draftEvent("PriceOverridden", {
      order_id: order.id,
      line_id,
      from,
      to,
      reason,
      by: context.staff,
      note,
      approved_by,
    }),
  ];
};

export const priceCommands = {
  applyDiscount,
  removeDiscount,
  setServiceCharge,
  overridePrice,
} satisfies Record<string, Command>;
