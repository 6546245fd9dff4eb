// A device of the restaurant with its page, as the hands in front of it use it: they press what lies on top, by its
// name, and look up once everything that the press set off has been answered.
import type { BrowserContext, Locator, Page } from "playwright-core";
import type { DerivedOrder } from "#core";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import { key } from "../../e2e/cashier.ts";
import type { EveningClock } from "./evening-clock.ts";

/**
 * A button, by its name or found already; one that is held down; digits on the keypad that lies on top; or what is
 * written into a field, or picked from its list.
 */
export type Press =
  string | RegExp | Locator | { hold: Locator } | { pin: string } | { field: string | Locator; text: string };

/** Longer than buttons rest after any press. */
const restMs = 350;
/** From here on a button counts as held. */
const holdMs = 700;
/** How long somebody stands before a button that does not come, in the evening's time. */
const patienceMs = 20_000;
/** What is offered can be pressed at once, unless something lies over it. */
const quickly = { timeout: 5000 };

const sheet = "[role=dialog], [role=alertdialog]";

interface Sight {
  /** Its name, as the page has it. */
  words: string;
  /** Its middle. */
  x: number;
  y: number;
  /** Nothing lies over it. */
  isFree: boolean;
}

interface Found {
  /** In those of the page. */
  words: string;
  /** What it sets off is still to come. */
  press(): Promise<void>;
  /** In the same place, whatever lies there by now. */
  tapAgain?(): Promise<void>;
}

/** The page does not offer what somebody wanted to press. */
export class NotOffered extends Error {}

export class Screen {
  private opened: Page | undefined;

  constructor(
    readonly name: string,
    readonly agent: StandInAgent,
    private readonly path: string,
    private readonly device: BrowserContext,
    readonly clock: EveningClock,
    readonly terminal?: CardTerminal,
    /** By how much the device's own clock is ahead. */
    private readonly aheadMs = 0,
  ) {}

  get page(): Page {
    if (!this.opened) throw new Error(`${this.name} is switched off`);
    return this.opened;
  }

  /** Also after the app was killed: whatever the page before had not stored is gone. */
  async open(): Promise<void> {
    await this.opened?.close();
    const page = await this.device.newPage();
    await this.load(page, () => page.goto(this.path));
  }

  async switchOff(): Promise<void> {
    await this.device.close();
  }

  reload(): Promise<void> {
    const { page } = this;
    return this.load(page, () => page.reload());
  }

  private async load(page: Page, load: () => Promise<unknown>): Promise<void> {
    this.opened = undefined;
    const start = { time: this.clock.now(), aheadMs: this.aheadMs };
    await this.device.addInitScript(({ time, aheadMs }) => window.evening.startAt(time, aheadMs), start);
    await load();
    this.opened = page;
    await this.settle(1000);
  }

  /** The sheet on top, else the whole page. */
  async front(): Promise<Page | Locator> {
    const sheets = this.page.locator(sheet);
    const place = await sheets.evaluateAll((open) =>
      open.indexOf(window.evening.topSheet() ?? document.body),
    );
    return place < 0 ? this.page : sheets.nth(place);
  }

  async isCovered(): Promise<boolean> {
    return (await this.page.locator(sheet).count()) > 0;
  }

  /** The titles of all that lies over the page, from the bottom up. */
  sheets(): Promise<string[]> {
    return this.page.locator(sheet).evaluateAll((open) =>
      open.map((each) => {
        const heading = document.getElementById(each.getAttribute("aria-labelledby") ?? "");
        return each.ariaLabel ?? heading?.textContent ?? "";
      }),
    );
  }

