// What one signage screen shows at an instant. Dayparts go by the device's own clock, the schedules of
// regions by the store's zone: a screen whose zone is set wrongly shows breakfast at lunch.
import type { Catalog } from "../catalog/catalog.ts";
import type {
  BoardOrientation,
  BoardPromo,
  BoardRegion,
  BoardScreen,
  MediaFit,
  MediaSource,
  ReadyBoardSettings,
} from "../catalog/signage.ts";
import { matchesSchedule } from "../formats/daily-window.ts";
import { currentDaypart, inDaypart } from "../formats/dayparts.ts";
import { scheduledContent } from "../formats/scheduled-content.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import { layoutOf } from "./screen-layout.ts";

/**
 * `region` is the id of the layout's region, or "auto" for promotions that no region places.
 */
export type BoardBlock = { region: string } & (
  | { kind: "category"; category: string; dwell_s?: number }
  | { kind: "deal"; deal: string }
  | { kind: "promo"; promo: BoardPromo }
  | { kind: "text"; text: string }
  | ({ kind: "media"; type: "image" | "video"; src: MediaSource } & Playback)
  | { kind: "orders"; dwell_s?: number }
  | { kind: "tips" }
);

type Playback = Pick<BoardRegion, "dwell_s" | "loop" | "sound">;

/**
 * An optional field without a value is missing as a key, not held as undefined.
 */
export interface BoardPlan {
  layout: string;
  name?: string;
  template?: string;
  rotate_s?: number;
  /**
   * The regions' blocks in the layout's order, then the automatic promotions.
   */
  blocks: BoardBlock[];
  orientation: BoardOrientation;
  fit: MediaFit;
  subcat_headings: boolean;
  pickup?: ReadyBoardSettings;
  release?: string;
}

/**
 * What the regions of one screen have in common, worked out once by `boardBlocks` before it goes
 * through them.
 */
interface Surroundings {
  entry: BoardScreen;
  activePromos: BoardPromo[];
  hasTips: boolean;
}

function promoBlocks(region: string, promos: BoardPromo[]): BoardBlock[] {
  return promos.map((promo) => ({ kind: "promo", region, promo }));
}

/**
 * Gives a list because a promotion region may yield several blocks and a region without usable
 * content yields none; the caller flattens the lists. Optional fields may still be undefined here,
 * and `boardBlocks` strips them afterwards.
 */
function blocksOf(source: BoardRegion, { entry, activePromos, hasTips }: Surroundings): BoardBlock[] {
  const { id: region, kind, ref, src, dwell_s, loop, sound } = source;
  switch (kind) {
    case "category":
      return ref ? [{ kind, region, category: ref, dwell_s }] : [];
    case "deal":
      return ref ? [{ kind, region, deal: ref }] : [];
    case "promo":
      // A `ref` to a promotion that is not active gives no block; it does not fall back to the
      // other promotions.
      return promoBlocks(region, ref ? activePromos.filter(({ id }) => id === ref) : activePromos);
    case "text": {
      // A locked region keeps the layout's text; otherwise the screen's override under the
      // region's id comes first. If the text ends up empty, the region shows nothing.
      const text = source.locked ? source.text : (ownEntry(entry.overrides, region) ?? source.text);
      return text ? [{ kind, region, text }] : [];
    }
    case "image":
    case "video":
      return src ? [{ kind: "media", region, type: kind, src, dwell_s, loop, sound }] : [];
    case "orders":
      return [{ kind, region, dwell_s }];
    case "tips":
      return hasTips ? [{ kind, region }] : [];
    default:
      // A kind that only a newer screen knows.
      return [];
  }
}

function isActive(promo: BoardPromo, store: string, instant: number, daypart: string | undefined): boolean {
  // The defaults make a promotion without a start or without an end count as not running. The
  // start is included and the end is not: from 100 to 200 it runs at 100 and 199, but not at 200.
  const running = (promo.from ?? Infinity) <= instant && instant < (promo.to ?? -Infinity);
  // An absent or empty list of stores means every store.
  return running && inDaypart(promo, daypart) && (!promo.stores?.length || promo.stores.includes(store));
}

/** A screen id that this store lacks is looked for in the other stores. */
export function boardBlocks(
  catalog: Pick<Catalog, "hq" | "dayparts">,
  store: string,
  screen: string,
  instant: number,
): BoardPlan | undefined {
  const { boards = {}, timezone, training } = catalog.hq ?? {};
  const entries = (boards.screens ?? []).filter((entry) => entry.screen === screen);
  // With several entries in other stores, the first in the configured order is taken.
  const entry = entries.find((candidate) => candidate.store === store) ?? entries[0];
  if (!entry) return undefined;

  const { content, release } = scheduledContent(boards, instant);
  const layout = layoutOf(entry, content);
  const daypart = currentDaypart(catalog, instant);
  // No layout and a layout outside its dayparts look the same to the caller: there is no plan.
  if (!layout || !inDaypart(layout, daypart)) return undefined;

  // `store` is the one asked for, even when `entry` comes from another store, so a borrowed screen
  // still shows the asking store's promotions.
  const activePromos = (boards.promos ?? []).filter((promo) => isActive(promo, store, instant, daypart));
  const surroundings = { entry, activePromos, hasTips: Boolean(training?.tips?.length) };
  const regions = layout.regions ?? [];
  // Regions outside their schedule drop out before their blocks are made; the rest keep the
  // layout's order, which is the order of the blocks.
  const placed = regions
    .filter(({ schedule }) => matchesSchedule(schedule, instant, timezone))
    .flatMap((region) => blocksOf(region, surroundings));
  // This looks at `regions` and not at `placed`: a promotion region that is off schedule, or whose
  // `ref` matches nothing active, still keeps the automatic promotions away.
  const unplacedPromos = regions.some(({ kind }) => kind === "promo") ? [] : activePromos;

  return omitAbsent({
    layout: layout.id,
    name: layout.name,
    template: layout.template,
    rotate_s: layout.rotate_s,
    blocks: [...placed.map(omitAbsent), ...promoBlocks("auto", unplacedPromos)],
    orientation: layout.orientation ?? "auto",
    fit: layout.fit ?? "cover",
    subcat_headings: layout.subcat_headings === true,
    pickup: layout.pickup,
    release: release?.id,
  });
}
