// Catering quotes. Head office prices them from the menu, whatever the till says, and numbers them.
import {
  addDays,
  buildItem,
  type CommandArgs,
  isFiniteNumber,
  isRecord,
  isWholeNumber,
  readLineInput,
  sumBy,
  type UpcomingCatering,
  zonedTimeToEpoch,
} from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";

/**
 * The sample quote below takes this number, and each new one adds the count of quotes kept: with
 * only the sample there, the next is 2041 + 1, Q-2042.
 */
const firstNumber = 2041;

type Quote = UpcomingCatering & { request_id?: string };

export class Catering {
  private readonly quotes: KeptRecord<Quote[]>;

  constructor(private readonly premises: Premises) {
    const { today, timezone } = premises.setting;
    // The sample quote is used only while the folder holds no catering record; once a quote has
    // been written, the kept list replaces it.
    this.quotes = premises.folder.record<Quote[]>("catering", [
      {
        number: `Q-${firstNumber}`,
        customer: "Baobab Architects",
        event_at: zonedTimeToEpoch(addDays(today, 3), "12:30", timezone),
        service: "delivery",
        total: 238_400,
        at_store: false,
        status: "accepted",
      },
    ]);
  }

  upcoming(): UpcomingCatering[] {
    // `filter` makes a new array, so the sort below does not reorder the kept list.
    const ahead = this.quotes.read().filter(({ event_at }) => event_at > this.premises.now());
    return ahead.sort((a, b) => a.event_at - b.event_at);
  }

  quote(args: CommandArgs): { number: string; total: number } {
    const { customer, event_at, service, address, lines } = args;
    const request_id = typeof args.request_id === "string" ? args.request_id : undefined;
    const earlier = this.quotes.read();
    // A repeated request gets its first answer before any check runs, so a retry succeeds even if
    // the event time has since passed. Without a `request_id`, each call makes a new quote.
    const made = request_id && earlier.find((quote) => quote.request_id === request_id);
    if (made) return { number: made.number, total: made.total };

    const name = isRecord(customer) && typeof customer.name === "string" ? customer.name.trim() : "";
    if (!name) throw new Error("Enter the customer's name");
    if (!isFiniteNumber(event_at) || event_at <= this.premises.now())
      throw new Error("Pick a time that is still to come");
    if (service === "delivery" && !address) throw new Error("Delivery needs an address");
    if (!Array.isArray(lines) || lines.length === 0) throw new Error("Add at least one item");
    // A bad line throws here, before anything is written, so a refused quote uses up no number.
    const total = sumBy(lines, (line) => this.priceOf(line));
    const number = `Q-${firstNumber + earlier.length}`;
    this.quotes.write([
      ...earlier,
      {
        number,
        customer: name,
        event_at,
        service: service === "delivery" ? service : "collection",
        total,
        at_store: false,
        status: "sent",
        request_id,
      },
    ]);
    return { number, total };
  }

  /**
   * Multiplies the quantity by the catalog's unit price: 3 of an item at 5000 make 15000. A
   * quantity of zero or a fraction is refused.
   */
  private priceOf(line: unknown): number {
    if (!isRecord(line) || !isWholeNumber(line.qty) || line.qty < 1)
      throw new Error("Each item needs a quantity");
    return line.qty * buildItem(this.premises.store.catalog, readLineInput(line.input)).unit_price;
  }
}
