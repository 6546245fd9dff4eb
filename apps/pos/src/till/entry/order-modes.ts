// The six ways of ringing up an order, in the order of their buttons, and what each one opens.
import { type Catalog, type OrderOpening, servicesOffered, translate } from "#core";

export type OrderMode = "counter" | "drive_thru" | "table" | "bar" | "delivery" | "collection";

/** Also the channel whose price lists apply. */
export type TillChannel = "counter" | "table" | "bar" | "phone";

export interface ModeOpening extends Pick<OrderOpening, "service" | "lane"> {
  channel: TillChannel;
  /** Always sent: left to itself, the agent would have phone orders paid first. */
  payment_flow: "pay_first" | "pay_last";
}

export const orderModes: Record<OrderMode, { id: OrderMode; label: string; opening: ModeOpening }> = {
  counter: {
    id: "counter",
    get label() {
      return translate("Counter");
    },
    opening: { channel: "counter", service: "collection", payment_flow: "pay_first" },
  },
  drive_thru: {
    id: "drive_thru",
    get label() {
      return translate("Drive-thru");
    },
    opening: { channel: "counter", service: "collection", payment_flow: "pay_first", lane: "drive_thru" },
  },
  table: {
    id: "table",
    get label() {
      return translate("Tables");
    },
    opening: { channel: "table", service: "eat_in", payment_flow: "pay_last" },
  },
  bar: {
    id: "bar",
    get label() {
      return translate("Bar tabs");
    },
    opening: { channel: "bar", service: "eat_in", payment_flow: "pay_last" },
  },
  delivery: {
    id: "delivery",
    get label() {
      return translate("Delivery");
    },
    opening: { channel: "phone", service: "delivery", payment_flow: "pay_last" },
  },
  collection: {
    id: "collection",
    get label() {
      return translate("Collection");
    },
    opening: { channel: "phone", service: "collection", payment_flow: "pay_last" },
  },
};

export function isTabMode(mode: OrderMode): boolean {
  return mode === "table" || mode === "bar";
}

/** Delivery and collection: the customer is asked for before the first line. */
export function isPhoneMode(mode: OrderMode): boolean {
  return orderModes[mode].opening.channel === "phone";
}

export function modesOffered(catalog: Catalog | null): { id: OrderMode; label: string }[] {
  const offered: Partial<Record<OrderMode, boolean>> = catalog
    ? servicesOffered(catalog)
    : { counter: true, table: true, delivery: true, collection: true };
  return Object.values(orderModes).filter(({ id }) => offered[id]);
}

/** The mode in which an existing order is worked on, wherever it was opened. */
export function modeOfOpening({
  channel,
  lane,
  service,
}: Pick<OrderOpening, "channel" | "lane" | "service">): OrderMode {
  if (channel === "table" || channel === "bar") return channel;
  if (lane === "drive_thru") return lane;
  if (service === "delivery") return service;
  return channel === "phone" ? "collection" : "counter";
}
