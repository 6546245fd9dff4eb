import { roundTenth, translate, withDecimalSign } from "#core";

/** For reading at a glance: from 1000 on, grams and millilitres are kilograms and litres with these decimals. */
export function scaledQuantity(qty: number, unit: string, decimals: number): string {
  if (Math.abs(qty) >= 1000) {
    const scaled = withDecimalSign((qty / 1000).toFixed(decimals));
    if (unit === "g") return translate("{x} kg", { x: scaled });
    if (unit === "ml") return `${scaled} L`;
  }
  return `${withDecimalSign(String(roundTenth(qty)))} ${unit === "ea" ? "" : unit}`.trim();
}
