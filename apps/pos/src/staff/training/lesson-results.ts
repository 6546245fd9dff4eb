// What a finished lesson leaves behind: progress on this device, and a record for head office.

import { omitAbsent, recordLessonResult, type TrainingCourse, type TrainingLesson } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import type { Operator } from "../operator.ts";
import { queueTrainingRecord } from "./training-outbox.ts";
import { saveTrainingProgress, trainingProgress } from "./training-progress.ts";
import { trainingPerson } from "./training-state.ts";

/**
 * The seconds may have a fraction here, and queueOutcome rounds them.
 */
export interface LessonOutcome {
  passed: boolean;
  secs: number;
  score?: number;
  /** The manager who signed it off. */
  by?: string;
}

export function queueOutcome(
  { id, name }: Operator,
  { family, version }: TrainingCourse,
  lesson: Pick<TrainingLesson, "id" | "kind">,
  outcome: LessonOutcome,
): Promise<void> {
  // The rounded seconds must stand after the spread, or the raw ones would replace them: 90.6
  // becomes 91, and a negative time, as after the clock was set back, becomes 0.
  return queueTrainingRecord({
    trainee: id,
    staff: id,
    name,
    course: family,
    version,
    lesson: lesson.id,
    kind: lesson.kind,
    ...outcome,
    secs: Math.max(0, Math.round(outcome.secs)),
  });
}

/**
 * Saves nothing when there is no training person. Progress is stored before the record is queued,
 * so a failing queue does not undo it. The time and the signing manager go only into the record.
 */
export async function saveLessonResult(
  course: TrainingCourse,
  lesson: TrainingLesson,
  outcome: LessonOutcome,
): Promise<void> {
  const person = trainingPerson();
  if (!person) return;
  const result = omitAbsent({ passed: outcome.passed, score: outcome.score, at: agentNow() });
  saveTrainingProgress(recordLessonResult(trainingProgress(), person.id, course, lesson.id, result));
  await queueOutcome(person, course, lesson, outcome);
}
