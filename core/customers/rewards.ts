// The brand's rewards programme. Head office keeps the members and their points; the till records who
// joined in which words, and works out what an order earns so that the receipt can say it.

import type { Catalog } from "../catalog/catalog.ts";
import { cutArg, textArg, typedArg } from "../commands/arguments.ts";
import type { CommandArgs } from "../commands/context.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import { ulid } from "../events/ulid.ts";
import type { SalesChannel } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import { fillPlaceholders } from "../i18n/placeholders.ts";
import { isMenuItem } from "../menu/gift-item.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { lineValue, liveLines } from "../orders/order-lines.ts";
import { isFiniteNumber, sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";
import { CustomerError } from "./customer-error.ts";
import { typedCustomerName } from "./customer-events.ts";
import { identifyCustomer } from "./phone.ts";

interface RewardsSettings {
  brand: string;
  /** Per whole unit of the store's currency; may be a fraction. */
  points_per_rand: number;
  voucher?: { points: number; value: number };
}

export const rewardsWordingVersion = "rewards-2026-10";

const rewardsWordings: Record<string, string> = {
  [rewardsWordingVersion]:
    "Customer agrees to join {brand} rewards: we keep their phone number (and name, if given) to add points to their orders and send them their reward vouchers. They can leave at any time.",
};

const earningChannels: readonly SalesChannel[] = ["counter", "table", "bar", "phone", "kiosk"];

/** None when there is no programme. */
export function rewardsConfig(catalog: Catalog): RewardsSettings | undefined {
  const { brand = catalog.brand, points_per_rand, ...rest } = catalog.hq?.rewards ?? {};
  return isFiniteNumber(points_per_rand) ? { brand, points_per_rand, ...rest } : undefined;
}

export function rewardsWording(brand: string, version: string = rewardsWordingVersion): string {
  return fillPlaceholders(ownEntry(rewardsWordings, version) ?? "", { brand });
}

/** `input`: {agreed, phone, name?, brand?, order_id?, by?}. */
export function rewardsJoinedEvent(input: CommandArgs, now: number): DraftOf<"RewardsJoined"> {
  if (input.agreed !== true) throw new CustomerError("Tick that the customer agrees to join rewards");
  return draftEvent(
    "RewardsJoined",
    {
      ...identifyCustomer(cutArg(input, "phone")),
      name: typedCustomerName(input),
      wording_version: rewardsWordingVersion,
      wording: rewardsWording(typedArg(input, "brand") ?? "our"),
      order_id: textArg(input, "order_id"),
      by: textArg(input, "by") ?? "",
      at: now,
    },
    ulid(now),
  );
}

function earnsPoints({ opened: { channel, external }, status }: DerivedOrder): boolean {
  const ownOrder = earningChannels.includes(channel) && (!external?.source || external.source === "qr");
  return ownOrder && (status === "paid" || status === "closed");
}

/** What was paid for food and drink: gift vouchers, fees and the service charge earn nothing. */
function eligibleSpend(order: DerivedOrder): number {
  const giftsAndFees = sumBy(
    liveLines(order).filter((line) => !isMenuItem(line.item)),
    lineValue,
  );
  return Math.min(order.paid, order.total) - giftsAndFees - (order.service_charge?.amount ?? 0);
}

export function rewardsPoints(order: DerivedOrder, settings: RewardsSettings | undefined): number {
  if (!settings || settings.points_per_rand <= 0 || !earnsPoints(order)) return 0;
  const units = Math.max(0, Math.floor(eligibleSpend(order) / 100));
  // In floating point 100 × 0.29 falls just short of 29.
  return Math.floor(units * settings.points_per_rand + 1e-9);
}

/** `balance`: the member's points before this order, when they are known. */
export function rewardsReceiptLines(
  settings: RewardsSettings | undefined,
  points: number,
  balance?: number,
  synced = false,
): string[] {
  if (!settings || points <= 0) return [];
  const { brand, voucher } = settings;
  const earned = `${brand} rewards: ${points} points earned`;
  if (!isFiniteNumber(balance)) {
    return synced ? [earned] : [`${brand} rewards: about ${points} points,`, "added when the till syncs"];
  }
  const sum = balance + points;
  const reward =
    voucher && sum >= voucher.points
      ? [`${formatMoney(voucher.value, { print: true })} reward voucher on its way`]
      : [];
  return [earned, `Points balance about ${sum}`, ...reward];
}
