/*
 * Tests voucher codes on their own, then the sale, issue and redemption of vouchers through
 * commands on a test till. Selling adds a gift line, payment makes it ready for issue, and issuing
 * gives the line its code. Redeeming records either a payment or a discount, and later commands on
 * the same order must respect what that voucher covered. Amounts are in cents, with a cola at 2000
 * and a burger at 6500.
 */
import { describe, expect, it } from "vitest";
import { customerIdForPhone } from "../../customers/phone.ts";
import { draftEvent } from "../../events/envelope.ts";
import { testOpening } from "../../testing/events.ts";
import { till } from "../../testing/till.ts";
import {
  isValidVoucherCode,
  luhnCheckDigit,
  normaliseVoucherCode,
  tillMadeVoucherCode,
} from "./voucher-code.ts";
import { giftVoucherItem } from "./voucher-lines.ts";

/**
 * The Luhn sum over the first 11 digits is 45, so the check digit is 5. The same number ending in
 * 6 is the invalid example below.
 */
const code = "123456789015";

describe("voucher codes", () => {
  // In the link, the last run of 12 digits that no further digit follows wins, which skips the
  // zeros and the leading 99. Typed alone, the same 14 digits are kept whole, so a mistyped number
  // is not cut down to a valid one.
  it.each([
    [" 1234-5678 9015 ", code],
    ["https://x.example/000000000000/v/99123456789015?p=1", code],
    ["99123456789015", "99123456789015"],
    ["sum-mer 24!", "SUMMER24"],
    ["  ", ""],
  ])("reads %j", (text, stored) => expect(normaliseVoucherCode(text)).toBe(stored));

  it("carry a check digit, also those that a till makes", () => {
    expect(luhnCheckDigit("7992739871")).toBe(3);
    const made = tillMadeVoucherCode("till-1", "line");
    expect(made).toMatch(/^9\d{11}$/);
    expect([code, made, "123456789016"].map(isValidVoucherCode)).toEqual([true, true, false]);
  });
});

describe("selling a gift voucher", () => {
  // The limits are 1000 and 1000000 cents, so the first two miss by one. A fraction of a cent and
  // a missing amount get the same message.
  it.each([999, 1_000_001, 1500.5, undefined])("refuses the amount %s", (amount) => {
    const t = till();
    expect(() => t.run("addGiftVoucher", { order_id: t.open(), amount })).toThrow(
      "A gift voucher is R10 to R10 000",
    );
  });

  it("issues one code a line once paid, the cloud's where it can be used", () => {
    const t = till();
    const order_id = t.open({ customer: { phone: "082 555 0199" } });
    for (const amount of [1000, 1_000_000]) t.run("addGiftVoucher", { order_id, amount });
    // A gift line of 0 is recorded as an event because the command would refuse it. It must get no
    // voucher and not hold up the others.
    t.record([draftEvent("LineAdded", { order_id, line_id: "worthless", qty: 1, item: giftVoucherItem(0) })]);
    expect(() => t.run("issueVouchers", { order_id })).toThrow(
      "The gift voucher is issued once the order is paid",
    );

    t.run("addPayment", { order_id, method: "cash", amount: 1_001_000 });
    // Every line is offered the same cloud code. The first line takes it, and the second finds it
    // taken and falls back to one made by the till.
    const codes = Object.fromEntries(t.order(order_id).lines.map((line) => [line.line_id, code]));
    expect(t.run("issueVouchers", { order_id, codes }).map((event) => event.data)).toMatchObject([
      { code, source: "cloud", amount: 1000, customer_id: customerIdForPhone("+27825550199") },
      { source: "till", amount: 1_000_000 },
    ]);
    // Lines that already have a voucher are passed over, so a repeat issues nothing.
    expect(t.run("issueVouchers", { order_id })).toEqual([]);
  });

  it("leaves one and the same voucher on two tills that settle the order apart", () => {
    const [first, second] = [till(), till({}, { device: "till-2" })];
    const order_id = "o";
    const sale = first.record([
      draftEvent("OrderOpened", testOpening(order_id)),
      draftEvent("LineAdded", { order_id, line_id: "gift", qty: 1, item: giftVoucherItem(5000) }),
      draftEvent("PaymentAdded", { order_id, payment_id: "p", method: "cash", amount: 5000 }),
    ]);
    // The second till gets the same sale, so each can issue for the gift line without knowing of
    // the other.
    for (const event of sale) second.agent.projector.apply(event);
    const issued = [first, second].flatMap((t) => t.run("issueVouchers", { order_id }));
    // Both tills apply both issue events, including their own again. They must end with one
    // voucher and agree on which it is, whichever code that may be.
    for (const t of [first, second]) for (const event of issued) t.agent.projector.apply(event);
    expect(first.order(order_id).vouchers).toHaveLength(1);
    expect(first.order(order_id).vouchers).toEqual(second.order(order_id).vouchers);
  });
});

