// Which stations a kitchen screen shows, and which tickets stand in each one's column, in which order.
import { type Catalog, catalogIndex, type KitchenTicket, type ScreenSettings } from "#core";

interface HasTickets<T = KitchenTicket> {
  tickets: readonly T[];
}

export interface StationTickets {
  live: KitchenTicket[];
  /** Still at an earlier station. */
  upcoming: KitchenTicket[];
}

export function stationName(catalog: Catalog | null, code: string): string {
  return (catalog && catalogIndex(catalog).stations.get(code)?.name) ?? code;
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
  const codes =
    settings.stations.length > 0
      ? settings.stations
      : new Set([
          ...(catalog?.products ?? []).flatMap(({ stations }) => stations ?? []),
          ...(state?.tickets ?? []).map(({ station }) => station),
        ]);
  return [...codes].sort((a, b) => indexOrEnd(kitchenOrder, a) - indexOrEnd(kitchenOrder, b));
}

export function isWaiting(ticket: KitchenTicket): boolean {
  return Boolean(ticket.waiting_for?.length);
}

export function isCancelled(ticket: KitchenTicket): boolean {
  return ticket.ext_status === "cancelled";
}

/** A waiting ticket of which something is here already is always listed. */
export function splitStationTickets(
  state: HasTickets,
  station: string,
  showUpcoming: boolean,
): StationTickets {
  const open = state.tickets.filter((ticket) => ticket.station === station && !ticket.bumped);
  return {
    live: open.filter((ticket) => !isWaiting(ticket)),
    upcoming: open.filter((ticket) => isWaiting(ticket) && (showUpcoming || (ticket.ready ?? 0) > 0)),
  };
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
