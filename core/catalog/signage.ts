// What head office publishes for the screens that guests look at. One configuration covers every store that
// shares the catalogue, and any part of it may be missing.
import type { Schedule } from "../formats/daily-window.ts";
import type { ContentSchedule } from "../formats/scheduled-content.ts";

export interface SignageConfig extends ContentSchedule<SignageContent, SignageRelease> {
  screens?: BoardScreen[];
  walls?: VideoWall[];
  promos?: BoardPromo[];
}

export interface SignageRelease {
  id: string;
}

export interface SignageContent {
  layouts?: BoardLayout[];
  walls?: WallDesign[];
}

export interface BoardScreen {
  /** The id that a device plays, such as "board1". */
  screen: string;
  store: string;
  layout?: string;
  /** Used when the content in force has no layout of that id. */
  layout_def?: BoardLayout;
  /** By region: this screen's own text for a text region that is not locked. */
  overrides?: Record<string, string>;
}

export type BoardOrientation = "auto" | "portrait" | "landscape";
export type MediaFit = "cover" | "contain";

export interface BoardLayout {
  id: string;
  name?: string;
  /** "pickup" is the order-ready board, "promo" makes slides of promotions; any other is a menu. */
  template?: string;
  rotate_s?: number;
  regions?: BoardRegion[];
  /** None: all day. */
  dayparts?: string[];
  orientation?: BoardOrientation;
  fit?: MediaFit;
  subcat_headings?: boolean;
  pickup?: ReadyBoardSettings;
}

export interface BoardRegion {
  id: string;
  kind: "category" | "deal" | "promo" | "text" | "image" | "video" | "orders" | "tips";
  /** The id of the category, deal or promotion. */
  ref?: string;
  text?: string;
  locked?: boolean;
  src?: MediaSource;
  dwell_s?: number;
  loop?: boolean;
  sound?: boolean;
  schedule?: Schedule;
}

export interface BoardPromo {
  id: string;
  title: string;
  body?: string;
  /** Without both instants it never shows. */
  from?: number;
  to?: number;
  /** None: all. */
  dayparts?: string[];
  stores?: string[];
}

export interface MediaSource {
  /** The key under which it is cached. */
  file: string;
  url: string;
  mime: string;
  w?: number;
  h?: number;
  duration_ms?: number;
}

export interface ReadyBoardStage {
  title?: string;
  stations: string[];
}

export interface ReadyBoardSettings {
  /** How long a ready order stays on the board. */
  ready_s?: number | string;
  stages?: (Partial<ReadyBoardStage> | null)[];
  preparing_title?: string;
  ready_title?: string;
  first_name?: boolean;
  /** An order is ready as soon as one of its tickets reaches one of these stations. */
  ready_at?: string[];
  message?: string;
  chime?: boolean;
  accent?: string;
  ready_color?: string;
  background?: string;
  /** False hides the channel on tiles. */
  channel?: boolean;
  /** False hides the time waited on tiles. */
  waited?: boolean;
  avg_wait?: boolean;
}

/** Screens that hang together and play one design. */
export interface VideoWall {
  id: string;
  cols?: number;
  rows?: number;
  /** Of one screen, width over height. */
  aspect?: number;
  /** The bezels: `x` in screen widths, `y` in screen heights. */
  gap?: { x?: number; y?: number };
  /** Counted from 0. */
  cells?: { screen: string; col: number; row: number }[];
  design?: string;
}

export interface WallDesign {
  id: string;
  scenes?: VideoWallScene[];
  /** How media that span the wall fill it. */
  fit?: MediaFit;
}

export interface SceneTransition {
  kind: "cut" | "crossfade" | "wipe" | "slide" | "zoom";
  ms: number;
}

export interface VideoWallScene {
  id: string;
  kind?: "span" | "each" | "sequence" | "fly";
  /** Without a positive one the scene never plays. */
  duration_ms?: number;
  transition?: SceneTransition;
  /** "span": spread over the wall. */
  cell?: SceneCell;
  /** "each": one for each screen, in reading order. */
  cells?: (SceneCell | null)[];
  /** "sequence": one for each screen, appearing `step_ms` apart. */
  items?: (SceneCell | null)[];
  step_ms?: number;
  /** "fly": crosses the wall. */
  fly?: SceneCell;
  schedule?: Schedule;
  dayparts?: string[];
}

export interface SceneCell {
  /** "media", "price", "category", "brand" or "dim"; any other is an empty cell. */
  kind: string;
  src?: MediaSource;
  fit?: MediaFit;
  caption?: string;
  sku?: string;
  category?: string;
}
