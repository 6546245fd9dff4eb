// The rewards programme. Points follow from the orders, and turn into a voucher as soon as they are enough.
import { isEventOf, rewardsConfig, rewardsPoints, sumBy, tillMadeVoucherCode } from "#core";
import type { Premises } from "../premises.ts";
import { customerCards, idOfCustomer, regularWithId } from "./customers.ts";

interface Membership {
  id: string;
  name?: string;
  points: number;
  /** The vouchers that points have turned into. */
  earned: { code: string; value: number }[];
}

/** Undefined for somebody who has not joined. */
export function membership({ store }: Premises, id: string): Membership | undefined {
  const regular = regularWithId(id);
  const joined = store.log.some(
    (event) => isEventOf(event, ["RewardsJoined"]) && event.data.customer_id === id,
  );
  const programme = rewardsConfig(store.catalog);
  if (!programme || (regular?.points === undefined && !joined)) return undefined;

  const orders = Object.values(store.state().orders).filter(
    ({ opened }) => idOfCustomer(opened.customer) === id,
  );
  const total = (regular?.points ?? 0) + sumBy(orders, (order) => rewardsPoints(order, programme));
  const { points: price = Infinity, value = 0 } = programme.voucher ?? {};
  const earned = Array.from({ length: Math.floor(total / price) }, (_, nth) => ({
    code: tillMadeVoucherCode("rewards", `${id}-${nth}`),
    value,
  }));
  return { id, points: total % price, earned };
}

export function members(premises: Premises): Membership[] {
  return customerCards(premises).flatMap(({ id, name }) => {
    const member = membership(premises, id);
    return member ? { ...member, name } : [];
  });
}
