// The app as people get it, but for a default manager PIN, built into a folder of its own and served from there.
import { existsSync, mkdtempSync, readFileSync, rmSync, statSync } from "node:fs";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { tmpdir } from "node:os";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { build, type Plugin } from "vite";
import { listen, stop } from "../stand-ins/local-server.ts";

export const testManagerPin = "1234";

const contentTypes: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript",
  ".css": "text/css",
  ".svg": "image/svg+xml",
  ".wasm": "application/wasm",
};

export interface AppOptions {
  /** Puts `window.probe` (probe.ts) on every page. */
  probe?: boolean;
  /** Asked first, for a stand-in that shares the page's origin. True when it took the request. */
  answer?(request: IncomingMessage, response: ServerResponse): boolean;
}

export interface BuiltApp {
  origin: string;
  folder: string;
  server: Server;
  stop(): void;
}

export async function serveBuiltApp({ probe, answer }: AppOptions = {}): Promise<BuiltApp> {
  const folder = mkdtempSync(join(tmpdir(), "korvu-app-"));
  await buildInto(folder, probe ? [withProbe] : []);
  const server = createServer((request, response) => {
    if (!answer?.(request, response)) sendFile(folder, request, response);
  });
  const port = await listen(server);
  return {
    origin: `http://127.0.0.1:${port}`,
    folder,
    server,
    stop() {
      stop(server);
      rmSync(folder, { recursive: true });
    },
  };
}

const withProbe: Plugin = {
  name: "korvu-probe",
  transformIndexHtml: {
    order: "pre",
    handler: () => [{ tag: "script", attrs: { type: "module", src: "/tests/e2e/probe.ts" } }],
  },
};

async function buildInto(outDir: string, plugins: Plugin[]): Promise<void> {
  // The test runner says "test" here, which would make a development build.
  process.env.NODE_ENV = "production";
  await build({
    root: fileURLToPath(new URL("../..", import.meta.url)),
    logLevel: "error",
    plugins,
    define: { "import.meta.env.VITE_DEFAULT_MANAGER_PIN": JSON.stringify(testManagerPin) },
    build: { outDir },
  });
}

/** Every path that is no file is one of the app's routes. */
function sendFile(folder: string, request: IncomingMessage, response: ServerResponse): void {
  const asked = join(folder, new URL(request.url ?? "/", "http://app").pathname);
  const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, "index.html");
  response.writeHead(200, { "content-type": contentTypes[extname(file)] ?? "application/octet-stream" });
  response.end(readFileSync(file));
}
