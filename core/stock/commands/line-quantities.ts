// How much a line stands for when it was entered in packs, or put on a scale.
import type { Catalog } from "../../catalog/catalog.ts";
import type { StockItem } from "../../catalog/inventory.ts";
import { textArg } from "../../commands/arguments.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { roundTo } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import { isWeighable, maxScaleReadingGrams, weighedQuantity } from "../counts/weighing.ts";
import type { PackedLine, Weighing } from "../payloads.ts";
import { roundThousandth } from "../quantity.ts";
import { nonNegativeNumber, StockError } from "../stock-error.ts";
import { packNamed } from "../stock-lookup.ts";
import { ifGiven, itemArg, quantity, wholeAmount } from "./stock-arguments.ts";

const maxReadings = 50;

const nameOf = ({ name, code }: StockItem) => name || code;

/** The line's `qty` is what came loose, on top of its packs. */
export function packedLine(
  catalog: Catalog,
  line: CommandArgs,
  supplier?: string,
): Omit<PackedLine, "location"> {
  const item = itemArg(catalog, line);
  const { code } = item;
  const packs = ifGiven(nonNegativeNumber, line.packs, "Packs") ?? 0;
  // Without packs the amount is just the loose `qty`. A blank one gives 0, and `moveStock` then
  // leaves the line out.
  if (packs === 0) return { code, qty: ifGiven(quantity, line.qty, "Quantity") ?? 0 };
  // When no pack is found by name, the item's first one is used.
  const pack = packNamed(catalog, item, textArg(line, "pack"), supplier) ?? item.packs?.[0];
  if (!pack) throw new StockError(`${nameOf(item)} has no pack size`);
  const loose = ifGiven(nonNegativeNumber, line.qty, "Quantity") ?? 0;
  // One case of 24 and 2 loose give 26. The rounding comes once, after the sum.
  return { code, qty: roundThousandth(packs * pack.qty + loose), packs, pack: pack.name };
}

/**
 * Undefined means that nothing was weighed. `weighedCount` passes it on, and the count then takes
 * the typed amount.
 */
export function scaleReadings(item: StockItem, { readings }: CommandArgs): number[] | undefined {
  if (!Array.isArray(readings) || readings.length === 0) return undefined;
  const name = nameOf(item);
  if (!isWeighable(item)) throw new StockError(`${name} is not set up to be counted by weight`);
  if (readings.length > maxReadings) throw new StockError(`${name}: at most ${maxReadings} scale readings`);
  return readings.map((reading) => {
    const grams = nonNegativeNumber(reading, "Scale reading");
    if (grams > maxScaleReadingGrams) {
      throw new StockError(`${name}: a scale reading of ${grams} g is too heavy. Enter kilograms as kg.`);
    }
    // Kept to a tenth of a gram: 975.04 becomes 975.
    return roundTo(grams, 1);
  });
}

/** Worked out again from the readings, whatever `qty` the screen came to. */
export function weighedCount(
  item: StockItem,
  line: CommandArgs,
): { qty: number; weigh: Weighing } | undefined {
  const readings = scaleReadings(item, line);
  if (!readings || !item.weigh) return undefined;
  const sealed = ifGiven(wholeAmount, line.packs, "Sealed containers") ?? 0;
  // Sealed containers are measured by the item's first pack; the line cannot name another. A
  // missing pack size matters only if containers were entered, so salt without packs can still be
  // weighed.
  const packQty = item.packs?.[0]?.qty ?? 0;
  if (sealed > 0 && packQty <= 0)
    throw new StockError(`${nameOf(item)} has no pack size for sealed containers`);
  const loose = ifGiven(quantity, line.loose, "Loose quantity") ?? 0;
  // For gin, 975 g less the 500 g bottle is 475 g, or 500 ml at a density of 0.95. Two sealed
  // bottles of 750 and 25 loose bring it to 2025 ml. `weigh` keeps the figures behind the amount;
  // zeros for sealed and loose become undefined and are left out.
  return {
    qty: weighedQuantity(item.unit, item.weigh, readings, sealed, packQty, loose),
    weigh: omitAbsent({
      readings,
      container_g: item.weigh.container_g,
      density: item.unit === "ml" ? item.weigh.density : undefined,
      sealed: sealed || undefined,
      pack_qty: sealed > 0 ? packQty : undefined,
      loose: loose || undefined,
    }),
  };
}
