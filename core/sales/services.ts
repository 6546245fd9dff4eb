// The ways in which a store sells, and how an order of each channel is paid by default.
import type { Catalog } from "../catalog/catalog.ts";
import type { PaymentFlow, SalesChannel } from "../events/vocabulary.ts";
import { isOneOf } from "../values/records.ts";

export const defaultPaymentFlows: Readonly<Record<SalesChannel, PaymentFlow>> = {
  counter: "pay_first",
  table: "pay_last",
  bar: "pay_last",
  phone: "pay_first",
  kiosk: "pay_first",
  web: "prepaid",
  app: "prepaid",
  ubereats: "prepaid",
  mrd: "prepaid",
  whatsapp: "prepaid",
};

export const serviceLabels = {
  counter: "Counter",
  table: "Table service",
  bar: "Bar tabs",
  collection: "Collection",
  delivery: "Delivery",
  drive_thru: "Drive-thru",
  kiosk: "Self-order kiosk",
} as const;

type StoreService = keyof typeof serviceLabels;
type ServiceSwitches = Readonly<Record<StoreService, boolean>>;
type ServicesOffered = Omit<ServiceSwitches, "kiosk">;

const serviceDefaults: ServiceSwitches = {
  counter: true,
  table: true,
  bar: false,
  collection: true,
  delivery: true,
  drive_thru: false,
  kiosk: false,
};

export function storeServices(catalog: Catalog): ServiceSwitches {
  return { ...serviceDefaults, ...catalog.hq?.services };
}

/** The switch that an opening must find on. Platform and online orders have none. */
export function openingService(channel: string, service?: string, lane?: string): StoreService | undefined {
  if (lane === "drive_thru") return lane;
  if (channel === "phone") return service === "delivery" ? service : "collection";
  return isOneOf(["counter", "table", "bar", "kiosk"], channel) ? channel : undefined;
}

/** What the till offers as order modes: the switches, less what head office has closed. */
export function servicesOffered(catalog: Catalog): ServicesOffered {
  const { kiosk: _kiosk, ...switches } = storeServices(catalog);
  const { hq } = catalog;
  if (!hq) return switches;
  const counterOn = hq.channels?.counter !== false;
  const phoneOn = hq.channels?.phone !== false;
  return {
    counter: switches.counter && counterOn,
    table: switches.table,
    bar: switches.bar,
    drive_thru: switches.drive_thru && counterOn,
    delivery: switches.delivery && Boolean(hq.delivery) && phoneOn,
    collection: switches.collection && Boolean(hq.collection) && phoneOn,
  };
}
