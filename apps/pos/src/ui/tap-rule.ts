// Whether a tap counts, and if not, why. A tap acts on what the person saw: but a finger needs a third of a second to
// come down, and taps again when nothing seems to happen. The screens hold still under it, so these cases are left. A
// button shows the one for which it rests, as its `data-rest`.

export type Why =
  /** It has slid there by itself, or come unasked. */
  | "moved"
  /** The finger last pressed another button in this place. */
  | "taken"
  /** What it would now act on has changed, or a choice that it goes by was refused: somebody has to look first. */
  | "unlooked"
  /** Another that acts was pressed a moment ago, and the whole page rests. */
  | "pressed";

/** Nobody has seen what has not lain there for as long. */
export const seenMs = 500;
/** Who taps on without such a pause does not look. */
export const pauseMs = 1000;
/** Who still taps on by then means what lies there. */
const patienceMs = 2000;
/** Quicker taps are no new press: a finger that bounces, or drums. After a press that acts, so long rests the page. */
export const pressMs = 300;

/** When things happened that bear on the tap. What never happened is left out. */
export interface Tap {
  at: number;
  /** The button, its row or its list slid to where it is. */
  movedAt?: number;
  /** Something changed that has to be looked at before this button is pressed. */
  changedAt?: number;
  /** A choice was refused that this button would go by. */
  droppedAt?: number;
  /** The finger's tap before, if that was in this place and meant for another button. */
  before?: {
    at: number;
    /** This button has lain there instead. */
    goneSince: number;
  };
}

export interface Rest {
  why: Why;
  until: number;
}

function freeFrom({ at, goneSince }: NonNullable<Tap["before"]>): number {
  const insisted = Math.max(at + pressMs, goneSince + patienceMs);
  return Math.max(goneSince + seenMs, Math.min(at + pauseMs, insisted));
}

/** Nothing for a tap that counts. */
export function restOf({ at, movedAt, changedAt, droppedAt, before }: Tap): Rest | undefined {
  const rests: Rest[] = [];
  if (movedAt !== undefined) rests.push({ why: "moved", until: movedAt + seenMs });
  if (changedAt !== undefined) rests.push({ why: "unlooked", until: changedAt + pauseMs });
  if (droppedAt !== undefined) rests.push({ why: "unlooked", until: droppedAt + patienceMs });
  if (before) rests.push({ why: "taken", until: freeFrom(before) });
  return rests.find(({ until }) => at < until);
}
