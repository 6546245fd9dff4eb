/*
 * Receiving one code, CAN, must clear the sold-out mark on another, COLA, with the lifting event
 * recorded after the receipt.
 */
import { expect, it } from "vitest";
import { till } from "../testing/till.ts";

it("lifts a sold-out mark with the delivery that ends the lack", () => {
  const t = till();
  t.run("setAvailability", { code: "COLA", available: false });
  const events = t.run("receiveStock", { lines: [{ code: "CAN", qty: 24 }] });
  expect(events.map(({ type }) => type)).toEqual(["StockReceived", "AvailabilitySet"]);
  expect(t.state.unavailable).toEqual([]);
});
