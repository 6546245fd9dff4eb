// Somebody at another screen of the same till, who sees to the very order that a cashier has in front of them, or else
// to the latest.
import { type DerivedOrder, isFinished, liveLines, unsentLines } from "#core";
import { staff } from "../../../demo/store/staff.ts";
import type { Screen } from "./screen.ts";

/** Gives the command, and what it needs beside the order's id. */
export type Change = (order: DerivedOrder) => [name: string, args: object];

const reason = "Kitchen mistake";

/** What changes the order. */
export const changes: Record<string, Change> = {
  "a colleague adds a drink": () => ["addLine", { line: { sku: "DR-WATER" } }],
  "a colleague takes something off": (order) => [
    "voidLine",
    { line_id: liveLines(order)[0]?.line_id, reason },
  ],
  "a colleague gives a discount": () => [
    "applyDiscount",
    { kind: "percent", value: 10, reason: "complaint" },
  ],
  "a colleague sends it": () => ["sendOrder", {}],
  "a colleague moves the table": () => ["moveTable", { to: "23" }],
  "a colleague voids it": () => ["voidOrder", { reason }],
};

/** What ends it. The cashier has to see that before they ask for money. */
export const endings: Record<string, Change> = {
  "a colleague takes the money": () => ["addPayment", { method: "cash" }],
  // Every screen sends the food first.
  "a colleague closes it": (order) => [unsentLines(order).length > 0 ? "sendOrder" : "closeOrder", {}],
};

/** A manager, so that little is refused. What is refused does not happen. */
export async function meddle(screen: Screen, change: Change): Promise<void> {
  const { agent, clock, page } = screen;
  const [title = ""] = await page.locator(".order-head h2").allTextContents();
  const open = Object.values(agent.store.state().orders).filter((order) => !isFinished(order));
  // The guests of a till that is out of touch stand before that one.
  const order = screen.orderIn(title) ?? (clock.inTouch ? open.at(-1) : undefined);
  if (!order || !agent.isRunning) return;
  const { manager } = staff;
  const { sessions, guard } = agent.model;
  const approved = { approved_by: manager.name, approval: guard?.approvals.issue(manager) };
  const operator_session = sessions?.begin?.(manager);
  const [name, args] = change(order);
  const request = { order_id: order.id, ...args, ...approved, operator_session };
  await agent.run(name, request, "screen").catch((refusal: Error) => refusal.message);
}
