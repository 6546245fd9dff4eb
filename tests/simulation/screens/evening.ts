// One evening in the demo restaurant, decided by a seed. Every press is made by itself: whose errand goes on is the
// dice's to say. In the end a manager settles what is open and closes the day, and then the books must agree.
import { deepStrictEqual } from "node:assert/strict";
import type { Browser } from "playwright-core";
import { failureText } from "#core";
import { Dice } from "#core/testing";
import { addTill } from "../../../demo/further-till.ts";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import { counterPrinter } from "../../../demo/peers/printers.ts";
import { staff } from "../../../demo/store/staff.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import { type ServedRestaurant, serveRestaurant } from "../../e2e/served-restaurant.ts";
import { audit, cashInDrawer } from "./books.ts";
import { cashUp, closeDay, settleEveryOrder, takeOver } from "./closing.ts";
import { kitchenErrands, tillErrands } from "./errands.ts";
import { EveningClock } from "./evening-clock.ts";
import { type Errand, Hand } from "./hand.ts";
import { mishaps, weightyPress } from "./mishaps.ts";
import { NotOffered, type Press, Screen } from "./screen.ts";

const opening = new Date(2026, 2, 6, 18).getTime();
const pressesPerEvening = 60;
const mishapChance = 0.3;

/** What comes from guests with their phones and from the platforms, as typed into the demo's terminal. */
const visits = ["pay 3", "pay 5", "order ubereats", "order mrd"];
const visitChance = 0.06;

interface Till {
  agent: StandInAgent;
  terminal?: CardTerminal;
}

export interface EveningReport {
  /** Every press, in order. */
  presses: string[];
  /** How often each errand was run to its end, or given up. */
  tally: Record<string, number>;
}

export class EveningFailed extends Error {
  constructor(
    failure: unknown,
    readonly report: EveningReport,
  ) {
    super(failureText(failure), { cause: failure });
  }
}

class Evening {
  readonly report: EveningReport = { presses: [], tally: {} };

  /** While trading, things go wrong. */
  trading = true;

  async press(hand: Hand, wanted: Press): Promise<void> {
    const { screen, dice } = hand;
    const words = await screen.read(wanted);
    const mishap =
      this.trading && weightyPress.test(words) && dice.chance(mishapChance) ? dice.pick(mishaps) : undefined;
    this.report.presses.push([`${screen.name}: ${words}`, mishap?.name].filter(Boolean).join(", and "));
    const aftermath = mishap?.strike(screen);
    await screen.press(wanted);
    await aftermath?.();
    await screen.settle();
    if (!mishap) return;
    this.count(mishap.name);
    if (mishap.endsErrand) hand.errand = undefined;
  }

  async visit(restaurant: ServedRestaurant, line: string): Promise<void> {
    await restaurant.happen(line);
    this.report.presses.push(`outside: ${line}`);
    this.count(line);
  }

  count(what: string): void {
    this.report.tally[what] = (this.report.tally[what] ?? 0) + 1;
  }

  /** One press of the errand that this hand is on, or of the way back from the one before. */
  async goOn(hand: Hand): Promise<void> {
    const gate = await hand.gate();
    if (gate) return this.press(hand, gate);
    if (!hand.errand) {
      const back = await hand.wayBack();
      if (back) return this.press(hand, back);
      hand.setOut(hand.dice.pick(Object.keys(hand.errands)));
    }
    const { errand } = hand;
    if (!errand) return;
    try {
      const next = await errand.presses.next();
      if (!next.done) return await this.press(hand, next.value);
      this.count(errand.name);
    } catch (failure) {
      if (!(failure instanceof NotOffered)) throw failure;
      this.report.presses.push(`${failure.message}: gives up "${errand.name}"`);
      this.count(`${errand.name}: given up`);
    }
    hand.errand = undefined;
  }

  /** All of it at once. What the page does not offer then is a fault. */
  async carryOut(hand: Hand, ...errands: Errand[]): Promise<void> {
    for (const errand of errands) for await (const wanted of errand(hand)) await this.press(hand, wanted);
  }

  async finish(hand: Hand): Promise<void> {
    while (hand.errand) await this.goOn(hand);
    const next = async () => (await hand.gate()) ?? (await hand.wayBack());
    for (let press = await next(); press; press = await next()) await this.press(hand, press);
  }
}

export async function playEvening(
  browser: Browser,
  seed: number,
  presses = pressesPerEvening,
): Promise<EveningReport> {
  const dice = new Dice(seed);
  const clock = new EveningClock(opening);
  const restaurant = await serveRestaurant({ now: clock.now });
  const second = addTill(restaurant, { printers: [counterPrinter] });
  await second.agent.start();
  const pageErrors: string[] = [];

  async function screen(name: string, path: string, { agent, terminal }: Till): Promise<Screen> {
    const device = await browser.newContext({
      baseURL: restaurant.origin,
      viewport: { width: 1280, height: 800 },
      reducedMotion: "reduce",
      timezoneId: process.env.TZ,
    });
    device.on("weberror", (failure) => pageErrors.push(failure.error().stack || failure.error().message));
    device.on("console", (line) => {
      if (line.type() === "error" && line.text().startsWith("Drawing failed")) pageErrors.push(line.text());
    });
    await clock.rule(device);
    return new Screen(name, agent, path, device, clock, terminal);
  }

  const evening = new Evening();
  const screens = [
    await screen("till-1", "/", restaurant),
    await screen("till-2", `/?agent=${second.agent.port}`, second),
    await screen("kitchen", "/kds", { agent: restaurant.agent }),
  ] as const;
  const [first, other, kitchen] = screens;
  try {
    for (const each of screens) await each.open();
    const hands = [
      new Hand(first, staff.cashier, dice, tillErrands),
      new Hand(other, staff.casual, dice, tillErrands),
      new Hand(kitchen, staff.baker, dice, kitchenErrands),
    ];
    for (let count = 0; count < presses; count++) {
      if (dice.chance(visitChance)) await evening.visit(restaurant, dice.pick(visits));
      await evening.goOn(dice.pick(hands));
    }
    evening.trading = false;
    for (const hand of hands) await evening.finish(hand);
    const managerAt = (till: Screen) => new Hand(till, staff.manager, dice, {});
    const inDrawer =
      ({ agent }: Screen) =>
      () =>
        cashInDrawer(restaurant, agent.device);
    await evening.carryOut(managerAt(other), takeOver, cashUp(inDrawer(other)));
    await evening.carryOut(managerAt(first), takeOver, settleEveryOrder, cashUp(inDrawer(first)), closeDay);
    audit(restaurant, [restaurant.terminal, second.terminal]);
    deepStrictEqual(pageErrors, [], "A page failed");
    return evening.report;
  } catch (failure) {
    throw new EveningFailed(failure, evening.report);
  } finally {
    await Promise.all(screens.map((each) => each.switchOff()));
    restaurant.close();
  }
}
