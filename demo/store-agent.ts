// A store agent in Node, as screens expect the native one to be: `/ui`, `/health` and `/time`, over the model's
// commands and tables. Peers plug into it. A test can make it slow, forgetful, silent or wrong, or take it away.
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { setTimeout as sleep } from "node:timers/promises";
import { type WebSocket, WebSocketServer } from "ws";
import {
  type AgentMessage,
  type AgentPrinter,
  type AgentStatus,
  ApprovalTokens,
  type AuthMessage,
  type Catalog,
  type CommandArgs,
  type CommandMessage,
  type CommandRequest,
  type CommandResult,
  cleanText,
  type DeviceRole,
  type EventEnvelope,
  failureText,
  type HeadOffice,
  isOneOf,
  isRecord,
  later,
  OperatorSessions,
  omitAbsent,
  ownEntry,
  type PageAgent,
  type PairingState,
  type RosterSync,
  runCommand,
  type ScreenMessage,
  type StoreSurroundings,
  type StoreTables,
  storeTables,
} from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { type AgentPeer, type PeerHandler, RefusalWithResult, type Screen } from "./agent-peer.ts";
import { listen, sendJson, stop } from "./local-server.ts";
import { afterRealTime } from "./premises.ts";
import { SharedStore } from "./shared-store.ts";
import type { StaffWithPin } from "./store/staff.ts";

const statusEveryMs = 1000;
const stockEveryMs = 3000;
const screenKinds = ["till", "kds", "board"] as const;
const longestName = 40;

const offline = () => Promise.reject(new Error("offline"));

const noHeadOffice: HeadOffice = {
  connected: () => false,
  request: offline,
  search: offline,
  history: offline,
  addresses: offline,
  answerOffer() {},
};

const virtualPrinter: AgentPrinter = {
  networked: () => true,
  receipt: () => "virtual",
  lines: () => "virtual",
};

export interface AgentOptions extends Partial<StoreSurroundings> {
  device?: string;
  role?: DeviceRole;
  /** Among how many tills the order numbers are dealt out. Agents of one store share the first till's. */
  tillCount?: number;
  /** Any free one when absent. */
  port?: number;
  /** Another agent's, to share it. Else a new store of `catalog` (the mock's when absent) and `log`. */
  store?: SharedStore;
  catalog?: Catalog;
  log?: readonly EventEnvelope[];
  /** With staff, commands pass the permission guard. */
  staff?: readonly StaffWithPin[];
  /** Commands that need a permission then need a signed-in operator too. */
  signedIn?: boolean;
  roster?: RosterSync;
  status?: AgentStatus;
  paired?: boolean;
  now?: () => number;
  /** By that clock. This machine's when absent. */
  after?: PageAgent["after"];
}

export class StandInAgent {
  readonly device: string;
  readonly store: SharedStore;
  readonly model: PageAgent;
  readonly tables: StoreTables;
  /** Everything that screens have sent, in order. */
  readonly received: ScreenMessage[] = [];
  port: number | undefined;
  /** While false, the device belongs to no store: screens learn nothing of it, and can only send `pair`. */
  paired: boolean | undefined;
  /** How long it waits before it greets a screen, runs a command or answers `/health`. */
  delayMs = 0;
  /** The commands, by `rid`, whose answer got lost or is held back. */
  readonly unanswered = new Set<string>();
  /** While set, a screen that introduces itself is told this and gets no `hello`. */
  pairing: PairingState | undefined;

  private readonly peers: AgentPeer[] = [];
  private readonly http = createServer((request, response) => this.answerHttp(request, response));
  private readonly sockets = new WebSocketServer({ noServer: true, path: "/ui" });
  private readonly links = new Map<WebSocket, Screen>();
  private forcedStatus: AgentStatus;
  /** Counts when it was started and taken away. */
  private turns = 0;
  /** What is under way while the cable is out. */
  private heldBack: (() => void)[] | undefined;
  private answersToLose = 0;
  private commandsToHear = Infinity;
  private heldUntil: Promise<void> | undefined;

