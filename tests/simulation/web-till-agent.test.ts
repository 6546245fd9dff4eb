// What a day of the simulation does not show: each message's handling, the timers, and the wipe.
import { describe, expect, it, vi } from "vitest";
import {
  aggregatorOrderId,
  type Catalog,
  type DeviceMessage,
  type EventEnvelope,
  hourMs,
  Projector,
  wasteReasons,
} from "#core";
import {
  askedState,
  faithfulCustomer,
  foldEvents,
  restaurantLog,
  testCatalog,
  testDay,
  testStaff,
} from "#core/testing";
import { SimulatedBrowser } from "./simulated-browser.ts";
import { noMishaps, SimulatedStore } from "./simulated-store.ts";

/**
 * Starts a browser on a store of seed 1 and gives the tests their tools. A till has its day open
 * afterwards, so its own log then holds two events: the certificate and the opening of the day. A
 * kitchen screen or a board opens none.
 */
async function openTill(role: "till" | "kds" | "board" = "till", catalog?: Catalog) {
  const store = new SimulatedStore(1, catalog);
  const till = new SimulatedBrowser(store, role);
  const heard: DeviceMessage[] = [];
  const unanswered = new Set<string>();
  // Runs when a message arrives at head office, not when it is sent. A kind listed as unanswered
  // is still noted in `heard`, but head office never gets it. The list is read at each arrival, so
  // a test can change it midway.
  store.overhear = (message) => heard.push(message) > 0 && !unanswered.has(message.kind);
  const pass = (ms = 500) => store.time.pass(ms);
  till.reload();
  await pass(2000);

  // The time must pass between the press and the wait for its answer, as the virtual clock stands
  // still otherwise. A command that needs longer than `waitMs` would leave the test hanging.
  async function run(name: string, args = {}, waitMs?: number) {
    const answer = till.command(name, args);
    await pass(waitMs);
    return answer;
  }
  async function tell(message: object) {
    till.line?.tell(message);
    await pass();
  }
  const sent = <Kind extends DeviceMessage["kind"]>(kind: Kind) =>
    heard.filter((message): message is Extract<DeviceMessage, { kind: Kind }> => message.kind === kind);
  // Takes the last order on the screen for the one just opened. The sale is neither paid nor
  // closed, and makes three events.
  async function sell(sku: string) {
    await run("openOrder");
    const order_id = [...till.screen.orders.keys()].at(-1);
    await run("addLine", { order_id, line: { sku } });
    await run("sendOrder", { order_id });
  }

  if (role === "till") await run("openDay", { business_day: testDay });
  // The status is a function because each reload puts a new screen in place of the old one.
  return { store, till, unanswered, pass, run, tell, sent, sell, status: () => till.screen.status };
}

const platformOrder = { source: "mrd", via: "direct", ref: "R1", lines: [{ sku: "BURGER", qty: 1 }] };

