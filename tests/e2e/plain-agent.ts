// A store agent as somebody else would write it from the protocol alone. It has no news, so it says nothing unasked, and
// is from before every optional field. No link ends by its doing.
import { createServer } from "node:http";
import { type WebSocket, WebSocketServer } from "ws";
import { type AgentStatus, emptyTillState, type ScreenMessage } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { listen, stop } from "../../demo/local-server.ts";

/** `welcomes`: false to turn every screen away. */
export async function startPlainAgent(options = { welcomes: true }) {
  const state = { ...emptyTillState(), business_day: "2026-03-02" };
  const status = { store: "store-1", staff: { count: 0 } };
  const hello = { t: "hello", device: "till-1", role: "till", catalog: demoCatalog, state, status };
  const received: ScreenMessage[] = [];
  /** The names of commands that it never answers, or "auth". */
  const ignored = new Set<string>();

  function take(socket: WebSocket, message: ScreenMessage): void {
    const say = (answer: object) => socket.send(JSON.stringify(answer));
    received.push(message);
    if (message.t === "auth" && !ignored.has(message.t))
      say(options.welcomes ? hello : { t: "pairing", state: "denied", device: "till-1" });
    if (message.t === "cmd" && !ignored.has(message.name)) say({ t: "ack", rid: message.rid, ok: true });
  }

  const http = createServer((_, response) => response.end());
  const sockets = new WebSocketServer({ server: http, path: "/ui" });
  sockets.on("connection", (socket) =>
    socket.on("message", (frame) => take(socket, JSON.parse(String(frame)))),
  );
  return {
    port: await listen(http),
    ignored,
    /** And then all of it once more, as with a new catalogue. */
    pushStatus(changes: AgentStatus) {
      const latest = { ...status, ...changes };
      for (const message of [
        { t: "status", status: latest },
        { ...hello, status: latest },
      ])
        for (const socket of sockets.clients) socket.send(JSON.stringify(message));
    },
    countOf: (kind: ScreenMessage["t"]) => received.filter(({ t }) => t === kind).length,
    stop() {
      for (const socket of sockets.clients) socket.terminate();
      stop(http);
    },
  };
}
