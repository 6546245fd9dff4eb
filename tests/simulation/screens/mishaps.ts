// What goes wrong around a press that moves money or food, and what happens beside the presses. Each is timed by what
// has been sent and answered, and by the evening's clock, so that a seed repeats it.
import { deepStrictEqual, ok } from "node:assert/strict";
import { type CommandArgs, isCardInProgress, mapValues } from "#core";
import type { Dice } from "#core/testing";
import type { CardTerminal } from "../../../demo/peers/card-terminal.ts";
import { staff } from "../../../demo/store/staff.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import type { ServedRestaurant } from "../../e2e/served-restaurant.ts";
import { type Change, changes, endings, meddle } from "./colleague.ts";
import type { EveningClock } from "./evening-clock.ts";
import type { Hand } from "./hand.ts";
import { cashInDrawer, countRecords, takenAtTills } from "./records.ts";
import type { Screen } from "./screen.ts";

type CardAnswer = NonNullable<CardTerminal["answer"]>;

export interface Mishap {
  name: string;
  /** Around which of the `weightyPresses`; any when absent. */
  at?: RegExp;
  /** Just before the press. What it gives is called just after it. `again` presses once more, if that is offered. */
  strike(screen: Screen, again: () => Promise<void>): () => Promise<void>;
  /** The person has to begin anew. */
  endsErrand?: true;
}

/** The buttons after which something would be in the books twice, or not at all. One that is renamed counts no presses. */
export const recordingPresses = [
  /^Take cash/,
  /^Card R/,
  /^Cash R/,
  /^Refund R/,
  /^Receive$/,
  /^Record wastage$/,
  /^Record .* R/,
  /^Send transfer/,
  /^Send back/,
  /^Save$/,
  /^Move stock$/,
  /^Submit/,
  /^Pay R.* from/,
  /^Pay R.* with/,
  /^Charge R/,
  /^Make [½\d]/,
  /^Cut \d/,
];
/** Those and the others that a guest's money or food hangs on. */
export const weightyPresses = [
  ...recordingPresses,
  /^Add /,
  /^Seat \d/,
  /^Clear/,
  /^Close ./,
  /^Finish/,
  /^\d+( · R|$)/,
  /^Record /,
  /^Send/,
  /^Open tab/,
  /^Start shift/,
  /^Start break/,
  /^Clock /,
  /^Fire /,
  /^Apply/,
  /^Change price/,
  /^Correct /,
  /^PIN$/,
  /Tap to send/,
  /Tap when done/,
];
const cardPress = /^(Card|Refund) R/;

const signInGate = "Sign in to sell";

/** Longer than a page waits for an answer. */
const givesUpAfterMs = 8000;
/** Meanwhile the till sells on the other one's agent. */
const agentIsAwayMs = 25_000;
const cardIsLateMs = 15_000;
const outOfTouchMs = 10_000;

/** Nothing that the page sends arrives. */
function pullCable({ agent }: Screen): () => void {
  agent.silent = true;
  return () => {
    agent.dropLinks();
    agent.silent = false;
  };
}

/** Of all that the press sends, only the first arrives: the payment, say, and not what follows it. */
function cutInBetween({ agent }: Screen): () => void {
  const hearAgain = agent.hearOneMore();
  return () => {
    hearAgain();
    agent.dropLinks();
  };
}

/**
 * Its process is killed, and started again after a while, which the tills do not know. While the others are out of
 * touch none dies, or nobody could know what it had recorded.
 */
async function crash(screen: Screen): Promise<void> {
  const { agent, clock } = screen;
  if (!agent.isRunning || !clock.inTouch) return;
  agent.goAway();
  const taken = takenAtTills(agent);
  clock.after(agentIsAwayMs, async () => {
    const known = clock.agents.filter(({ isRunning }) => isRunning).flatMap(takenAtTills);
    // Nothing is recorded there before somebody has signed in.
    const isLocked = (await screen.sheets()).includes(signInGate);
    const missing = isLocked ? [] : taken.filter((payment) => !known.includes(payment));
    deepStrictEqual(missing, [], "The next agent does not know what a dead one's till has taken");
    await agent.start();
  });
  await screen.settle(givesUpAfterMs);
}

/** Of earlier sales: they may be approved, and recorded, while another press waits. */
function cardsOut({ terminal }: Screen): number {
  return terminal?.transactions().filter(isCardInProgress).length ?? 0;
}

