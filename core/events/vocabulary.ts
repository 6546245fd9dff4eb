// The closed word lists that payloads, the catalogue and the screens share.

export const salesChannels = [
  "counter",
  "table",
  "bar",
  "phone",
  "kiosk",
  "web",
  "app",
  "ubereats",
  "mrd",
  "whatsapp",
] as const;
/**
 * The type is read off the array, so a word added to or dropped from the list changes the union
 * with it. Without `as const` the words would widen to plain string.
 */
export type SalesChannel = (typeof salesChannels)[number];

/** The delivery platforms, whose own couriers fetch the food. */
export const platformChannels = ["ubereats", "mrd"] as const satisfies readonly SalesChannel[];

export const paymentFlows = ["pay_first", "pay_last", "prepaid"] as const;
export type PaymentFlow = (typeof paymentFlows)[number];

export const orderServices = ["eat_in", "collection", "delivery"] as const;
export type OrderService = (typeof orderServices)[number];

/** What a cashier can take, and so what a tender correction can move to. */
export const tenderChoices = ["cash", "card", "qr", "voucher"] as const;

/**
 * Built from `tenderChoices`, so a new tender becomes a payment method too. "aggregator" stands
 * only here, which keeps it out of what a correction can move to.
 */
export const paymentMethods = [...tenderChoices, "aggregator"] as const;
export type PaymentMethod = (typeof paymentMethods)[number];

export const qrApps = ["snapscan", "zapper", "other"] as const;
export type QrApp = (typeof qrApps)[number];

/**
 * "voucher" is also a tender in `tenderChoices`. The two lists are independent, so changing the
 * word in one leaves the other as it was.
 */
export const discountReasons = [
  "staff",
  "manager",
  "promo",
  "complaint",
  "loyalty",
  "voucher",
  "deal",
  "other",
] as const;
export type DiscountReason = (typeof discountReasons)[number];

export const deliveryStatuses = ["assigned", "out", "delivered", "failed"] as const;
export type DeliveryStatus = (typeof deliveryStatuses)[number];

export const countKinds = ["full", "essential"] as const;
export type CountKind = (typeof countKinds)[number];

export const cashMoveKinds = ["pay_in", "pay_out", "drop"] as const;

/**
 * "out" is a delivery status as well, so the bare word does not tell which list it came from.
 */
export const punchKinds = ["in", "out", "break_start", "break_end"] as const;
export type PunchKind = (typeof punchKinds)[number];

export const rosterChangeKinds = ["swap", "absent", "sick", "cancel"] as const;
export type RosterChangeKind = (typeof rosterChangeKinds)[number];

export const leaveKinds = [
  "annual",
  "sick",
  "family",
  "maternity",
  "parental",
  "toil",
  "unpaid",
  "other",
] as const;
export type LeaveKind = (typeof leaveKinds)[number];

export const lessonKinds = ["video", "read", "quiz", "walkthrough", "signoff"] as const;

export const postingSources = ["allowance", "topup", "meal", "retail", "forfeit"] as const;

/**
 * A fixed list, unlike the dayparts of the catalogue: `currentDaypart` returns whatever id is set
 * there, as a plain string that need not be one of these three.
 */
export const allMealDayparts = ["breakfast", "lunch", "dinner"] as const;
export type MealDaypart = (typeof allMealDayparts)[number];

export const mealOptions = ["A", "B"] as const;
export type MealOption = (typeof mealOptions)[number];

/** Meals say "collect" where orders say "collection": both spellings are in stored logs. */
export const mealServices = ["eat_in", "delivery", "collect"] as const;
/**
 * Not interchangeable with `OrderService`: "eat_in" and "delivery" fit both, but "collect" has to
 * be mapped to "collection" first.
 */
export type MealService = (typeof mealServices)[number];