describe("the log", () => {
  it("begins with the certificate, and names who is signed in whatever the message says", async () => {
    const { till, store, run } = await openTill();
    // The message claims another name and operator than the person signed in, and only the latter
    // may reach the log.
    till.signedIn = testStaff[0];
    await run("openShift", { float: 100, staff: "Max", operator_id: "max" });
    const own = store.desk.logs.of(till.device);
    expect(own[0]).toMatchObject({ seq: 1, type: "DeviceCertified", data: { cert: till.registration.cert } });
    expect(JSON.stringify(own.at(-1)?.data)).toContain('"Ann"');
    expect(JSON.stringify(own.at(-1)?.data)).not.toContain('"Max"');
  });

  it("counts another device's events up to a gap, the held ones too, and none of another store", async () => {
    const { till, tell, sent, pass } = await openTill();
    // Any stored event will do as a pattern: the copies differ in id, device and number, while one
    // of them also names another store.
    const [held] = till.storedEvents();
    const event = (seq: number, more?: Partial<EventEnvelope>) => ({
      ...held,
      id: `E${seq}`,
      device: "other",
      seq,
      ...more,
    });
    const counted = async (...events: unknown[]) => {
      await tell({ kind: "HB_RESP", vv: {}, events });
      // Long enough for another heartbeat, whose `vv` tells how far the till has counted the other
      // device.
      await pass(3000);
      return sent("HB").at(-1)?.vv.other;
    };
    // Event 3 lies behind a gap and the 2 is of another store, so the count stays at 1. The null
    // is passed over.
    expect(await counted(event(1), event(3), null, event(2, { store: "elsewhere" }))).toBe(1);
    // The missing 2 comes with an id that is already stored. It still closes the gap, and with the
    // 3 held since before the count becomes 3. The 9 claims to be the till's own and is not
    // stored.
    expect(await counted(event(2, { id: held?.id }), event(9, { device: till.device }))).toBe(3);
    expect(till.storedEvents().flatMap(({ id }) => id.match(/^E\d/) ?? [])).toEqual(["E1", "E3"]);
  });

  it("goes on above the numbers that head office has when its disk has gone back, and gets its lost sales again", async () => {
    const { store, till, sell, run, pass, status } = await openTill();
    till.keepDisk();
    await sell("COLA");
    till.restoreDisk();
    // Set before the machine is on again after 25 s, so that the new page can't ask head office
    // which numbers are taken.
    till.setOnline(false);
    await pass(30_000);
    expect(till.screen.orders.size).toBe(0);
    // More events than were lost, before and after another start.
    for (const sku of ["BURGER", "MARG"]) {
      await sell(sku);
      till.reload();
      await pass(2000);
    }
    // Two sales of three events each. The sale that was lost is on neither the disk nor the screen
    // yet.
    expect(status()).toMatchObject({ cloud: "down", outbox: 6 });
    till.setOnline(true);
    await pass(20_000);
    expect(status()).toMatchObject({ cloud: "up", outbox: 0 });
    expect(Object.keys(store.desk.store.state().orders)).toHaveLength(3);
    expect(till.state()).toEqual(store.desk.store.state());
    await run("openOrder");
    // Two events from the opening, three of the lost sale, six made offline and this last order:
    // 12 numbers, none missing and none given twice.
    expect(store.desk.logs.of(till.device).map(({ seq }) => seq)).toEqual([
      1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12,
    ]);
  });

  it("loses no sale on a machine that wakes from the same image every time", async () => {
    const { store, till, sell, pass, status } = await openTill();
    await sell("COLA");
    // The twin has the same device, keys and stored data, and goes on trading while `till` sleeps
    // with the older state.
    const lastTime = till.sleep();
    lastTime.reload();
    await pass(2000);
    for (const _sale of [1, 2]) void lastTime.command("openOrder");
    // Time for the twin to upload its two orders. Whatever falls due for the sleeping page in
    // these three minutes runs when it wakes.
    await pass(180_000);
    lastTime.switchOff();
    till.wake();
    await sell("BURGER");
    // The woken page still has its muted line, of which nobody tells it. It needs time to notice
    // and to open another one.
    await pass(60_000);
    expect(status()).toMatchObject({ cloud: "up", outbox: 0 });
    // The first sale, two orders of the twin and the sale after waking.
    expect(Object.keys(store.desk.store.state().orders)).toHaveLength(4);
    expect(till.state()).toEqual(store.desk.store.state());
  });

  it("leaves the stock of past sales alone under a new recipe, also after a reload", async () => {
    const { store, till, sell, pass, tell } = await openTill();
    const cans = () => till.state()?.stock?.rows.find(({ code }) => code === "CAN")?.on_hand;
    const first = testCatalog();
    const recipe = { version: 2, uses: [{ ingredient: "CAN", qty: 10 }] };
    const products = first.products.map((one) => (one.sku === "COLA" ? { ...one, recipe } : one));
    await sell("COLA");
    store.desk.store.publish({ ...first, version: first.version + 1, products });
    await pass();
    // The same version once more, but with the old recipe. Were it taken, the second sale would
    // use one can and not ten.
    await tell({ kind: "CONFIG", catalog: { ...first, version: first.version + 1 } });
    await sell("COLA");
    // One can for the sale under the old recipe and ten for the one under the new.
    expect(cans()).toBe(-11);
    till.reload();
    await pass(2000);
    expect(cans()).toBe(-11);
  });
});

