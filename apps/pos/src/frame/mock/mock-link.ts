// A store agent inside the page, for development and demonstrations (`?mock=1`). It runs the model's own
// commands on the demo catalogue, without permissions, and the tabs of one browser share its events.
import {
  type AgentLink,
  type AgentMessage,
  type AgentStatus,
  type CommandMessage,
  canonicalJson,
  type EventEnvelope,
  failureText,
  hexDigest,
  type PageAgent,
  Projector,
  runCommand,
  type ScreenMessage,
  type TillState,
} from "#core";
import { screenKind } from "../page/page.ts";
import { demoCatalog } from "./demo-catalog.ts";
import { resetMock, storedMockEvents, storeMockEvents } from "./mock-log.ts";

const openDelayMs = 30;
const answerDelayMs = 15;
const statusEveryMs = 3000;

const store = "mock";
const role = screenKind === "kds" ? "kds" : "till";
const device = `mock-${role}-${Math.random().toString(36).slice(2, 6).padEnd(4, "0")}`;

Object.assign(window, { korvu: { resetMock } });

export function mockLink(): AgentLink {
  const agent = mockAgent();
  const otherTabs = "BroadcastChannel" in window ? new BroadcastChannel("korvu-mock") : undefined;
  const tell = (message: AgentMessage) => link.onmessage?.(message);
  // The projector goes on changing the tables of a state that it handed out.
  const stateCopy = (): TillState => JSON.parse(JSON.stringify(agent.projector.state()));
  const tellState = () => tell({ t: "state", state: stateCopy() });

  async function run({ rid, name, args }: CommandMessage): Promise<void> {
    try {
      const result = await runCommand(agent, { name, args, staff: "dev" });
      otherTabs?.postMessage(result.events);
      tell({ t: "ack", rid, ok: true, result });
    } catch (error) {
      tell({ t: "ack", rid, ok: false, error: failureText(error) });
      return;
    }
    tellState();
  }

  function handle(message: ScreenMessage): void {
    if (message.t === "snapshot") tellState();
    if (message.t !== "cmd") return;
    if (message.name !== "printReceipt") void run(message);
    else tell({ t: "ack", rid: message.rid, ok: true, result: { printer: "virtual" } });
  }

  otherTabs?.addEventListener("message", ({ data }: MessageEvent<EventEnvelope[]>) => {
    const fresh = data.filter((event) => agent.projector.apply(event));
    if (fresh.length > 0) tellState();
  });
  const statusTimer = setInterval(() => tell({ t: "status", status: mockStatus() }), statusEveryMs);
  setTimeout(() => {
    link.onopen?.();
    tell({ t: "hello", device, role, store, catalog: demoCatalog, state: stateCopy(), status: mockStatus() });
  }, openDelayMs);

  const link: AgentLink = {
    send: (message) => setTimeout(() => handle(message), answerDelayMs),
    close() {
      clearInterval(statusTimer);
      otherTabs?.close();
    },
  };
  return link;
}

function mockAgent(): PageAgent {
  const log = storedMockEvents();
  const projector = new Projector(demoCatalog);
  for (const event of log) projector.apply(event);
  // Nothing verifies these signatures, so a build without the key signs with none.
  const key: string = import.meta.env.VITE_MOCK_SIGNING_KEY ?? "";
  return {
    projector,
    catalog: demoCatalog,
    device,
    store,
    tillIndex: 1,
    tillCount: 2,
    seq: log.filter((event) => event.device === device).length,
    dayWhenClosed: "",
    now: () => Date.now(),
    sign: (event) => `dev1:${hexDigest(`${key}\0${canonicalJson(event)}\0${key}`)}`,
    save: storeMockEvents,
  };
}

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
