// A device that has traded for years starts on its last days and on what all days before add up to.
//
// The log is cut where a trading day was opened, so that the last seven closed days lie after the cut. Of the events
// behind it, those that a screen or a command may still ask about are kept, and folded again one by one: unfinished
// orders, open drawers and drafts, customers, open bookings, rounds of a day, the latest roster. Of all others only
// sums are left (stock, costs, cashed-up drawers, the number of events) and the codes of their vouchers. So the state
// has no more orders, tickets, punches and table locks than those, and is else the one that the whole log gives.
// An event that comes late for a day behind the cut is folded on top: its sale, stock and money count at once. What
// it changes in sums that are already made (a count's difference, an order that is no longer held) is right again
// once the cut is made anew, from an earlier one; whoever stores cuts does that at its next start.
import { isCountedPosting } from "../accounts/account-balance.ts";
import { drawerOf } from "../cash/takings.ts";
import { type CustomerRecord, withSave } from "../customers/customer-record.ts";
import type { EventEnvelope, StoreEvent } from "../events/envelope.ts";
import type { MoneylessEventType } from "../events/payloads.ts";
import { isEventOf, isStoreEvent } from "../events/validate-event.ts";
import { dayMs } from "../formats/days.ts";
import { BusinessDays } from "../orders/business-days.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { voucherCodes } from "../orders/order-lookup.ts";
import { isLeftFor } from "../orders/outlives-its-day.ts";
import type { Projector, ProjectorBase } from "../orders/projector.ts";
import type { AccountPosting } from "../orders/till-state.ts";
import { unissuedGiftLines } from "../sales/vouchers/voucher-lines.ts";

const closedDaysKept = 7;
/** Cutting costs as much as folding what is cut, so it is not done every day. */
const closedDaysAtMost = 10;

export interface CutPlace {
  /** The first trading day after the cut. */
  day: string;
  /** The event that opened it. Those with a greater id lie after the cut. */
  upTo: string;
  at: number;
}

export interface LogCut extends CutPlace {
  /** The events behind the cut that are still asked about. */
  kept: readonly EventEnvelope[];
  /** What stands for the others. */
  base: ProjectorBase;
}

export function liesBehind(event: EventEnvelope, { upTo }: CutPlace): boolean {
  return event.id <= upTo;
}

/**
 * Whether an event that was not there when the log was cut changes what was added up. Its day tells, because a
 * device whose clock is wrong gives all its events old ids.
 */
export function reachesBehind(event: EventEnvelope, cut: CutPlace): boolean {
  if (isEventOf(event, ["StockCounted"]) && event.data.started_at < cut.at) return true;
  return liesBehind(event, cut) && event.business_day < cut.day;
}

function daysOf(events: readonly EventEnvelope[]): BusinessDays {
  const days = new BusinessDays();
  for (const event of events) if (isEventOf(event, ["DayOpened", "DayClosed"])) days.file(event);
  return days;
}

/** Where to cut next. None until enough days have been closed since the last cut, `from`. */
export function nextCutPlace(events: readonly EventEnvelope[], from = ""): CutPlace | undefined {
  const closed = daysOf(events)
    .daysThatAre("closed")
    .filter((day) => day >= from);
  const day = closed[closed.length - closedDaysKept];
  if (day === undefined || closed.length < closedDaysAtMost) return undefined;

  const openings = events.filter((event) => isEventOf(event, ["DayOpened"]));
  const opening = openings.find(({ business_day }) => business_day === day);
  if (!opening) return undefined;
  const place = { day, upTo: opening.id, at: opening.device_time };
  // Days that were opened by a clock gone wrong give no place to cut at.
  const inOrder = openings.every((other) => other.business_day <= day || !liesBehind(other, place));
  const whole = !events.some((event) => !liesBehind(event, place) && reachesBehind(event, place));
  return inOrder && whole ? place : undefined;
}

