// The reasons that staff pick from. A price change stores the reason's id; the others store the text.

export const priceChangeReasons = [
  "market_price",
  "price_match",
  "wrong_price",
  "damaged",
  "goodwill",
  "other",
] as const;
export type PriceChangeReason = (typeof priceChangeReasons)[number];

export const voidReasons: readonly string[] = [
  "Customer changed their mind",
  "Rung up by mistake",
  "Kitchen mistake",
  "Out of stock",
  "Took too long",
  "Customer left",
];

export const refundReasons: readonly string[] = [
  "Wrong order",
  "Quality complaint",
  "Item missing",
  "Took too long",
  "Charged twice",
];

export const drawerOpenReasons: readonly string[] = [
  "Making change",
  "Wrong change given",
  "Checking the float",
  "Paying out tips",
];
