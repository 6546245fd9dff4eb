// One shift of a drawer, from its opening to its first Z count. Payments and refunds belong to it by
// their drawer and their time; movements and counts name it, whenever they were made.
import { compareByTime } from "../events/compare-by-time.ts";
import type { StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { nonEmpty } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import type { DrawerCount, ShiftInfo, ShiftView } from "./cash-view.ts";
import { PaymentTally } from "./payment-tally.ts";
import { type CashPayment, type CashRefund, type DrawerWindow, isCash, type Takings } from "./takings.ts";

type Count = StoreEvent<"DrawerCounted">;

/** The events that carry a shift's id. They are kept apart from the shift, whose opening may arrive last. */
export class ShiftEntries {
  readonly moves = new Map<string, Payload<"CashMoved">>();
  readonly xCounts = new Map<string, Count>();
  z: Count | undefined;

  /** The earliest Z count stands, and so does the earliest record of an X count that was recorded twice. */
  addCount(count: Count): void {
    const { kind, count_id } = count.data;
    const held = kind === "x" ? this.xCounts.get(count_id) : this.z;
    if (held && compareByTime(held, count) <= 0) return;
    if (kind === "x") this.xCounts.set(count_id, count);
    else this.z = count;
  }
}

export class Shift implements DrawerWindow {
  readonly drawer: string;
  readonly from: number;
  readonly opening: ShiftInfo;
  private tally: PaymentTally | undefined;
  private shown: ShiftView | undefined;

  constructor(
    readonly opened: StoreEvent<"ShiftOpened">,
    readonly entries: ShiftEntries,
    private readonly takings: Takings,
  ) {
    this.drawer = opened.data.drawer;
    this.from = opened.device_time;
    this.opening = { shift_id: opened.data.shift_id, drawer: this.drawer, opened_at: this.from };
  }

  get until(): number {
    return this.entries.z?.device_time ?? Infinity;
  }

  get isShown(): boolean {
    return this.shown !== undefined;
  }

  covers({ drawer, t }: CashRefund): boolean {
    return t >= this.from && t <= this.until && drawer === this.drawer;
  }

  take(payment: CashPayment): void {
    if (this.tally?.accepts(payment)) this.tally.add(this.takings.amended(payment));
    else this.tally = undefined;
    this.shown = undefined;
  }

  /** For a change that leaves the payments as they are. */
  forgetView(): void {
    this.shown = undefined;
  }

  forgetAll(): void {
    this.tally = undefined;
    this.shown = undefined;
  }

  view(): ShiftView {
    this.tally ??= new PaymentTally(this.takings.paymentsIn(this));
    this.shown ??= shiftView(this, this.tally, this.takings.refundsIn(this));
    return this.shown;
  }
}

function shiftView({ opened, entries }: Shift, tally: PaymentTally, refunds: CashRefund[]): ShiftView {
  const { shift_id, drawer, float, by } = opened.data;
  const { moves, xCounts, z } = entries;
  const moved = { pay_in: 0, pay_out: 0, drop: 0 };
  for (const { kind, amount } of moves.values()) moved[kind] += amount;
  const { cash, ...otherMethods } = tally.totals;
  const cashRefunds = sumBy(refunds, ({ method, amount }) => (isCash(method) ? amount : 0));
  return omitAbsent({
    shift_id,
    drawer,
    float,
    by,
    opened_at: opened.device_time,
    cash_sales: cash,
    cash_refunds: cashRefunds,
    pay_in: moved.pay_in,
    pay_out: moved.pay_out,
    drops: moved.drop,
    move_ids: nonEmpty([...moves.keys()].sort(compareText)),
    expected: float + cash - cashRefunds + moved.pay_in - moved.pay_out - moved.drop,
    ...otherMethods,
    orders: tally.orders.size,
    x_counts: [...xCounts.values()].sort(compareByTime).map(drawerCount),
    x_count_ids: nonEmpty([...xCounts.keys()].sort(compareText)),
    z: z && omitAbsent({ ...drawerCount(z), by: z.data.by, approved_by: z.data.approved_by }),
    card_tips: z ? undefined : tally.cardTips,
    untipped: z ? undefined : tally.untippedPayments(),
  });
}

function drawerCount({ device_time, data }: Count): DrawerCount {
  return { at: device_time, counted: data.counted, variance: data.variance };
}
