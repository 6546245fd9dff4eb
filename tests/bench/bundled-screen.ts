// In Node the screen framework resolves to a build without reactivity, so this bundles the screen as for a page.
import { fileURLToPath } from "node:url";
import { build } from "vite";

export async function bundledScreen(): Promise<typeof import("./mirror-screen.ts")> {
  const entry = fileURLToPath(new URL("mirror-screen.ts", import.meta.url));
  const built = await build({
    configFile: false,
    logLevel: "error",
    build: { write: false, lib: { entry, formats: ["es"] } },
  });
  const [bundle] = [built].flat();
  if (!bundle || !("output" in bundle)) throw new Error("Nothing was bundled");
  return import(`data:text/javascript;base64,${Buffer.from(bundle.output[0].code).toString("base64")}`);
}
