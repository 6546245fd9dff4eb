// What the kitchen calls an order. Labels are part of the state, so they are never translated here.
import type { SalesChannel } from "../events/vocabulary.ts";
import type { OrderOpening } from "./derived-order.ts";

const courseNames: Readonly<Record<number, string>> = { 1: "Starters", 2: "Mains", 3: "Dessert" };

export function courseName(course: number): string {
  return courseNames[course] ?? `Course ${course}`;
}

const ticketChannelLabels: Readonly<Record<SalesChannel, string>> = {
  counter: "Counter",
  table: "Table",
  bar: "Bar",
  phone: "Phone",
  kiosk: "Kiosk",
  web: "Web",
  app: "App",
  ubereats: "Uber Eats",
  mrd: "Mr D",
  whatsapp: "WhatsApp",
};

const ownOnlineSources = ["web", "app", "whatsapp", "kiosk"];

/** `table` is where the order sits now, when it has moved since its opening. */
export function ticketLabel(opening: OrderOpening, table = opening.table): string {
  const { number, channel, service, external } = opening;
  if (external) return externalLabel(opening, table);
  if (table) return channel === "bar" ? `Bar · ${table}` : `Table ${table}`;
  if (opening.lane === "drive_thru") return `#${number} · Drive-thru`;
  return `#${number} · ${service === "delivery" ? "Delivery" : ticketChannelLabels[channel]}`;
}

function externalLabel(
  { number, channel, service, external, customer }: OrderOpening,
  table?: string,
): string {
  const source = shown(external?.source);
  if (source === "qr" && table) return `Table ${table} · QR`;
  const name = shown(customer?.name);
  const forWhom = name && ` · ${name}`;
  const delivery = service === "delivery" ? " delivery" : "";
  if (source === "catering") return `#${number} · Catering${delivery}${forWhom}`;
  if (ownOnlineSources.includes(source))
    return `#${number} · ${ticketChannelLabels[channel]}${delivery}${forWhom}`;
  return `${shown(external?.display) || shown(external?.ref) || `#${number}`}${forWhom}`;
}

/** The schema leaves the fields of `external` and `customer` untested: they can hold anything. */
function shown(value: unknown): string {
  return typeof value === "string" || typeof value === "number" ? String(value) : "";
}
