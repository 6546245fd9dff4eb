// The screen of the till role: a splash until the store is there, then the store's day.
import { createEffect, Show } from "solid-js";
import { dotted, translate } from "#core";
import { agentStore, shownAgent } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { chimeForOffers } from "#frame/offers/waiting-offers.ts";
import { StatusStrip } from "#frame/status-strip/status-strip.tsx";
import { useBranding } from "#frame/theme/branding.ts";
import { DottedText } from "#ui/dotted-text.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { startFetchingAhead } from "#ui/lazy.tsx";
import { NoticeRoom } from "#ui/notice-room.tsx";
import { ScrollArea } from "#ui/scroll-area.tsx";
import { TrainingLayers } from "../../staff/index.ts";
import { keepOrders } from "../entry/keep-orders.ts";
import { practiceOrderEntry } from "../entry/practice-order-entry.ts";
import { tellOfUnsentFood, unheardText } from "../entry/unsent-food.ts";
import { StoreDay } from "./store-day.tsx";
import "./till-screen.css";

export function TillScreen() {
  useBranding("till");
  keepOrders();
  tellOfUnsentFood();
  chimeForOffers();
  // Until its agent has answered, this device may still turn out to be a kitchen display or a board.
  const isTill = () => agentStore.homeRole !== null;
  createEffect(() => isTill() && startFetchingAhead("till"));
  return (
    <div class="till">
      <OfflineBar />
      <Show when={agentStore.state && agentStore.catalog} fallback={<TillSplash />}>
        {/* Drawn afresh as practice starts and ends, so that no sheet or half-filled form crosses over. */}
        <Show when={shownAgent()} keyed>
          <StoreDay />
        </Show>
      </Show>
      <NoticeRoom />
      <StatusStrip />
      <Show when={isTill()}>
        <TrainingLayers orderEntry={practiceOrderEntry} />
      </Show>
    </div>
  );
}

function TillSplash() {
  return (
    <main class="till-start centred">
      <div class="stack">
        <h1 class="figure">{translate("korvu")}</h1>
        <p class="muted">
          {linkStatus() === "open" ? translate("Loading…") : translate("Connecting to this till…")}
        </p>
      </div>
    </main>
  );
}

/** Why nothing reaches head office, and what comes of it. */
function offlineText(): string {
  const { cloud_refused: why, outbox = 0 } = agentStore.status ?? {};
  return dotted(
    why
      ? translate("Head office refuses this till: {why}", { why })
      : translate("Offline: sales are saved on this till and sync when the internet is back"),
    why && translate("Sales are saved on this till only: call head office (or Korvu support)"),
    outbox > 0 && translate("{n} to sync", { n: outbox }),
    unheardText(),
  );
}

function OfflineBar() {
  return (
    <Show when={agentStore.status?.cloud === "down"}>
      <FloatingBanner wide place="corner" name={translate("Offline")} tone="warn">
        <ScrollArea class="notice-text">
          <DottedText text={offlineText()} />
        </ScrollArea>
      </FloatingBanner>
    </Show>
  );
}
