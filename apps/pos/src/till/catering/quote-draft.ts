// A catering quote while it is put together. Its prices are only a guide: head office prices it anew.
import {
  type ArgsOf,
  type Catalog,
  omitAbsent,
  ownEntry,
  type Product,
  sumBy,
  zonedTimeToEpoch,
} from "#core";

export interface QuoteLine {
  /** Its product in its size. */
  key: string;
  sku: string;
  name: string;
  size?: string;
  qty: number;
  price: number;
}

export interface QuoteDraft {
  name: string;
  company: string;
  phone: string;
  email: string;
  date: string;
  time: string;
  service: "collection" | "delivery";
  address: string;
  /** Cents; NaN while what is typed cannot be read. */
  deposit?: number;
  notes: string;
  lines: QuoteLine[];
}

const noon = "12:00";

export const emptyQuote: QuoteDraft = {
  name: "",
  company: "",
  phone: "",
  email: "",
  date: "",
  time: noon,
  service: "collection",
  address: "",
  notes: "",
  lines: [],
};

/** What a product's button shows and adds. One priced by size is quoted in the catalogue's last that it has. */
export function quoteLineOf({ sizes }: Pick<Catalog, "sizes">, { sku, name, price }: Product): QuoteLine {
  const line = { key: sku, sku, name, qty: 1 };
  if (typeof price === "number") return { ...line, price };
  const size = sizes.filter(({ code }) => ownEntry(price, code) !== undefined).pop();
  if (!size) return { ...line, price: 0 };
  const { code } = size;
  return {
    ...line,
    key: `${sku} ${code}`,
    name: `${size.name || code} ${name}`,
    size: code,
    price: price[code] ?? 0,
  };
}

export function withQty(lines: QuoteLine[], key: string, qty: number): QuoteLine[] {
  return lines.map((line) => (line.key === key ? { ...line, qty: Math.max(1, qty) } : line));
}

export function withAdded(lines: QuoteLine[], added: QuoteLine): QuoteLine[] {
  const same = lines.find(({ key }) => key === added.key);
  return same ? withQty(lines, same.key, same.qty + 1) : [...lines, added];
}

export function quoteTotal({ lines }: QuoteDraft): number {
  return sumBy(lines, ({ price, qty }) => price * qty);
}

/** By the device's clock. NaN without a date. */
function eventAt({ date, time }: QuoteDraft): number {
  return date ? zonedTimeToEpoch(date, time || noon) : Number.NaN;
}

export function isSendable(draft: QuoteDraft): boolean {
  return (
    draft.lines.length > 0 &&
    draft.name.trim().length >= 2 &&
    !Number.isNaN(eventAt(draft)) &&
    !Number.isNaN(draft.deposit) &&
    (draft.service !== "delivery" || draft.address.trim().length >= 5)
  );
}

export function quoteRequest(draft: QuoteDraft): ArgsOf<"createQuote"> {
  const { name, company, phone, email, service, address, deposit, notes, lines } = draft;
  const given = (text: string) => text || undefined;
  return omitAbsent({
    customer: omitAbsent({ name, company: given(company), phone: given(phone), email: given(email) }),
    event_at: eventAt(draft),
    service,
    address: service === "delivery" ? address : undefined,
    deposit,
    notes: given(notes),
    lines: lines.map(({ sku, size, qty }) => ({ input: omitAbsent({ sku, size }), qty })),
  });
}
