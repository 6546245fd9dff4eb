// A stretch of trade on one web till or three, decided by a seed, in which everything goes wrong: then calm, and then
// their books and head office's must agree.
import { deepStrictEqual, ok } from "node:assert/strict";
import {
  addDays,
  aggregatorOrderId,
  type CommandArgs,
  type CommandResult,
  canonicalJson,
  dayMs,
  type EventEnvelope,
  emptyTillState,
  indexBy,
  isFinished,
  isRecord,
  minuteMs,
  type TillState,
} from "#core";
import { askedState, testDay } from "#core/testing";
import { SimulatedBrowser } from "./simulated-browser.ts";
import { noMishaps, SimulatedStore } from "./simulated-store.ts";

const tradeMs = 90_000;
const ordersPerDay = 4;
const longestCalmMs = 5 * minuteMs;
const skus = ["COLA", "BURGER", "MARG"];
/** The last is a clock whose battery is empty. */
const skewsMs = [0, 0, 900, -4000, 9 * minuteMs, -25 * minuteMs, 120 * minuteMs, -3000 * dayMs];

type Press = [name: string, args?: CommandArgs];

const nextDay = (closed: unknown) =>
  Array.isArray(closed) && closed.length > 0 ? addDays(String(closed.toSorted().at(-1)), 1) : testDay;

/** What a cashier might press next, going by the screen. The order may be another till's. */
function nextPress({ screen }: SimulatedBrowser, { dice }: SimulatedStore): Press {
  const day = screen.fields.get("business_day");
  if (!day) return ["openDay", { business_day: nextDay(screen.fields.get("closed_days")) }];
  const open = [...screen.orders.values()].filter(({ status }) => status !== "closed" && status !== "voided");
  const today = [...screen.orders.values()].filter((order) => order.business_day === day);
  const closing = today.length > ordersPerDay;
  const order = dice.pickIfAny(open.slice(-4));
  if (!order || (!closing && dice.chance(0.15))) return [closing ? "closeDay" : "openOrder"];
  const order_id = order.id;
  const addLine: Press = ["addLine", { order_id, line: { sku: dice.pick(skus), qty: dice.between(1, 3) } }];
  if (order.lines.length === 0) return addLine;
  const ticket = dice.pickIfAny([...screen.tickets.values()].filter(({ bumped }) => !bumped));
  const payment_id = `pay-${dice.fraction()}`;
  const settle: Press =
    order.due > 0
      ? ["addPayment", { order_id, payment_id, method: "card", terminal_ref: payment_id }]
      : ["closeOrder", { order_id }];
  if (closing) return settle;
  const presses: Press[] = [
    addLine,
    addLine,
    ["sendOrder", { order_id }],
    settle,
    settle,
    settle,
    ["voidLine", { order_id, line_id: dice.pick(order.lines).line_id, reason: "other" }],
    ["bumpTicket", { order_id: ticket?.order_id, station: ticket?.station }],
  ];
  return dice.pick(presses);
}

function isCommandResult(result: unknown): result is CommandResult {
  return isRecord(result) && Array.isArray(result.events);
}

class TradingDay {
  readonly store: SimulatedStore;
  private readonly tills: SimulatedBrowser[];
  /** The events of every command that was answered "ok". */
  private readonly promised: EventEnvelope[] = [];
  /** The platforms' orders that a till has confirmed. */
  private readonly confirmed = new Set<string>();
  /** The presses for each payment that were not refused: some never heard an answer. */
  private readonly payments = new Map<unknown, number>();
  private trading = true;

  constructor(seed: number) {
    this.store = new SimulatedStore(seed);
    // On its own, a till has nobody whose events would cover up for what it has lost.
    const tills = this.store.dice.pick([1, 3]);
    this.tills = Array.from({ length: tills }, () => new SimulatedBrowser(this.store));
    this.store.desk.office.answerOffer = (answer) => {
      if (answer.ok) this.confirmed.add(aggregatorOrderId("mrd", answer.key));
    };
  }

