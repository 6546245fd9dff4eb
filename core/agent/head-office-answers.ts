// Head office's answers, in the form in which screens get them. A spoiled field is left out.
import type { CheckedVoucher, RedeemedVoucher, RewardsStanding } from "../protocol/commands/index.ts";
import { isFiniteNumber } from "../values/numbers.ts";
import { isOneOf, isRecord, omitAbsent, type UnknownRecord } from "../values/records.ts";

/**
 * Numbers are not converted from text: "500" gives undefined just as NaN does, while 0 is kept.
 */
function figure(value: unknown): number | undefined {
  return isFiniteNumber(value) ? value : undefined;
}

/** What the answers to a check and to a redemption share. */
function readVoucher({ kind, value, balance, promo_kind, customer }: UnknownRecord) {
  // The kind is the one field that cannot be left out: without a known one, the whole voucher is
  // given up.
  if (!isOneOf(["gift", "promo"], kind)) return undefined;
  return {
    kind,
    value: figure(value),
    balance: figure(balance),
    promo_kind: isOneOf(["amount", "percent"], promo_kind) ? promo_kind : undefined,
    customer: isRecord(customer) && typeof customer.name === "string" ? { name: customer.name } : undefined,
  };
}

/** Undefined when the answer does not tell what the voucher is worth. */
export function readCheckedVoucher(answer: UnknownRecord, code: string): CheckedVoucher | undefined {
  const voucher = readVoucher(answer);
  // A gift voucher may state just its balance: with no `value` and a `balance` of 5000, the value
  // is 5000. A value of 0 stands, as `??` passes over nothing but null and undefined.
  const value = voucher?.value ?? voucher?.balance;
  if (!voucher || value === undefined) return undefined;
  const limits = { min_spend: figure(answer.min_spend), expires_at: figure(answer.expires_at) };
  // `value` comes after the spread to replace the voucher's own, which may be undefined. `code` is
  // the one the caller asked about, not one from the answer.
  return omitAbsent({ ...voucher, ...limits, code, value });
}

/**
 * Unlike a check, a redemption is accepted without any value or amount, so callers must allow for
 * both being absent.
 */
export function readRedeemedVoucher(answer: UnknownRecord): RedeemedVoucher | undefined {
  const voucher = readVoucher(answer);
  return voucher && omitAbsent({ ...voucher, amount: figure(answer.amount) });
}

/**
 * An entry without a text code or a finite value is dropped, and the others stay. A bad
 * `expires_at` costs just that field.
 */
function readRewards(vouchers: unknown[]): RewardsStanding["vouchers"] {
  return vouchers
    .filter(isRecord)
    .flatMap(({ code, value, expires_at }) =>
      typeof code === "string" && isFiniteNumber(value)
        ? omitAbsent({ code, value, expires_at: figure(expires_at) })
        : [],
    );
}

/**
 * Membership needs a literal `true`, so 1 or "true" reads as no member. `on` stays absent when
 * unknown, which is different from false.
 */
export function readRewardsStanding({ member, on, points, vouchers, next }: UnknownRecord): RewardsStanding {
  // The next reward needs both its points and its value. With one of them missing, `next` is left
  // out altogether.
  const { points: needed, value } = isRecord(next) ? next : {};
  return omitAbsent({
    member: member === true,
    on: typeof on === "boolean" ? on : undefined,
    points: figure(points),
    vouchers: Array.isArray(vouchers) ? readRewards(vouchers) : undefined,
    next: isFiniteNumber(needed) && isFiniteNumber(value) ? { points: needed, value } : undefined,
  });
}
