// Runs before the first end-to-end file: all of them are served the same build.
import { rmSync } from "node:fs";
import { buildApp } from "./built-app.ts";

export default async function buildOnce(): Promise<() => void> {
  const folder = await buildApp({ probe: true });
  process.env.KORVU_TEST_BUILD = folder;
  return () => rmSync(folder, { recursive: true });
}
