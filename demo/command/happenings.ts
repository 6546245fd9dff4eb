// What comes from outside a restaurant, set off by a line typed into the demo's terminal. A test types it too.
import { formatVoucherCode, isFinished, isOneOf, ownEntry, platformChannels } from "#core";
import { developmentPort } from "#frame/page/page-address.ts";
import { rolePath } from "../../apps/pos/src/webtill/client/address.ts";
import { internetStates } from "../head-office/head-office.ts";
import { viewerPath } from "../head-office/support-desk.ts";
import { browserRoles } from "../head-office/web-till-api.ts";
import { openNewTablet } from "../new-tablet.ts";
import { networkPrinterHost } from "../peers/printers.ts";
import { terminalAddress } from "../peers/terminal-set-up.ts";
import type { Restaurant } from "../restaurant.ts";
import { regulars, vouchers } from "../store/customers.ts";
import { staff } from "../store/staff.ts";

/**
 * One row of the table below, whose key is the word to type. `takes` and `about` only feed the
 * help list; `run` has to check its words itself.
 */
interface Happening {
  /** What may follow its word. */
  takes?: string;
  about: string;
  /** Gives a line for the terminal, or throws why it cannot happen. */
  run(restaurant: Restaurant, words: string[]): string | Promise<string>;
}

/** The first choice when nothing was typed. */
function oneOf<const T extends string>(choices: readonly [T, ...T[]], word: string = choices[0]): T {
  // The match is exact. `happen` lowers the case of the first word only, so "CARD declined" works
  // and "card Declined" is refused.
  if (isOneOf(choices, word)) return word;
  throw new Error(`"${word}" is none of: ${choices.join(", ")}.`);
}

/**
 * Hands back head office for chaining, and throws while the line is down. Happenings that need the
 * line go through here before they change anything.
 */
function online({ headOffice }: Restaurant) {
  if (!headOffice.connected()) throw new Error('That cannot reach the store until you type "internet up".');
  return headOffice;
}

function tableOf({ store }: Restaurant, word = "3"): string {
  // Without a floor plan `first` falls back to the word itself, so any table is accepted. With
  // one, the word has to be among its ids, and that holds for the default "3" too.
  const [first = word, ...others] = store.catalog.hq?.floor?.tables?.map(({ id }) => id) ?? [];
  return oneOf([first, ...others], word);
}

function readerHappening(reader: keyof Restaurant["readers"], about: string): Happening {
  return {
    takes: "[PIN]",
    about: `${about} (enrol them in the device menu)`,
    run({ readers }, [pin = staff.cashier.pin]) {
      // A PIN that nobody has is no error: it presents "a stranger", which lets a failed
      // recognition be tried. Without a PIN it is the cashier.
      const person = Object.values(staff).find((each) => each.pin === pin);
      readers[reader].present(person?.id ?? "a stranger");
      return `${person?.name ?? "A stranger"} is at the reader.`;
    },
  };
}

function askToView(restaurant: Restaurant, mode: "view" | "control"): string {
  online(restaurant);
  restaurant.support.ask(mode);
  return `Once the till allows it, its screen shows at ${viewerPath}.`;
}

