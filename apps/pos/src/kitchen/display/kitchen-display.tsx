// The screen of a kitchen station or of the pass: the open tickets, one column a station.
// It keeps no ticket of its own, so a reload or a lost link cannot lose one.
import { createSignal, For, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { StatusStrip } from "#frame/root/status-strip.tsx";
import { defaultTheme, useBranding } from "#frame/theme/branding.ts";
import { beep } from "#ui/audio.ts";
import { ManagerApproval } from "#ui/manager-approval.tsx";
import { withErrorToast } from "#ui/toasts.tsx";
import { onNewIds } from "../new-ids.ts";
import { BatchPrompts } from "./batch-prompts.tsx";
import { listenToBumpBar } from "./bump-bar.ts";
import { createBumps } from "./bumps.ts";
import { IdleTips } from "./idle-tips.tsx";
import { KitchenHeader } from "./kitchen-header.tsx";
import { KitchenScreenSheet } from "./kitchen-screen-sheet.tsx";
import { createKitchenView } from "./kitchen-view.ts";
import { StationColumn } from "./station-column.tsx";
import "./kitchen-display.css";

export function KitchenDisplay() {
  const view = createKitchenView();
  const bumps = createBumps(view);
  const [sheet, setSheet] = createSignal<"approval" | "settings">();
  const closeSheet = () => setSheet(undefined);

  const liveIds = () => view.columns().flatMap(({ live }) => live().map(({ ticket_id }) => ticket_id));
  const isEmpty = () => view.columns().every(({ live, upcoming }) => live().length + upcoming().length === 0);

  useBranding("kds");
  listenToBumpBar(() => withErrorToast(bumps.recall()));
  onNewIds(
    () => (agentStore.state ? liveIds() : undefined),
    () => view.settings().sound && beep(),
  );

  return (
    <div class={`screen kds kds-size-${view.settings().size}`} data-theme={defaultTheme("kds")}>
      <KitchenHeader view={view} bumps={bumps} onSettings={() => setSheet("approval")} />
      <BatchPrompts stations={view.stations()} />
      <main class="kds-board">
        <For each={view.columns()}>
          {(column) => <StationColumn column={column} view={view} bumps={bumps} />}
        </For>
      </main>
      <IdleTips empty={isEmpty()} />
      <StatusStrip />
      <Show when={sheet() === "approval"}>
        <ManagerApproval
          reason={translate("Change what this kitchen screen shows")}
          onOk={() => setSheet("settings")}
          onCancel={closeSheet}
        />
      </Show>
      <Show when={sheet() === "settings"}>
        <KitchenScreenSheet current={view.settings()} onClose={closeSheet} />
      </Show>
    </div>
  );
}
