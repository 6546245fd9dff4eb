// Somebody who works at a screen, one press at a time. What they press is decided by the errand that they are on
// and by the evening's dice, so a seed repeats it.
import type { Locator } from "playwright-core";
import type { Dice } from "#core/testing";
import { type StaffWithPin, staff } from "../../../demo/store/staff.ts";
import { key } from "../../e2e/cashier.ts";
import type { Press, Screen } from "./screen.ts";

/** Gives each press just before it is made, and looks at the page in between. */
export type Errand = (hand: Hand) => AsyncGenerator<Press, void>;

const waysBack = ["Close", "Cancel", "Back", "Done"];

export class Hand {
  /** What they are on, and its name. */
  errand: { name: string; presses: AsyncGenerator<Press, void> } | undefined;
  /** What they pressed last. */
  before: Press | undefined;

  constructor(
    readonly screen: Screen,
    readonly person: StaffWithPin,
    readonly dice: Dice,
    readonly errands: Record<string, Errand>,
  ) {}

  nextErrand(): NonNullable<Hand["errand"]> {
    const [name, errand] = this.dice.pick(Object.entries(this.errands));
    return { name, presses: errand(this) };
  }

  offers(wanted: Press): Promise<boolean> {
    return this.screen.offers(wanted);
  }

  /** One of all the buttons with such a name. Nothing when there is none. */
  async oneOf(name: RegExp, within?: Locator): Promise<Locator | undefined> {
    const buttons = key(within ?? (await this.screen.front()), name);
    const count = await buttons.count();
    return count > 0 ? buttons.nth(this.dice.below(count)) : undefined;
  }

  /** What must be seen to before anything else: the gates of the till, unless a sheet lies over them. */
  async gate(): Promise<Press | undefined> {
    const front = await this.screen.front();
    const isInFront = async (name: string) =>
      "and" in front && (await front.and(this.screen.page.getByRole("dialog", { name })).isVisible());
    if (await isInFront("Sign in to sell")) return { pin: this.person.pin };
    if (!(await isInFront("Opening float for this till"))) return undefined;
    // A colleague may have started it on another screen of the till.
    return (await this.offers("Start shift")) ? "Start shift" : "Close";
  }

  /** The next press out of whatever lies on top. Nothing once the screen itself is in front. */
  async wayBack(): Promise<Press | undefined> {
    if ((await this.screen.front()) === this.screen.page)
      return (await this.offers("Leave training")) ? "Leave training" : undefined;
    for (const name of waysBack) if (await this.offers(name)) return name;
    throw new Error(`${this.screen.name}: no way out of what lies on top`);
  }
}

/** On a phone it lies behind a button. */
export async function* viewOrder(hand: Hand): AsyncGenerator<Press, void> {
  if (await hand.offers(/^View order/)) yield /^View order/;
}

/** Buttons that do not fit the top bar, or the order's part of the screen, are behind "More". */
export async function* unfolding(
  hand: Hand,
  name: string | RegExp,
  part = ".topbar",
): AsyncGenerator<Press, void> {
  if (part === ".order") yield* viewOrder(hand);
  if (!(await hand.offers(name))) yield key(hand.screen.page.locator(part), "More");
  yield name;
}

/** One comes when the till asks for a manager, and says why where it wants to know. */
export async function* withManager(hand: Hand, reason?: string): AsyncGenerator<Press, void> {
  if (!(await hand.screen.page.getByRole("dialog", { name: "Manager approval" }).isVisible())) return;
  if (reason && (await hand.offers(reason))) yield reason;
  yield { pin: staff.manager.pin };
}
