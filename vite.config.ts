import { defineConfig } from "vite";
import solid from "vite-plugin-solid";

export default defineConfig({
  plugins: [solid()],
  css: { transformer: "lightningcss", lightningcss: { targets: { chrome: 80 << 16 } } },
  build: { target: "chrome80" },
});
