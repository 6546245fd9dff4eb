// The screen at the pickup point: the numbers being prepared, stage by stage, and those ready to collect.
import { Index, Show } from "solid-js";
import { type ReadyBoardSettings, translate } from "#core";
import { BoardHeader } from "./board-header.tsx";
import { boardColours, stageColour, stageTitle } from "./board-look.ts";
import { playReadyChime } from "./chime.ts";
import { createLiveFeed } from "./live-feed.ts";
import { NumberGrid } from "./number-grid.tsx";
import { HeroTile, moreTile, PreparingTile, ReadyTile } from "./tiles.tsx";
import "./order-ready-board.css";

export interface OrderReadyBoardProps {
  /**
   * Also reaches the live feed, where it shapes the stages and the ready list.
   */
  opts: ReadyBoardSettings;
  /** The accent, unless the settings have their own. */
  brand?: string;
  /** Among a menu board's slides it has no header and makes no sound. */
  slide?: boolean;
}

/**
 * One live feed supplies every column, the header's average and the fresh marks. It gets the
 * settings as a function, so a change to them is followed without mounting the board again.
 */
export function OrderReadyBoard(props: OrderReadyBoardProps) {
  const { feed, isFresh } = createLiveFeed(
    () => props.opts,
    () => {
      // Both conditions are read at the moment of the call, so a board that becomes a slide falls
      // silent from the next call on, while its tiles are still marked as fresh.
      if (props.opts.chime && !props.slide) playReadyChime();
    },
  );

  // `Index` keeps a column per position, so new entries flow into the existing section and its
  // grid rather than replacing them. The first ready entry gets the large tile and the grid takes
  // the rest: of 6 ready, one is large, 5 go to the grid, and the heading says 6. The large tile
  // is keyed on its entry, so another newest order builds a new one. `--n` hands the stylesheet
  // the number of stages.
  return (
    <div class="or-board" style={{ ...boardColours(props.opts, props.brand), "--n": feed().stages.length }}>
      <Show when={!props.slide}>
        <BoardHeader opts={props.opts} averageMs={feed().avg_wait_ms} />
      </Show>
      <div class="or-columns">
        <Index each={feed().stages}>
          {(entries, stage) => (
            <section class="or-column or-stage" style={{ "--or-column": stageColour(stage) }}>
              <ColumnHead title={stageTitle(props.opts, stage)} count={entries().length} />
              <NumberGrid
                items={entries()}
                minCols={3}
                aspect={1.05}
                tile={(entry) => (
                  <PreparingTile entry={entry} opts={props.opts} averageMs={feed().avg_wait_ms} />
                )}
                more={moreTile}
              />
            </section>
          )}
        </Index>
        <section class="or-column or-ready">
          <ColumnHead
            title={props.opts.ready_title || translate("Ready to collect")}
            count={feed().ready.length}
          />
          <Show when={feed().ready[0]} keyed>
            {(newest) => <HeroTile entry={newest} opts={props.opts} fresh={isFresh(newest.id)} />}
          </Show>
          <NumberGrid
            items={feed().ready.slice(1)}
            minCols={4}
            aspect={1.35}
            tile={(entry) => <ReadyTile entry={entry} opts={props.opts} fresh={isFresh(entry.id)} />}
            more={moreTile}
          />
        </section>
      </div>
    </div>
  );
}

/**
 * The count is that of all entries, so it can exceed the number of tiles the grid has room for.
 */
function ColumnHead(props: { title: string; count: number }) {
  return (
    <header class="spread">
      <h2 class="one-line">{props.title}</h2>
      <span class="or-count">{props.count}</span>
    </header>
  );
}
