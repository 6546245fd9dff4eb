// Reads one line of an item's build text, "L THIN | Regina | +OLV -ONI | 2x +Extra cheese", into what to
// make and what to change about it.
import { type Catalog, cachedPer, indexBy, type TicketLine } from "#core";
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

/** As a build names them. */
const optionsByName = cachedPer(({ modifier_groups = [] }: Catalog) =>
  indexBy(
    modifier_groups.flatMap(({ options }) => options),
    ({ name }) => name.trim(),
  ),
);

/**
 * In a build, a plus marks what is chosen on top, so "No pickles" may have one, and a meal's "No Bake Cheesecake" none.
 * To a cook it means "add": an option whose words say no gets one here if it adds something, and loses it if not.
 */
function signAsMeant(catalog: Catalog | null, part: string): string {
  const [, count = "", name = ""] = /^(\d+x )?\+?(.*)$/s.exec(part) ?? [];
  const option = catalog && saysToLeaveOut(name) && optionsByName(catalog).get(name);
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
