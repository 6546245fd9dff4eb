// Every event is validated when it is stamped and whenever it is folded, and written as canonical JSON
// when it is signed. Both are held against the engine's own JSON of the same event.
import { canonicalJson, type EventEnvelope, ulid, validateEvent } from "#core";
import { compare, repeated } from "./measure.ts";

const now = Date.UTC(2026, 2, 14, 17, 30);

const event: EventEnvelope = {
  id: ulid(now),
  device: "till-1",
  seq: 4211,
  type: "LineAdded",
  v: 1,
  store: "rosebank",
  business_day: "2026-03-14",
  device_time: now,
  cfg: 87,
  data: {
    order_id: ulid(now),
    line_id: ulid(now),
    qty: 2,
    seat: 3,
    note: "Cut in squares",
    item: {
      sku: "BURGER",
      name: "Cheese burger",
      kind: "item",
      unit_price: 10400,
      vat_rate: 0.15,
      stations: ["grill", "pass"],
      build: "Medium, + Bacon",
      mods: [
        { group: "cook", option: "medium", name: "Medium", qty: 1, price: 0 },
        { group: "extras", option: "bacon", name: "Bacon", qty: 1, price: 1500 },
      ],
    },
  },
  sig: `ed1:${"A".repeat(86)}`,
};

export default async function* () {
  const problem = validateEvent(event.type, event.data);
  if (problem) throw new Error(`A refused event would be measured only in part: ${problem}`);

  const stringify = repeated("JSON.stringify", () => JSON.stringify(event));
  const validate = repeated("validateEvent", () => validateEvent(event.type, event.data));
  const canonical = repeated("canonicalJson", () => canonicalJson(event));
  yield await compare(validate, stringify, { atMost: 3 });
  yield await compare(canonical, stringify, { atMost: 6 });
}
