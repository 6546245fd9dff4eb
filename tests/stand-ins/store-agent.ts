// A store agent in Node, as screens expect the native one to be: `/ui`, `/health` and `/time`, over the
// model's own commands. A test can make it slow, forgetful, silent or wrong, or take it away.
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { setTimeout as sleep } from "node:timers/promises";
import { type WebSocket, WebSocketServer } from "ws";
import {
  type AgentMessage,
  type AgentStatus,
  ApprovalTokens,
  type AuthMessage,
  type Catalog,
  type CommandArgs,
  type CommandMessage,
  type CommandRequest,
  type CommandResult,
  type DeviceRole,
  type EventEnvelope,
  failureText,
  type PageAgent,
  type PairingState,
  type RosterSync,
  runCommand,
  type ScreenMessage,
} from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { agentCommands, type CommandHandler, type StaffWithPin } from "./agent-commands.ts";
import { listen, stop } from "./local-server.ts";
import { SharedStore } from "./shared-store.ts";

const statusEveryMs = 1000;

export interface AgentOptions {
  device?: string;
  role?: DeviceRole;
  /** Any free one when absent. */
  port?: number;
  /** Another agent's, to share it. Else a new store of `catalog` (the demo's when absent) and `log`. */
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
}

export class StandInAgent {
  readonly device: string;
  readonly store: SharedStore;
  /** Everything that screens have sent, in order. */
  readonly received: ScreenMessage[] = [];
  port: number | undefined;
  /** How long it waits before it runs a command or answers `/health`. */
  delayMs = 0;
  /** While set, nothing goes out and no request is answered, but the links stay open: a pulled cable. */
  silent = false;
  /** While set, a screen that introduces itself is told this and gets no `hello`. */
  pairing: PairingState | undefined;

  private readonly model: PageAgent;
  private readonly handlers: Map<string, CommandHandler>;
  private readonly http = createServer((request, response) => this.answerHttp(request, response));
  private readonly sockets = new WebSocketServer({ noServer: true, path: "/ui" });
  private readonly admitted = new WeakSet<WebSocket>();
  private status: AgentStatus;
  private statusTimer: NodeJS.Timeout | undefined;
  private answersToLose = 0;

  constructor(private readonly options: AgentOptions = {}) {
    const { device = "till-1", staff = [], signedIn, roster, now = Date.now } = options;
    this.device = device;
    this.port = options.port;
    this.store = options.store ?? new SharedStore(options.catalog ?? demoCatalog, options.log);
    const { projector, catalog, log, listeners } = this.store;
    this.model = {
      projector,
      catalog,
      device,
      store: "store-1",
      seq: log.findLast((event) => event.device === device)?.seq ?? 0,
      guard: { people: staff, roles: catalog.hq?.till_roles, approvals: new ApprovalTokens(now), signedIn },
      roster,
      now,
      sign: () => "unsigned",
      save: (events) => this.store.append(events),
    };
    this.handlers = new Map(
      Object.entries(agentCommands(this.model, staff, (changes) => this.setStatus(changes))),
    );
    this.status = {
      device,
      store: this.model.store,
      peers: [],
      cloud: "none",
      aggregators: { ubereats: "off", mrd: "off" },
      outbox: 0,
      printers: [],
      staff: { count: staff.length, pin_len: staff[0]?.pin.length },
      ...options.status,
    };
    listeners.add((patch) => {
      // A command's `ack` leaves before its patch, and screens must cope with that.
      const screens = this.screens();
      setImmediate(() => this.sendFrame(JSON.stringify({ t: "patch", ...patch }), screens));
    });
    this.http.on("upgrade", (request, stream, head) => {
      this.sockets.handleUpgrade(request, stream, head, (socket) => {
        socket.on("message", (frame) => this.receive(socket, JSON.parse(String(frame))));
      });
    });
  }

  get url(): string {
    return `ws://127.0.0.1:${this.port}/ui`;
  }

  /** Also brings it back, on the same port, after `goAway`. */
  async start(): Promise<this> {
    this.port = await listen(this.http, this.port);
    this.statusTimer = setInterval(() => this.setStatus({}), statusEveryMs);
    return this;
  }

  /** Like a killed process: the sockets are not closed cleanly. */
  goAway(): void {
    clearInterval(this.statusTimer);
    this.dropLinks();
    stop(this.http);
  }

  dropLinks(): void {
    for (const socket of this.sockets.clients) socket.terminate();
  }

  /** The next command runs, but its `ack` never leaves. */
  loseNextAnswer(): void {
    this.answersToLose++;
  }

  sendWrongPatch(): void {
    const base = this.store.revision + 7;
    this.send({ t: "patch", base, rev: base + 1, set: { business_day: "1999-01-01" } });
  }

  /** Pushes the status with these fields changed; undefined removes one. */
  setStatus(changes: AgentStatus): void {
    this.status = { ...this.status, ...changes };
    this.send({ t: "status", status: this.status });
  }

  /** Scripts a command, such as a card terminal's, or replaces one. */
  handle(name: string, handler: CommandHandler): void {
    this.handlers.set(name, handler);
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

  /** To every screen that has had its `hello`. */
  send(message: AgentMessage): void {
    this.sendFrame(JSON.stringify(message));
  }

  sendFrame(frame: string, screens = this.screens()): void {
    if (!this.silent) for (const socket of screens) socket.send(frame);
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

  private screens(): WebSocket[] {
    return [...this.sockets.clients].filter((socket) => this.admitted.has(socket));
  }

  private async receive(socket: WebSocket, message: ScreenMessage): Promise<void> {
    if (this.silent) return;
    this.received.push(message);
    let answer: AgentMessage | undefined;
    if (message.t === "auth") answer = this.greet(socket);
    if (message.t === "cmd" && this.admitted.has(socket)) answer = await this.answerCommand(message);
    if (answer && !this.silent) socket.send(JSON.stringify(answer));
  }

  private greet(socket: WebSocket): AgentMessage {
    if (this.pairing) return { t: "pairing", ...this.pairing };
    this.admitted.add(socket);
    const { device, store, status } = this;
    const { role = "till", paired } = this.options;
    return {
      t: "hello",
      device,
      role,
      paired,
      status,
      catalog: store.catalog,
      state: store.state(),
      rev: store.revision,
    };
  }

  private async answerCommand({ rid, name, args }: CommandMessage): Promise<AgentMessage | undefined> {
    const lost = this.answersToLose > 0;
    if (lost) this.answersToLose--;
    if (this.delayMs > 0) await sleep(this.delayMs);
    let ack: AgentMessage;
    try {
      const handler = this.handlers.get(name);
      ack = {
        t: "ack",
        rid,
        ok: true,
        result: await (handler ? handler(args) : this.run(name, args, "screen")),
      };
    } catch (error) {
      ack = { t: "ack", rid, ok: false, error: failureText(error) };
    }
    return lost ? undefined : ack;
  }

  private async answerHttp(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (this.silent) return;
    await sleep(this.delayMs);
    const path = request.url?.split("?")[0];
    const body = path === "/time" ? { t: this.model.now() } : path === "/health" ? { ok: true } : undefined;
    response.writeHead(body ? 200 : 404, {
      "content-type": "application/json",
      "access-control-allow-origin": "*",
    });
    response.end(JSON.stringify(body));
  }
}
