// Drafts of `AccountPosted`, the one event by which a house account changes.
import type { CommandContext } from "../commands/context.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { ulid } from "../events/ulid.ts";
import type { DerivedOrder, OrderPayment } from "../orders/derived-order.ts";
import { cutText } from "../values/text.ts";

export function accountPostedEvent(data: Payload<"AccountPosted">): DraftOf<"AccountPosted"> {
  return draftEvent("AccountPosted", data);
}

/** Pays a charge back onto its account. The caller has checked the amount against what is left of it. */
export function accountRefundPosting(
  order: Pick<DerivedOrder, "id">,
  charge: OrderPayment,
  amount: number,
  refund: { approved_by: string; reason: string; refund_id?: string },
  context: Pick<CommandContext, "now" | "staff">,
  accountName: string,
): DraftOf<"AccountPosted"> {
  return accountPostedEvent({
    posting_id: refund.refund_id || ulid(context.now),
    account: charge.account ?? "",
    name: accountName,
    kind: "refund",
    amount,
    order_id: order.id,
    payment_id: charge.payment_id,
    reason: cutText(refund.reason || "refund", 200),
    by: context.staff,
    approved_by: refund.approved_by,
  });
}
