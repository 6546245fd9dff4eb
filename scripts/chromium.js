// Finds the Chromium that tests and benchmarks drive: the one named by CHROMIUM, else the first on the PATH.
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

// The headless shell goes first: it is the same engine, and starts a page in little over half the time.
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];

export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((path) => existsSync(path));
}
