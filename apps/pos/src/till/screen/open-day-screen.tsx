// What the till shows while no trading day is open. Success shows nothing here: the agent's next state
// has the day in it, and the selling screen takes over.
import { createMemo, Show } from "solid-js";
import { type ArgsOf, localDay, translate } from "#core";
import { agentStore, currentBusinessDay } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { OfferNotice } from "#frame/offers/offer-notice.tsx";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { ClosedDayFlash } from "../../staff/index.ts";

export function OpenDayScreen() {
  // As a memo this notifies its readers only when the date string changes, not each time the clock
  // does.
  const today = createMemo(() => localDay(now()));
  const opening = createOnceAtATime();
  const isOpen = () => currentBusinessDay();
  // Each button ends up here, so they share one `opening` and its busy state. Without arguments it
  // is a plain opening, `new_day` starts another day on a date already closed, and `approved_by`
  // reopens that date.
  const openDay = (args: ArgsOf<"openDay"> = {}) => opening.run(() => runUntilShown("openDay", args, isOpen));

  // The manager is asked before `opening.run` is entered, so the wait for an approval does not
  // count as busy.
  async function reopen(): Promise<void> {
    const approval = await askManager(
      translate("Today was already closed. A manager must approve reopening it."),
      { managersOnly: true },
    );
    // Without an approval no command is sent, and the screen stays as it is with both choices.
    if (approval) await openDay({ approved_by: approval.name });
  }

  // The choice hangs on today's date being among the closed days. If today() is "2025-03-01" and
  // the list holds it, both "New day" and "Reopen today" are offered. After midnight today() is
  // "2025-03-02", no longer matches, and the plain opening is back. A state that has not arrived
  // counts as not closed.
  return (
    <main class="till-start centred">
      <div class="paper stack stack-loose">
        <h1 class="title">{agentStore.catalog?.brand}</h1>
        <OfferNotice class="well" />
        <Show
          when={agentStore.state?.closed_days?.includes(today())}
          fallback={
            <>
              <p>{translate("No trading day is open on this store.")}</p>
              <Button nextStep size="large" onPress={() => openDay()}>
                {translate("Open trading day")}
              </Button>
            </>
          }
        >
          <p>
            {translate("Today ({today}) was closed. Start a new day, or a manager can reopen it.", {
              today: today(),
            })}
          </p>
          <div class="stack">
            <Button nextStep size="large" busy={opening.busy()} onPress={() => openDay({ new_day: true })}>
              {translate("New day")}
            </Button>
            <Button disabled={opening.busy()} onPress={reopen}>
              {translate("Reopen today")}
            </Button>
          </div>
        </Show>
      </div>
      <ClosedDayFlash />
    </main>
  );
}
