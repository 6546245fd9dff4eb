// Leaves out of an evening what its failure does not need: halves of the turns first, then ever less, then mishaps.
import type { EveningPlan } from "./evening.ts";

export async function shorten(
  evening: EveningPlan,
  fails: (shorter: EveningPlan) => Promise<boolean>,
): Promise<EveningPlan> {
  let shortest = evening;
  async function take(turns: EveningPlan["turns"]): Promise<boolean> {
    const shorter = { ...evening, turns };
    const isEnough = await fails(shorter);
    if (isEnough) shortest = shorter;
    return isEnough;
  }

  for (let count = evening.turns.length; count >= 1; count = Math.floor(count / 2))
    for (let from = 0; from < shortest.turns.length; )
      if (!(await take(shortest.turns.toSpliced(from, count)))) from += count;

  for (const [place, turn] of shortest.turns.entries())
    await take(shortest.turns.with(place, { ...turn, calm: true }));
  return shortest;
}