  async trade(): Promise<void> {
    const { store } = this;
    const { dice } = store;
    // Some days are nearly sound and some are dreadful.
    const luck = dice.pick([0.2, 1, 1, 3]);
    store.odds = {
      late: 0.04 * luck,
      repeated: 0.04 * luck,
      failedWrite: 0.04 * luck,
      killedWriting: 0.01 * luck,
    };
    const alone = this.tills.length === 1;
    for (const till of this.tills) {
      till.clockSkewMs = dice.pick(skewsMs);
      till.reload();
      this.often(alone ? 1000 : 2000, () => this.press(till));
      this.often(20_000 / luck, () => this.upset(till));
    }
    this.often(20_000, () => this.publishCatalog());
    this.often(20_000, () => this.sendPlatformOrder());
    await store.time.pass(alone ? 3 * tradeMs : tradeMs);
  }

  async calmDown(): Promise<void> {
    this.trading = false;
    this.store.odds = noMishaps;
    for (const till of this.tills) till.setOnline(true);
    // What was sent late has arrived by then.
    await this.store.time.pass(21_000);
    await this.settle();
  }

  async audit(): Promise<void> {
    const { desk, complaints } = this.store;
    deepStrictEqual(complaints, [], "Head office has refused something");
    deepStrictEqual(
      this.tills.flatMap((till) => till.warnings),
      [],
      "A till has warned",
    );

    const atOffice = indexBy(desk.store.log, ({ id }) => id);
    ok(atOffice.size === desk.store.log.length, "Head office holds an event twice");
    const gone = new Set(this.tills.flatMap((till) => [...till.gone]));
    for (const { id, device, type, data } of this.promised) {
      const kept = sameJson(atOffice.get(id)?.data, data);
      ok(kept || gone.has(id), `${device} answered "ok" for a lost ${type}`);
    }
    const { orders, quarantined } = desk.store.state();
    for (const id of this.confirmed) {
      ok(orders[id] || gone.has(id), "A platform's order was confirmed and lost");
    }
    const numbers = Object.values(orders).map(({ business_day, number }) => `${business_day} #${number}`);
    const repeats = numbers.length - new Set(numbers).size;
    // Until it has its lost orders back, a till gives their numbers again.
    ok(repeats === 0 || this.tills.some(({ restored }) => restored), "Two orders have one number");
    deepStrictEqual(quarantined, [], "An event is in quarantine");
    const payments = desk.store.log.flatMap(({ type, data }) =>
      type === "PaymentAdded" && isRecord(data) ? [data.payment_id] : [],
    );
    ok(new Set(payments).size === payments.length, "A payment is recorded twice");
    for (const id of payments) ok(this.payments.get(id), "A payment was refused, and is recorded");

    for (const till of this.tills) this.auditTill(till);
    // What the database holds must come to the same as what the page held.
    const reloaded = this.store.dice.pick(this.tills);
    reloaded.reload();
    await this.settle();
    this.auditTill(reloaded);
    this.store.count("events", desk.store.log.length);
  }

  private auditTill(till: SimulatedBrowser): void {
    const { store, logs } = this.store.desk;
    const { device, screen } = till;
    const stored = till.storedEvents();
    for (const { id, seq } of stored.filter((event) => event.device === device)) {
      ok(logs.of(device)[seq - 1]?.id === id, `Event ${seq} of ${device} is another one at head office`);
    }
    ok(stored.length === store.log.length, `${device} has not stored every event`);
    const state = store.state();
    // Its log may be cut behind the last seven closed days.
    const day = state.closed_days?.toSorted().at(-7) ?? "";
    const asked = (of: TillState) => askedState(of, store.catalog, day);
    ok(
      sameJson(asked(till.state() ?? emptyTillState()), asked(state)),
      `${device} holds another state than head office`,
    );
    // Of earlier days, a screen need not hold what is finished.
    const shown = Object.values(state.orders).filter(
      (order) =>
        screen.orders.has(order.id) || order.business_day === state.business_day || !isFinished(order),
    );
    ok(
      sameJson(
        Object.fromEntries(screen.orders),
        Object.fromEntries(shown.map((order) => [order.id, order])),
      ),
      `The screen of ${device} shows other orders`,
    );
  }

