// Folds the store's log into its `TillState`. Every choice between events goes by event id, so the
// state does not depend on the order of arrival; taking it costs only what changed since the last time.
import { StaffClock } from "../attendance/staff-clock.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { EventDraft, EventEnvelope, StoreEvent } from "../events/envelope.ts";
import { isUlid } from "../events/ulid.ts";
import { eventTypes, isStoreEvent } from "../events/validate-event.ts";
import { keepBooksIn, regionFromConfig } from "../formats/region.ts";
import { soundItem } from "../menu/sound-item.ts";
import { stockLocationIds } from "../stock/locations.ts";
import { StockLedger } from "../stock/stock-ledger.ts";
import type { StockSnapshot } from "../stock/stock-snapshot.ts";
import { isFiniteNumber } from "../values/numbers.ts";
import type { UnknownRecord } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import { BusinessDays } from "./business-days.ts";
import type { Pass } from "./derive-tickets.ts";
import type { DerivedOrder } from "./derived-order.ts";
import { OrderBook } from "./order-book.ts";
import type { VoucherCodes } from "./order-lookup.ts";
import { StoreFacts } from "./store-facts.ts";
import type { TillState } from "./till-state.ts";

/** What stands for the events that an agent no longer folds. */
export interface ProjectorBase {
  events: number;
  /** How many of them were outside the vocabulary. */
  unknown: number;
  stock: StockSnapshot;
  vouchers?: VoucherCodes;
}

/** No schema tests the fields that the projections sort and file by, and a damaged log may hold anything. */
function hasSoundStamp({ id, business_day, device_time }: EventEnvelope): boolean {
  return typeof id === "string" && typeof business_day === "string" && isFiniteNumber(device_time);
}

function idText(id: unknown): string {
  return typeof id === "string" ? id : JSON.stringify(id ?? null);
}

function withSoundItem(event: StoreEvent<"LineAdded">): StoreEvent<"LineAdded"> {
  const item = soundItem(event.data.item);
  return item === event.data.item ? event : { ...event, data: { ...event.data, item } };
}

/** The payload's fields that say what an event is about, where that is no order. The first one present counts. */
const subjectFields = [
  "code",
  "table",
  "shift_id",
  "move_id",
  "receipt_id",
  "waste_id",
  "transfer_id",
  "count_id",
  "draft_id",
  "staff",
  "customer_id",
  "booking_id",
  "account",
  "business_day",
];

/** What no field names is about the whole store. */
function subjectOf({ type, data }: EventDraft | StoreEvent): string {
  const fields: UnknownRecord = { ...data };
  const field = subjectFields.find((name) => typeof fields[name] === "string");
  return field ? `${field} ${fields[field]}` : type;
}

function expeditersOf({ stations }: Catalog): string[] {
  return stations.filter(({ expediter }) => expediter).map(({ code }) => code);
}

/** The part of a catalogue that shapes every past ticket and stock balance. */
function layoutOf(catalog: Catalog): string {
  return JSON.stringify([expeditersOf(catalog), [...stockLocationIds(catalog)].sort()]);
}

export class Projector {
  readonly stock: StockLedger;
  readonly attendance = new StaffClock();
  /** In the order of arrival. */
  readonly rosterLog: StoreEvent<"RosterChanged" | "LeaveRequested">[] = [];

  /** Each device's greatest event id, of those that carry a time. */
  readonly latestIds = new Map<string, string>();
  /** The greatest event id about each thing that is no order: an item, a table, a shift, a person. */
  private readonly latestIdsBySubject = new Map<string, string>();

  private readonly book: OrderBook;
  private readonly days = new BusinessDays();
  private readonly facts = new StoreFacts();
  private readonly seen = new Set<string>();
  private readonly quarantined: string[] = [];
  private quarantinedSorted: string[] = [];
  private unknown = 0;
  private cache: TillState | undefined;

  constructor(
    private inForce: Catalog,
    private readonly base?: ProjectorBase,
  ) {
    keepBooksIn(regionFromConfig(inForce));
    this.stock = new StockLedger(inForce, base?.stock);
    const isOver: Pass["isOver"] = (...when) => this.days.isOver(...when);
    const pass = { expediters: expeditersOf(inForce), isOver };
    this.book = new OrderBook(pass, base?.vouchers);
  }

