// Everything that moves stock or cash in a store, folded from its events in any order. The ledger only
// delegates: events and queries go to the book that keeps their kind of record.
import { CashBook } from "../cash/cash-book.ts";
import type { CashView, ShiftInfo, ShiftView } from "../cash/cash-view.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { EventEnvelope, StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { roundTo } from "../values/numbers.ts";
import { CountBook, listedCounts, type StartedSummary } from "./counts/count-book.ts";
import { type CountData, type CountDetail, countDetail } from "./counts/count-detail.ts";
import type { DraftSave } from "./counts/draft-book.ts";
import {
  locationOrMain,
  mainLocationId,
  saleLocation,
  splitStockKey,
  stockLocationIds,
} from "./locations.ts";
import type { Arrival, ArrivalStep } from "./movements/arrivals.ts";
import { CostBook, type ReceivedTotal, type Visiting } from "./movements/cost-book.ts";
import {
  type PortionCost,
  portionCost,
  type RecordedWaste,
  recordedWaste,
} from "./movements/loss-reports.ts";
import { MovementBook } from "./movements/movement-book.ts";
import type { MovementEvent } from "./movements/movements.ts";
import { SaleBook, syncLine } from "./sales/sale-book.ts";
import { SaleUsages } from "./sales/sale-usage.ts";
import * as usage from "./sales/usage-reports.ts";
import type { CountEntry, StockDelta } from "./shelf/balance.ts";
import { exactSumBy } from "./shelf/exact-sum.ts";
import { onHandOf, Shelf } from "./shelf/item-stock.ts";
import { loadShelf, type StockSnapshot, takeSnapshot } from "./stock-snapshot.ts";
import { shownArrivals } from "./view/expected-deliveries.ts";
import type { CountSummary, DraftSummary, ParPrompt, StockView } from "./view/stock-view.ts";
import { StockViewer } from "./view/stock-viewer.ts";

/** The catalogue of that version, as it was in force at that instant. */
type CatalogLookup = (version: number, at: number) => Catalog | null | undefined;

/**
 * Takes events through `apply` and answers queries from books that work on one common shelf of
 * balances. Recipes, locations and prices come from the catalogue, so `setCatalog` has to pass a
 * new one on to whatever was built from the old.
 */
export class StockLedger {
  readonly shelf = new Shelf();
  /**
   * The callback reads `usages` only when a line is booked. It may thus be declared before that
   * field is set, and it picks up the object that `setCatalog` puts in its place.
   */
  readonly sales = new SaleBook((added, online) => this.usages.of(this.catOf(added), added, online));
  readonly movements: MovementBook;
  readonly costs: CostBook;
  readonly counts: CountBook;
  readonly cash: CashBook;
  /** The requests of head office that something was moved or made for. */
  private readonly answered: Set<string>;
  /**
   * Ids of the events that went through `apply`. A snapshot does not fill it.
   */
  private readonly seen = new Set<string>();
  /**
   * Unset until `recipesBy` is called; up to then the catalogue in force decides for every event.
   */
  private recipes: CatalogLookup | undefined;
  /** Stamped by a device that had a newer catalogue, so booked by the wrong recipes until that one is here. */
  private early: StoreEvent<"LineAdded" | "StockWasted">[] = [];
  /**
   * Bound to the location ids of one catalogue, hence replaced and not updated.
   */
  private usages: SaleUsages;
  private viewer: StockViewer;

  constructor(
    private catalog: Catalog,
    snapshot?: StockSnapshot,
  ) {
    // The shelf is filled before the books are built, so those that receive it find the balances
    // of the snapshot in place.
    if (snapshot) loadShelf(this.shelf, snapshot);
    this.movements = new MovementBook(this.shelf, snapshot?.invoices ?? [], snapshot?.arrivals ?? []);
    this.costs = new CostBook(catalog, snapshot?.recv ?? {});
    this.counts = new CountBook(this.shelf, this.costs, snapshot ?? { summaries: [], full_last_at: null });
    this.cash = new CashBook(snapshot?.closed_shifts ?? []);
    this.answered = new Set(snapshot?.answered);
    this.usages = new SaleUsages(this.shelf, stockLocationIds(catalog));
    // Comes last, because the viewer is handed the ledger itself and every other field is set by
    // now.
    this.viewer = new StockViewer(catalog, this);
  }

