// Everything else that head office sets for a store. Every key may be absent; each default stands
// with the rule that reads the key.
import type { MealDaypart, MealOption, SalesChannel } from "../events/vocabulary.ts";
import type { ScreenSettings } from "../kitchen/screen-settings.ts";
import type { FloorLayout } from "./floor.ts";
import type { SignageConfig } from "./signage.ts";
import type { TrainingSettings } from "./training.ts";

/**
 * Published only in part, under `regional`, so a reader must fill the gaps before it can count on
 * a whole region.
 */
export interface Region {
  country: string;
  currency: string;
  locale: string;
  timezone: string;
  /**
   * A fraction from 0 to below 1, so 0.15 is 15%. The catalogue check falls back to it when the
   * catalogue's own rate cannot be used, and to the default region's after that.
   */
  vat_rate: number;
  language: string;
}

/**
 * All three answers are non-empty strings and so truthy, "no" included; compare them by value.
 */
export type PermissionAnswer = "yes" | "approve" | "no";

export interface Role {
  id: string;
  name: string;
  /**
   * The keys are open, so looking up a permission that the role does not list gives undefined at
   * run time, whatever the type says.
   */
  perms: Record<string, PermissionAnswer>;
  builtin?: boolean;
}

/**
 * Complete here but published as a `Partial`. In the overtime limits null switches the rule off,
 * while an absent key leaves it to the default, so the two must not be merged.
 */
export interface LabourRules {
  /** null: no such overtime. */
  daily_ot_after_h: number | null;
  weekly_ot_after_h: number | null;
  ot_multiplier: number;
  sunday_multiplier: number;
  holiday_multiplier: number;
  public_holidays: string[];
  paid_breaks: boolean;
}

export interface DiscountPolicy {
  max_pct?: number;
  max_amount?: number;
  override_max_pct?: number;
  reasons?: string[];
}

export interface ServiceChargeSetting {
  pct: number;
  taxable?: boolean;
  auto?: boolean;
  min_covers?: number;
}

export type UpsellSource = "prompt" | "assoc" | "context" | "history";

/**
 * What both kinds of upsell rule share. `off` is a negative flag: a rule without it is not
 * switched off.
 */
interface UpsellRule {
  id: string;
  off?: boolean;
  channels?: SalesChannel[];
  dayparts?: string[];
  kind: string;
  text?: string;
}

/**
 * Needs a trigger in `on`, and can offer a deal.
 */
export interface UpsellPromptRule extends UpsellRule {
  on: { skus?: string[]; categories?: string[] };
  offer: { deal?: string; skus?: string[] };
}

/**
 * Has no trigger in the order's items to name: its conditions are all optional, and it offers
 * items or categories but no deal.
 */
export interface UpsellContextRule extends UpsellRule {
  from?: string;
  to?: string;
  missing?: string[];
  min_covers?: number;
  offer: { skus?: string[]; categories?: string[] };
}

/**
 * The outer `rules` are pairs of items with their statistics. The rules that head office writes
 * are under `cfg`, in `prompts` and `context`.
 */
export interface UpsellSettings {
  cfg?: {
    enabled?: boolean;
    sources?: Partial<Record<UpsellSource, boolean>>;
    prompts?: UpsellPromptRule[];
    context?: UpsellContextRule[];
    holdout_pct?: number;
    max_shown?: number;
  };
  /** Customers who buy `a` often buy `b`. */
  rules?: { a: string; b: string; confidence: number; lift: number }[];
  ai?: boolean;
}

export interface DeliveryZone {
  id: string;
  name: string;
  fee: number;
  min_order: number;
  eta_min: number;
  /**
   * Longitude comes first, as in GeoJSON. Both are plain numbers, so the compiler will not notice
   * a swapped pair, and the zone would land elsewhere on the map.
   */
  polygon: [longitude: number, latitude: number][];
  variant?: string;
  peak?: { days: number[]; from: string; to: string };
}

export interface HouseAccount {
  id: string;
  name: string;
  balance: number;
  /**
   * Null is a valid value and passes the check. A limit that cannot be read, such as the text
   * "500", costs the whole account, so that nobody buys on credit without the limit that was set.
   */
  limit?: number | null;
  on_hold?: boolean;
  ref_required?: boolean;
  overdue?: number;
}

/** Per device, the highest sequence number up to which every event was seen. */
export type VersionVector = Record<string, number>;

export interface Resident {
  /**
   * Text and not a numeral, so leading zeros and letters survive; do not compare it with a number.
   */
  number: string;
  tag_uid?: string;
  name: string;
  account_id: string;
  estate: string;
}

export interface MealSettings {
  /**
   * `price` holds after the check: a menu sent without one gets 0 and is free, while one whose
   * price cannot be read is left out.
   */
  menus?: { date: string; daypart: MealDaypart; option: MealOption; name: string; price: number }[];
  cutoffs?: { daypart: MealDaypart; days_before: number; time: string }[];
  dayparts?: MealDaypart[];
}

export type ThemeName = "light" | "dark";

export interface Branding {
  name?: string;
  logo?: string;
  primary?: string;
  secondary?: string;
  font?: string;
  till_theme?: ThemeName;
  kds_theme?: ThemeName;
  source?: string;
}

export interface ReceiptSettings {
  address?: string;
  header?: string[];
  vat_no?: string;
  tax_invoice?: boolean;
  /** The order number stands large at the top. */
  big_number?: boolean;
  footer_title?: string;
  footer?: string[];
  qr_url?: string;
  qr_label?: string;
}

/**
 * After the catalogue check a spoiled key is mostly just absent, so its default applies: `zones`
 * sent as "none" disappears. A list with only bad entries stays as an empty list, which is not the
 * same as an absent one.
 */
export interface HqSettings {
  regional?: Partial<Region>;
  timezone?: string;
  store_name?: string;
  branding?: Branding;
  receipt?: ReceiptSettings;
  till_roles?: Role[];
  labour?: { rules?: Partial<LabourRules>; require_clock_in?: boolean };
  idle_logout_min?: number;

  services?: Record<string, boolean>;
  /**
   * Three states for each channel: true, false, or absent when head office has said nothing. A
   * plain truth test would merge the last two.
   */
  channels?: Partial<Record<SalesChannel, boolean>>;
  delivery?: boolean;
  collection?: boolean;
  delivery_fee?: number;
  zones?: DeliveryZone[];
  kiosk?: { pay_first_send?: boolean };
  status?: string;
  busy_extra_min?: number;
  floor?: FloorLayout;
  clear_after_pay?: boolean;

  discount_policy?: DiscountPolicy;
  service_charge?: ServiceChargeSetting;
  upsell?: UpsellSettings;
  counter_phone?: string;
  rewards?: { brand?: string; points_per_rand?: number; voucher?: { points: number; value: number } };
  accounts?: { list?: HouseAccount[]; vv?: VersionVector; as_of?: number };
  residents?: { list?: Resident[] };
  meals?: MealSettings;

  till_photos?: boolean;
  cat_layout?: string;
  cat_two_col?: boolean;
  cat_size?: string;
  blind_order?: boolean;
  /** By device. */
  screens?: Record<string, ScreenSettings>;
  boards?: SignageConfig;
  brand_color?: string;
  training?: TrainingSettings;
}
