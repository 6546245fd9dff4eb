// Every command that a screen can send, with its arguments and its result: types only, a file a subject.
// They bind our own senders and agents. What arrives over a link is still outside input, and is read with
// the readers of commands/arguments.ts. Money is whole cents, instants are milliseconds since the epoch.
import type { AccountCommands } from "./accounts.ts";
import type { CashCommands, DayEndServices } from "./cash.ts";
import type { CommandStamp } from "./command.ts";
import type { CustomerServices } from "./customers.ts";
import type { DeviceServices } from "./device.ts";
import type { HardwareServices } from "./hardware.ts";
import type { InvoiceServices } from "./invoices.ts";
import type { OrderCommands, OrderServices } from "./orders.ts";
import type { OutsideOrderCommands, OutsideOrderServices } from "./outside-orders.ts";
import type { PaymentCommands, PaymentServices } from "./payments.ts";
import type { StaffCommands, StaffServices } from "./staff.ts";
import type { StockCommands, StockServices } from "./stock.ts";

export type * from "./accounts.ts";
export type * from "./cash.ts";
export type { CommandResult, CommandStamp } from "./command.ts";
export type * from "./customers.ts";
export type * from "./device.ts";
export type * from "./hardware.ts";
export type * from "./invoices.ts";
export type * from "./orders.ts";
export type * from "./outside-orders.ts";
export type * from "./payments.ts";
export type * from "./staff.ts";
export type * from "./stock.ts";

/** What the model decides and records as events. Every agent runs these. */
export interface ModelCommands
  extends OrderCommands,
    PaymentCommands,
    OutsideOrderCommands,
    AccountCommands,
    CashCommands,
    StockCommands,
    StaffCommands {}

/** What an agent answers itself, if it has the hardware or the link for it. */
interface AgentServices
  extends OrderServices,
    PaymentServices,
    OutsideOrderServices,
    CustomerServices,
    DayEndServices,
    StockServices,
    InvoiceServices,
    StaffServices,
    DeviceServices,
    HardwareServices {}

interface Commands extends ModelCommands, AgentServices {}

export type AgentCommandName = keyof Commands;
export type ArgsOf<Name extends AgentCommandName> = Commands[Name]["args"] & CommandStamp;
export type ResultOf<Name extends AgentCommandName> = Commands[Name]["result"];