describe("redeemVoucher", () => {
  const gift = { redemption_id: "r", code, amount: 2000, verified: true };
  const promo = {
    redemption_id: "r",
    code,
    kind: "promo",
    promo_kind: "percent",
    value: 100,
    approved_by: "Max",
  };

  it("pays for food, also on a locked order, but not for a gift voucher, and once", () => {
    const t = till();
    const order_id = t.open({}, "COLA");
    t.run("addGiftVoucher", { order_id, amount: 5000 });
    t.run("lockOrder", { order_id });
    expect(() => t.run("addGiftVoucher", { order_id, amount: 5000 })).toThrow("locked for payment");
    expect(() => t.run("redeemVoucher", { order_id, ...promo })).toThrow("locked for payment");
    // The order totals 7000, of which 5000 is the gift line, so a voucher may pay 2000. toEqual
    // ignores undefined fields, which is why the absent approval and unverified mark are not
    // listed.
    expect(t.run("redeemVoucher", { order_id, ...gift, seat: 2 })[0]?.data).toEqual({
      order_id,
      payment_id: "r",
      method: "voucher",
      amount: 2000,
      seat: 2,
      voucher: code,
    });
    // The food is now covered and the 5000 still due is all gift voucher.
    expect(() => t.run("redeemVoucher", { order_id, ...gift, redemption_id: "r2" })).toThrow(
      "A voucher cannot pay for a gift voucher",
    );
    t.run("addPayment", { order_id, method: "cash", amount: 5000 });
    t.run("closeOrder", { order_id });
    // The redemption id is found on the closed order, so the repeat is answered with no events
    // instead of a refusal.
    expect(t.run("redeemVoucher", { order_id, ...gift })).toEqual([]);
  });

  it("has paid for food, which cannot make way for a gift voucher", () => {
    const t = till();
    const order_id = t.open({}, "COLA");
    const line_id = t.order(order_id).lines[0]?.line_id;
    t.run("addGiftVoucher", { order_id, amount: 5000 });
    t.run("redeemVoucher", { order_id, ...gift });
    const refusal = "A voucher has paid for that, and cannot buy a gift voucher";
    const half = { kind: "percent", value: 50, reason: "staff", approved_by: "Max" };
    // The voucher paid 2000 for the cola. Voiding it leaves no food to carry that payment, and
    // half off leaves only 1000.
    expect(() => t.run("voidLine", { order_id, line_id })).toThrow(refusal);
    expect(() => t.run("applyDiscount", { order_id, ...half })).toThrow(refusal);
    // With a second cola on the order, 2000 of food remains after the first is voided, so the void
    // goes through.
    t.add(order_id, "COLA");
    expect(t.run("voidLine", { order_id, line_id })).toHaveLength(1);

    t.run("addPayment", { order_id, method: "cash" });
    t.run("issueVouchers", { order_id });
    const sold = { order_id, line_id: t.order(order_id).vouchers?.[0]?.line_id };
    // Once its voucher is issued, a gift line can't be voided without approval.
    expect(() => t.run("voidLine", sold)).toThrow("Manager approval needed");
  });

  it("stays a promotion for those who spend enough, unless a manager lets it go", () => {
    const t = till();
    const order_id = t.open({}, "BURGER", "COLA");
    // Burger and cola come to 8500, above the minimum of 8000. Without the cola only 6500 is left,
    // so the void needs a manager.
    t.run("redeemVoucher", { order_id, ...promo, value: 10, min_spend: 8000 });
    const void_cola = { order_id, line_id: t.order(order_id).lines[1]?.line_id };
    expect(() => t.run("voidLine", void_cola)).toThrow("is for spending R80.00 or more");
    expect(t.run("voidLine", { ...void_cola, approved_by: "Max" })).toHaveLength(1);
  });

  it("takes an unchecked promo voucher as a discount, once in the store", () => {
    const t = till();
    const order_id = t.open({}, "COLA");
    t.run("redeemVoucher", { order_id, ...promo });
    expect(t.order(order_id).discounts).toMatchObject([
      { amount: 2000, note: "Voucher 1234 5678 9015", unverified: true },
    ]);
    // The discount already takes the full 2000, so another 100 percent adds nothing. Being
    // verified, this attempt skips the check for earlier use and reaches that refusal.
    expect(() => t.run("redeemVoucher", { order_id, ...promo, redemption_id: "r2", verified: true })).toThrow(
      "Nothing left to discount",
    );
    // The id is the same but the order is another, so it is no repeat. The unchecked code is then
    // found among those redeemed at this store.
    expect(() => t.run("redeemVoucher", { ...promo, order_id: t.open({}, "COLA") })).toThrow(
      "This voucher was already used at this store",
    );
  });

  // Each case fails at a later check than the one before within its path. The text "true" does not
  // count as verified, and a code of only a hyphen reads as empty.
  it.each([
    [{ ...gift, redemption_id: "" }, "redemption_id required"],
    [{ ...gift, code: " - " }, "Enter the voucher number"],
    [
      { ...gift, verified: "true" },
      "The voucher could not be checked online. A manager must approve accepting it",
    ],
    [{ ...gift, amount: 0 }, "Enter the amount to take off the voucher"],
    [gift, "The voucher can pay at most R15.00 on this order"],
    [{ ...promo, value: 101 }, "The voucher has no value"],
    [{ ...promo, promo_kind: "amount", value: 10.5 }, "The voucher has no value"],
    [promo, "The order is already paid past that discount"],
  ])("refuses %j", (args, refusal) => {
    const t = till();
    const order_id = t.open({}, "COLA");
    // With 500 of 2000 paid, a gift voucher can pay 1500 at most. A full discount would bring the
    // total below what was already paid.
    t.run("addPayment", { order_id, method: "cash", amount: 500 });
    expect(() => t.run("redeemVoucher", { order_id, ...args })).toThrow(refusal);
  });
});
