// Every table, for an agent that runs a real store.
import type { HeadOffice } from "../head-office.ts";
import type { PageAgent } from "../page-agent.ts";
import { type CustomerFile, customerTable } from "./customers.ts";
import { dayEndTable } from "./day-end.ts";
import { guestTable } from "./guests.ts";
import { offerTable } from "./offers.ts";
import { orderUpdateTable } from "./order-updates.ts";
import type { PendingStorage } from "./pending.ts";
import { type AgentPrinter, printTable } from "./printing.ts";
import { rewardsTable } from "./rewards.ts";
import { type KeptScreenSettings, screenTable } from "./screen.ts";
import { type StaffSource, staffTable } from "./staff.ts";
import { upsellTable } from "./upsell.ts";
import { voucherTable } from "./vouchers.ts";

/**
 * The whole object goes to `staffTable`, while the other tables get just the fields they use. The
 * three optional fields are handed on as undefined when left out.
 */
export interface StoreSurroundings extends StaffSource {
  headOffice: HeadOffice;
  printer: AgentPrinter;
  screenSettings?: KeptScreenSettings;
  customerFile?: CustomerFile;
  pending?: PendingStorage;
}

/**
 * Inferred from the return value, so a table added to that object appears here without a second
 * edit.
 */
export type StoreTables = ReturnType<typeof storeTables>;

/** Those given by name also take head office's messages. */
export function storeTables(agent: PageAgent, around: StoreSurroundings) {
  // `pending` is one storage shared by the voucher, offer and order update tables.
  const { headOffice, printer, pending } = around;
  const screen = screenTable(agent, around.screenSettings);
  const customers = customerTable(agent, headOffice, around.customerFile);
  const rewards = rewardsTable(agent, headOffice);
  // The order matters from here: `guestTable` takes this very table, and `printTable` below takes
  // `rewards`, so both must exist first.
  const vouchers = voucherTable(agent, headOffice, pending);
  const offers = offerTable(agent, headOffice, pending);
  const guests = guestTable(agent, headOffice, vouchers, printer);
  const updates = orderUpdateTable(agent, pending);
  const all = [
    staffTable(agent, around),
    dayEndTable(agent),
    printTable(agent, printer, rewards),
    upsellTable(agent, headOffice),
    screen,
    customers,
    rewards,
    vouchers,
    offers,
    guests,
    updates,
  ];
  // The named tables are the same objects as in `all`, so going through both would reach them
  // twice. `rewards` is in `all` alone.
  return { all, screen, customers, vouchers, offers, guests, updates };
}
