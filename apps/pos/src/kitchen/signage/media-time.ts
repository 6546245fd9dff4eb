// How a video catches up with the shared clock: by playing a little faster or slower, which nobody sees,
// and by a jump only when it is far off. All times are in seconds.
import { clamp } from "#core";

export interface MediaTimeOptions {
  duration?: number;
  loop?: boolean;
  seekOver?: number;
  nudgeOver?: number;
}

/** Where a video stands that began so long ago. */
export function mediaPosition(elapsed: number, { duration = 0, loop }: MediaTimeOptions): number {
  if (duration <= 0) return elapsed;
  return loop ? elapsed - Math.floor(elapsed / duration) * duration : clamp(elapsed, 0, duration);
}

export function syncMediaTime(
  target: number,
  current: number,
  options: MediaTimeOptions = {},
): { seek?: number; rate: number } {
  const { duration = 0, loop, seekOver = 0.5, nudgeOver = 0.04 } = options;
  const position = mediaPosition(target, options);
  let drift = position - current;
  // Across the end of a loop may be the shorter way.
  if (loop && duration > 0 && Math.abs(drift) > duration / 2) drift -= Math.sign(drift) * duration;
  if (Math.abs(drift) > seekOver) return { seek: position, rate: 1 };
  return { rate: Math.abs(drift) > nudgeOver ? clamp(1 + drift * 0.5, 0.9, 1.1) : 1 };
}
