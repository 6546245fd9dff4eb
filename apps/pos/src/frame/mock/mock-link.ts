// A store agent inside the page, for development and demonstrations (`?mock=1`). It runs the model's own
// commands on the demo catalogue, without permissions, and the tabs of one browser share its events.
import {
  type AgentLink,
  type AgentStatus,
  canonicalJson,
  foldForeignEvents,
  hexDigest,
  inPageLink,
  type PageAgent,
  Projector,
  runCommand,
} from "#core";
import { mockSigningKey } from "#native/build-settings.ts";
import { screenKind } from "../page/page.ts";
import { demoCatalog } from "./demo-catalog.ts";
import { resetMock, storedMockEvents, storeMockEvents } from "./mock-log.ts";

const openDelayMs = 30;
const answerDelayMs = 15;
const statusEveryMs = 3000;

const store = "mock";
const role = screenKind === "kds" ? "kds" : "till";
/**
 * Drawn anew at each page load, so that tabs count as separate devices. A short fraction gives too
 * few digits, hence the padding: 0.5 is "0.i" in base 36 and ends as "i000".
 */
const device = `mock-${role}-${Math.random().toString(36).slice(2, 6).padEnd(4, "0")}`;

Object.assign(window, { korvu: { resetMock } });

export function mockLink(): AgentLink {
  // A channel does not deliver a message to the object that posted it, so a tab never folds its
  // own events a second time. Where channels are lacking, a tab sees the others' events only when
  // it loads the log.
  const otherTabs = "BroadcastChannel" in window ? new BroadcastChannel("korvu-mock") : undefined;
  const agent = mockAgent((events) => {
    storeMockEvents(events);
    otherTabs?.postMessage(events);
  });
  const { link, open, pushStatus } = inPageLink(agent, {
    tables: [{ handlers: { printReceipt: () => ({ printer: "virtual" }) } }],
    // Whatever is not a receipt to print runs as a command of the model, in the name of "dev".
    otherwise: (name, args) => runCommand(agent, { name, args, staff: "dev" }),
    status: mockStatus,
    wholeStates: true,
    pushDelayMs: 0,
  });

  // The tab that sent these events has already stored them, so this one only takes them into its
  // own state.
  otherTabs?.addEventListener("message", ({ data }) => foldForeignEvents(agent, data));
  const statusTimer = setInterval(pushStatus, statusEveryMs);
  setTimeout(open, openDelayMs);

  // The original functions are taken out first, because the replacements call them; through `link`
  // they would call themselves without end.
  const { send, close } = link;
  link.send = (message) => setTimeout(send, answerDelayMs, message);
  link.close = () => {
    clearInterval(statusTimer);
    otherTabs?.close();
    close();
  };
  return link;
}

function mockAgent(save: PageAgent["save"]): PageAgent {
  const log = storedMockEvents();
  const projector = new Projector(demoCatalog);
  // Replaying the stored log brings the demo back to where it was before a reload.
  for (const event of log) projector.apply(event);
  // Nothing verifies these signatures, so a build without the key signs with none.
  const key = mockSigningKey;
  return {
    projector,
    catalog: demoCatalog,
    device,
    store,
    role,
    tillIndex: 1,
    tillCount: 2,
    seq: log.filter((event) => event.device === device).length,
    dayWhenClosed: "",
    now: () => Date.now(),
    // Canonical JSON gives equal events the same text whatever the order of their keys, and so the
    // same signature.
    sign: (event) => `dev1:${hexDigest(`${key}\0${canonicalJson(event)}\0${key}`)}`,
    save,
  };
}

/**
 * The peers are made up. Taking the time afresh at each push keeps them looking recently seen.
 */
function mockStatus(): AgentStatus {
  const now = Date.now();
  return {
    device,
    role,
    store,
    peers: [
      { device: "mock-till2", role: "till", online: true, last_seen: now, behind: 0 },
      { device: "mock-kds1", role: "kds", online: true, last_seen: now, behind: 0 },
    ],
    cloud: "none",
    aggregators: { ubereats: "off", mrd: "off" },
    outbox: 0,
    last_sync: now,
    printers: [{ id: "virtual", online: true }],
  };
}
