/*
 * Checks the training rules through their exported functions, from a single course's status up to
 * the cards, the selling gate, local results and quiz marks. Courses come from one small builder,
 * and each test overrides only the fields it is about. Days are passed in as arguments, so the
 * outcome does not depend on the clock. Local results are built with `recordLessonResult` and then
 * merged or pruned against different head office records.
 */
import { expect, test } from "vitest";
import type { TrainingCourse, TrainingDone } from "../catalog/training.ts";
import { courseStatus, sellingGateCourses, trainingCards } from "./course-path.ts";
import {
  mergeTrainingDone,
  pruneTrainingProgress,
  recordLessonResult,
  type TrainingProgress,
} from "./progress.ts";
import { quizPassed, quizScore } from "./quiz.ts";

const today = "2025-06-10";

/**
 * Launched, on step 1 and with lessons "a" and "b" unless `fields`, which is spread last, says
 * otherwise.
 */
function course(family: string, fields: Partial<TrainingCourse> = {}): TrainingCourse {
  const lessons = ["a", "b"].map((id) => ({ id, kind: "read" as const }));
  return { family, title: family, version: 1, step: 1, launch: "2025-01-01", lessons, ...fields };
}

// 2024 has 29 days in February, so 31 January plus a month runs on to 2 March. The day before
// still counts as passed, the day itself as expired. A date that cannot be read gives no expiry,
// so the pass stands.
test.each([
  ["2024-01-31T10:00:00Z", "2024-03-01", { status: "passed", expires: "2024-03-02" }],
  [Date.UTC(2024, 0, 31), "2024-03-02", { status: "expired", expires: "2024-03-02" }],
  ["last spring", today, { status: "passed" }],
])("passed at %s and renewed monthly, on %s", (passed_at, day, status) => {
  // `locked` is true here to show that a pass, even an expired one, is looked at before the lock.
  expect(courseStatus(course("c", { renew_months: 1 }), { lessons: {}, passed_at }, day, true)).toEqual(
    status,
  );
});

test("a step opens when all before it are passed and not due again; the gate asks only for a pass", () => {
  // The last four each miss a different condition: shown on the till, having lessons, the
  // cashier's role, being launched.
  const courses = [
    course("later", { step: 2 }),
    course("food", { gate: true, renew_months: 1 }),
    course("cash", { gate: true }),
    course("hidden", { gate: true, show: { till: false } }),
    course("empty", { gate: true, lessons: [], step: 3 }),
    course("bar", { gate: true, roles: ["waiter"] }),
    course("unlaunched", { gate: true, launch: undefined }),
  ];
  const doneOn = (passed_at: string): TrainingDone => ({ ann: { cash: { passed_at }, food: { passed_at } } });
  const path = (done: TrainingDone) =>
    trainingCards({ courses }, done, "ann", "cashier", today).map(
      (card) => `${card.course.family} ${card.status}`,
    );
  const gate = (done: TrainingDone, gate_selling = true) =>
    sellingGateCourses({ courses, done, settings: { gate_selling } }, "ann", "cashier", today);

  // Passed today, food runs until 10 July. The first course still to pass is "later" on step 2, so
  // step 2 is open and step 3 is locked.
  expect(path(doneOn(today))).toEqual(["cash passed", "food passed", "later not_started", "empty locked"]);
  // Food ran out on 1 February and is on step 1, so both later steps lock. Cash has no renewal and
  // stays passed.
  expect(path(doneOn("2025-01-01"))).toEqual(["cash passed", "food expired", "later locked", "empty locked"]);
  // The gate keeps the order of the list, not that of the path. It asks for "hidden" although no
  // card shows it, and lets expired food through.
  expect([gate({}), gate(doneOn("2025-01-01")), gate({}, false)]).toEqual([
    ["food", "cash", "hidden"],
    ["hidden"],
    [],
  ]);
});

test("the best result stays, counts at once, and goes when head office has it or the course changes", () => {
  const cash = course("cash");
  const attempts = [
    [false, 95],
    [true, 70],
    [true, 90],
    [false, 99],
    [true, 80],
  ] as const;
  // The index serves as `at`. Passed with 70 replaces the failure with 95, 90 replaces 70, and
  // neither the failure with 99 nor the pass with 80 replaces 90.
  const progress = attempts.reduce<TrainingProgress>(
    (held, [passed, score], at) => recordLessonResult(held, "ann", cash, "a", { passed, score, at }),
    {},
  );
  // No `passed_at`, because lesson "b" is still open.
  expect(progress.ann?.cash).toEqual({ version: 1, lessons: { a: { passed: true, score: 90, at: 2 } } });

  // The merged record has no `due`, so the card must fall back on this one. Being a day late
  // outranks having begun.
  const overdue = { courses: [cash], done: { ann: { cash: { due: "2025-06-09" } } } };
  expect(trainingCards(overdue, mergeTrainingDone(overdue, progress), "ann", "cashier", today)).toMatchObject(
    [{ status: "overdue", done: ["a"], next: "b" }],
  );

  const knowing = (id: string) => ({ courses: [cash], done: { ann: { cash: { lessons: [id] } } } });
  // "b" from head office and "a" from here make the course complete, dated by the local result at
  // 2.
  expect(mergeTrainingDone(knowing("b"), progress).ann?.cash).toEqual({ lessons: ["b", "a"], passed_at: 2 });
  // Head office knows "b" only, so the result for "a" has to stay.
  expect(pruneTrainingProgress(knowing("b"), progress)).toEqual(progress);
  expect(pruneTrainingProgress(knowing("a"), progress)).toEqual({});
  expect(pruneTrainingProgress({ courses: [{ ...cash, version: 2 }] }, progress)).toEqual({});
});

test("a question is right with exactly its correct options", () => {
  const options = ["a", "b", "c"].map((id) => ({ id, label: id, correct: id !== "c" }));
  const questions = ["1", "2", "3", "4"].map((id) => ({ id, text: id, options }));
  // Question 1 is right although "a" is chosen twice. Question 2 lacks "b", 3 adds the wrong "c",
  // and 4 has no answer: one of four gives 25.
  expect(quizScore(questions, { 1: ["b", "a", "a"], 2: ["a"], 3: ["a", "b", "c"] })).toEqual({
    score: 25,
    right: ["1"],
  });
  // Reaching the mark exactly is enough; without `pass_pct` the mark is 80, so 75 fails.
  expect([quizPassed({ pass_pct: 75 }, 75), quizPassed({}, 75)]).toEqual([true, false]);
});