describe("a log of many days", () => {
  const days = restaurantLog({ days: 30, ordersPerDay: 5, troubled: true, office: true });

  async function openOldTill() {
    const opened = await openTill();
    const { till, tell, pass } = opened;
    await tell({ kind: "HB_RESP", vv: {}, events: days });
    const restart = async () => {
      // The spy still calls the real method, so the number of calls tells how many events a start
      // folds. A start from a cut needs far fewer than one from the whole log.
      const applied = vi.spyOn(Projector.prototype, "apply");
      till.reload();
      await pass(5000);
      const folded = applied.mock.calls.length;
      applied.mockRestore();
      return folded;
    };
    // The default is read at each call. The comparison names a day because a till whose log is cut
    // need not hold everything from before it.
    const asked = (state = till.state()) =>
      state && askedState(state, till.registration.catalog, "2024-03-27");
    // The yardstick: every stored event folded from the beginning, without any cut.
    const whole = () => asked(foldEvents(till.storedEvents()).state());
    return { ...opened, restart, asked, whole };
  }

  it("is cut at a start, which gives the same state, also when the page is killed meanwhile", async () => {
    const { store, till, pass, run, restart, asked, whole } = await openOldTill();
    // The cut is made while most writes may kill the page and many of the others fail.
    store.odds = { ...noMishaps, killedWriting: 0.7, failedWrite: 0.3 };
    await restart();
    store.odds = noMishaps;
    await pass(5000);
    expect(asked()).toEqual(whole());
    // The whole log would be more than `days.length`, since the till has events of its own. Fewer
    // than 60 percent shows that the start used the cut.
    expect(await restart()).toBeLessThan(days.length * 0.6);
    expect(asked()).toEqual(whole());
    // The cut spares folding only: all the events are still in the database.
    expect(till.storedEvents().length).toBeGreaterThan(days.length);
    // With head office's history failing, the visits must be found in what the till itself has
    // stored.
    store.desk.office.history = () => Promise.reject(new Error("offline"));
    expect(await run("customerHistory", { phone: faithfulCustomer })).toMatchObject({
      result: { source: "local", visits: 30 },
    });
  });

  it("leaves nothing behind that head office lacks, and finds it again when head office has lost it", async () => {
    const { till, restart, status } = await openOldTill();
    // Offline, so that head office can't correct the number that the test writes for it.
    till.setOnline(false);
    till.line?.cut();
    const own = days.filter(({ device }) => device === "till-3");
    // Gives the events of one device to this till, numbered from 10 on. They keep their ids and so
    // replace the ones stored before.
    till.recorded(own.map((event, place) => ({ ...event, device: till.device, seq: place + 10 })));
    // Starts the till in the belief that head office has its events up to this number.
    const restartWith = (confirmed: number) => {
      till.kv.set("cloudvv", JSON.stringify({ [till.device]: confirmed }));
      return restart();
    };
    // The numbers begin at 10, so the last of them is the length plus 9.
    const last = own.length + 9;
    // Nearly everything of its own is still to be sent, so no cut is made and the whole log is
    // folded.
    expect(await restartWith(20)).toBeGreaterThan(days.length);
    // Now all is confirmed. This start makes the cut, and the next one profits from it.
    await restartWith(last);
    expect(await restartWith(last)).toBeLessThan(days.length * 0.6);
    // Head office claims to have less than before. The cut no longer holds, the whole log is
    // folded, and the events from 21 on are waiting to be sent again.
    expect(await restartWith(20)).toBeGreaterThan(days.length);
    expect(status().outbox).toBe(last - 20);
  });

  it("takes a late sale of a day behind the cut in full, and an old one again not at all", async () => {
    const { store, till, tell, sell, restart, asked, whole } = await openOldTill();
    await restart();
    const opening = days.find(({ type }) => type === "OrderOpened");
    // A copy of every event of the first order, under other ids and another order number, from a
    // device not heard of before.
    const late = days
      .filter(({ data }) => "order_id" in data && data.order_id === Object(opening?.data).order_id)
      .map((event, place) => ({
        ...JSON.parse(JSON.stringify(event).replace(/G0/g, "L0")),
        id: `${event.id}L`,
        device: "late",
        seq: place + 1,
      }));
    // The first 50 of the old events come along a second time. If they were applied again, the
    // state would differ from that of the whole log.
    await tell({ kind: "HB_RESP", vv: {}, events: [...late, ...days.slice(0, 50)] });
    expect(asked()).toEqual(whole());
    expect(till.screen.orders.has(late[0].data.order_id)).toBe(true);
    // What it found is held against the stock of that day, which only the whole log knows.
    const count = days.find(({ type }) => type === "StockCounted");
    const lateCount = { ...count, id: `${count?.id}L`, device: "late", seq: late.length + 1 };
    const data = { ...Object(count?.data), count_id: "late" };
    await tell({ kind: "HB_RESP", vv: {}, events: [{ ...lateCount, data }] });
    const folded = await restart();
    // The late count makes this start fold everything. It leaves a new cut behind, so the
    // following start is shorter again.
    expect(folded).toBeGreaterThan(days.length);
    expect(await restart()).toBeLessThan(folded);
    expect(asked()).toEqual(whole());

    // An older app knows of no cut, and has noted nothing as late.
    till.recorded(
      JSON.parse(
        JSON.stringify(late)
          .replace(/L0/g, "O0")
          .replace(/L","device":"late/g, 'O","device":"old'),
      ),
    );
    // Writes the events and their count straight to the disk, as though the agent had taken them
    // in without a word about the cut.
    till.kv.set("vv", JSON.stringify({ ...JSON.parse(till.kv.get("vv") ?? "{}"), old: late.length }));
    // Nor may a later start rely on the cut, when this one could store no other.
    store.odds = { ...noMishaps, failedWrite: 1 };
    await restart();
    store.odds = noMishaps;
    expect(asked()).toEqual(whole());
    // A further sale and start, to see that the state stays right once writes succeed again.
    await sell("COLA");
    await restart();
    expect(asked()).toEqual(whole());
  });
});

