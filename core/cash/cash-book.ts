// The store's drawer shifts. Only those in the cash view are kept up to date as money comes in; any
// other is added up when it is asked for. A shift that nothing touched keeps its view.
import type { EventDraft, StoreEvent } from "../events/envelope.ts";
import type { MoneylessEventType } from "../events/payloads.ts";
import { entryOf } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import type { CashView, ShiftInfo, ShiftView } from "./cash-view.ts";
import { Shift, ShiftEntries } from "./shift.ts";
import { accountPayment, type CashPayment, drawerOf, orderPayment, Takings } from "./takings.ts";

/**
 * Counted from the newest opening backwards; it limits both the closed shifts that are watched and
 * the list after the base shifts are merged in.
 */
const listedClosedShifts = 20;

/**
 * Events go in through `apply`, which stores them and drops or extends the sums of the watched
 * shifts they touch; `view` then rebuilds only what was dropped. The other readers build new Shift
 * objects over the same takings and entries, so they leave the watched ones as they are.
 */
export class CashBook {
  private readonly takings = new Takings();
  private readonly shifts = new Map<string, Shift>();
  /**
   * Kept apart from the shifts, so a count or movement that arrives before its ShiftOpened event
   * is not lost: the shift picks up the same entries when it is made.
   */
  private readonly entries = new Map<string, ShiftEntries>();
  /**
   * By movement id, the event that counts at present.
   */
  private readonly firstMoves = new Map<string, StoreEvent<"CashMoved">>();
  private readonly lastUses = new Map<string, number>();
  private watched: Shift[] = [];
  /**
   * False once a shift was opened or counted, since either can change which shifts are open or
   * among the latest closed.
   */
  private watchedAreCurrent = false;
  /**
   * The last result of `view`. It and its lists are replaced only when an entry differs, so
   * callers can compare by identity.
   */
  private shown: CashView = { open: [], closed: [] };

  constructor(private readonly baseClosed: readonly ShiftView[]) {}

  apply(event: StoreEvent): void {
    const drawer = this.drawerOf(event, event.device);
    // The maximum keeps a late arrival from turning the time back: 500 followed by 300 stays 500.
    if (drawer) this.lastUses.set(drawer, Math.max(event.device_time, this.lastUses.get(drawer) ?? 0));
    switch (event.type) {
      case "PaymentAdded":
        this.addPayment(orderPayment(event));
        break;
      case "AccountPosted":
        this.addPayment(accountPayment(event));
        break;
      case "PaymentRefunded":
        this.addRefund(event);
        break;
      case "TenderCorrected":
      case "TipEntered":
        this.takings.amend(event);
        this.paymentChanged(event.data.payment_id);
        break;
      case "ShiftOpened":
        this.openShift(event);
        break;
      case "CashMoved":
        this.addMove(event);
        break;
      case "DrawerCounted":
        this.entriesOf(event.data.shift_id).addCount(event);
        // A Z count moves the end of the shift, so its payment sums go as well as its view. A
        // shift that is not opened yet has nothing to forget.
        this.shifts.get(event.data.shift_id)?.forgetAll();
        this.watchedAreCurrent = false;
        break;
      default:
        // Fails to compile when an event type that is not listed as moneyless has no case above.
        event.type satisfies MoneylessEventType;
    }
  }

  /** When the event's drawer was last opened, counted, or took or gave money; 0 for never, or without a drawer. */
  lastUse(event: EventDraft, device: string): number {
    return this.lastUses.get(this.drawerOf(event, device) ?? "") ?? 0;
  }

  view(): CashView {
    if (!this.watchedAreCurrent) this.chooseWatched();
    else if (this.watched.every((shift) => shift.isShown)) return this.shown;
    const views = this.watched.map((shift) => shift.view());
    const open = keepIfSame(
      this.shown.open,
      views.filter(({ z }) => !z),
    );
    // A shift with a Z count moves from the open list to this one, where the base shifts join it.
    const closed = keepIfSame(this.shown.closed, this.withBase(views.filter(({ z }) => z)));
    if (open !== this.shown.open || closed !== this.shown.closed) this.shown = { open, closed };
    return this.shown;
  }

  /**
   * Adds everything up anew from the stored takings and entries, without using or changing what
   * `view` holds.
   */
  freshView(): CashView {
    return {
      open: this.stillOpen().map(({ opened }) => this.shiftView(opened)),
      closed: this.closedBefore(Infinity),
    };
  }

  shiftView(opened: StoreEvent<"ShiftOpened">): ShiftView {
    return this.shiftOf(opened).view();
  }

  shiftsInfo(): ShiftInfo[] {
    return [...this.shifts.values()].map(({ opening, entries }) =>
      omitAbsent({ ...opening, z_at: entries.z?.device_time }),
    );
  }

  /**
   * `from` is included and `to` is not, so adjoining ranges never share a shift.
   */
  openedIn(from: number, to: number): ShiftView[] {
    const shifts = this.oldestFirst().filter((shift) => shift.from >= from && shift.from < to);
    return shifts.map(({ opened }) => this.shiftView(opened));
  }

