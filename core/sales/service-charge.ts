// The store's service charge: set by hand, or coming and going with the number of guests.
import type { Catalog } from "../catalog/catalog.ts";
import type { ServiceChargeSetting } from "../catalog/hq-settings.ts";
import { cutArg, numericArg, requireValue, textArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandEnv } from "../commands/context.ts";
import { findOrder, requireUnlocked } from "../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { requirePaidCovered } from "./order-total.ts";
import { requirePriceAdjustable } from "./prepaid-orders.ts";

/**
 * A charge of 0% counts as no charge at all, so callers need only test for undefined.
 */
export function storeServiceCharge(catalog: Catalog): ServiceChargeSetting | undefined {
  const charge = catalog.hq?.service_charge;
  return charge && charge.pct > 0 ? charge : undefined;
}

/**
 * True only on the way up. With a minimum of 6, going from 4 to 6 crosses it; 6 to 8 and 8 to 5 do
 * not. A before of 0 simply asks whether the party is large enough.
 */
export function crossesMinCovers(catalog: Catalog, before: number, after: number): boolean {
  const charge = storeServiceCharge(catalog);
  if (!charge?.auto || !charge.min_covers) return false;
  return before < charge.min_covers && after >= charge.min_covers;
}

/**
 * Does not look at the number of guests: callers test that first with crossesMinCovers. The result
 * is a list, empty without an automatic charge, so that it can be spread among other events.
 */
export function autoServiceCharge({ catalog, context }: CommandEnv, orderId: string): EventDraft[] {
  const charge = storeServiceCharge(catalog);
  if (!charge?.auto) return [];
  return [
    draftEvent("ServiceChargeSet", {
      order_id: orderId,
      pct: charge.pct,
      taxable: Boolean(charge.taxable),
      auto: true,
      by: context.staff,
      reason: `${charge.min_covers ?? 0}+ guests`,
    }),
  ];
}

/** Whether somebody has taken the charge off, or set another for guests who were due the automatic one. */
export function isChargeDecided(catalog: Catalog, order: DerivedOrder): boolean {
  const { service_charge, service_charge_off = false, covers = 0 } = order;
  // A charge set by hand counts only for a party that reaches the minimum. With a minimum of 6,
  // one set for 3 guests decides nothing, while one set for 6 does.
  return service_charge_off || (service_charge?.auto === false && crossesMinCovers(catalog, 0, covers));
}

/**
 * The change of the automatic charge that new covers bring. It stays once somebody has paid: taken off when the first
 * guests have left, their share of it would pay for the others' food.
 */
export function chargeAfterCovers(env: CommandEnv, order: DerivedOrder, covers: number): EventDraft[] {
  if (order.locked || order.service_charge_off) return [];
  const charge = order.service_charge;
  if (!charge) {
    const starts =
      order.opened.channel === "table" && crossesMinCovers(env.catalog, order.covers ?? 0, covers);
    return starts ? autoServiceCharge(env, order.id) : [];
  }
  const minCovers = storeServiceCharge(env.catalog)?.min_covers ?? 0;
  // A charge set by hand is left alone here. If the store has no charge any more, the minimum is 0
  // and the present charge stays.
  if (!charge.auto || covers >= minCovers || order.paid > 0) return [];
  // Marked as automatic although it is 0%, unlike a removal by hand: the charge may come back when
  // the party grows again.
  return [
    draftEvent("ServiceChargeSet", {
      order_id: order.id,
      pct: 0,
      taxable: charge.taxable,
      auto: true,
      by: env.context.staff,
      reason: `under ${minCovers} guests`,
    }),
  ];
}

/**
 * Sets the charge by hand, at the store's own percentage if none is given. The store's percentage
 * needs no manager, while 0 or any other does.
 */
export const setServiceCharge: Command = ({ state, catalog, context }, args) => {
  const order = requirePriceAdjustable(requireUnlocked(findOrder(state, args)));
  const store = requireValue(storeServiceCharge(catalog), "This store doesn't add a service charge");
  const pct = numericArg(args, "pct") ?? store.pct;
  // Written as a negated range so that NaN is refused too.
  if (!(pct >= 0 && pct <= 50)) throw new CommandError("A service charge is 0% to 50%");
  // Comes before the approval checks, so asking for 0% on an order without a charge does nothing
  // and needs no manager.
  if (pct === (order.service_charge?.pct ?? 0)) return [];

  const approved_by = textArg(args, "approved_by");
  if (!approved_by && pct === 0) throw new CommandError("A manager must approve removing the service charge");
  if (!approved_by && pct !== store.pct) {
    throw new CommandError(`A manager must approve a service charge other than ${store.pct}%`);
  }
  requirePaidCovered(order, { pct }, "The order is already paid past that; refund instead");
  // Being marked as not automatic keeps chargeAfterCovers from changing it when guests come or go.
  return [
    draftEvent("ServiceChargeSet", {
      order_id: order.id,
      pct,
      taxable: Boolean(store.taxable),
      auto: false,
      by: context.staff,
      approved_by,
      reason: cutArg(args, "reason", 200),
    }),
  ];
};
