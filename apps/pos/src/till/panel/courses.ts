// Seats and courses at a table: which there are to choose from, and which courses wait for their turn.
import {
  courseName,
  type DerivedOrder,
  dotted,
  heldLines,
  liveLines,
  type OrderLine,
  translate,
  unsentLines,
} from "#core";

export const tillCourses = (): readonly { value: number | undefined; label: string }[] => [
  { value: undefined, label: translate("Straight") },
  { value: 1, label: translate("Starters") },
  { value: 2, label: translate("Mains") },
  { value: 3, label: translate("Dessert") },
];

export function courseLabel(course: number): string {
  return tillCourses().find(({ value }) => value === course)?.label ?? courseName(course);
}

/** Ascending; 0 stands for the lines without a course. */
function coursesOf(lines: readonly OrderLine[]): number[] {
  return [...new Set(lines.map(({ course }) => course ?? 0))].sort((a, b) => a - b);
}

export function heldCourses(order: DerivedOrder): number[] {
  return coursesOf(heldLines(order)).filter((course) => course > 0);
}

/** Later courses wait only behind something that goes out now. */
export function coursesToHold(order: DerivedOrder): number[] {
  const courses = coursesOf(unsentLines(order));
  return courses.some((course) => course <= 1) ? courses.filter((course) => course > 1) : [];
}

/** One more than are in use, so that a new seat can be started. */
export function seatChoices(order: DerivedOrder): number[] {
  const inUse = Math.max(order.opened.guests ?? 2, ...liveLines(order).map(({ seat }) => seat ?? 1));
  return Array.from({ length: inUse + 1 }, (_, place) => place + 1);
}

/** Whom the next dish at a table is for, and when it goes out: "Seat 2 · Mains". */
export function placeText(seat: number, course: number | undefined): string {
  return dotted(
    translate("Seat {seat}", { seat }),
    tillCourses().find(({ value }) => value === course)?.label,
  );
}
