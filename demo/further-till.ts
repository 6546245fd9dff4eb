// A till beside the restaurant's first: an agent of its own with a card terminal, on the same log.
import { DemoFolder } from "./demo-folder.ts";
import { CardTerminal } from "./peers/card-terminal.ts";
import { Printers } from "./peers/printers.ts";
import type { Restaurant } from "./restaurant.ts";
import { staff } from "./store/staff.ts";
import { StandInAgent } from "./store-agent.ts";

interface FurtherTill {
  /** False: it belongs to no store yet. */
  paired?: boolean;
  printers: ConstructorParameters<typeof Printers>[2];
}

/** Whoever adds it starts its agent. */
export function addTill(restaurant: Restaurant, { paired, printers: own }: FurtherTill) {
  const { store, now, after, headOffice, devices, tills } = restaurant;
  const premises = { ...restaurant, folder: new DemoFolder() };
  const printers = new Printers(restaurant.printer, premises, own);
  const agent = new StandInAgent({
    device: `till-${tills.length + 1}`,
    paired,
    store,
    now,
    after,
    signedIn: true,
    tillCount: devices.identity.till_slots,
    headOffice,
    printer: printers,
    staff: Object.values(staff),
    roster: restaurant.agent.model.roster ?? undefined,
  });
  tills.push(agent);
  printers.plugInto(agent);
  const terminal = new CardTerminal(agent);
  terminal.answer = restaurant.terminal.answer;
  return { agent, terminal, premises };
}
