// One evening in the demo restaurant, decided by a seed. Every press is made by itself: whose errand goes on is the
// dice's to say. In the end a manager settles what is open and closes the day, and then the books must agree.
import { deepStrictEqual, ok } from "node:assert/strict";
import type { Browser, ViewportSize } from "playwright-core";
import { failureText, isWaiting, minuteMs, sumBy } from "#core";
import { Dice } from "#core/testing";
import { addTill } from "../../../demo/further-till.ts";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import { counterPrinter } from "../../../demo/peers/printers.ts";
import { staff } from "../../../demo/store/staff.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import { serveRestaurant } from "../../e2e/served-restaurant.ts";
import { checkAgreement, checkCutLog } from "./agreement.ts";
import { enterWastage, recordWastage } from "./back-office-errands.ts";
import { audit, checkGuests } from "./books.ts";
import {
  cashUp,
  closeDay,
  leaveDrawer,
  nextDay,
  settleCards,
  settleEveryOrder,
  stepBack,
  takeOver,
} from "./closing.ts";
import { kitchenErrands, practice, tillErrands } from "./errands.ts";
import { EveningClock } from "./evening-clock.ts";
import { knowAgents, ruleTimeAndChance } from "./evening-page.ts";
import { type Errand, Hand } from "./hand.ts";
import { happenings, mishaps, recordingPresses, type Scene, weightyPresses } from "./mishaps.ts";
import { countTakenAway } from "./records.ts";
import { NotOffered, type Press, Screen } from "./screen.ts";
import { logOfItsOwn } from "./store-network.ts";

const turnsPerEvening = 100;
const mishapChance = 0.3;
const recordingMishapChance = 0.6;
const happeningChance = 0.1;
const errandShare = 0.3;
const secondTapChance = 0.1;
/** Who knows the till taps four times a second, and again in the same place when nothing seems to happen. */
const pressGapMs = [200, 500] as const;
const secondTapMs = [100, 900] as const;
/** Long enough for a late card, for an agent's return, and for the tills to go home to their own. */
const lastGuestsMs = 50_000;

const longestAnswerMs = 15_000;

/** What somebody may need to end their errand and to get back to the screen itself. */
const mostPressesLeft = 80;
/** Four times what an evening takes. */
const mostPresses = 600;

/** By how much a tablet's clock may be off. */
const clocksAheadMs = [0, 0, 7 * minuteMs, -7 * minuteMs];

const desktop = { width: 1280, height: 800 };
const phone = { width: 390, height: 844 };

const atSix = new Date(2026, 2, 6, 18).getTime();
const justBeforeMidnight = new Date(2026, 2, 6, 23, 59, 30).getTime();

/** Each turn has dice of its own, so one that is left out changes nothing in the others. */
export interface Turn {
  seed: number;
  /** Nothing goes wrong. */
  calm?: true;
}

export interface EveningPlan {
  seed: number;
  opening: number;
  /** The second till's and the kitchen's. */
  clocksAheadMs: readonly [number, number];
  /** The second till is a waiter's phone. */
  onPhone: boolean;
  turns: readonly Turn[];
}

export function planEvening(seed: number): EveningPlan {
  const dice = Dice.ofSeed(seed);
  return {
    seed,
    opening: dice.chance(0.15) ? justBeforeMidnight : atSix,
    clocksAheadMs: [dice.pick(clocksAheadMs), dice.pick(clocksAheadMs)],
    onPhone: dice.chance(0.3),
    turns: Array.from({ length: turnsPerEvening }, () => ({ seed: dice.below(2 ** 32) ^ 0x5bd1e995 })),
  };
}

class TurnDice extends Dice {
  private turn = new Dice(0);

  begin({ seed }: Turn): void {
    this.turn = new Dice(seed);
  }

  override below(limit: number): number {
    return this.turn.below(limit);
  }
}

/** People do a few things again and again in one evening, so that those meet each other more often. */
function fewOf(errands: Record<string, Errand>, seed: number): Record<string, Errand> {
  const dice = Dice.ofSeed(seed);
  const few = Object.entries(errands).filter(() => dice.chance(errandShare));
  return few.length > 0 ? Object.fromEntries(few) : errands;
}

const acceptOffer = /^Accept · ready/;

interface Device {
  agent: StandInAgent;
  terminal?: CardTerminal;
  /** How far its clock is ahead. */
  aheadMs?: number;
  viewport?: ViewportSize;
}