  private async settle(): Promise<void> {
    const { time, desk } = this.store;
    const inStep = ({ screen }: SimulatedBrowser) =>
      screen.status.cloud === "up" &&
      screen.status.outbox === 0 &&
      screen.catalog?.version === desk.store.catalog.version &&
      screen.fields.get("event_count") === desk.store.log.length;
    for (let waited = 0; !this.tills.every(inStep); waited += 3000) {
      ok(waited < longestCalmMs, "The tills do not get in step with head office");
      await time.pass(3000);
    }
  }

  private often(meanMs: number, act: () => void): void {
    this.store.time.after(this.store.dice.between(0, 2 * meanMs), () => {
      if (!this.trading) return;
      act();
      this.often(meanMs, act);
    });
  }

  private press(till: SimulatedBrowser): void {
    const { store } = this;
    if (!till.running) return;
    const [name, args] = nextPress(till, store);
    const send = async () => {
      const payment = args?.payment_id;
      const count = (more: number) => this.payments.set(payment, (this.payments.get(payment) ?? 0) + more);
      count(1);
      const { ok, result } = await till.command(name, args);
      if (!ok) count(-1);
      store.count(ok ? "commands ok" : "commands refused");
      if (ok && isCommandResult(result)) this.promised.push(...result.events);
    };
    void send();
    // A double press, and a press repeated later by somebody who saw no answer.
    if (store.dice.chance(0.2)) void send();
    if (name === "addPayment" && store.dice.chance(0.3)) store.time.after(3000, () => till.running && send());
  }

  private upset(till: SimulatedBrowser): void {
    const { dice, time } = this.store;
    const upsets = {
      "pages killed": () => till.reload(),
      "disks kept": () => till.keepDisk(),
      "disks gone back": () => till.restoreDisk(),
      "links cut": () => till.line?.cut(),
      "links gone silent": () => till.line?.mute(),
      "clocks set": () => {
        till.clockSkewMs = dice.pick(skewsMs);
      },
      outages() {
        till.setOnline(false);
        till.line?.cut();
        time.after(dice.between(1000, 20_000), () => till.setOnline(true));
      },
    };
    const [name, upset] = dice.pick(Object.entries(upsets));
    this.store.count(name);
    upset();
  }

  private publishCatalog(): void {
    const { store } = this.store.desk;
    const { version, products } = store.catalog;
    const dearer = products.map((one) =>
      typeof one.price === "number" ? { ...one, price: one.price + 100 } : one,
    );
    store.publish({ ...store.catalog, version: version + 1, products: dearer });
    this.store.count("catalogues");
  }

  private sendPlatformOrder(): void {
    const { dice, time } = this.store;
    const key = `order-${time.now}`;
    const intent = { source: "mrd", via: "direct", ref: key, lines: [{ sku: "BURGER", qty: 1 }] };
    dice.pick(this.tills).line?.tell({ kind: "AGG_ORDER", key, intent });
    this.store.count("platform orders");
  }
}

/** Whatever the order of their keys. */
function sameJson(one: unknown, other: unknown): boolean {
  return canonicalJson(one) === canonicalJson(other);
}

/** Throws what does not agree. Gives how often each thing happened, and the log that the day left. */
export async function simulateDay(seed: number) {
  const day = new TradingDay(seed);
  await day.trade();
  await day.calmDown();
  await day.audit();
  return { tally: day.store.tally, log: day.store.desk.store.log };
}