  // Folding

  /** Only events that came ahead of their catalogue are booked again: stock stays where it is, also at a location that the store has lost. */
  setCatalog(catalog: Catalog): void {
    // Must be replaced first: the rebooking below asks `catOf`, which falls back to this field.
    this.catalog = catalog;
    this.costs.setCatalog(catalog);
    // Summaries worked out so far may rest on prices of the old catalogue.
    this.counts.forgetSummaries();
    this.usages = new SaleUsages(this.shelf, stockLocationIds(catalog));
    this.viewer = new StockViewer(catalog, this);
    // Runs after `usages` is renewed, since rebooked lines are worked out by it. The events do not
    // go through `apply`, which would drop them as already seen.
    for (const event of this.early) {
      if (event.type === "LineAdded") this.sales.rebook(event.data.line_id);
      else this.move(event);
    }
    // Events still ahead stay for a later catalogue. With stamps 7 and 9 and a new version 8, both
    // are booked again, 7 is then dropped from the list and 9 remains.
    this.early = this.early.filter(({ cfg }) => cfg > catalog.version);
  }

  /** From now on sales and wasted products follow the recipes that were in force when they were stamped. */
  recipesBy(lookup: CatalogLookup): this {
    // Nothing already booked is worked out anew, so set the lookup before applying the events that
    // need it. The ledger is returned so that the call can follow the constructor.
    this.recipes = lookup;
    return this;
  }

  /**
   * An event without a numeric version, and one whose version the lookup does not find, is booked
   * by the catalogue in force.
   */
  catOf({ cfg, device_time }: Pick<EventEnvelope, "cfg" | "device_time">): Catalog {
    return (typeof cfg === "number" && this.recipes?.(cfg, device_time)) || this.catalog;
  }

  /** Whether head office had read of the arrival when it published the catalogue. */
  isCounted({ cfg }: ArrivalStep): boolean {
    // Strictly less: under version 6 a step stamped 5 counts as read, while one stamped 6 was
    // recorded with that catalogue already on the device.
    return cfg < this.catalog.version;
  }

  /**
   * Repeats are recognised here by event id only. A new event about a known record passes, and it
   * is the book concerned that lets it replace or complete the earlier one.
   */
  apply(event: StoreEvent): void {
    if (this.seen.has(event.id)) return;
    this.seen.add(event.id);
    switch (event.type) {
      case "OrderOpened":
        this.sales.openOrder(event);
        break;
      case "LineAdded":
        this.sales.addLine(event);
        break;
      case "OrderSent":
        this.sales.send(event.data);
        break;
      case "LineVoided":
        this.sales.voidLine(event.data);
        break;
      case "OrderVoided":
        this.sales.voidOrder(event.data);
        break;
      case "AggregatorStatusSet":
        // A channel reports other states too; only a cancellation gives stock back.
        if (event.data.status === "cancelled") this.sales.voidOrder(event.data);
        break;
      case "StockReceived":
      case "StockReturned":
      case "StockWasted":
      case "StockTransferred":
      case "StockMoved":
      case "BatchMade":
      case "StockPortioned":
        this.move(event);
        break;
      case "StockCountDrafted":
        this.counts.saveDraft(event);
        break;
      case "StockCounted":
        this.counts.add(event);
        break;
      default:
        // Everything not named above ends up here, so a new kind of stock event needs a case of
        // its own to reach the shelf.
        this.cash.apply(event);
    }
    if ((event.type === "StockMoved" || event.type === "BatchMade") && event.data.request_id) {
      this.answered.add(event.data.request_id);
    }
    // Only these two kinds are booked by recipes and can come out differently under a newer
    // catalogue. The event was booked above all the same, so the stock is provisional and not
    // missing until `setCatalog` books it again.
    const followsRecipes = event.type === "LineAdded" || event.type === "StockWasted";
    if (followsRecipes && event.cfg > this.catalog.version) this.early.push(event);
  }

