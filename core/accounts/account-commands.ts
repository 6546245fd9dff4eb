// Putting an order on a house account, and taking the money that the customer pays in.

import type { HouseAccount } from "../catalog/hq-settings.ts";
import { countArg, textArg, typedArg, wholeArg } from "../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { findOrder, requireNotPrepaid, requireOpen } from "../commands/order-rules.ts";
import { postingSources } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import { DomainError } from "../values/domain-error.ts";
import { isOneOf } from "../values/records.ts";
import { accountBalance, accountsConfig, houseAccount } from "./account-balance.ts";
import { accountPostedEvent } from "./account-postings.ts";

/**
 * Thrown before a command returns its drafts, so a refused command hands back nothing to record.
 */
export class AccountError extends DomainError {}

/**
 * Used for both the customer's reference and the card terminal's.
 */
const maxRefLength = 80;

/**
 * A caller that may retry must send the same posting_id. Without one, a second call counts as a
 * new posting.
 */
function isRepeat({ state }: CommandEnv, args: CommandArgs): boolean {
  const id = textArg(args, "posting_id");
  return id !== undefined && (state.account_postings ?? []).some((posting) => posting.id === id);
}

/**
 * Tells a store without account settings apart from an id that is not in the list, since the
 * remedy differs.
 */
function findAccount({ catalog }: CommandEnv, args: CommandArgs): HouseAccount {
  const account = houseAccount(catalog, textArg(args, "account_id") ?? "");
  if (account) return account;
  throw new AccountError(
    accountsConfig(catalog)
      ? "Pick the customer account"
      : "This store has no customer accounts. Head office adds them in HQ.",
  );
}

/**
 * The fields that a charge and a payment share. The caller's posting_id is kept, because isRepeat
 * finds a retry by it. An unknown source is left out, not refused.
 */
function postingFields(env: CommandEnv, args: CommandArgs, account: HouseAccount) {
  return {
    posting_id: textArg(args, "posting_id") ?? env.newId(),
    account: account.id,
    name: account.name,
    source: isOneOf(postingSources, args.source) ? args.source : undefined,
    ref: typedArg(args, "ref", maxRefLength),
    by: env.context.staff,
  };
}

/**
 * The repeat check must come first: after a full charge nothing is due, so a retry would be
 * refused instead of ignored. The credit limit comes last, so a manager is asked only about a
 * charge that passes the other checks.
 */
const chargeAccount: Command = (env, args) => {
  if (isRepeat(env, args)) return [];
  const order = findOrder(env.state, args);
  requireOpen(order);
  requireNotPrepaid(order);
  const account = findAccount(env, args);
  // Only charging looks at the hold. receiveOnAccount leaves it out, so a customer on hold can
  // still pay.
  if (account.on_hold)
    throw new AccountError(`${account.name} is on hold. Take another payment, or ask head office.`);
  if (order.due <= 0) throw new AccountError("Nothing due");

  const badAmount = "Amount must be a positive number of cents";
  // Without an amount the whole due is charged. A smaller amount pays part of the order.
  const amount = wholeArg(args, "amount", badAmount) ?? order.due;
  if (amount <= 0) throw new AccountError(badAmount);
  if (amount > order.due) throw new AccountError(`That is more than the ${formatMoney(order.due)} due`);

  const fields = postingFields(env, args, account);
  if (account.ref_required && !fields.ref) {
    throw new AccountError(`${account.name} needs an order number or the name of who signed`);
  }
  const approved_by = textArg(args, "approved_by");
  // Throws when the limit is passed without an approver. Within the limit over_limit stays
  // undefined, though approved_by is still recorded when given.
  const over_limit = approvedExcess(env, account, amount, approved_by);
  const share = { order_id: order.id, amount, seat: countArg(args, "seat") };
  return [accountPostedEvent({ ...fields, kind: "charge", ...share, approved_by, over_limit })];
};

/** The cents by which the charge passes the credit limit, when it does and a manager allows it. */
function approvedExcess(
  { catalog, state }: CommandEnv,
  account: HouseAccount,
  amount: number,
  approver: string | undefined,
): number | undefined {
  // This balance includes postings that head office has not counted, so earlier charges already
  // use up credit. With 9000 owed and a limit of 10000, a charge of 1000 just fits, and one of
  // 2000 has an excess of 1000.
  const { balance, limit } = accountBalance(catalog, state, account.id);
  if (limit === null || balance + amount <= limit) return undefined;
  const excess = balance + amount - limit;
  if (approver) return excess;
  // The screens look for "credit limit" and the guard for the last sentence: the wording is an interface.
  throw new AccountError(
    `Over the credit limit by ${formatMoney(excess)} (owes ${formatMoney(balance)} of ${formatMoney(limit)}). A manager must approve.`,
  );
}

/**
 * The amount has no upper bound: paying more than is owed turns the balance negative, which is
 * money held for the customer.
 */
const receiveOnAccount: Command = (env, args) => {
  if (isRepeat(env, args)) return [];
  const account = findAccount(env, args);
  const noAmount = "Enter the amount paid";
  // A missing amount becomes 0 and meets the same refusal as a zero or negative one.
  const amount = wholeArg(args, "amount", noAmount) ?? 0;
  if (amount <= 0) throw new AccountError(noAmount);
  const { method } = args;
  if (method !== "cash" && method !== "card") throw new AccountError("Pick cash or card");

  // Card payments get no tendered, change or drawer fields.
  const cash = method === "cash" ? cashFields(env, args, amount) : {};
  const terminal_ref = typedArg(args, "terminal_ref", maxRefLength);
  if (method === "card" && !terminal_ref) throw new AccountError("Card payment needs the terminal reference");
  return [
    accountPostedEvent({
      ...postingFields(env, args, account),
      kind: "payment",
      amount,
      method,
      ...cash,
      terminal_ref,
    }),
  ];
};

/**
 * Cash needs an open shift on its drawer, which is this device's own unless another is named.
 * Tendered defaults to the exact amount, so change is then 0; 5500 given for 5000 returns 500.
 */
function cashFields({ state, context }: CommandEnv, args: CommandArgs, amount: number) {
  const drawer = textArg(args, "drawer") ?? context.device;
  if (!state.cash?.open.some((shift) => shift.drawer === drawer)) {
    throw new AccountError("Open a shift on this drawer first (Cash → Open shift)");
  }
  const tooLittle = "Cash given is less than the amount";
  const tendered = wholeArg(args, "tendered", tooLittle) ?? amount;
  if (tendered < amount) throw new AccountError(tooLittle);
  // Without a drawer the money is expected in that of the device that recorded it.
  return { tendered, change: tendered - amount, drawer: drawer === context.device ? undefined : drawer };
}

/**
 * The satisfies check holds each entry to Command while keeping the exact command names in the
 * type.
 */
export const accountCommands = { chargeAccount, receiveOnAccount } satisfies Record<string, Command>;
