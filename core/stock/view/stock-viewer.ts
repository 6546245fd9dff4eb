// Puts the stock view together under one catalogue, from parts that each keep their identity until
// they change. The view itself is the same record for as long as all its parts are.
import type { Catalog } from "../../catalog/catalog.ts";
import { cachedPer, nonEmpty } from "../../values/collections.ts";
import { sumBy } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import { stockLocations } from "../locations.ts";
import type { Arrival } from "../movements/arrivals.ts";
import type { StockLedger } from "../stock-ledger.ts";
import { shownArrivals } from "./expected-deliveries.ts";
import { type ItemList, promptList, rowList } from "./stock-listing.ts";
import type { ParPrompt, ShownArrival, StockRow, StockView } from "./stock-view.ts";

type Books = Pick<StockLedger, "shelf" | "costs" | "counts" | "movements" | "isCounted" | "answeredRequests">;

/**
 * Rows and prompts are lists made once for the catalogue and asked for their current state on
 * every call of `view`, which then decides whether the last view can be handed out again.
 */
export class StockViewer {
  readonly prompts: ItemList<ParPrompt>;
  private readonly rows: ItemList<StockRow>;
  /**
   * The arrow reads `catalog` and `books` only when called, after the constructor has assigned
   * them.
   */
  private readonly arrivals = cachedPer((all: Arrival[]) => {
    return shownArrivals(this.catalog, all).map(({ steps, closed, ...arrival }): ShownArrival => {
      // An arrival stays marked as closed only while one of its steps is uncounted. Once all are
      // counted, `unread` is empty and `closed` is dropped.
      const unread = steps.filter((step) => !this.books.isCounted(step));
      const uncounted = unread.flatMap(({ changes }) => changes);
      return omitAbsent({ ...arrival, closed: unread.length > 0 ? closed : undefined, uncounted });
    });
  });
  /**
   * Only the latest view is kept, always together with the parts it was built from.
   */
  private shown: { parts: unknown[]; view: StockView } | undefined;

  constructor(
    private readonly catalog: Catalog,
    private readonly books: Books,
  ) {
    this.rows = rowList(catalog, books.shelf, books.costs);
    this.prompts = promptList(catalog, books.shelf);
  }

  /**
   * The day matters only through `essentialDoneOn`: another day with the same answer returns the
   * same view.
   */
  view(businessDay: string | null | undefined): StockView {
    const { counts, movements } = this.books;
    const drafts = counts.drafts.open();
    const rows = this.rows.current();
    const counted = counts.listing();
    const essentialDone = counts.essentialDoneOn(businessDay, this.catalog);
    const prompts = this.prompts.current();
    const invoices = movements.allInvoiceKeys();
    const arrivals = this.arrivals(movements.allArrivals());
    const answered = this.books.answeredRequests();
    // The answered ids are joined into a string, so they are compared by content: a new array with
    // the same ids does not force a new view. Whatever else the view comes to show must be added
    // here too, or a change in it would go unnoticed.
    const parts = [drafts, rows, counted, essentialDone, prompts, invoices, arrivals, answered.join()];
    if (this.shown?.parts.every((part, index) => part === parts[index])) return this.shown.view;

    // These depend on the catalogue alone, which is fixed for this viewer, so they are not among
    // the compared parts. A single location is not worth listing and is left out.
    const locations = stockLocations(this.catalog);
    const view = omitAbsent({
      drafts: nonEmpty(drafts),
      rows,
      counts: counted.counts,
      essential_done_today: essentialDone,
      full_last_at: counted.fullLastAt,
      low: sumBy(rows, ({ low }) => Number(low)),
      locations: locations.length > 1 ? locations : undefined,
      prompts: nonEmpty(prompts),
      invoices: nonEmpty(invoices),
      arrivals: nonEmpty(arrivals),
      answered: nonEmpty(answered),
    });
    this.shown = { parts, view };
    return view;
  }
}
