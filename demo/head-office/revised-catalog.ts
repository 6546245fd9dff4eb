// The catalogue as head office publishes it once it has read the store's log. A subject whose part of the
// catalogue moves with the log adds a row to `revisions`.
import {
  type Catalog,
  type EventEnvelope,
  type InventorySettings,
  isRecord,
  restOfOrder,
  type StockLedger,
  sumBy,
  type TillState,
} from "#core";
import { trainingRecords } from "./training-records.ts";

interface Trade {
  log: readonly EventEnvelope[];
  state: TillState;
  stock: StockLedger;
}

/** Gets the catalogue from before the log's first event. */
type Revision = (catalog: Catalog, trade: Trade) => Catalog;

const accountBalances: Revision = (catalog, { state: { account_postings: postings = [] } }) => {
  const vv: Record<string, number> = {};
  for (const { device, seq } of postings) vv[device] = Math.max(vv[device] ?? 0, seq);
  const list = catalog.hq?.accounts?.list?.map((account) => {
    const own = postings.filter((posting) => posting.account === account.id);
    const moved = sumBy(own, ({ kind, amount }) => (kind === "charge" ? amount : -amount));
    const paid = sumBy(own, ({ kind, amount }) => (kind === "payment" ? amount : 0));
    const overdue = account.overdue && { overdue: Math.max(0, account.overdue - paid) };
    return { ...account, balance: account.balance + moved, ...(overdue || {}) };
  });
  return { ...catalog, hq: { ...catalog.hq, accounts: { list, vv } } };
};

function withInventory(catalog: Catalog, changes: InventorySettings): Catalog {
  return { ...catalog, inventory: { ...catalog.inventory, ...changes } };
}

const deliveries: Revision = (catalog, { stock }) => {
  const receipts = stock.receiptsIn(-Infinity, Infinity).map(({ data }) => data);
  const transfers = stock.transfersIn(-Infinity, Infinity).map(({ data }) => data);
  const { open_pos, incoming } = catalog.inventory ?? {};
  return withInventory(catalog, {
    open_pos: open_pos?.flatMap((order) => {
      const came = receipts.filter(({ po_id }) => po_id === order.id);
      return (
        restOfOrder(
          order,
          came.map(({ po_closed, lines }) => ({ closed: po_closed, lines })),
        ) ?? []
      );
    }),
    // A transfer is booked once, even if short: a second booking under its id would replace the first.
    incoming: incoming?.filter(({ id }) => !transfers.some(({ transfer_id }) => transfer_id === id)),
  });
};

const requestsDone: Revision = (catalog, { log }) => {
  const done = new Set(
    log.map(({ type, data }) =>
      type !== "StockCountDrafted" && isRecord(data) ? data.request_id : undefined,
    ),
  );
  const undone = <Request extends { id: string }>(list?: Request[]) =>
    list?.filter(({ id }) => !done.has(id));
  const { requests, count_asks, count_requests } = catalog.inventory ?? {};
  return withInventory(catalog, {
    requests: undone(requests),
    count_asks: undone(count_asks),
    count_requests: undone(count_requests),
  });
};

const revisions = [accountBalances, deliveries, requestsDone, trainingRecords];

export function revisedCatalog(first: Catalog, trade: Trade): Catalog {
  return revisions.reduce((catalog, revise) => revise(catalog, trade), first);
}
