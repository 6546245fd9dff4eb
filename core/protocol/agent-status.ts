// The live record that an agent pushes to its screens. Agents differ in what they can do,
// so nearly every field may be absent.
import type { KitchenSummary } from "../kitchen/kitchen-load.ts";
import type { ScreenSettings } from "../kitchen/screen-settings.ts";

export type DeviceRole = "till" | "kds" | "board" | "server" | "handheld";
export type AggregatorState = "live" | "holding" | "paused" | "off";
export type CardState =
  "sending" | "waiting" | "checking" | "unknown" | "approved" | "declined" | "cancelled";

export interface CardTransaction {
  reference: string;
  order_id: string;
  kind: "sale" | "refund";
  amount: number;
  state: CardState;
  message?: string;
  terminal_ref?: string;
}

export interface Peer {
  device: string;
  role: DeviceRole;
  online: boolean;
  last_seen: number;
  behind: number;
}

export interface PrinterStatus {
  id: string;
  online: boolean;
  error?: string;
  receipt?: boolean;
}

export interface Driver {
  id: string;
  name: string;
  on_shift: boolean;
}

/** A guest's call from a table, until somebody dismisses it. */
export interface TableCall {
  id: string;
  table: string;
  /** "bill" asks for the bill; anything else calls a waiter. */
  call: string;
  at: number;
  /** Replaces the standard wording. */
  text?: string;
}

/** A delivery platform's order that waits to be accepted or rejected. */
export interface AggregatorOffer {
  key: string;
  source: "ubereats" | "mrd";
  via: string;
  /** The reference that the platform shows. */
  display?: string;
  /** "delivery": the platform's courier collects. Anything else: the customer does. */
  service: string;
  customer?: string;
  pickup_at?: number;
  summary: {
    lines: { qty: number; name: string; price: number; options?: string; note?: string }[];
    notes?: string;
    warnings?: string[];
    total: number;
  };
  /** What becomes of it when nobody answers in time. */
  auto_accept: boolean;
  expires_at: number;
}

export interface BiometricStatus {
  reader?: { present: boolean; model?: string; error?: string };
  count?: number;
  /** While a capture runs. `of` is 0 when the reader does not say how many it needs. */
  enrolling?: { stage: number; of: number; retry?: string };
}

/** Present while head office locks this device's settings. They are fully open until then. */
export interface DeviceLockStatus {
  full_until?: number;
}

export interface AgentStatus {
  device?: string;
  role?: DeviceRole;
  store?: string;
  security?: string;
  paired?: boolean;

  peers?: Peer[];
  cloud?: "up" | "down" | "none";
  aggregators?: { ubereats: AggregatorState; mrd: AggregatorState };
  /** Events saved here that head office does not have yet. */
  outbox?: number;
  last_sync?: number;
  hq_link?: "linked" | "not_linked" | "pending";
  cloud_refused?: string;
  menu_pending?: boolean;

  printers?: PrinterStatus[];
  printer_setup?: boolean;
  /** Present, even when empty, while a card terminal is linked. */
  card?: CardTransaction[];
  card_terminal?: { link?: string; error?: string };
  staff?: { count: number; pin_len?: number };
  face?: BiometricStatus;
  fingerprint?: BiometricStatus;

  app?: { version: string; platform: string };
  lan?: string[];
  adoption?: { code: string; expires_at: number };
  main_till?: { main: boolean; main_device?: string; standby?: boolean };
  browser_screens?: { allowed: boolean; granted_until?: number };
  device_lock?: DeviceLockStatus;
  /** A name stands as that screen sent it, and may be missing or no text. */
  screen_requests?: { id: string; name?: unknown; ip: string; code: string; till?: string }[];
  paired_screens?: { id: string; name?: unknown; by: string; online: boolean; seen?: number }[];
  removed?: boolean;
  wiped?: { at: number; reason: string };

  kitchen?: KitchenSummary;
  screen?: ScreenSettings;
  calls?: TableCall[];
  /** Oldest first. */
  offers?: AggregatorOffer[];
  /** How many cards the customer copy holds, and when they came. */
  customers?: { copy: number; at?: number };
  drivers?: Driver[];
  maps_key?: string;
}
