import { expect, test } from "vitest";
import type { CommandArgs, CommandName } from "#core";
import { till } from "#core/testing";
import { tableOrder, tableState } from "./table-state.ts";

test("a table goes from free to free, and waits to be cleared only where the store asks for that", () => {
  const store = till();
  const states = () =>
    [false, true].map((clearAfterPay) =>
      tableState(tableOrder(Object.values(store.state.orders), "T1", clearAfterPay)),
    );
  store.run("voidOrder", { order_id: store.open({ channel: "table", table: "T1" }), reason: "left" });
  expect(states()).toEqual(["free", "free"]);

  const order_id = store.open({ channel: "table", table: "T1" });
  const after = (name: CommandName, args?: CommandArgs) => {
    store.run(name, { order_id, ...args });
    return states();
  };
  expect(states()).toEqual(["seated", "seated"]);
  store.add(order_id, "CHIPS");
  expect(after("sendOrder")).toEqual(["kitchen", "kitchen"]);
  expect(after("printBill")).toEqual(["bill", "bill"]);
  expect(
    after("addPayment", { method: "card", terminal_ref: "1234", amount: store.order(order_id).due }),
  ).toEqual(["paid", "paid"]);
  expect(after("closeOrder")).toEqual(["free", "paid"]);
  expect(after("clearTable")).toEqual(["free", "free"]);
});
