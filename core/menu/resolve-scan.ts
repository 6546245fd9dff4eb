// What one scan means for this sale: a line to add at once, a sheet to open first, a refusal, or nothing known.
import { withoutSpaces } from "../catalog/barcode-key.ts";
import type { Catalog, Product } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import type { Moment } from "../formats/store-time.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import { pricedSizes } from "./build-item.ts";
import type { LineInput } from "./line-item.ts";
import { lookupCode } from "./lookup-code.ts";
import { defaultsSatisfyGroups } from "./option-picks.ts";
import { awaitedHours, productSoldOn } from "./products.ts";
import { productAvailability } from "./sold-out/availability.ts";

/**
 * Without a `channel` the channel is not checked, and without `at` the current time counts.
 */
export interface ScanOptions {
  /** A ready `availabilityMap`; without one, the marks in `unavailable` are read. */
  avail?: Readonly<Record<string, { available: boolean; reason?: string }>>;
  /**
   * Ignored when `avail` is given; the two are not combined.
   */
  unavailable?: readonly string[];
  channel?: string;
  at?: Moment;
}

/**
 * `kind` tells which other fields exist. Only "add" carries a line, and `size` is present only
 * when the code named one.
 */
type ScanResult =
  | { kind: "add"; product: Product; size?: string; line: LineInput }
  | { kind: "pick"; product: Product; size?: string; sheet: "pizza" | "price" | "options" }
  | { kind: "refused"; product: Product; size?: string; message: string }
  | { kind: "unknown"; code: string };

/**
 * Each phrase completes "… is not sold". A channel that is not listed here reads as "on" and its
 * own id.
 */
const channelPhrases: Record<string, string> = {
  counter: "at the counter",
  table: "at tables",
  bar: "on bar tabs",
  phone: "on phone orders",
  kiosk: "on the kiosk",
};

/**
 * A product with no entry in `avail` is not refused, so a partial map blocks only what it marks.
 */
function soldOutRefusal(catalog: Catalog, product: Product, { avail, unavailable = [] }: ScanOptions) {
  const answer = avail ? ownEntry(avail, product.sku) : productAvailability(catalog, product, unavailable);
  return answer && !answer.available ? `${product.name}: ${answer.reason ?? "sold out"}` : undefined;
}

function channelRefusal(catalog: Catalog, product: Product, channel?: string) {
  if (!channel || productSoldOn(catalog, product, channel)) return undefined;
  return `${product.name} is not sold ${ownEntry(channelPhrases, channel) ?? `on ${channel}`}`;
}

export function daypartRefusal(
  catalog: Catalog,
  product: Product,
  at: Moment = Date.now(),
): string | undefined {
  const hours = awaitedHours(catalog, product, at);
  // An empty list is still truthy: it arises when none of the product's dayparts exists in the
  // catalogue, and then "other times" stands in for the hours.
  return hours && `${product.name} is sold only at ${hours.join(", ") || "other times"}`;
}

/**
 * Only a size that the code named is tested. A missing one is no refusal, since the sheet can
 * still ask for it.
 */
function sizeRefusal(catalog: Catalog, product: Product, size?: string) {
  if (!size || pricedSizes(catalog, product).includes(size)) return undefined;
  return `${product.name} is not sold in ${catalogIndex(catalog).sizes.get(size)?.name ?? size}`;
}

export function resolveScan(catalog: Catalog, scanned: string, options: ScanOptions = {}): ScanResult {
  const found = lookupCode(catalog, scanned);
  if (!found) return { kind: "unknown", code: withoutSpaces(scanned) };
  const { product, size } = found;
  const subject = omitAbsent({ product, size });

  // The first refusal wins and the later checks do not run. Cola scanned in Large on a bar tab,
  // with its can out of stock, reports the can and neither the channel nor the size.
  const message =
    soldOutRefusal(catalog, product, options) ??
    channelRefusal(catalog, product, options.channel) ??
    daypartRefusal(catalog, product, options.at) ??
    sizeRefusal(catalog, product, size);
  if (message) return { kind: "refused", ...subject, message };

  // Tested before the open price, so a pizza opens its own sheet whatever its price is.
  if (product.kind === "pizza") return { kind: "pick", ...subject, sheet: "pizza" };
  if (product.open_price) return { kind: "pick", product, sheet: "price" };
  // A price by size needs a size from the code: the barcode 77 names Chips in L and can be added,
  // while the plain sku opens the sheet.
  const lacksSize = typeof product.price !== "number" && !size;
  if (lacksSize || !defaultsSatisfyGroups(catalog, product))
    return { kind: "pick", ...subject, sheet: "options" };
  // The line lists no picks, which is why it is reached only once the defaults satisfy the
  // product's groups.
  return { kind: "add", ...subject, line: omitAbsent({ sku: product.sku, size }) };
}
