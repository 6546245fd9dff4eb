// The regulars as head office knows them from before today, the rewards programme, and vouchers in circulation.
import { type Consent, type HqSettings, type LineInput, luhnCheckDigit } from "#core";

/**
 * Amounts are in cents: 1000 points earn a voucher of 5000, or R50. Naledi, at 940 points, is 60
 * short of one.
 */
export const customerSettings: HqSettings = {
  counter_phone: "optional",
  rewards: { points_per_rand: 1, voucher: { points: 1000, value: 5000 } },
};

export interface Regular {
  name: string;
  /**
   * Written the local way. `tradeMorning` normalises it for the order and derives the customer's
   * id from it, so a changed number makes a different customer.
   */
  phone: string;
  /** Absent: no member of the rewards programme. */
  points?: number;
  /**
   * `tradeMorning` joins unit and line into one text, and hands over the notes and coordinates as
   * they are.
   */
  address?: { line: string; unit?: string; notes?: string; lat: number; lng: number };
  allergies?: string;
  consent?: Consent;
  /** What they order each time, and how many days ago they did. */
  usual: LineInput[];
  /**
   * Listed from the latest back, and at least 1, so none of them falls on today.
   */
  visits: number[];
}

/**
 * `satisfies` checks the entries yet keeps their exact shape. That is why `tradeMorning` can read
 * Naledi's address without first asking whether she has one.
 */
export const regulars = {
  naledi: {
    name: "Naledi Mokoena",
    phone: "0825550101",
    points: 940,
    address: {
      line: "14 Tyrwhitt Avenue, Rosebank",
      unit: "Flat 6",
      notes: "Buzz 06 at the gate",
      lat: -26.1452,
      lng: 28.0398,
    },
    consent: { whatsapp: true, sms: true },
    usual: [{ sku: "PZ-BBQ", size: "L", base: "thin" }, { sku: "SD-GARLIC" }, { sku: "DR-COKE2L" }],
    visits: [3, 10, 17, 24, 38, 52],
  },
  johan: {
    name: "Johan van der Merwe",
    phone: "0835550102",
    points: 215,
    address: { line: "82 Corlett Drive, Illovo", lat: -26.1291, lng: 28.0577 },
    consent: { whatsapp: false, sms: false },
    usual: [{ sku: "PZ-MEAT", size: "L", add: ["chilli"] }, { sku: "SD-WINGS" }],
    visits: [6, 20, 41],
  },
  priya: {
    name: "Priya Naidoo",
    phone: "0715550103",
    allergies: "Mushrooms",
    usual: [{ sku: "PZ-VEG", size: "M", remove: ["mushroom"] }, { sku: "DR-WATER" }],
    visits: [1, 8, 15, 22],
  },
  michael: {
    name: "Michael Abrahams",
    phone: "0845550104",
    usual: [{ sku: "PZ-MARG", size: "S" }, { sku: "DR-COKE330" }],
    visits: [95],
  },
} satisfies Record<string, Regular>;

/**
 * `kind` decides which further fields are allowed: `spent` belongs to a gift voucher, `promo_kind`
 * and `min_spend` to a promotion.
 */
export type OlderVoucher = {
  code: string;
  /** For the person who tries it. */
  about: string;
  /**
   * Cents, except for a promotion of kind "percent", where 15 means 15 %.
   */
  value: number;
  /** From today; below 0 it has expired. */
  daysLeft?: number;
  owner?: Regular;
} & (
  | { kind: "gift"; spent?: number }
  | { kind: "promo"; promo_kind: "percent" | "amount"; min_spend?: number }
);

/**
 * Takes digits only and puts the Luhn digit at the end: "10000000001" becomes "100000000016".
 */
const withCheckDigit = (digits: string) => `${digits}${luhnCheckDigit(digits)}`;

/**
 * The nearly spent one has 25 000 less 11 000, so 14 000 left, which covers the 6900 that
 * `tradeMorning` redeems from it.
 */
export const vouchers = {
  gift: {
    code: withCheckDigit("10000000001"),
    about: "a gift voucher",
    kind: "gift",
    value: 50_000,
    daysLeft: 700,
  },
  nearlySpent: {
    code: withCheckDigit("10000000002"),
    about: "a gift voucher with little left",
    kind: "gift",
    value: 25_000,
    spent: 11_000,
  },
  expired: {
    code: withCheckDigit("10000000003"),
    about: "an expired gift voucher",
    kind: "gift",
    value: 10_000,
    daysLeft: -12,
  },
  promotion: {
    code: withCheckDigit("20000000001"),
    about: "15 % off an order of R100 or more",
    kind: "promo",
    promo_kind: "percent",
    value: 15,
    min_spend: 10_000,
    daysLeft: 30,
  },
  reward: {
    code: withCheckDigit("20000000002"),
    about: "a reward of R50",
    kind: "promo",
    promo_kind: "amount",
    value: 5000,
    daysLeft: 45,
    owner: regulars.johan,
  },
} satisfies Record<string, OlderVoucher>;
