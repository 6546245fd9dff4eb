// Money paid into an account, in cash or by a card slip. It is no sale, so its subject is the account.
import { type AccountPosting, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { accountHolder } from "./account-holder.ts";
import type { Told } from "./attempts.ts";
import { createMoneyWay, isSameMoney } from "./money-way.ts";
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

export const accountPayments = createMoneyWay<"receiveOnAccount", Received>({
  command: "receiveOnAccount",
  idField: "posting_id",
  find: (attempt) => agentStore.state?.account_postings?.find(({ id }) => id === attempt.id),
  answered: (_, found, received) => found ?? received,
  handedOver: true,
  unbookedText: unbookedTaking,
  // The agent takes cash into an open shift only: after a cash-up, that is the next one.
  unheard: ({ method }) => (method === "card" || homeShift() ? "send" : "wait"),
  isAgain: isSameMoney,
  words: (received, { account_id, tendered = 0 }) => [receivedWords(received, tendered, account_id)],
});
