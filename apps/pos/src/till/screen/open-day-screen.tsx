// What the till shows while no trading day is open. Success shows nothing here: the agent's next state
// has the day in it, and the selling screen takes over.
import { createMemo, createSignal, Show } from "solid-js";
import { localDay, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { offeredView } from "#frame/offers.tsx";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { ManagerApproval } from "#ui/manager-approval.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { run } from "../entry/commands.ts";

const ClosedDayFlash = offeredView("ClosedDayFlash");

export function OpenDayScreen() {
  const today = createMemo(() => localDay(now()));
  const [askingManager, setAskingManager] = createSignal(false);
  const opening = createOnceAtATime();
  const openDay = (args?: object) => opening.run(() => run("openDay", args));

  function reopen(approved_by: string): void {
    setAskingManager(false);
    void openDay({ approved_by });
  }

  return (
    <main class="till-start centred">
      <div class="paper stack stack-loose">
        <h1 class="title">{agentStore.catalog?.brand}</h1>
        <Show
          when={agentStore.state?.closed_days?.includes(today())}
          fallback={
            <>
              <p>{translate("No trading day is open on this store.")}</p>
              <Button tone="primary" class="btn-xl" onPress={() => openDay()}>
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
            <Button
              tone="primary"
              class="btn-xl"
              busy={opening.busy()}
              onPress={() => openDay({ new_day: true })}
            >
              {translate("New day")}
            </Button>
            <Button disabled={opening.busy()} onPress={() => setAskingManager(true)}>
              {translate("Reopen today")}
            </Button>
          </div>
        </Show>
        <ClosedDayFlash />
      </div>
      <Show when={askingManager()}>
        <ManagerApproval
          reason={translate("Today was already closed. A manager must approve reopening it.")}
          onOk={reopen}
          onCancel={() => setAskingManager(false)}
        />
      </Show>
    </main>
  );
}
