// The whole restaurant behind the screens: the store with its morning's trade, its agent, head office and the
// hardware. `npm start` and the tests both open it here; whoever serves the page hands it that origin's requests.
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { dayMinuteIn, type LanguageCode, type PrivateKeyRecord } from "#core";
import { DemoFolder } from "./demo-folder.ts";
import { DeviceAccess } from "./head-office/device-access.ts";
import { DeviceLogs } from "./head-office/device-logs.ts";
import { deviceSite } from "./head-office/device-site.ts";
import { DeviceRegister } from "./head-office/devices.ts";
import { type OfficeSite, StandInHeadOffice } from "./head-office/head-office.ts";
import { mediaSite } from "./head-office/media.ts";
import { procedureSite } from "./head-office/procedures.ts";
import { BundleReleases } from "./head-office/releases.ts";
import { SupportDesk } from "./head-office/support-desk.ts";
import { timeSite } from "./head-office/time.ts";
import { WebTillApi } from "./head-office/web-till-api.ts";
import { BiometricReader } from "./peers/biometric-reader.ts";
import { collectBoardHealth } from "./peers/board-health.ts";
import { CardTerminal } from "./peers/card-terminal.ts";
import { printFlashAtClose } from "./peers/day-end-print.ts";
import { DeviceLock } from "./peers/device-lock.ts";
import { openEposPort } from "./peers/epos-port.ts";
import { linkHeadOffice } from "./peers/head-office-link.ts";
import { InvoiceDesk } from "./peers/invoice-desk.ts";
import { offerJoinCodes } from "./peers/joining.ts";
import { takeKitchenBatches } from "./peers/kitchen-batches.ts";
import { plugLabelPrinting } from "./peers/label-printing.ts";
import { counterPrinter, Printers } from "./peers/printers.ts";
import { ReceiptPrinter } from "./peers/receipt-printer.ts";
import { ScreenPairing } from "./peers/screen-pairing.ts";
import { plugTerminalSetUp, terminalAddress } from "./peers/terminal-set-up.ts";
import { afterRealTime, type Premises } from "./premises.ts";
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
  /** The receipt printer's, for web tills. */
  printerPort?: number;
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
  /** By that clock. This machine's when absent. */
  after?: Premises["after"];
  say?: (text: string) => void;
}

async function openPremises(options: RestaurantOptions): Promise<Premises> {
  const { language = "en", morning = true, now = Date.now, after = afterRealTime, say = () => {} } = options;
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
  return { store, setting, folder, now, after, say };
}

export type Restaurant = Awaited<ReturnType<typeof openRestaurant>>;

export async function openRestaurant(options: RestaurantOptions = {}) {
  const { port, signedIn = true, cardAfterMs = 0 } = options;
  const premises = await openPremises(options);
  const { store, setting, folder, now, after } = premises;
  const onHand = (code: string) => store.state().stock?.rows.find((row) => row.code === code)?.on_hand ?? 0;

  const headOffice = new StandInHeadOffice(premises);
  const devices = new DeviceRegister(premises, options.officeKey);
  const deviceLogs = new DeviceLogs(premises);
  const deviceAccess = new DeviceAccess(premises, device);
  const printer = new ReceiptPrinter(premises);
  const printers = new Printers(printer, premises, [counterPrinter]);
  const eposPort = await openEposPort(printer, options.printerPort);
  const lists = {
    staff: Object.values(staff),
    roster: roster(setting.today, setting.timezone),
    plan: () => stockPlan(setting.today, onHand),
  };
  const webTills = new WebTillApi(premises, { headOffice, devices, deviceLogs, ...lists });
  const agent = new StandInAgent({
    device,
    port,
    store,
    now,
    after,
    signedIn,
    tillCount: devices.identity.till_slots,
    headOffice,
    printer: printers,
    ...lists,
    screenSettings: folder.record<unknown>("screen", undefined),
  });

  // The agent's peers, a line each.
  takeKitchenBatches(agent);
  printers.plugInto(agent);
  const terminal = new CardTerminal(agent);
  terminal.answer = { with: "approved", afterMs: cardAfterMs };
  await linkHeadOffice(agent, headOffice, premises);
  const boardHealth = collectBoardHealth(agent);
  printFlashAtClose(agent, printers, premises);
  const readers = {
    finger: new BiometricReader("finger", agent, premises),
    face: new BiometricReader("face", agent, premises),
  };
  const invoices = new InvoiceDesk(agent, headOffice, premises);
  plugLabelPrinting(agent, printers);
  plugTerminalSetUp(agent, terminal, premises, terminalAddress);
  offerJoinCodes(agent, deviceAccess);
  new DeviceLock(agent, deviceAccess, headOffice);
  const screenPairing = new ScreenPairing(agent, premises);
  /** This one, and the tablets that are added while the demo runs. */
  const tills = [agent];

  const support = new SupportDesk(agent, headOffice, premises);
  const releases = new BundleReleases(headOffice, options.officeKey);

  // What head office serves on the page's origin, a line each.
  const sites: OfficeSite[] = [
    webTills,
    timeSite(headOffice, premises),
    support,
    releases,
    deviceSite(headOffice, devices, deviceLogs, premises),
    mediaSite(headOffice),
    procedureSite(headOffice),
  ];

  await agent.start();
  return {
    ...premises,
    agent,
    headOffice,
    devices,
    deviceLogs,
    deviceAccess,
    screenPairing,
    tills,
    webTills,
    printer,
    printerAddress: eposPort.address,
    readers,
    terminal,
    invoices,
    boardHealth,
    support,
    releases,
    http: (request: IncomingMessage, response: ServerResponse) =>
      sites.some((site) => site.http?.(request, response)),
    upgrade: (request: IncomingMessage, stream: Duplex, head: Buffer) =>
      agent.upgrade(request, stream, head) || sites.some((site) => site.upgrade?.(request, stream, head)),
    close() {
      for (const till of tills) till.goAway();
      eposPort.stop();
      for (const site of sites) site.stop?.();
    },
  };
}
