// Every command of the till, by name. The groups are plain records of functions, merged once;
// `tillCommands` binds them to one moment of the store.
import { accountCommands } from "../accounts/account-commands.ts";
import { mealCommands } from "../accounts/meal-commands.ts";
import { clockCommands } from "../attendance/clock-commands.ts";
import { staffRecordCommands } from "../attendance/staff-record-commands.ts";
import type { Catalog } from "../catalog/catalog.ts";
import { withAutoBackInStock } from "../commands/auto-back-in-stock.ts";
import { withCommandErrors } from "../commands/command-error.ts";
import type { CommandArgs, CommandContext } from "../commands/context.ts";
import { dayCommands } from "../day-end/day-commands.ts";
import type { EventDraft } from "../events/envelope.ts";
import { ulid } from "../events/ulid.ts";
import type { TillState } from "../orders/till-state.ts";
import type { ModelCommands } from "../protocol/commands/index.ts";
import { correctionCommands } from "../sales/correction-commands.ts";
import { kitchenCommands } from "../sales/kitchen-commands.ts";
import { lineCommands } from "../sales/line-commands.ts";
import { orderCommands } from "../sales/order-commands.ts";
import { deliveryCommands } from "../sales/outside-orders/delivery-commands.ts";
import { paymentCommands } from "../sales/payment-commands.ts";
import { priceCommands } from "../sales/price-commands.ts";
import { tableCommands } from "../sales/tables/table-commands.ts";
import { voucherCommands } from "../sales/vouchers/voucher-commands.ts";
import { stockCommands } from "../stock/commands/stock-commands.ts";
import { hasOwn, mapValues } from "../values/records.ts";

/**
 * With spreads, a later group silently replaces a command of the same name in an earlier one, and
 * the check on names below would not notice, so names must be unique across groups. The stock
 * commands are wrapped before the merge, and the error wrapper goes round the whole record.
 */
const commands = withCommandErrors({
  ...orderCommands,
  ...lineCommands,
  ...priceCommands,
  ...kitchenCommands,
  ...paymentCommands,
  ...correctionCommands,
  ...tableCommands,
  ...deliveryCommands,
  ...dayCommands,
  ...clockCommands,
  ...staffRecordCommands,
  ...withAutoBackInStock(stockCommands),
  ...accountCommands,
  ...mealCommands,
  ...voucherCommands,
});

/** Compiles only while each of the two holds every name of the other. */
type SameNames<Names extends Others, Others extends Back, Back = Names> = Names;

/**
 * A command added to a group but not to `ModelCommands`, or the other way round, stops compilation
 * here.
 */
export type CommandName = SameNames<keyof typeof commands, keyof ModelCommands>;
/**
 * A bound command returns event drafts; the binding here does nothing further with them.
 */
type BoundCommand = (args?: CommandArgs) => EventDraft[];
type TillCommands = Record<CommandName, BoundCommand>;

/** Names come over the link: "constructor" is no command. */
export function isCommandName(name: string): name is CommandName {
  // Check a name from outside here before giving it to `tillCommand`, which looks it up without a
  // test of its own.
  return hasOwn(commands, name);
}

export function tillCommand(
  name: CommandName,
  state: TillState,
  catalog: Catalog,
  context: CommandContext,
): BoundCommand {
  // State, catalog and context are those given at binding, so a new state object needs a new
  // binding. Ids take their time and randomness from the context, and each call of `newId` makes
  // another one. The default for `args` covers undefined, not null.
  return (args = {}) =>
    commands[name]({ state, catalog, context, newId: () => ulid(context.now, context.random) }, args);
}

/**
 * Nothing runs here: each name gets a function over the same state, catalog and context.
 */
export function tillCommands(state: TillState, catalog: Catalog, context: CommandContext): TillCommands {
  return mapValues(commands, (_command, name) => tillCommand(name, state, catalog, context));
}
