// A form says "this is all". An attempt whose answer was lost may be booked all the same, so the next one goes
// under the same record id, and takes back whatever has left the form since.
import { createSignal } from "solid-js";
import {
  type AgentCommandName,
  type ArgsOf,
  isRecord,
  ownEntry,
  type UnknownRecord,
  ulid,
  type WithdrawnItem,
} from "#core";

/** The commands that record what a form shows, and the argument that holds their record's id. */
const recordIds: Partial<Record<string, string>> = {
  receiveStock: "receipt_id",
  returnStock: "return_id",
  recordWaste: "waste_id",
  transferStock: "transfer_id",
  moveStock: "move_id",
  makeBatch: "batch_id",
  portionStock: "portion_id",
  cashMove: "move_id",
} satisfies Partial<Record<AgentCommandName, string>>;

/** Whether the agent books it once, however often it is sent: each form gives it an id of its own. */
export function isBookedOnce(name: AgentCommandName): boolean {
  return ownEntry(recordIds, name) !== undefined || name === "submitCount";
}

interface LostAttempt {
  record: unknown;
  items: WithdrawnItem[];
  content: string;
}

const keyOf = (item: WithdrawnItem) => JSON.stringify("code" in item ? item.code : [item.sku, item.size]);

/** Those that the command will record: it drops a line without any quantity. */
function itemsOf(args: object): WithdrawnItem[] {
  const lines = isRecord(args) && Array.isArray(args.lines) ? args.lines.filter(isRecord) : [];
  return lines
    .filter(({ qty, packs, rejected, invoiced }) =>
      [qty, packs, rejected, invoiced].some((n) => Number(n) > 0),
    )
    .flatMap(({ code, sku, size }): WithdrawnItem[] => {
      if (typeof code === "string") return [{ code }];
      if (typeof sku !== "string") return [];
      return [typeof size === "string" ? { sku, size } : { sku }];
    });
}

/** The record's id, and what the form holds, in whatever order it was entered. */
function partsOf(name: AgentCommandName, args: object): { id?: unknown; content: string } {
  const idName = ownEntry(recordIds, name) ?? "";
  // A form that is entered again may know of its own lost record by then.
  const { [idName]: id, withdrawn: _, earlier: __, lines, ...fields }: UnknownRecord = { ...args };
  const each = (Array.isArray(lines) ? lines : []).map((line) => JSON.stringify(line));
  // Two transfers may bring the same, and are two all the same.
  return { id, content: JSON.stringify([name, fields.direction === "in" && id, fields, each.sort()]) };
}

/** The records that were never confirmed, also after their form was closed: their ids, by what they hold. */
export interface UnconfirmedRecords {
  get(content: string): string | undefined;
  set(content: string, record: string): void;
  delete(content: string): void;
}

export function createRecordAttempts(unconfirmed: UnconfirmedRecords = new Map()) {
  let ownId = ulid();
  const [lost, setLost] = createSignal<readonly LostAttempt[]>([]);
  /**
   * Whoever closed a form without an answer and enters the same again means the same record. This form's own id
   * stands for that one from then on.
   */
  const resumed = new Map<unknown, string>();
  const recordOf = (id: unknown) => resumed.get(id) ?? id;

  /**
   * What is to be sent. It counts as unconfirmed from here on: the page may be gone before the answer.
   * A form that shares its record with others, as a transfer's do, gives the id itself.
   */
  function withRecord<N extends AgentCommandName>(name: N, args: ArgsOf<N>): ArgsOf<N> {
    const idName = ownEntry(recordIds, name);
    if (!idName) return args;
    const { id = ownId, content } = partsOf(name, args);
    const earlier = unconfirmed.get(content);
    if (earlier && !isUnanswered(id)) {
      resumed.set(id, earlier);
      unconfirmed.delete(content);
    }
    const record = recordOf(id);

    const kept = new Set(itemsOf(args).map(keyOf));
    const gone = new Map(
      lost()
        .filter((attempt) => attempt.record === record)
        .flatMap(({ items }) => items.map((item) => [keyOf(item), item] as const)),
    );
    const withdrawn = [...gone].flatMap(([key, item]) => (kept.has(key) ? [] : item));
    const sent = { ...args, [idName]: record, ...(withdrawn.length > 0 && { withdrawn }) };
    if (typeof record === "string") unconfirmed.set(partsOf(name, sent).content, record);
    return sent;
  }

  function isUnanswered(id?: unknown): boolean {
    return lost().some(({ record }) => id === undefined || record === recordOf(id));
  }

  return {
    withRecord,
    unanswered: (record?: string) => isUnanswered(record),
    /** It was taken for one that another form had sent. Only the person knows whether it was a second one. */
    isResumed: <N extends AgentCommandName>(name: N, sent: ArgsOf<N>): boolean =>
      [...resumed.values()].some((record) => record === partsOf(name, sent).id),
    lose<N extends AgentCommandName>(name: N, args: ArgsOf<N>): void {
      if (!isBookedOnce(name)) return;
      const { id: record, content } = partsOf(name, args);
      setLost((all) => [...all, { record, items: itemsOf(args), content }]);
    },
    /** It booked nothing. An earlier attempt at the same may have. */
    refuse<N extends AgentCommandName>(name: N, args: ArgsOf<N>): void {
      const { content } = partsOf(name, args);
      if (!lost().some((attempt) => attempt.content === content)) unconfirmed.delete(content);
    },
    /** It says nothing of another record that was lost beside it: of an earlier pay-in, say. */
    settle<N extends AgentCommandName>(name: N, args: ArgsOf<N>): void {
      const { id: record, content } = partsOf(name, args);
      unconfirmed.delete(content);
      for (const attempt of lost()) if (attempt.record === record) unconfirmed.delete(attempt.content);
      setLost((all) => all.filter((attempt) => attempt.record !== record));
      if (record === recordOf(ownId)) ownId = ulid();
    },
  };
}
