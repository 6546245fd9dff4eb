// A command that timed out may have run. Repeated with the same id, it finds its first effect
// instead of making a second.
import { ulid } from "#core";

export interface AttemptId {
  /** The same id until `settle`, for as long as the subject (the order, say) stays the same. */
  of(subject: string): string;
  /** The attempt is known to have worked: the next one is a new one. */
  settle(): void;
}

/** Made at module level, it outlives a sheet that is closed and opened again in between. */
export function createAttemptId(): AttemptId {
  let attempt: { subject: string; id: string } | undefined;
  return {
    of(subject) {
      if (attempt?.subject !== subject) attempt = { subject, id: ulid() };
      return attempt.id;
    },
    settle() {
      attempt = undefined;
    },
  };
}
