// What the till's buttons do that may need a manager first.
import { type DerivedOrder, drawerOpenReasons, type Product, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { aggregatorSource } from "#frame/display/order-display.ts";
import { toast } from "#ui/toasts.tsx";
import { staffConfigured, tillPermission } from "../../staff/index.ts";
import { correctionRefusal } from "../entry/ended-order.ts";
import { allowedUnless, noRefundAdded } from "../entry/lower-total.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { refundedElsewhereWarning } from "../refund/refunded-elsewhere.ts";
import type { Sheets } from "./till-sheet.ts";

/**
 * Only "approve" is held up here. The caller has to deal with "no" beforehand, as the top bar does
 * by leaving the button out.
 */
export async function openStockAndCash({ open }: Sheets): Promise<void> {
  if (tillPermission("stock_access") !== "approve") return open({ k: "office" });
  const manager = await askManager(translate("Opening Stock and cash needs a manager."), {
    permission: "stock_access",
  });
  // Without a manager nothing opens. Otherwise the approval goes along to the sheet, which the
  // direct way above opens without one.
  if (manager) open({ k: "office", manager });
}

/**
 * Both ways through `noSale` end here: after an approval with the manager's reason and name, or as
 * the `then` of the reasons sheet. `approved_by` stays undefined when no manager was needed.
 */
async function openDrawer(why = "", approved_by?: string): Promise<void> {
  const okText = translate("Drawer opened (no sale), recorded");
  await run("openDrawer", { reason: "no_sale", why, approved_by }, { okText });
}

/**
 * A till without staff set up has no operator to hold to account, so it asks for a manager
 * whatever the permission says. The manager picks the reason in the same dialog; an operator with
 * the right gets the sheet of reasons instead.
 */
export async function noSale({ open }: Sheets): Promise<void> {
  if (tillPermission("no_sale") === "approve" || !staffConfigured()) {
    const approval = await askManager(translate("Opening the drawer without a sale needs a manager."), {
      reasons: drawerOpenReasons,
      permission: "no_sale",
    });
    if (approval) await openDrawer(approval.reason, approval.name);
  } else {
    open({
      k: "why",
      title: translate("Why open the drawer?"),
      reasons: drawerOpenReasons,
      // biome-ignore lint/suspicious/noThenProperty: a sheet is never awaited
      then: openDrawer,
    });
  }
}

export async function markSoldOut({ sku, name }: Product): Promise<void> {
  async function mark(approved_by?: string): Promise<void> {
    const okText = translate("{name} marked sold out on every till and channel", { name });
    // Tells `runUntilShown` what to look for: the product's code among the unavailable ones in the
    // agent's state. While there is no state, this is undefined and so counts as not marked.
    const isMarked = () => agentStore.state?.unavailable.includes(sku);
    await runUntilShown("setAvailability", { code: sku, available: false, approved_by }, isMarked, {
      okText,
    });
  }
  // "no" ends with a message and "yes" marks at once with no name attached. What is left is
  // "approve", where the manager's name is sent with the command.
  const permission = tillPermission("menu_86");
  if (permission === "no") return toast(translate("You can't mark items sold out"), "err");
  if (permission === "yes") return mark();
  const approval = await askManager(translate("Marking {name} sold out needs a manager.", { name }), {
    permission: "menu_86",
  });
  if (approval) await mark(approval.name);
}

/** `inPlaceOf` closes the orders sheet, here and below. */
export async function refundOrder(
  { open }: Sheets,
  order: DerivedOrder,
  inPlaceOf?: () => void,
): Promise<void> {
  // Set for an order whose payment a delivery platform took. It also fills the placeholders of the
  // message, {name} and {order}.
  const platform = aggregatorSource(order);
  // What can be refunded of a voided order was taken at the till.
  if (platform && order.status !== "voided") {
    // Stops before a manager is called over for a refund that cannot be made here.
    return toast(
      translate(
        "{name} took the payment, so {name} refunds the customer: phone {name} customer support with order {order}",
        platform,
      ),
      "err",
    );
  }
  const { id, number } = order;
  const question = translate("Refund on order #{number} needs a manager.", { number });
  const warning = refundedElsewhereWarning(order, agentStore.status?.peers);
  // Made before the question is put, then called inside `allowed`, so the order can be checked
  // against how it stood when the refund was asked for. `correctionRefusal` goes first; the other
  // is consulted only if that gives no reason.
  const changeRefusal = noRefundAdded(order);
  // The warning may be absent, and the filter then keeps a stray space off the end of the
  // question.
  const approval = await askManager([question, warning].filter(Boolean).join(" "), {
    permission: "refund",
    inPlaceOf,
    allowed: allowedUnless(() => correctionRefusal(order) ?? changeRefusal()),
  });
  if (approval) open({ k: "refund", id, m: approval.name });
}

export async function voidRefundedOrder(order: DerivedOrder, inPlaceOf: () => void): Promise<void> {
  const { id, number } = order;
  // One check serves twice: for the manager's approval and again for the command, since the order
  // may change between the two.
  const allowed = allowedUnless(() => correctionRefusal(order));
  const approval = await askManager(translate("Void refunded order #{number}.", { number }), {
    permission: "void_order",
    inPlaceOf,
    allowed,
  });
  if (!approval) return;
  const okText = translate("Order #{number} voided", { number });
  const args = { order_id: id, approved_by: approval.name, reason: "refunded" };
  // The command counts as done once the order's status is "voided". The approver's name and the
  // fixed reason "refunded" are recorded with it.
  await runOnOrder("voidOrder", args, ({ status }) => status === "voided", { okText, allowed });
}

export async function correctTender(
  { open }: Sheets,
  order: DerivedOrder,
  inPlaceOf: () => void,
): Promise<void> {
  const approval = await askManager(
    translate("Correct the tender on order #{number}: a manager approves.", { number: order.number }),
    { permission: "tender_correct", inPlaceOf, allowed: allowedUnless(() => correctionRefusal(order)) },
  );
  // This sheet is given the order itself, where the refund sheet gets its id; both take the
  // approving manager's name as `m`.
  if (approval) open({ k: "tender", o: order, m: approval.name });
}