it("starts on hundreds of whole old catalogues, and keeps only their recipes", async () => {
  const { till, sell, pass } = await openTill();
  await sell("COLA");
  const state = till.state();
  const { catalog } = till.registration;
  const recipe = { version: 2, uses: [{ ingredient: "CAN", qty: 10 }] };
  const products = catalog.products.map((one) => (one.sku === "COLA" ? { ...one, recipe } : one));
  const versions = Array.from({ length: 270 }, (_, place) => catalog.version + 1 + place);
  // Every one of them is a whole catalogue with the old recipe, while the current one asks for ten
  // cans. The stock of the sale made before must not move.
  for (const version of versions) till.kv.set(`catalog_until_${version}`, JSON.stringify(catalog));
  till.kv.set("past_catalogs", JSON.stringify(versions));
  till.kv.set("catalog", JSON.stringify({ ...catalog, version: versions.at(-1), products }));
  // The first start shrinks what is stored, and the second has to manage with what the first has
  // left.
  for (const _reload of [1, 2]) {
    till.reload();
    // A transaction takes up to 40 ms and they run one after another, so 270 of them may need
    // nearly 11 s.
    await pass(30_000);
    expect(till.state()?.stock).toEqual(state?.stock);
    const kept = [...till.kv].filter(([key]) => key.startsWith("catalog_until_"));
    // All the old catalogues have the same recipes, so one entry is enough for them.
    expect(kept).toHaveLength(1);
    expect(kept[0]?.[1].length).toBeLessThan(JSON.stringify(catalog).length);
  }
});

describe("a new catalogue", () => {
  const first = testCatalog();
  const recipe = { version: 2, uses: [{ ingredient: "CAN", qty: 10 }] };
  const products = first.products.map((one) => (one.sku === "COLA" ? { ...one, recipe } : one));
  const stations = [...first.stations, { code: "counter", name: "Counter", expediter: true }];

  // The last value tells whether the log must be folded again. A recipe alone is taken without
  // that; a new expediter is not.
  it.each<[string, Partial<Catalog>, boolean]>([
    ["a recipe", { products }, false],
    ["an expediter", { products, stations }, true],
  ])("with %s gives what a reload gives", async (_, change, foldsAgain) => {
    const { till, sell, run, pass, tell } = await openTill();
    const version = first.version + 1;
    await sell("COLA");
    await run("recordWaste", { lines: [{ sku: "COLA", qty: 1, reason: wasteReasons[0] }] });
    // Of a till that got the catalogue sooner.
    const early = till
      .storedEvents()
      .filter(({ type }) => type === "LineAdded" || type === "StockWasted")
      .map((event, place) => ({
        ...event,
        id: `E${place}`,
        device: "other",
        seq: place + 1,
        cfg: version,
        data: { ...Object(event.data), line_id: "early", waste_id: "early" },
      }));
    await tell({ kind: "HB_RESP", vv: {}, events: early });

    // Set only after the early events are in, so that it counts nothing but what the catalogue
    // causes.
    const applied = vi.spyOn(Projector.prototype, "apply");
    await tell({ kind: "CONFIG", catalog: { ...first, ...change, version } });
    expect(applied.mock.calls.length > 0).toBe(foldsAgain);
    applied.mockRestore();
    expect(till.screen.catalog?.version).toBe(version);
    const state = till.state();
    expect(till.screen.fields.get("stock")).toEqual(state?.stock);
    // The till's own sale and waste take one can each, the two early events ten each: 22 in all.
    expect(state?.stock?.rows.find(({ code }) => code === "CAN")?.on_hand).toBe(-22);
    till.reload();
    await pass(2000);
    expect(till.state()).toEqual(state);
  });
});