  constructor(options: AgentOptions = {}) {
    const { device = "till-1", role, staff = [], signedIn, roster } = options;
    const { now = Date.now, after = afterRealTime } = options;
    const store = options.store ?? new SharedStore(options.catalog ?? demoCatalog, options.log);
    this.device = device;
    this.store = store;
    this.port = options.port;
    this.paired = options.paired;
    this.forcedStatus = options.status ?? {};
    this.model = {
      get projector() {
        return store.projector;
      },
      get catalog() {
        return store.catalog;
      },
      device,
      role,
      tillCount: options.tillCount,
      store: store.id,
      seq: store.log.findLast((event) => event.device === device)?.seq ?? 0,
      guard: { people: staff, approvals: new ApprovalTokens(now), signedIn },
      sessions: new OperatorSessions(now),
      roster,
      now,
      after,
      sign: () => "unsigned",
      save: (events) => store.save(events),
      folded: (events) => store.announce(events),
      statusChanged: () => this.pushStatus(),
    };
    this.tables = storeTables(this.model, {
      headOffice: noHeadOffice,
      printer: virtualPrinter,
      matchPin: (pin) => staff.find((person) => person.pin === pin),
      ...options,
    });
    this.plug({
      status: () => ({
        device,
        store: store.id,
        peers: [],
        cloud: "none",
        aggregators: { ubereats: "off", mrd: "off" },
        outbox: 0,
        printers: [],
        staff: { count: staff.length, pin_len: staff[0]?.pin.length },
      }),
    });
    for (const table of this.tables.all.toReversed()) this.plug(table);

    store.listeners.add({
      folded: (events, patch) => {
        for (const event of events) for (const peer of this.peers) peer.fold?.(event);
        if (!patch) return;
        this.sendAfterAck(({ auth }) => ({
          t: "patch",
          ...(auth.lists_by_id ? patch : store.withWholeLists(patch)),
        }));
      },
      published: ({ foldedAnew }) =>
        this.sendAfterAck((screen) =>
          foldedAnew || !screen.auth.reads_catalog ? this.hello(screen) : this.menu(),
        ),
    });
    this.http.on(
      "upgrade",
      (request, stream, head) => this.upgrade(request, stream, head) || stream.destroy(),
    );
  }

  get url(): string {
    return `ws://127.0.0.1:${this.port}/ui`;
  }

  get isRunning(): boolean {
    return this.http.listening;
  }

  /** Also brings it back, on the same port, after `goAway`. */
  async start(): Promise<this> {
    this.port = await listen(this.http, this.port);
    this.turns++;
    this.every(statusEveryMs, () => this.pushStatus());
    this.every(stockEveryMs, () => this.store.announceStock());
    return this;
  }

  /** Like a killed process: the sockets are not closed cleanly. */
  goAway(): void {
    this.turns++;
    for (const peer of this.peers) peer.stop?.();
    this.dropLinks();
    stop(this.http);
  }

