// The native shell must have run before any module does, and only a classic script can. So it is bundled by
// itself, with its style: answered by the dev server, emitted into the build. Most pages only load the first script.
import { build, type Plugin, type ResolvedConfig } from "vite";

const name = "korvu-shell";
const folder = "apps/pos/src/shell/";
/** The scripts and their entries. */
const scripts = { [name]: "main", [`${name}-host`]: "host" };
/**
 * The files that the dev server answers for: `korvu-shell.js`, `korvu-shell-host.js` and
 * `korvu-shell.css`. A request for any other name is passed on.
 */
const contentTypes = new Map([
  ...Object.keys(scripts).map((script) => [`${script}.js`, "text/javascript; charset=utf-8"] as const),
  [`${name}.css`, "text/css; charset=utf-8"],
]);

type Files = Map<string, string | Uint8Array>;

/**
 * Builds the scripts side by side and merges their files by name. Should two builds give a file of
 * the same name, the later entry in `scripts` wins.
 */
async function bundleShell(app: ResolvedConfig): Promise<Files> {
  const bundles = await Promise.all(
    Object.entries(scripts).map(([script, entry]) => bundleScript(app, script, entry)),
  );
  return new Map(bundles.flat());
}

/**
 * A Vite build inside the app's own. It reads no config file, so what must match the app, such as
 * `define`, the target and the CSS settings, is handed over from its resolved config.
 */
async function bundleScript(app: ResolvedConfig, script: string, entry: string) {
  const results = await build({
    configFile: false,
    root: app.root,
    mode: app.mode,
    define: app.define,
    logLevel: "warn",
    publicDir: false,
    css: { transformer: app.css.transformer, lightningcss: app.css.lightningcss },
    build: {
      write: false,
      target: app.build.target,
      minify: app.isProduction,
      lib: {
        entry: `${folder}${entry}.ts`,
        formats: ["iife"],
        name: "korvuShell",
        fileName: () => `${script}.js`,
        cssFileName: name,
      },
    },
  });
  // `build` may give one result, several or a watcher, and a watcher has no `output`.
  const files = [results].flat().flatMap((result) => ("output" in result ? result.output : []));
  return files.map((file) => [file.fileName, file.type === "chunk" ? file.code : file.source] as const);
}

export function shellBundle(): Plugin {
  let config: ResolvedConfig;
  return {
    name,
    configResolved(resolved) {
      config = resolved;
    },
    configureServer(server) {
      // A promise rather than its result, so that requests that come in during a build share it.
      // Any watched change drops it, a failed one included, but only a change in the shell's
      // folder reloads the page.
      let bundle: Promise<Files> | undefined;
      server.watcher.on("all", (_change, file) => {
        bundle = undefined;
        if (file.includes(folder)) server.ws.send({ type: "full-reload" });
      });
      server.middlewares.use((request, response, next) => {
        const file = request.url?.slice(1) ?? "";
        const contentType = contentTypes.get(file);
        if (!contentType) return next();
        bundle ??= bundleShell(config);
        bundle.then((files) => response.setHeader("content-type", contentType).end(files.get(file)), next);
      });
    },
    async generateBundle() {
      for (const [fileName, source] of await bundleShell(config))
        this.emitFile({ type: "asset", fileName, source });
    },
  };
}
