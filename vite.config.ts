import { defineConfig } from "vite";
import solid from "vite-plugin-solid";
import { shellBundle } from "./scripts/shell-bundle.ts";

export default defineConfig({
  plugins: [solid(), shellBundle()],
  css: { transformer: "lightningcss", lightningcss: { targets: { chrome: 80 << 16 } } },
  build: { target: "chrome80" },
});