describe("a reload", () => {
  it("forgets no answer to an offer, and no cancellation that waits for its order", async () => {
    const { till, tell, run, pass, sent, unanswered, status } = await openTill();
    const offered = { kind: "AGG_OFFER", offer: { key: "k", expires_in_ms: 60_000 }, intent: platformOrder };
    const order_id = aggregatorOrderId("mrd", "R2");
    // The acceptance never gets to head office, so the till has to send it again after the reload.
    unanswered.add("AGG_ACK");
    await tell(offered);
    await run("acceptAggOffer", { key: "k" });
    // Comes before the order it is about, and has to outlast the reload.
    await tell({ kind: "AGG_CANCELLED", order_id, reason: "No courier" });
    till.reload();
    await pass(2000);
    expect(sent("AGG_ACK")).toMatchObject([{ key: "k" }, { key: "k", ok: true }]);
    // The same offer again. It has been answered, so it must not appear on the screen a second
    // time.
    await tell(offered);
    await tell({ kind: "AGG_ORDER", key: "l", intent: { ...platformOrder, ref: "R2" } });
    expect(status().offers).toBeUndefined();
    expect(till.screen.orders.get(order_id)?.flags).toContain("cancelled_external");
  });

  it("while head office is asked loses neither a guest's voucher nor the code of one just sold", async () => {
    const { store, till, run, pass, sent } = await openTill();
    await run("openOrder");
    const [order_id = ""] = till.screen.orders.keys();
    await run("addLine", { order_id, line: { sku: "COLA" } });
    await run("addGiftVoucher", { order_id, amount: 5000 });
    // Head office doesn't answer this request, so it is still open when the order is paid and
    // closed by the presses that follow.
    void till.command("redeemVoucher", { order_id, code: "123456789015", redemption_id: "r" });
    void till.command("addPayment", { order_id, method: "card", terminal_ref: "1" });
    void till.command("closeOrder", { order_id });
    await pass();
    expect(till.screen.orders.get(order_id)?.status).toBe("closed");
    store.desk.office.requested = async () => ({});
    // Twice, because the release must be sent exactly once: the second start may not repeat it.
    for (const _reload of [1, 2]) {
      till.reload();
      await pass(3000);
    }
    expect(sent("REQ").filter(({ op }) => op === "voucher.release")).toMatchObject([
      { args: { redemption_id: "r" } },
    ]);
    expect(till.screen.orders.get(order_id)?.vouchers).toHaveLength(1);
  });
});

