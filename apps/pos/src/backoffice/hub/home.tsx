// The hub's home view: what can be done, and under it what is waiting.
import { createMemo, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import { type StockPlan, translate } from "#core";
import { DeskSheet } from "#ui/desk-sheet.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { Task, Tasks } from "#ui/task.tsx";
import { WarningNote } from "#ui/warning-note.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { ParPromptList } from "../prepare/par-prompt-list.tsx";
import { activeParPrompts, batchPreset, movePreset } from "../prepare/par-prompts.ts";
import styles from "./home.module.css";
import { headOfficeTiles, hqStockRequests, lowStockNote, type Tile, taskTiles } from "./tiles.ts";
import type { BackOfficeView } from "./views.ts";

export interface HomeProps {
  /**
   * Without a plan the tiles are still drawn: taskTiles takes the missing value as it is.
   */
  plan: StockPlan | null | undefined;
  /** It comes up over the till, and not in the place of another view. */
  rises: boolean;
  /**
   * Home never changes the view itself. It hands a view, with a preset where there is one, to the
   * hub.
   */
  open: (view: BackOfficeView) => void;
  onClose: () => void;
}

/**
 * Gathers head office's tiles, the par prompts and the low-stock note as memos, and draws the
 * waiting area only if one of them has something to say. Every press ends in props.open, with the
 * prompts first turned into presets for the batch or move form.
 */
export function Home(props: HomeProps) {
  // These tiles can be there without any stock request, so the heading "From head office" depends
  // on hqStockRequests and not on this list.
  const asked = createMemo(headOfficeTiles);
  // Solid hands a memo's function its previous value. The wrapper keeps that from reaching
  // activeParPrompts as an argument.
  const prompts = createMemo(() => activeParPrompts());
  const low = createMemo(lowStockNote);
  // Either one opens the section, but its heading belongs to the prompts: a low-stock note alone
  // stands without "Below par".
  const runsShort = () => prompts().length > 0 || low() !== undefined;

  // Shared by the tasks and head office's list. Each tile is an accessor, so a changed note or due
  // mark updates in place, and a press opens the view the tile has at that moment.
  const Tiles = (list: { each: readonly Tile[] }) => (
    <Keyed each={list.each}>
      {(tile) => (
        <Task
          kind="rapid"
          name={tile().name}
          note={tile().note}
          due={tile().due}
          icon={tile().icon}
          onPress={() => props.open(tile().view)}
        />
      )}
    </Keyed>
  );

  // The sheet's component depends on how home was reached: DeskSheet when the hub opens over the
  // till, ViewSheet when it replaces another view. The content is the same in both.
  return (
    <Dynamic
      component={props.rises ? DeskSheet : ViewSheet}
      title={translate("Stock and cash")}
      onClose={props.onClose}
      holdsWork={false}
      bodyClass={styles.home}
    >
      <Tasks>
        <Tiles each={taskTiles(props.plan)} />
      </Tasks>
      <Show when={asked().length > 0 || runsShort()}>
        <div class={styles.waiting}>
          <Show when={asked().length > 0}>
            <section>
              <Show when={hqStockRequests().length > 0}>
                <h3>{translate("From head office")}</h3>
              </Show>
              <Tiles each={asked()} />
            </section>
          </Show>
          <Show when={runsShort()}>
            <section>
              <Show when={prompts().length > 0}>
                <h3>{translate("Below par")}</h3>
                <ParPromptList
                  prompts={prompts()}
                  onMake={(prompt) => props.open({ key: "make", preset: batchPreset(prompt) })}
                  onMove={(prompt) => props.open({ key: "move", preset: movePreset(prompt) })}
                />
              </Show>
              <Show when={low()}>
                <WarningNote>{low()}</WarningNote>
              </Show>
            </section>
          </Show>
        </div>
      </Show>
    </Dynamic>
  );
}
