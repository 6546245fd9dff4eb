// Head office's courses, joined with the results that this device keeps until head office shows them.
import { createEffect, createMemo, createRoot, createSignal } from "solid-js";
import {
  type CourseProgress,
  isFiniteNumber,
  isRecord,
  type LessonResult,
  localDay,
  mergeTrainingDone,
  pruneTrainingProgress,
  type TrainingCard,
  type TrainingProgress,
  type TrainingSettings,
  trainingCards,
} from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { thisMinute } from "#ui/clock.ts";
import { createLasting } from "#ui/lasting.ts";
import type { Operator } from "../operator.ts";

const storageKey = "korvu.training.v1";

/**
 * Builds a check for a whole record out of a check for one entry. An empty record passes.
 */
function isRecordOf<T>(value: unknown, holds: (entry: unknown) => entry is T): value is Record<string, T> {
  return isRecord(value) && Object.values(value).every(holds);
}

function isResult(value: unknown): value is LessonResult {
  return isRecord(value) && typeof value.passed === "boolean" && isFiniteNumber(value.at);
}

function isCourseProgress(value: unknown): value is CourseProgress {
  return isRecord(value) && isFiniteNumber(value.version) && isRecordOf(value.lessons, isResult);
}

/**
 * Stored progress is taken whole or not at all: a single entry of the wrong shape, at any depth,
 * makes this start from an empty record.
 */
function loadTrainingProgress(): TrainingProgress {
  const stored = keptStorage.readJson(storageKey);
  return isRecordOf(stored, (families) => isRecordOf(families, isCourseProgress)) ? stored : {};
}

/**
 * Storage is read once, when the module loads. Later changes go through saveTrainingProgress,
 * which keeps signal and storage in step.
 */
const [trainingProgress, setTrainingProgress] = createSignal(loadTrainingProgress());

export { trainingProgress };

/**
 * The signal is set whatever the write returns, so a result counts on this page even if storage
 * refuses it.
 */
export function saveTrainingProgress(progress: TrainingProgress): void {
  keptStorage.write(storageKey, Object.keys(progress).length > 0 ? JSON.stringify(progress) : null);
  setTrainingProgress(progress);
}

export function trainingSettings(): TrainingSettings | undefined {
  return agentStore.catalog?.hq?.training;
}

/**
 * Without settings nothing is pruned, or results would be judged against courses that have not
 * arrived. The comparison by content matters because this effect reads the signal that it sets:
 * saving an equal but new object each time would set it off again.
 */
function pruneProgress(): void {
  const settings = trainingSettings();
  if (!settings) return;
  const pruned = pruneTrainingProgress(settings, trainingProgress());
  if (JSON.stringify(pruned) !== JSON.stringify(trainingProgress())) saveTrainingProgress(pruned);
}

createLasting(() => createEffect(pruneProgress));

/**
 * The root keeps these memos alive outside any component, so all callers share one calculation.
 */
export const { trainingToday, mergedTrainingDone } = createRoot(() => ({
  trainingToday: createMemo(() => localDay(thisMinute())),
  mergedTrainingDone: createMemo(() => {
    const settings = trainingSettings();
    return settings ? mergeTrainingDone(settings, trainingProgress()) : {};
  }),
}));

export function trainingCardsFor({ id, role }: Operator): TrainingCard[] {
  const settings = trainingSettings();
  return settings ? trainingCards(settings, mergedTrainingDone(), id, role, trainingToday()) : [];
}

/**
 * Null stands for nobody signed in.
 */
export function hasTraining(person: Operator | null): boolean {
  return person !== null && trainingCardsFor(person).length > 0;
}
