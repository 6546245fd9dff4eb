// The HTTP server of a stand-in, on this machine only.
import { once } from "node:events";
import type { Server, ServerResponse } from "node:http";

/** Gives the port; without one asked for, any that is free. */
export async function listen(server: Server, port = 0): Promise<number> {
  await once(server.listen(port, "127.0.0.1"), "listening");
  const address = server.address();
  if (!address || typeof address === "string") throw new Error("The server has no port");
  return address.port;
}

export function stop(server: Server): void {
  server.close();
  server.closeAllConnections();
}

export function sendJson(response: ServerResponse, body: unknown, status = 200): void {
  response.writeHead(status, { "content-type": "application/json" }).end(JSON.stringify(body));
}
