/*
 * Checks the rules that turn a mode and a customer draft into an opening request, a refusal or, in
 * reverse, the mode of an existing order. The functions are called directly with plain values,
 * without a till or an agent. The shared constants below hold the expected parts, which the rows
 * combine.
 */
import { expect, test } from "vitest";
import { modeOfOpening, modesOffered, type OrderMode, orderModes } from "./order-modes.ts";
import { type CustomerDraft, openingRefusal, orderOpening } from "./order-opening.ts";

const counter = { channel: "counter", service: "collection", payment_flow: "pay_first" };
const phone = { channel: "phone", payment_flow: "pay_last" };
const seated = { service: "eat_in", payment_flow: "pay_last", table: "7" };
const ann = { name: "Ann", phone: "0821234567" };
/**
 * Latitude 0 is a real position and must not be dropped as if it were absent.
 */
const home = { ...ann, address: "1 Main Rd", lat: 0, lng: 18.4, zone: "Near" };

// At the counter a customer counts only with a phone number, and a latitude without a longitude is
// left out. A fee of 0 is kept for delivery, while 500 is dropped for collection.
test.each<[OrderMode, CustomerDraft | null, object]>([
  ["counter", { name: "Ann" }, counter],
  ["drive_thru", { ...ann, notes: "", lat: 1, visits: 3 }, { ...counter, lane: "drive_thru", customer: ann }],
  ["table", ann, { ...seated, channel: "table", guests: 4 }],
  ["bar", null, { ...seated, channel: "bar" }],
  ["delivery", home, { ...phone, service: "delivery", customer: home }],
  [
    "delivery",
    { ...home, delivery_fee: 0 },
    { ...phone, service: "delivery", customer: home, delivery_fee: 0 },
  ],
  [
    "collection",
    { name: "Ann", delivery_fee: 500 },
    { ...phone, service: "collection", customer: { name: "Ann" } },
  ],
])("what opens a %s order for %j", (mode, draft, request) => {
  // Table and guests are passed in every mode, so the other rows prove they are ignored. The
  // strict comparison also rejects keys that are present but undefined.
  expect(orderOpening(mode, draft, "7", 4)).toStrictEqual(request);
});

test.each<[OrderMode, CustomerDraft | null, string | undefined]>([
  ["counter", null, undefined],
  ["table", home, "Pick a table first"],
  ["bar", home, "Open a tab first"],
  ["delivery", ann, "Add the customer and address first"],
  ["delivery", home, undefined],
  ["collection", { phone: ann.phone }, "Add the customer name first"],
])("a first line in %s mode for %j: %s", (mode, draft, refusal) => {
  expect(openingRefusal(mode, draft)).toBe(refusal);
});

test("an order is worked on in the mode that opened it, one from outside by its service", () => {
  // Each mode's own opening must lead back to it, which keeps the two mappings in step.
  for (const { id, opening } of Object.values(orderModes)) expect(modeOfOpening(opening)).toBe(id);
  expect(modeOfOpening({ channel: "ubereats", service: "delivery" })).toBe("delivery");
  expect(modeOfOpening({ channel: "web", service: "collection" })).toBe("counter");
  expect(modesOffered(null).map(({ id }) => id)).toEqual(["counter", "table", "delivery", "collection"]);
});
