import { quantityToText, roundTo, stockAmountText, translate } from "#core";

/** From 1000 on, grams and millilitres are kilograms and litres with at most these decimals. */
export function scaledQuantity(qty: number, unit: string, decimals: number): string {
  if (Math.abs(qty) >= 1000) {
    const scaled = quantityToText(roundTo(qty / 1000, decimals), "kg");
    if (unit === "g") return translate("{x} kg", { x: scaled });
    if (unit === "ml") return `${scaled} L`;
  }
  return stockAmountText(qty, unit);
}