const happenings: Record<string, Happening> = {
  offer: {
    takes: "[ubereats|mrd]",
    about: "a delivery platform offers an order",
    run(restaurant, [platform]) {
      // `online` runs before the platform is checked, so with the line down even a misspelt
      // platform gets the message about the internet.
      online(restaurant).platforms.offer(oneOf(platformChannels, platform));
      return "The offer waits three minutes for an answer.";
    },
  },
  order: {
    takes: "[ubereats|mrd]",
    about: "a platform's order goes straight to the kitchen",
    run(restaurant, [platform]) {
      online(restaurant).platforms.order(oneOf(platformChannels, platform));
      return "The order is on its way.";
    },
  },
  cancel: {
    about: "a platform cancels its latest open order",
    run(restaurant) {
      // `at(-1)` takes the last match in the record's own order, so "latest" holds as long as the
      // record lists newer orders after older ones.
      const order = Object.values(restaurant.store.state().orders)
        .filter((order) => !isFinished(order) && order.opened.external?.via)
        .at(-1);
      if (!order) throw new Error("No platform's order is open.");
      online(restaurant).tell({
        kind: "AGG_CANCELLED",
        order_id: order.id,
        reason: "The customer cancelled",
      });
      return `Order #${order.number} is cancelled.`;
    },
  },
  call: {
    takes: "[table] [waiter|bill]",
    about: "a guest calls from the table",
    // The words go by position, so a wish needs its table first: "call 3 bill". With a floor plan,
    // "call bill" looks for a table named "bill".
    run(restaurant, [word, wish]) {
      const table = tableOf(restaurant, word);
      online(restaurant).guests.call(table, oneOf(["waiter", "bill"], wish));
      return `Table ${table} is calling.`;
    },
  },
  pay: {
    takes: "[table]",
    about: "a guest pays the bill by phone",
    run(restaurant, [word]) {
      const table = tableOf(restaurant, word);
      online(restaurant).guests.pay(table);
      return `Table ${table} has opened its bill.`;
    },
  },
  card: {
    takes: "[declined|unknown|unrecorded]",
    about: "how the next card ends, in place of approved",
    run({ terminal }, [answer]) {
      // A bare "card" means declined. "approved" is accepted although `takes` leaves it out, so an
      // earlier choice can be taken back.
      terminal.next = oneOf(["declined", "unknown", "unrecorded", "approved"], answer);
      return `The next card will be ${terminal.next}.`;
    },
  },
  finger: readerHappening("finger", "somebody touches the fingerprint reader"),
  face: readerHappening("face", "somebody looks at the camera"),
  paper: {
    about: "the printer runs out of paper, or gets a new roll",
    run({ printer }) {
      printer.hasPaper = !printer.hasPaper;
      return printer.hasPaper ? "The printer has a new roll." : "The printer is out of paper.";
    },
  },
  internet: {
    takes: "[up|slow|gone]",
    about: "the line to head office",
    // The default depends on the present state, so the bare word switches between "gone" and "up";
    // "slow" has to be typed.
    run({ headOffice }, [state = headOffice.connected() ? "gone" : "up"]) {
      // `oneOf` throws before the assignment, so a mistyped state leaves the line as it was.
      headOffice.internet = oneOf(internetStates, state);
      return `The internet is ${state}.`;
    },
  },
  wipe: {
    takes: "[device]",
    about: "head office wipes a web till, the newest if none is named",
    run({ devices }, [word]) {
      // Tills that already have a wipe ordered are left out. Reversing puts the last one listed
      // first, where `oneOf` finds its default.
      const [newest, ...others] = devices
        .all()
        .flatMap(({ cert, wipe }) => (wipe ? [] : [cert.device]))
        .reverse();
      // Tested here because `oneOf` needs at least one choice.
      if (!newest) throw new Error("No web till is registered.");
      const device = oneOf([newest, ...others], word);
      devices.orderWipe(device, "Reported stolen");
      return `${device} is wiped as soon as it is online.`;
    },
  },
  setup: {
    takes: "[till|kds|board]",
    about: "head office makes a set-up link and code for a web till",
    run({ webTills }, [word]) {
      const role = oneOf(browserRoles, word);
      const { link, code } = webTills.invite(role);
      // The link's secret part follows the "#", which a browser does not send to the server with
      // its request.
      return `Open http://localhost:${developmentPort}${rolePath(role)}#setup=${link}, or type ${code}. It works once.`;
    },
  },
  unlock: {
    takes: "[code]",
    about: "head office unlocks web tills after wrong PINs, or answers a web till's code",
    run({ webTills }, [code]) {
      if (code) return `The unlock code is ${webTills.unlockCodeFor(code)}.`;
      webTills.unlockScreens();
      return "A locked screen hears of it within 20 seconds, or when it is loaded again.";
    },
  },
  view: {
    takes: "[end]",
    about: "head office asks to see the till, or leaves",
    run(restaurant, [word]) {
      // "ask" stands for the bare word and is not in `takes`. Ending does not go through `online`,
      // so it can be typed while the line is down.
      if (oneOf(["ask", "end"], word) === "ask") return askToView(restaurant, "view");
      return restaurant.support.end() ? "The till has been told." : "Head office was not viewing.";
    },
  },
  control: {
    about: "head office asks to see and use the till",
    run: (restaurant) => askToView(restaurant, "control"),
  },
  restart: {
    about: "head office restarts the till",
    run(restaurant) {
      // Called for its check alone: it throws before the restart is asked for.
      online(restaurant);
      restaurant.support.restart();
      return "The till has been asked to restart.";
    },
  },
  tablet: {
    about: "a blank tablet is switched on, to join the store",
    async run(restaurant) {
      const { device, port } = await openNewTablet(restaurant);
      return `Its screen is /?agent=${port}. For ${device} there is a printer on USB and one at ${networkPrinterHost}, and the card terminal at ${terminalAddress.device_ip}.`;
    },
  },
  screen: {
    takes: "[kds|board]",
    about: "such screens are on another device, and must be allowed",
    run({ screenPairing }, [kind]) {
      // The kinds add up: after "screen kds" and "screen board" both are held to be elsewhere, and
      // no happening takes one out again.
      screenPairing.elsewhere.add(oneOf(["kds", "board"], kind));
      return "Open or reload one: it waits until a till allows it.";
    },
  },
  access: {
    takes: "<access code>",
    about: "head office reads back a device's unlock code",
    run({ deviceAccess }, [code]) {
      // There is no sensible default for this code, so a missing one is refused instead of filled
      // in.
      if (!code) throw new Error('Which access code? The device menu shows it under "Head office code".');
      return `The unlock code is ${deviceAccess.unlockCode(code)}.`;
    },
  },
  adopt: {
    takes: "[code]",
    about: "head office adopts the store; without a code it lets it go",
    run({ deviceAccess }, [code]) {
      if (code) deviceAccess.adopt(code);
      else deviceAccess.change({ linked: false });
      return code ? "The store is linked." : "The store is on its own. Its device menu can link it again.";
    },
  },
  samples: {
    about: "voucher numbers, phones and residents to try",
    run: ({ store }) =>
      columns([
        ...Object.values(vouchers).map(({ code, about }) => [formatVoucherCode(code), about]),
        ...Object.values(regulars).map(({ phone, name }) => [phone, name]),
        ...(store.catalog.hq?.residents?.list ?? []).map(({ number, name }) => [
          number,
          `${name}, a resident`,
        ]),
      ]),
  },
  help: { about: "this list", run: () => happeningsList() },
};

