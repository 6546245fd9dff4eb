// Money paid into an account, in cash or by a card slip. It is no sale, so its subject is the account.
import { type AccountPosting, type ArgsOf, isRecord, isWholeNumber, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { accountHolder } from "./account-holder.ts";
import { createMoneyWay, isSameMoney, type Told } from "./attempts.ts";
import { unbookedTaking } from "./payments.ts";

export type Received = Pick<AccountPosting, "amount" | "method">;

function receivedWords({ amount, method }: Received, tendered: number, accountId: string): Told {
  const { name, isResident } = accountHolder(accountId);
  const change = method === "cash" ? tendered - amount : 0;
  const large = change > 0 ? formatMoneyPlain(change) : undefined;
  const x = large ? translate(" · change {R}", { R: large }) : "";
  const values = { R: formatMoneyPlain(amount), name, x };
  const text = isResident
    ? translate("{R} added to {name}'s wallet{x}", values)
    : translate("{R} received from {name}{x}", values);
  return { text, large };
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
    isAgain: isSameMoney,
    // The agent takes cash into an open shift only: after a cash-up, that is the next one.
    args: (account_id, received) =>
      received.method === "card" || homeShift() ? { ...received, account_id } : undefined,
    text: unbookedTaking,
  },
  words: (received, { tendered = 0 }, accountId) => [receivedWords(received, tendered, accountId)],
});
