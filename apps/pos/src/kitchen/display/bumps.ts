// Bumping a ticket, and taking bumps back. Only what the agent has confirmed enters or leaves the
// recall list, so a refusal or a lost link changes nothing.
import { createSignal } from "solid-js";
import { type KitchenTicket, ticketsAfter, translate } from "#core";
import { orderTickets } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import type { KitchenView } from "./kitchen-view.ts";
import { isCancelled, isWaiting } from "./stations.ts";
import { stillAtText } from "./ticket-texts.ts";

export type Bumps = ReturnType<typeof createBumps>;

/** The tapped ticket, then those of later stations that the same tap closed. */
type RecallEntry = readonly KitchenTicket[];

const maxRecalls = 20;

const addressOf = ({ order_id, station, ticket_id }: KitchenTicket) => ({ order_id, station, ticket_id });

export function createBumps(view: KitchenView) {
  const [recallList, setRecallList] = createSignal<readonly RecallEntry[]>([]);
  const recalling = createOnceAtATime();

  async function bump(ticket: KitchenTicket): Promise<void> {
    if (isWaiting(ticket) && !isCancelled(ticket)) return toast(stillAtText(ticket, view.nameOf), "err");
    const complete = view.settings().bump === "complete";
    const later = complete ? ticketsAfter(orderTickets(ticket.order_id), ticket.ticket_id) : [];
    if (!(await run("bumpTicket", { ...addressOf(ticket), ...(complete && { complete }) }))) return;
    const entry = [ticket, ...later.filter(({ bumped }) => !bumped)];
    setRecallList((list) =>
      [...list.filter(([tapped]) => tapped?.ticket_id !== ticket.ticket_id), entry].slice(-maxRecalls),
    );
  }

  async function recallLast(): Promise<void> {
    const [entry] = recallList().slice(-1);
    if (!entry) return toast(translate("Nothing to recall"), "err");
    for (const ticket of entry) if (!(await run("recallTicket", addressOf(ticket)))) return;
    setRecallList((list) => list.filter((each) => each !== entry));
  }

  return {
    bump,
    recall: () => recalling.run(recallLast),
    canRecall: () => recallList().length > 0,
  };
}
