// The tiles of the hub's home view: the tasks that the operator may do, and what head office has asked for.
import {
  type CountAsk,
  type CountRequest,
  dotted,
  expectedOrders,
  expectedTransfers,
  formatMoment,
  type HqStockRequest,
  type PermissionId,
  type StockItem,
  type StockPlan,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { tillPermission } from "../../staff/index.ts";
import { hasManyLocations, locName, stockLocationsOrMain } from "../forms/locations.ts";
import {
  batchItems,
  ingredientByCode,
  itemName,
  portionItems,
  qtyWithUnit,
  stockedItems,
} from "../forms/stock-items.ts";
import { planSummary } from "../plan/stock-plan.ts";
import { batchWord } from "../prepare/batch-words.ts";
import { icons } from "./icons.ts";
import type { BackOfficeView } from "./views.ts";

/**
 * What one tile shows, and the view that it leads to. The tiles made from head office's requests
 * carry no `icon`; those of the tasks do.
 */
export interface Tile {
  key: string;
  name: string;
  note: string;
  due?: boolean;
  icon?: string;
  view: BackOfficeView;
}

/**
 * A task before it is known whether the operator sees it. Its `key` serves three times in
 * `taskTiles`: as the tile's key, as the name of its icon and as the key of its view. A new task
 * therefore needs an entry in `icons` and in `BackOfficeView`.
 */
interface TaskRow extends Pick<Tile, "name" | "note" | "due"> {
  key: keyof typeof icons;
  /** "approve" leaves the tile shown: the agent asks for the manager. */
  permission?: PermissionId;
  /**
   * Leaves the row out whatever the permission says.
   */
  hidden?: boolean;
}

/**
 * Also read by `askTile`, which adds "…" when there are more lines than this, so the names and the
 * mark stay in step.
 */
const namedAtMost = 3;
const lowNamedAtMost = 6;

/**
 * Cuts without a sign that more follow: that is left to the caller. Five items give the first
 * three names, and an empty list gives an empty string.
 */
function firstNames(items: readonly Pick<StockItem, "name">[], atMost = namedAtMost): string {
  return items
    .slice(0, atMost)
    .map(({ name }) => name)
    .join(", ");
}

/**
 * Builds every row, in the order in which the tiles appear, and only marks those to leave out;
 * `taskTiles` drops them. A missing plan hides the last row alone.
 */
function taskRows(plan: StockPlan | null | undefined): TaskRow[] {
  // While there is no stock state, the essential count reads as due today and the full count as
  // not done yet.
  const stock = agentStore.state?.stock;
  const catalog = requireCatalog();
  // Orders and transfers share one tile, so 2 orders and 1 transfer read "3 expected". At 0 the
  // note falls back to the general wording.
  const expected = expectedOrders(catalog, stock).length + expectedTransfers(catalog, stock).length;
  const shift = homeShift();
  const [prepared, cut] = [batchItems(), portionItems()];
  // Hides the tasks that need a stocked item to work on. The cash drawer and "What's out" stay,
  // while batches, portions and the plan each go by their own list.
  const noStock = stockedItems().length === 0;
  return [
    {
      key: "count-essential",
      permission: "count",
      hidden: noStock,
      name: translate("Essential count"),
      note: stock?.essential_done_today ? translate("Done today") : translate("Due today"),
      due: !stock?.essential_done_today,
    },
    {
      key: "count-full",
      permission: "count",
      hidden: noStock,
      name: translate("Full count"),
      note: stock?.full_last_at
        ? translate("Last {toLocaleDateString}", {
            toLocaleDateString: formatMoment(stock.full_last_at, "date"),
          })
        : translate("Not done yet"),
    },
    {
      key: "receive",
      permission: "receive",
      hidden: noStock,
      name: translate("Receive stock"),
      note: expected > 0 ? translate("{x} expected", { x: expected }) : translate("Delivery or transfer"),
    },
    {
      key: "waste",
      permission: "waste",
      hidden: noStock,
      name: translate("Record wastage"),
      note: translate("Dropped, expired, burnt…"),
    },
    {
      key: "transfer",
      permission: "transfers",
      hidden: noStock,
      name: translate("Send to a store"),
      note: translate("Transfer stock out"),
    },
    {
      key: "cash",
      name: translate("Cash drawer"),
      note: shift
        ? translate("Open since {toLocaleTimeString}", {
            toLocaleTimeString: formatMoment(shift.opened_at, "time"),
          })
        : translate("Open a shift"),
      due: !shift,
    },
    {
      key: "out",
      permission: "menu_86",
      name: translate("What's out"),
      note: translate("Switch items off and on"),
    },
    {
      key: "move",
      permission: "moves",
      hidden: noStock || !hasManyLocations(),
      name: translate("Move stock"),
      note: translate("Between {length} locations", { length: stockLocationsOrMain().length }),
    },
    {
      key: "make",
      permission: "make_batch",
      hidden: prepared.length === 0,
      name: translate("Make a batch"),
      note: firstNames(prepared),
    },
    {
      key: "portion",
      permission: "portion",
      hidden: cut.length === 0,
      name: translate("Cut into portions"),
      note: firstNames(cut),
    },
    {
      key: "return",
      permission: "returns",
      hidden: noStock,
      name: translate("Return to supplier"),
      note: translate("Damaged, wrong or expired"),
    },
    {
      key: "labels",
      hidden: noStock,
      name: translate("Shelf labels"),
      note: translate("Name, code and barcode"),
    },
    { key: "plan", hidden: !plan, name: translate("Today's prep and orders"), note: planSummary(plan) },
  ];
}

/**
 * A row without a permission is open to everyone, and of the answers to a permission only "no"
 * drops the tile. These views get no preset, so the forms open with their own defaults.
 */
export function taskTiles(plan: StockPlan | null | undefined): Tile[] {
  return taskRows(plan)
    .filter(({ hidden, permission }) => !hidden && !(permission && tillPermission(permission) === "no"))
    .map(({ key, name, note, due }) => ({ key, name, note, due, icon: icons[key], view: { key } }));
}

/**
 * Turns a request into a tile whose view carries it as a preset, so the form opens filled in. The
 * word before the id in `key` keeps it apart from a count ask or a sheet that has the same id.
 */
function requestTile(request: HqStockRequest): Tile {
  const { id: request_id, note } = request;
  const key = `request ${request_id}`;
  // A function, not a value: it looks at the catalogue and the state anew at each call, so a form
  // that is already open can find out that the request was taken back or answered. Without a list
  // of answers, a request that is still listed counts as due.
  const isDue = () =>
    hqStockRequests().some(({ id }) => id === request_id) &&
    !agentStore.state?.stock?.answered?.includes(request_id);
  if (request.kind === "move") {
    const { from, to, lines } = request;
    const goods = lines
      .map(({ code, qty }) => `${itemName(code)} ${qtyWithUnit(qty, ingredientByCode(code))}`)
      .join(", ");
    return {
      key,
      name: translate("Move to {locName}", { locName: locName(to) }),
      note: dotted(translate("{x} from {locName}", { x: goods, locName: locName(from) }), note),
      view: { key: "move", preset: { from, to, lines, request_id, isDue } },
    };
  }
  // Whatever is not a move is a request to make batches, which has one item instead of lines.
  const { code, batches, location } = request;
  return {
    key,
    name: translate("Make {x}", { x: itemName(code) }),
    note: dotted(`${batches} ${batchWord(batches)}`, note),
    view: { key: "make", preset: { code, batches, location, request_id, isDue } },
  };
}

/**
 * The kind picks between the two count views, and anything but "essential" opens the full one. The
 * ask or sheet itself goes along as the preset.
 */
function countView(preset: CountAsk | CountRequest): BackOfficeView {
  return { key: preset.count_kind === "essential" ? "count-essential" : "count-full", preset };
}

/**
 * Five lines read "5 items:", three names and "…"; three lines get no mark, as all of them are
 * named.
 */
function askTile(ask: CountAsk): Tile {
  const { length } = ask.lines;
  const names = firstNames(ask.lines.map(({ code }) => ({ name: itemName(code) })));
  return {
    key: `ask ${ask.id}`,
    name: translate("Count asked for"),
    note: `${length} ${length === 1 ? translate("item") : translate("items")}: ${names}${length > namedAtMost ? "…" : ""}`,
    view: countView(ask),
  };
}

/**
 * The location and the note are both optional, and each brings its own separator: a sheet for the
 * bar reads "Count sheet: Bar", one without a location just "Count sheet".
 */
function sheetTile(sheet: CountRequest): Tile {
  return {
    key: `sheet ${sheet.id}`,
    name: translate("Count sheet{x}", { x: sheet.location ? `: ${locName(sheet.location)}` : "" }),
    note: translate("From head office · {length} items · check and submit{x}", {
      length: sheet.lines.length,
      x: sheet.note ? ` · ${sheet.note}` : "",
    }),
    view: countView(sheet),
  };
}

/**
 * Reads the catalogue at each call, which `isDue` in `requestTile` relies on. A catalogue without
 * an inventory or requests gives an empty list.
 */
export function hqStockRequests(): readonly HqStockRequest[] {
  return requireCatalog().inventory?.requests ?? [];
}

/**
 * Requests to move or make, then counts that are asked for, then count sheets. Each stays until head office takes it
 * back: only a part of it may have been done.
 */
export function headOfficeTiles(): Tile[] {
  const { count_asks = [], count_requests = [] } = requireCatalog().inventory ?? {};
  const tiles = [
    ...hqStockRequests().map(requestTile),
    ...count_asks.map(askTile),
    ...count_requests.map(sheetTile),
  ];
  // Marked here, once for the three kinds, so that none of their builders has to set `due`.
  return tiles.map((tile) => ({ ...tile, due: true }));
}

/**
 * The number comes from the state's own `low`, the names from the rows flagged as low. With 8 low
 * items the sentence says 8 but names the first six. Nothing low, or no state yet, gives undefined
 * instead of a sentence about 0 items.
 */
export function lowStockNote(): string | undefined {
  const { low = 0, rows = [] } = agentStore.state?.stock ?? {};
  if (low <= 0) return undefined;
  return translate("{low} {x} running low: {join}.", {
    low,
    x: low === 1 ? translate("item is") : translate("items are"),
    join: firstNames(
      rows.filter((row) => row.low),
      lowNamedAtMost,
    ),
  });
}
