// All that the customer display knows: one self-contained record that the till posts to it.
// A blind order's record holds no price at all, so the display has none to give away.
import {
  type Branding,
  type Catalog,
  type DerivedOrder,
  defaultRegion,
  itemCount,
  liveLines,
  type OrderPayment,
  omitAbsent,
  payableAmount,
  regionFromConfig,
  sumBy,
  type ThemeName,
  translate,
  vatPercent,
} from "#core";
import type { Brand } from "../theme/theme.ts";
import { groupLines, isBlindOrder, itemDetails, orderVat, paymentMethodLabel } from "./order-display.ts";

/** Names the broadcast channel, and the pop-up window in which a browser till opens the display. */
export const customerDisplayChannel = "korvu-customer-display";

export interface DisplayBrand extends Brand {
  name: string;
  theme: ThemeName;
  logo?: string;
}

/**
 * One group of equal order lines, not necessarily a single one: `id` is that of the line which
 * stands for the group, `qty` and `amount` cover all of it.
 */
export interface DisplayLine {
  id: string;
  qty: number;
  name: string;
  details: string[];
  amount: number;
}

export interface DisplayPayment {
  label: string;
  /** Without the tip. */
  amount: number;
  tip?: number;
  tendered?: number;
}

/**
 * Amounts are in cents. Optional fields are left out rather than set to undefined, so a reader can
 * test for their presence.
 */
export interface CustomerDisplaySnapshot {
  v: 1;
  state: "idle" | "order" | "paying" | "paid";
  brand: DisplayBrand;
  welcome: string;
  lines: DisplayLine[];
  count: number;
  subtotal: number;
  discount: number;
  service?: { label: string; amount: number };
  total: number;
  vat: number;
  vat_pct: number;
  money?: { currency: string; locale: string };
  paid: number;
  due: number;
  payments: DisplayPayment[];
  /**
   * Taken from the last payment only, whereas `tip` adds up all payments.
   */
  change: number;
  tip: number;
  number?: number;
  blind?: true;
  card_waiting?: true;
  paid_at?: number;
}

type MaybeCatalog = Partial<Catalog> | null | undefined;

export interface SnapshotInput {
  order?: DerivedOrder | null;
  catalog: MaybeCatalog;
  branding?: Branding;
  /** The till is taking payment for the order. */
  paying?: boolean;
  /** A card sale for it waits at the terminal. */
  card_waiting?: boolean;
  /** When the till first saw it fully paid. */
  paid_at?: number;
}

/**
 * With `||` an empty name falls through to the catalog's brand, and other empty fields are
 * dropped.
 */
function displayBrand(branding: Branding | undefined, catalog: MaybeCatalog): DisplayBrand {
  return omitAbsent({
    name: branding?.name || catalog?.brand || "",
    theme: branding?.till_theme ?? "light",
    logo: branding?.logo || undefined,
    primary: branding?.primary || undefined,
    secondary: branding?.secondary || undefined,
    font: branding?.font || undefined,
  });
}

/**
 * A rate of 0 is kept, since only an absent one falls back to the default region.
 */
function vatRateOf(catalog: MaybeCatalog): number {
  return catalog?.vat_rate ?? defaultRegion.vat_rate;
}

/**
 * Without a currency in the catalog the record has no `money` field at all.
 */
function moneyOf(catalog: MaybeCatalog): CustomerDisplaySnapshot["money"] {
  if (!catalog?.currency) return undefined;
  const { currency, locale } = regionFromConfig(catalog);
  return { currency, locale };
}

/**
 * Also the base of every other snapshot, which spreads it first and then overwrites. Version,
 * brand, welcome, VAT percentage and money come from here alone, and a field that nobody
 * overwrites stays zero or empty.
 */
