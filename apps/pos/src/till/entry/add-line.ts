// The only way in which lines are added to an order. Each function returns whether it worked.
import { createSignal } from "solid-js";
import {
  type ArgsOf,
  type DerivedOrder,
  giftVoucherItem,
  type LineInput,
  lineAsItStands,
  type OrderLine,
  translate,
  tryBuildItem,
} from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import type { RunOptions } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { billOf } from "./ended-order.ts";
import { allowedUnless } from "./lower-total.ts";
import { currentOrderId, orderCourse, orderMode, orderSeat } from "./order-entry.ts";
import { linesLeft, replacementRefusal, takeOffReplaced } from "./replace-lines.ts";
import { ensureOrder } from "./start-order.ts";
import { tellIfUnsent } from "./unsent-food.ts";

/** Further arguments of `addLine`, such as `upsell`. Without an order of its own, the line is for the current one. */
export type LineExtras = Omit<ArgsOf<"addLine">, "order_id" | "line"> & { order_id?: string };

/** New lines that commands under way have taken for theirs: of two quick taps, each must find its own. */
const claimed = new Set<string>();

const [coming, setComing] = createSignal(0);
/** True from the press on until the order shows it: quick hands go on as though it were there. */
export const isFoodComing = () => coming() > 0;

async function whileComing(add: () => Promise<boolean>): Promise<boolean> {
  setComing((count) => count + 1);
  return add().finally(() => setComing((count) => count - 1) === 0 && claimed.clear());
}

/** These commands take no id to know a repeat by, so without an answer the order says whether it worked. */
async function sendLine<Name extends "addLine" | "addGiftVoucher">(
  command: Name,
  args: ArgsOf<Name> & { order_id: string },
  expectedBuild: () => string | undefined,
  options?: RunOptions<Name>,
): Promise<boolean> {
  /** Also once a colleague has merged the order: they are on the joint bill then, and still known as its own. */
  const lines = () => (billOf(args.order_id)?.lines ?? []).filter((line) => line.order_id === args.order_id);
  const known = new Set(lines().map(({ line_id }) => line_id));
  let own: string | undefined;
  function isAdded(): boolean {
    own ??= lines()
      .filter(({ line_id }) => !known.has(line_id) && !claimed.has(line_id))
      .find(({ item }) => item.build === expectedBuild())?.line_id;
    if (own) claimed.add(own);
    return own !== undefined;
  }
  const done = await runUntilShown(command, args, isAdded, options);
  // The answer may come once the cashier has turned to another table.
  if (done && args.order_id !== currentOrderId()) tellIfUnsent(orderById(args.order_id));
  return Boolean(done);
}

/**
 * At a table, a line goes to the chosen seat and course unless `extra` names others. What replaces food goes where that
 * is by now: a merge gives its guest another bill and another seat. A deal's drinks are often ordered ahead, and must
 * not bring its food forward.
 */
export function addLineToOrder(line: LineInput, extra?: LineExtras): Promise<boolean> {
  return whileComing(() => addLine(line, extra));
}

async function addLine(line: LineInput, extra: LineExtras = {}): Promise<boolean> {
  const chosen = orderMode() === "table" && { seat: orderSeat(), course: orderCourse() };
  const named = extra.order_id;
  const order_id = named ? (billOf(named)?.id ?? named) : await ensureOrder();
  if (!order_id) return false;
  const { replaces } = extra;
  const leaving = replaces ? linesLeft(order_id, replaces) : [];
  const replaced = leaving.find(({ item }) => item.stations.length > 0) ?? leaving[0];
  const place = replaced ? { seat: replaced.seat, course: replaced.course } : chosen;
  const args = { ...place, ...extra, order_id, line };
  const item = () => tryBuildItem(requireCatalog(), line).item;
  const build = () => item()?.build;
  if (!replaces) return sendLine("addLine", args, build);

  const exchanged = await sendLine("addLine", args, build, {
    allowed: allowedUnless(() => {
      const built = item();
      return replacementRefusal(order_id, replaces, built && { item: built, qty: line.qty ?? 1 });
    }),
    // No manager is asked about a line that the cashier only wanted to change.
    question: () => undefined,
  });
  return exchanged && takeOffReplaced(order_id, replaces);
}

export function sellGiftVoucher(amount: number): Promise<boolean> {
  return whileComing(async () => {
    const order_id = await ensureOrder();
    if (!order_id) return false;
    return sendLine("addGiftVoucher", { order_id, amount }, () => giftVoucherItem(amount).build);
  });
}

/** A discount or a changed price belongs to its line, and does not pass to one that replaces it. */
export function isReduced({ discounts }: DerivedOrder, { line_id, override }: OrderLine): boolean {
  return override !== undefined || discounts.some((discount) => discount.line_id === line_id);
}

export async function changeLine(opened: OrderLine, input: LineInput): Promise<boolean> {
  const order = billOf(opened.order_id);
  if (!order) return false;
  const old = lineAsItStands(order, opened);
  const { line_id, qty, note } = old;
  const { item } = tryBuildItem(requireCatalog(), input);
  if (item?.build === old.item.build) return true;
  const replaces = { line_ids: [line_id], reason: "changed" };
  if (!(await addLineToOrder({ ...input, qty }, { order_id: order.id, note, replaces }))) return false;
  // A colleague may have reduced the old one meanwhile.
  const now = billOf(order.id) ?? order;
  const gone = lineAsItStands(now, old);
  // An open price is part of the input, so the new line has it too.
  if (isReduced(now, gone.item.open_price ? { ...gone, override: undefined } : gone)) {
    toast(translate("The changed item is back at its full price"), "err");
  }
  return true;
}
