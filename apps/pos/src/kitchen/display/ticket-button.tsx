// One ticket, which is one large button. It stays the same element for as long as it is in its column;
// a second changes its age and nothing else.
import { createEffect, createMemo, For, Index, on, Show } from "solid-js";
import {
  elapsedText,
  isRefundedInFull,
  type KitchenTicket,
  type TicketLine,
  type TicketPlan,
  type TicketTiming,
  timingAt,
  translate,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { Button } from "#ui/button.tsx";
import { now, thisMinute } from "#ui/clock.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { withHyphens } from "#ui/text-fit.ts";
import { BuildLine } from "./build-line.tsx";
import { chooseNext } from "./bump-bar.ts";
import type { Bumps } from "./bumps.ts";
import type { KitchenView } from "./kitchen-view.ts";
import { isCancelled } from "./stations.ts";
import { sumEqualLines } from "./sum-equal-lines.ts";
import {
  channelChip,
  deliveryBadge,
  dueText,
  fireHint,
  tapText,
  ticketNotes,
  ticketState,
  waitTextsOf,
} from "./ticket-texts.ts";
import "./ticket-button.css";

/** How much narrower than a digit the colon is. */
const colonShortfall = 0.4;

interface TicketProps {
  ticket: KitchenTicket;
  view: KitchenView;
}

interface TicketButtonProps extends TicketProps {
  bumps: Bumps;
  /** Only its place is left, until the column closes up. */
  isGone: boolean;
  isStill: boolean;
}

/** In a column that holds still, a hint that comes or goes must not push the next ticket. */
function holdHeight(ticket: HTMLElement, props: TicketButtonProps): void {
  const height = createMemo<number>(
    // Read before anything is drawn anew. One that was itself drawn only now is measured as it goes.
    (held) => (props.isGone || props.isStill ? held || ticket.getBoundingClientRect().height : 0),
    0,
  );
  createEffect(() => {
    ticket.style.height = height() > 0 ? `${height()}px` : "";
  });
}

export function TicketButton(props: TicketButtonProps) {
  const sentAt = createMemo(() => props.view.sentAt(props.ticket));
  const plan = createMemo(() => props.view.planOf(props.ticket));
  const stage = createMemo(() => props.view.stageOf(props.ticket));
  const state = createMemo(() => ticketState(stage(), now() - sentAt()));
  const lines = createMemo<TicketLine[]>((before) =>
    keepUnchanged(before, sumEqualLines(props.ticket.lines)),
  );
  const notes = createMemo(() => ticketNotes(props.ticket, orderById));
  const bumping = createOnceAtATime();
  return (
    <Button
      class={`kds-ticket kds-${state()}`}
      classList={{ "kds-cancelled": isCancelled(props.ticket), gone: props.isGone }}
      // Two cooks share a screen, and neither waits for the other's tap.
      kind="rapid"
      busy={bumping.busy()}
      onPress={props.isGone ? undefined : () => bumping.run(() => props.bumps.bump(props.ticket))}
      ref={(ticket) => {
        holdHeight(ticket, props);
        const isOpen = () => !props.isGone;
        createEffect(
          on(isOpen, (open) => open && props.bumps.isRecalled(props.ticket.ticket_id) && chooseNext(ticket)),
        );
      }}
    >
      <Show when={waitTextsOf(props.ticket, props.view.nameOf)}>
        {(texts) => <span class="kds-wait">{texts().head}</span>}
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
            <bdi>{withHyphens(props.ticket.label)}</bdi>
          </b>
        </span>
        <TicketAge sentAt={sentAt()} />
      </span>
      <TicketHints ticket={props.ticket} view={props.view} plan={plan()} />
      <span class="kds-lines">
        <For each={notes()}>{(note) => <Note text={note} />}</For>
        <Index each={lines()}>{(line) => <TicketItems line={line()} />}</Index>
      </span>
      <span class="kds-foot">
        {tapText(props.ticket, props.view.settings().bump, props.view.nameOf)}{" "}
        <span class="kds-due">{dueText(props.ticket, thisMinute(), plan().priority)}</span>
      </span>
    </Button>
  );
}

/** Its box is as wide as its digits, whichever they are, so a new second lays out nothing around it. */
function TicketAge(props: { sentAt: number }) {
  const age = createMemo(() => elapsedText(now() - props.sentAt));
  const width = createMemo(() => `${age().length - colonShortfall}ch`);
  return (
    <span class="kds-age">
      <span class="kds-digits" style={{ width: width() }}>
        {age()}
      </span>
    </span>
  );
}

function TicketHints(props: TicketProps & { plan: TicketPlan }) {
  const order = () => orderById(props.ticket.order_id);
  /**
   * Its guest may have gone, or get the food all the same: the cook has to ask. With nothing due, the money was for other
   * food, and this is what the guest gets instead, for nothing.
   */
  const isGivenBack = () => {
    const shown = order();
    return shown !== undefined && shown.due > 0 && isRefundedInFull(shown);
  };
  const timing = createMemo<TicketTiming | undefined>((before) => {
    if (!props.view.hasModel()) return undefined;
    const readyAt = props.view.readyAt(props.ticket.order_id, now());
    return keepUnchanged(before, timingAt(props.plan, readyAt, now()));
  });
  const hint = createMemo(() => {
    const { ticket, view } = props;
    return fireHint(ticket, timing(), thisMinute(), view.wasHeldUp(ticket) ? view.sentAt(ticket) : undefined);
  });
  return (
    <span class="kds-hints">
      <Show when={props.ticket.ext_status === "unconfirmed"}>
        <span class="badge warn" title={translate("Uber Eats or Mr D has not confirmed this order yet")}>
          {translate("not confirmed")}
        </span>
      </Show>
      <Show when={isGivenBack()}>
        <span class="badge warn">{translate("refunded")}</span>
      </Show>
      <Show when={order()?.delivery}>
        {(delivery) => <span class="badge">{deliveryBadge(delivery())}</span>}
      </Show>
      <Show when={hint()}>{(shown) => <span class={`kds-${shown().kind}`}>{shown().text}</span>}</Show>
    </span>
  );
}

function TicketItems(props: { line: TicketLine }) {
  return (
    <span class="kds-line" classList={{ "kds-voided": props.line.voided }}>
      <For each={props.line.build.split("\n")}>
        {(build) => <BuildLine line={props.line} build={build} />}
      </For>
      <Show when={props.line.note}>{(note) => <Note text={note()} />}</Show>
    </span>
  );
}

function Note(props: { text: string }) {
  return <span class="kds-note">{translate("Note: {note}", { note: props.text })}</span>;
}
