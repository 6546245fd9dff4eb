// The punches as they stand once the managers' edits are laid over them. Every edit comes after every
// punch, whatever their ids, so an edit holds even when its punch arrives late.
import { compareById } from "../events/compare-by-id.ts";
import type { Payload } from "../events/payloads.ts";
import type { Punch } from "./attendance-view.ts";

export function foldPunches(
  clocks: readonly { id: string; data: Payload<"StaffClocked"> }[],
  edits: readonly { id: string; data: Payload<"PunchEdited"> }[],
): Punch[] {
  const punches = new Map<string, Punch>();
  for (const { data } of [...clocks].sort(compareById)) {
    if (!punches.has(data.punch_id)) punches.set(data.punch_id, data);
  }
  for (const { data } of [...edits].sort(compareById)) applyEdit(punches, data);
  return [...punches.values()];
}

function applyEdit(punches: Map<string, Punch>, edit: Payload<"PunchEdited">): void {
  const { action, punch_id, clock_id, staff, name, kind, at, by } = edit;
  const punch = punches.get(punch_id);
  if (action === "remove") {
    punches.delete(punch_id);
  } else if (action === "move" && punch && at !== undefined) {
    punches.set(punch_id, { ...punch, at, edited: punch.edited ?? "moved" });
  } else if (action === "add" && kind && at !== undefined) {
    punches.set(punch_id, { punch_id, clock_id, staff, name, kind, at, edited: "added", by });
  }
}
