// A resident's wallet as it stands now, and putting the resident on the sale.
import { isFinished, liveLines, type Resident, type ResidentWallet, residentWallet, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { isFoodComing } from "../entry/add-line.ts";
import { currentOrder, setOrderAccount } from "../entry/order-entry.ts";

export function walletOf({ account_id }: Resident): ResidentWallet {
  const { catalog, state } = agentStore;
  return catalog && state
    ? residentWallet(catalog, state, account_id)
    : { prepaid: 0, available: 0, owing: 0 };
}

export function availableText(resident: Resident): string {
  return formatMoneyPlain(walletOf(resident).available);
}

export function attachResident(resident: Resident): void {
  const { number, name } = resident;
  setOrderAccount(resident);
  toast(translate("{number} {name} · wallet {R}", { number, name, R: availableText(resident) }));
}

/** Whoever has rung up nothing takes their wallet along, or it would pay for the next guest. */
export function detachUnlessServed(): void {
  const order = currentOrder();
  const isServed = isFoodComing() || (order && !isFinished(order) && liveLines(order).length > 0);
  if (!isServed) setOrderAccount(null);
}