function nextCard(screen: Screen, how: CardAnswer["with"], afterMs = 0): () => Promise<void> {
  const { terminal } = screen;
  if (!terminal) return () => Promise.resolve();
  const { answer } = terminal;
  terminal.answer = { with: how, afterMs };
  return async () => {
    await screen.settle();
    terminal.answer = answer;
  };
}

/** The page begins anew, with nothing but what it had stored when its link was cut. */
function beginAnew(
  cut: (screen: Screen) => () => void,
  begin: (screen: Screen) => Promise<void>,
): Mishap["strike"] {
  return (screen) => {
    const plugIn = cut(screen);
    return async () => {
      await screen.settle(0);
      plugIn();
      await begin(screen);
    };
  };
}

/** While the press is on its way to the agent. */
function meanwhile([name, change]: [string, Change]): Mishap {
  return {
    name,
    strike(screen) {
      const release = screen.agent.holdCommands();
      return async () => {
        await screen.answered();
        await meddle(screen, change);
        release();
      };
    },
  };
}

export const mishaps: Mishap[] = [
  ...Object.entries(changes).map(meanwhile),
  {
    name: "the card is declined",
    at: cardPress,
    strike: (screen) => nextCard(screen, "declined"),
  },
  {
    name: "the terminal does not tell what became of the card",
    at: cardPress,
    strike: (screen) => nextCard(screen, "unknown"),
  },
  {
    name: "the card is approved late",
    at: cardPress,
    strike: (screen) => nextCard(screen, "approved", cardIsLateMs),
  },
  {
    name: "the answer is lost",
    strike(screen, again) {
      screen.agent.loseNextAnswer();
      return async () => {
        await screen.settle(givesUpAfterMs);
        await again();
      };
    },
  },
  {
    name: "no answer comes back",
    strike(screen, again) {
      const answerAgain = screen.agent.loseAnswers();
      return async () => {
        // A page asks more than once before it gives up.
        await screen.settle(2 * givesUpAfterMs);
        answerAgain();
        await again();
      };
    },
  },
  {
    name: "the cable is pulled before",
    strike(screen, again) {
      const plugIn = pullCable(screen);
      return async () => {
        await screen.settle();
        plugIn();
        await screen.settle(givesUpAfterMs);
        await again();
      };
    },
  },
  {
    name: "the cable is pulled after",
    strike(screen) {
      const plugIn = cutInBetween(screen);
      return async () => {
        await screen.settle(givesUpAfterMs);
        plugIn();
        await screen.settle(givesUpAfterMs);
      };
    },
  },
  {
    name: "the agent is slow",
    strike(screen) {
      const release = screen.agent.holdCommands();
      return async () => {
        await screen.settle(3000);
        release();
      };
    },
  },
  {
    name: "the agent is slow, and they press again",
    strike(screen, again) {
      const release = screen.agent.holdCommands();
      const before = countRecords(screen.agent) + cardsOut(screen);
      return async () => {
        await screen.settle(givesUpAfterMs);
        await again();
        await screen.settle();
        release();
        await screen.settle();
        ok(
          countRecords(screen.agent) <= before + 1,
          "Pressed again without an answer, it was recorded twice",
        );
      };
    },
  },
  {
    name: "the agent dies after",
    strike: (screen) => async () => {
      await screen.answered();
      await crash(screen);
    },
  },
  {
    name: "the agent dies before its answer",
    strike(screen, again) {
      screen.agent.loseNextAnswer();
      return async () => {
        await screen.answered();
        await crash(screen);
        await again();
      };
    },
  },
  {
    name: "the page is loaded again",
    endsErrand: true,
    strike: beginAnew(cutInBetween, (screen) => screen.reload()),
  },
  {
    name: "the app is killed before",
    endsErrand: true,
    strike: beginAnew(pullCable, (screen) => screen.open()),
  },
  {
    name: "the app is killed after",
    endsErrand: true,
    strike: beginAnew(cutInBetween, (screen) => screen.open()),
  },
];

/** Where something happens that nobody at the screens has set off. */
export interface Scene {
  restaurant: ServedRestaurant;
  clock: EveningClock;
  dice: Dice;
  /** Those who sell. */
  sellers: readonly Hand[];
}

/** As typed into the demo's terminal. What cannot happen now does not. */
const typed = (line: string) =>
  [
    line,
    ({ restaurant }: Scene) =>
      restaurant.agent.isRunning && restaurant.happen(line).catch((refusal: Error) => refusal.message),
  ] as const;

