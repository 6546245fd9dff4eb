// The app, built into a folder of its own and served from there: as stores get it, or with the tests' settings.
import { existsSync, mkdtempSync, readFileSync, rmSync, statSync } from "node:fs";
import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { tmpdir } from "node:os";
import { extname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { type BuildOptions, build, type InlineConfig } from "vite";
import { listen, stop } from "../../demo/local-server.ts";

export const testManagerPin = "1234";

/** Head office's key in tests. No other build trusts it. */
export const testOfficeKey = {
  kty: "OKP",
  crv: "Ed25519",
  d: "osop-wi47Qsah9NDhmfe9jo9i36YtzHSp6g-LsooA2Y",
  x: "0nIM0n1YIeLFXbk466eBpViyFBiHESviBiDR8D61Rk4",
};

/** All in which the tests' build differs from a store's, beside its mode. */
export const testSettings = {
  VITE_DEFAULT_MANAGER_PIN: testManagerPin,
  VITE_DEMO_CASHIER_PIN: "1111",
  VITE_DEMO_MANAGER_PIN: "1234",
  VITE_TRUSTED_CLOUD_KEYS: testOfficeKey.x,
  VITE_OTA_UPDATE_KEYS: testOfficeKey.x,
};

const probeScript = '<script type="module" src="/probe.js"></script>';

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
  /** The build that stores get: none of the tests' settings, and no probe. */
  production?: boolean;
  /** Asked first, for a stand-in that shares the page's origin. True when it took the request. */
  answer?(request: IncomingMessage, response: ServerResponse): boolean;
}

export interface BuiltApp {
  origin: string;
  folder: string;
  server: Server;
  stop(): void;
}

/** Serves the build of this test run (build-once.ts), or outside a run makes one of its own. */
export async function serveBuiltApp({ probe, production, answer }: AppOptions = {}): Promise<BuiltApp> {
  const shared = production ? process.env.KORVU_PRODUCTION_BUILD : process.env.KORVU_TEST_BUILD;
  const folder = shared ?? (await (production ? buildForStores() : buildForTests({ probe })));
  const server = createServer((request, response) => {
    if (!answer?.(request, response)) sendFile(folder, request, response, probe);
  });
  const port = await listen(server);
  return {
    origin: `http://127.0.0.1:${port}`,
    folder,
    server,
    stop() {
      stop(server);
      if (!shared) rmSync(folder, { recursive: true });
    },
  };
}

async function buildIntoNewFolder(config: InlineConfig): Promise<string> {
  const outDir = mkdtempSync(join(tmpdir(), "korvu-app-"));
  // The test runner says "test" here, which would make a development build.
  process.env.NODE_ENV = "production";
  await build({
    ...config,
    root: fileURLToPath(new URL("../..", import.meta.url)),
    logLevel: "error",
    build: { ...config.build, outDir },
  });
  return outDir;
}

/** The files of `npm run build`, and beside each script a source map that tells what it was made from. */
export function buildForStores(): Promise<string> {
  return buildIntoNewFolder({ build: { sourcemap: "hidden" } });
}

/** The probe is an entry of its own, which a page loads only when its server asks for it. */
export function buildForTests({ probe }: Pick<AppOptions, "probe">): Promise<string> {
  const settings = Object.entries(testSettings).map(([name, value]) => [
    `import.meta.env.${name}`,
    JSON.stringify(value),
  ]);
  const withProbe: BuildOptions["rolldownOptions"] = {
    input: { index: "index.html", probe: "tests/e2e/probe.ts" },
    output: { entryFileNames: ({ name }) => (name === "probe" ? "probe.js" : "assets/[name]-[hash].js") },
  };
  return buildIntoNewFolder({
    mode: "test",
    define: Object.fromEntries(settings),
    build: { rolldownOptions: probe ? withProbe : {} },
  });
}

/** Every path that is no file is one of the app's routes. */
function sendFile(folder: string, request: IncomingMessage, response: ServerResponse, probe = false): void {
  const asked = join(folder, new URL(request.url ?? "/", "http://app").pathname);
  const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, "index.html");
  response.writeHead(200, { "content-type": contentTypes[extname(file)] ?? "application/octet-stream" });
  const body = readFileSync(file);
  response.end(
    probe && extname(file) === ".html" ? String(body).replace("</head>", `${probeScript}$&`) : body,
  );
}
