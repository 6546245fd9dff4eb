// Reads one line of an item's build text, "L THIN | Regina | +OLV -ONI | 2x +Extra cheese", into what to
// make and what to change about it.
import type { Catalog, TicketLine } from "#core";
import { leavesOut, saysToLeaveOut } from "./leaves-out.ts";

interface BuildChip {
  kind: "added" | "removed";
  text: string;
}

const signedPart = /^(\d+x\s*)?[+\-−]/i;
/** A sign that stands alone is a dash in a name, as in "+Chips - large". */
const beforeSign = /\s+(?=[+\-−]\S)/;
const bareCount = /^\d+x$/i;
const chipParts = /^(?:(\d+)x\s*)?([+\-−]?)(.*)$/i;

/** The first part names the item, even when that is a "No Bake Cheesecake". A pizza's is its size and base. */
const namePlace = (kind: TicketLine["kind"]) => (kind === "pizza" ? 1 : 0);

/**
 * The plus in the build tells extras from what must be chosen, so "No pickles" may have one, and a meal's "No Bake
 * Cheesecake" none. A cook takes it to mean "add": options whose words say no have it here only if they do add something.
 */
function signAsMeant(catalog: Catalog | null, part: string): string {
  const [, count = "", name = ""] = /^(\d+x )?\+?(.*)$/s.exec(part) ?? [];
  if (!catalog || !saysToLeaveOut(name)) return part;
  const options = catalog.modifier_groups?.flatMap((group) => group.options);
  const option = options?.find((each) => each.name === name);
  if (!option) return part;
  return leavesOut(catalog, option) ? name : `${count}+${name}`;
}

export function buildParts(catalog: Catalog | null, build: string, kind: TicketLine["kind"]): string[] {
  const parts = build.split(/ \| |\n/).flatMap((part) => part.trim() || []);
  return parts.map((part, place) => (place > namePlace(kind) ? signAsMeant(catalog, part) : part));
}

export function readBuild(
  catalog: Catalog | null,
  build: string,
  { qty, kind }: Pick<TicketLine, "qty" | "kind">,
): { main: string; chips: BuildChip[] } {
  const parts = buildParts(catalog, build, kind);
  const isModifier = (part: string, place: number) =>
    place > namePlace(kind) && (signedPart.test(part) || saysToLeaveOut(part));
  const name = parts.filter((part, place) => !isModifier(part, place)).join(" · ");
  return { main: qty > 1 ? `${qty}× ${name}` : name, chips: parts.filter(isModifier).flatMap(chipsOf) };
}

function chipsOf(part: string): BuildChip[] {
  if (!signedPart.test(part)) return [{ kind: "removed", text: part }];
  const pieces: string[] = [];
  for (const piece of part.split(beforeSign)) {
    const followsCount = bareCount.test(pieces[pieces.length - 1] ?? "");
    pieces.push(followsCount ? `${pieces.pop()} ${piece}` : piece);
  }
  return pieces.map(signedChip);
}

function signedChip(piece: string): BuildChip {
  const [, count, sign, name = ""] = chipParts.exec(piece) ?? [];
  const text = `${count ? `${count}× ` : ""}${name.trim()}`;
  return sign === "+" ? { kind: "added", text: `+ ${text}` } : { kind: "removed", text: `− ${text}` };
}
