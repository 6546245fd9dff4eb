// A device of the restaurant with its page, as the hands in front of it use it: they press what lies on top, by its
// name, and look up once everything that the press set off has been answered.
import { setTimeout as sleep } from "node:timers/promises";
import type { BrowserContext, Locator, Page, WebSocket } from "playwright-core";
import { isRecord } from "#core";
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
/** When an answer counts as lost, in this machine's time. */
const lostAfterMs = 1500;
/** What is offered can be pressed at once, unless something lies over it. */
const quickly = { timeout: 5000 };

/** The page does not offer what somebody wanted to press. */
export class NotOffered extends Error {}

export class Screen {
  /** Requests and commands that have no answer yet. */
  private readonly awaited = new Set<unknown>();
  private opened: Page | undefined;

  constructor(
    readonly name: string,
    readonly agent: StandInAgent,
    private readonly path: string,
    private readonly device: BrowserContext,
    private readonly clock: EveningClock,
    readonly terminal?: CardTerminal,
  ) {}

  get page(): Page {
    if (!this.opened) throw new Error(`${this.name} is switched off`);
    return this.opened;
  }

  /** Also after the app was killed: whatever the page before had not stored is gone. */
  async open(): Promise<void> {
    await this.opened?.close();
    this.awaited.clear();
    const page = await this.device.newPage();
    this.opened = page;
    page.on("request", (request) => this.awaited.add(request));
    page.on("requestfinished", (request) => this.awaited.delete(request));
    page.on("requestfailed", (request) => this.awaited.delete(request));
    page.on("websocket", (socket) => this.watch(socket));
    await page.goto(this.path);
    await this.settle(1000);
  }

  async switchOff(): Promise<void> {
    await this.device.close();
  }

  async reload(): Promise<void> {
    this.awaited.clear();
    await this.page.reload();
    await this.settle(1000);
  }

  /** The sheet on top, else the whole page. */
  async front(): Promise<Page | Locator> {
    const sheets = this.page.locator("[role=dialog], [role=alertdialog]");
    return (await sheets.count()) > 0 ? sheets.last() : this.page;
  }

  async find(wanted: Press): Promise<Locator> {
    if (typeof wanted === "string" || wanted instanceof RegExp)
      return key(await this.front(), wanted).first();
    if ("pin" in wanted) return this.find(wanted.pin.charAt(0));
    if ("hold" in wanted) return wanted.hold.first();
    if (!("field" in wanted)) return wanted.first();
    if (typeof wanted.field !== "string") return wanted.field;
    const [front, named] = [await this.front(), { name: wanted.field, exact: true }];
    return front.getByRole("textbox", named).or(front.getByRole("combobox", named)).first();
  }

  async offers(wanted: Press): Promise<boolean> {
    const button = await this.find(wanted);
    return (await button.isVisible()) && (await button.isEnabled());
  }

  /** Waits until it is offered, and gives its name in the words of the page. */
  async read(wanted: Press): Promise<string> {
    const target = await this.waitFor(wanted);
    if (typeof wanted === "object" && "pin" in wanted) return "PIN";
    if (typeof wanted === "object" && "field" in wanted) return `Writes ${wanted.text}`;
    const words = (await target.getAttribute("aria-label")) ?? (await target.innerText());
    return words.replace(/\s+/g, " ").trim();
  }

  /** What it sets off is still to come. */
  async press(wanted: Press): Promise<void> {
    if (typeof wanted === "object" && "pin" in wanted)
      for (const digit of wanted.pin) await this.hit(await this.find(digit));
    else if (typeof wanted === "object" && "field" in wanted)
      await this.fillIn(await this.find(wanted), wanted.text);
    else await this.hit(await this.find(wanted), typeof wanted === "object" && "hold" in wanted);
  }

  private async fillIn(field: Locator, text: string): Promise<void> {
    const isList = await field.evaluate((entry) => entry instanceof HTMLSelectElement, undefined, quickly);
    if (isList) await field.selectOption({ label: text }, quickly);
    else await field.fill(text, quickly);
  }

  /** Straight at its middle: `click` waits for several frames, which would take most of an evening. */
  private async hit(target: Locator, held = false): Promise<void> {
    const { x, y, free } = await target.evaluate(
      (button) => {
        button.scrollIntoView({ block: "nearest", inline: "nearest" });
        const { left, top, width, height } = button.getBoundingClientRect();
        const [x, y] = [left + width / 2, top + height / 2];
        return { x, y, free: button.contains(document.elementFromPoint(x, y)) };
      },
      undefined,
      quickly,
    );
    if (!free) throw new NotOffered(`${this.name}: something lies over ${await target.innerText()}`);
    if (!held) return this.page.mouse.click(x, y);
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.clock.pass(holdMs);
    await this.page.mouse.up();
  }

  async waitFor(wanted: Press): Promise<Locator> {
    for (let waited = 0; waited < patienceMs; waited += 500) {
      if (await this.offers(wanted)) return this.find(wanted);
      await this.settle(500);
    }
    throw new NotOffered(`${this.name} does not offer ${describe(wanted)}`);
  }

  async settle(ms = restMs): Promise<void> {
    await this.answered();
    await this.clock.pass(ms);
    await this.answered();
  }

  /** For when nothing can be answered. */
  async passUnanswered(ms: number): Promise<void> {
    await sleep(2);
    await this.clock.pass(ms);
  }

  async answered(): Promise<void> {
    // What a press sets off leaves the page a moment later.
    await sleep(2);
    for (let waited = 0; this.awaited.size > 0 && waited < lostAfterMs; waited += 2) await sleep(2);
    this.awaited.clear();
  }

  private watch(socket: WebSocket): void {
    const ridOf = (payload: string | Buffer, type: string) => {
      if (!String(payload.slice(0, 40)).includes(`"${type}"`)) return undefined;
      const message: unknown = JSON.parse(String(payload));
      return isRecord(message) && message.t === type ? message.rid : undefined;
    };
    socket.on("framesent", ({ payload }) => {
      const rid = ridOf(payload, "cmd");
      if (rid) this.awaited.add(rid);
    });
    socket.on("framereceived", ({ payload }) => this.awaited.delete(ridOf(payload, "ack")));
    socket.on("close", () => this.awaited.clear());
  }
}

function describe(wanted: Press): string {
  if (typeof wanted !== "object") return String(wanted);
  if ("pin" in wanted) return "a keypad";
  if ("hold" in wanted) return String(wanted.hold);
  return "field" in wanted ? `a field for ${wanted.text}` : String(wanted);
}
