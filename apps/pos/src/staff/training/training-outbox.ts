// Lesson results on their way to the store's agent, kept on the device until it has taken them.
// A record holds no session: that would outlive its sign-in here, and the link adds the current one.
import { isRecord, minuteMs, type TrainingRecord } from "#core";
import { agentCommandDirect, CommandRefusal } from "#frame/agent/agent-command.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

export type QueuedRecord = Omit<TrainingRecord, "operator_session">;

const storageKey = "korvu.training.outbox";
const capacity = 200;

/** The outbox, for as long as storage refuses it. */
let unstored: QueuedRecord[] | undefined;
let flushing = false;

const keyOf = (record: QueuedRecord) => JSON.stringify(record);

/** The agent checks the rest. */
function isQueuedRecord(value: unknown): value is QueuedRecord {
  return isRecord(value) && typeof value.lesson === "string";
}

export function loadTrainingOutbox(): QueuedRecord[] {
  const stored = unstored ?? keptStorage.readJson(storageKey);
  return Array.isArray(stored) ? stored.filter(isQueuedRecord) : [];
}

export function saveTrainingOutbox(records: readonly QueuedRecord[]): void {
  const newest = records.slice(-capacity);
  const stored = keptStorage.write(storageKey, newest.length > 0 ? JSON.stringify(newest) : null);
  unstored = stored ? undefined : newest;
}

/** By its content, not its place: a full outbox may have dropped it while it was being sent. */
function outboxWithout(record: QueuedRecord): QueuedRecord[] {
  const records = loadTrainingOutbox();
  const place = records.map(keyOf).indexOf(keyOf(record));
  return records.filter((_, index) => index !== place);
}

/** Never fails. A lost link ends the run; a refused record stays for the next one, and holds up no other. */
export async function flushTrainingOutbox(): Promise<void> {
  if (flushing) return;
  flushing = true;
  const refused = new Set<string>();
  const next = () => loadTrainingOutbox().find((record) => !refused.has(keyOf(record)));
  for (let record = next(); record; record = next()) {
    try {
      await agentCommandDirect("recordTraining", record);
      saveTrainingOutbox(outboxWithout(record));
    } catch (failure) {
      if (!(failure instanceof CommandRefusal)) break;
      refused.add(keyOf(record));
    }
  }
  flushing = false;
}

export function queueTrainingRecord(record: QueuedRecord): Promise<void> {
  saveTrainingOutbox([...loadTrainingOutbox(), record]);
  return flushTrainingOutbox();
}

setInterval(flushTrainingOutbox, minuteMs);