  get catalog(): Catalog {
    return this.inForce;
  }

  /**
   * Goes on under that catalogue without folding the log again. False, and nothing changes, when it has other
   * expediters or stock locations: that takes a new projector.
   */
  adoptCatalog(catalog: Catalog): boolean {
    if (layoutOf(catalog) !== layoutOf(this.inForce)) return false;
    this.inForce = catalog;
    keepBooksIn(regionFromConfig(catalog));
    this.stock.setCatalog(catalog);
    this.cache = undefined;
    return true;
  }

  /** Applied here, the base's not counted. */
  get eventCount(): number {
    return this.seen.size;
  }

  get unknownCount(): number {
    return this.unknown;
  }

  /**
   * The greatest id among the events that this one is weighed against: those of the same order, or of whatever
   * else it is about. An event that is to count must sort after it.
   */
  latestIdAbout(event: EventDraft): string {
    const { data } = event;
    if ("order_id" in data && data.order_id) return this.book.latestIdOf(data.order_id);
    return this.latestIdsBySubject.get(subjectOf(event)) ?? "";
  }

  /**
   * When that happened which the event follows, by the clock of the device that did it. Whether a day is open, and which
   * shift of a drawer took what money, is told by time alone: an event that lay before it would do nothing.
   */
  timeBefore(event: EventDraft, device: string): number {
    const { type, data } = event;
    if (type === "DayOpened" || type === "DayClosed") return this.days.lastTurn(data.business_day) ?? 0;
    return this.stock.cash.lastUse(event, device);
  }

  has(eventId: string): boolean {
    return this.seen.has(eventId);
  }

  /** False when the id was applied before. An unknown or damaged event is counted and changes nothing else. */
  apply(envelope: EventEnvelope): boolean {
    if (this.seen.has(envelope.id)) return false;
    this.seen.add(envelope.id);
    this.cache = undefined;
    if (!eventTypes.has(envelope.type)) this.unknown++;
    else if (!this.fold(envelope)) this.quarantined.push(idText(envelope.id));
    return true;
  }

  /** The same record until the next new event or catalogue. */
  state(): TillState {
    if (!this.cache) {
      const state = this.derive();
      state.stock = this.stock.stockViewCached(state.business_day);
      state.cash = this.stock.cashViewCached();
      state.attendance = this.attendance.view();
      this.cache = state;
    }
    return this.cache;
  }

  /** The state without `stock`, `cash` and `attendance`. */
  derive(): TillState {
    const { book, facts, base } = this;
    book.refresh();
    if (this.quarantinedSorted.length < this.quarantined.length) {
      this.quarantinedSorted = [...this.quarantined].sort(compareText);
    }
    const { business_day, closed_days, day_z } = this.days.fields();
    const { unavailable, avail_marks } = facts.availability.view();
    const state: TillState = {
      business_day,
      orders: book.orders,
      get tickets() {
        return book.tickets.sorted();
      },
      unavailable,
      printed: facts.printed,
      locks: facts.locks.view(),
      conflicts: book.conflicts.tableConflicts(),
      quarantined: this.quarantinedSorted,
      unknown_events: (base?.unknown ?? 0) + this.unknown,
      event_count: (base?.events ?? 0) + this.seen.size,
      closed_days,
      avail_marks,
    };
    if (day_z) state.day_z = day_z;
    const postings = facts.postings.view();
    if (postings) state.account_postings = postings;
    const bookings = facts.bookings.view();
    if (bookings) state.meal_bookings = bookings;
    return state;
  }

  /** How an order would stand with these events too. Nothing is applied. */
  preview(orderId: string, events: readonly StoreEvent[]): DerivedOrder | undefined {
    return this.book.preview(orderId, events);
  }

  /** The ids of the orders that have to be derived together: the order, and all that merges or a payment tie to it. */
  familyOf(orderId: string): ReadonlySet<string> {
    return this.book.familyOf(orderId);
  }

  /** The ids of closed and voided orders, ascending. */
  finishedOrderIds(): readonly string[] {
    this.book.refresh();
    return this.book.finished;
  }

  /**
   * The ids of the orders derived anew since the last call, for the one caller that sends patches.
   * No ticket has changed but theirs (`ticketsOfOrder`), and an order never goes away.
   */
  takeChangedOrderIds(): string[] {
    this.book.refresh();
    return this.book.takeChanged();
  }

