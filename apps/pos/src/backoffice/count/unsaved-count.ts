// A count's entries are kept on the device until they are submitted, so that a stray Escape, an idle
// sign-out or a reload does not cost an hour in the cold room. Only a saved draft reaches other tills.
import { onCleanup } from "solid-js";
import { hourMs, isFiniteNumber, isRecord, ownEntry } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { practising, realAgent } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { listenToWindow } from "#ui/listen.ts";
import { createTimer } from "#ui/timer.ts";
import { ingredientByCode } from "../forms/stock-items.ts";
import { type CountEntries, type EntryLine, inPacksOfNow, packSize } from "./count-entries.ts";
import type { CountScope } from "./count-list.ts";

const storageKey = "korvu.count.unsaved";
/** Older entries are dropped: they say little about what is on the shelves now. */
const keptMs = 12 * hourMs;

const writeAfterMs = 1000;

/** By store too: a tablet that moves to another branch must not show what lies on the shelves of the last one. */
const keyOf = ({ kind, location = "", preset }: CountScope) =>
  [realAgent.status?.store, kind, location, preset?.id].join("|");

/** A blank field is not stored. One that could not be read is stored as null, and comes back marked. */
function numberOf(stored: unknown): number | undefined {
  if (stored === undefined) return undefined;
  return isFiniteNumber(stored) ? stored : Number.NaN;
}

function recentLines(stored: unknown): EntryLine[] {
  return (Array.isArray(stored) ? stored : [])
    .filter(isRecord)
    .flatMap(({ code, packs, loose, at, readings, pack_qty }) => {
      if (typeof code !== "string" || !isFiniteNumber(at) || agentNow() - at > keptMs) return [];
      const weighed = Array.isArray(readings) ? readings.map(numberOf) : undefined;
      const entry = { code, packs: numberOf(packs), loose: numberOf(loose), at, readings: weighed };
      return inPacksOfNow(code, entry, numberOf(pack_qty));
    });
}

function storedCounts(): Record<string, EntryLine[]> {
  const stored = keptStorage.readJson(storageKey);
  const counts = Object.entries(isRecord(stored) ? stored : {}).map(
    ([key, lines]) => [key, recentLines(lines)] as const,
  );
  return Object.fromEntries(counts.filter(([, lines]) => lines.length > 0));
}

interface UnsavedCount {
  /** What was kept when the count was opened. */
  lines: EntryLine[];
  keep(entries: CountEntries): void;
}

/** What a trainee enters is not kept, and a trainee is shown nothing of a real count. */
export function createUnsavedCount(scope: CountScope): UnsavedCount {
  if (practising()) return { lines: [], keep() {} };
  const key = keyOf(scope);
  const pause = createTimer();
  let unwritten: CountEntries | undefined;

  function write(): void {
    if (!unwritten) return;
    const lines = [...unwritten].map(([code, { readings, ...entry }]) => ({
      code,
      ...entry,
      pack_qty: packSize(entry, ingredientByCode(code)),
      readings: readings?.filter((grams) => grams !== undefined),
    }));
    keptStorage.writeJson(storageKey, { ...storedCounts(), [key]: lines });
    unwritten = undefined;
  }
  listenToWindow("pagehide", write);
  onCleanup(write);

  return {
    lines: ownEntry(storedCounts(), key) ?? [],
    keep(entries) {
      unwritten = entries;
      // Writing a long count at every digit would slow the typing.
      pause.after(writeAfterMs, write);
    },
  };
}