function idleSnapshot({ catalog, branding }: SnapshotInput): CustomerDisplaySnapshot {
  const brand = displayBrand(branding, catalog);
  return omitAbsent({
    v: 1,
    state: "idle",
    brand,
    welcome: brand.name ? translate("Welcome to {name}", { name: brand.name }) : translate("Welcome"),
    lines: [],
    count: 0,
    subtotal: 0,
    discount: 0,
    total: 0,
    vat: 0,
    vat_pct: vatPercent(vatRateOf(catalog)),
    money: moneyOf(catalog),
    paid: 0,
    due: 0,
    payments: [],
    change: 0,
    tip: 0,
  });
}

function displayLines(order: DerivedOrder, catalog: MaybeCatalog): DisplayLine[] {
  return groupLines(liveLines(order), order, { plain: true, at: "last" }).map(({ line, qty, amount }) => ({
    id: line.line_id,
    qty,
    name: line.item.name,
    details: itemDetails(line.item, catalog?.bases),
    amount,
  }));
}

/**
 * The amount tendered is passed on for cash only.
 */
function displayPayment({ method, amount, tip, tendered }: OrderPayment): DisplayPayment {
  return omitAbsent({
    label: paymentMethodLabel(method),
    amount,
    tip,
    tendered: method === "cash" ? tendered : undefined,
  });
}

/**
 * Negative totals are raised to 0 for the display. A service charge of 0 gives no service entry.
 * Payments without a positive amount are not listed, though their tips still count and the last of
 * them still decides the change.
 */
function amountsOf(order: DerivedOrder, catalog: MaybeCatalog) {
  const { service_charge: service, payments } = order;
  return {
    subtotal: order.subtotal,
    discount: Math.max(0, order.discount_total),
    service: service?.amount
      ? { label: translate("Service charge {pct}%", { pct: service.pct }), amount: service.amount }
      : undefined,
    total: order.total,
    vat: orderVat(order, vatRateOf(catalog)),
    paid: Math.max(0, order.paid),
    due: payableAmount(order),
    payments: payments.filter(({ amount }) => amount > 0).map(displayPayment),
    change: Math.max(0, payments[payments.length - 1]?.change ?? 0),
    tip: sumBy(payments, (payment) => payment.tip ?? 0),
  };
}

type Progress = Pick<CustomerDisplaySnapshot, "state" | "card_waiting" | "paid_at">;

/**
 * The order of the cases matters: fully paid wins over a waiting card, and a waiting card over the
 * rest.
 */
function progressOf(order: DerivedOrder, input: SnapshotInput): Progress {
  // `paid > 0` keeps an order that costs nothing from counting as paid. Without `paid_at` each
  // call takes the current time, so a caller that wants equal records must pass it.
  if (order.paid > 0 && order.due <= 0) return { state: "paid", paid_at: input.paid_at ?? Date.now() };
  if (input.card_waiting) return { state: "paying", card_waiting: true };
  // A part payment counts as paying even when the till does not say so: 100 paid of 8000 gives
  // "paying".
  return { state: input.paying || order.paid > 0 ? "paying" : "order" };
}

export function customerDisplaySnapshot(input: SnapshotInput): CustomerDisplaySnapshot {
  const { order, catalog } = input;
  const idle = idleSnapshot(input);
  if (!order || order.status === "voided") return idle;
  const lines = displayLines(order, catalog);
  // An order whose lines are all gone still shows while money has been paid on it.
  if (lines.length === 0 && order.paid <= 0) return idle;

  const count = itemCount(order);
  // Built on the idle record, so totals, payments and the order number are never copied in, and
  // only the line amounts need blanking. Names, details and quantities remain. The state stays
  // "order" even while `paying` is set.
  if (isBlindOrder(order, catalog?.hq?.blind_order)) {
    return {
      ...idle,
      state: "order",
      blind: true,
      lines: lines.map((line) => ({ ...line, amount: 0 })),
      count,
    };
  }
  // Later spreads win, so the idle zeros must come first. `omitAbsent` then drops what is
  // undefined, such as `service` without a charge.
  return omitAbsent({
    ...idle,
    ...progressOf(order, input),
    ...amountsOf(order, catalog),
    number: order.number,
    lines,
    count,
  });
}
