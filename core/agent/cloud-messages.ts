// What a device and head office say to each other on the `/device` socket, one JSON object a frame.

import type { Catalog } from "../catalog/catalog.ts";
import {
  byKey,
  filledText,
  key,
  list,
  listOrEmpty,
  nameOrKey,
  needed,
  number,
  numberOrZero,
  orElse,
  passing,
  record,
  type Sieve,
  text,
  textOrBlank,
  texts,
} from "../catalog/checking/sieves.ts";
import { usableCatalog } from "../catalog/checking/usable-catalog.ts";
import type { VersionVector } from "../catalog/hq-settings.ts";
import type { CommandArgs } from "../commands/context.ts";
import type { HistorySummary } from "../customers/customer-history.ts";
import { type CustomerCard, readCards } from "../customers/customer-search.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import type { AgentStatus, DeviceRole, Driver, TableCall } from "../protocol/agent-status.ts";
import type { AddressSuggestion } from "../protocol/commands/index.ts";
import type { TablePayment } from "../sales/tables/table-payment.ts";
import { decodeJson } from "../values/failures.ts";
import { isOneOf, isRecord, ownEntry, type UnknownRecord } from "../values/records.ts";
import type { HeadOfficeOp, OfferAnswer } from "./head-office.ts";
import type { IncomingOffer } from "./tables/offers.ts";

export type PlatformStates = NonNullable<AgentStatus["aggregators"]>;

/**
 * On reading, `WIPE` is tested for being a record and no further, so these fields are declared
 * here but not checked one by one.
 */
export interface WipeOrder {
  id: string;
  key_id: string;
  store: string;
  device: string;
  reason?: string;
}

/**
 * Shared by `HELLO` and `HB`, so both report the same things. `isolated` has the literal type
 * `true`, so no message can be built that says otherwise.
 */
interface Standing {
  vv: VersionVector;
  cfg_version: number;
  isolated: true;
}

/**
 * `kind` tells the members apart. A question carries a number that its answer repeats: `mid` for
 * `UPLOAD` and `UPLOAD_ACK`, `id` for `REQ` and `REQ_RESULT`, for `GEO_SUGGEST` and `GEO_RESULT`,
 * and for both customer questions, which share `CUSTOMER_RESULT`.
 */
export type DeviceMessage =
  | ({
      /**
       * Follows a `CHALLENGE`, since the text to sign, from `cloudHelloText`, contains that
       * message's nonce.
       */
      kind: "HELLO";
      store: string;
      device: string;
      role: DeviceRole;
      auth: { cert: object; sig: string };
      app_version: number;
    } & Standing)
  | ({ kind: "HB"; want_lease: false; health: UnknownRecord } & Standing)
  | { kind: "UPLOAD"; mid: number; events: readonly EventEnvelope[] }
  | ({ kind: "AGG_ACK" } & OfferAnswer)
  | { kind: "CUSTOMER_COPY" }
  | { kind: "CUSTOMER_SEARCH"; id: number; q: string }
  | { kind: "CUSTOMER_HISTORY"; id: number; customer?: string; phone?: string }
  | { kind: "GEO_SUGGEST"; id: number; q: string; limit: number }
  | { kind: "REQ"; id: number; op: HeadOfficeOp; args: object }
  | { kind: "WIPE_ACK"; id: string; store: string; device: string };

/**
 * `shapes` is a record over these kinds, so a kind added here does not compile until it has a
 * sieve there. The sieves and these types are otherwise matched by hand: a field made required
 * here needs a sieve that insists on it or fills it in.
 */
export type CloudMessage =
  | { kind: "CHALLENGE"; nonce: string }
  | { kind: "WELCOME"; vv: VersionVector; aggregators?: PlatformStates; maps_key?: string }
  | { kind: "MAPS_KEY"; maps_key?: string }
  | { kind: "HB_RESP"; vv: VersionVector; aggregators?: PlatformStates; events?: EventEnvelope[] }
  | { kind: "UPLOAD_ACK"; mid?: number; vv: VersionVector }
  | { kind: "CONFIG"; catalog: Catalog }
  | { kind: "AGG_ORDER"; key: string; intent: CommandArgs }
  | { kind: "AGG_ACCEPTED"; order_id: string }
  | { kind: "AGG_OFFER"; offer: IncomingOffer; intent: CommandArgs }
  | { kind: "AGG_OFFER_CLOSED"; key: string }
  | { kind: "AGG_CANCELLED"; order_id: string; reason?: string }
  | { kind: "AGG_STATUS"; aggregators: PlatformStates }
  | {
      kind: "DELIVERY_UPDATE";
      order_id: string;
      status: string;
      driver?: string;
      driver_name?: string;
      run_id?: string;
      proof?: string;
      reason?: string;
    }
  | { kind: "DRIVERS"; drivers: Driver[] }
  | { kind: "CUSTOMER_RESULT"; id: number; cards?: CustomerCard[]; history?: HistorySummary; error?: string }
  | { kind: "CUSTOMER_COPY"; secret: string; cards: CustomerCard[]; at: number }
  | { kind: "REQ_RESULT"; id: number; result?: unknown; error?: string }
  | { kind: "GEO_RESULT"; id: number; hits: Omit<AddressSuggestion, "source">[]; error?: string }
  | ({ kind: "TABLE_CALL" } & TableCall)
  | { kind: "TABLE_BILL_ASK"; table: string; watch_ms?: number }
  | { kind: "TABLE_PAY"; pay: TablePayment }
  | { kind: "WIPE"; wipe: WipeOrder; sig: string }
  | { kind: "ERROR"; error: string };