  private move(event: MovementEvent): void {
    // The movement book returns the records to be costed, and the cost book the items that each
    // affects. Marking those as changed at the record's time raises the shelf's version, and its
    // counted version too where a count lies at or after that time.
    for (const record of this.movements.add(event, this.catOf(event))) {
      for (const code of this.costs.update(record)) this.shelf.item(code).changed(record.t);
    }
  }

  /** Registers the location for the item, and returns their key. */
  touch(code: string, location?: string): string {
    return this.shelf.item(code).touch(locationOrMain(location)).key;
  }

  /**
   * Without a location the main one is meant. The location is registered if the item had not
   * reached it.
   */
  delta(code: string, location: string | undefined, id: string, t: number, q: number): void {
    this.shelf.item(code).touch(locationOrMain(location)).setDelta(id, t, q);
  }

  /**
   * Goes through the item and not straight to the balance, because the item also notes how far it
   * has been counted. Without that, later changes before the count would not raise
   * `countedVersion`.
   */
  addCount(key: string, count: CountEntry): void {
    const { code, location } = splitStockKey(key);
    this.shelf.item(code).countAt(location, count);
  }

  /**
   * Looks the key up without registering it; an unknown key is ignored.
   */
  resum(key: string): void {
    this.shelf.find(key)?.resum();
  }

  syncLine(lineId: string): void {
    const line = this.sales.lines.get(lineId);
    // Inside the method the bare name means the function imported from the sale book, so this is
    // no recursion.
    if (line) syncLine(line);
  }

  // Locations

  validLoc(id: string | undefined): string | undefined {
    // Asks the catalogue in force and not the shelf: a location counts as valid before any stock
    // has reached it, and no longer once the store has lost it.
    return id !== undefined && stockLocationIds(this.catalog).has(id) ? id : undefined;
  }

  /**
   * The rules may come from an older catalogue, but which locations exist is always taken from the
   * one in force.
   */
  sellLocation(device: string, line: Payload<"LineAdded">, catalog = this.catalog): string {
    const sale = { stations: line.item.stations, online: this.sales.isOnline(line.order_id), device };
    return saleLocation(catalog, stockLocationIds(this.catalog), sale);
  }

  /**
   * In the order of registration, which depends on the order of the events. An unknown item gives
   * an empty list.
   */
  locationsOf(code: string): string[] {
    return this.shelf.balancesOf(code).map(({ location }) => location);
  }

  allLocations(): Set<string> {
    // The main location is included even on an empty shelf. The others come from the balances, so
    // one that the catalogue has dropped still appears while the shelf holds a balance there.
    return new Set([mainLocationId, ...this.shelf.allBalances().map(({ location }) => location)]);
  }

  keyIn(key: string, location?: string): boolean {
    // Without a location every key passes.
    return !location || splitStockKey(key).location === location;
  }

  // Quantities

  onHand(code: string, location?: string): number {
    // Summed exactly, so the order in which locations were registered cannot alter the result.
    // With -2 at main and -1 at the bar it is -3; an unknown item gives 0.
    return onHandOf(this.shelf.balancesOf(code, location));
  }

  /**
   * Naming a count in `withoutCount` leaves it out, so that it can be compared with what the books
   * say without it: 20 counted earlier and 3 sold give 17, whatever the new count found.
   */
  expectedAt(code: string, at: number, withoutCount?: string, location?: string): number {
    return exactSumBy(this.shelf.balancesOf(code, location), (balance) =>
      balance.expectedAt(at, withoutCount),
    );
  }

  /** The item keys that have counts or deltas. */
  codes(): string[] {
    const keys = this.shelf.allBalances().map(({ key }) => key);
    // A location that was merely registered has neither and is left out.
    return keys.filter((key) => this.lastCount(key) || this.deltaList(key).length > 0);
  }

