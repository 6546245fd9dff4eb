// Three kinds of test, told apart by name: `.test.ts` runs in Node, `.test.tsx` in Chromium,
// and `tests/e2e` drives the built app from outside.
import { playwright } from "@vitest/browser-playwright";
import solid from "vite-plugin-solid";
import { defineConfig } from "vitest/config";
import { findChromium } from "./scripts/chromium.js";
import { coreInOneFile } from "./tests/component/core-in-one-file.ts";

// Not the store's zone, so that device time and store time cannot be mixed up unseen.
const timezoneId = "America/Los_Angeles";
process.env.TZ = timezoneId;

// Limits are only there to end a test that hangs: on a busy machine everything takes several times as long.
const patience = { testTimeout: 60_000, hookTimeout: 60_000, expect: { poll: { timeout: 20_000 } } };

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: "node",
          include: ["{core,apps,demo,scripts,tests}/**/*.test.ts"],
          // Loading the model anew for each file would cost more than all of its tests. So a test that changes what
          // a module keeps (the language, the region) puts it back.
          isolate: false,
          unstubGlobals: true,
          setupFiles: "tests/node-setup.ts",
          testTimeout: 180_000,
        },
      },
      {
        plugins: [solid(), coreInOneFile()],
        // Found only when a test asks for it, it would reload the page under the running tests.
        optimizeDeps: { include: ["uqr"] },
        test: {
          name: "browser",
          include: ["apps/**/*.test.tsx"],
          setupFiles: "tests/browser-setup.ts",
          ...patience,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 1280, height: 800 },
            provider: playwright({
              launchOptions: { executablePath: findChromium() },
              contextOptions: { timezoneId },
            }),
            instances: [{ browser: "chromium" }],
          },
        },
      },
      {
        test: {
          name: "e2e",
          include: ["tests/e2e/**/*.e2e.ts"],
          globalSetup: "tests/e2e/build-once.ts",
          ...patience,
          testTimeout: 180_000,
        },
      },
    ],
  },
});