/**
 * Picks one member by its kind: `CloudMessageOf<"MAPS_KEY">` is the message with the optional
 * `maps_key`, so a handler can name the type of what it gets.
 */
export type CloudMessageOf<Kind extends CloudMessage["kind"]> = Extract<CloudMessage, { kind: Kind }>;

/**
 * Tests that the value is a record and leaves its contents to whoever uses them, as with an intent
 * or a customer card.
 */
const anyRecord = passing(isRecord);
/**
 * Without its number an answer cannot be matched to a question, so the whole frame is dropped.
 */
const id = needed(number);
/**
 * A missing or spoiled vector becomes an empty one, so the rest of a `WELCOME` or an `HB_RESP`
 * still counts.
 */
const vv = orElse(byKey(number), () => ({}));
/**
 * A state outside these four reads as "off", so a word that the till does not know never shows a
 * platform as live.
 */
const platformState = orElse(
  passing((value) => isOneOf(["live", "holding", "paused", "off"], value)),
  () => "off",
);
/**
 * The two platforms are judged separately: `{ ubereats: "live" }` reads as `ubereats` live and
 * `mrd` off. `AGG_STATUS` insists on this record, while a `WELCOME` or an `HB_RESP` may come
 * without it.
 */
const aggregators = record({ ubereats: platformState, mrd: platformState });
/**
 * Turns whatever came into text, so 404 becomes "404". A falsy value, such as null or 0, counts as
 * no error, and an answer that carries it is then not taken for a failure.
 */
const error: Sieve = (value) => (value ? String(value) : undefined);

/**
 * The summary is mended instead of insisted on: when it is no record, the offer still arrives,
 * with no lines and a total of 0. The times have no such fallback, so they may be absent.
 */
const offer = record({
  key,
  expires_at: number,
  expires_in_ms: number,
  received_at: number,
  summary: orElse(
    record({
      lines: listOrEmpty(record({ qty: numberOrZero, name: textOrBlank, price: numberOrZero })),
      warnings: texts,
      total: numberOrZero,
    }),
    () => ({ lines: [], total: 0 }),
  ),
});

// An event's other fields are the projector's to judge, and an intent's or a payment's the command's.
const shapes: Record<CloudMessage["kind"], Sieve> = {
  CHALLENGE: record({ nonce: key }),
  WELCOME: record({ vv, aggregators, maps_key: filledText }),
  MAPS_KEY: record({ maps_key: filledText }),
  HB_RESP: record({ vv, aggregators, events: list(record({ device: key })) }),
  UPLOAD_ACK: record({ mid: number, vv }),
  CONFIG: record({ catalog: needed(usableCatalog) }),
  AGG_ORDER: record({ key, intent: orElse(anyRecord, () => ({})) }),
  AGG_ACCEPTED: record({ order_id: key }),
  AGG_OFFER: record({ offer: needed(offer), intent: orElse(anyRecord, () => ({})) }),
  AGG_OFFER_CLOSED: record({ key }),
  AGG_CANCELLED: record({ order_id: key, reason: text }),
  AGG_STATUS: record({ aggregators: needed(aggregators) }),
  DELIVERY_UPDATE: record({ order_id: key, status: key, driver: filledText }),
  DRIVERS: record({ drivers: listOrEmpty(record({ id: key, name: nameOrKey })) }),
  CUSTOMER_RESULT: record({
    id,
    cards: readCards,
    history: record({ customer: needed(anyRecord), orders: listOrEmpty(anyRecord) }),
    error,
  }),
  CUSTOMER_COPY: record({ secret: key, cards: listOrEmpty(anyRecord), at: numberOrZero }),
  REQ_RESULT: record({ id, error }),
  GEO_RESULT: record({ id, hits: listOrEmpty(anyRecord), error }),
  TABLE_CALL: record({ id: key, table: key, call: textOrBlank, at: needed(number), text }),
  TABLE_BILL_ASK: record({ table: key, watch_ms: number }),
  TABLE_PAY: record({ pay: needed(record({ id: key })) }),
  // Nothing in it may be mended: the signature covers it as it came.
  WIPE: record({ wipe: needed(anyRecord), sig: key }),
  ERROR: record({ error: orElse(error, () => "") }),
};

/** Undefined for a frame that is no JSON, of an unknown kind, or without what its kind needs. */
export function readCloudMessage(frame: string): CloudMessage | undefined;
/**
 * The sieves do not carry the message types, so the body gives `unknown` and the signature above
 * vouches for the form. That promise holds as long as `shapes` agrees with `CloudMessage`.
 */
export function readCloudMessage(frame: string): unknown {
  const sent = decodeJson(frame);
  // `ownEntry` keeps inherited names such as "constructor" from being taken for a kind. A frame
  // without a `kind` is looked up as "undefined", finds no sieve and gives undefined.
  return isRecord(sent) ? ownEntry(shapes, String(sent.kind))?.(sent) : undefined;
}

/** What a device signs to prove who it is. */
export function cloudHelloText(nonce: string, store: string, device: string): string {
  // Both ends must build exactly the same text, so a change to its wording, order or colons makes
  // the signatures of existing devices fail. For nonce n1, store s1 and device d1 it ends in
  // ":n1:s1:d1". The nonce ties a signature to one challenge.
  return `korvu-cloud-hello:${nonce}:${store}:${device}`;
}
