// A blank tablet's agent, on the restaurant's network. It belongs to no store until it is given a join code, has
// neither printer nor card terminal set up, and lasts as long as the demo runs.
import { addTill } from "./further-till.ts";
import { DeviceLock } from "./peers/device-lock.ts";
import { addressOf, joinByCode, offerJoinCodes } from "./peers/joining.ts";
import { plugTerminalSetUp } from "./peers/terminal-set-up.ts";
import type { Restaurant } from "./restaurant.ts";
import type { StandInAgent } from "./store-agent.ts";

export async function openNewTablet(restaurant: Restaurant): Promise<StandInAgent> {
  const { headOffice, deviceAccess, tills } = restaurant;
  const { agent, terminal, premises } = addTill(restaurant, { paired: false, printers: [] });
  joinByCode(agent, () => tills.filter((till) => till !== agent).map(addressOf));
  offerJoinCodes(agent, deviceAccess);
  new DeviceLock(agent, deviceAccess, headOffice);
  plugTerminalSetUp(agent, terminal, premises, null);
  return agent.start();
}
