// Stock counts: saved as drafts while they are under way, and submitted when they are done.
import { cutArg, numericArg, roundedArg, textArg, typedArg } from "../../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../../commands/context.ts";
import { maxListLength } from "../../events/field-kinds.ts";
import type { CountKind } from "../../events/vocabulary.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import type { CountDraftLine, CountLine } from "../payloads.ts";
import { nonNegativeNumber, StockError } from "../stock-error.ts";
import { stockEvent } from "../stock-event.ts";
import { checkDifferences, requireEachOnce, requireEssentials } from "./count-checks.ts";
import { scaleReadings, weighedCount } from "./line-quantities.ts";
import {
  ifGiven,
  itemArg,
  linesArg,
  locationArg,
  quantity,
  recordedBy,
  recordId,
  requireLines,
} from "./stock-arguments.ts";

const maxReasonLength = 200;

/**
 * Anything but "full", a missing kind included, counts as essential, so a form that leaves the
 * kind out still meets the demand for the essential items.
 */
function kindOf({ kind }: CommandArgs): CountKind {
  return kind === "full" ? "full" : "essential";
}

/** Never later than now: a count from a screen whose clock runs ahead would hide the sales until then. */
function pastInstant({ context }: CommandEnv, args: CommandArgs, name: string): number {
  const instant = numericArg(args, name);
  // A missing or unreadable instant becomes the present one: a `started_at` of "soon" is recorded
  // as now.
  return isFiniteNumber(instant) ? Math.min(instant, context.now) : context.now;
}

function countLine(env: CommandEnv, line: CommandArgs, countLocation: string | undefined): CountLine {
  // The line's own location wins over the count's, so one sheet can cover several places.
  const location = locationArg(env.catalog, line) ?? countLocation;
  const item = itemArg(env.catalog, line);
  // Undefined without scale readings, and only then does the typed `qty` have to be valid.
  const weighed = weighedCount(item, line);
  return omitAbsent({
    code: item.code,
    qty: weighed?.qty ?? quantity(line.qty, "Counted quantity"),
    at: pastInstant(env, line, "at"),
    area: cutArg(line, "area"),
    location,
    reason: typedArg(line, "reason", maxReasonLength),
    weigh: weighed?.weigh,
  });
}

/** Each line stands by itself, so a count too long for one event becomes several. A repeat gets the same ids. */
function inParts(countId: string, lines: readonly CountLine[]) {
  // With 500 lines to an event, 1001 lines under the id c1 become c1, c1-2 and c1-3, holding 500,
  // 500 and 1. The parts depend on the order of the lines, so a repeat must keep that order for
  // each part to match its earlier self.
  return Array.from({ length: Math.ceil(lines.length / maxListLength) }, (_, part) => ({
    count_id: part === 0 ? countId : `${countId}-${part + 1}`,
    lines: lines.slice(part * maxListLength, (part + 1) * maxListLength),
  }));
}

const submitCount: Command = (env, args) => {
  const kind = kindOf(args);
  const location = locationArg(env.catalog, args);
  const lines = linesArg(args).map((line) => countLine(env, line, location));
  // An empty list would give no parts below, and so neither an event nor a message.
  if (lines.length === 0) throw new StockError("Count at least one item");
  // The checks from here on see the whole list before it is cut into parts, so an item repeated in
  // two parts is caught and one approver covers them all.
  requireEachOnce(env.catalog, lines);
  const request_id = textArg(args, "request_id");
  // When head office asks for a count, its own list says what is wanted.
  if (kind === "essential" && !location && !request_id) requireEssentials(env.catalog, lines);
  const approved_by = checkDifferences(env, args, lines);

  // The id is read once for all parts; a new one for each would leave them unrelated.
  return inParts(recordId(env, args, "count_id"), lines).map((part) =>
    stockEvent("StockCounted", {
      ...part,
      kind,
      started_at: pastInstant(env, args, "started_at"),
      by: recordedBy(env, args),
      approved_by,
      note: cutArg(args, "note"),
      location,
      request_id,
      draft_id: textArg(args, "draft_id"),
    }),
  );
};

/**
 * Keeps packs and loose amounts apart as entered and works out no total. Repeats, missing
 * essentials and differences are left for `submitCount` to refuse.
 */
function draftLine(env: CommandEnv, line: CommandArgs): CountDraftLine {
  const item = itemArg(env.catalog, line);
  const readings = scaleReadings(item, line);
  return omitAbsent({
    code: item.code,
    packs: Math.max(0, roundedArg(line, "packs") ?? 0),
    loose: quantity(numericArg(line, "loose") ?? 0, "Counted quantity"),
    at: pastInstant(env, line, "at"),
    readings,
    pack_qty: ifGiven(nonNegativeNumber, line.pack_qty, "Pack size"),
  });
}

/**
 * A draft is one event and is not cut up, so a list above the length limit is refused.
 */
const saveCountDraft: Command = (env, args) => {
  const lines = linesArg(args).map((line) => draftLine(env, line));
  return [
    stockEvent("StockCountDrafted", {
      draft_id: recordId(env, args, "draft_id"),
      kind: kindOf(args),
      lines: requireLines(lines, "Count at least one item before saving a draft"),
      started_at: pastInstant(env, args, "started_at"),
      by: recordedBy(env, args),
      location: locationArg(env.catalog, args),
      request_id: textArg(args, "request_id"),
    }),
  ];
};

export const countCommands = { submitCount, saveCountDraft };
