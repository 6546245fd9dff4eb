// One person's way through the courses: their order, which are open, which are due, and which come before
// selling. Days are "YYYY-MM-DD", and are compared as texts.
import type { TrainingCourse, TrainingDone, TrainingSettings } from "../catalog/training.ts";
import { omitAbsent } from "../values/records.ts";

export interface CourseStatus {
  status: "passed" | "expired" | "locked" | "overdue" | "in_progress" | "not_started";
  expires?: string;
}

export interface TrainingCard extends CourseStatus {
  course: TrainingCourse;
  locked: boolean;
  /** May name lessons that the course no longer has. */
  done: string[];
  due?: string;
  /** The first lesson that is not done. */
  next?: string;
}

/** By lesson id. */
type LessonOutcomes = Record<string, { passed: boolean }>;

export function allPassed(lessonIds: readonly string[]): LessonOutcomes {
  return Object.fromEntries(lessonIds.map((id) => [id, { passed: true }]));
}

function courseForRole({ roles }: TrainingCourse, role: string): boolean {
  return !roles?.length || roles.includes(role);
}

function isLaunched({ launch }: TrainingCourse, today: string): boolean {
  return launch ? launch <= today : false;
}

function isoDay(instant: number | string): string {
  return new Date(instant).toISOString().slice(0, 10);
}

/** A day that the month lacks runs on into the next: 31 January and one month is 3 March. */
function addMonths(day: string, months: number): string {
  const date = new Date(day);
  return isoDay(date.setUTCMonth(date.getUTCMonth() + months));
}

function renewalDay({ renew_months = 0 }: TrainingCourse, passedAt: number | string): string | undefined {
  const readable = !Number.isNaN(new Date(passedAt).getTime());
  return readable && renew_months > 0 ? addMonths(isoDay(passedAt), renew_months) : undefined;
}

export function courseStatus(
  course: TrainingCourse,
  { lessons, due, passed_at }: { lessons: LessonOutcomes; due?: string; passed_at?: number | string },
  today: string,
  locked = false,
): CourseStatus {
  if (passed_at) {
    const expires = renewalDay(course, passed_at);
    return expires ? { status: today >= expires ? "expired" : "passed", expires } : { status: "passed" };
  }
  if (locked) return { status: "locked" };
  if (due && today > due) return { status: "overdue" };
  return { status: course.lessons.some(({ id }) => lessons[id]) ? "in_progress" : "not_started" };
}

export function coursePassed({ lessons }: TrainingCourse, results: LessonOutcomes): boolean {
  return lessons.length > 0 && lessons.every(({ id }) => results[id]?.passed);
}

function coursePath(
  courses: readonly TrainingCourse[],
  role: string,
  isPassed: (family: string) => boolean,
): { course: TrainingCourse; locked: boolean }[] {
  const path = courses
    .filter((course) => courseForRole(course, role))
    .sort((a, b) => a.step - b.step || a.family.localeCompare(b.family));
  const firstToPass = path.find(({ family }) => !isPassed(family));
  return path.map((course) => ({ course, locked: course.step > (firstToPass?.step ?? Infinity) }));
}

export function trainingCards(
  { courses = [], done: published }: TrainingSettings,
  done: TrainingDone,
  person: string,
  role: string,
  today: string,
): TrainingCard[] {
  const records = done[person] ?? {};
  const shown = courses.filter((course) => course.show?.till !== false && isLaunched(course, today));

  function isPassed(family: string): boolean {
    const course = shown.find((each) => each.family === family);
    const progress = { lessons: {}, passed_at: records[family]?.passed_at };
    return course !== undefined && courseStatus(course, progress, today).status === "passed";
  }

  return coursePath(shown, role, isPassed).map(({ course, locked }) => {
    const record = records[course.family];
    const lessons = record?.lessons ?? [];
    // A record that has local results merged into it has lost head office's date.
    const due = record?.due ?? published?.[person]?.[course.family]?.due;
    const progress = { lessons: allPassed(lessons), due, passed_at: record?.passed_at };
    const status = courseStatus(course, progress, today, locked);
    const next = course.lessons.find(({ id }) => !lessons.includes(id))?.id;
    return omitAbsent({ course, ...status, locked: status.status === "locked", done: lessons, due, next });
  });
}

/** Their titles. One that is due again stops nobody, and nor does one without lessons, which nobody can pass. */
export function sellingGateCourses(
  { settings, courses = [], done }: TrainingSettings,
  person: string,
  role: string,
  today: string,
): string[] {
  if (settings?.gate_selling !== true) return [];
  return courses
    .filter((course) => course.gate && course.lessons.length > 0)
    .filter((course) => courseForRole(course, role) && isLaunched(course, today))
    .filter(({ family }) => !done?.[person]?.[family]?.passed_at)
    .map(({ title }) => title);
}
