/*
 * Tries pins and store times against overlapping rectangles that share a corner at the origin, so
 * a pin further east lies in fewer of them.
 */
import { expect, it } from "vitest";
import type { DeliveryZone } from "../catalog/hq-settings.ts";
import { pickDeliveryZone } from "./delivery-zones.ts";

/** From the origin `east` degrees to the east and one to the north. */
function zone(id: string, east: number, rest: Partial<DeliveryZone> = {}): DeliveryZone {
  return {
    id,
    name: id,
    fee: 2000,
    min_order: 0,
    eta_min: 30,
    polygon: [
      [0, 0],
      [east, 0],
      [east, 1],
      [0, 1],
    ],
    ...rest,
  };
}

const zones = [
  zone("far", 9, { fee: 2500, eta_min: 10 }),
  zone("middle", 6),
  zone("near", 3, { eta_min: 20 }),
  zone("evening", 1, { fee: 4000, variant: "peak", peak: { days: [1], from: "17:00", to: "21:00" } }),
  zone("never", 9, { fee: 0, variant: "peak" }),
  zone("past midnight", 9, { variant: "peak", peak: { days: [1], from: "18:00", to: "00:00" } }),
];

// At 5 east both far and middle hold the pin, and the fee of 2000 beats 2500 although far is
// faster. At 2 east near ties with middle on the fee and wins by 20 minutes against 30. From 17:00
// evening shuts out the cheaper ordinary zones; at 21:00 it no longer counts.
it.each([
  ["2024-03-04T12:00", 0.5, 8, "far"],
  ["2024-03-04T12:00", 0.5, 5, "middle"],
  ["2024-03-04T12:00", 0.5, 2, "near"],
  ["2024-03-04T12:00", 2, 0.5, "outside"],
  ["2024-03-04T12:00", undefined, 0, "no_location"],
  ["2024-03-04T17:00", 0.5, 0.5, "evening"],
  ["2024-03-04T20:59", 0.5, 2, "outside"],
  ["2024-03-04T21:00", 0.5, 2, "near"],
  ["2024-03-05T18:00", 0.5, 0.5, "near"],
])("at %s in the store, (%s, %s) is %s", (time, lat, lng, expected) => {
  const choice = pickDeliveryZone(zones, lat, lng, Date.parse(`${time}+02:00`));
  expect(choice.inside ? choice.zone.id : choice.reason).toBe(expected);
});

it("tells a store without zones from a pin outside them", () => {
  expect(pickDeliveryZone([], 0, 0, 0)).toEqual({ inside: false, reason: "no_zones" });
});
