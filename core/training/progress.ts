// A device's own lesson results. They count at once, and are dropped when head office's record shows them.
import type { CourseRecord, TrainingCourse, TrainingDone, TrainingSettings } from "../catalog/training.ts";
import { omitAbsent } from "../values/records.ts";
import { allPassed, coursePassed } from "./course-path.ts";

export interface LessonResult {
  passed: boolean;
  /** In per cent. */
  score?: number;
  /**
   * Becomes the course's `passed_at` when this result completes it.
   */
  at: number;
}

export interface CourseProgress {
  /** Of the course that the results belong to. */
  version: number;
  /**
   * By lesson id. Failed results are held as well as passed ones.
   */
  lessons: Record<string, LessonResult>;
  /**
   * Set by the result that completes the course, and left alone by later results for the same
   * version.
   */
  passed_at?: number;
}

/** By person, then by course family. */
export type TrainingProgress = Record<string, Record<string, CourseProgress>>;

function entriesOf(progress: TrainingProgress): { person: string; family: string; own: CourseProgress }[] {
  return Object.entries(progress).flatMap(([person, families]) =>
    Object.entries(families).map(([family, own]) => ({ person, family, own })),
  );
}

function mergedRecord(own: CourseProgress, known: CourseRecord = {}, course?: TrainingCourse): CourseRecord {
  const passedHere = Object.keys(own.lessons).filter((id) => own.lessons[id]?.passed);
  // Head office's lessons come first, then those passed here; the set drops a lesson that both
  // have.
  const lessons = [...new Set([...(known.lessons ?? []), ...passedHere])];
  // Lessons from both sides count together: "b" from head office and "a" from here complete a
  // course of two. Without a known course nothing is complete.
  const complete = course && coursePassed(course, allPassed(lessons));
  // The 0 matters when there are no results, where `Math.max` would otherwise give -Infinity.
  const finishedAt = own.passed_at ?? Math.max(0, ...Object.values(own.lessons).map(({ at }) => at));
  // Head office's date wins over the local one. `due` is not carried over; `trainingCards` looks
  // it up in the published record.
  return omitAbsent({ lessons, passed_at: known.passed_at ?? (complete ? finishedAt : undefined) });
}

/** What the screens treat as finished. */
export function mergeTrainingDone(
  { courses, done }: TrainingSettings,
  progress: TrainingProgress,
): TrainingDone {
  const merged = { ...done };
  for (const { person, family, own } of entriesOf(progress)) {
    const course = courses?.find((each) => each.family === family);
    // Makes a new object for the person instead of writing into the old one, which still belongs
    // to `done` in the settings.
    merged[person] = { ...merged[person], [family]: mergedRecord(own, done?.[person]?.[family], course) };
  }
  return merged;
}

/** Without what head office knows already, and what no longer applies. */
export function pruneTrainingProgress(
  { courses, done }: TrainingSettings,
  progress: TrainingProgress,
): TrainingProgress {
  const pruned: TrainingProgress = {};
  for (const { person, family, own } of entriesOf(progress)) {
    const course = courses?.find((each) => each.family === family);
    const known = done?.[person]?.[family];
    // A course that is gone has no version, so its results are dropped here too, and `course` is
    // certain to exist below.
    if (course?.version !== own.version || known?.passed_at) continue;
    // Failed results are kept as well, as long as the lesson is still in the course and head
    // office does not list it.
    const kept = Object.entries(own.lessons).filter(
      ([id]) => !known?.lessons?.includes(id) && course.lessons.some((lesson) => lesson.id === id),
    );
    if (kept.length === 0) continue;
    pruned[person] = { ...pruned[person], [family]: { ...own, lessons: Object.fromEntries(kept) } };
  }
  return pruned;
}

/**
 * A pass beats a failure whatever the scores: passed with 70 replaces failed with 95. With equal
 * outcomes only a higher score wins, so a tie keeps the earlier result, and a missing score counts
 * as 0.
 */
function isBetter(result: LessonResult, earlier: LessonResult): boolean {
  return result.passed === earlier.passed ? (result.score ?? 0) > (earlier.score ?? 0) : result.passed;
}

/** Of two results for a lesson, the better one stays. */
export function recordLessonResult(
  progress: TrainingProgress,
  person: string,
  course: TrainingCourse,
  lessonId: string,
  result: LessonResult,
): TrainingProgress {
  const { family, version } = course;
  const held = progress[person]?.[family];
  // Results for another version of the course are not carried over; the lessons start again from
  // none.
  const own: CourseProgress = held?.version === version ? held : { version, lessons: {} };
  const earlier = own.lessons[lessonId];
  const lessons = { ...own.lessons, [lessonId]: earlier && !isBetter(result, earlier) ? earlier : result };
  const passed_at = own.passed_at ?? (coursePassed(course, lessons) ? result.at : undefined);
  const entry = omitAbsent({ version, lessons, passed_at });
  // Copies each level that changes, so the `progress` passed in stays as it was.
  return { ...progress, [person]: { ...progress[person], [family]: entry } };
}