describe("the link to head office", () => {
  it("tries again ever more slowly, and soon when the network is back", async () => {
    const { store, till, pass, status, tell } = await openTill();
    await tell({ kind: "AGG_STATUS", aggregators: { ubereats: "live", mrd: "off" } });
    const opened = vi.spyOn(store, "openLine");
    const tries = [store.time.now];
    opened.mockImplementation((listener) => {
      tries.push(store.time.now);
      // Every try fails at once, so the time between two tries is the till's own delay.
      store.time.after(0, listener.closed);
      return { send: () => false, close() {}, cut() {}, mute() {}, tell() {} };
    });
    till.line?.cut();
    // The six longest delays come to 45 s.
    await pass(46_000);
    expect(status()).toMatchObject({ cloud: "down", aggregators: { ubereats: "holding", mrd: "off" } });
    [1000, 2000, 4000, 8000, 15_000, 15_000].forEach((delay, index) => {
      // Each delay is drawn between half of its step and the whole.
      const waited = Number(tries[index + 1]) - Number(tries[index]);
      expect(waited).toBeGreaterThanOrEqual(delay / 2);
      expect(waited).toBeLessThanOrEqual(delay);
    });

    // A socket that hangs while it opens.
    opened.mockImplementation(() => ({ send: () => false, close() {}, cut() {}, mute() {}, tell() {} }));
    // Waits until one try has got such a socket, which neither opens nor closes.
    for (const before = opened.mock.calls.length; opened.mock.calls.length === before; ) await pass();
    opened.mockRestore();
    // The browser was online all along. What counts is the call, which tells the page that the
    // network is back.
    till.setOnline(true);
    await pass(1000);
    expect(status().cloud).toBe("up");
  });

  it("uploads a backlog in batches of 200, and an unanswered one again after 15 s", async () => {
    const { till, pass, sent, unanswered, status } = await openTill();
    till.setOnline(false);
    till.line?.cut();
    // Not awaited, since no time passes in this loop. Each press makes one event.
    for (let left = 450; left > 0; left--) void till.command("openOrder");
    await pass(30_000);
    expect(status().outbox).toBe(450);
    const before = sent("UPLOAD").length;
    const batches = () =>
      sent("UPLOAD")
        .slice(before)
        .map(({ events }) => events.length);

    unanswered.add("UPLOAD");
    till.setOnline(true);
    // Stops within half a second of the first batch, so the 14 s that follow end before its 15 s
    // are over.
    while (batches().length === 0) await pass();
    unanswered.clear();
    await pass(14_000);
    expect(batches()).toEqual([200]);
    await pass(5000);
    // The first 200 go twice, as nobody acknowledged them, and then the other 200 and the last 50.
    expect(batches()).toEqual([200, 200, 200, 50]);
    expect(status().outbox).toBe(0);
  });

  it("remembers what head office has, also when the acknowledgement was lost", async () => {
    const { store, till, pass, run, sent, unanswered, status } = await openTill();
    unanswered.add("UPLOAD");
    await run("openOrder");
    // Puts the events into head office's log behind the back of the line, so it has them but never
    // said so in answer to the upload.
    store.desk.logs.take(sent("UPLOAD").at(-1)?.events ?? []);
    await pass(3000);
    // Offline after the reload, the till can know this only from its own disk.
    till.setOnline(false);
    till.reload();
    await pass(2000);
    expect(status()).toMatchObject({ cloud: "down", outbox: 0 });
  });

  it("settles a request by its answer, its error or its timer", async () => {
    const { store, till, run } = await openTill();
    const check = (waitMs?: number) => run("checkVoucher", { code: "ABCD2345" }, waitMs);
    // Head office's default is never to answer. The wait is just above the 5 s that the till
    // allows here, and 4 s for the address below.
    expect(await check(5100)).toMatchObject({ result: { offline: true } });
    expect(await run("addressSuggest", { q: "9 oxf" }, 4100)).toMatchObject({ result: { note: "offline" } });
    store.desk.office.requested = async () => ({ kind: "gift", balance: 500 });
    expect(await check()).toMatchObject({ result: { balance: 500 } });
    store.desk.office.requested = () => Promise.reject(new Error("It has expired"));
    expect(await check()).toMatchObject({ ok: false, error: "It has expired" });
    till.line?.cut();
    // Without a line there is nothing to wait for: the answer comes though no time passes.
    expect(await check(0)).toMatchObject({ result: { offline: true } });
  });

  it("keeps a cancellation until its order is known, and passes over what it cannot read", async () => {
    const { till, pass, tell, sent, status } = await openTill();
    const order_id = aggregatorOrderId("mrd", "R1");
    // Known kinds without their contents, and a name that every plain object inherits, which a
    // careless lookup by kind would find.
    for (const kind of ["CONFIG", "AGG_OFFER", "TABLE_PAY", "TABLE_CALL", "WIPE", "constructor"])
      await tell({ kind });
    await tell({ kind: "AGG_CANCELLED", order_id, reason: "No courier" });
    // The till that has it may be offline for long.
    await pass(hourMs);
    await tell({ kind: "AGG_ORDER", key: "k", intent: platformOrder });
    expect(sent("AGG_ACK")).toEqual([{ kind: "AGG_ACK", key: "k", ok: true, order_id }]);
    expect(till.screen.orders.get(order_id)?.flags).toContain("cancelled_external");
    await tell({ kind: "MAPS_KEY", maps_key: "map" });
    expect(status().maps_key).toBe("map");
    expect(till.warnings).toEqual([]);
  });

  it("records a driver's update in the driver's name", async () => {
    const { till, tell, run } = await openTill();
    const customer = { name: "Lee", phone: "0821234567", address: { line: "1 Oak Rd" } };
    await run("openOrder", { channel: "phone", service: "delivery", customer });
    const order_id = [...till.screen.orders.keys()].at(-1);
    await run("addLine", { order_id, line: { sku: "BURGER" } });
    await run("addPayment", { order_id, method: "card", terminal_ref: "1" });
    await tell({ kind: "DELIVERY_UPDATE", order_id, status: "assigned", driver: "d1", staff: "Max" });
    // The event names the id from the message as its author, and not the one signed in at the
    // till.
    expect(till.storedEvents().at(-1)?.data).toMatchObject({ order_id, status: "assigned", by: "d1" });
  });

  it("tells head office a kitchen screen's settings at once, and takes no order there", async () => {
    const { run, tell, sent, status } = await openTill("kds");
    // A frame takes up to 100 ms to head office, so 150 ms leave hardly any room for waiting on a
    // timer.
    await run("setScreen", { stations: ["grill"] }, 150);
    expect(sent("HB").at(-1)?.health).toMatchObject({
      screen: { stations: ["grill"] },
      outbox: 0,
      device_access: true,
    });
    await tell({ kind: "AGG_OFFER", offer: { key: "k", expires_in_ms: 60_000 }, intent: platformOrder });
    await tell({ kind: "AGG_ORDER", key: "k", intent: platformOrder });
    // The screen neither shows the offer, nor confirms the order, nor sends a copy to a customer.
    expect([status().offers, sent("AGG_ACK"), sent("CUSTOMER_COPY")]).toEqual([undefined, [], []]);
  });
});

