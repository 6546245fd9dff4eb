// A slow line waits for requests, not for bytes. Left alone, the bundler makes a file of every set of modules that
// some screens share: a hundred for a till's first paint, in waves, as each file asks for the next. This packs what
// is drawn first into a few, and has index.html ask for them at once.
import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";

type GetModule = Rolldown.PluginContext["getModuleInfo"];

/** What each page draws first, by its files. */
const drawnFirst = {
  page: ["main"],
  customerDisplay: ["app/start-customer-display", "kitchen/customer-display/page"],
  screen: [
    "app/start-app",
    "device/pairing/pairing-overlay",
    "device/remote/remote-view",
    "device/remote/remote-restart",
  ],
  till: ["till/screen/till-screen"],
  openTill: [
    "staff/sign-in/sign-in-gate",
    "staff/sign-in/operator-button",
    "staff/training/training-button",
    "staff/training/training-layers",
    "device/menu/device-menu",
    "kitchen/customer-display/customer-display-feed",
  ],
  kitchen: ["kitchen/display/kitchen-display", "backoffice/prepare/make-batch-form"],
};

/** Of these rooms, no other screen fetches what it does not draw. */
const tillAlone = /\/(till|backoffice|training)\//;

/** The files, and on which paths the page asks for each at once. Those that come first may not need a later one. */
const files = {
  start: /^/,
  "start-app": /^(?!.*\/customer-display)/,
  kitchen: /^\/(till\/?|kds|till\/kds)?$/,
  till: /^\/(till\/?)?$/,
  "open-till": undefined,
};

type FileName = keyof typeof files;
const fileNames: readonly FileName[] = ["start", "start-app", "kitchen", "till", "open-till"];

/** The modules behind those files, with only those of the model that somebody imports by name. */
function modulesBehind(names: readonly string[], root: string, getModule: GetModule): Set<string> {
  const model = `${root}/core/index.ts`;
  const modelOf = new Map<string, string>();
  for (const subject of getModule(model)?.importedIds ?? []) {
    for (const id of getModule(subject)?.importedIds ?? []) {
      for (const name of getModule(id)?.exports ?? []) modelOf.set(name, id);
    }
  }
  const imports = (id: string): string[] => {
    const { importedIds = [], code } = getModule(id) ?? {};
    if (!importedIds.includes(model)) return importedIds;
    const lists = [...(code ?? "").matchAll(/import \{([^}]*)\} from "#core"/g)].map(([, list = ""]) => list);
    const names = lists.join().split(",");
    const used = names.flatMap((name) => modelOf.get(name.trim().replace(/ as .*/, "")) ?? []);
    return [...importedIds.filter((each) => each !== model), ...used];
  };
  const found = new Set(names.map((name) => `${root}/apps/pos/src/${name}.tsx`));
  for (const id of found) if (!getModule(id)) throw new Error(`${id} is not in the build`);
  for (const id of found) for (const each of imports(id)) found.add(each);
  return found;
}

function fileOf(root: string, getModule: GetModule): (id: string) => FileName | undefined {
  const behind = (names: readonly string[]) => modulesBehind(names, root, getModule);
  const page = behind(drawnFirst.page);
  const customerDisplay = behind(drawnFirst.customerDisplay);
  const screen = behind(drawnFirst.screen);
  const till = behind(drawnFirst.till);
  const openTill = behind(drawnFirst.openTill);
  const kitchen = behind(drawnFirst.kitchen);
  return (id) => {
    // The bundler's own few begin with a null.
    if (page.has(id) || id.startsWith("\0")) return "start";
    if (!screen.has(id) && !till.has(id) && !openTill.has(id)) return undefined;
    if (customerDisplay.has(id)) return "start";
    if (screen.has(id) || !tillAlone.test(id)) return "start-app";
    if (kitchen.has(id)) return "kitchen";
    return till.has(id) ? "till" : "open-till";
  };
}

export function firstFiles(): Plugin {
  let root = "";
  let choose: ReturnType<typeof fileOf> | undefined;
  // Each takes along what its modules import, but for what an earlier one has.
  const groups = fileNames.map((file, place) => ({
    priority: fileNames.length - place,
    name(id: string, graph: { getModuleInfo: GetModule }) {
      choose ??= fileOf(root, (each) => graph.getModuleInfo(each));
      return choose(id) === file ? file : null;
    },
  }));
  return {
    name: "first-files",
    apply: "build",
    config: () => ({ build: { rolldownOptions: { output: { codeSplitting: { groups } } } } }),
    configResolved(resolved) {
      root = resolved.root;
    },
    buildStart() {
      choose = undefined;
    },
    transformIndexHtml: {
      order: "post",
      handler: (_html, { bundle = {} }) => preloads(Object.values(bundle)),
    },
  };
}

/** A page's path is known only in the browser. */
function preloads(bundle: (Rolldown.OutputChunk | Rolldown.OutputAsset)[]): HtmlTagDescriptor[] {
  const wanted = fileNames.flatMap((name) => {
    const path = files[name]?.source;
    const chunk = bundle.find((file) => file.type === "chunk" && file.name === name);
    if (chunk?.type !== "chunk") throw new Error(`The build has no file "${name}"`);
    return path ? [[path, chunk.fileName, ...chunk.imports, ...(chunk.viteMetadata?.importedCss ?? [])]] : [];
  });
  const script = `for (const [path, ...files] of ${JSON.stringify(wanted)}) {
  for (const file of new RegExp(path).test(location.pathname) ? files : []) {
    const link = document.createElement("link");
    link.rel = file.endsWith(".css") ? "preload" : "modulepreload";
    link.as = file.endsWith(".css") ? "style" : "script";
    link.crossOrigin = "";
    link.href = "/" + file;
    document.head.append(link);
  }
}`;
  return [{ tag: "script", children: script, injectTo: "head-prepend" }];
}