/** `projector` has folded the events behind the place, on top of `base`, and nothing else. */
export function cutLog(
  projector: Projector,
  behind: readonly EventEnvelope[],
  place: CutPlace,
  base?: ProjectorBase,
): LogCut {
  const asked = askedOrders(projector, behind, place.day);
  const kept = behind.filter(stillAsked(projector, behind, place, asked));
  const keptSales = new Set(
    kept.flatMap((event) => (isEventOf(event, ["LineAdded"]) ? `sale:${event.data.line_id}` : [])),
  );
  return {
    ...place,
    kept,
    base: {
      events: (base?.events ?? 0) + behind.length - kept.length,
      unknown: base?.unknown ?? 0,
      stock: projector.stock.foldAt(Infinity, (delta) => keptSales.has(delta)),
      vouchers: voucherCodes(
        Object.values(projector.state().orders).filter(({ id }) => !asked.has(id)),
        base?.vouchers,
      ),
    },
  };
}

const drawerMoney = ["PaymentAdded", "PaymentRefunded", "AccountPosted", "CashMoved"] as const;

function moneyId({ data }: StoreEvent<(typeof drawerMoney)[number]>): string {
  if ("refund_id" in data) return data.refund_id;
  if ("posting_id" in data) return data.posting_id;
  return "move_id" in data ? data.move_id : data.payment_id;
}

function stillAsked(
  projector: Projector,
  behind: readonly EventEnvelope[],
  { day, at }: CutPlace,
  askedIds: ReadonlySet<string>,
) {
  const { catalog, stock, attendance } = projector;
  const drawers = stock.cashViewCached().open;
  const drafts = new Set(stock.openDrafts().map(({ draft_id }) => draft_id));
  const { meal_bookings, account_postings = [], closed_days = [], day_z = {} } = projector.state();
  const bookings = new Map(meal_bookings?.map((booking) => [booking.id, booking]));
  const shownDays = new Set([...daysOf(behind).daysThatAre("open"), ...closed_days, ...Object.keys(day_z)]);
  const marks = new Map<string, string>();
  for (const event of behind) {
    if (!isEventOf(event, ["AvailabilitySet"])) continue;
    const { code } = event.data;
    if (event.id > (marks.get(code) ?? "")) marks.set(code, event.id);
  }
  const isDrawerOpen = (id: string) => drawers.some(({ shift_id }) => shift_id === id);
  const inOpenDrawer = (event: StoreEvent) => {
    if (event.type === "CashMoved") return isDrawerOpen(event.data.shift_id);
    const drawer = drawerOf(event, event.device);
    return drawers.some((shift) => shift.drawer === drawer && shift.opened_at <= event.device_time);
  };
  const isAsked = (orderId = "") => askedIds.has(orderId);
  // Of a drawer that nobody cashes up only the money is kept, or all of its orders would be. What two tills have
  // recorded is money of one drawer only, which both records tell.
  const openMoney = new Set(
    behind.flatMap((event) => (isEventOf(event, drawerMoney) && inOpenDrawer(event) ? moneyId(event) : [])),
  );
  // Head office may have counted one of two records of a posting, which then stands for both.
  const accounts = catalog.hq?.accounts;
  const isCounted = (posting: AccountPosting) => !accounts || isCountedPosting(posting, accounts);
  const uncounted = new Set(account_postings.flatMap((posting) => (isCounted(posting) ? [] : posting.id)));
  const saves = lastingSaves(behind);
  // Rosters are shown by the week, and tell when somebody who is still on the clock should have gone.
  const clockedIn = attendance.view().on.map(({ since }) => since);
  const firstRostered = Math.min(at, ...clockedIn) - 7 * dayMs;

  return (event: EventEnvelope): boolean => {
    // A later version may know what this one does not.
    if (!isStoreEvent(event)) return true;
    switch (event.type) {
      case "DayOpened":
      case "DayClosed":
        return shownDays.has(event.data.business_day);
      case "RosterChanged":
        return Date.parse(event.data.day) >= firstRostered;
      case "LeaveRequested":
        return Date.parse(event.data.to) >= firstRostered;
      case "AvailabilitySet":
        return marks.get(event.data.code) === event.id;
      case "CustomerSaved":
        return saves.has(event);
      case "StaffClocked":
      case "PunchEdited":
        return event.business_day >= day || attendance.isOpen(event.data.clock_id);
      case "ShiftOpened":
      case "DrawerCounted":
        return isDrawerOpen(event.data.shift_id);
      case "StockCountDrafted":
        return drafts.has(event.data.draft_id);
      case "MealBooked":
      case "MealBookingCancelled":
      case "MealCollected":
      case "MealNoShow": {
        const booking = bookings.get(event.data.booking_id);
        return !booking || booking.status === "booked" || booking.date >= day;
      }
      case "CashMoved":
        return openMoney.has(moneyId(event));
      case "AccountPosted": {
        const id = moneyId(event);
        return uncounted.has(id) || openMoney.has(id) || isAsked(event.data.order_id);
      }
      case "PaymentAdded":
      case "PaymentRefunded":
        return openMoney.has(moneyId(event)) || isAsked(event.data.order_id);
      case "TenderCorrected":
      case "TipEntered":
        return openMoney.has(event.data.payment_id) || isAsked(event.data.order_id);
      // Added up in the base, or asked for by nobody.
      case "TableLockTaken":
      case "StockCounted":
      case "StockReceived":
      case "StockWasted":
      case "StockTransferred":
      case "StockMoved":
      case "BatchMade":
      case "StockPortioned":
      case "StockReturned":
      case "DrawerOpened":
      case "TrainingRecorded":
      case "FingerprintConsent":
      case "FaceConsent":
      case "CustomerConsent":
      case "DeviceCertified":
      case "ScreenPaired":
      case "ScreenUnpaired":
      case "DeviceRevoked":
      case "DeviceRestored":
      case "HolderChanged":
      case "DelegationGranted":
      case "DelegationRevoked":
        return false;
      default:
        event.type satisfies MoneylessEventType;
        return isAsked(event.data.order_id);
    }
  };
}

