// What the till's keys do that may need a manager first. The question replaces the open sheet, so each
// continuation carries all that it needs.
import { type DerivedOrder, drawerOpenReasons, type Product, translate } from "#core";
import { aggregatorSource } from "#frame/display/order-display.ts";
import { toast } from "#ui/toasts.tsx";
import { staffConfigured, tillPermission } from "../../staff/index.ts";
import { run } from "../entry/commands.ts";
import type { Sheets } from "./till-sheet.ts";

export function openStockAndCash({ open, onPin }: Sheets): void {
  if (tillPermission("stock_access") === "approve") {
    onPin(translate("Opening Stock and cash needs a manager."), (name) =>
      open({ k: "office", manager: { name, at: Date.now() } }),
    );
  } else open({ k: "office" });
}

async function openDrawer(why: string, approved_by?: string): Promise<void> {
  if (await run("openDrawer", { reason: "no_sale", why, approved_by })) {
    toast(translate("Drawer opened (no sale), recorded"));
  }
}

export function noSale({ open, onPin }: Sheets): void {
  if (tillPermission("no_sale") === "approve" || !staffConfigured()) {
    onPin(
      translate("Opening the drawer without a sale needs a manager."),
      (approver, why = "") => openDrawer(why, approver),
      drawerOpenReasons,
    );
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

export async function markSoldOut({ onPin }: Sheets, { sku, name }: Product): Promise<void> {
  async function mark(approved_by?: string): Promise<void> {
    if (await run("setAvailability", { code: sku, available: false, approved_by })) {
      toast(translate("{name} marked sold out on every till and channel", { name }));
    }
  }
  const permission = tillPermission("menu_86");
  if (permission === "no") toast(translate("You can't mark items sold out"), "err");
  else if (permission === "yes") await mark();
  else onPin(translate("Marking {name} sold out needs a manager.", { name }), mark);
}

export function refundOrder({ open, onPin }: Sheets, order: DerivedOrder): void {
  const platform = aggregatorSource(order);
  if (platform) {
    toast(
      translate(
        "{name} took the payment, so {name} refunds the customer: phone {name} customer support with order {order}",
        platform,
      ),
      "err",
    );
    return;
  }
  const { id, number } = order;
  onPin(translate("Refund on order #{number} needs a manager.", { number }), (m) =>
    open({ k: "refund", id, m }),
  );
}

export function voidRefundedOrder({ onPin }: Sheets, { id, number }: DerivedOrder): void {
  onPin(translate("Void refunded order #{number}.", { number }), async (approved_by) => {
    if (await run("voidOrder", { order_id: id, approved_by, reason: "refunded" })) {
      toast(translate("Order #{number} voided", { number }));
    }
  });
}

export function correctTender({ open, onPin }: Sheets, order: DerivedOrder): void {
  onPin(
    translate("Correct the tender on order #{number}: a manager approves.", { number: order.number }),
    (m) => open({ k: "tender", o: order, m }),
  );
}
