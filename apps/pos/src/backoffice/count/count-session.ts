// One count, from its opening to its submit: the entries, the draft that tills share, and the two commands.
import { batch, createComputed, createEffect, createMemo, createSignal, on } from "solid-js";
import { booksAt, type DraftSummary, needsReason, type StockItem, translate, ulid } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { fewNames } from "#frame/display/few-names.ts";
import { toast } from "#ui/toasts.tsx";
import { locName, stockRowOf } from "../forms/locations.ts";
import type { BackOfficeRun } from "../forms/office-run.ts";
import { ingredientByCode } from "../forms/stock-items.ts";
import {
  type CountEntries,
  type CountEntry,
  countedQuantity,
  countLine,
  draftEntries,
  draftLines,
  type EntryLine,
  isUnreadable,
  scanChange,
  underNewCatalog,
  withChange,
  withLaterOf,
  withoutItems,
  withSheet,
} from "./count-entries.ts";
import { type CountScope, listedItems, stillToCount, usualItems } from "./count-list.ts";
import { createUnsavedCount } from "./unsaved-count.ts";

export type CountSession = ReturnType<typeof createCountSession>;

export interface CountedItem {
  item: StockItem;
  entry: CountEntry;
  counted: number;
  /** Absent at the item's first count. */
  expected?: number;
}

export const submittedElsewhere = () =>
  translate("Somebody else has submitted this count. Only what you have counted since then is still here.");

export function differenceOf({ counted, expected = counted }: CountedItem): number {
  return counted - expected;
}

function newDraftId(): string {
  return `cd_${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8).padEnd(6, "0")}`;
}

function openDrafts(): readonly DraftSummary[] {
  return agentStore.state?.stock?.drafts ?? [];
}

function sameList<T>(a: readonly T[], b: readonly T[]): boolean {
  return a.length === b.length && a.every((item, place) => item === b[place]);
}

