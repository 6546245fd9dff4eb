// Which stations a kitchen screen shows, and which tickets stand in each one's column, in which order.
import {
  type Catalog,
  cachedPer,
  catalogIndex,
  isWaiting,
  type KitchenTicket,
  type ScreenSettings,
  type TicketStage,
} from "#core";

interface HasTickets<T = KitchenTicket> {
  tickets: readonly T[];
}

export interface StationTickets {
  live: KitchenTicket[];
  /** Nobody can begin with them yet. */
  upcoming: KitchenTicket[];
}

export function stationName(catalog: Catalog | null, code: string): string {
  return (catalog && catalogIndex(catalog).stations.get(code)?.name) ?? code;
}

const productStations = cachedPer(
  ({ products }: Catalog) => new Set(products.flatMap(({ stations }) => stations ?? [])),
);

/** Head office may have renamed it since it was chosen, and its food then goes elsewhere. */
export function isOnMenu(catalog: Catalog | null, code: string): boolean {
  return !catalog || catalogIndex(catalog).stations.has(code) || productStations(catalog).has(code);
}

function indexOrEnd(codes: readonly string[], code: string): number {
  const index = codes.indexOf(code);
  return index < 0 ? codes.length : index;
}

export function orderKitchenStations(
  settings: Pick<ScreenSettings, "stations">,
  catalog: Catalog | null,
  state: HasTickets<Pick<KitchenTicket, "station">> | null,
): string[] {
  const kitchenOrder = (catalog?.kitchen?.stations ?? catalog?.stations ?? []).map(({ code }) => code);
  // With none left of those that were chosen, food would wait unseen.
  const codes = settings.stations.some((code) => isOnMenu(catalog, code))
    ? settings.stations
    : new Set([
        ...(catalog ? productStations(catalog) : []),
        ...(state?.tickets ?? []).map(({ station }) => station),
      ]);
  return [...codes].sort((a, b) => indexOrEnd(kitchenOrder, a) - indexOrEnd(kitchenOrder, b));
}

export function isCancelled(ticket: KitchenTicket): boolean {
  return ticket.ext_status === "cancelled";
}

/** `showUpcoming`: also that of which nothing is here yet. */
export function splitStationTickets(
  state: HasTickets,
  station: string,
  showUpcoming: boolean,
  stageOf: (ticket: KitchenTicket) => TicketStage = (ticket) => (isWaiting(ticket) ? "elsewhere" : "now"),
): StationTickets {
  const split: StationTickets = { live: [], upcoming: [] };
  for (const ticket of state.tickets) {
    if (ticket.station !== station || ticket.bumped) continue;
    const stage = stageOf(ticket);
    if (stage === "now") split.live.push(ticket);
    else if (stage === "later" || showUpcoming || ticket.ready) split.upcoming.push(ticket);
  }
  return split;
}

export function byUrgency(
  tickets: readonly KitchenTicket[],
  dueAt: (ticket: KitchenTicket) => number,
): KitchenTicket[] {
  return tickets
    .map((ticket) => ({ ticket, due: dueAt(ticket) }))
    .sort((a, b) => a.due - b.due || a.ticket.created_at - b.ticket.created_at)
    .map(({ ticket }) => ticket);
}
