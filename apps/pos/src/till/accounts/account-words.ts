// What an account owes and may still spend, in the cashier's words.
import { type AccountBalance, accountBalance, type HouseAccount, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";

/**
 * Without a catalog or state the result is a zero balance with null for limit and available.
 * Callers read those nulls as "no limit", and a null account as "name not known yet", so none of
 * them needs a check of its own.
 */
export function currentAccountBalance(id: string): AccountBalance {
  const { catalog, state } = agentStore;
  if (catalog && state) return accountBalance(catalog, state, id);
  return { balance: 0, limit: null, available: null, account: null };
}

/**
 * An account that is 5.00 past its limit has nothing left, not minus 5.00.
 */
const moneyLeft = (cents: number) => formatMoneyPlain(Math.max(0, cents));

/** One that has paid ahead owes nothing. */
export function owedText(balance: number): string {
  // A balance of -2500 reads as zero owed followed by 25.00 in credit; moneyLeft has already cut
  // the negative part off the first sum.
  const credit = balance < 0 ? translate(" · {R} in credit", { R: formatMoneyPlain(-balance) }) : "";
  return moneyLeft(balance) + credit;
}

export function standingText({ id, on_hold }: HouseAccount): string {
  // Returned before the balance is looked up, so neither the debt nor the rest of the limit is
  // shown for such an account.
  if (on_hold) return translate("On hold");
  const { balance, available } = currentAccountBalance(id);
  const left = available === null ? "" : translate(" · {R} left", { R: moneyLeft(available) });
  return translate("Owes {R}{x}", { R: owedText(balance), x: left });
}

/** By how much a sale would pass the credit limit. */
export function excessOf({ available }: AccountBalance, sale: number): number {
  // Null means no limit, so nothing can exceed it. With 1000 cents available, a sale of 3000 gives
  // 2000.
  return available === null ? 0 : Math.max(0, sale - available);
}

export function limitText(standing: AccountBalance, sale: number): string {
  const { balance, limit } = standing;
  if (limit === null) return translate(" No credit limit.");
  const excess = excessOf(standing, sale);
  // For a limit of 100000, a balance of 99000 and a sale of 3000, 10.00 is left before the sale
  // and 0.00 after it, and the excess of 20.00 is named separately.
  const sentence = translate("{R} of the {R2} limit left; after this sale {R3}{x}.", {
    R: moneyLeft(limit - balance),
    R2: formatMoneyPlain(limit),
    R3: moneyLeft(limit - balance - sale),
    x: excess > 0 ? translate(" (over by {R}: a manager approves)", { R: formatMoneyPlain(excess) }) : "",
  });
  return ` ${sentence}`;
}

/** Nothing for a refusal that no manager can lift. */
export function overLimitQuestion(refusal: string): string | undefined {
  if (!refusal.includes("credit limit")) return undefined;
  // The full stop goes too, since the sentence below puts its own after the cause.
  const cause = refusal.replace(/ A manager must approve\.$/, "").replace(/\.$/, "");
  return translate("{replace}. A manager approves charging it anyway.", { replace: cause });
}
