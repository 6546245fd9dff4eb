// Money paid into an account, in cash or by a card slip. It is no sale, so its subject is the account.
import { type AccountPosting, isRecord, isWholeNumber, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { accountHolder } from "./account-holder.ts";
import { createMoneyWay } from "./attempts.ts";

export type Received = Pick<AccountPosting, "amount" | "method">;

function changeText({ amount, method }: Received, tendered: number): string {
  const change = method === "cash" ? tendered - amount : 0;
  return change > 0 ? translate(" · change {R}", { R: formatMoneyPlain(change) }) : "";
}

function receivedText(received: Received, tendered: number, accountId: string): string {
  const { name, isResident } = accountHolder(accountId);
  const values = { R: formatMoneyPlain(received.amount), name, x: changeText(received, tendered) };
  return isResident
    ? translate("{R} added to {name}'s wallet{x}", values)
    : translate("{R} received from {name}{x}", values);
}

interface HandedOver {
  /** The cash, which the state does not show. */
  tendered: number;
  /** The trading day, beyond which the state may not show what became of it. */
  day: string | null;
}

function isHandedOver(stored: unknown): stored is HandedOver {
  if (!isRecord(stored) || !isWholeNumber(stored.tendered)) return false;
  return stored.day === null || typeof stored.day === "string";
}

export const accountPayments = createMoneyWay<"receiveOnAccount", HandedOver, Received>({
  command: "receiveOnAccount",
  idField: "posting_id",
  areFacts: isHandedOver,
  find: (_accountId, attempt) => agentStore.state?.account_postings?.find(({ id }) => id === attempt.id),
  isOver: (_accountId, { day }) => day !== agentStore.state?.business_day,
  words: (received, { tendered }, accountId) => [{ text: receivedText(received, tendered, accountId) }],
});
