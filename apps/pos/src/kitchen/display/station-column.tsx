// One station's tickets: those to work on, the most urgent first, then those still on their way.
import { createMemo, For, onMount, Show } from "solid-js";
import { translate } from "#core";
import { agentStore, type ShownTicket, ticketById } from "#frame/agent/agent-store.ts";
import { keepChoice } from "./bump-bar.ts";
import type { Bumps } from "./bumps.ts";
import { createDrawnCount } from "./drawn-count.ts";
import { EdgeBar } from "./edge-bar.tsx";
import { holdColumn } from "./hold-column.ts";
import type { Column, KitchenView } from "./kitchen-view.ts";
import { standInLanes } from "./lanes.ts";
import { scrollPage } from "./read-through.ts";
import { isOnMenu } from "./stations.ts";
import { TicketButton } from "./ticket-button.tsx";

/**
 * Ids pass through three stages: `ids` has the whole column in order, `held` answers which of them
 * keep a place, and `drawn` cuts that to the count drawn so far.
 */
export function StationColumn(props: { column: Column; view: KitchenView; bumps: Bumps }) {
  const name = () => props.view.nameOf(props.column.station);
  // Until there is a catalog every station passes as on the menu, so the warning waits for one.
  const isOffMenu = () => !isOnMenu(agentStore.catalog, props.column.station);
  // Ids and not tickets, because `For` tells its rows apart by value: a ticket that comes as a new
  // object with the same id keeps its element.
  const ids = createMemo(() =>
    [...props.column.live(), ...props.column.upcoming()].map(({ ticket_id }) => ticket_id),
  );
  let scroller!: HTMLDivElement;
  let tickets!: HTMLDivElement;
  let end!: HTMLDivElement;
  // The scroller is handed over as a function, since its ref is only set once the markup below has
  // been made.
  const held = holdColumn(ids, () => scroller);
  const { count, drawMore, watch } = createDrawnCount(() => held.drawn().length);
  const drawn = createMemo(() => held.drawn().slice(0, count()));
  // These need the real elements, which the refs hold by now.
  onMount(() => {
    standInLanes(scroller, tickets, end, drawn);
    watch(scroller, end);
    keepChoice(tickets, () => [drawn(), ids()]);
  });

  function readOn(): void {
    // Draws more when less than one further view is left below. With a view of 600, a height of
    // 1500 and a scroll of 400, 1100 is under 1200. It comes before the scroll, which cannot go
    // past what is drawn.
    if (scroller.scrollHeight - scroller.scrollTop < 2 * scroller.clientHeight) drawMore();
    scrollPage(scroller, 1);
  }

  return (
    <section class="kds-station" aria-label={name()}>
      <h2>
        <bdi>{name()}</bdi>{" "}
        <Show when={ticketById(held.early() ?? "")}>
          {(ticket) => <bdi class="kds-early">{ticket().label}</bdi>}
        </Show>{" "}
        <span>{props.column.live().length}</span>
      </h2>
      <div class="kds-scroll" ref={scroller}>
        <EdgeBar edge="above" onPress={() => scrollPage(scroller, -1)} />
        <Show when={isOffMenu()}>
          <p class="kds-off-menu">{translate("This station is not on the menu any more")}</p>
        </Show>
        <div class="kds-tickets" data-still ref={tickets}>
          <For
            each={drawn()}
            fallback={
              <Show when={!isOffMenu()}>
                <p class="kds-all-clear">{translate("All clear")}</p>
              </Show>
            }
          >
            {(id) => {
              // That of a meal which was handed over leaves the state at once, and its place stays all the same.
              const ticket = createMemo<ShownTicket | undefined>((last) => ticketById(id) ?? last);
              // `Show` hands on an accessor, so a changed ticket updates the button in place. An
              // id that was never found draws nothing.
              return (
                <Show when={ticket()}>
                  {(shown) => (
                    <TicketButton
                      ticket={shown()}
                      isGone={held.isGone(id)}
                      isStill={held.isStill()}
                      view={props.view}
                      bumps={props.bumps}
                    />
                  )}
                </Show>
              );
            }}
          </For>
        </div>
        <EdgeBar edge="below" onPress={readOn} />
        <div ref={end} />
      </div>
    </section>
  );
}