  /** Takes a screen's socket while it runs, also from a server that serves the page in its name. */
  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer): boolean {
    if (!this.isRunning || !this.sockets.shouldHandle(request)) return false;
    this.sockets.handleUpgrade(request, stream, head, (socket) => this.connect(socket, request));
    return true;
  }

  plug(peer: AgentPeer): void {
    this.peers.push(peer);
    if (peer.fold) for (const event of this.store.log) peer.fold(event);
  }

  /** Those that have had their `hello`. */
  screens(): Screen[] {
    return [...this.links.values()].filter((screen) => screen.admitted);
  }

  /** Sends the screen a `hello`, be it its first or another. */
  admit(screen: Screen): void {
    screen.admitted = true;
    screen.send(this.hello(screen));
  }

  send(message: AgentMessage): void {
    for (const screen of this.screens()) screen.send(message);
  }

  pushStatus(): void {
    for (const screen of this.screens()) screen.send({ t: "status", status: this.statusOf(screen) });
  }

  /** Runs one of the model's commands, as if another till or the cloud had caused it. */
  run(
    name: string,
    args: CommandArgs = {},
    origin: CommandRequest["origin"] = "agent",
  ): Promise<CommandResult> {
    const staff = typeof args.staff === "string" ? args.staff : this.device;
    return runCommand(this.model, { name, args, staff, origin });
  }

  // From here to `commands`: for tests.

  get silent(): boolean {
    return this.heldBack !== undefined;
  }

  /** Pulls the cable: no request is answered, but the links stay open, and what was sent arrives once it is back. */
  set silent(isOut: boolean) {
    const underWay = this.heldBack ?? [];
    this.heldBack = isOut ? underWay : undefined;
    if (!isOut) for (const arrive of underWay) arrive();
  }

  dropLinks(): void {
    for (const socket of this.sockets.clients) socket.terminate();
  }

  /** Commands wait, however long the test takes, until the function that this gives is called. */
  holdCommands(): () => void {
    let release = () => {};
    this.heldUntil = new Promise((resolve) => {
      release = resolve;
    });
    return release;
  }

  /** The next command runs, but its `ack` never leaves. */
  loseNextAnswer(): void {
    this.answersToLose++;
  }

  /** Commands run, but no `ack` leaves until the function that this gives is called. */
  loseAnswers(): () => void {
    this.answersToLose = Infinity;
    return () => {
      this.answersToLose = 0;
    };
  }

  /**
   * The next command runs and is answered. Those after it get lost, until the function that this gives is called:
   * whatever takes several commands is cut off between them.
   */
  hearOneMore(): () => void {
    this.commandsToHear = 1;
    return () => {
      this.commandsToHear = Infinity;
    };
  }

  sendWrongPatch(): void {
    const base = this.store.revision + 7;
    this.send({ t: "patch", base, rev: base + 1, set: { business_day: "1999-01-01" } });
  }

  sendFrame(frame: string): void {
    for (const [socket, { admitted }] of this.links)
      if (admitted) this.overCable(socket, () => socket.send(frame));
  }

  /** Pushes the status with these fields in place of the true ones, from now on; undefined removes one. */
  setStatus(changes: AgentStatus): void {
    this.forcedStatus = { ...this.forcedStatus, ...changes };
    this.pushStatus();
  }

  /** Scripts a command, or replaces one. */
  handle(name: string, handler: PeerHandler): void {
    this.plug({ handlers: { [name]: handler } });
  }

  auths(): AuthMessage[] {
    return this.received.filter((message) => message.t === "auth");
  }

  /** The arguments of each command of that name that screens have sent. */
  commands(name: string): CommandArgs[] {
    return this.received.flatMap((message) =>
      message.t === "cmd" && message.name === name ? [message.args] : [],
    );
  }

  /** For as long as it runs. */
  private every(ms: number, run: () => void): void {
    const { turns } = this;
    later(this.model, ms, () => {
      if (turns !== this.turns) return;
      run();
      this.every(ms, run);
    });
  }

  private statusOf(screen: Screen): AgentStatus {
    if (this.paired === false) return { device: this.device, paired: false };
    const fields = this.peers.map((peer) => omitAbsent(peer.status?.(screen) ?? {}));
    return Object.assign({}, ...fields, this.forcedStatus);
  }

  private hello(screen: Screen): AgentMessage {
    const { device, store, paired } = this;
    if (paired === false) return { t: "hello", device, role: "till", paired, state: null };
    const picture = { catalog: store.catalog, state: store.screenState(), rev: store.revision };
    return {
      t: "hello",
      device,
      role: this.model.role ?? "till",
      paired,
      status: this.statusOf(screen),
      ...picture,
    };
  }

  private menu(): AgentMessage {
    return {
      t: "catalog",
      device: this.device,
      role: this.model.role ?? "till",
      catalog: this.store.catalog,
    };
  }

  /** A command's `ack` leaves before what it changed, and screens must cope with that. */
  private sendAfterAck(messageFor: (screen: Screen) => AgentMessage): void {
    if (this.paired === false) return;
    for (const screen of this.screens()) setImmediate(screen.send, messageFor(screen));
  }

  private connect(socket: WebSocket, request: IncomingMessage): void {
    socket.on("error", () => socket.terminate());
    socket.on("close", () => {
      const screen = this.links.get(socket);
      this.links.delete(socket);
      if (screen) for (const peer of this.peers) peer.left?.(screen);
    });
    socket.on("message", (frame) => {
      const message = readMessage(String(frame));
      if (message) this.overCable(socket, () => this.hear(message, socket, request));
    });
  }

  private overCable(socket: WebSocket, arrive: () => void): void {
    if (this.heldBack) this.heldBack.push(() => socket.readyState === socket.OPEN && arrive());
    else arrive();
  }

  private hear(message: ScreenMessage, socket: WebSocket, request: IncomingMessage): void {
    this.received.push(message);
    if (message.t === "auth")
      return void this.greet(socket, readAuth(message), request.socket.remoteAddress ?? "");
    const screen = this.links.get(socket);
    if (!screen?.admitted) return;
    if (message.t === "cmd") void this.answerCommand(message, screen);
    else for (const peer of this.peers) peer.received?.(message, screen);
  }

  private async greet(socket: WebSocket, auth: AuthMessage, ip: string): Promise<void> {
    if (this.delayMs > 0) await sleep(this.delayMs);
    if (socket.readyState !== socket.OPEN) return;
    const screen: Screen = this.links.get(socket) ?? {
      auth,
      ip,
      admitted: false,
      send: (message) => {
        const frame = JSON.stringify(message);
        this.overCable(socket, () => socket.send(frame));
      },
      close: () => socket.close(),
    };
    screen.auth = auth;
    this.links.set(socket, screen);
    const heldBack = this.pairing ?? this.peers.map((peer) => peer.holdsBack?.(screen)).find(Boolean);
    if (heldBack) screen.send({ t: "pairing", ...heldBack });
    else this.admit(screen);
  }

  private async answerCommand({ rid, name, args: sent }: CommandMessage, screen: Screen): Promise<void> {
    if (this.commandsToHear <= 0) {
      this.unanswered.add(rid);
      return;
    }
    this.commandsToHear--;
    const lost = this.answersToLose > 0;
    if (lost) this.answersToLose--;
    if (this.delayMs > 0) await sleep(this.delayMs);
    if (this.heldUntil) {
      this.unanswered.add(rid);
      await this.heldUntil;
      this.unanswered.delete(rid);
    }
    const args = isRecord(sent) ? sent : {};
    const handler = this.peers.map(({ handlers }) => ownEntry<PeerHandler>(handlers, name)).findLast(Boolean);
    let ack: AgentMessage;
    try {
      if (this.paired === false && name !== "pair") throw new Error("This device has not joined a store yet");
      const result = await (handler ? handler(args, screen) : this.run(name, args, "screen"));
      ack = { t: "ack", rid, ok: true, result };
    } catch (failure) {
      const result = failure instanceof RefusalWithResult ? failure.result : undefined;
      ack = { t: "ack", rid, ok: false, error: failureText(failure), result };
    }
    if (lost) this.unanswered.add(rid);
    else screen.send(ack);
  }

  private async answerHttp(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (this.silent) return;
    await sleep(this.delayMs);
    response.setHeader("access-control-allow-origin", "*");
    if (this.peers.some((peer) => peer.http?.(request, response))) return;
    const path = request.url?.split("?")[0];
    if (path === "/time") sendJson(response, { t: this.model.now() });
    else if (path === "/health") sendJson(response, { ok: true });
    else sendJson(response, { error: "Not found" }, 404);
  }
}

/** Whoever is on the network may send one, so each field may be missing or something else. */
function readAuth({
  t,
  token,
  name,
  kind,
  failover,
  lists_by_id,
  reads_catalog,
}: { [Field in keyof AuthMessage]: unknown } & { t: "auth" }) {
  return omitAbsent<AuthMessage>({
    t,
    token: typeof token === "string" ? token : undefined,
    name: typeof name === "string" ? cleanText(name, longestName) : "",
    kind: isOneOf(screenKinds, kind) ? kind : "till",
    failover: failover === true ? true : undefined,
    lists_by_id: lists_by_id === true ? true : undefined,
    reads_catalog: reads_catalog === true ? true : undefined,
  });
}

/** A frame that is no message is ignored, like a message of an unknown kind. */
function readMessage(frame: string): ScreenMessage | undefined {
  try {
    const message = JSON.parse(frame);
    return typeof message?.t === "string" ? message : undefined;
  } catch {
    return undefined;
  }
}
