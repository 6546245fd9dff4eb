// Stock quantities: commands record thousandths, views show tenths.
import type { Pack } from "../catalog/inventory.ts";
import { quantityToText } from "../formats/typed-numbers.ts";
import { roundTo } from "../values/numbers.ts";

/** Differences smaller than this are floating-point error. */
export const dust = 1e-9;

export function roundTenth(value: number): number {
  return roundTo(value, 1);
}

export function roundThousandth(value: number): number {
  return roundTo(value, 3);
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
