import { defineConfig, type Plugin } from "vite";
import solid from "vite-plugin-solid";
import { shellBundle } from "./scripts/shell-bundle.ts";

/** Without a store agent the bare address only waits for one, so `npm start` names those that work alone. */
function demoAddresses(): Plugin {
  return {
    name: "korvu-demo-addresses",
    configureServer(server) {
      const printUrls = server.printUrls;
      server.printUrls = () => {
        printUrls();
        const origin = server.resolvedUrls?.local[0] ?? "/";
        server.config.logger.info(`\n  Till on the demo store:  ${origin}?mock=1`);
        server.config.logger.info(`  Its kitchen display:     ${origin}kds?mock=1\n`);
      };
    },
  };
}

export default defineConfig({
  plugins: [solid(), shellBundle(), demoAddresses()],
  css: { transformer: "lightningcss", lightningcss: { targets: { chrome: 80 << 16 } } },
  build: { target: "chrome80" },
  // On any other port the page would take its server for a store agent.
  server: { port: 5173, strictPort: true },
});
