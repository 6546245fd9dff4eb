// Reads one line of an item's build text, "L THIN | Regina | +OLV -ONI | 2x +Extra cheese", into what to
// make and what to change about it.
import { leavesOut, type TicketLine } from "#core";

interface BuildChip {
  kind: "added" | "removed";
  text: string;
}

const signedPart = /^(\d+x\s*)?[+\-−]/i;
const leadingCount = /^\d+x\s+/i;
/** A sign that stands alone is a dash in a name, as in "+Chips - large". */
const beforeSign = /\s+(?=[+\-−]\S)/;
const bareCount = /^\d+x$/i;
const chipParts = /^(?:(\d+)x\s*)?([+\-−]?)(.*)$/i;

export function buildParts(build: string): string[] {
  return build.split(/ \| |\n/).flatMap((part) => part.trim() || []);
}

/** A sign is to be trusted, whatever the words behind it say: who chose "+No Bake Cheesecake" wants it. */
export function readBuild(
  build: string,
  qty: number,
  kind?: TicketLine["kind"],
): { main: string; chips: BuildChip[] } {
  const parts = buildParts(build);
  // The first part names the item, even when that is a "No Bake Cheesecake". A pizza's is its size and base.
  const nameAt = kind === "pizza" ? 1 : 0;
  const isModifier = (part: string, place: number) =>
    place > nameAt && (signedPart.test(part) || leavesOut(part.replace(leadingCount, "")));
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
