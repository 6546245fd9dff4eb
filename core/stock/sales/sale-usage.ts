// What a sold line takes from which balance. A restaurant sells the same few things all day, so the
// recipe is exploded once for each distinct line, and all sales of that line share the result.
import type { Catalog } from "../../catalog/catalog.ts";
import type { StoreEvent } from "../../events/envelope.ts";
import type { LineItem } from "../../menu/line-item.ts";
import { fixedWaste } from "../../recipes/wastage.ts";
import { cachedPer, entryOf } from "../../values/collections.ts";
import { saleLocation } from "../locations.ts";
import type { Balance } from "../shelf/balance.ts";
import type { Shelf } from "../shelf/item-stock.ts";
import { lineUsage } from "./line-usage.ts";

export interface Use {
  readonly balance: Balance;
  net: number;
  waste: number;
  /** `net` and `waste` together. */
  qty: number;
}

export interface SaleUsage {
  readonly uses: ReadonlyMap<Balance, Use>;
  readonly fixed: number;
}

const noUsage: SaleUsage = { uses: new Map(), fixed: 0 };

/** A tree with one step for each choice that makes a line: looking one up builds no key. */
class Choices {
  usage: SaleUsage | undefined;
  private next: Map<unknown, Choices> | undefined;

  step(choice: unknown): Choices {
    this.next ??= new Map();
    return entryOf(this.next, choice, noChoices);
  }
}

const noChoices = () => new Choices();

/** Good for one set of valid locations. */
export class SaleUsages {
  private readonly choicesOf = cachedPer<Catalog, Choices>(noChoices);

  constructor(
    private readonly shelf: Shelf,
    private readonly locations: ReadonlySet<string>,
  ) {}

  of(catalog: Catalog, added: StoreEvent<"LineAdded">, online: boolean): SaleUsage {
    try {
      return this.lookUp(catalog, added, online);
    } catch {
      // No schema tests a line's choices or a recipe. When one is damaged the sale stands, and takes no stock.
      return noUsage;
    }
  }

  private lookUp(catalog: Catalog, added: StoreEvent<"LineAdded">, online: boolean): SaleUsage {
    const { device } = added;
    const { item, qty } = added.data;
    let choices = this.choicesOf(catalog);
    if (this.locations.size > 1) {
      choices = choices.step(online || device).step(item.stations.length);
      for (const station of item.stations) choices = choices.step(station);
    }
    choices = stepThrough(choices.step(qty), item);
    if (!choices.usage) {
      const location = saleLocation(catalog, this.locations, { stations: item.stations, online, device });
      choices.usage = this.explode(catalog, item, qty, location);
    }
    return choices.usage;
  }

  private explode(catalog: Catalog, item: LineItem, qty: number, soldFrom: string): SaleUsage {
    const uses = new Map<Balance, Use>();
    lineUsage(catalog, item, qty, (code, net, waste, location) => {
      // One NaN, as from an option without its quantity, would spoil the balance until its next count.
      if (!Number.isFinite(net + waste)) return;
      const balance = this.shelf
        .item(code)
        .touch(location && this.locations.has(location) ? location : soldFrom);
      const use = entryOf(uses, balance, () => ({ balance, net: 0, waste: 0, qty: 0 }));
      use.net += net;
      use.waste += waste;
      use.qty = use.net + use.waste;
    });
    return { uses, fixed: fixedWaste(catalog, item, qty) };
  }
}

const marks = { fee: 0, half: 1, remove: 2, add: 3, mod: 4, slot: 5, slotEnd: 6 };

/** Every field that a recipe reads, each list behind a mark of its own so that no two lines share a path. */
function stepThrough(start: Choices, item: LineItem): Choices {
  let choices = start.step(item.kind === "fee" ? marks.fee : item.sku).step(item.size);
  if (item.halves) for (const { sku } of item.halves) choices = choices.step(marks.half).step(sku);
  if (item.remove) for (const { code } of item.remove) choices = choices.step(marks.remove).step(code);
  if (item.add) for (const { code } of item.add) choices = choices.step(marks.add).step(code);
  if (item.mods) {
    for (const { group, option, qty } of item.mods)
      choices = choices.step(marks.mod).step(group).step(option).step(qty);
  }
  if (item.slots) {
    for (const slot of item.slots) choices = stepThrough(choices.step(marks.slot), slot).step(marks.slotEnd);
  }
  return choices;
}