  /** The title of the sheet in which an order is being paid. */
  async bill(): Promise<string | undefined> {
    return (await this.sheets()).find((title) => /^Pay order #/.test(title));
  }

  /** The order that such a title names, as any of the agents knows it. */
  orderIn(title: string): DerivedOrder | undefined {
    const orders = this.clock.agents.flatMap(({ store }) => Object.values(store.state().orders));
    return orders.find(({ number }) => number === digitsOf(title));
  }

  /** Also what rests under the finger, as that looks the same. */
  async offers(wanted: Press): Promise<boolean> {
    return (await this.see(wanted, ":disabled, [aria-disabled=true]:not([data-rest])")) !== undefined;
  }

  /** Waits until it is offered. */
  async find(wanted: Press): Promise<Found> {
    for (let waited = 0; waited < patienceMs; waited += 500) {
      const sights = await Promise.all(keysOf(wanted).map((each) => this.see(each)));
      if (sights.every((sight) => sight !== undefined)) return this.found(wanted, sights);
      await this.settle(500);
    }
    const [top] = (await this.sheets()).slice(-1);
    throw new NotOffered(`${this.name} does not offer ${describe(wanted)}${top ? `, but "${top}"` : ""}`);
  }

  private found(wanted: Press, sights: Sight[]): Found {
    if (isField(wanted)) {
      const { field, text } = wanted;
      const words = `Writes ${text}${typeof field === "string" ? ` as "${field}"` : ""}`;
      return { words, press: () => this.write(field, text) };
    }
    const tap = ({ x, y }: Sight) => this.page.mouse.click(x, y);
    const [last] = isHold(wanted) ? [] : sights.slice(-1);
    return {
      words: isPin(wanted) ? "PIN" : sights.map(({ words }) => words).join(),
      press: async () => {
        const covered = sights.find(({ isFree }) => !isFree);
        if (covered) throw new NotOffered(`${this.name}: something lies over ${covered.words}`);
        // Straight at its middle: a locator's `click` waits for several frames, which would take most of an evening.
        if (isHold(wanted)) for (const sight of sights) await this.hold(sight);
        else await Promise.all(sights.map(tap));
      },
      tapAgain: last && (() => tap(last)),
    };
  }

  private async write(field: string | Locator, text: string): Promise<void> {
    const target = namedField(await this.front(), field).first();
    const isList = await target.evaluate((entry) => entry instanceof HTMLSelectElement, undefined, quickly);
    if (isList) await target.selectOption({ label: text }, quickly);
    else await target.fill(text, quickly);
  }

  private async hold({ x, y }: Sight): Promise<void> {
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.clock.pass(holdMs);
    await this.page.mouse.up();
  }

  /** All with such a name, also behind the sheet on top. */
  private targets(wanted: Press): Locator {
    if (isPin(wanted)) return this.targets(wanted.pin.charAt(0));
    if (isField(wanted)) return namedField(this.page, wanted.field);
    if (isHold(wanted)) return wanted.hold;
    return typeof wanted === "string" || wanted instanceof RegExp ? key(this.page, wanted) : wanted;
  }

  /**
   * The first that can be pressed: a button that rests after quick taps would rest for ever if it was pressed on and on.
   * In one question to the page, as each takes its time on a busy machine.
   */
  private see(wanted: Press, inert = ":disabled, [aria-disabled=true]"): Promise<Sight | undefined> {
    return this.targets(wanted).evaluateAll((found, inert) => {
      const front = window.evening.topSheet() ?? document.body;
      const target = found.find(
        (each) => front.contains(each) && each.checkVisibility() && !each.matches(inert),
      );
      if (!(target instanceof HTMLElement)) return undefined;
      target.scrollIntoView({ block: "nearest", inline: "nearest" });
      const { left, top, width, height } = target.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      // biome-ignore lint/performance/useDomNodeTextContent: in the words of the screen, with spaces between its lines
      const words = (target.ariaLabel ?? target.innerText).replace(/\s+/g, " ").trim();
      return { words, x, y, isFree: target.contains(document.elementFromPoint(x, y)) };
    }, inert);
  }

  /** All that the press has set off is done, and no time has passed. */
  async answered(): Promise<void> {
    await this.opened?.evaluate((deaf) => window.evening.quiet(deaf), this.clock.deafPorts());
  }

  /** Whether the last tap fell on what had just slid under the finger. */
  async hasRefused(): Promise<boolean> {
    return (await this.page.locator("[data-rest-told]").count()) > 0;
  }

  /** Everybody sees what the press has set off, and buttons can be pressed again. */
  async settle(ms = restMs): Promise<void> {
    await this.answered();
    await this.clock.pass(ms);
  }

  /** For the clock. */
  async pass(until: number): Promise<void> {
    const passing = { until, deaf: this.clock.deafPorts() };
    await this.opened?.evaluate(({ until, deaf }) => window.evening.pass(until, deaf), passing);
  }
}

export const digitsOf = (words: string) => Number(words.replace(/\D/g, ""));

const isPin = (wanted: Press) => typeof wanted === "object" && "pin" in wanted;
const isField = (wanted: Press) => typeof wanted === "object" && "field" in wanted;
const isHold = (wanted: Press) => typeof wanted === "object" && "hold" in wanted;

function namedField(within: Page | Locator, field: string | Locator): Locator {
  if (typeof field !== "string") return field;
  const named = { name: field, exact: true };
  return within.getByRole("textbox", named).or(within.getByRole("combobox", named));
}

/** What has to be hit one after another. */
const keysOf = (wanted: Press): Press[] => (isPin(wanted) ? [...wanted.pin] : [wanted]);

function describe(wanted: Press): string {
  if (isHold(wanted)) return String(wanted.hold);
  return isPin(wanted) || isField(wanted) ? JSON.stringify(wanted) : String(wanted);
}