  private fold(envelope: EventEnvelope): boolean {
    if (!isStoreEvent(envelope) || !hasSoundStamp(envelope)) return false;
    const event = envelope.type === "LineAdded" ? withSoundItem(envelope) : envelope;
    try {
      // The ledger goes first: it alone reads fields that no schema has tested.
      this.stock.apply(event);
      this.attendance.apply(event);
      this.file(event);
      this.noteId(event);
      return true;
    } catch {
      // The state reports it, under `quarantined`.
      return false;
    }
  }

  private noteId(event: StoreEvent): void {
    const { id, device, data } = event;
    if (!isUlid(id)) return;
    if (id > (this.latestIds.get(device) ?? "")) this.latestIds.set(device, id);
    // The book keeps the order's events themselves.
    if ("order_id" in data) return;
    const subject = subjectOf(event);
    if (id > (this.latestIdsBySubject.get(subject) ?? "")) this.latestIdsBySubject.set(subject, id);
  }

  private file(event: StoreEvent): void {
    const { book, facts } = this;
    switch (event.type) {
      case "OrderOpened":
      case "LineAdded":
      case "LineVoided":
      case "OrderSent":
      case "CourseFired":
      case "TicketBumped":
      case "TicketRecalled":
      case "PaymentAdded":
      case "PaymentRefunded":
      case "TenderCorrected":
      case "TipEntered":
      case "OrderClosed":
      case "OrderVoided":
      case "OrderCollected":
      case "OrderLocked":
      case "OrderCustomerSet":
      case "DiscountApplied":
      case "DiscountRemoved":
      case "ServiceChargeSet":
      case "PriceOverridden":
      case "VoucherIssued":
      case "TableMoved":
      case "ServerTransferred":
      case "CoversSet":
      case "BillPrinted":
      case "TableCleared":
      case "AggregatorStatusSet":
      case "DeliveryUpdated":
        book.file(event.data.order_id, event);
        break;
      case "TablesMerged":
        book.file(event.data.order_id, event);
        book.file(event.data.from_order_id, event);
        break;
      case "AccountPosted":
        facts.postings.offer(event.data.posting_id, event);
        if (event.data.order_id) book.file(event.data.order_id, event);
        break;
      case "DayOpened":
      case "DayClosed":
        this.days.file(event);
        book.turnDay(event.data.business_day);
        break;
      case "TicketPrinted":
        facts.notePrint(event);
        break;
      case "AvailabilitySet":
        facts.availability.offer(event.data.code, event);
        break;
      case "TableLockTaken":
        facts.locks.offer(event.data.table, event);
        break;
      case "MealBooked":
        facts.bookings.offer(event.data.booking_id, event);
        break;
      case "MealBookingCancelled":
        facts.closeBooking(event.data.booking_id, "cancelled");
        break;
      case "MealNoShow":
        facts.closeBooking(event.data.booking_id, "no_show");
        break;
      case "MealCollected":
        facts.closeBooking(event.data.booking_id, "collected");
        break;
      case "RosterChanged":
      case "LeaveRequested":
        this.rosterLog.push(event);
        break;
      // Folded by the stock ledger and the staff clock alone.
      case "StockCounted":
      case "StockCountDrafted":
      case "StockReceived":
      case "StockWasted":
      case "StockTransferred":
      case "StockMoved":
      case "BatchMade":
      case "StockPortioned":
      case "StockReturned":
      case "ShiftOpened":
      case "CashMoved":
      case "DrawerCounted":
      case "StaffClocked":
      case "PunchEdited":
      // Only kept: the state shows nothing of them.
      case "NoteAdded":
      case "UpsellNoted":
      case "DrawerOpened":
      case "TrainingRecorded":
      case "FingerprintConsent":
      case "FaceConsent":
      case "CustomerSaved":
      case "CustomerConsent":
      case "RewardsJoined":
      case "DeviceCertified":
      case "ScreenPaired":
      case "ScreenUnpaired":
      case "DeviceRevoked":
      case "DeviceRestored":
      case "HolderChanged":
      case "DelegationGranted":
      case "DelegationRevoked":
        break;
      default:
        event satisfies never;
    }
  }
}
