// What head office asks a store to do with its stock, less what the log knows to be done: the catalogue may have been
// published before.
import type { Catalog } from "../../catalog/catalog.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import type { StockView } from "./stock-view.ts";

export function openRequests({ inventory = {} }: Catalog, stock?: Pick<StockView, "answered">) {
  const isOpen = ({ id }: { id: string }) => !stock?.answered?.includes(id);
  return {
    requests: inventory.requests?.filter(isOpen) ?? [],
    count_asks: inventory.count_asks?.filter(isOpen) ?? [],
    count_requests: inventory.count_requests?.filter(isOpen) ?? [],
  };
}

/** A count that is only saved answers nothing. */
export function requestAnsweredBy({ type, data }: StoreEvent): string | undefined {
  return type === "StockMoved" || type === "BatchMade" || type === "StockCounted"
    ? data.request_id
    : undefined;
}

/** Those that the catalogue still lists, in its order. */
export function answeredRequests(catalog: Catalog, answered: ReadonlySet<string>): string[] {
  const ids = Object.values(openRequests(catalog)).flatMap((listed) => listed.map(({ id }) => id));
  return ids.filter((id) => answered.has(id));
}
