// Head office's settings of the order-ready board, read field by field: a wrong one counts as absent.
import type { ReadyBoardSettings, ReadyBoardStage } from "../catalog/signage.ts";
import { clamp, isFiniteNumber } from "../values/numbers.ts";

const defaultShowSeconds = 180;
const leastShowSeconds = 15;
const mostShowSeconds = 3600;
const mostStages = 4;

export function readyShowMs({ ready_s }: ReadyBoardSettings): number {
  const given = typeof ready_s === "string" ? Number(ready_s) : ready_s;
  // Zero, an empty string and "soon" (NaN) get the default of 180 seconds, not the least of 15;
  // only a positive number is clamped.
  const seconds = isFiniteNumber(given) && given > 0 ? given : defaultShowSeconds;
  return clamp(seconds, leastShowSeconds, mostShowSeconds) * 1000;
}

/** Never empty. */
export function readyBoardStages({ stages, preparing_title }: ReadyBoardSettings): ReadyBoardStage[] {
  // `stage?.` lets a null in the list be dropped instead of throwing.
  const usable = (Array.isArray(stages) ? stages : []).filter((stage): stage is ReadyBoardStage =>
    Array.isArray(stage?.stations),
  );
  // The fallback stage names no stations; `stageOf` then finds no match and answers 0, so it holds
  // everything in preparation.
  return usable.length > 0 ? usable.slice(0, mostStages) : [{ title: preparing_title, stations: [] }];
}

export function readyStations({ ready_at }: ReadyBoardSettings): readonly string[] {
  return Array.isArray(ready_at) ? ready_at : [];
}
