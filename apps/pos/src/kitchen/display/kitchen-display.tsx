// The screen of a kitchen station or of the pass: the open tickets, one column a station.
// It keeps no ticket of its own, so a reload or a lost link cannot lose one.
import { createMemo, createSignal, For, onMount, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { StatusStrip } from "#frame/status-strip/status-strip.tsx";
import { defaultTheme, useBranding } from "#frame/theme/branding.ts";
import { beep } from "#ui/audio.ts";
import { startFetchingAhead } from "#ui/lazy.tsx";
import { onNewIds } from "#ui/new-ids.ts";
import { BatchPrompts } from "./batch-prompts.tsx";
import { listenToBumpBar } from "./bump-bar.ts";
import { createBumps } from "./bumps.ts";
import { EdgeBar } from "./edge-bar.tsx";
import { IdleTips } from "./idle-tips.tsx";
import { KitchenHeader } from "./kitchen-header.tsx";
import { KitchenScreenSheet } from "./kitchen-screen-sheet.tsx";
import { createKitchenView } from "./kitchen-view.ts";
import { markTicketsBeside, scrollColumns } from "./out-of-sight.ts";
import { mayChangeSettings } from "./own-settings.ts";
import { StationColumn } from "./station-column.tsx";
import "./kitchen-display.css";

/**
 * One view and one set of bumps are created here and handed on, so that the header, the columns
 * and the bump bar all act on the same state.
 */
export function KitchenDisplay() {
  const view = createKitchenView();
  const bumps = createBumps(view);
  // Filled in by the `ref` below while the elements are created, so it may be read only after
  // that, as `onMount` and the presses on the edge bars do.
  let board!: HTMLElement;
  const [settingsOpen, setSettingsOpen] = createSignal(false);

  async function openSettings(): Promise<void> {
    const reason = translate("Change what this kitchen screen shows");
    if (await askManager(reason, { allowed: mayChangeSettings })) setSettingsOpen(true);
  }

  // Upcoming tickets are left out, so a ticket that is only greyed is not yet among the ids that
  // can set off the sound.
  const liveIds = () => view.columns().flatMap(({ live }) => live().map(({ ticket_id }) => ticket_id));
  // One entry a column, in the order of the columns, because `markTicketsBeside` looks up each
  // child of the board by its place. Upcoming tickets count as well: with none live and two
  // upcoming, 0 + 2 > 0 gives true, and the training tips stay away.
  const occupied = createMemo<boolean[]>((before) =>
    keepUnchanged(
      before,
      view.columns().map(({ live, upcoming }) => live().length + upcoming().length > 0),
    ),
  );

  onMount(() => markTicketsBeside(board, occupied));
  useBranding("kds");
  startFetchingAhead("kds");
  listenToBumpBar(bumps.recall);
  // Until the agent's state is there the ids are undefined, not an empty list, which would say
  // that the kitchen has no tickets. The sound setting is read within the callback, so a change
  // holds from the next call on.
  onNewIds(
    () => (agentStore.state ? liveIds() : undefined),
    () => view.settings().sound && beep(),
  );

  return (
    <div class={`screen kds kds-size-${view.settings().size}`} data-theme={defaultTheme("kds")}>
      <KitchenHeader view={view} bumps={bumps} onSettings={openSettings} />
      <BatchPrompts stations={view.stations()} inOneRow={occupied().includes(true)} />
      <main class="kds-board" ref={board}>
        <For each={view.columns()}>
          {(column) => <StationColumn column={column} view={view} bumps={bumps} />}
        </For>
      </main>
      <EdgeBar edge="left" onPress={() => scrollColumns(board, -1)} />
      <EdgeBar edge="right" onPress={() => scrollColumns(board, 1)} />
      <IdleTips empty={!occupied().includes(true)} />
      <StatusStrip />
      <Show when={settingsOpen()}>
        <KitchenScreenSheet current={view.settings()} onClose={() => setSettingsOpen(false)} />
      </Show>
    </div>
  );
}
