// Why stock is written off or sent back, in the order that staff are offered the reasons.

export const wasteReasons = [
  "dropped",
  "expired",
  "burnt",
  "staff_meal",
  "promo",
  "remake",
  "other",
] as const;

/** The last four are written by the system alone. */
export const wasteReasonLabels = {
  dropped: "Dropped",
  expired: "Expired",
  burnt: "Burnt",
  staff_meal: "Staff meal",
  promo: "Promotion / giveaway",
  remake: "Remake",
  other: "Other",
  void_after_send: "Voided after it was made",
  expected: "Expected (recipe wastage)",
  production: "Production (batch yield short)",
  portioning: "Portioning (more loss than expected)",
};

export const returnReasons = [
  "damaged",
  "wrong_item",
  "expired",
  "quality",
  "over_delivered",
  "other",
] as const;
export type ReturnReason = (typeof returnReasons)[number];

export const returnReasonLabels: Record<ReturnReason, string> = {
  damaged: "Damaged",
  wrong_item: "Wrong item",
  expired: "Expired / short dated",
  quality: "Poor quality",
  over_delivered: "Delivered too much",
  other: "Other",
};

/** Offered for a difference in a stock count. They are recorded as they stand. */
export const countVarianceReasons: readonly string[] = [
  "Wastage not recorded",
  "Delivery not recorded or wrong",
  "Transfer or move not recorded",
  "Over- or under-portioning",
  "Staff meal not recorded",
  "Wrong item rung up",
  "Last count was wrong",
  "Theft suspected",
  "Not known",
];

export type ForgottenRecord = "delivery" | "waste" | "transfer";

/**
 * The reasons that name a record which was never made. The count has put the stock right without it, so the same
 * record made afterwards is booked on top.
 */
export const forgottenRecords: Readonly<Record<string, ForgottenRecord>> = {
  "Wastage not recorded": "waste",
  "Delivery not recorded or wrong": "delivery",
  "Transfer or move not recorded": "transfer",
  "Staff meal not recorded": "waste",
};