const customer = { name: "Zoe", phone: "082 555 0144" };

/** What guests order from their phones, at the kiosk and in the web shop. */
const guestOrders: Record<string, CommandArgs> = {
  "a guest orders at table 3": { source: "qr", table: "3" },
  "a guest orders at table 5": { source: "qr", table: "5" },
  "a guest orders at table 6": { source: "qr", table: "6" },
  "a guest orders at the kiosk": { source: "kiosk" },
  "a guest orders ahead": { source: "web", payment_flow: "pay_last", customer },
  "a guest has paid for a delivery": { source: "web", customer: { ...customer, address: "2 Oak Rd" } },
};

/** The ids that head office was told. Those of a table's guests are found in their lines. */
function orderedOutside({ store }: ServedRestaurant): string[] {
  const lines = Object.values(store.state().orders).flatMap((order) => order.lines);
  return [...new Set(lines.flatMap(({ line_id }) => /^(.*)-L\d+$/.exec(line_id)?.[1] ?? []))];
}

const can = "6009990000018";

export const happenings: Record<string, (scene: Scene) => unknown> = {
  ...Object.fromEntries(
    ["pay 3", "pay 5", "order ubereats", "order mrd", "cancel", "offer ubereats", "call 5 bill"].map(typed),
  ),

  ...mapValues(guestOrders, (order) => ({ restaurant, clock, dice }: Scene) => {
    const sku = dice.pick(["SD-WINGS", "SD-CHIPS", "DR-WATER"]);
    const intent = { ...order, ref: `${clock.now()}`, lines: [{ sku, qty: dice.between(1, 2) }] };
    restaurant.headOffice.tell({ kind: "AGG_ORDER", key: intent.ref, intent });
  }),

  "a guest cancels"({ restaurant, dice }) {
    const order_id = orderedOutside(restaurant).at(-1);
    if (order_id && dice.chance(0.5))
      restaurant.headOffice.tell({ kind: "AGG_CANCELLED", order_id, reason: "No time" });
  },

  ...mapValues(
    { ...changes, ...endings },
    (change) =>
      ({ dice, sellers }: Scene) =>
        meddle(dice.pick(sellers).screen, change),
  ),

  "a new menu"({ restaurant }) {
    restaurant.headOffice.edit((catalog) => ({
      ...catalog,
      products: catalog.products.map((product) =>
        typeof product.price === "number" ? { ...product, price: product.price + 100 } : product,
      ),
    }));
  },

  async "a can is scanned"({ dice, sellers }) {
    const { page } = dice.pick(sellers).screen;
    await Promise.all([...can, "Enter"].map((name) => page.keyboard.press(name)));
  },

  "nobody comes for half a minute": ({ clock }) => clock.pass(30_000),

  "the internet is gone for a while"({ restaurant: { headOffice }, clock }) {
    headOffice.internet = "gone";
    clock.after(outOfTouchMs, () => {
      headOffice.internet = "up";
    });
  },

  "the tills lose touch with each other"({ clock }) {
    clock.inTouch = false;
    clock.after(outOfTouchMs, () => {
      clock.inTouch = true;
    });
  },

  async "a colleague clocks the cashier out"({ dice, sellers }) {
    const { screen, person } = dice.pick(sellers);
    const left = await screen.sheets();
    if (left.includes(signInGate)) return;
    await runAsColleague(screen.agent, "clockOut", { staff_id: person.id });
    await screen.settle();
    if (!(await screen.sheets()).includes(signInGate)) return;
    const { press } = await screen.find({ pin: person.pin });
    await press();
    await screen.settle();
    const kept = left.filter((sheet) => sheet !== "Manager approval");
    deepStrictEqual(await screen.sheets(), kept, "What was open is gone after the sign-in");
  },

  async "a manager counts a drawer from afar"({ restaurant, dice, sellers }) {
    const drawer = dice.pick(sellers).screen.agent.device;
    const total = cashInDrawer(restaurant, drawer);
    await runAsColleague(dice.pick(sellers).screen.agent, "countDrawer", { drawer, kind: "z", total });
  },
};

/** What the store refuses does not happen. */
function runAsColleague(agent: StandInAgent, name: string, args: object): Promise<unknown> {
  return agent.run(name, { ...args, staff: staff.manager.id }).catch((refusal: Error) => refusal.message);
}
