// Receipts as they come out of the stand-in printer, which refuses a document that is not well made.
import { expect, onTestFinished, test } from "vitest";
import { type Catalog, type DerivedOrder, type ReceiptSettings, setLanguage } from "#core";
import { till } from "#core/testing";
import { paperOf } from "../../../../../demo/peers/epos-paper.ts";
import { browserReceipt } from "./browser-receipt.ts";
import { eposReceipt } from "./epos-document.ts";
import { type ReceiptForm, receiptOf, wrapWords } from "./receipt.ts";

/**
 * The apostrophe and the angle brackets put the escaping to the test. Months count from 0, so 9 is
 * October.
 */
const form = {
  storeName: "Mo's <Grill>",
  at: new Date(2026, 9, 9, 15, 42, 7).getTime(),
  extraLines: ["12 points"],
};

/**
 * Two colas at R20.00 and a burger at R65.00 make R105.00. `order` is a function because each
 * event changes the order, and a copy taken here would miss later payments.
 */
function sale(receipt?: ReceiptSettings) {
  const store = till({ hq: { receipt } });
  const order_id = store.open({ channel: "table", table: "4", guests: 3 }, "COLA", "COLA", "BURGER");
  return { store, order_id, order: () => store.order(order_id), catalog: store.agent.catalog };
}

/**
 * Fields in `more` win over those of `form`. A document that yields no paper becomes the word
 * "unreadable", so a test fails on its text instead of crashing.
 */
function paper(order: DerivedOrder, catalog: Catalog, more: Partial<ReceiptForm> = {}): string {
  return paperOf(eposReceipt(receiptOf(order, catalog, { ...form, ...more })))?.join("\n") ?? "unreadable";
}

test("a receipt has every total in its order, and a bill is no invoice", () => {
  const settings = { address: "27 Cradock Avenue", vat_no: "4000", tax_invoice: true, big_number: true };
  const { store, order_id, order, catalog } = sale({
    ...settings,
    footer_title: "Grazie!",
    qr_url: "https://a.example/?a&b",
  });
  // The tip comes on top of the amount: R20.00 goes towards the order and R5.00 is apart.
  store.run("addPayment", {
    order_id,
    method: "qr",
    qr_app: "zapper",
    terminal_ref: "Z123",
    amount: 2000,
    tip: 500,
  });
  // R105.00 less the R20.00 above leaves R85.00, so R100.00 in cash gives R15.00 change.
  store.run("addPayment", { order_id, method: "cash", tendered: 10_000 });
  // Laid over the order by hand, so that one slip shows all these rows. The service charge bears
  // no VAT, which is why the VAT is that within R95.00: 95 × 15 / 115 = 12.39.
  const full: DerivedOrder = {
    ...order(),
    discount_total: 1000,
    service_charge: { pct: 10, amount: 1000, taxable: false, auto: true, by: "Ann" },
    refunded: 2000,
    vouchers: [{ code: "100000000016", line_id: "l", amount: 5000, source: "cloud" }],
  };
  expect(paper(full, catalog)).toMatchInlineSnapshot(`
    "         M o ' s   < G r i l l >
                27 Cradock Avenue
                   VAT no. 4000
                   TAX INVOICE
                     Order #1
        Table 4 · 3 guests · Served by Ann
               2026/10/09, 15:42:07
    ------------------------------------------
    2 x Cola                            R40.00
    Burger                              R65.00
    ------------------------------------------
    Subtotal                           R105.00
    Discounts                          -R10.00
    Service charge 10% (no VAT)         R10.00
    Total                              R105.00
    VAT 15% incl                        R12.39
    Paid Zapper                         R20.00
    Tip                                  R5.00
    Paid cash                          R100.00
    Refunded                           -R20.00
    Change                              R15.00
    Gift voucher 1000 0000 0016         R50.00
    ------------------------------------------
    12 points

                   YOUR ORDER #
                        1

                 █G r a z i e !█
                    Thank you
           [QR https://a.example/?a&b]
               GIFT VOUCHER R50.00
                [QR 100000000016]
                  1000 0000 0016"
  `);

  // The points are still in `form`, so their absence shows that a bill leaves extra lines out. The
  // VAT row is gone because the rate is 0 here.
  const bill = paper(order(), { ...catalog, vat_rate: 0 }, { bill: true });
  expect(bill).toMatch(/VAT no. 4000\n +BILL\n/);
  expect(bill).not.toMatch(/TAX INVOICE|12 points|Subtotal|% incl/);
});

// The deposit of R20.00 covers just part of the burger's R65.00, and must be printed as paid
// online.
test("a caterer's deposit was paid online, not by a delivery platform", () => {
  const store = till();
  const deposit = { amount: 2000 };
  store.run("ingestAggregatorOrder", { source: "catering", ref: "Q1", lines: [{ sku: "BURGER" }], deposit });
  const [order] = Object.values(store.state.orders);
  expect(order && paper(order, store.agent.catalog)).toMatch(/^Paid online +R20\.00$/m);
});

// The account is given by id alone. Its name has to come from the catalogue's list, and stands
// indented below the payment.
test("a payment from a wallet or an account says whose it is", () => {
  const store = till({ hq: { accounts: { list: [{ id: "w12", name: "Mrs Dube", balance: -5000 }] } } });
  const order_id = store.open({}, "COLA");
  store.run("chargeAccount", { order_id, account_id: "w12" });
  expect(paper(store.order(order_id), store.agent.catalog)).toMatch(/^Paid account +R20\.00\n {2}Mrs Dube$/m);
});

