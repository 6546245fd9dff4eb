/*
 * Lends the order entry to a practice order and takes it back, for a real order with a line, for
 * one without, and for none. Each case fills the entry, lends it, checks that it looks fresh, then
 * checks that everything has returned. The entry and the mirrors outlive a case, so each case sets
 * them anew.
 */
import { expect, test } from "vitest";
import { emptyTillState } from "#core";
import { till } from "#core/testing";
import { saleInProgress } from "#frame/agent/current-order.ts";
import { agentMirror, override } from "#frame/agent/mirrors.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import {
  currentOrderId,
  orderAccount,
  orderCourse,
  orderMode,
  orderSeat,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderAccount,
  setOrderCourse,
  setOrderMode,
  setOrderSeat,
} from "./order-entry.ts";
import { practiceOrderEntry } from "./practice-order-entry.ts";

const shop = till();
const empty = shop.open({ channel: "table", table: "4" });
const rungUp = shop.open({ channel: "table", table: "5" }, "BURGER");
const practised = shop.open({}, "BURGER");
const state = { ...emptyTillState(), orders: { [empty]: shop.order(empty), [rungUp]: shop.order(rungUp) } };
const resident = { number: "12", name: "Mrs Dube", account_id: "w12", estate: "Oaks" };

test.each([
  ["an order with a line", rungUp, true],
  ["an order without lines", empty, false],
  ["no order", null, false],
])(
  "with %s, practice neither hides nor makes a sale in progress, and gives the till back",
  (_, id, selling) => {
    agentMirror.replaceState(state);
    setOrderMode("bar");
    setCurrentOrderId(id);
    const mode = orderMode();
    setOrderSeat(3);
    setOrderCourse(2);
    setOrderAccount(resident);
    expect(saleInProgress()).toBe(selling);

    setOverrideLink({ send: () => undefined, close: () => undefined });
    override()?.mirror.replaceState({ ...emptyTillState(), orders: { practice: shop.order(practised) } });
    practiceOrderEntry.lend(null);
    // A second lend must not save the emptied entry over the real one.
    practiceOrderEntry.lend("practice");
    // The practice order has a BURGER, yet saleInProgress must stay false where the real order is
    // empty or null.
    expect([orderMode(), currentOrderId(), saleInProgress()]).toEqual(["counter", "practice", selling]);
    expect([orderSeat(), orderCourse(), orderAccount()]).toEqual([1, undefined, null]);

    setOverrideLink(null);
    practiceOrderEntry.giveBack();
    expect([orderMode(), currentOrderId()]).toEqual([mode, id]);
    expect([orderSeat(), orderCourse(), orderAccount()]).toEqual([3, 2, resident]);
    // The chosen mode outlives a reset, so "bar" shows that it was given back too.
    resetOrderEntry();
    expect(orderMode()).toBe("bar");
  },
);
