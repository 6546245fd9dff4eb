// Runs before the first end-to-end file: all of them are served one of the same two builds.
import { rmSync } from "node:fs";
import { buildForStores, buildForTests } from "./built-app.ts";

export default async function buildOnce(): Promise<() => void> {
  const folders = await Promise.all([buildForTests({ probe: true }), buildForStores()]);
  [process.env.KORVU_TEST_BUILD, process.env.KORVU_PRODUCTION_BUILD] = folders;
  return () => {
    for (const folder of folders) rmSync(folder, { recursive: true });
  };
}
