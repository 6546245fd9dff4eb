// Keeps the customer display told of the order on the till, for as long as the calling screen is shown.
import { type Accessor, createEffect, createMemo, onCleanup, onMount } from "solid-js";
import { activeCardSale, isRecord } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import {
  type CustomerDisplaySnapshot,
  customerDisplaySnapshot,
} from "#frame/display/customer-display-snapshot.ts";
import { customerDisplayMode } from "#frame/page/customer-display-mode.ts";
import { branding } from "#frame/theme/branding.ts";
import { createTimer } from "#ui/timer.ts";
import { displayChannel, postToDisplay } from "./channel.ts";
import { createDisplayTurn } from "./display-turn.ts";
import { watchPayments } from "./paid-instants.ts";
import { customerDisplayOn, openCustomerDisplay } from "./switch.ts";

const sendEveryMs = 100;
const paidInstantOf = watchPayments();

/** Sends the latest snapshot when it differs from the last one sent, or when a display asks for it. */
function sendSnapshots(snapshot: Accessor<CustomerDisplaySnapshot | undefined>): void {
  const timer = createTimer();
  let latest: CustomerDisplaySnapshot | undefined;
  let sentText: string | undefined;
  let pending = false;

  function send(evenUnchanged = false): void {
    if (!latest) return;
    const text = JSON.stringify(latest);
    if (evenUnchanged || text !== sentText) postToDisplay({ t: "snap", s: latest });
    sentText = text;
  }

  function sendSoon(): void {
    pending = true;
    timer.after(sendEveryMs, () => {
      pending = false;
      send();
    });
  }

  function answerHello({ data }: MessageEvent<unknown>): void {
    if (isRecord(data) && data.t === "hello") send(true);
  }

  createEffect(() => {
    latest = snapshot();
    if (!latest) sentText = undefined;
    else if (!pending) sendSoon();
  });

  displayChannel().addEventListener("message", answerHello);
  onCleanup(() => {
    displayChannel().removeEventListener("message", answerHello);
    // The display would otherwise stay on the state before last.
    send();
  });
}

export function feedCustomerDisplay(
  paying: Accessor<boolean>,
  currentOrderId: Accessor<string | null>,
): void {
  const mode = customerDisplayMode();
  if (!mode) return;
  // A browser opens windows only at a press, so only the desktop's screen comes back after a restart.
  onMount(() => {
    if (mode === "desktop" && customerDisplayOn()) void openCustomerDisplay();
  });

  // The till clears a paid order at once, while its customer has yet to read the change.
  const watchedId = createMemo<string | null>((last) => currentOrderId() ?? last, null);
  const watched = createMemo(() => orderById(watchedId()));
  const paidAt = createMemo(() => paidInstantOf(watched(), Date.now()));

  const isOurTurn = createDisplayTurn();
  sendSnapshots(() => {
    if (!customerDisplayOn() || !isOurTurn()) return undefined;
    const order = currentOrderId() || paidAt() !== undefined ? watched() : undefined;
    return customerDisplaySnapshot({
      order,
      catalog: agentStore.catalog,
      branding: branding(),
      paying: paying(),
      card_waiting: Boolean(order && activeCardSale(agentStore.status?.card, order.id)),
      paid_at: paidAt(),
    });
  });
}