export interface EveningReport {
  /** Every press, in order. */
  presses: string[];
  /** How often each errand was run to its end or given up, each of the weighty buttons pressed, and each event recorded. */
  tally: Record<string, number>;
}

const pressed = (button: RegExp) => `pressed: ${button.source}`;

/** What never happens shows as 0. */
const startTally = Object.fromEntries(
  [
    ...Object.keys({ ...tillErrands, ...kitchenErrands, ...happenings }),
    ...mishaps.map(({ name }) => name),
    ...weightyPresses.map(pressed),
  ].map((what) => [what, 0]),
);

const lastPresses = 12;

export class EveningFailed extends Error {
  /** The same for all evenings that fail in this way. */
  readonly kind: string;

  constructor(
    failure: unknown,
    { seed }: EveningPlan,
    readonly report: EveningReport,
  ) {
    const text = failureText(failure);
    super([`Seed ${seed}: ${text}`, ...report.presses.slice(-lastPresses)].join("\n  "), { cause: failure });
    this.kind = text.replace(/\d+/g, "");
  }
}

class Evening {
  readonly report: EveningReport = { presses: [], tally: { ...startTally } };

  /** Nothing goes wrong. */
  calm = false;

  /** The orders of which a till has said that they are paid, with what each came to. */
  readonly saidPaid = new Map<string, number>();

  async press(hand: Hand, wanted: Press): Promise<void> {
    const { screen, dice } = hand;
    if (this.report.presses.length > mostPresses) throw new Error(`${screen.name}: the evening does not end`);
    await this.pressAgainIfLost(hand, wanted);
    const tapsTwice = !this.calm && dice.chance(secondTapChance);
    // Were the first tap lost to a rest, the second would be the one that counts.
    if (tapsTwice) await screen.settle();
    const { words, press, tapAgain } = await screen.find(wanted);
    hand.before = wanted;
    const weighty = weightyPresses.find((name) => name.test(words));
    if (weighty) this.count(pressed(weighty));
    const records = weighty !== undefined && recordingPresses.includes(weighty);
    const bill = records ? await screen.bill() : undefined;
    const chance = records ? recordingMishapChance : mishapChance;
    const goesWrong = weighty && dice.chance(chance) && !this.calm;
    const possible = mishaps.filter(({ at }) => !at || at.test(words));
    const mishap = goesWrong ? dice.pickIfAny(possible) : undefined;
    this.report.presses.push([`${screen.name}: ${words}`, mishap?.name].filter(Boolean).join(", and "));
    const again = async () => {
      if (await screen.offers(wanted)) await this.repeat(screen, wanted);
    };
    const aftermath = mishap?.strike(screen, again);
    try {
      await press();
      if (tapAgain && tapsTwice && !(await screen.hasRefused())) await this.strayTap(hand, tapAgain);
    } finally {
      await aftermath?.();
    }
    await screen.settle(this.calm ? undefined : dice.between(...pressGapMs));
    const isPaid = bill && !mishap?.endsErrand && !(await screen.bill());
    const order = isPaid && hand.errand?.name !== practice ? screen.orderIn(bill) : undefined;
    if (order) this.saidPaid.set(order.id, order.total);
    if (!mishap) return;
    this.count(mishap.name);
    if (mishap.endsErrand) hand.errand = undefined;
  }

  /** Buttons rest after each other. Whoever sees that nothing came of their last press makes it again. */
  private async pressAgainIfLost({ screen, before }: Hand, wanted: Press): Promise<void> {
    if (this.calm || !before || (await screen.offers(wanted)) || !(await screen.offers(before))) return;
    await this.repeat(screen, before);
    await screen.settle();
  }

  /** Nothing more goes wrong with it. */
  private repeat(screen: Screen, wanted: Press): Promise<boolean> {
    return this.ifOffered(async () => (await screen.find(wanted)).press());
  }

  /** It was meant for what lay there before, so it takes nothing away. */
  private async strayTap({ screen, dice }: Hand, tap: () => Promise<void>): Promise<void> {
    this.report.presses.push(`${screen.name}: taps again`);
    this.count("taps again");
    await screen.settle(dice.between(...secondTapMs));
    const before = countTakenAway(screen.agent);
    await tap();
    await screen.settle(0);
    deepStrictEqual(countTakenAway(screen.agent), before, `${screen.name}: a second tap took something away`);
  }

