// Money paid into an account, in cash or by a card slip. It is no sale, so its subject is the account.
import { type AccountPosting, type ArgsOf, isRecord, isWholeNumber, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { accountHolder } from "./account-holder.ts";
import { createMoneyWay } from "./attempts.ts";
import { unbookedTaking } from "./payments.ts";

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

type HandedOver = Omit<ArgsOf<"receiveOnAccount">, "account_id">;

function isHandedOver(stored: unknown): stored is HandedOver {
  return (
    isRecord(stored) && isWholeNumber(stored.amount) && (stored.method === "cash" || stored.method === "card")
  );
}

export const accountPayments = createMoneyWay<"receiveOnAccount", HandedOver, Received>({
  command: "receiveOnAccount",
  idField: "posting_id",
  areFacts: isHandedOver,
  find: (_accountId, attempt) => agentStore.state?.account_postings?.find(({ id }) => id === attempt.id),
  handedOver: {
    // The agent takes cash into an open shift only: after a cash-up, that is the next one.
    args: (account_id, received) =>
      received.method === "card" || homeShift() ? { ...received, account_id } : undefined,
    text: unbookedTaking,
  },
  words: (received, { tendered = 0 }, accountId) => [{ text: receivedText(received, tendered, accountId) }],
});
