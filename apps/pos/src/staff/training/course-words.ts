// How courses and lessons are described, and where a lesson leads.
import {
  type CourseStatus,
  dotted,
  type LessonKind,
  type TrainingCard,
  type TrainingCourse,
  type TrainingLesson,
  translate,
} from "#core";
import type { TrainingView } from "./training-state.ts";

/**
 * Naming a kind narrows the lesson to that variant, so a player for videos can read the video's
 * fields. By default it is a lesson of any kind.
 */
export interface LessonOfCourse<Kind extends LessonKind = LessonKind> {
  course: TrainingCourse;
  lesson: Extract<TrainingLesson, { kind: Kind }>;
}

/**
 * Built at each call, so the words are translated then and not once when the module loads.
 */
export const lessonKindLabels = (): Record<LessonKind, string> => ({
  video: translate("Video"),
  read: translate("Read"),
  quiz: translate("Quiz"),
  walkthrough: translate("On the till"),
  signoff: translate("Manager sign-off"),
});

export const courseStatusLabels = (): Record<CourseStatus["status"], string> => ({
  not_started: translate("Not started"),
  in_progress: translate("In progress"),
  passed: translate("Passed"),
  overdue: translate("Overdue"),
  expired: translate("Due again"),
  locked: translate("Locked"),
});

export function lessonTitle({ title, kind }: TrainingLesson): string {
  return title || lessonKindLabels()[kind];
}

/**
 * Minutes that are absent or 0 are left out, and a kind that the table lacks gives an empty word.
 */
export function lessonLine({ kind, minutes }: TrainingLesson): string {
  return `${lessonKindLabels()[kind] ?? ""}${minutes ? translate(" · {n} min", { n: minutes }) : ""}`;
}

/**
 * Counts the course's own lessons and not the ids in done, which may name others: with lessons a,
 * b, c and done a, b, x it gives 2.
 */
export function lessonsDone({ course, done }: TrainingCard): number {
  return course.lessons.filter(({ id }) => done.includes(id)).length;
}

/**
 * A set date comes first, even for an optional course. A mandatory course with neither a date nor
 * a number of days has no text.
 */
function dueText({ due, course: { mandatory, due_days } }: TrainingCard): string | undefined {
  if (due) return translate("Due {date}", { date: due });
  if (!mandatory) return translate("Optional");
  return due_days ? translate("Due within {n} days of starting", { n: due_days }) : undefined;
}

export function cardLine(card: TrainingCard): string {
  const { course, status, expires } = card;
  const count = translate("{done} of {n} lessons", { done: lessonsDone(card), n: course.lessons.length });
  // A passed course without an expiry date still falls back to its due text.
  const due =
    status === "passed" && expires ? translate("Renew by {date}", { date: expires }) : dueText(card);
  return dotted(count, due) + (course.gate ? translate(" · needed to sell") : "");
}

export function resumeLabel(card: TrainingCard): string {
  if (card.status === "passed") return translate("Go through it again");
  return lessonsDone(card) > 0 ? translate("Continue") : translate("Start");
}

/** From 1. */
export function lessonNumber({ course, lesson }: LessonOfCourse): number {
  // Gives 0 for a lesson that the course does not hold, and wayOn then leads to the first lesson.
  return course.lessons.findIndex(({ id }) => id === lesson.id) + 1;
}

export function lessonView({ course, lesson }: LessonOfCourse): TrainingView {
  return { k: "course", family: course.family, lesson: lesson.id };
}

/** On to the next lesson, or after the last one back to the course. */
export function wayOn(from: LessonOfCourse): { label: string; view: TrainingView } {
  const { course } = from;
  // The number counts from 1, so as an index it points at the next lesson: the second of three has
  // number 2, and index 2 is the third. After the last one there is nothing at that index.
  const lesson = course.lessons[lessonNumber(from)];
  return lesson
    ? { label: translate("Next lesson"), view: lessonView({ course, lesson }) }
    : { label: translate("Back to the course"), view: { k: "course", family: course.family } };
}
