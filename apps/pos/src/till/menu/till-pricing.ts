// The moment and channel by which the till shows prices.
import { type Accessor, createMemo } from "solid-js";
import { type PricingContext, pricingContext } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { thisMinute } from "#ui/clock.ts";
import { priceChannel } from "../entry/order-entry.ts";

/** Price lists begin and end on the minute, so this changes no more often. */
export function createTillPricing(): Accessor<PricingContext> {
  return createMemo(() => pricingContext(requireCatalog(), priceChannel(), thisMinute()));
}
