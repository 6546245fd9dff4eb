// Anybody at any paired screen can send any command. What only the agent can know (that the cloud sent
// an order, took a payment, checked a voucher) is therefore not taken from a screen.
import { salesChannels } from "../events/vocabulary.ts";
import { defaultPaymentFlows } from "../sales/services.ts";
import { isOneOf } from "../values/records.ts";
import { isGiven } from "./arguments.ts";
import { CommandError } from "./command-error.ts";
import type { CommandArgs } from "./context.ts";
import type { CommandName } from "./till-commands.ts";

/** Gives the arguments that the command may run on, or refuses. */
type ScreenRule = (args: CommandArgs, name: CommandName) => CommandArgs;

const agentOnly: ScreenRule = (_args, name) => {
  throw new CommandError(`This screen can't do "${name}"`);
};

function opensPrepaid({ payment_flow, channel }: CommandArgs): boolean {
  if (isGiven(payment_flow)) return payment_flow === "prepaid";
  return isOneOf(salesChannels, channel) && defaultPaymentFlows[channel] === "prepaid";
}

const screenRules: Partial<Record<CommandName, ScreenRule>> = {
  ingestAggregatorOrder: agentOnly,
  setAggregatorStatus: agentOnly,
  issueVouchers: agentOnly,
  applyTablePayment() {
    throw new CommandError("Payments at the table arrive from the cloud only");
  },
  redeemVoucher: ({ verified: _verified, ...args }) => args,
  closeDay: ({ force: _force, unsynced_devices: _unsynced, ...args }) => args,
  // A prepaid order counts as paid whatever is put on it.
  openOrder(args) {
    if (opensPrepaid(args)) throw new CommandError("Prepaid orders arrive from the cloud only");
    return args;
  },
  // Either would settle an order with neither money nor a check.
  addPayment(args) {
    if (args.method === "voucher") throw new CommandError("Redeem the voucher by its number");
    if (args.method === "aggregator") throw new CommandError("Online payments arrive from the cloud only");
    return args;
  },
};

export function argsFromScreen(name: CommandName, args: CommandArgs): CommandArgs {
  return screenRules[name]?.(args, name) ?? args;
}
