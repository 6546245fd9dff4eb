// The whole restaurant behind the screens: the store with its morning's trade, its agent, head office and the
// hardware. `npm start` and the tests both open it here; whoever serves the page hands it that origin's requests.
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { dayMinuteIn, type LanguageCode, type PrivateKeyRecord } from "#core";
import { DemoFolder } from "./demo-folder.ts";
import { DeviceLogs } from "./head-office/device-logs.ts";
import { DeviceRegister } from "./head-office/devices.ts";
import { type OfficeSite, StandInHeadOffice } from "./head-office/head-office.ts";
import { timeSite } from "./head-office/time.ts";
import { CardTerminal } from "./peers/card-terminal.ts";
import { linkHeadOffice } from "./peers/head-office-link.ts";
import { ReceiptPrinter } from "./peers/receipt-printer.ts";
import type { Premises } from "./premises.ts";
import { SharedStore } from "./shared-store.ts";
import { storeCatalog } from "./store/catalog.ts";
import { tradeMorning } from "./store/morning.ts";
import { stockPlan } from "./store/receiving.ts";
import { roster, staff } from "./store/staff.ts";
import { StandInAgent } from "./store-agent.ts";

const device = "till-1";

export interface RestaurantOptions {
  /** The agent's; any free one when absent. */
  port?: number;
  /** Where the store outlasts a restart. In memory when absent. */
  folder?: string;
  language?: LanguageCode;
  /** False: the log starts empty, before the day is opened. */
  morning?: boolean;
  /** False: commands that need a permission do without a signed-in operator. The till asks for one all the same. */
  signedIn?: boolean;
  /** How long a customer takes to present a card, which is then approved. */
  cardAfterMs?: number;
  /** With which head office signs. It makes its own when absent. */
  officeKey?: PrivateKeyRecord;
  now?: () => number;
  say?: (text: string) => void;
}

async function openPremises(options: RestaurantOptions): Promise<Premises> {
  const { language = "en", morning = true, now = Date.now, say = () => {} } = options;
  // This machine's zone, so that the store's today is that of the person who tries it.
  const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  const setting = { today: dayMinuteIn(now(), timezone).day, timezone, language };
  const folder = new DemoFolder(options.folder);
  const store = new SharedStore(storeCatalog(setting), folder.readLog(), (events) =>
    folder.appendToLog(events),
  );
  if (morning && store.log.length === 0) {
    const till = { device, store: store.id, sign: () => "unsigned" };
    store.append(await tradeMorning(store.catalog, setting, till, now()));
  }
  return { store, setting, folder, now, say };
}

export type Restaurant = Awaited<ReturnType<typeof openRestaurant>>;

export async function openRestaurant(options: RestaurantOptions = {}) {
  const { port, signedIn = true, cardAfterMs = 0 } = options;
  const premises = await openPremises(options);
  const { store, setting, folder, now } = premises;
  const onHand = (code: string) => store.state().stock?.rows.find((row) => row.code === code)?.on_hand ?? 0;

  const headOffice = new StandInHeadOffice(premises);
  const devices = new DeviceRegister(premises, options.officeKey);
  const deviceLogs = new DeviceLogs(premises);
  const printer = new ReceiptPrinter(premises);
  const agent = new StandInAgent({
    device,
    port,
    store,
    now,
    signedIn,
    headOffice,
    printer,
    staff: Object.values(staff),
    roster: roster(setting.today, setting.timezone),
    plan: () => stockPlan(setting.today, onHand),
    screenSettings: folder.record<unknown>("screen", undefined),
  });

  // The agent's peers, a line each.
  agent.plug({ status: () => ({ printers: [printer.status()] }) });
  await linkHeadOffice(agent, headOffice, premises);
  const terminal = new CardTerminal(agent);
  terminal.answer = { with: "approved", afterMs: cardAfterMs };

  // What head office serves on the page's origin, a line each.
  const sites: OfficeSite[] = [timeSite(headOffice, premises)];

  await agent.start();
  return {
    ...premises,
    agent,
    headOffice,
    devices,
    deviceLogs,
    printer,
    terminal,
    http: (request: IncomingMessage, response: ServerResponse) =>
      sites.some((site) => site.http?.(request, response)),
    upgrade: (request: IncomingMessage, stream: Duplex, head: Buffer) =>
      agent.upgrade(request, stream, head) || sites.some((site) => site.upgrade?.(request, stream, head)),
    close() {
      agent.goAway();
      for (const site of sites) site.stop?.();
    },
  };
}