  closedBefore(cut: number): ShiftView[] {
    return this.withBase(this.latestClosed(cut).map(({ opened }) => this.shiftView(opened)));
  }

  /** Another till may count a drawer, by a clock of its own. */
  private drawerOf(event: EventDraft | StoreEvent, device: string): string | undefined {
    if (event.type !== "DrawerCounted") return drawerOf(event, device);
    // A count belongs to the drawer of its shift, whichever till sent it; the sending device
    // stands in while the shift is unknown.
    return this.shifts.get(event.data.shift_id)?.drawer ?? device;
  }

  private addPayment(payment: CashPayment | undefined): void {
    if (!payment) return;
    // A false result means that the payment cannot simply be added on top, so the shifts concerned
    // start their sums again. Otherwise each watched shift that covers it takes it as it comes.
    if (!this.takings.addPayment(payment)) this.paymentChanged(payment.id);
    else for (const shift of this.watched) if (shift.covers(payment)) shift.take(payment);
  }

  private addRefund(event: StoreEvent<"PaymentRefunded">): void {
    for (const refund of this.takings.addRefund(event)) {
      // Only the view goes: the payment tally holds no refunds and stays valid.
      for (const shift of this.watched) if (shift.covers(refund)) shift.forgetView();
    }
  }

  /** Of a movement that was recorded twice, the event with the smaller id counts. */
  private addMove(event: StoreEvent<"CashMoved">): void {
    const { move_id, shift_id } = event.data;
    const held = this.firstMoves.get(move_id);
    if (held && held.id < event.id) return;
    if (held) {
      // The replaced event may name another shift, so its movement is removed there before the new
      // one is stored.
      this.entriesOf(held.data.shift_id).moves.delete(move_id);
      this.shifts.get(held.data.shift_id)?.forgetView();
    }
    this.firstMoves.set(move_id, event);
    this.entriesOf(shift_id).moves.set(move_id, event.data);
    this.shifts.get(shift_id)?.forgetView();
  }

  private paymentChanged(paymentId: string): void {
    for (const payment of this.takings.recordsOf(paymentId)) {
      // A payment tally can only add, so a changed payment means summing the shift again.
      for (const shift of this.watched) if (shift.covers(payment)) shift.forgetAll();
    }
  }

  private openShift(opened: StoreEvent<"ShiftOpened">): void {
    const held = this.shifts.get(opened.data.shift_id);
    // Of two openings with one shift id, the smaller event id wins in whatever order they arrive.
    // The entries are looked up by shift id and survive the exchange.
    if (held && held.opened.id < opened.id) return;
    this.shifts.set(opened.data.shift_id, this.shiftOf(opened));
    this.watchedAreCurrent = false;
  }

  private chooseWatched(): void {
    const watched = [...this.stillOpen(), ...this.latestClosed(Infinity)];
    // A shift that leaves the watch gets no more payments, so sums it kept would be out of date if
    // it were watched again. Those that stay are the same objects and keep theirs.
    for (const shift of this.watched) if (!watched.includes(shift)) shift.forgetAll();
    this.watched = watched;
    this.watchedAreCurrent = true;
  }

  private withBase(closed: ShiftView[]): ShiftView[] {
    if (this.baseClosed.length === 0) return closed;
    // A shift that this book closed itself replaces the base view with its id. With twenty base
    // shifts and one newer closed here, the oldest base shift falls out.
    return this.baseClosed
      .filter((base) => !closed.some(({ shift_id }) => shift_id === base.shift_id))
      .concat(closed)
      .sort(compareOpenings)
      .slice(-listedClosedShifts);
  }

  private stillOpen(): Shift[] {
    return this.oldestFirst().filter(({ entries }) => !entries.z);
  }

  private latestClosed(before: number): Shift[] {
    return this.oldestFirst()
      .filter(({ until }) => until < before)
      .slice(-listedClosedShifts);
  }

  private oldestFirst(): Shift[] {
    return [...this.shifts.values()].sort((a, b) => compareOpenings(a.opening, b.opening));
  }

  private shiftOf(opened: StoreEvent<"ShiftOpened">): Shift {
    return new Shift(opened, this.entriesOf(opened.data.shift_id), this.takings);
  }

  private entriesOf(shiftId: string): ShiftEntries {
    return entryOf(this.entries, shiftId, () => new ShiftEntries());
  }
}

function compareOpenings(a: ShiftInfo, b: ShiftInfo): number {
  // The id settles ties, so shifts opened at the same instant keep a fixed order.
  return a.opened_at - b.opened_at || compareText(a.shift_id, b.shift_id);
}

function keepIfSame<T>(held: T[], fresh: T[]): T[] {
  // Entries are compared by identity, which works because an untouched shift returns the same view
  // object.
  return held.length === fresh.length && held.every((entry, index) => entry === fresh[index]) ? held : fresh;
}
