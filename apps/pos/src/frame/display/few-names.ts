// A message names four things and how many more there are. Whoever wants to see them all does so where it came up.
import { translate } from "#core";

const namedAtMost = 4;

export function fewNames(names: readonly string[]): string {
  const more = names.length - namedAtMost;
  const named = names.slice(0, namedAtMost).join(", ");
  return more > 0 ? named + translate(" and {x} more", { x: more }) : named;
}
