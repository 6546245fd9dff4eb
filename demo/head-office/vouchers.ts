// The register of vouchers. What is left on one follows from the store's orders; a redemption that no order
// shows yet is held meanwhile, so that two tills cannot spend the same money.
import {
  type CheckedVoucher,
  customerIdForPhone,
  dayMs,
  formatMoney,
  type HeadOfficeRequests,
  minuteMs,
  omitAbsent,
  type RedeemedVoucher,
  sumBy,
  tillMadeVoucherCode,
} from "#core";
import type { Premises } from "../premises.ts";
import { type OlderVoucher, vouchers as olderVouchers } from "../store/customers.ts";
import { members } from "./rewards.ts";

/** A till that never heard the answer records nothing and releases nothing. */
const holdMs = 5 * minuteMs;

/**
 * `spent` is used-up value that no order in the store accounts for, and `owner` is a customer id.
 * Both serve the register itself, so `check` strips them from its answer.
 */
type Registered = CheckedVoucher & { spent?: number; owner?: string };

/**
 * No balance is stored. Each call gathers the vouchers anew and works out their uses from orders
 * and live holds, so a void or a refund counts as soon as the store has it.
 */
export class VoucherRegister {
  /**
   * Keyed by redemption id. Readers compare `until` with the clock, so a hold stops counting
   * without being deleted.
   */
  private readonly holds = new Map<string, { code: string; answer: RedeemedVoucher; until: number }>();

  constructor(private readonly premises: Premises) {}

  /**
   * Without a subtotal the minimum spend is not tested, as Infinity meets any minimum.
   */
  check({ code, subtotal = Infinity }: HeadOfficeRequests["voucher.check"]): CheckedVoucher {
    const found = this.all().find((voucher) => voucher.code === code);
    if (!found) throw new Error("No voucher has that number");
    const refusal = this.refusalOf(found, subtotal);
    if (refusal) throw new Error(refusal);
    const { spent: _, owner: __, ...voucher } = found;
    return omitAbsent({ ...voucher, balance: found.kind === "gift" ? this.balanceOf(found) : undefined });
  }

  redeem(request: HeadOfficeRequests["voucher.redeem"]): RedeemedVoucher {
    const { code, redemption_id } = request;
    const repeated = this.holds.get(redemption_id);
    // A repeat has to be answered before `check`, which would count the request's own hold as a
    // use and refuse a promo voucher as already used.
    if (repeated?.code === code && repeated.until > this.premises.now()) return repeated.answer;
    const { kind, balance = 0, promo_kind, value, customer } = this.check(request);
    // A gift voucher pays what it can: 7000 asked of 5000 left gives an amount of 5000 and a
    // balance of 0.
    const amount = Math.min(request.amount, balance);
    const worth = kind === "gift" ? { amount, balance: balance - amount } : { promo_kind, value };
    const answer = omitAbsent({ kind, ...worth, customer });
    this.holds.set(redemption_id, { code, answer, until: this.premises.now() + holdMs });
    return answer;
  }

  release({ redemption_id }: HeadOfficeRequests["voucher.release"]): object {
    this.holds.delete(redemption_id);
    return {};
  }

  /** A code is good once the store has recorded it. */
  issue({ lines }: HeadOfficeRequests["voucher.issue"]): { codes: Record<string, string> } {
    const codes = lines.map(({ line_id }) => [line_id, tillMadeVoucherCode("head-office", line_id)]);
    return { codes: Object.fromEntries(codes) };
  }

  /** Those that the customer can still use. */
  ownedBy(customerId: string) {
    return this.all()
      .filter((voucher) => voucher.owner === customerId && !this.refusalOf(voucher, Infinity))
      .map(({ code, value, expires_at }) => omitAbsent({ code, value, expires_at }));
  }

  private all(): Registered[] {
    // `daysLeft` counts from the present moment at every call. Undefined stays undefined, which
    // means no expiry, while 0 stays 0, a time long past, so that voucher is expired.
    const older = Object.values<OlderVoucher>(olderVouchers).map(
      ({ about: _, daysLeft, owner, ...voucher }) => ({
        ...voucher,
        expires_at: daysLeft && this.premises.now() + daysLeft * dayMs,
        owner: owner && customerIdForPhone(owner.phone),
        customer: owner && { name: owner.name },
      }),
    );
    // Voiding the order that sold a gift voucher takes the voucher out of the register, since
    // `orders` leaves voided ones out.
    const sold = this.orders().flatMap(({ vouchers = [] }) =>
      vouchers.map(({ code, amount }): Registered => ({ code, kind: "gift", value: amount })),
    );
    const rewards = members(this.premises).flatMap(({ id, name, earned }) =>
      earned.map(
        (voucher): Registered => ({
          ...voucher,
          kind: "promo",
          promo_kind: "amount",
          owner: id,
          customer: { name },
        }),
      ),
    );
    return [...older, ...sold, ...rewards];
  }

  private refusalOf(voucher: Registered, subtotal: number): string | undefined {
    const { code, kind, expires_at = Infinity, min_spend = 0 } = voucher;
    if (expires_at < this.premises.now()) return "This voucher has expired";
    if (kind === "gift") return this.balanceOf(voucher) > 0 ? undefined : "Nothing is left on this voucher";
    // Counts uses rather than summing them, because the hold of a promo voucher has no amount and
    // is entered as 0.
    if (this.usesOf(code).size > 0) return "This voucher was already used";
    return subtotal < min_spend
      ? `This voucher needs an order of ${formatMoney(min_spend)} or more`
      : undefined;
  }

  private balanceOf({ code, value, spent = 0 }: Registered): number {
    // A value of 5000 with 1000 in `spent` and one use of 1500 leaves 2500.
    return value - spent - sumBy(this.usesOf(code).values(), (amount) => amount);
  }

  /** The cents of each use, by redemption id. */
  private usesOf(code: string): Map<string, number> {
    const uses = new Map<string, number>();
    for (const [id, hold] of this.holds) {
      // Holds go in first. An order's discount or payment with the same id then overwrites its
      // hold, so one redemption is not counted twice.
      if (hold.code === code && hold.until > this.premises.now()) uses.set(id, hold.answer.amount ?? 0);
    }
    for (const { status, payments, refunds, discounts } of Object.values(
      this.premises.store.state().orders,
    )) {
      if (status === "voided") {
        // Voiding an order frees at once the discount that a hold still covers.
        for (const { discount_id } of discounts) uses.delete(discount_id);
        continue;
      }
      for (const { voucher, discount_id, amount } of discounts)
        if (voucher === code) uses.set(discount_id, amount);
      for (const { voucher, payment_id, amount } of payments) {
        if (voucher !== code) continue;
        const back = refunds.filter(
          (refund) => refund.payment_id === payment_id && refund.method === "voucher",
        );
        // Only money refunded to the voucher is usable again: a payment of 3000 with 1000 refunded
        // that way counts as 2000, but as 3000 if the refund was in cash.
        uses.set(payment_id, amount - sumBy(back, (refund) => refund.amount));
      }
    }
    return uses;
  }

  private orders() {
    return Object.values(this.premises.store.state().orders).filter(({ status }) => status !== "voided");
  }
}
