// The floor plan as head office draws it. Places and sizes are grid cells, counted from 0.

export interface FloorLayout {
  tables?: FloorTable[];
  /** In the order shown. */
  areas?: FloorArea[];
  /** `staff` names the waiters who work the section. */
  sections?: { id: string; staff?: string[] }[];
  decor?: FloorFeature[];
}

export interface FloorArea {
  id: string;
  name: string;
}

interface FloorPlace {
  x?: number;
  y?: number;
  w?: number;
  h?: number;
  area?: string;
}

export interface FloorTable extends FloorPlace {
  /** Its name on screen, and the `table` of its orders. */
  id: string;
  seats?: number;
  shape?: "square" | "round" | "rect";
  section?: string;
}

/** Drawn, never pressed. */
export interface FloorFeature extends FloorPlace {
  kind: FloorFeatureKind;
}

type FloorFeatureKind = "plant" | "umbrella" | "wall" | "door" | "counter";

/** `icon` is the path of a line drawing on a 24-unit square. */
export const floorFeatures: Record<FloorFeatureKind, { name: string; w: number; h: number; icon?: string }> =
  {
    plant: {
      name: "Plant",
      w: 1,
      h: 1,
      icon: "M7 15h10l-1.5 6h-7zM12 15v-4M12 12C8 12 6 10 6 6c4 0 6 2 6 6zM12 10c0-4 2-6 6-6 0 4-2 6-6 6z",
    },
    umbrella: { name: "Umbrella", w: 1, h: 1, icon: "M3 11a9 7 0 0 1 18 0zM12 2v2M12 11v10M8 21h8" },
    wall: { name: "Wall", w: 3, h: 1 },
    door: { name: "Door", w: 1, h: 1, icon: "M6 21V3h12v18M3 21h18M14.5 11v2" },
    counter: { name: "Bar counter", w: 3, h: 1, icon: "M2 8h20v4H2zM5 12v7M19 12v7" },
  };

export function tableWidth({ w, shape }: FloorTable): number {
  return w ?? (shape === "rect" ? 2 : 1);
}

export function featureWidth({ w, kind }: FloorFeature): number {
  return w ?? floorFeatures[kind].w;
}

export function featureHeight({ h, kind }: FloorFeature): number {
  return h ?? floorFeatures[kind].h;
}

/** Of a table or a feature: its own area, else the floor's first. */
export function tableArea({ area }: FloorPlace, floor: FloorLayout | undefined): string | undefined {
  return area || floor?.areas?.[0]?.id;
}