/**
 * Those of the day before the cut too, which are still paid, cancelled and refunded on the next one. Orders that were
 * merged, or share a payment, are kept or dropped together.
 */
function askedOrders(projector: Projector, behind: readonly EventEnvelope[], day: string): Set<string> {
  const openDays = daysOf(behind).daysThatAre("open");
  const { orders, closed_days = [] } = projector.state();
  const dayBefore = closed_days[closed_days.length - 1] ?? day;
  const isOwed = (order: DerivedOrder) =>
    isLeftFor(dayBefore, order) ||
    order.business_day >= dayBefore ||
    openDays.includes(order.business_day) ||
    // Its buyer is still owed the code.
    (order.status !== "voided" && unissuedGiftLines(order).length > 0);
  const asked = new Set(Object.values(orders).flatMap((order) => (isOwed(order) ? order.id : [])));
  return new Set([...asked].flatMap((id) => [...projector.familyOf(id)]));
}

/** The saves that the customers' records still show something of: an older one only fills what is missing. */
function lastingSaves(events: readonly EventEnvelope[]): Set<EventEnvelope> {
  const records = new Map<string, CustomerRecord>();
  const lasting = new Set<EventEnvelope>();
  const saves = events.filter((event) => isEventOf(event, ["CustomerSaved"]));
  for (const save of saves.reverse().sort((a, b) => b.data.used_at - a.data.used_at)) {
    const { customer_id, phone } = save.data;
    if (!phone) continue;
    const held = records.get(customer_id);
    const record = withSave(held, { ...save.data, phone });
    if (JSON.stringify(record) === JSON.stringify(held)) continue;
    records.set(customer_id, record);
    lasting.add(save);
  }
  return lasting;
}
