// What the display shows, derived from the agent's mirror. Its cost follows the open tickets, not the log.
import { type Accessor, createMemo, mapArray, untrack } from "solid-js";
import {
  groupBy,
  indexBy,
  type KitchenTicket,
  kitchenModelAt,
  planWithoutModel,
  type TicketPlan,
  ticketPlan,
  ticketPriority,
  upcomingUntil,
} from "#core";
import { agentStore, openTickets } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { urlParams } from "#frame/page/page.ts";
import { thisMinute } from "#ui/clock.ts";
import { createOwnSettings } from "./own-settings.ts";
import { createReadyForecast } from "./ready-forecast.ts";
import { createSentTimes } from "./sent-times.ts";
import {
  isOnMenu,
  orderKitchenStations,
  type StationTickets,
  splitStationTickets,
  stationName,
} from "./stations.ts";
import { ticketState } from "./ticket-texts.ts";

export type KitchenView = ReturnType<typeof createKitchenView>;

/** Each list wakes its readers only when one of its own tickets came, went or changed. */
export interface Column {
  station: string;
  live: Accessor<KitchenTicket[]>;
  upcoming: Accessor<KitchenTicket[]>;
}

export function createKitchenView() {
  const settings = createOwnSettings();
  const model = createMemo(() =>
    agentStore.catalog ? kitchenModelAt(agentStore.catalog, thisMinute()) : undefined,
  );
  const { sentAt, wasHeldUp } = createSentTimes();
  const openAt = createMemo(() => groupBy(openTickets(), ({ station }) => station));
  const ticketPerStation = createTicketPerStation();

  function ownStations(): string[] {
    const { catalog } = agentStore;
    // One that has left the menu goes with its last ticket.
    const isInUse = (station: string) => isOnMenu(catalog, station) || openAt().has(station);
    const tickets = (ticketPerStation() ?? []).filter(({ station }) => isInUse(station));
    return orderKitchenStations(settings(), catalog, { tickets });
  }

  const inAddress = urlParams.get("stations")?.split(",").filter(Boolean) ?? [];
  const asked = () => inAddress.some((code) => isOnMenu(agentStore.catalog, code)) && inAddress;
  // Before the till has answered, an empty column would tell the cooks that there is nothing to make.
  const stations = createMemo<string[]>((before) =>
    keepUnchanged(before, agentStore.state ? asked() || ownStations() : []),
  );

  function planOf(ticket: KitchenTicket): TicketPlan | undefined {
    const { state } = agentStore;
    return state && model() ? ticketPlan(state, model(), ticket, sentAt(ticket)) : planWithoutModel(ticket);
  }

  /** How far the clock of the till that sent it is ahead. */
  const aheadOf = (ticket: KitchenTicket) => ticket.created_at - sentAt(ticket);

  /** By the clock of that till. */
  function heldUntil(ticket: KitchenTicket): number | undefined {
    const plan = planOf(ticket);
    return plan && upcomingUntil(plan, sentAt(ticket)) + aheadOf(ticket);
  }

  const isUpcoming = (ticket: KitchenTicket) =>
    ticketState(ticket, thisMinute() + aheadOf(ticket), heldUntil(ticket)) === "upcoming";

  function createColumn(station: string): Column {
    const tickets = createMemo<StationTickets>((before) => {
      const open = { tickets: openAt().get(station) ?? [] };
      return keepUnchanged(before, splitStationTickets(open, station, settings().show_upcoming, isUpcoming));
    });
    return {
      station,
      live: createMemo(() => tickets().live),
      upcoming: createMemo(() => tickets().upcoming),
    };
  }

  return {
    settings,
    stations,
    columns: createMemo(mapArray(stations, createColumn)),
    readyAt: createReadyForecast(model, sentAt),
    sentAt,
    wasHeldUp,
    planOf,
    aheadOf,
    heldUntil,
    dueAt: (ticket: KitchenTicket) =>
      agentStore.state ? ticketPriority(agentStore.state, model(), ticket, sentAt(ticket)) : sentAt(ticket),
    nameOf: (station: string) => stationName(agentStore.catalog, station),
  };
}

/** One ticket of every station that ever had one. The bumped ones, a year's perhaps, are walked only once. */
function createTicketPerStation(): Accessor<KitchenTicket[] | undefined> {
  return createMemo<KitchenTicket[] | undefined>((known) => {
    const { state } = agentStore;
    if (!state) return undefined;
    const tickets = [...(known ?? untrack(() => state.tickets)), ...openTickets()];
    const firsts = [...indexBy(tickets, ({ station }) => station).values()];
    return firsts.length === known?.length ? known : firsts;
  });
}
