// A message names four things and how many more there are. Whoever wants to see them all does so where it came up.
import { translate } from "#core";

const namedAtMost = 4;

export function fewNames(names: readonly string[]): string {
  const more = names.length - namedAtMost;
  const named = names.slice(0, namedAtMost).join(", ");
  return more > 0 ? named + translate(" and {x} more", { x: more }) : named;
}

const heldTogether = (name: string) => name.replace(/, /g, ",\u00a0");

/** For a refusal that ends by naming every item or order. An item may have a comma in its own name. */
export function namingFew(refusal: string, items: readonly string[]): string {
  const known = new Set(items.map(heldTogether));
  const held = items.reduce((text, name) => text.split(name).join(heldTogether(name)), refusal);
  const [first = "", ...others] = held.split(", ");
  // Else the end of a sentence would be lost.
  const isList = others.every((name) => known.has(name) || /^#\d+$/.test(name));
  return isList && others.length >= namedAtMost ? fewNames([first, ...others]) : refusal;
}
