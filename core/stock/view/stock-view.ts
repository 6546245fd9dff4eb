// The stock as screens and commands see it. Quantities are in each item's own unit, values in cents.
import type { Pack, StockLocation } from "../../catalog/inventory.ts";
import type { Payload } from "../../events/payloads.ts";
import type { CountKind } from "../../events/vocabulary.ts";
import type { Arrival } from "../movements/arrivals.ts";
import type { ForgottenRecord } from "../reasons.ts";

export interface LastCount {
  at: number;
  qty: number;
}

export interface StockLocationRow {
  location: string;
  on_hand: number;
  par?: number;
  last_count?: LastCount;
  below_par: boolean;
}

export interface StockRow {
  code: string;
  name: string;
  unit: string;
  area?: string;
  on_hand: number;
  avg_cost: number | null;
  value: number | null;
  last_count?: LastCount;
  par?: number;
  reorder_at?: number;
  low: boolean;
  essential: boolean;
  locked: boolean;
  packs?: Pack[];
  locs?: StockLocationRow[];
  prepared?: { yield: number; location?: string };
}

export interface CountSummary {
  count_id: string;
  kind: CountKind;
  at: number;
  by: string;
  lines: number;
  variance_value: number;
  approved_by?: string;
  location?: string;
  /** How often the draft that this count closed was saved. */
  drafts?: number;
  /** The items whose difference was explained by a record that nobody had made. */
  forgotten?: Partial<Record<ForgottenRecord, string[]>>;
}

export interface DraftSummary {
  draft_id: string;
  kind: CountKind;
  by: string;
  device: string;
  at: number;
  started_at: number;
  saves: number;
  lines: Payload<"StockCountDrafted">["lines"];
  location?: string;
  request_id?: string;
}

export type ParPrompt = {
  code: string;
  name: string;
  unit: string;
  location: string;
  location_name: string;
  on_hand: number;
  par: number;
  short: number;
  id: string;
  text: string;
} & ({ kind: "move"; from: string; from_name: string; qty: number } | { kind: "make"; batches: number });

export interface ShownArrival extends Omit<Arrival, "steps"> {
  /** What of it the catalogue does not know yet. Below 0 where a correction took back what it does know. */
  uncounted: { code: string; qty: number }[];
}

export interface StockView {
  drafts?: DraftSummary[];
  rows: StockRow[];
  counts: CountSummary[];
  essential_done_today: boolean;
  full_last_at: number | null;
  low: number;
  locations?: StockLocation[];
  prompts?: ParPrompt[];
  invoices?: string[];
  /** What came in last, and all that came of the orders and transfers that the catalogue lists. */
  arrivals?: ShownArrival[];
  /** Head office's requests to move or make that somebody has acted on: what was asked for, or a part of it. */
  answered?: string[];
}
