// Devices may still hold attempts as an earlier version stored them: by order or account, with "facts" in place of the
// command. Money hangs on them, so they are read as the commands that they stand for.
import { isPaidOutside, isRecord, omitAbsent } from "#core";
import { keptStorage, type SafeStorage } from "#frame/page/web-storage.ts";

function asCommand(subjectField: string, subject: string, attempt: unknown): unknown {
  if (!isRecord(attempt) || !isRecord(attempt.facts)) return attempt;
  const { due, dueBefore = 0, agent, listed = [], account: account_id, taken, ...facts } = attempt.facts;
  const payment = isRecord(taken) ? { ...taken, charged: isPaidOutside(taken.method) } : {};
  const args = omitAbsent({ account_id, ...facts, ...payment, [subjectField]: subject });
  return { id: attempt.id, state: attempt.state, args, due: due ?? dueBefore, agent, listed };
}

/** By their own ids. */
export function readAttempts(key: string, stored: unknown): unknown {
  if (!isRecord(stored)) return stored;
  const subjectField = key.includes("receiveOnAccount") ? "account_id" : "order_id";
  const entries = Object.entries(stored).map(([subject, value]) => {
    const attempt = asCommand(subjectField, subject, value);
    return [isRecord(attempt) ? String(attempt.id) : subject, attempt];
  });
  return Object.fromEntries(entries);
}

export const attemptStorage: SafeStorage = {
  ...keptStorage,
  readJson: (key) => readAttempts(key, keptStorage.readJson(key)),
};
