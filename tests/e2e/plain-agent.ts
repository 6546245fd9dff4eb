// A store agent as somebody else would write it from the protocol alone. It has no news, so it says nothing but its
// status, and that only if told to. It takes a person's id for who they are, wherever they signed in, and is from before
// every optional field.
import { createServer } from "node:http";
import { type WebSocket, WebSocketServer } from "ws";
import { type CommandMessage, type DeviceRole, emptyTillState, type ScreenMessage } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { listen, stop } from "../../demo/local-server.ts";

interface PlainAgentOptions {
  device?: string;
  role?: DeviceRole;
  port?: number;
  statusEveryMs?: number;
}

export async function startPlainAgent(options: PlainAgentOptions = {}) {
  const { device = "till-1", role = "till", statusEveryMs } = options;
  const status = { device, store: "store-1", staff: { count: 0 } };
  const state = { ...emptyTillState(), business_day: "2026-03-02" };
  const received: ScreenMessage[] = [];
  /** The names of commands that it never answers. */
  const ignored = new Set<string>();

  function take(socket: WebSocket, message: ScreenMessage): void {
    const say = (answer: object) => socket.send(JSON.stringify(answer));
    received.push(message);
    if (message.t === "auth") {
      say({ t: "hello", device, role, catalog: demoCatalog, state, status });
      const timer = statusEveryMs && setInterval(() => say({ t: "status", status }), statusEveryMs);
      socket.on("close", () => clearInterval(timer));
    }
    if (message.t === "cmd" && !ignored.has(message.name)) say({ t: "ack", rid: message.rid, ok: true });
  }

  const http = createServer((_, response) => response.end());
  const sockets = new WebSocketServer({ server: http, path: "/ui" });
  sockets.on("connection", (socket) =>
    socket.on("message", (frame) => take(socket, JSON.parse(String(frame)))),
  );
  const port = await listen(http, options.port);
  return {
    port,
    device,
    url: `ws://127.0.0.1:${port}/ui`,
    ignored,
    greetings: () => received.filter(({ t }) => t === "auth").length,
    commands: () => received.filter((message): message is CommandMessage => message.t === "cmd"),
    stop() {
      for (const socket of sockets.clients) socket.terminate();
      stop(http);
    },
  };
}
