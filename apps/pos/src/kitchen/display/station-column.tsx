// One station's tickets: those to work on, the most urgent first, then those still on their way.
import { createMemo, For, onMount, Show } from "solid-js";
import { translate } from "#core";
import { agentStore, ticketById } from "#frame/agent/agent-store.ts";
import { restAfterMoves } from "#ui/stray-taps.ts";
import type { Bumps } from "./bumps.ts";
import { createDrawnCount } from "./drawn-count.ts";
import type { Column, KitchenView } from "./kitchen-view.ts";
import { markTicketsAboveAndBelow } from "./out-of-sight.ts";
import { byUrgency, isOnMenu } from "./stations.ts";
import { TicketButton } from "./ticket-button.tsx";

export function StationColumn(props: { column: Column; view: KitchenView; bumps: Bumps }) {
  const name = () => props.view.nameOf(props.column.station);
  const isGone = () => !isOnMenu(agentStore.catalog, props.column.station);
  const ids = createMemo(() =>
    [props.column.live(), props.column.upcoming()]
      .flatMap((some) => byUrgency(some, props.view.dueAt))
      .map(({ ticket_id }) => ticket_id),
  );
  const drawn = createDrawnCount(() => ids().length);
  let scroller: HTMLDivElement | undefined;
  let tickets: HTMLDivElement | undefined;
  onMount(() => {
    if (!scroller || !tickets) return;
    markTicketsAboveAndBelow(scroller, tickets);
    restAfterMoves(tickets);
  });

  return (
    <section class="kds-station" aria-label={name()}>
      <h2>
        <bdi>{name()}</bdi> <span>{props.column.live().length}</span>
      </h2>
      <div class="kds-scroll" ref={scroller}>
        <Show when={isGone()}>
          <p class="kds-gone">{translate("This station is not on the menu any more")}</p>
        </Show>
        <div class="kds-tickets" ref={tickets}>
          <For
            each={ids().slice(0, drawn.count())}
            fallback={
              <Show when={!isGone()}>
                <p class="kds-all-clear">{translate("All clear")}</p>
              </Show>
            }
          >
            {(id) => (
              <Show when={ticketById(id)}>
                {(ticket) => <TicketButton ticket={ticket()} view={props.view} bumps={props.bumps} />}
              </Show>
            )}
          </For>
        </div>
        <div ref={drawn.endRef} />
      </div>
      <div class="kds-edges" />
    </section>
  );
}
