// Anybody at any paired screen can send any command. What only the agent can know (that the cloud sent
// an order, took a payment, checked a voucher) is therefore not taken from a screen.

import { isGiven } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { CommandArgs } from "../commands/context.ts";
import { salesChannels } from "../events/vocabulary.ts";
import { translate } from "../i18n/translate.ts";
import { isPaidOutside, shortestReference } from "../sales/payment-commands.ts";
import { defaultPaymentFlows } from "../sales/services.ts";
import { isOneOf } from "../values/records.ts";
import type { CommandName } from "./till-commands.ts";

/** Gives the arguments that the command may run on, or refuses. */
type ScreenRule = (args: CommandArgs, name: CommandName) => CommandArgs;

export function cannotDo(name: string): CommandError {
  return new CommandError(translate('This screen can\'t do "{name}"', { name }));
}

const agentOnly: ScreenRule = (_args, name) => {
  throw cannotDo(name);
};

function opensPrepaid({ payment_flow, channel }: CommandArgs): boolean {
  if (isGiven(payment_flow)) return payment_flow === "prepaid";
  return isOneOf(salesChannels, channel) && defaultPaymentFlows[channel] === "prepaid";
}

/** The cashier has seen the slip, or the payment in the app. */
function hasReference({ method, terminal_ref }: CommandArgs): boolean {
  const reference = typeof terminal_ref === "string" ? terminal_ref.trim() : "";
  return isPaidOutside(method) && reference.length >= shortestReference;
}

const screenRules: Partial<Record<CommandName, ScreenRule>> = {
  ingestAggregatorOrder: agentOnly,
  setAggregatorStatus: agentOnly,
  issueVouchers: agentOnly,
  applyTablePayment() {
    throw new CommandError(translate("Payments at the table arrive from the cloud only"));
  },
  redeemVoucher: ({ verified: _verified, __voucher, ...args }) => args,
  refundPayment: ({ charged: _charged, ...args }) => args,
  closeDay: ({ force: _force, unsynced_devices: _unsynced, ...args }) => args,
  // A prepaid order counts as paid whatever is put on it.
  openOrder(args) {
    if (opensPrepaid(args)) throw new CommandError("Prepaid orders arrive from the cloud only");
    return args;
  },
  // From a screen, these two methods would settle an order without money and without a check.
  addPayment({ charged, ...args }) {
    if (args.method === "voucher") throw new CommandError("Redeem the voucher by its number");
    if (args.method === "aggregator") throw new CommandError("Online payments arrive from the cloud only");
    return charged === true && hasReference(args) ? { ...args, charged } : args;
  },
};

/** A payment under such an id counts as the cloud's: its order is voided without a manager. */
const cloudIdForm = /^(online|tablepay):|-(PREPAID|DEPOSIT)$/;

/** Other commands name in `payment_id` a payment that is there already, and that may be the cloud's. */
const makesPayment: readonly CommandName[] = ["addPayment", "chargeAccount", "redeemVoucher"];

export function argsFromScreen(name: CommandName, args: CommandArgs): CommandArgs {
  const newIds = [args.redemption_id, args.posting_id, makesPayment.includes(name) && args.payment_id];
  if (newIds.some((id) => typeof id === "string" && cloudIdForm.test(id.trim()))) {
    throw new CommandError("Online payments arrive from the cloud only");
  }
  return screenRules[name]?.(args, name) ?? args;
}
