// Bumping a ticket, and taking bumps back. Only a bump that the agent has confirmed, by its answer or by its
// state, can be recalled, so a refusal or a lost link changes nothing.
import { createSignal } from "solid-js";
import { type KitchenTicket, ticketsAfter, translate } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { orderTickets, ticketById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import type { KitchenView } from "./kitchen-view.ts";
import { isCancelled } from "./stations.ts";
import { waitTextsOf } from "./ticket-texts.ts";

export type Bumps = ReturnType<typeof createBumps>;

interface RecallEntry {
  tapped: KitchenTicket;
  /** Those of later stations that the same tap closed. */
  later: readonly KitchenTicket[];
  answered: boolean;
}

const maxRecalls = 20;

/** A merge gives a ticket to another order, and leaves it its id. */
function addressOf(ticket: KitchenTicket) {
  const { order_id, station, ticket_id } = ticketById(ticket.ticket_id) ?? ticket;
  return { order_id, station, ticket_id };
}

function showsBumped({ ticket_id }: KitchenTicket): boolean {
  return ticketById(ticket_id)?.bumped === true;
}

export function createBumps(view: KitchenView) {
  const [recallList, setRecallList] = createSignal<readonly RecallEntry[]>([]);
  const recalling = createOnceAtATime();
  let recalledId: string | undefined;
  const recallable = () => recallList().filter(({ tapped, answered }) => answered || showsBumped(tapped));

  function remember(entry: RecallEntry): void {
    forget(entry);
    setRecallList((list) => [...list, entry].slice(-maxRecalls));
  }

  function forget({ tapped }: RecallEntry): void {
    setRecallList((list) => list.filter((each) => each.tapped.ticket_id !== tapped.ticket_id));
  }

  async function bump(ticket: KitchenTicket): Promise<void> {
    const waiting = waitTextsOf(ticket, view.nameOf);
    if (waiting && !isCancelled(ticket)) return toast(waiting.refusal, "err");
    const complete = view.settings().bump === "complete";
    const after = complete ? ticketsAfter(orderTickets(ticket.order_id), ticket.ticket_id) : [];
    const entry = { tapped: ticket, later: after.filter(({ bumped }) => !bumped), answered: false };
    // Listed before the answer, which may be lost: a recall would then bring back the finished ticket before it.
    remember(entry);

    function onFailure(text: string, failure: unknown): void {
      if (failure instanceof CommandRefusal) forget(entry);
      if (!showsBumped(ticket)) toast(text, "err");
    }

    if (await run("bumpTicket", { ...addressOf(ticket), ...(complete && { complete }) }, { onFailure })) {
      setRecallList((list) => list.map((each) => (each === entry ? { ...entry, answered: true } : each)));
    }
  }

  async function recallLast(): Promise<void> {
    const [entry] = recallable().slice(-1);
    if (!entry) return toast(translate("Nothing to recall"), "err");
    recalledId = entry.tapped.ticket_id;
    for (const ticket of [entry.tapped, ...entry.later]) {
      if (!(await runUntilShown("recallTicket", addressOf(ticket), () => !showsBumped(ticket)))) return;
    }
    forget(entry);
  }

  return {
    bump,
    recall: () => recalling.run(recallLast),
    isRecalled: (ticketId: string) => ticketId === recalledId,
    canRecall: () => recallable().length > 0,
  };
}
