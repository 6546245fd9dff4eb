// The dining room and the terrace, on a grid of cells counted from the top left.
import type { HqSettings } from "#core";
import { staff } from "./staff.ts";

/**
 * Spread into the tables so that area and section stay in step. Both values have to match ids in
 * the lists of areas and sections below.
 */
const front = { area: "inside", section: "front" };
const back = { area: "inside", section: "back" };
/**
 * The terrace has a grid of its own: table 20 stands at 0, 0 there, just as table 1 does inside.
 */
const terrace = { area: "terrace", section: "terrace" };

/**
 * Sections take their names from `staff`, so a renamed member stays assigned. `tradeMorning` seats
 * guests at tables 3, 5 and 21, whose ids must therefore remain; its largest party is five, below
 * the eight covers set for the service charge. Table 7 is three cells wide from column 3, so it
 * ends right beside the counter in column 6.
 */
export const floorSettings: HqSettings = {
  services: { bar: true },
  clear_after_pay: true,
  service_charge: { pct: 10, auto: true, min_covers: 8 },
  floor: {
    areas: [
      { id: "inside", name: "Dining room" },
      { id: "terrace", name: "Terrace" },
    ],
    sections: [
      { id: "front", staff: [staff.waiter.name] },
      { id: "back", staff: [staff.cashier.name] },
      { id: "terrace", staff: [staff.casual.name, staff.waiter.name] },
    ],
    tables: [
      { id: "1", seats: 2, shape: "square", x: 0, y: 0, ...front },
      { id: "2", seats: 2, shape: "square", x: 1, y: 0, ...front },
      { id: "3", seats: 4, shape: "round", x: 3, y: 0, ...front },
      { id: "4", seats: 4, shape: "round", x: 5, y: 0, ...front },
      { id: "5", seats: 6, shape: "rect", x: 0, y: 2, ...back },
      { id: "6", seats: 4, shape: "square", x: 4, y: 1, ...back },
      { id: "7", seats: 10, shape: "rect", x: 3, y: 2, w: 3, ...back },
      { id: "20", seats: 4, shape: "round", x: 0, y: 0, ...terrace },
      { id: "21", seats: 4, shape: "round", x: 2, y: 0, ...terrace },
      { id: "22", seats: 2, shape: "square", x: 1, y: 1, ...terrace },
      { id: "23", seats: 6, shape: "rect", x: 4, y: 0, w: 1, h: 2, ...terrace },
    ],
    decor: [
      { kind: "counter", x: 6, y: 0, w: 1, h: 3, area: "inside" },
      { kind: "door", x: 0, y: 1, area: "inside" },
      { kind: "wall", x: 2, y: 0, w: 1, h: 2, area: "inside" },
      { kind: "plant", x: 2, y: 2, area: "inside" },
      { kind: "door", x: 6, y: 1, area: "terrace" },
      { kind: "umbrella", x: 1, y: 0, area: "terrace" },
      { kind: "umbrella", x: 3, y: 1, area: "terrace" },
      { kind: "plant", x: 6, y: 0, area: "terrace" },
    ],
  },
};
