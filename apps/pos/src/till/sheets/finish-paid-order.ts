// After the last payment: to the kitchen, closed, printed, and on to the next customer. At a refusal
// the order stays current, where the panel's own key can try again.
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { toast } from "#ui/toasts.tsx";
import { run } from "../entry/commands.ts";
import { setOrderAccount } from "../entry/order-entry.ts";
import { leave, sendAndClose } from "../panel/order-actions.ts";
import { paidText } from "./paid-text.ts";

export async function finishPaidOrder(orderId: string, nextOrder: () => void): Promise<void> {
  const order = orderById(orderId);
  if (!order) return;
  // Now, not with the reset: behind a slow agent, a quick cashier begins the next order before that.
  setOrderAccount(null);
  if (!(await sendAndClose(order))) return;
  void run("printReceipt", { order_id: order.id });
  toast(paidText(order, agentStore.catalog?.hq?.clear_after_pay));
  leave(order, { onDone: nextOrder });
}
