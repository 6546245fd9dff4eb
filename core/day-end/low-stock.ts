// The stock items at or below their reorder level, the emptiest first.
import type { TillState } from "../orders/till-state.ts";
import { roundAsCounted } from "../stock/quantity.ts";
import { compareText } from "../values/text.ts";

export interface LowStockEntry {
  code: string;
  name: string;
  unit: string;
  on_hand: number;
  /** The reorder level, else the par. */
  level: number;
  short: number;
}

export function lowStockList({ stock }: Pick<TillState, "stock">, limit = 10): LowStockEntry[] {
  const low: LowStockEntry[] = [];
  for (const { code, name, unit, on_hand, reorder_at, par } of stock?.rows ?? []) {
    const level = reorder_at ?? par ?? 0;
    if (level > 0 && on_hand <= level)
      low.push({ code, name, unit, on_hand, level, short: roundAsCounted(level - on_hand, unit) });
  }
  return low
    .sort((a, b) => b.short / b.level - a.short / a.level || b.short - a.short || compareText(a.name, b.name))
    .slice(0, limit);
}
