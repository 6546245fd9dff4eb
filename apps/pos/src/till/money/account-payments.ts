// Money paid into an account, in cash or by a card slip. It is no sale, so its subject is the account.
import { type AccountPosting, houseAccount, isWholeNumber, residentsConfig, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { createMoneyWay } from "./attempts.ts";

export type Received = Pick<AccountPosting, "amount" | "method">;

function changeText({ amount, method }: Received, tendered: number): string {
  const change = method === "cash" ? tendered - amount : 0;
  return change > 0 ? translate(" · change {R}", { R: formatMoneyPlain(change) }) : "";
}

function receivedText(received: Received, tendered: number, accountId: string): string {
  const catalog = requireCatalog();
  const money = formatMoneyPlain(received.amount);
  const change = changeText(received, tendered);
  const resident = residentsConfig(catalog)?.list?.find(({ account_id }) => account_id === accountId);
  return resident
    ? translate("{R} added to {name}'s wallet{x}", { R: money, name: resident.name, x: change })
    : translate("{R} received from {name}{x}", {
        R: money,
        name: houseAccount(catalog, accountId)?.name ?? accountId,
        x: change,
      });
}

/** Each remembers the cash that was handed over, which the state does not show. */
export const accountPayments = createMoneyWay<"receiveOnAccount", number, Received>({
  command: "receiveOnAccount",
  idField: "posting_id",
  areFacts: isWholeNumber,
  find: (_accountId, attempt) => agentStore.state?.account_postings?.find(({ id }) => id === attempt.id),
  words: (received, tendered, accountId) => [{ text: receivedText(received, tendered, accountId) }],
});
