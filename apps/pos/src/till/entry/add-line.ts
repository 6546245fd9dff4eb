// The only way in which lines are added to an order. Each function returns whether it worked.
import {
  type ArgsOf,
  type DerivedOrder,
  giftVoucherItem,
  type LineInput,
  type OrderLine,
  translate,
  tryBuildItem,
} from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { currentOrder, orderCourse, orderMode, orderSeat } from "./order-entry.ts";
import { mayReplaceLines, takeOffReplaced } from "./replace-lines.ts";
import { ensureOrder } from "./start-order.ts";

/** Further arguments of `addLine`, such as `upsell`. */
export type LineExtras = Omit<ArgsOf<"addLine">, "order_id" | "line">;

/** These commands take no id to know a repeat by, so without an answer the order says whether it worked. */
async function sendLine<Name extends "addLine" | "addGiftVoucher">(
  command: Name,
  args: ArgsOf<Name> & { order_id: string },
  expectedBuild: () => string | undefined,
): Promise<boolean> {
  const lines = () => orderById(args.order_id)?.lines ?? [];
  const known = new Set(lines().map(({ line_id }) => line_id));
  const isAdded = () =>
    lines().some(({ line_id, item }) => !known.has(line_id) && item.build === expectedBuild());
  return Boolean(await runUntilShown(command, args, isAdded));
}

/** For a line that has its place, whichever order, seat and course are chosen by now. */
export function addLine(order_id: string, line: LineInput, extra: LineExtras): Promise<boolean> {
  const build = () => tryBuildItem(requireCatalog(), line).item?.build;
  return sendLine("addLine", { ...extra, order_id, line }, build);
}

/** At a table, a line goes to the chosen seat and course unless `extra` names others. */
export async function addLineToOrder(line: LineInput, extra: LineExtras = {}): Promise<boolean> {
  const place = orderMode() === "table" && { seat: orderSeat(), course: orderCourse() };
  const order_id = await ensureOrder();
  if (!order_id) return false;
  return addLine(order_id, line, { ...place, ...extra });
}

export async function sellGiftVoucher(amount: number): Promise<boolean> {
  const order_id = await ensureOrder();
  if (!order_id) return false;
  return sendLine("addGiftVoucher", { order_id, amount }, () => giftVoucherItem(amount).build);
}

/** A discount or a changed price belongs to its line, and does not pass to one that replaces it. */
export function isReduced({ discounts }: DerivedOrder, { line_id, override }: OrderLine): boolean {
  return override !== undefined || discounts.some((discount) => discount.line_id === line_id);
}

/**
 * Every exchange of lines is this one. The new line stays with the guest, the course and the order of those that
 * leave: had a colleague closed that order meanwhile, a new one would charge the guest a second time.
 */
export async function replaceLines(
  { id }: Pick<DerivedOrder, "id">,
  leaving: readonly OrderLine[],
  input: LineInput,
  reason: string,
  extra?: LineExtras,
): Promise<boolean> {
  const order = orderById(id);
  const [first] = leaving;
  if (!order || !first) return false;
  const { item } = tryBuildItem(requireCatalog(), input);
  if (item && !mayReplaceLines(order, leaving, { item, qty: input.qty ?? 1 })) return false;
  const { seat, course } = first;
  if (!(await addLine(id, input, { seat, course, ...extra }))) return false;
  return takeOffReplaced(order, leaving, input, reason);
}

export async function changeLine(old: OrderLine, input: LineInput): Promise<boolean> {
  const order = currentOrder();
  if (!order) return false;
  const { qty, note } = old;
  if (tryBuildItem(requireCatalog(), input).item?.build === old.item.build) return true;
  if (!(await replaceLines(order, [old], { ...input, qty }, "changed", { note }))) return false;
  // An open price is part of the input, so the new line has it too.
  if (isReduced(order, old.item.open_price ? { ...old, override: undefined } : old)) {
    toast(translate("The changed item is back at its full price"), "err");
  }
  return true;
}
