// The store's other till: an agent of its own with a card terminal, on the same log as the first.

import { DemoFolder } from "../../../demo/demo-folder.ts";
import { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import { counterPrinter, Printers } from "../../../demo/peers/printers.ts";
import type { Restaurant } from "../../../demo/restaurant.ts";
import { staff } from "../../../demo/store/staff.ts";
import { StandInAgent } from "../../../demo/store-agent.ts";

/**
 * Both tills share the `store` and the clock function `now`; printers, agent and card terminal are
 * made anew here.
 */
export async function openSecondTill(restaurant: Restaurant) {
  const { store, now, headOffice, devices, tills, agent: first } = restaurant;
  const printers = new Printers(restaurant.printer, { ...restaurant, folder: new DemoFolder() }, [
    counterPrinter,
  ]);
  const agent = new StandInAgent({
    device: "till-2",
    store,
    now,
    signedIn: true,
    tillCount: devices.identity.till_slots,
    headOffice,
    printer: printers,
    staff: Object.values(staff),
    roster: first.model.roster ?? undefined,
  });
  // Added to the restaurant's own list, so whoever goes through `tills` there meets this agent
  // too.
  tills.push(agent);
  printers.plugInto(agent);
  const terminal = new CardTerminal(agent);
  // Taken over once: if the first terminal is given another `answer` later, this one keeps the
  // old.
  terminal.answer = restaurant.terminal.answer;
  // Started only once its printers and terminal are attached.
  await agent.start();
  return { agent, terminal };
}
