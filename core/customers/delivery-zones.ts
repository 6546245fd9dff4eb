// Which of the store's delivery areas a pin falls in. While any peak variant is active, the ordinary
// areas do not count at all: that is how a store shrinks its reach in busy hours.

import type { DeliveryZone } from "../catalog/hq-settings.ts";
import { defaultRegion } from "../formats/region.ts";
import { type StoreClock, storeClock } from "../formats/store-time.ts";
import { isFiniteNumber } from "../values/numbers.ts";

type ZoneChoice =
  | { inside: true; zone: Pick<DeliveryZone, "id" | "name" | "fee" | "min_order" | "eta_min"> }
  | { inside: false; reason: "no_zones" | "no_location" | "outside" };

type Point = readonly [x: number, y: number];
type ZoneClock = Pick<StoreClock, "day" | "hm">;

/** By the even-odd rule. A point exactly on the outline may fall either way. */
export function pointInPolygon(x: number, y: number, polygon: readonly Point[]): boolean {
  const crossed = polygon.filter(([x1, y1], index) => {
    const [x0, y0] = polygon[(index || polygon.length) - 1] ?? [x1, y1];
    return y1 > y !== y0 > y && x < x1 + ((x0 - x1) * (y - y1)) / (y0 - y1);
  });
  return crossed.length % 2 === 1;
}

export function zoneClock(at: number, timeZone: string): ZoneClock {
  const { day, hm } = storeClock(at, timeZone);
  return { day, hm };
}

function zonesInForce(zones: readonly DeliveryZone[], { day, hm }: ZoneClock): DeliveryZone[] {
  const peaks = zones.filter(
    ({ variant, peak }) => variant === "peak" && peak?.days.includes(day) && peak.from <= hm && hm < peak.to,
  );
  return peaks.length > 0 ? peaks : zones.filter((zone) => zone.variant !== "peak");
}

/** Of the areas that hold the pin, the cheapest, then the fastest. */
export function pickDeliveryZone(
  zones: readonly DeliveryZone[] | undefined,
  lat: number | undefined,
  lng: number | undefined,
  at: number,
  timeZone = defaultRegion.timezone,
): ZoneChoice {
  if (!zones?.length) return { inside: false, reason: "no_zones" };
  if (!isFiniteNumber(lat) || !isFiniteNumber(lng)) return { inside: false, reason: "no_location" };
  const [best] = zonesInForce(zones, zoneClock(at, timeZone))
    .filter(
      ({ polygon }) => Array.isArray(polygon) && polygon.length >= 3 && pointInPolygon(lng, lat, polygon),
    )
    .sort((a, b) => a.fee - b.fee || a.eta_min - b.eta_min);
  if (!best) return { inside: false, reason: "outside" };
  const { id, name, fee, min_order, eta_min } = best;
  return { inside: true, zone: { id, name, fee, min_order, eta_min } };
}
