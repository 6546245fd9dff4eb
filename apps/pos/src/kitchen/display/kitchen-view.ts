// What the display shows, derived from the agent's mirror. Its cost follows the open tickets, not the log.
import { type Accessor, createMemo, mapArray, untrack } from "solid-js";
import {
  groupBy,
  indexBy,
  type KitchenTicket,
  kitchenModelAt,
  planWithOrder,
  type TicketStage,
  ticketStage,
  timingAt,
} from "#core";
import { agentStore, openTickets, orderById } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { urlParams } from "#frame/page/page.ts";
import { thisMinute } from "#ui/clock.ts";
import { createOwnSettings } from "./own-settings.ts";
import { createReadyForecast } from "./ready-forecast.ts";
import { createSentTimes } from "./sent-times.ts";
import {
  byUrgency,
  isOnMenu,
  orderKitchenStations,
  type StationTickets,
  splitStationTickets,
  stationName,
} from "./stations.ts";

export type KitchenView = ReturnType<typeof createKitchenView>;

/** The most urgent first. Each list wakes its readers only when one of its own tickets came, went, moved or changed. */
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

  const readyAt = createReadyForecast(model, sentAt);
  const planOf = (ticket: KitchenTicket) =>
    planWithOrder(orderById(ticket.order_id), model(), ticket, sentAt(ticket));

  /** What was for later until the forecast brought it up. A ticket that is finished must not take it down again. */
  const broughtUp = new Set<string>();

  function stageOf(ticket: KitchenTicket): TicketStage {
    const time = thisMinute();
    return ticketStage(ticket, () => {
      const timing = timingAt(planOf(ticket), readyAt(ticket.order_id, time), time);
      if (timing.late && timing.hold_until !== undefined) broughtUp.add(ticket.ticket_id);
      return { ...timing, late: broughtUp.has(ticket.ticket_id) };
    });
  }

  /** Without a kitchen model, tickets keep the order in which they were sent. */
  const urgencyOf = (ticket: KitchenTicket) => (model() ? planOf(ticket).priority : sentAt(ticket));

  function createColumn(station: string): Column {
    const tickets = createMemo<StationTickets>((before) => {
      const open = { tickets: openAt().get(station) ?? [] };
      const { live, upcoming } = splitStationTickets(open, station, settings().show_upcoming, stageOf);
      return keepUnchanged(before, {
        live: byUrgency(live, urgencyOf),
        upcoming: byUrgency(upcoming, urgencyOf),
      });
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
    readyAt,
    sentAt,
    wasHeldUp,
    planOf,
    stageOf,
    /** Only then are cooks told when to begin. */
    hasModel: () => model() !== undefined,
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
