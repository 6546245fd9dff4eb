// Every file of component tests loads its modules anew, one request each, and most of them are the model's. It comes
// as one file here: on a busy machine the requests cost more than the tests. A change to the model shows in the next
// run, not in one that watches.
import { fileURLToPath } from "node:url";
import { build, type Plugin } from "vite";

const root = fileURLToPath(new URL("../..", import.meta.url));
const folder = `${root}node_modules/.korvu-core`;
const entries: Record<string, string> = { "#core": "core", "#core/testing": "testing" };

let bundled: Promise<unknown> | undefined;

function bundleCore(): Promise<unknown> {
  return build({
    configFile: false,
    root,
    logLevel: "warn",
    publicDir: false,
    build: {
      outDir: folder,
      target: "esnext",
      minify: false,
      sourcemap: true,
      lib: {
        entry: { core: "core/index.ts", testing: "core/testing/index.ts" },
        formats: ["es"],
      },
    },
  });
}

export function coreInOneFile(): Plugin {
  return {
    name: "core-in-one-file",
    enforce: "pre",
    // The test runner makes two servers of one configuration.
    async configureServer() {
      bundled ??= bundleCore();
      await bundled;
    },
    resolveId: (id) => (id in entries ? `${folder}/${entries[id]}.js` : undefined),
  };
}
