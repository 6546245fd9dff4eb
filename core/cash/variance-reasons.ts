/** Offered when a drawer is short or over. They are recorded as they stand; staff may type another. */
export const varianceReasons: readonly string[] = [
  "Wrong change given",
  "Sale rung up under the wrong tender",
  "Pay-out or drop not recorded",
  "Pay-in not recorded",
  "Tips taken out or left in",
  "Float was wrong",
  "Not known",
];
