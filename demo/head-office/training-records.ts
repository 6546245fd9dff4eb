// Head office's record of who has passed what, from the results in the store's log.
import { allPassed, type Catalog, coursePassed, type EventEnvelope, entryOf, isEventOf } from "#core";

/** A course is passed anew each time that all of its lessons are, which renews it. */
export function trainingRecords(catalog: Catalog, { log }: { log: readonly EventEnvelope[] }): Catalog {
  const training = catalog.hq?.training;
  if (!training) return catalog;
  const done = { ...training.done };
  const sinceLastPass = new Map<string, string[]>();
  for (const event of log) {
    if (!isEventOf(event, ["TrainingRecorded"]) || !event.data.passed) continue;
    const { staff, course: family, version, lesson } = event.data;
    const course = training.courses?.find((each) => each.family === family && each.version === version);
    if (!course?.lessons.some(({ id }) => id === lesson)) continue;
    const before = done[staff]?.[family] ?? {};
    const record = { ...before, lessons: [...new Set([...(before.lessons ?? []), lesson])] };
    const round = entryOf(sinceLastPass, `${staff} ${family}`, () => []);
    round.push(lesson);
    if (coursePassed(course, allPassed(before.passed_at ? round : record.lessons))) {
      record.passed_at = event.device_time;
      round.length = 0;
    }
    done[staff] = { ...done[staff], [family]: record };
  }
  return { ...catalog, hq: { ...catalog.hq, training: { ...training, done } } };
}
