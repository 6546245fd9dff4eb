// The catalogue as head office publishes it once it has read the store's log. A subject whose part of the
// catalogue moves with the log adds a row to `revisions`.
import {
  type Catalog,
  type CountAsk,
  type CountRequest,
  type EventEnvelope,
  type HqStockRequest,
  type InventorySettings,
  isEventOf,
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

/**
 * A balance of 500 with a charge of 120 and a payment of 200 becomes 500 + 120 - 200 = 420.
 */
const accountBalances: Revision = (catalog, { state: { account_postings: postings = [] } }) => {
  // The highest `seq` of each device among the postings, over all accounts: it tells up to where
  // the balances below include that device's postings.
  const vv: Record<string, number> = {};
  for (const { device, seq } of postings) vv[device] = Math.max(vv[device] ?? 0, seq);
  const list = catalog.hq?.accounts?.list?.map((account) => {
    const own = postings.filter((posting) => posting.account === account.id);
    const moved = sumBy(own, ({ kind, amount }) => (kind === "charge" ? amount : -amount));
    const paid = sumBy(own, ({ kind, amount }) => (kind === "payment" ? amount : 0));
    // Payments alone lower the overdue part, and not below zero: 150 overdue with 200 paid gives
    // 0. An account with nothing overdue passes through without the field being touched.
    const overdue = account.overdue && { overdue: Math.max(0, account.overdue - paid) };
    return { ...account, balance: account.balance + moved, ...(overdue || {}) };
  });
  return { ...catalog, hq: { ...catalog.hq, accounts: { list, vv } } };
};

function withInventory(catalog: Catalog, changes: InventorySettings): Catalog {
  return { ...catalog, inventory: { ...catalog.inventory, ...changes } };
}

/**
 * Both ranges are unbounded because the work starts from the first catalogue each time, so every
 * receipt and transfer has to be counted again.
 */
const deliveries: Revision = (catalog, { stock }) => {
  const receipts = stock.receiptsIn(-Infinity, Infinity).map(({ data }) => data);
  const transfers = stock.transfersIn(-Infinity, Infinity).map(({ data }) => data);
  const { open_pos, incoming } = catalog.inventory ?? {};
  return withInventory(catalog, {
    open_pos: open_pos?.flatMap((order) => {
      // One order may come in several receipts, so all of them are handed over together. When
      // nothing is left to come, the empty list makes `flatMap` drop the order.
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

/** One that was done in part stands. */
const requestsDone: Revision = (catalog, { log }) => {
  const moves = log.flatMap((event) => (isEventOf(event, ["StockMoved"]) ? event.data : []));
  const batches = log.flatMap((event) => (isEventOf(event, ["BatchMade"]) ? event.data : []));
  const counts = log.flatMap((event) => (isEventOf(event, ["StockCounted"]) ? event.data : []));

  // Work for one request may be spread over several events, which are added up. Of 10 batches
  // asked, 4 and 5 made leave it open, since 9 < 10.
  function isOpen(request: HqStockRequest): boolean {
    const isFor = ({ request_id }: { request_id?: string }) => request_id === request.id;
    if (request.kind === "make") {
      return sumBy(batches.filter(isFor), (made) => made.batches) < request.batches;
    }
    const moved = moves.filter(isFor).flatMap(({ lines }) => lines);
    // Each line must be met by its own code. With 10 of A and 5 of B asked, moving 12 of A and 3
    // of B leaves the request open: the surplus of A does not help B.
    return request.lines.some(
      ({ code, qty }) => sumBy(moved, (line) => (line.code === code ? line.qty : 0)) < qty,
    );
  }
  // Only the codes matter, not the amounts, so an item counted as zero is counted. Several counts
  // under one id complete each other.
  function isUncounted({ id, lines }: CountAsk | CountRequest): boolean {
    const counted = counts.flatMap((count) => (count.request_id === id ? count.lines : []));
    return lines.some(({ code }) => !counted.some((line) => line.code === code));
  }

  const { requests, count_asks, count_requests } = catalog.inventory ?? {};
  return withInventory(catalog, {
    requests: requests?.filter(isOpen),
    count_asks: count_asks?.filter(isUncounted),
    count_requests: count_requests?.filter(isUncounted),
  });
};

/**
 * Each row gets the catalogue as the row before it left it.
 */
const revisions = [accountBalances, deliveries, requestsDone, trainingRecords];

/**
 * `first` must not be an earlier result, or the log would count twice: a charge of 120 on 500
 * would give 620, then 740. The same input must also give an equal result, because head office
 * publishes a new version whenever the two differ.
 */
export function revisedCatalog(first: Catalog, trade: Trade): Catalog {
  return revisions.reduce((catalog, revise) => revise(catalog, trade), first);
}