// Checks the sum R150.00 = R105.00 + R10.00 + R35.00. Once the payment is corrected to a card,
// nothing was handed over in cash: the change goes, the payment shrinks to the total, and the tip
// stays.
test("what was handed over comes to the total, the tip and the change", () => {
  const { store, order_id, order, catalog } = sale();
  // Prints the slip anew on each call and keeps the matching rows in their order, so a row too
  // many also fails the test.
  const paidRows = () => paper(order(), catalog).match(/^(Total|Paid|Tip|Change) .*/gm);
  store.run("addPayment", { order_id, method: "cash", tendered: 15_000, tip: 1000 });
  const [payment] = order().payments;
  expect(paidRows()).toEqual([
    "Total                              R105.00",
    "Paid cash                          R150.00",
    "Tip                                 R10.00",
    "Change                              R35.00",
  ]);
  const correction = { order_id, payment_id: payment?.payment_id, method: "card", terminal_ref: "T1" };
  store.run("correctTender", { ...correction, reason: "Paid by card", approved_by: "Max" });
  expect(paidRows()).toEqual([
    "Total                              R105.00",
    "Paid card                          R105.00",
    "Tip                                 R10.00",
  ]);
});

test("a long name or translation is wrapped between words, and leaves its amount whole", () => {
  // Registered before the language changes, so that a failing check cannot leave German behind for
  // the tests that follow.
  onTestFinished(() => setLanguage("en"));
  setLanguage("de", {
    "Served by {server}": "Heute bedient von {server}",
    Total: "Gesamtbetrag einschließlich Mehrwertsteuer",
  });
  const { order, catalog } = sale();
  const slip = paper({ ...order(), server: "Lerato Molefe" }, catalog, {
    storeName: "Trattoria Rosebank Mall",
  });
  // At double width 21 characters fit: "Trattoria Rosebank" has 18, and "Mall" would make it 23. A
  // wide space between two wide letters shows as three.
  expect(slip).toMatch(/^ +T r a t t o r i a {3}R o s e b a n k\n +M a l l\n/);
  expect(slip).toMatch(/Heute bedient von\n +Lerato Molefe/);
  // "R105.00" and its space leave 34 columns. The label has 42 characters, so its last word moves
  // down and shares the row with the amount.
  expect(slip).toMatch(/einschließlich\nMehrwertsteuer +R105\.00\n/);
});

test("what was written on a whole order stands on its paper", () => {
  const { store, catalog } = sale();
  const lines = [{ sku: "COLA" }];
  store.run("ingestAggregatorOrder", { source: "web", ref: "R1", lines, note: "NUT ALLERGY" });
  // `sale` has already opened an order, so the new one is the last key.
  const [order_id = ""] = Object.keys(store.state.orders).slice(-1);
  expect(paper(store.order(order_id), catalog)).toMatch(/Order #\d+\n +Note: NUT ALLERGY\n/);
});

// Keeps just the burger and makes a deal of it with three items. The name is cut at 30 characters,
// right after the "&". The repeated "extra" has 54 and is cut to 40, which with the indent of 2
// fills the 42 columns. The fraction is spelt out, and the control character, which XML does not
// allow, is dropped.
test("a deal lists each of its items, and no name can break or overrun the paper", () => {
  const { order, catalog } = sale();
  const name = "Smoked <b>Salmon</b>, Capers & Crème Fraîche";
  const extra = { group: "x", option: "x", name: "extra ".repeat(9), qty: 1, price: 0 };
  const lines = order()
    .lines.slice(2)
    .map(({ item, ...line }) => {
      const slots = [
        { ...item, name: "½ Hawaiian" },
        { ...item, name: "Large chips", mods: [extra] },
        { ...item, name: "Co\u0007la" },
      ];
      return { ...line, item: { ...item, name, slots } };
    });
  const long = { ...order(), lines };
  expect(paper(long, catalog)).toContain(
    [
      "Smoked <b>Salmon</b>, Capers &      R65.00",
      "  1/2 Hawaiian",
      "  Large chips",
      "  extra extra extra extra extra extra extr",
      "  Cola",
    ].join("\n"),
  );
  // The browser's page escapes the name but does not cut it, so "Crème" is still there.
  expect(browserReceipt(receiptOf(long, catalog, form)).body).toContain(
    "&lt;b&gt;Salmon&lt;/b&gt;, Capers &amp; Crème",
  );
});

// A title gets a space on either side. With 19 characters that makes 21, half the width, and fits
// at double size. With 20 it makes 22 and falls back to the normal size. One of 45 is cut to 40,
// which fills the line at 42.
test.each([
  [19, { size: 2, text: ` ${"x".repeat(19)} ` }],
  [20, { text: ` ${"x".repeat(20)} ` }],
  [45, { text: ` ${"x".repeat(40)} ` }],
])("a footer title of %i characters", (length, line) => {
  const { order, catalog } = sale({ footer_title: "x".repeat(length) });
  expect(receiptOf(order(), catalog, form).foot).toEqual([
    { ...line, bold: true, invert: true },
    { text: "Thank you" },
  ]);
});

// A blank text still gives one empty line. A run of spaces at a break is dropped. A word longer
// than the line is split, and what is left of it shares a line with the next word: "bb cc" is just
// 5.
test.each([
  [" ", [""]],
  ["aa bb  cc", ["aa bb", "cc"]],
  ["a bbbbbbb cc", ["a", "bbbbb", "bb cc"]],
])("%j wraps", (text, lines) => expect(wrapWords(text, 5)).toEqual(lines));

// Both languages are given the same translation, yet the paper uses it for German and keeps the
// English word for Arabic.
test.each([
  ["de", "Summe"],
  ["ar", "Total"],
] as const)("the paper of a till in %s says %s", (language, word) => {
  onTestFinished(() => setLanguage("en"));
  setLanguage(language, { Total: "Summe" });
  const { order, catalog } = sale();
  expect(paper(order(), catalog)).toContain(`\n${word} `);
});
