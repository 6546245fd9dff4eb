export { refundableAmount, refundedOf } from "./correction-commands.ts";
export { ticketsAfter } from "./kitchen-commands.ts";
export { canGrow } from "./line-commands.ts";
export * from "./order-numbers.ts";
export { totalWith } from "./order-total.ts";
export * from "./outside-orders/platform-offers.ts";
export {
  needsRefundFirst,
  paidBackTwice,
  paidOnlineForVoided,
  prepaidOnlinePaid,
  wasTakenOnline,
} from "./prepaid-orders.ts";
export * from "./reasons.ts";
export { storeServiceCharge } from "./service-charge.ts";
export * from "./services.ts";
export * from "./tables/table-bill.ts";
export { maxCovers } from "./tables/table-commands.ts";
export * from "./tables/table-payment.ts";
export * from "./vouchers/voucher-code.ts";
export * from "./vouchers/voucher-commands.ts";
export * from "./vouchers/voucher-lines.ts";
