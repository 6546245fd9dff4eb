// One ticket, which is one large key. It stays the same element for as long as it is in its column;
// a second changes its age and nothing else.
import { createMemo, For, Index, Show } from "solid-js";
import { type KitchenTicket, type TicketLine, timingAt, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { BuildLine } from "./build-line.tsx";
import { passChoiceOn } from "./bump-bar.ts";
import type { KitchenView } from "./kitchen-view.ts";
import { leaveUpwards } from "./leave-upwards.ts";
import { isCancelled, isWaiting } from "./stations.ts";
import {
  ageText,
  channelChip,
  deliveryBadge,
  fireHint,
  footText,
  ticketState,
  waitingText,
} from "./ticket-texts.ts";
import "./ticket-key.css";

interface TicketProps {
  ticket: KitchenTicket;
  view: KitchenView;
}

export function TicketKey(props: TicketProps & { onBump: (ticket: KitchenTicket) => Promise<void> }) {
  // The clock is read in here, and the class only changes when the resulting state does, not with
  // each tick.
  const state = createMemo(() => ticketState(props.ticket, now()));
  // `Index` keeps the lines by place: when the second line changes, its element stays and gets new
  // contents, where `For` would build another for each new object.
  return (
    <Button
      class={`kds-ticket kds-card kds-${state()}`}
      classList={{ "kds-cancelled": isCancelled(props.ticket) }}
      onPress={() => props.onBump(props.ticket)}
      ref={(key) => {
        // Both work on the element itself, so they are attached as soon as it is handed over.
        passChoiceOn(key);
        leaveUpwards(key);
      }}
    >
      <Show when={isWaiting(props.ticket)}>
        <span class="kds-wait">{waitingText(props.ticket, props.view.nameOf)}</span>
      </Show>
      <Show when={isCancelled(props.ticket)}>
        <span class="kds-alert" role="alert">
          {translate("CANCELLED — DON'T MAKE")}
        </span>
      </Show>
      <span class="kds-top">
        <span class="kds-label">
          <Show when={channelChip(props.ticket.channel)}>
            {(channel) => <span class="kds-channel">{channel()}</span>}
          </Show>
          <b>
            <bdi>{props.ticket.label}</bdi>
          </b>
        </span>
        <span class="kds-age">{ageText(props.ticket, now())}</span>
      </span>
      <TicketHints ticket={props.ticket} view={props.view} />
      <span class="kds-lines">
        <Index each={props.ticket.lines}>{(line) => <TicketItems line={line()} />}</Index>
      </span>
      <span class="kds-foot">{footText(props.ticket, props.view.settings().bump, props.view.nameOf)}</span>
    </Button>
  );
}

function TicketHints(props: TicketProps) {
  // Kept apart from `hint`, so that a tick read there does not by itself ask for the plan again.
  const plan = createMemo(() => props.view.planOf(props.ticket));
  // Worked out anew as the clock moves, but passed on only when the text differs; comparing the
  // objects themselves would redraw for any new one with the same words. The kind, and with it the
  // class, therefore moves on only together with the text. Two missing hints count as equal too.
  const hint = createMemo(
    () => {
      const planned = plan();
      // Without a plan there is nothing to time, and the hint's place stays empty.
      if (!planned) return undefined;
      return fireHint(props.ticket, timingAt(planned, props.view.readyAt(props.ticket.order_id), now()));
    },
    undefined,
    { equals: (before, after) => before?.text === after?.text },
  );
  // The ticket itself only has the order's id, so the delivery badge depends on finding the order,
  // and is left out when there is none.
  return (
    <span class="kds-hints">
      <Show when={props.ticket.ext_status === "unconfirmed"}>
        <span class="badge warn" title={translate("Uber Eats or Mr D has not confirmed this order yet")}>
          {translate("not confirmed")}
        </span>
      </Show>
      <Show when={orderById(props.ticket.order_id)?.delivery}>
        {(delivery) => <span class="badge">{deliveryBadge(delivery())}</span>}
      </Show>
      <Show when={hint()}>{(shown) => <span class={`kds-${shown().kind}`}>{shown().text}</span>}</Show>
    </span>
  );
}

/**
 * A build may hold several rows, parted by line breaks. Each row is given the quantity of the
 * whole line: two of "A\nB" make two rows that both get 2. The note belongs to the line and so
 * comes once, after the last row.
 */
function TicketItems(props: { line: TicketLine }) {
  return (
    <span class="kds-line" classList={{ "kds-voided": props.line.voided }}>
      <For each={props.line.build.split("\n")}>
        {(build) => <BuildLine qty={props.line.qty} build={build} />}
      </For>
      <Show when={props.line.note}>
        {(note) => <span class="kds-note">{translate("Note: {note}", { note: note() })}</span>}
      </Show>
    </span>
  );
}
