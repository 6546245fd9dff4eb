// What comes from outside a restaurant, set off by a line typed into the demo's terminal. A test types it too.
import { formatVoucherCode, isOneOf, ownEntry } from "#core";
import { internetStates } from "../head-office/head-office.ts";
import type { Restaurant } from "../restaurant.ts";
import { regulars, vouchers } from "../store/customers.ts";

interface Happening {
  /** What may follow its word. */
  takes?: string;
  about: string;
  /** Gives a line for the terminal, or throws why it cannot happen. */
  run(restaurant: Restaurant, words: string[]): string | Promise<string>;
}

/** The first choice when nothing was typed. */
function oneOf<const T extends string>(choices: readonly [T, ...T[]], word: string = choices[0]): T {
  if (isOneOf(choices, word)) return word;
  throw new Error(`"${word}" is none of: ${choices.join(", ")}.`);
}

function online({ headOffice }: Restaurant) {
  if (!headOffice.connected()) throw new Error('That cannot reach the store until you type "internet up".');
  return headOffice;
}

function tableOf({ store }: Restaurant, word = "3"): string {
  const [first = word, ...others] = store.catalog.hq?.floor?.tables?.map(({ id }) => id) ?? [];
  return oneOf([first, ...others], word);
}

const platforms = ["ubereats", "mrd"] as const;

const happenings: Record<string, Happening> = {
  offer: {
    takes: "[ubereats|mrd]",
    about: "a delivery platform offers an order",
    run(restaurant, [platform]) {
      online(restaurant).platforms.offer(oneOf(platforms, platform));
      return "The offer waits three minutes for an answer.";
    },
  },
  order: {
    takes: "[ubereats|mrd]",
    about: "a platform's order goes straight to the kitchen",
    run(restaurant, [platform]) {
      online(restaurant).platforms.order(oneOf(platforms, platform));
      return "The order is on its way.";
    },
  },
  call: {
    takes: "[table] [waiter|bill]",
    about: "a guest calls from the table",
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
      terminal.next = oneOf(["declined", "unknown", "unrecorded", "approved"], answer);
      return `The next card will be ${terminal.next}.`;
    },
  },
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
    run({ headOffice }, [state = headOffice.connected() ? "gone" : "up"]) {
      headOffice.internet = oneOf(internetStates, state);
      return `The internet is ${state}.`;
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

export function columns(rows: readonly string[][]): string {
  const width = Math.max(...rows.map(([first = ""]) => first.length));
  return rows.map(([first = "", second]) => `  ${first.padEnd(width)}  ${second}`).join("\n");
}

export function happeningsList(): string {
  return columns(
    Object.entries(happenings).map(([word, { takes = "", about }]) => [`${word} ${takes}`, about]),
  );
}

export async function happen(restaurant: Restaurant, line: string): Promise<string> {
  const [word = "", ...words] = line.trim().split(/\s+/);
  const happening = ownEntry(happenings, word.toLowerCase());
  if (!happening) throw new Error(`"${word}" is nothing that can happen here. "help" lists what can.`);
  return happening.run(restaurant, words);
}
