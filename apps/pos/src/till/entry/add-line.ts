// The only way in which lines are added to the order being rung up. Each function returns whether it worked.
import { failureText, type LineInput, type OrderLine, tryBuildItem } from "#core";
import { agentCommand, CommandRefusal } from "#frame/agent/agent-command.ts";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { run } from "./commands.ts";
import { currentOrder, orderCourse, orderMode, orderSeat } from "./order-entry.ts";
import { ensureOrder } from "./start-order.ts";

/** How long after its time-out a line is still waited for. */
const lateLineMs = 3000;

/** `addLine` takes no id to know a repeat by, so without an answer the order itself says whether it worked. */
async function addLine(order_id: string, line: LineInput, more: object): Promise<boolean> {
  const lines = () => orderById(order_id)?.lines ?? [];
  const known = new Set(lines().map(({ line_id }) => line_id));
  try {
    await agentCommand("addLine", { ...more, order_id, line });
    return true;
  } catch (failure) {
    const build =
      failure instanceof CommandRefusal ? undefined : tryBuildItem(requireCatalog(), line).item?.build;
    const landed = () => lines().some(({ line_id, item }) => item.build === build && !known.has(line_id));
    if (!landed()) toast(failureText(failure), "err");
    return build !== undefined && until(landed, lateLineMs);
  }
}

/** `extra` holds further arguments of `addLine`, such as `upsell`. */
export async function addLineToOrder(line: LineInput, extra: object = {}): Promise<boolean> {
  const order_id = await ensureOrder();
  if (!order_id) return false;
  const place = orderMode() === "table" && { seat: orderSeat(), course: orderCourse() };
  return addLine(order_id, line, { ...extra, ...place });
}

export async function sellGiftVoucher(amount: number): Promise<boolean> {
  const order_id = await ensureOrder();
  return order_id ? run("addGiftVoucher", { order_id, amount }) : false;
}

/** Adds before it voids, so that a refused change loses nothing. A refused void leaves both lines. */
export async function changeLine(old: OrderLine, input: LineInput): Promise<boolean> {
  const order_id = currentOrder()?.id;
  if (!order_id) return false;
  const { qty, seat, course, note, line_id } = old;
  return (
    (await addLine(order_id, { ...input, qty }, { seat, course, note })) &&
    run("voidLine", { order_id, line_id, reason: "changed" })
  );
}

/** Takes an unsent line off the current order. */
export async function removeLine({ line_id }: OrderLine, reason = "removed"): Promise<boolean> {
  const order_id = currentOrder()?.id;
  return order_id ? run("voidLine", { order_id, line_id, reason }) : false;
}