  deltaList(keyOrCode: string): StockDelta[] {
    return (this.shelf.find(keyOrCode)?.deltasIn(-Infinity, Infinity) ?? []).map(({ t, q }) => ({ t, q }));
  }

  /** Unlike the other periods, this one holds its end and not its start: it runs from count to count. */
  deltaSum(code: string, from: number, to: number, prefix: string, location?: string): number {
    // Neighbouring periods thus share no delta: one exactly at a count belongs to the period that
    // ends there. The prefix of the id, such as `recv:` or `sale:`, picks the kind of movement,
    // and other deltas add 0.
    const deltas = this.shelf.balancesOf(code, location).flatMap((balance) => balance.deltasIn(from, to));
    return exactSumBy(deltas, ({ id, q }) => (id.startsWith(prefix) ? q : 0));
  }

  // Costs, in cents

  avgCost(code: string, until?: number, visiting?: Visiting): number | null {
    // Null means that no cost is known, which is not the same as a cost of 0. `visiting` holds
    // what is already being costed, so that an item made from itself comes to an end.
    return this.costs.average(code, until, visiting);
  }

  batchValue(batch: StoreEvent<"BatchMade">, visiting?: Visiting): number {
    return this.costs.batchValue(batch, visiting);
  }

  batchCost(batch: StoreEvent<"BatchMade">): number {
    // Rounded to whole cents for showing. Further calculation should start from `batchValue`, or
    // the rounding errors would add up.
    return roundTo(this.batchValue(batch), 0);
  }

  portionValue(portioning: StoreEvent<"StockPortioned">, output: number, visiting?: Visiting): number {
    return this.costs.portionValue(portioning, output, visiting);
  }

  /**
   * Splits the value of the bulk into loss and outputs: 50 at 4 cents with a loss of 10 give 200,
   * of which 40 are waste and 160 go to the outputs.
   */
  portionCost(portioning: StoreEvent<"StockPortioned">): PortionCost {
    return portionCost(this.costs, portioning);
  }

  receivedTotals(before = Infinity): Map<string, ReceivedTotal> {
    return this.costs.receivedTotals(before);
  }

  // Counts

  lastCount(key: string): CountEntry | undefined {
    return this.shelf.find(key)?.lastCount;
  }

  /** A bare code means that item at the main location. */
  lastCountOf(keyOrCode: string): CountEntry | undefined {
    return this.lastCount(keyOrCode);
  }

  /**
   * The latest over all locations. A store-wide count has the same instant everywhere, and the
   * main location is looked at first and wins the tie, so the full quantity comes back and not the
   * 0 of another location.
   */
  lastCountAll(code: string): CountEntry | undefined {
    return this.shelf.items.get(code)?.lastShownCount();
  }

  countDetail<T extends CountData>(count: T): CountDetail<T> {
    return countDetail(this.shelf, this.costs, count);
  }

  /**
   * Throws for a count id that is not known.
   */
  countSummary(countId: string, event?: StoreEvent<"StockCounted">): CountSummary {
    return this.counts.summary(countId, event);
  }

  recentCountSummaries(limit = listedCounts): StartedSummary[] {
    return this.counts.recent(limit);
  }

  fullLastAt(): number | null {
    return this.counts.fullLastAt();
  }

  allCounts(): (CountDetail & { store: string; business_day: string })[] {
    return this.counts.details();
  }

  openDrafts(): DraftSummary[] {
    return this.counts.drafts.open();
  }

  draftHistory(): DraftSave[] {
    return this.counts.drafts.history();
  }

  // Views

  /** Every row worked out afresh. */
  stockView(businessDay?: string | null): StockView {
    return new StockViewer(this.catalog, this).view(businessDay);
  }

  stockViewCached(businessDay?: string | null): StockView {
    // The viewer lives until the next `setCatalog`, so it can reuse rows between calls, unlike
    // `stockView`, which starts a new one each time.
    return this.viewer.view(businessDay);
  }

