// Head office's layout as the plan draws it: a panel for each area, and the cells that its things take.
import {
  type DerivedOrder,
  type FloorArea,
  type FloorFeature,
  type FloorLayout,
  type FloorTable,
  featureHeight,
  featureWidth,
  sumBy,
  tableArea,
  tableWidth,
} from "#core";

const usualSeats = 4;
const leastColumnPx = 76;
const panelGapPx = 32;

const defaultTables: FloorTable[] = Array.from({ length: 12 }, (_, index) => ({
  id: `T${index + 1}`,
  seats: usualSeats,
  shape: "square",
  x: (index % 4) * 2,
  y: Math.floor(index / 4) * 2,
}));

const defaultLayout: Required<FloorLayout> = { tables: defaultTables, areas: [], sections: [], decor: [] };

export function completeLayout(floor: FloorLayout | undefined): Required<FloorLayout> {
  if (!floor?.tables?.length) return defaultLayout;
  const { tables, areas = [], sections = [], decor = [] } = floor;
  return { tables, areas, sections, decor };
}

export function seatsOf(table: FloorTable): number {
  return table.seats ?? usualSeats;
}

export interface FloorPanel {
  name?: string;
  tables: FloorTable[];
  features: FloorFeature[];
  columns: number;
  rows: number;
}

/** Of the chosen area, or else of all. The grid is that of the whole room, whichever tables are filtered out. */
export function floorPanels(layout: Required<FloorLayout>, areaId?: string): FloorPanel[] {
  const { areas, tables, decor } = layout;
  if (areas.length < 2) return [panelOf(areas[0], tables, decor, 6)];
  const chosen = areas.filter(({ id }) => id === areaId);
  const shown = chosen.length > 0 ? chosen : areas;
  return shown.map((area) => {
    const isHere = (item: FloorTable | FloorFeature) => tableArea(item, layout) === area.id;
    return panelOf(area, tables.filter(isHere), decor.filter(isHere), shown.length > 1 ? 3 : 6);
  });
}

function panelOf(
  area: FloorArea | undefined,
  tables: FloorTable[],
  features: FloorFeature[],
  leastColumns: number,
): FloorPanel {
  const columns = Math.max(
    leastColumns,
    ...tables.map((table) => (table.x ?? 0) + tableWidth(table) + 1),
    ...features.map((feature) => (feature.x ?? 0) + featureWidth(feature)),
  );
  const rows = Math.max(
    1,
    ...tables.map(({ y = 0, h = 1 }) => y + h),
    ...features.map((feature) => (feature.y ?? 0) + featureHeight(feature)),
  );
  return { name: area?.name, tables, features, columns, rows };
}

export function fitSideBySide(panels: readonly FloorPanel[], width: number): boolean {
  const needed = sumBy(panels, ({ columns }) => columns * leastColumnPx) + (panels.length - 1) * panelGapPx;
  return panels.length > 1 && width >= needed;
}

/** As CSS `grid-area`. What was given no place takes the next free cell. */
export function gridArea({ x, y }: { x?: number; y?: number }, width: number, height: number): string {
  const line = (cell?: number) => (cell === undefined ? "auto" : cell + 1);
  return `${line(y)} / ${line(x)} / span ${height} / span ${width}`;
}

interface FloorUser {
  device: string;
  /** Signed in on this tab of the web till. */
  name?: string;
}

export function isOwnTable(
  { sections }: Required<FloorLayout>,
  table: FloorTable,
  order: DerivedOrder | undefined,
  { device, name }: FloorUser,
): boolean {
  if (order) return name ? order.server === name : order.opened_by_device === device;
  return (
    name !== undefined && sections.some(({ id, staff }) => id === table.section && staff?.includes(name))
  );
}