  async happen(scene: Scene): Promise<void> {
    const name = scene.dice.pick(Object.keys(happenings));
    this.report.presses.push(`beside it: ${name}`);
    await happenings[name]?.(scene);
    await scene.clock.pass(0);
    this.count(name);
  }

  count(what: string): void {
    this.report.tally[what] = (this.report.tally[what] ?? 0) + 1;
  }

  /** What lies over whatever somebody is doing. */
  private async comesFirst(hand: Hand): Promise<Press | undefined> {
    if (!(await hand.screen.isCovered())) return undefined;
    return (await hand.offers(acceptOffer)) ? acceptOffer : hand.gate();
  }

  /** Towards the screen itself. A sheet that waits for its answer has no way out until then. */
  private async wayOut(hand: Hand): Promise<Press | undefined> {
    for (let waited = 0; ; waited += 500) {
      const first = await this.comesFirst(hand);
      if (first) return first;
      try {
        return await hand.wayBack();
      } catch (failure) {
        if (waited >= longestAnswerMs) throw failure;
        await hand.screen.settle(500);
      }
    }
  }

  /** On a phone, the order and the menu take turns. */
  private async turnTo(hand: Hand, wanted: Press): Promise<void> {
    for (const side of [/^View order/, "Menu"])
      if (!(await hand.offers(wanted)) && (await hand.offers(side))) await this.pressIfOffered(hand, side);
  }

  /** One press of the errand that this hand is on, or of the way back from the one before. */
  async goOn(hand: Hand): Promise<void> {
    const next = await (hand.errand ? this.comesFirst(hand) : this.wayOut(hand));
    if (next) {
      await this.pressIfOffered(hand, next);
      return;
    }
    hand.errand ??= hand.nextErrand();
    const { errand } = hand;
    const step = await errand.presses.next();
    if (!step.done) await this.turnTo(hand, step.value);
    if (step.done) this.count(errand.name);
    else if (await this.pressIfOffered(hand, step.value)) return;
    else this.count(`${errand.name}: given up`);
    hand.errand = undefined;
  }

  private pressIfOffered(hand: Hand, wanted: Press): Promise<boolean> {
    return this.ifOffered(() => this.press(hand, wanted));
  }

  /** Something may have come over it in that very moment. */
  private async ifOffered(press: () => Promise<void>): Promise<boolean> {
    try {
      await press();
      return true;
    } catch (failure) {
      if (!(failure instanceof NotOffered)) throw failure;
      this.report.presses.push(failure.message);
      return false;
    }
  }

  /** All of it at once. What the page does not offer then is a fault. */
  async carryOut(hand: Hand, ...errands: Errand[]): Promise<void> {
    for (const errand of errands) {
      for await (const wanted of errand(hand)) {
        // A drawer that was counted from afar asks for its float, and a platform may offer an order.
        const first = (await hand.offers(wanted)) ? undefined : await this.comesFirst(hand);
        if (first) await this.press(hand, first);
        await this.turnTo(hand, wanted);
        await this.press(hand, wanted);
      }
    }
  }

  async finish(hand: Hand): Promise<void> {
    for (let left = mostPressesLeft; left > 0; left--) {
      if (hand.errand) {
        await this.goOn(hand);
        continue;
      }
      const next = await this.wayOut(hand);
      if (!next) return;
      await this.pressIfOffered(hand, next);
    }
    throw new Error(`${hand.screen.name}: there is always something left to do`);
  }
}

