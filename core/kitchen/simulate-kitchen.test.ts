/*
 * Runs small sets of jobs through the simulation and compares when each is done, in seconds after
 * `now`. The stations and jobs are built by hand, so each case isolates one rule of the queueing.
 */
import { expect, test } from "vitest";
import type { KitchenStation } from "../catalog/catalog.ts";
import type { KitchenJob } from "./kitchen-jobs.ts";
import { simulateKitchen } from "./simulate-kitchen.ts";

const now = 1_700_000_000_000;
const bench = (code: string, slots: number): KitchenStation => ({
  code,
  kind: "parallel",
  slots,
  seconds: 60,
});
const oven: KitchenStation = { code: "oven", kind: "conveyor", slots: 6, seconds: 390 };

/**
 * The order of the route's keys is the order of the steps.
 */
function job(id: string, route: Record<string, number>, rest: Partial<KitchenJob> = {}): KitchenJob {
  const steps = Object.entries(route).map(([station, seconds]) => ({ station, seconds }));
  return { id, order_id: "A", priority: 0, release: now, steps, ...rest };
}

// The oven admits every 390 / 6 = 65 seconds, so y enters at 65 and is done at 165, before x. As
// text, `L#10` sorts before `L#2`. The urgent job reaches b at 30, when x already holds it until
// 60, but still goes ahead of y and is done at 70.
test.each<[string, KitchenStation[], KitchenJob[], Record<string, number>]>([
  [
    "slots work side by side",
    [bench("a", 2)],
    ["x", "y", "z"].map((id) => job(id, { a: 60 })),
    { x: 60, y: 60, z: 120 },
  ],
  [
    "a conveyor admits at its interval, and each job keeps its own seconds",
    [oven],
    [job("x", { oven: 390 }), job("y", { oven: 100 }), job("z", { oven: 390 })],
    { x: 390, y: 165, z: 520 },
  ],
  [
    "the earlier due goes first, then the id as text; no slots count as one",
    [bench("a", 0)],
    [job("L#2", { a: 10 }), job("L#10", { a: 10 }), job("Z", { a: 10 }, { priority: -1 })],
    { Z: 10, "L#10": 20, "L#2": 30 },
  ],
  [
    "a free station does not wait for a more urgent job that is still on its way",
    [bench("a", 1), bench("b", 1)],
    [job("urgent", { a: 30, b: 10 }, { priority: -1 }), job("x", { b: 60 }), job("y", { b: 60 })],
    { x: 60, urgent: 70, y: 130 },
  ],
  [
    "a job waits for its release",
    [bench("a", 1)],
    [job("x", { a: 5 }, { release: now + 20_000 })],
    { x: 25 },
  ],
  [
    "a step of no time leads back to an earlier station",
    [bench("a", 1), bench("b", 1)],
    [job("x", { b: 0, a: 300 })],
    { x: 300 },
  ],
])("%s", (_, stations, jobs, seconds) => {
  const { done } = simulateKitchen(jobs, { stations }, now);
  expect(Object.fromEntries([...done].map(([id, at]) => [id, (at - now) / 1000]))).toEqual(seconds);
});
