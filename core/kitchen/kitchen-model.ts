// How long things take in this kitchen: the catalogue's model, with the products' own seconds merged in
// and the stations' seconds fitted to the time of day. Each is worked out once per catalogue object.
import type { Catalog, Daypart, KitchenModel } from "../catalog/catalog.ts";
import { inTimeWindow } from "../formats/daily-window.ts";
import { storeClock } from "../formats/store-time.ts";
import { cachedPer, entryOf, nonEmpty } from "../values/collections.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";

interface DaypartAndWeek {
  daypart?: string;
  /** Weekday or weekend. */
  week: "wd" | "we";
}

const defaultKitchenDayparts: readonly Daypart[] = [
  { id: "breakfast", name: "Breakfast", from: "06:00", to: "11:00" },
  { id: "lunch", name: "Lunch", from: "11:00", to: "14:00" },
  { id: "afternoon", name: "Afternoon", from: "14:00", to: "17:00" },
  { id: "dinner", name: "Dinner", from: "17:00", to: "21:00" },
  { id: "late", name: "Late", from: "21:00", to: "06:00" },
];

const productSecondsCache = cachedPer((catalog: Catalog) => ({ model: withProductSeconds(catalog) }));
const kitchenConfigCache = cachedPer((_: Catalog) => new Map<string, KitchenModel>());

export function kitchenModel(catalog: Catalog): KitchenModel | undefined {
  return productSecondsCache(catalog).model;
}

/** Where both give a product's seconds at a station, the kitchen's win. */
function withProductSeconds({ kitchen, products }: Catalog): KitchenModel | undefined {
  const timed = products.filter((product) => product.station_seconds);
  if (!kitchen || timed.length === 0) return kitchen;
  const bySku = new Map(timed.map(({ sku, station_seconds }) => [sku, { ...station_seconds }]));
  for (const [sku, seconds] of Object.entries(kitchen.product_seconds ?? {})) {
    bySku.set(sku, { ...bySku.get(sku), ...seconds });
  }
  return { ...kitchen, product_seconds: Object.fromEntries(bySku) };
}

/** The same object for as long as the daypart lasts. */
export function kitchenModelAt(catalog: Catalog, now: number): KitchenModel | undefined {
  const model = kitchenModel(catalog);
  if (!model?.daypart_seconds) return model;
  const clock = daypartAndWeek(kitchenDayparts(catalog), now, catalog.hq?.timezone);
  return entryOf(kitchenConfigCache(catalog), `${clock.daypart ?? ""}@${clock.week}`, () => ({
    ...model,
    stations: model.stations.map((station) => ({
      ...station,
      seconds: daypartSeconds(model, station.code, clock) || station.seconds,
    })),
  }));
}

function kitchenDayparts(catalog: Catalog): readonly Daypart[] {
  return nonEmpty(catalog.dayparts) ?? defaultKitchenDayparts;
}

/** The week is that of the instant itself: Sunday night after midnight is a weekday. */
function daypartAndWeek(dayparts: readonly Daypart[], now: number, zone?: string): DaypartAndWeek {
  const { day, hm } = storeClock(now, zone);
  return omitAbsent({
    daypart: dayparts.find(({ from, to }) => inTimeWindow(hm, from, to))?.id,
    week: day === 0 || day === 6 ? "we" : "wd",
  });
}

function daypartSeconds(
  model: KitchenModel,
  station: string,
  { daypart, week }: DaypartAndWeek,
): number | undefined {
  if (daypart === undefined) return undefined;
  const seconds = ownEntry(model.daypart_seconds, station);
  return ownEntry(seconds, `${daypart}@${week}`) ?? ownEntry(seconds, daypart);
}

/** A product's own seconds hold all day. A station that the model does not know takes no time. */
export function stationSeconds(model: KitchenModel, sku: string, station: string): number {
  return (
    ownEntry(ownEntry(model.product_seconds, sku), station) ??
    model.stations.find(({ code }) => code === station)?.seconds ??
    0
  );
}

export const kitchenStationCodes = cachedPer(
  (model: KitchenModel): ReadonlySet<string> => new Set(model.stations.map(({ code }) => code)),
);