describe("a wipe", () => {
  it("is obeyed only when head office has signed it for this device, and confirmed only once it is done", async () => {
    const { store, till, tell, run, pass, sent, status } = await openTill();
    const { devices } = store.desk;
    const wipe = {
      id: "w",
      key_id: devices.publicKey.slice(0, 8),
      store: "store-1",
      device: till.device,
      reason: "",
    };
    // Both are properly signed, but one names another device and the other another store.
    for (const other of [
      { ...wipe, device: "other" },
      { ...wipe, store: "other" },
    ]) {
      await tell({ kind: "WIPE", wipe: other, sig: devices.sign(other) });
    }
    // The right contents, signed with the key of another head office.
    await tell({ kind: "WIPE", wipe, sig: new SimulatedStore(2).desk.devices.sign(wipe) });

    // The erasing fails again and again. The till is already blocked for its user, but may not
    // report the wipe as done.
    store.odds = { ...noMishaps, failedWrite: 1 };
    devices.orderWipe(till.device, "Stolen");
    // The signature is checked in the platform's own time.
    await vi.waitUntil(() => pass().then(() => status().wiped), { timeout: 20_000 });
    // The reason shows that the real order was obeyed, and none of the three before it.
    expect(status()).toMatchObject({ wiped: { reason: "Stolen" }, cloud: "down" });
    expect((await run("openOrder")).error).toMatch(/^This screen was removed/);
    till.line?.cut();
    await pass(5000);
    expect(sent("WIPE_ACK")).toEqual([]);

    store.odds = noMishaps;
    await vi.waitUntil(() => pass().then(() => devices.find(till.device)?.wiped), { timeout: 20_000 });
    // From here on the till may open no further socket, and the catalogue told next may not be
    // written to the empty database.
    const { sockets } = store.tally;
    await tell({ kind: "CONFIG", catalog: testCatalog({ version: 99 }) });
    await pass(60_000);
    expect([till.kv.size, till.storedEvents(), store.tally.sockets]).toEqual([0, [], sockets]);
  });
});

describe("head office", () => {
  it("refuses a forged hello and a changed event", async () => {
    const { store, till, unanswered, run, sent, pass, status } = await openTill();
    unanswered.add("UPLOAD");
    await run("openOrder");
    const [event] = sent("UPLOAD").at(-1)?.events ?? [];
    // One field is changed and the old signature kept. It is event 3, after the certificate and
    // the opening of the day.
    till.line?.send(JSON.stringify({ kind: "UPLOAD", mid: 0, events: [{ ...event, cfg: 0 }] }));
    unanswered.clear();
    await pass();
    // Head office has not taken the changed event, so the genuine one still counts as unsent.
    expect(status().outbox).toBe(1);

    // Signed for another challenge.
    const line = store.openLine({ received() {}, closed() {} }, true);
    await pass();
    line.send(JSON.stringify(sent("HELLO")[0]));
    await pass();
    expect(store.complaints).toEqual([
      `Event 3 is not signed by ${till.device}`,
      "This device is not known here",
    ]);
  });
});
