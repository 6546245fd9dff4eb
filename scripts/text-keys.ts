// The keys of the till's language catalogues: every English text that shipped code passes to `translate`.
// They are read from the source, so a text must be a literal. `npm run texts` lists them by file, and
// `npm run texts -- --fill` gives the catalogues an empty entry for each that they lack.
import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath, pathToFileURL } from "node:url";
import { type ESTree, parseSync, Visitor } from "vite";

const root = new URL("../", import.meta.url);
const shippedFolders = ["apps/pos/src/", "core/"];
const notShipped = /\.test\.|\.d\.ts$|\btesting\//;
/** The module that defines them passes keys on, and is the only one that may. */
const lookUpModule = "core/i18n/translate.ts";
const lookUps = ["translate", "translatePrinted"];

interface TextKeys {
  keys: string[];
  /** Where a look-up is given something else than a literal, or is itself passed on, as "file:line". */
  unreadable: string[];
  /** Where one runs while its module loads, which may be before the language and the store's money are known. */
  early: string[];
}

export function textKeysIn(file: string, source: string): TextKeys {
  const keys: string[] = [];
  const understood = new Set<number>();
  const uses: number[] = [];
  const earlyCalls: number[] = [];
  let openFunctions = 0;
  const enter = () => openFunctions++;
  const leave = () => openFunctions--;
  new Visitor({
    FunctionDeclaration: enter,
    "FunctionDeclaration:exit": leave,
    FunctionExpression: enter,
    "FunctionExpression:exit": leave,
    ArrowFunctionExpression: enter,
    "ArrowFunctionExpression:exit": leave,
    ImportSpecifier({ imported, local }) {
      if (imported.start === local.start) understood.add(local.start);
    },
    CallExpression({ callee, arguments: [key] }) {
      const text = literalText(key);
      if (callee.type !== "Identifier" || !lookUps.includes(callee.name) || text === undefined) return;
      keys.push(text);
      understood.add(callee.start);
      if (openFunctions === 0) earlyCalls.push(callee.start);
    },
    Identifier({ name, start }) {
      if (lookUps.includes(name)) uses.push(start);
    },
  }).visit(parseSync(file, source).program);
  const places = (starts: number[]) => [
    ...new Set(starts.map((start) => `${file}:${source.slice(0, start).split("\n").length}`)),
  ];
  return {
    keys: [...new Set(keys)],
    unreadable: places(uses.filter((start) => !understood.has(start))),
    early: places(earlyCalls),
  };
}

function literalText(node: ESTree.Argument | undefined): string | undefined {
  if (node?.type === "Literal" && typeof node.value === "string") return node.value;
  if (node?.type !== "TemplateLiteral" || node.expressions.length > 0) return undefined;
  return node.quasis[0]?.value.cooked ?? undefined;
}

export function textKeysByFile(): Map<string, TextKeys> {
  const files = shippedFolders
    .flatMap((folder) =>
      readdirSync(new URL(folder, root), { recursive: true, encoding: "utf8" }).map((name) => folder + name),
    )
    .filter((file) => /\.tsx?$/.test(file) && !notShipped.test(file) && file !== lookUpModule)
    .sort();
  return new Map(files.map((file) => [file, textKeysIn(file, readFileSync(new URL(file, root), "utf8"))]));
}

/** An empty entry shows in English, and fails the catalogues' test until it is translated. */
async function addEmptyEntries(keys: readonly string[]): Promise<void> {
  const folder = fileURLToPath(new URL("apps/pos/src/i18n/", root));
  for (const name of readdirSync(folder).filter((name) => /^[a-z]{2}\.ts$/.test(name))) {
    const file = folder + name;
    const { default: texts }: { default: Record<string, string> } = await import(pathToFileURL(file).href);
    const missing = keys.filter((key) => !Object.hasOwn(texts, key));
    const entries = [...Object.entries(texts), ...missing.map((key) => [key, ""] as const)]
      .sort(([a], [b]) => (a < b ? -1 : 1))
      .map(([key, text]) => `${JSON.stringify(key)}: ${JSON.stringify(text)},`);
    const source = readFileSync(file, "utf8");
    writeFileSync(
      file,
      source.replace(/\{\n.*\n\};/s, () => ["{", ...entries, "};"].join("\n")),
    );
    console.log(`${name}: ${missing.length} to translate`);
  }
  execFileSync("npx", ["biome", "format", "--write", folder], { stdio: "inherit" });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const found = [...textKeysByFile()];
  if (process.argv.includes("--fill")) {
    await addEmptyEntries([...new Set(found.flatMap(([, { keys }]) => keys))]);
  } else {
    for (const [file, { keys }] of found) {
      if (keys.length > 0) console.log([file, ...keys.map((key) => JSON.stringify(key))].join("\n  "));
    }
  }
  const unreadable = found.flatMap((entry) => entry[1].unreadable);
  for (const place of unreadable) console.error(`${place}: translate takes a literal text`);
  if (unreadable.length > 0) process.exitCode = 1;
}
