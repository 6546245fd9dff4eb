// Installs what this machine lacks, so that `npm start` and `npm test` need no step before them.
// It runs before any package is there, which is why it is plain JavaScript.
import { spawnSync } from "node:child_process";
import { existsSync, statSync } from "node:fs";
import { findChromium } from "./chromium.js";

/** @param {string} command */
function run(command) {
  console.log(`> ${command}`);
  if (spawnSync(command, { shell: true, stdio: "inherit" }).status !== 0) process.exit(1);
}

function installPackages() {
  const installed = "node_modules/.package-lock.json";
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync("package-lock.json").mtimeMs) return;
  run("npm ci --include=dev --no-audit --no-fund");
}

function installChromium() {
  if (findChromium()) return;
  if (!existsSync("/usr/bin/apt-get")) {
    console.error("No Chromium found. Install one, or name it: CHROMIUM=/path/to/chromium npm test");
    process.exit(1);
  }
  const apt = `${process.getuid?.() === 0 ? "" : "sudo "}env DEBIAN_FRONTEND=noninteractive apt-get`;
  run(`${apt} update`);
  run(`${apt} install -y --no-install-recommends chromium-headless-shell fonts-noto-core`);
}

installPackages();
if (process.argv.includes("--chromium")) installChromium();
