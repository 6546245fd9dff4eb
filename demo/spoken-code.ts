// Codes that one person reads out and another types in.
import { randomInt } from "node:crypto";

/** Without the letters and digits that are taken for each other. */
const alphabet = "ABCDEFGHJKMNPQRSTUVWXYZ23456789";

/** Groups of four, joined by dashes. */
export function spokenCode(groups: number): string {
  const group = () => Array.from({ length: 4 }, () => alphabet[randomInt(alphabet.length)]).join("");
  return Array.from({ length: groups }, group).join("-");
}

export function isSameCode(code: string, typed: unknown): boolean {
  const bare = (text: string) => text.toUpperCase().replace(/[^A-Z0-9]/g, "");
  return typeof typed === "string" && bare(typed) === bare(code);
}
