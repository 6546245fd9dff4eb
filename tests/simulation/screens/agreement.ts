// One restaurant has one truth, whatever each of its tills has heard, and when.
import { deepStrictEqual } from "node:assert/strict";
import { addDays, cutLog, type EventEnvelope, liesBehind, Projector, type ProjectorBase } from "#core";
import { askedState } from "#core/testing";
import type { Restaurant } from "../../../demo/restaurant.ts";
import { staff } from "../../../demo/store/staff.ts";
import type { StandInAgent } from "../../../demo/store-agent.ts";
import { type Books, latest } from "./records.ts";

/** Whatever came to them in which order. */
export function checkAgreement({ store }: Books, other: StandInAgent): void {
  const state = Object.entries(store.state());
  const others = new Map(Object.entries(other.store.state()));
  for (const [name, value] of state)
    deepStrictEqual(others.get(name), value, `${other.device} does not agree with the others: ${name}`);
}

/** Some days later a till may start on the sum of this one, and must answer as if it had read all of it. */
export async function checkCutLog({ agent, store }: Restaurant): Promise<void> {
  const { catalog, log } = store;
  const today = store.state().closed_days?.at(-1) ?? "";
  const by = { operator_id: staff.manager.id };
  await agent.run("openDay", { ...by, business_day: addDays(today, 1) });
  await agent.run("closeDay", by);
  await agent.run("openDay", { ...by, business_day: addDays(today, 2) });
  const [opening] = latest({ store }, "DayOpened");
  if (!opening) throw new Error("No day was opened");
  const place = { day: opening.business_day, upTo: opening.id, at: opening.device_time };

  function fold(events: readonly EventEnvelope[], base?: ProjectorBase): Projector {
    const projector = new Projector(catalog, base);
    for (const event of events) projector.apply(event);
    return projector;
  }
  const behind = log.filter((event) => liesBehind(event, place));
  const { kept, base } = cutLog(fold(behind), behind, place);
  const onTop = [...kept, ...log.filter((event) => !liesBehind(event, place))];
  const [whole, cut] = [fold(log), fold(onTop, base)].map((projector) =>
    askedState(projector.state(), catalog, place.day),
  );
  deepStrictEqual(cut, whole, "A till that has cut its log does not agree");
}
