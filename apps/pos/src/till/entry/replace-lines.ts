// Exchanging lines for another. The new line is added first and the old ones go after, so a refused change loses no
// food; and when the old ones cannot go any more, the new one does, so that the guest pays once.
import { type DerivedOrder, type LineItem, liveLines, type OrderLine } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { billOf } from "./ended-order.ts";
import { mayRemoveLines } from "./lower-total.ts";
import { removeLine, sentLineText } from "./void-line.ts";

function lineNow(orderId: string, { line_id }: OrderLine): OrderLine | undefined {
  return billOf(orderId)?.lines.find((line) => line.line_id === line_id);
}

/**
 * Asked before the new line is added, and again, without it, once it is there: by then a colleague may have sent the
 * order, or a guest have paid for it as it was.
 */
export function mayReplaceLines(
  order: DerivedOrder,
  leaving: readonly OrderLine[],
  replacement?: Pick<OrderLine, "item" | "qty">,
): boolean {
  const isSent = leaving.some((line) => lineNow(order.id, line)?.sent);
  if (isSent) toast(sentLineText(), "err");
  return !isSent && mayRemoveLines(order, leaving, replacement);
}

/** Gives whether the agent refused. Without an answer nobody knows, and then both stay in sight on the order. */
async function staysOn(orderId: string, line: OrderLine, reason: string): Promise<boolean> {
  const order_id = billOf(orderId)?.id ?? orderId;
  let refused = false;
  const args = { order_id, line_id: line.line_id, reason };
  await runUntilShown("voidLine", args, () => lineNow(order_id, line)?.voided, {
    // No manager is asked about a line that the cashier only wanted to change.
    question: () => undefined,
    onFailure(text, failure) {
      refused = failure instanceof CommandRefusal;
      toast(lineNow(order_id, line)?.sent ? sentLineText() : text, "err");
    },
  });
  return refused;
}

/** `before` is the order as it was without the new line. Gives whether the exchange is complete. */
export async function takeOffReplaced(
  before: DerivedOrder,
  leaving: readonly OrderLine[],
  added: Pick<LineItem, "sku">,
  reason: string,
): Promise<boolean> {
  const bill = () => billOf(before.id) ?? before;
  const allowed = mayReplaceLines(bill(), leaving);
  // Together, so that nobody's send comes between two of them.
  const stays = allowed && (await Promise.all(leaving.map((line) => staysOn(before.id, line, reason))));
  const staying = leaving.filter((_, place) => !stays || stays[place]);
  if (staying.length === 0) return true;

  const known = new Set(before.lines.map(({ line_id }) => line_id));
  const isAdded = ({ line_id, order_id, item }: OrderLine) =>
    !known.has(line_id) && order_id === before.id && item.sku === added.sku;
  const surplus = staying.length < leaving.length ? staying : liveLines(bill()).filter(isAdded).slice(-1);
  for (const line of surplus) await removeLine(bill(), line);
  return false;
}