export async function playEvening(browser: Browser, plan: EveningPlan): Promise<EveningReport> {
  const { seed, opening, clocksAheadMs, onPhone, turns } = plan;
  const dice = new TurnDice(seed);
  const clock = new EveningClock(opening);
  const restaurant = await serveRestaurant({ now: clock.now, after: clock.after });
  const [tillAheadMs, kitchenAheadMs] = clocksAheadMs;
  async function furtherTill(tillIndex: number, aheadMs = 0) {
    const premises = { ...restaurant, store: logOfItsOwn(restaurant), now: () => clock.now() + aheadMs };
    const till = addTill(premises, { printers: [counterPrinter] });
    till.agent.model.tillIndex = tillIndex;
    await till.agent.start();
    return till;
  }
  const second = await furtherTill(2, tillAheadMs);
  // Nobody stands at the third, but its agent answers whoever has lost their own.
  const third = await furtherTill(3);
  for (const { agent } of [restaurant, second, third]) clock.follow(agent);
  const pageErrors: string[] = [];

  async function screen(name: string, path: string, device: Device): Promise<Screen> {
    const { agent, terminal, aheadMs, viewport = desktop } = device;
    const context = await browser.newContext({
      baseURL: restaurant.origin,
      viewport,
      reducedMotion: "reduce",
      timezoneId: process.env.TZ,
    });
    context.on("weberror", (failure) => pageErrors.push(failure.error().stack || failure.error().message));
    context.on("console", (line) => {
      if (line.type() === "error" && line.text().startsWith("Drawing failed")) pageErrors.push(line.text());
    });
    await ruleTimeAndChance(context, seed + clock.screens.length);
    const own = clock.agents.indexOf(agent);
    const agents = [...clock.agents.slice(own), ...clock.agents.slice(0, own)];
    if (terminal)
      await knowAgents(
        context,
        agents.map(({ port }) => port),
      );
    const made = new Screen(name, agent, path, context, clock, terminal, aheadMs);
    clock.screens.push(made);
    return made;
  }

  const evening = new Evening();
  const screens = [
    await screen("till-1", "/", restaurant),
    await screen("till-2", "/", { ...second, aheadMs: tillAheadMs, viewport: onPhone ? phone : desktop }),
    await screen("kitchen", `/kds?agent=${restaurant.agent.port}`, {
      agent: restaurant.agent,
      aheadMs: kitchenAheadMs,
    }),
  ] as const;
  const [first, other, kitchen] = screens;
  const recordedBefore = restaurant.store.log.length;
  try {
    for (const each of screens) await each.open();
    const errands = fewOf(tillErrands, seed);
    const sellers = [
      new Hand(first, staff.cashier, dice, errands),
      new Hand(other, staff.casual, dice, errands),
    ];
    const hands = [...sellers, new Hand(kitchen, staff.baker, dice, kitchenErrands)];
    for (const turn of turns) {
      dice.begin(turn);
      evening.calm = turn.calm === true;
      if (dice.chance(happeningChance)) await evening.happen({ restaurant, clock, dice, sellers });
      // A dish is one press, a sale is many.
      await evening.goOn(dice.pick([...hands, ...sellers]));
    }
    evening.calm = true;
    // An agent that nobody has asked since still has answers to lose.
    for (const { agent } of screens) agent.loseAnswers()();
    for (const hand of hands) await evening.finish(hand);
    await clock.pass(lastGuestsMs);
    for (const hand of hands) await evening.finish(hand);
    // An errand can end without anything to do: only the books show what has been done.
    for (const { type } of restaurant.store.log.slice(recordedBefore)) evening.count(`recorded: ${type}`);
    const { tickets } = restaurant.store.state();
    const toMake = tickets.filter((ticket) => !ticket.bumped && !isWaiting(ticket));
    const counts = await kitchen.page.locator(".kds-station h2 span").allInnerTexts();
    const seen = sumBy(counts, Number);
    // What has a promised time may still wait for it.
    const now = toMake.filter(({ promised_at }) => promised_at === undefined);
    ok(seen >= now.length && seen <= toMake.length, "The kitchen does not see what is to be made");
    // Before a manager puts it right.
    checkGuests(restaurant, evening.saidPaid);
    const managerAt = (till: Screen) => new Hand(till, staff.manager, dice, {});
    // The day is closed from either till, over a form that somebody has open at the other.
    const [early, last] = seed % 2 ? [first, other] : [other, first];
    await evening.carryOut(managerAt(early), takeOver, settleCards, cashUp, leaveDrawer, enterWastage);
    await evening.carryOut(managerAt(last), takeOver, settleCards, settleEveryOrder, cashUp, closeDay);
    await evening.carryOut(managerAt(early), recordWastage, stepBack);
    await early.find(nextDay);
    const terminals = [restaurant, second, third].map(({ terminal }) => terminal);
    const unsettled = terminals
      .flatMap((each) => each.transactions())
      .filter(({ state }) => state === "unknown");
    deepStrictEqual(unsettled, [], "Nobody can tell what became of a card");
    for (const { agent } of [second, third]) checkAgreement(restaurant, agent);
    audit(restaurant, terminals, opening);
    await checkCutLog(restaurant);
    deepStrictEqual(pageErrors, [], "A page failed");
    return evening.report;
  } catch (failure) {
    throw new EveningFailed(failure, plan, evening.report);
  } finally {
    await Promise.all(screens.map((each) => each.switchOff()));
    restaurant.close();
  }
}
