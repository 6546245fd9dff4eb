// Finds the deals that an order's loose lines would be cheaper as. Deals run on the device's clock, and
// unlike everywhere else in the catalogue an empty list of channels or days means nowhere and never.
import type { Catalog, Deal } from "../catalog/catalog.ts";
import { inTimeWindow } from "../formats/daily-window.ts";
import { hhmmOf, type Moment, minuteOf, storeClock } from "../formats/store-time.ts";
import { isOneOf } from "../values/records.ts";
import { buildDeal, fitsDealSlot, slotExtras } from "./deals.ts";
import { isMenuItem } from "./gift-item.ts";
import type { LineItem, MenuLine } from "./line-item.ts";

interface DealFit {
  /** In slot order. */
  line_ids: string[];
  saving: number;
}

export interface QualifyingDeal extends DealFit {
  deal: Deal;
}

/** The search is exponential. Where it stops is part of its result, so it neither prunes nor sorts. */
const maxSearchSteps = 20000;

function inDealWindow(deal: Deal, time: string, weekday: number): boolean {
  const { days, from, to } = deal.when ?? {};
  return (!days || days.includes(weekday)) && inTimeWindow(time, from, to, { pastMidnight: false });
}

export function dealActiveFor(deal: Deal, channel: string, minute: number, weekday: number): boolean {
  if (deal.channels && !isOneOf(deal.channels, channel)) return false;
  return inDealWindow(deal, hhmmOf(minute), weekday);
}

/** On whatever channel. */
export function dealRunsAt(deal: Deal, moment: Moment): boolean {
  const { day, hm } = storeClock(moment);
  return inDealWindow(deal, hm, day);
}

export function dealActiveAt(deal: Deal, moment: Moment, channel: string): boolean {
  const { day, hm } = storeClock(moment);
  return dealActiveFor(deal, channel, minuteOf(hm), day);
}

function mayJoinDeal({ qty, item }: MenuLine): boolean {
  return qty === 1 && item.kind !== "deal" && isMenuItem(item);
}

/** The lines that save most, in slot order; among equal savings the first found. */
function bestAssignment(catalog: Catalog, deal: Deal, lines: readonly MenuLine[]) {
  const candidates = lines
    .filter(mayJoinDeal)
    .map((line) => ({ line, covered: line.item.unit_price - slotExtras(catalog, line.item) }));
  const fitting = deal.slots.map((slot) =>
    candidates.filter(({ line }) => fitsDealSlot(catalog, slot, line.item)),
  );

  const chosen: MenuLine[] = [];
  let best: { lines: MenuLine[]; saving: number } | undefined;
  let steps = 0;
  const fillNextSlot = (saving: number): void => {
    if (++steps > maxSearchSteps) return;
    const choices = fitting[chosen.length];
    if (!choices) {
      if (!best || saving > best.saving) best = { lines: [...chosen], saving };
      return;
    }
    for (const { line, covered } of choices) {
      if (chosen.includes(line)) continue;
      chosen.push(line);
      fillNextSlot(saving + covered);
      chosen.pop();
    }
  };
  fillNextSlot(-deal.price);
  return best;
}

/** Callers pass the lines that may take part. The saving can be 0 or less. */
export function bestDealFit(catalog: Catalog, deal: Deal, lines: readonly MenuLine[]): DealFit | undefined {
  const best = bestAssignment(catalog, deal, lines);
  return best && { line_ids: best.lines.map(({ line_id }) => line_id), saving: best.saving };
}

/** Best saving first. */
export function qualifyingDeals(
  catalog: Catalog,
  lines: readonly MenuLine[],
  moment: Moment,
  channel: string,
): QualifyingDeal[] {
  return (catalog.deals ?? [])
    .filter((deal) => dealActiveAt(deal, moment, channel))
    .flatMap((deal) => {
      const fit = bestDealFit(catalog, deal, lines);
      return fit && fit.saving > 0 ? { deal, ...fit } : [];
    })
    .sort((a, b) => b.saving - a.saving);
}

/** The lines that give way, and the deal's item that takes their place. Throws when they do not qualify. */
export function applyDeal(
  catalog: Catalog,
  deal: Deal,
  lines: readonly MenuLine[],
): { remove: string[]; add: LineItem } {
  const best = bestAssignment(catalog, deal, lines);
  if (!best) throw new Error(`Order doesn't qualify for ${deal.name}`);
  const items = best.lines.map(({ item }) => item);
  return { remove: best.lines.map(({ line_id }) => line_id), add: buildDeal(catalog, deal, items) };
}
