// A blank tablet's agent, on the restaurant's network. It belongs to no store until it is given a join code, has
// neither printer nor card terminal set up, and lasts as long as the demo runs.
import { DemoFolder } from "./demo-folder.ts";
import { CardTerminal } from "./peers/card-terminal.ts";
import { DeviceLock } from "./peers/device-lock.ts";
import { addressOf, joinByCode, offerJoinCodes } from "./peers/joining.ts";
import { Printers } from "./peers/printers.ts";
import { plugTerminalSetUp } from "./peers/terminal-set-up.ts";
import type { Restaurant } from "./restaurant.ts";
import { staff } from "./store/staff.ts";
import { StandInAgent } from "./store-agent.ts";

export async function openNewTablet(restaurant: Restaurant): Promise<StandInAgent> {
  const { store, now, headOffice, devices, deviceAccess, tills } = restaurant;
  const premises = { ...restaurant, folder: new DemoFolder() };
  const printers = new Printers(restaurant.printer, premises, []);
  const agent = new StandInAgent({
    device: `till-${tills.length + 1}`,
    paired: false,
    store,
    now,
    signedIn: true,
    tillCount: devices.identity.till_slots,
    headOffice,
    printer: printers,
    staff: Object.values(staff),
    roster: restaurant.agent.model.roster ?? undefined,
  });
  tills.push(agent);
  joinByCode(agent, () => tills.filter((till) => till !== agent).map(addressOf));
  offerJoinCodes(agent, deviceAccess);
  new DeviceLock(agent, deviceAccess, headOffice);
  printers.plugInto(agent);
  const terminal = new CardTerminal(agent);
  terminal.answer = restaurant.terminal.answer;
  plugTerminalSetUp(agent, terminal, premises, null);
  return agent.start();
}
