// What the log keeps of upselling, so that head office can measure it: the arm of an order, the tag of
// a line that was suggested, and the note of what was shown. Tags and notes come from outside.
import type { UpsellSource } from "../../catalog/hq-settings.ts";
import { clamp, isFiniteNumber } from "../../values/numbers.ts";
import { isOneOf, isRecord, omitAbsent } from "../../values/records.ts";
import { cleanText } from "../../values/text.ts";
import type { UpsellTag } from "../line-item.ts";

/** In order of rank. */
export const upsellSources: readonly UpsellSource[] = ["prompt", "assoc", "context", "history"];

export interface UpsellNote {
  session: string;
  shown: Pick<UpsellTag, "k" | "s" | "r">[];
  declined: string[];
}

const maxHoldoutPct = 50;
const maxNoted = 40;
const minSessionLength = 8;

/** 32-bit FNV-1a over whole UTF-16 code units, not bytes: every device must arrive at the same arm. */
function fnv1a(text: string): number {
  let hash = 2166136261;
  for (let at = 0; at < text.length; at++) hash = Math.imul(hash ^ text.charCodeAt(at), 16777619);
  return hash >>> 0;
}

/** "h": held out and shown nothing, as the control group. "t": treated. */
export function upsellArm(session: string, holdoutPct: number | undefined): "h" | "t" {
  const pct = clamp(Number(holdoutPct) || 0, 0, maxHoldoutPct);
  return fnv1a(`upsell:${session}`) % 10000 < Math.round(pct * 100) ? "h" : "t";
}

function textOf(value: unknown, max: number): string {
  return typeof value === "string" ? cleanText(value, max) : "";
}

function entriesOf(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

function isSuggestionKey(text: string): boolean {
  return /^(sku|deal):./s.test(text);
}

export function cleanUpsellTag(value: unknown): UpsellTag | undefined {
  if (!isRecord(value)) return undefined;
  const k = textOf(value.k, 100);
  const s = textOf(value.s, 20);
  if (!isSuggestionKey(k) || !isOneOf(upsellSources, s)) return undefined;
  return omitAbsent({
    k,
    s,
    r: textOf(value.r, 80) || undefined,
    was: isFiniteNumber(value.was) && value.was > 0 ? Math.round(value.was) : undefined,
    was_sku: textOf(value.was_sku, 80) || undefined,
  });
}

export function cleanUpsellNote(value: unknown): UpsellNote | undefined {
  if (!isRecord(value)) return undefined;
  const session = textOf(value.session, 64);
  if (session.length < minSessionLength) return undefined;
  const shown = entriesOf(value.shown).flatMap((entry) => cleanUpsellTag(entry) ?? []);
  const declined = new Set(entriesOf(value.declined).flatMap((entry) => textOf(entry, 80) || []));
  return {
    session,
    shown: shown.slice(0, maxNoted).map(({ k, s, r }) => omitAbsent({ k, s, r })),
    declined: [...declined].slice(0, maxNoted).filter(isSuggestionKey),
  };
}
