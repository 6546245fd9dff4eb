// The page as head office's viewer sees it, and what the viewer does to it. Frames flow several times
// a second, hence the short names. `i` is always a node's id; 0 is the page itself.

export interface MirrorElement {
  i: number;
  /** Local name. */
  n: string;
  /** In the SVG namespace. */
  s?: 1;
  /** Attributes. */
  a?: Record<string, string>;
  /** Children. */
  c?: MirrorNode[];
  /** A field's value. */
  v?: string;
  /** Ticked. */
  k?: boolean;
}

interface MirrorText {
  i: number;
  x: string;
}

export type MirrorNode = MirrorElement | MirrorText;

/** In a frame they stand in this order. */
export type MirrorChange =
  | { o: "size"; w: number; h: number }
  | { o: "css"; css: string }
  /** The whole new list; a child that the viewer knows stands as its id. */
  | { o: "kids"; i: number; c: (number | MirrorNode)[] }
  /** Null removes the attribute. */
  | { o: "attr"; i: number; a: Record<string, string | null> }
  | { o: "text"; i: number; x: string }
  | { o: "val"; i: number; v: string; k?: boolean }
  | { o: "scroll"; i: number; x: number; y: number };

export type MirrorFrame =
  | {
      f: "full";
      w: number;
      h: number;
      css: string;
      root: MirrorElement;
      scroll?: [i: number, x: number, y: number][];
    }
  | { f: "delta"; ch: MirrorChange[] };

export type RemoteInput =
  /** `fx` and `fy` are fractions of the element's box; `hold` is in milliseconds. */
  | { k: "tap"; i: number; fx: number; fy: number; hold?: number }
  | { k: "key"; key: string }
  | { k: "wheel"; i: number; dx: number; dy: number };
