// A form says "this is all". An attempt whose answer was lost may be booked all the same, so the next one goes
// under the same record id, and takes back whatever has left the form since.
import { createSignal } from "solid-js";
import { type AgentCommandName, type ArgsOf, isRecord, ownEntry, ulid, type WithdrawnItem } from "#core";

/** The commands that record what a form shows, and the argument that holds their record's id. */
const recordIds: Partial<Record<string, string>> = {
  receiveStock: "receipt_id",
  returnStock: "return_id",
  recordWaste: "waste_id",
  transferStock: "transfer_id",
  moveStock: "move_id",
  makeBatch: "batch_id",
  portionStock: "portion_id",
} satisfies Partial<Record<AgentCommandName, string>>;

interface LostAttempt {
  record: unknown;
  items: WithdrawnItem[];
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

export function createRecordAttempts() {
  let ownId = ulid();
  const [lost, setLost] = createSignal<readonly LostAttempt[]>([]);

  /** A form that shares its record with others, as a transfer's do, gives the id itself. */
  function withRecord<N extends AgentCommandName>(name: N, args: ArgsOf<N>): ArgsOf<N> {
    const idName = ownEntry(recordIds, name);
    if (!idName) return args;
    const named = { [idName]: ownId, ...args };
    const kept = new Set(itemsOf(args).map(keyOf));
    const gone = new Map(
      lost()
        .filter(({ record }) => record === ownEntry<unknown>(named, idName))
        .flatMap(({ items }) => items.map((item) => [keyOf(item), item] as const)),
    );
    const withdrawn = [...gone].flatMap(([key, item]) => (kept.has(key) ? [] : item));
    return withdrawn.length > 0 ? { ...named, withdrawn } : named;
  }

  return {
    withRecord,
    unanswered: (record?: string) => lost().some((each) => record === undefined || each.record === record),
    lose<N extends AgentCommandName>(name: N, args: ArgsOf<N>): void {
      const idName = ownEntry(recordIds, name);
      if (!idName) return;
      setLost((all) => [...all, { record: ownEntry<unknown>({ ...args }, idName), items: itemsOf(args) }]);
    },
    settle(): void {
      ownId = ulid();
      setLost([]);
    },
  };
}
