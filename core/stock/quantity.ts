// Stock quantities. Commands record thousandths, and views show what a person can weigh or count of them.
import type { Pack } from "../catalog/inventory.ts";
import { quantityToText } from "../formats/typed-numbers.ts";
import { translate } from "../i18n/translate.ts";
import { roundTo } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";

/** Differences smaller than this are floating-point error. */
export const dust = 1e-9;

/** A kilogram is weighed to the gram, and a box counted to the hundredth. */
const countedDecimals: Partial<Record<string, number>> = { g: 1, ml: 1, kg: 3, l: 3 };

const measuredDecimals = (unit: string) => ownEntry(countedDecimals, unit.toLowerCase());

export function roundAsCounted(qty: number, unit: string): number {
  return roundTo(qty, measuredDecimals(unit) ?? 2);
}

/** Weighed or poured, in any quantity. Anything else is carried in whole pieces. */
export function isMeasured(unit: string): boolean {
  return measuredDecimals(unit) !== undefined;
}

export function roundThousandth(value: number): number {
  return roundTo(value, 3);
}

export function unitWord(unit = ""): string {
  return unit === "ea" ? translate("each|unit of counting") : unit;
}

/** For lists, in which a piece needs no unit. */
export function stockAmountText(qty: number, unit: string): string {
  const text = quantityToText(roundAsCounted(qty, unit), unit);
  return unit === "ea" ? text : `${text} ${unit}`;
}

/** "1250 g"; with packs, in the first of them too: "12 ea (2 × Six-pack)", "7 ea (1 × Six-pack + 1 ea)". */
export function formatQuantity(qty: number, unit: string, packs?: readonly Pack[]): string {
  const text = `${quantityToText(roundThousandth(qty), unit)} ${unit}`;
  const pack = packs?.[0];
  const fullPacks = pack && pack.qty > 0 ? Math.floor(qty / pack.qty + dust) : 0;
  if (!pack || fullPacks < 1) return text;
  const loose = roundThousandth(qty - fullPacks * pack.qty);
  return `${text} (${fullPacks} × ${pack.name}${loose > 0 ? ` + ${formatQuantity(loose, unit)}` : ""})`;
}
