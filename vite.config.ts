/*
 * Builds the Solid app with scripts and styles both held to Chrome 80.
 */
import { defineConfig } from "vite";
import solid from "vite-plugin-solid";
import { firstFiles } from "./scripts/first-files.ts";
import { shellBundle } from "./scripts/shell-bundle.ts";

/**
 * Lightning CSS keeps the major version above the low 16 bits, hence the shift; raise both targets
 * together.
 */
export default defineConfig({
  plugins: [solid(), shellBundle(), firstFiles()],
  css: { transformer: "lightningcss", lightningcss: { targets: { chrome: 80 << 16 } } },
  build: { target: "chrome80" },
});
