// What every run through the browser starts from. At the top of a file:
//
//   const app = useApp();
//
// then, in a test, `await app.open("/?mock=1")` or `await app.open(`/kds?agent=${(await app.agent()).port}`)`.
// A test fails when one of its pages throws; its devices and agents end with it.
import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect } from "vitest";
import { findChromium } from "../../scripts/chromium.js";
import { type AgentOptions, StandInAgent } from "../stand-ins/store-agent.ts";
import { type AppOptions, type BuiltApp, serveBuiltApp } from "./built-app.ts";

export { testManagerPin } from "./built-app.ts";

export interface DeviceOptions {
  viewport?: { width: number; height: number };
  /** Allows `tap()`. */
  touch?: boolean;
}

export function useApp(options: AppOptions & { browserArgs?: string[] } = {}) {
  let built: BuiltApp;
  let browser: Browser;
  const agents: StandInAgent[] = [];
  const pageErrors: string[] = [];

  beforeAll(async () => {
    built = await serveBuiltApp(options);
    browser = await chromium.launch({ executablePath: findChromium(), args: options.browserArgs });
  });

  afterEach(async () => {
    await Promise.all(browser.contexts().map((device) => device.close()));
    for (const agent of agents.splice(0)) agent.goAway();
    expect(pageErrors.splice(0)).toEqual([]);
  });

  afterAll(async () => {
    await browser?.close();
    built?.stop();
  });

  /** A browser profile of its own: its pages share storage and broadcast channels, and nothing else does. */
  async function device({ viewport = { width: 1280, height: 800 }, touch }: DeviceOptions = {}) {
    const context = await browser.newContext({
      baseURL: built.origin,
      viewport,
      hasTouch: touch,
      timezoneId: process.env.TZ,
    });
    context.setDefaultTimeout(15_000);
    context.on("weberror", (failure) => pageErrors.push(failure.error().stack || failure.error().message));
    // What an error boundary catches never reaches the window.
    context.on("console", (line) => {
      if (line.type() === "error" && line.text().startsWith("Drawing failed")) pageErrors.push(line.text());
    });
    return context;
  }

  return {
    built: () => built,
    device,

    /** Opens the path on the given device, else on a new one. */
    async open(path: string, on: BrowserContext | DeviceOptions = {}): Promise<Page> {
      const page = await ("newPage" in on ? on : await device(on)).newPage();
      await page.goto(path);
      return page;
    },

    async agent(agentOptions?: AgentOptions): Promise<StandInAgent> {
      const agent = await new StandInAgent(agentOptions).start();
      agents.push(agent);
      return agent;
    },

    /** For a test that makes a page fail on purpose. */
    takePageErrors: () => pageErrors.splice(0),
  };
}
