// Exchanging lines for another. The agent takes the old ones off as it adds the new one, in one step: with a payment or
// a send in between, the guest would pay for both, and the kitchen make both.
import { type ArgsOf, liveLines, type OrderLine } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { removalRefusal } from "./lower-total.ts";
import { sentLineText, voidLine } from "./void-line.ts";

type Replaced = NonNullable<ArgsOf<"addLine">["replaces"]>;

/** Those that are still on the order. */
export function linesLeft(order_id: string, { line_ids }: Replaced): OrderLine[] {
  return liveLines(orderById(order_id)).filter(({ line_id }) => line_ids.includes(line_id));
}

export function replacementRefusal(
  order_id: string,
  replaced: Replaced,
  replacement: Pick<OrderLine, "item" | "qty"> | undefined,
): string | undefined {
  const leaving = linesLeft(order_id, replaced);
  const isSent = leaving.some(({ sent }) => sent);
  return removalRefusal({ id: order_id }, leaving, { replacement }) ?? (isSent ? sentLineText() : undefined);
}

/** For an agent that knows no exchange, and has only added the new line. Gives whether none of the old ones is left. */
export async function takeOffReplaced(order_id: string, replaced: Replaced): Promise<boolean> {
  const { reason } = replaced;
  const left = linesLeft(order_id, replaced);
  const gone = await Promise.all(
    left.map(({ line_id }) => voidLine({ order_id, line_id, reason }, { question: () => undefined })),
  );
  return gone.every(Boolean);
}