  parPrompts(): ParPrompt[] {
    return this.viewer.prompts.current();
  }

  invoiceKeys(before = Infinity): string[] {
    return this.movements.invoiceKeys(before);
  }

  /** Those that matter under the catalogue in force. */
  arrivals(before: number): Arrival[] {
    return shownArrivals(this.catalog, this.movements.arrivals(before));
  }

  /** Those that the catalogue in force lists. */
  answeredRequests(): string[] {
    // The result follows the order of the catalogue. A request that is no longer listed stays in
    // `answered` and shows again if a later catalogue lists it; without inventory settings the
    // list is empty.
    const listed = (this.catalog.inventory?.requests ?? []).map(({ id }) => id);
    return listed.filter((id) => this.answered.has(id));
  }

  /** Every shift added up afresh. */
  cashView(): CashView {
    return this.cash.freshView();
  }

  cashViewCached(): CashView {
    return this.cash.view();
  }

  shiftView(opened: StoreEvent<"ShiftOpened">): ShiftView {
    return this.cash.shiftView(opened);
  }

  shiftsInfo(): ShiftInfo[] {
    return this.cash.shiftsInfo();
  }

  /** The deltas that `excluded` accepts by their id are left out, for their events to be folded again. */
  foldAt(cut: number, excluded: (deltaId: string) => boolean = () => false): StockSnapshot {
    // The result has the form that the constructor accepts, so a new ledger can start from it. By
    // default no delta is left out.
    return takeSnapshot(this, cut, excluded);
  }

  // Periods, which hold their start and not their end

  theoretical(from: number, to: number, location?: string) {
    // This and the next four queries first pick the sale lines of the period and then evaluate
    // only those.
    return usage.theoretical(usage.linesIn(this.sales, from, to), location);
  }

  theoreticalBySku(from: number, to: number, location?: string): Map<string, Map<string, number>> {
    return usage.theoreticalBySku(usage.linesIn(this.sales, from, to), location);
  }

  usageTotals(from: number, to: number) {
    // Takes no location because its totals are kept by key, which already names the location.
    return usage.usageTotals(usage.linesIn(this.sales, from, to));
  }

  voidedAfterSend(from: number, to: number, location?: string): Map<string, number> {
    return usage.voidedAfterSend(usage.linesIn(this.sales, from, to), location);
  }

  usageLines(code: string, from: number, to: number, location?: string): usage.UsageLine[] {
    return usage.usageLines(usage.linesIn(this.sales, from, to), code, location);
  }

  recordedWaste(from: number, to: number, location?: string): RecordedWaste[] {
    // Receives the whole ledger, since the report joins wasted lines with the losses of batches
    // and portionings.
    return recordedWaste(this, from, to, location);
  }

  receiptsIn(from: number, to: number): StoreEvent<"StockReceived">[] {
    // A record that was sent again appears once, in its latest form.
    return this.movements.eventsIn("StockReceived", from, to);
  }

  returnsIn(from: number, to: number): StoreEvent<"StockReturned">[] {
    return this.movements.eventsIn("StockReturned", from, to);
  }

  transfersIn(from: number, to: number): StoreEvent<"StockTransferred">[] {
    return this.movements.eventsIn("StockTransferred", from, to);
  }

  movesIn(from: number, to: number): StoreEvent<"StockMoved">[] {
    return this.movements.eventsIn("StockMoved", from, to);
  }

  batchesIn(from: number, to: number): StoreEvent<"BatchMade">[] {
    return this.movements.eventsIn("BatchMade", from, to);
  }

  portionsIn(from: number, to: number): StoreEvent<"StockPortioned">[] {
    return this.movements.eventsIn("StockPortioned", from, to);
  }

  shiftsIn(from: number, to: number): ShiftView[] {
    // The opening decides: a shift that was opened before `from` is not listed, even if it ran on
    // into the period.
    return this.cash.openedIn(from, to);
  }
}
