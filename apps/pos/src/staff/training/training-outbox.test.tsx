/*
 * Checks the outbox through its stored contents while a test store plays the agent. Both cases
 * concern what is left after a flush: refused records stay, sent ones go, and a lost link stops
 * the run.
 */
import { beforeEach, expect, test } from "vitest";
import { testStaff } from "#core/testing";
import { testStore } from "#test-store";
import {
  flushTrainingOutbox,
  loadTrainingOutbox,
  type QueuedRecord,
  queueTrainingRecord,
  saveTrainingOutbox,
} from "./training-outbox.ts";

function record(lesson: string, kind: QueuedRecord["kind"] = "read"): QueuedRecord {
  return { trainee: "ann", name: "Ann", course: "cash", version: 1, lesson, kind, passed: true, secs: 1 };
}

const waiting = () => loadTrainingOutbox().map(({ lesson }) => lesson);

beforeEach(() => saveTrainingOutbox([]));

test("a refused record stays, and holds up no other", async () => {
  testStore({ staff: testStaff });
  saveTrainingOutbox([record("unsigned", "signoff"), record("good")]);
  // The first run already sends "good"; the further runs show that repeated refusals never drop
  // "unsigned".
  for (let run = 0; run < 6; run++) await flushTrainingOutbox();
  expect(waiting()).toEqual(["unsigned"]);
});

test("a lost link keeps the order, and a full outbox loses no unsent record to the one in flight", async () => {
  const store = testStore();
  saveTrainingOutbox(Array.from({ length: 200 }, (_, index) => record(`l${index}`)));
  const release = store.hold("recordTraining");
  const flushed = flushTrainingOutbox();
  // With l0 in flight, this makes 201 records, so the cap of 200 pushes out l0 and l1 comes first.
  void queueTrainingRecord(record("newest"));
  store.loseNextAnswer("recordTraining");
  release();
  await flushed;
  expect([waiting()[0], waiting().length]).toEqual(["l1", 200]);
});