/**
 * Pads the first cells to the widest one: beside "abc", the cell "a" gets two more spaces, then
 * the two that part the columns. Cells after the second are dropped, and no rows give an empty
 * text.
 */
export function columns(rows: readonly string[][]): string {
  const width = Math.max(...rows.map(([first = ""]) => first.length));
  return rows.map(([first = "", second]) => `  ${first.padEnd(width)}  ${second}`).join("\n");
}

/**
 * Lists the table in the order in which it is written. It reads the table when called, so the
 * `help` entry can sit inside the table itself.
 */
export function happeningsList(): string {
  return columns(
    Object.entries(happenings).map(([word, { takes = "", about }]) => [`${word} ${takes}`, about]),
  );
}

/**
 * Being async, it turns whatever `run` throws at once into a rejection, so a caller needs only one
 * `catch` for both kinds of happening.
 */
export async function happen(restaurant: Restaurant, line: string): Promise<string> {
  // " Call 3  bill " gives the word "Call" and the words "3" and "bill". A blank line gives an
  // empty word, which is refused below.
  const [word = "", ...words] = line.trim().split(/\s+/);
  // Own entries only, so that typing "constructor" does not find what every object inherits.
  const happening = ownEntry(happenings, word.toLowerCase());
  if (!happening) throw new Error(`"${word}" is nothing that can happen here. "help" lists what can.`);
  return happening.run(restaurant, words);
}
