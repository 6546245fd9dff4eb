/*
 * Checks which daypart holds a moment, and which products a daypart lets through.
 */
import { expect, test } from "vitest";
import { currentDaypart, inDaypart } from "./dayparts.ts";

test("the daypart follows the device's clock, or the zone that is given", () => {
  const catalog = { dayparts: [{ id: "late", name: "Late", from: "21:00", to: "06:00" }] };
  const at = (time: string, zone?: string) => currentDaypart(catalog, new Date(`2024-03-08T${time}`), zone);
  expect([at("23:30"), at("05:59"), at("06:00")]).toEqual(["late", "late", undefined]);
  // Needs a device zone whose noon falls between 21:00 and 06:00 in Johannesburg, such as one nine
  // hours behind: the text has no offset and is read on the device's clock.
  expect(at("12:00", "Africa/Johannesburg")).toBe("late");
});

test("only a product that lists dayparts is held to them", () => {
  expect(inDaypart({ dayparts: [] }, undefined)).toBe(true);
  expect(["late", "lunch", undefined].filter((id) => inDaypart({ dayparts: ["late"] }, id))).toEqual([
    "late",
  ]);
});