export function createCountSession(scope: CountScope, run: BackOfficeRun) {
  const { kind, location, preset } = scope;
  const isOfThisCount = (draft: DraftSummary) =>
    draft.kind === kind &&
    (draft.location ?? "") === (location ?? "") &&
    (draft.request_id ?? "") === (preset?.id ?? "");
  const carriedOn = openDrafts().find(isOfThisCount);
  const openedAt = agentNow();
  const head = { kind, location, request_id: preset?.id, started_at: carriedOn?.started_at ?? openedAt };
  const count_id = ulid();

  function books(code: string) {
    const row = stockRowOf(code);
    return row && booksAt(requireCatalog(), row, location);
  }

  /** By item, what they said when it was counted here: what was sold since then is not missing. */
  const booksThen = new Map<string, { at: number; on_hand?: number }>();
  function noteBooks(codes: readonly string[], at: number): void {
    for (const code of codes) booksThen.set(code, { at, on_hand: books(code)?.on_hand });
  }

  const firstEntries = (): CountEntries =>
    carriedOn || !preset || preset.ask
      ? withLaterOf(new Map(), carriedOn ? draftEntries(carriedOn) : [])
      : withSheet(new Map(), preset.lines, openedAt);

  // What was left on this device, unless the draft or a submitted count has overtaken it.
  const unsaved = createUnsavedCount(scope);
  const drafted = new Map(carriedOn?.lines.map(({ code, at }) => [code, at]));
  const leftOver = unsaved.lines.filter(
    ({ code, at }) => at > Math.max(drafted.get(code) ?? 0, books(code)?.last_count?.at ?? 0),
  );
  const [restored, setRestored] = createSignal(leftOver.length > 0);
  const [entries, setEntries] = createSignal<CountEntries>(
    new Map([...firstEntries(), ...leftOver.map(({ code, ...entry }) => [code, entry] as const)]),
  );
  createEffect(on(entries, unsaved.keep, { defer: true }));
  createComputed(
    on(requireCatalog, (_, before) => before && setEntries((held) => underNewCatalog(held, before))),
  );

  const [draftId, setDraftId] = createSignal(carriedOn?.draft_id ?? newDraftId());
  const draft = createMemo(() => openDrafts().find(({ draft_id }) => draft_id === draftId()));

  /** An older line of the draft does not bring back what was taken out of the count here. */
  const uncountedAt = new Map<string, number>();
  function join(lines: readonly EntryLine[]): void {
    const news = lines.filter(({ code, at }) => at > (uncountedAt.get(code) ?? -Infinity));
    setEntries((held) => withLaterOf(held, news));
  }

  /** The items that somebody else submitted from the shared draft. */
  const [submitted, setSubmitted] = createSignal<ReadonlySet<string>>(new Set());
  function dropSubmitted(): void {
    const isHeld = (code: string, { at }: CountEntry) => at <= (books(code)?.last_count?.at ?? -Infinity);
    const dropped = [...entries()].flatMap(([code, entry]) => (isHeld(code, entry) ? code : []));
    if (dropped.length === 0) return;
    toast(submittedElsewhere(), "err");
    batch(() => {
      setSubmitted((earlier) => new Set([...earlier, ...dropped]));
      setEntries((held) => withoutItems(held, isHeld));
    });
  }

  let draftSaved = false;
  createComputed(
    on(draft, (now, before) => {
      draftSaved = now !== undefined;
      // What another till saves into the draft joins this count, or the next save here would undo it.
      if (now) join(draftEntries(now));
      else if (before && agentStore.state) {
        // It has been submitted, and a closed draft takes no more saves.
        setDraftId(newDraftId());
        if (!agentStore.state.stock?.counts.some((count) => count.count_id === count_id)) dropSubmitted();
      }
    }),
  );

  // Two people who start together share the draft that is saved first, or neither would see the other's half.
  // Not so with a count sheet: its filled-in figures would pass for later entries and undo the corrections.
  const earlierDrafts = new Set(openDrafts().map(({ draft_id }) => draft_id));
  createComputed(() => {
    if (draft() || (preset && !preset.ask)) return;
    const begun = openDrafts().find((each) => isOfThisCount(each) && !earlierDrafts.has(each.draft_id));
    if (begun) setDraftId(begun.draft_id);
  });

  const [showEvery, setShowEvery] = createSignal(false);
  const usual = createMemo(() => usualItems(scope, showEvery()), [], { equals: sameList });
  const usualCodes = createMemo(() => new Set(usual().map(({ code }) => code)));
  // Not a memo: at every typed digit, all that depends on one would be marked and checked, which is every row.
  const [extraCodes, setExtraCodes] = createSignal<string[]>([], { equals: sameList });
  createComputed(() => setExtraCodes([...entries().keys()].filter((code) => !usualCodes().has(code))));
  const items = createMemo(() => listedItems(scope, usual(), extraCodes()), [], { equals: sameList });
  /** An essential count needs its required items whoever has counted them: the agent refuses it without. */
  const missing = createMemo(() =>
    stillToCount(scope, showEvery(), items(), entries()).filter(
      ({ code }) => kind === "essential" || !submitted().has(code),
    ),
  );
  const unreadable = createMemo(() => {
    const codes = new Set([...entries()].flatMap(([code, entry]) => (isUnreadable(entry) ? code : [])));
    return codes.size > 0 ? items().filter(({ code }) => codes.has(code)) : [];
  });

  const [reasons, setReasons] = createSignal<ReadonlyMap<string, string>>(new Map());

  function countedItems(): CountedItem[] {
    return items().flatMap((item) => {
      const entry = entries().get(item.code);
      if (!entry) return [];
      const held = books(item.code);
      const then = booksThen.get(item.code);
      const expected = (then?.at === entry.at ? then.on_hand : undefined) ?? held?.on_hand;
      return {
        item,
        entry,
        counted: countedQuantity(item, entry),
        expected: held?.last_count && expected,
      };
    });
  }

  function unexplained(): StockItem[] {
    return countedItems()
      .filter((each) => needsReason(differenceOf(each)) && !reasons().has(each.item.code))
      .map(({ item }) => item);
  }

  function change(code: string, changed: Partial<CountEntry>): void {
    const at = agentNow();
    noteBooks([code], at);
    if (!setEntries((held) => withChange(held, code, changed, at)).has(code)) uncountedAt.set(code, at);
  }

  async function saveDraft(): Promise<void> {
    const args = { ...head, draft_id: draftId(), lines: draftLines(entries()) };
    if (await run("saveCountDraft", args, translate("Draft saved: carry on later from Stock and cash")))
      draftSaved = true;
  }

  async function submit(): Promise<boolean> {
    const names = unexplained().map(({ name }) => name);
    if (names.length > 0) {
      toast(translate("Give a reason for each difference: {x}", { x: fewNames(names) }), "err");
      return false;
    }
    const lines = countedItems().map(({ item, entry }) => countLine(item, entry, reasons().get(item.code)));
    const okText = translate("{x} count sent to head office{x2}", {
      x: kind === "full" ? translate("Full|count") : translate("Essential"),
      x2: location ? translate(" for {locName}", { locName: locName(location) }) : "",
    });
    const sent = await run(
      "submitCount",
      { ...head, count_id, lines, draft_id: draftSaved ? draftId() : undefined },
      okText,
    );
    if (sent) unsaved.keep(new Map());
    return sent;
  }

  return {
    ...scope,
    carriedOn,
    entries,
    items,
    missing,
    unreadable,
    showEvery,
    setShowEvery,
    countedItems,
    unexplained,
    reasons,
    restored,
    submitted,
    change,
    saveDraft,
    submit,

    scan(code: string, qty: number, pack?: string): void {
      change(code, scanChange(ingredientByCode(code), entries().get(code), qty, pack));
    },
    importSheet(lines: readonly { code: string; qty: number }[]): void {
      const at = agentNow();
      noteBooks(
        lines.map(({ code }) => code),
        at,
      );
      setEntries((held) => withSheet(held, lines, at));
    },
    explain(explained: readonly StockItem[], reason: string): void {
      setReasons((held) => new Map([...held, ...explained.map(({ code }) => [code, reason] as const)]));
    },
    /** What has been entered since the opening stays. */
    dropUnsaved(): void {
      const since = [...entries()].filter(([, { at }]) => at >= openedAt);
      batch(() => {
        setEntries(new Map([...firstEntries(), ...since]));
        const shared = draft();
        if (shared) join(draftEntries(shared));
        setRestored(false);
      });
    },
  };
}
