// `/device` on the page's origin: the socket of each web till, over an internet that may be slow or gone.
import { randomUUID } from "node:crypto";
import { type WebSocket, WebSocketServer } from "ws";
import type { Premises } from "../premises.ts";
import { drivers } from "../store/delivery.ts";
import { customerCards } from "./customers.ts";
import { type DeviceDesk, DeviceLink } from "./device-link.ts";
import type { DeviceLogs } from "./device-logs.ts";
import type { DeviceRegister } from "./devices.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

export function deviceSite(
  office: StandInHeadOffice,
  devices: DeviceRegister,
  logs: DeviceLogs,
  premises: Premises,
): OfficeSite {
  const { store, now } = premises;
  // With `noServer` it opens no port; connections come in through `upgrade` below.
  const sockets = new WebSocketServer({ noServer: true, path: "/device" });
  const desk: DeviceDesk = {
    store,
    devices,
    logs,
    office,
    drivers,
    now,
    // Built afresh for each request, so a copy includes customers added since the last one.
    customerCards: () => customerCards(premises),
    secret: randomUUID,
  };

  function serve(socket: WebSocket): void {
    // The link sends its challenge as soon as it is made, so this must wait until the socket is
    // open.
    const link = new DeviceLink(desk, {
      send: (message) => socket.send(JSON.stringify(message)),
      close: () => socket.close(),
    });
    socket.on("message", (frame) => link.received(String(frame)));
    // Node throws an `error` event that has no listener, which would stop the process. Terminating
    // leads to `close`, where the link drops its listeners.
    socket.on("error", () => socket.terminate());
    socket.on("close", () => link.closed());
  }

  function cutLinks(): void {
    // Drops the connection without a closing handshake, as a lost network would.
    for (const socket of sockets.clients) socket.terminate();
  }

  office.listeners.add({ internetChanged: () => office.connected() || cutLinks() });
  return {
    upgrade(request, stream, head) {
      // False leaves the stream untouched, for a request with another path.
      if (!sockets.shouldHandle(request)) return false;
      // While offline the stream is destroyed without a reply, but the request still counts as
      // handled.
      if (office.connected()) sockets.handleUpgrade(request, stream, head, serve);
      else stream.destroy();
      return true;
    },
    stop: cutLinks,
  };
}
