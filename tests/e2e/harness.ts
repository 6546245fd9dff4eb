// What every run through the browser starts from. At the top of a file:
//
//   const app = useApp();
//
// then, in a test, `await app.open("/?mock=1")` or `await app.open(`/kds?agent=${(await app.agent()).port}`)`.
// After `await app.restaurant()`, every plain path opens on the whole demo restaurant.
// A test fails when one of its pages throws; its devices and agents end with it.
import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, expect } from "vitest";
import type { RestaurantOptions } from "../../demo/restaurant.ts";
import { type AgentOptions, StandInAgent } from "../../demo/store-agent.ts";
import { findChromium } from "../../scripts/chromium.js";
import { type AppOptions, type BuiltApp, serveBuiltApp } from "./built-app.ts";
import { type ServedRestaurant, serveRestaurant } from "./served-restaurant.ts";

export { testManagerPin } from "./built-app.ts";

export interface DeviceOptions {
  viewport?: { width: number; height: number };
  /** Allows `tap()`. */
  touch?: boolean;
  /** The store's when absent. */
  timezoneId?: string;
}

interface RunOptions extends AppOptions {
  browserArgs?: string[];
  /**
   * Pages fetch all that they may need, as they do in a store while nobody touches them. That costs more than opening
   * them, so it is for runs in which their server goes away, or whose subject it is.
   */
  fetchesAhead?: boolean;
}

export function useApp(options: RunOptions = {}) {
  let built: BuiltApp;
  let browser: Browser;
  const agents: StandInAgent[] = [];
  const restaurants: ServedRestaurant[] = [];
  const pageErrors: string[] = [];

  beforeAll(async () => {
    built = await serveBuiltApp(options);
    browser = await chromium.launch({ executablePath: findChromium(), args: options.browserArgs });
  });

  afterEach(async () => {
    await Promise.all(browser.contexts().map((device) => device.close()));
    for (const agent of agents.splice(0)) agent.goAway();
    for (const restaurant of restaurants.splice(0)) restaurant.close();
    expect(pageErrors.splice(0)).toEqual([]);
  });

  afterAll(async () => {
    await browser?.close();
    built?.stop();
  });

  /** A browser profile of its own: its pages share storage and broadcast channels, and nothing else does. */
  async function device({
    viewport = { width: 1280, height: 800 },
    touch,
    timezoneId = process.env.TZ,
  }: DeviceOptions = {}) {
    const context = await browser.newContext({
      baseURL: (restaurants.at(-1) ?? built).origin,
      viewport,
      hasTouch: touch,
      reducedMotion: "reduce",
      timezoneId,
    });
    if (!options.fetchesAhead) await context.addInitScript("window.requestIdleCallback = () => 0");
    context.setDefaultTimeout(30_000);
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

    /** Devices made from now on open their pages on it. */
    async restaurant(restaurantOptions?: RestaurantOptions): Promise<ServedRestaurant> {
      const restaurant = await serveRestaurant({ ...options, ...restaurantOptions });
      restaurants.push(restaurant);
      return restaurant;
    },

    /** For a test that makes a page fail on purpose. */
    takePageErrors: () => pageErrors.splice(0),
  };
}
