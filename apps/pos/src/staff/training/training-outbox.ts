// Lesson results on their way to the store's agent, kept on the device until it has taken them.
// A record holds no session: that would outlive its sign-in here, and the link adds the current one.
import { isRecord, minuteMs, type TrainingRecord } from "#core";
import { agentCommandDirect, CommandRefusal } from "#frame/agent/agent-command.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

export type QueuedRecord = Omit<TrainingRecord, "operator_session">;

const storageKey = "korvu.training.outbox";
const capacity = 200;
const refusalsBeforeDropping = 5;
/** Retrying cannot fix these refusals. After any other refusal, a full disk for one, the record is still good. */
const faultsOfTheRecord = [
  "staff required",
  "course required",
  "lesson required",
  "Unknown lesson kind",
  "A manager signs this off",
];

/** The outbox, for as long as storage refuses it. */
let unstored: QueuedRecord[] | undefined;
let flushing = false;
const refusalCounts = new Map<string, number>();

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

function setAside(record: QueuedRecord, refusal: string): void {
  const key = keyOf(record);
  const count = (refusalCounts.get(key) ?? 0) + (faultsOfTheRecord.includes(refusal) ? 1 : 0);
  refusalCounts.set(key, count);
  if (count < refusalsBeforeDropping) {
    saveTrainingOutbox([...outboxWithout(record), record]);
    return;
  }
  refusalCounts.delete(key);
  saveTrainingOutbox(outboxWithout(record));
  const message = `Training record dropped (${record.trainee}, ${record.course}, ${record.lesson}): ${refusal}`;
  agentCommandDirect("reportUiError", { message, where: "training" }).catch(() => console.warn(message));
}

/** Never fails. A lost link ends the run; a refused record goes behind the others, and waits for the next. */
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
      setAside(record, failure.message);
    }
  }
  flushing = false;
}

export function queueTrainingRecord(record: QueuedRecord): Promise<void> {
  saveTrainingOutbox([...loadTrainingOutbox(), record]);
  return flushTrainingOutbox();
}

setInterval(flushTrainingOutbox, minuteMs);
