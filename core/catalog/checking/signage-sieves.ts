// What the boards' configuration must have. Nobody can restart a television, so it plays what is left.
import type { Schedule } from "../../formats/daily-window.ts";
import type {
  BoardLayout,
  BoardPromo,
  BoardRegion,
  BoardScreen,
  MediaSource,
  ReadyBoardSettings,
  ReadyBoardStage,
  SceneCell,
  SceneTransition,
  SignageConfig,
  SignageContent,
  SignageRelease,
  VideoWall,
  VideoWallScene,
  WallDesign,
} from "../signage.ts";
import {
  binding,
  byKey,
  key,
  list,
  needed,
  number,
  onlyThese,
  record,
  type Sieve,
  text,
  textOrBlank,
  texts,
  weekdays,
} from "./sieves.ts";

/** Where an entry's place in the list counts, a spoiled one leaves a gap. */
const placed = (sieve: Sieve) => list((entry) => sieve(entry) ?? null);

/**
 * A period bounds when something shows, so an unreadable date or time must not quietly drop out:
 * without its end, the content would play on past it. Absent bounds are fine.
 */
const schedule = binding(
  record<Schedule>({
    from: binding(text),
    to: binding(text),
    days: weekdays,
    start: binding(text),
    end: binding(text),
  }),
);
const src = record<MediaSource>({ file: key, url: key, mime: textOrBlank, duration_ms: number });

/**
 * Flags such as `locked`, `loop` and `sound` have no sieve here, because a record keeps the fields
 * it does not name as they came.
 */
const region = record<BoardRegion>({
  id: textOrBlank,
  kind: key,
  ref: text,
  text,
  src,
  dwell_s: number,
  schedule,
});

/**
 * Checks both the published layouts and a screen's own `layout_def`, so a change here reaches
 * both.
 */
const layout = record<BoardLayout>({
  id: textOrBlank,
  name: text,
  rotate_s: number,
  regions: list(region),
  dayparts: onlyThese,
  pickup: record<ReadyBoardSettings>({
    stages: placed(record<Partial<ReadyBoardStage>>({ title: text, stations: texts })),
    preparing_title: text,
    ready_title: text,
    ready_at: texts,
    message: text,
    accent: text,
    ready_color: text,
    background: text,
  }),
});

/**
 * An unreadable `kind` does not cost the cell its place, since any kind outside the known ones is
 * drawn as an empty cell.
 */
const cell = record<SceneCell>({ kind: textOrBlank, src, caption: text });

/**
 * `cells` and `items` are matched to screens by position. With a spoiled second entry, three cells
 * become [first, null, third], and the third screen still shows its own. A scene without
 * `duration_ms` stays in the list but never plays.
 */
const scene = record<VideoWallScene>({
  id: textOrBlank,
  duration_ms: number,
  transition: record<SceneTransition>({ kind: key, ms: needed(number) }),
  cell,
  cells: placed(cell),
  items: placed(cell),
  step_ms: number,
  fly: cell,
  schedule,
  dayparts: onlyThese,
});

/**
 * Spread into the configuration itself and into each scheduled entry, so content that takes over
 * later has passed the same check as the content in force.
 */
const published = {
  content: record<SignageContent>({
    layouts: list(layout),
    walls: list(record<WallDesign>({ id: key, scenes: list(scene) })),
  }),
  release: record<SignageRelease>({ id: key }),
};

/**
 * A cell without a column or row is left out, as there is no telling where its screen hangs.
 */
const wall = record<VideoWall>({
  id: key,
  cols: number,
  rows: number,
  aspect: number,
  gap: record<VideoWall["gap"]>({ x: number, y: number }),
  cells: list(record({ screen: key, col: needed(number), row: needed(number) })),
});

/**
 * A scheduled entry needs its start, and an unreadable end must not turn into no end. Promotions
 * can take plain numbers for both instants: one that loses either never shows, so the failure
 * hides it instead of running it for good.
 */
export const boards = record<SignageConfig>({
  ...published,
  scheduled: list(record({ ...published, id: textOrBlank, from: needed(number), to: binding(number) })),
  screens: list(
    record<BoardScreen>({ screen: key, store: textOrBlank, layout_def: layout, overrides: byKey(text) }),
  ),
  walls: list(wall),
  promos: list(
    record<BoardPromo>({
      id: key,
      title: textOrBlank,
      body: text,
      from: number,
      to: number,
      dayparts: onlyThese,
      stores: onlyThese,
    }),
  ),
});
