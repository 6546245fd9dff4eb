// `npm start`: the app's development server and the whole restaurant behind it, in one process on this machine.
import { rmSync } from "node:fs";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { fileURLToPath } from "node:url";
import { createServer as createVite } from "vite";
import { failureText, isRecord } from "#core";
import { defaultAgentPort, developmentPort } from "#frame/page/page-address.ts";
import { viewerPath } from "../head-office/support-desk.ts";
import { listen, stop } from "../local-server.ts";
import { openRestaurant, type Restaurant } from "../restaurant.ts";
import { staff } from "../store/staff.ts";
import { columns, happen, happeningsList } from "./happenings.ts";
import { readOptions } from "./options.ts";

const root = fileURLToPath(new URL("../..", import.meta.url));
const folderName = ".demo-store";
const printerPort = 7180;

const screens = {
  Till: "/",
  "Kitchen display": "/kds",
  "Menu board": "/board?screen=board1",
  "Video wall, left": "/board?screen=wall-left",
  "Video wall, right": "/board?screen=wall-right",
  "Order-ready board": "/board?pickup=1",
  "Customer display": "/customer-display",
  "Head office's viewer": viewerPath,
  "Web till": "/till",
};

function welcome(origin: string): string {
  return `
Korvu Till runs a demo restaurant. Its sales are kept in ${folderName}/; \`npm start -- --fresh\` starts over.

${columns(Object.entries(screens).map(([name, path]) => [name, origin + path]))}

PINs:
${columns(Object.values(staff).map(({ pin, name, role }) => [pin, `${name}, ${role}`]))}

Receipts are printed here; for a web till, the printer's address is 127.0.0.1:${printerPort}.
Type a line to make something happen:
${happeningsList()}
`;
}

/**
 * A browser remembers what it sold for a store, and is a web till of it. So one that knows an earlier demo starts over
 * too, with the first page that it loads from a fresh one.
 */
function startOverBrowsers({ store }: Restaurant) {
  const cookie = `korvu-demo=${store.log[0]?.id}`;
  return ({ headers }: IncomingMessage, response: ServerResponse) => {
    if (headers["sec-fetch-dest"] !== "document" || headers.cookie?.includes(cookie)) return;
    if (headers.cookie?.includes("korvu-demo=")) response.setHeader("clear-site-data", '"storage"');
    response.setHeader("set-cookie", `${cookie}; Path=/; Max-Age=31536000`);
  };
}

/** Vite as a part of this server: by itself it would end the process together with the terminal's input. */
async function servePage(server: Server, restaurant: Restaurant): Promise<void> {
  // The demo's web tills obey a wipe from the demo's head office.
  process.env.VITE_TRUSTED_CLOUD_KEYS = restaurant.devices.publicKey;
  const vite = await createVite({
    root,
    clearScreen: false,
    server: { middlewareMode: true, hmr: { server }, watch: { ignored: [`**/${folderName}/**`] } },
  });
  server.on("request", startOverBrowsers(restaurant));
  server.on(
    "request",
    (request, response) => restaurant.http(request, response) || vite.middlewares(request, response),
  );
  server.on("upgrade", restaurant.upgrade);
}

async function start(): Promise<void> {
  const { fresh, language } = readOptions(process.argv.slice(2), process.env);
  // The ports are tried before the folder is touched: it may belong to a demo that is running.
  for (const port of [Number(developmentPort), defaultAgentPort, printerPort]) {
    const trial = createServer();
    await listen(trial, port);
    stop(trial);
  }
  const folder = join(root, folderName);
  if (fresh) rmSync(folder, { recursive: true, force: true });

  const say = (text: string) => console.log(text);
  const restaurant = await openRestaurant({
    port: defaultAgentPort,
    printerPort,
    folder,
    language,
    cardAfterMs: 2500,
    say,
  });
  const server = createServer();
  await servePage(server, restaurant);
  say(welcome(`http://localhost:${await listen(server, Number(developmentPort))}`));

  for await (const line of createInterface({ input: process.stdin })) {
    if (line.trim()) say(await happen(restaurant, line).catch(failureText));
  }
}

start().catch((failure) => {
  const portInUse = isRecord(failure) && failure.code === "EADDRINUSE";
  console.error(
    portInUse ? `Port ${failure.port} is in use: is the demo running already?` : failureText(failure),
  );
  process.exit(1);
});
