// Counting part-used containers on a scale. Readings are in grams, each with its container.
import type { StockItem } from "../../catalog/inventory.ts";
import { withDecimalSign } from "../../formats/typed-numbers.ts";
import { roundTo, sumBy } from "../../values/numbers.ts";

export type WeighSettings = NonNullable<StockItem["weigh"]>;

export const maxScaleReadingGrams = 200000;

const overfillAllowance = 1.05;

/**
 * Weighing needs both the settings and a unit that grams convert to. The type guard lets callers
 * read the settings without a further check.
 */
export function isWeighable<Item extends Pick<StockItem, "unit" | "weigh">>(
  item: Item | undefined,
): item is Item & { weigh: WeighSettings } {
  return !!item?.weigh && (item.unit === "g" || item.unit === "ml");
}

/** A whole number in the item's unit. */
export function weighedQuantity(
  unit: string,
  { container_g, density }: WeighSettings,
  readings: readonly number[],
  sealed = 0,
  packQty = 0,
  loose = 0,
): number {
  // A density of 0 or none counts as 1 g per ml, which also avoids dividing by zero.
  const gramsPerUnit = unit === "ml" ? density || 1 : 1;
  // A reading below the container's weight adds 0, so it can't take away from the others.
  const net = sumBy(readings, (reading) => Math.max(0, reading - container_g) / gramsPerUnit);
  return roundTo(net + sealed * packQty + loose, 0);
}

/**
 * Shows as many decimals as the whole grams need, but at least one: 1500 is "1.5", 1250 is "1.25"
 * and 1234 is "1.234".
 */
function formatKg(grams: number): string {
  const whole = roundTo(grams, 0);
  const decimals = whole % 100 === 0 ? 1 : whole % 10 === 0 ? 2 : 3;
  return `${withDecimalSign((whole / 1000).toFixed(decimals))} kg`;
}

export function weighingWarning({ container_g, full_g }: WeighSettings, reading: number): string | null {
  if (reading <= 0) return null;
  if (reading < container_g) {
    return `Lighter than the empty container (${formatKg(container_g)}): check the container weight`;
  }
  // Up to 5% over the full weight passes: 1050 g for a container of 1000 g, but not 1060 g.
  // Without a full weight there is no upper check.
  if (full_g && reading > full_g * overfillAllowance) {
    return `Heavier than a full one (${formatKg(full_g)}): check the scale`;
  }
  return null;
}

/** "1.5 kg + 1.25 kg on the scale + 2 sealed + 300 g loose → 5,050 g" */
export function describeWeighing(
  unit: string,
  { readings, sealed, loose }: { readings: readonly number[]; sealed?: number; loose?: number },
  total: number,
): string {
  // Takes whichever sign the decimals don't use, so the two can't be confused.
  const thousandsSign = withDecimalSign(".") === "," ? "." : ",";
  const inUnit = (qty: number) =>
    `${String(roundTo(qty, 0)).replace(/\B(?=(\d{3})+$)/g, thousandsSign)} ${unit}`;
  // Empty readings and zero amounts leave a falsy entry, which the filter below drops.
  const parts = [
    readings.length > 0 && `${readings.map(formatKg).join(" + ")} on the scale`,
    sealed && `${sealed} sealed`,
    loose && `${inUnit(loose)} loose`,
  ];
  return `${parts.filter(Boolean).join(" + ")} → ${inUnit(total)}`;
}
