/*
 * Runs guest payments and bill watching against a test till that holds real order state. Payments
 * go through payTableBill, which resolves the payment, runs the till command and reads the state
 * again, so the expected reports show what was recorded and not what was asked. The watcher tests
 * share that till: ask starts the watch on a table, and each later call of changed is compared
 * with the bill last seen.
 */
import { describe, expect, it } from "vitest";
import { type TestTill, till } from "../../testing/till.ts";
import { TableBillWatcher, tableBill } from "./table-bill.ts";
import { payTableBill, type TablePayment } from "./table-payment.ts";

function seated() {
  // Burger 6500 and cola 2000 make the 8500 due that the sums below rest on.
  const t = till();
  return { t, order_id: t.open({ channel: "table", table: "4" }, "BURGER", "COLA") };
}

function pay(t: TestTill, payment: TablePayment) {
  return payTableBill(
    () => t.state,
    payment,
    (args) => {
      t.run("applyTablePayment", args);
      return { ok: true };
    },
  );
}

describe("payTableBill", () => {
  it("records each payment once and never more than is due", async () => {
    const { t, order_id } = seated();
    expect(await pay(t, { id: "a", order_id, amount: 499.6 })).toEqual({
      id: "a",
      ok: true,
      applied: 500,
      closed: false,
      order_id,
    });
    // 499.6 was rounded to 500, which leaves 8000 due, so only 8000 of these 15000 is applied. The
    // repeat finds the recorded payment by its id and gives the same report, although the bill is
    // closed by then.
    const second = { id: "b", order_id, amount: 15000 };
    const settled = { id: "b", ok: true, applied: 8000, closed: true, order_id };
    expect([await pay(t, second), await pay(t, second)]).toEqual([settled, settled]);
    expect(await pay(t, { ...second, id: "c" })).toEqual({
      id: "c",
      ok: false,
      error: "The bill was already closed",
    });
    expect(t.order(order_id).paid).toBe(8500);
  });

  it("pays a merged bill on the order that it went into", async () => {
    const { t, order_id } = seated();
    const target = t.open({ channel: "table", table: "5" }, "COLA");
    t.run("mergeTables", { order_id: target, from_order_id: order_id });
    expect(await pay(t, { id: "a", order_id, amount: 100 })).toMatchObject({ ok: true, order_id: target });
  });

  it("tells why nothing was recorded", async () => {
    const { t, order_id } = seated();
    const payment = { id: "a", order_id, amount: 100 };
    // NaN fails the "greater than 0" test, and "constructor" is a name that plain objects inherit,
    // so a careless lookup would find something. The last two runs record nothing: a failed run
    // passes on its own error, while a claimed success is still refused because the state shows no
    // payment.
    const reports = [
      await pay(t, { ...payment, amount: Number.NaN }),
      await pay(t, { ...payment, order_id: "constructor" }),
      await payTableBill(
        () => t.state,
        payment,
        () => ({ ok: false, error: "Storage is full" }),
      ),
      await payTableBill(
        () => t.state,
        payment,
        () => ({ ok: true }),
      ),
    ];
    expect(reports.map((report) => !report.ok && report.error)).toEqual([
      "Nothing to pay",
      "This bill is not on the till",
      "Storage is full",
      "The till could not record it",
    ]);
  });
});

describe("TableBillWatcher", () => {
  it("reports what the guest sees change, and a settled bill once", async () => {
    const { t, order_id } = seated();
    const watcher = new TableBillWatcher(() => 0);
    expect(watcher.ask(t.state, "4")).toMatchObject({
      lines: [{ name: "Burger", amount: 6500 }, { name: "Cola" }],
      due: 8500,
    });
    // Sending the order to the kitchen leaves the guest's bill as it was, so nothing is reported.
    t.run("sendOrder", { order_id });
    expect(watcher.changed(t.state)).toEqual([]);
    t.add(order_id, "COLA");
    expect(watcher.changed(t.state)).toEqual([{ table: "4", bill: tableBill(t.state, "4") }]);
    await pay(t, { id: "a", order_id, amount: 10500 });
    expect([watcher.changed(t.state), watcher.changed(t.state)]).toEqual([
      [{ table: "4", bill: undefined }],
      [],
    ]);
  });

  // The time asked for is held between 10 seconds and 30 minutes. The watch still stands one
  // millisecond before its end and is gone one millisecond after.
  it.each([
    [1000, 10_000],
    [7_200_000, 1_800_000],
  ])("asked for %d ms, watches for %d", (asked, watched) => {
    const { state } = seated().t;
    let now = 0;
    const watcher = new TableBillWatcher(() => now);
    watcher.ask(state, "4", asked);
    const sizes = [watched - 1, watched + 1].map((time) => {
      now = time;
      watcher.changed(state);
      return watcher.size;
    });
    expect(sizes).toEqual([1, 0]);
  });

  // Table 4 and 199 others fill the limit. Asking for table 4 again does not renew its place, so
  // "last" pushes it out and its new cola goes unreported.
  it("drops the table first asked beyond 200, also when it asked again", () => {
    const { t, order_id } = seated();
    const watcher = new TableBillWatcher();
    for (const table of ["4", ...Array.from({ length: 199 }, (_, n) => `T${n}`), "4", "last"])
      watcher.ask(t.state, table);
    t.add(order_id, "COLA");
    expect([watcher.size, watcher.changed(t.state)]).toEqual([200, []]);
  });
});

it("records a payment whose card digits are no text", () => {
  const { t, order_id } = seated();
  // This goes straight to the command, past the types of payTableBill, to show that a non-text
  // last4 is left out of the reference.
  t.run("applyTablePayment", { pay_id: "p", order_id, amount: 100, last4: false });
  expect(t.order(order_id).payments).toMatchObject([{ terminal_ref: "Paid at the table" }]);
});
