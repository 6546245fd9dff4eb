import { roundTenth, translate } from "#core";

/** For reading at a glance: from 1000 on, grams and millilitres are kilograms and litres with these decimals. */
export function scaledQuantity(qty: number, unit: string, decimals: number): string {
  if (Math.abs(qty) >= 1000) {
    const scaled = (qty / 1000).toFixed(decimals);
    if (unit === "g") return translate("{x} kg", { x: scaled });
    if (unit === "ml") return `${scaled} L`;
  }
  return `${roundTenth(qty)} ${unit === "ea" ? "" : unit}`.trim();
}
