// What head office's settings must have. Switches are not named here: their readers take any value as on or off.
import { isFiniteNumber } from "../../values/numbers.ts";
import { hasOwn, isRecord } from "../../values/records.ts";
import { type FloorFeature, type FloorLayout, type FloorTable, floorFeatures } from "../floor.ts";
import type {
  Branding,
  DeliveryZone,
  DiscountPolicy,
  HouseAccount,
  HqSettings,
  LabourRules,
  MealSettings,
  ReceiptSettings,
  Region,
  Resident,
  Role,
  ServiceChargeSetting,
  UpsellContextRule,
  UpsellPromptRule,
  UpsellSettings,
} from "../hq-settings.ts";
import type {
  CourseRecord,
  QuizQuestion,
  TrainingCourse,
  TrainingSettings,
  TrainingTip,
  WalkthroughStep,
} from "../training.ts";
import {
  binding,
  byKey,
  filledText,
  key,
  list,
  listOrEmpty,
  named,
  nameOrKey,
  needed,
  number,
  numberOrNull,
  numberOrZero,
  numbersByKey,
  onlyThese,
  orElse,
  passing,
  record,
  text,
  textOrBlank,
  texts,
  weekdays,
  wholeList,
} from "./sieves.ts";
import { boards } from "./signage-sieves.ts";

/**
 * Only the outer shape is tested, so entries of any type come through and the very same object is
 * returned.
 */
const anyRecord = passing(isRecord);

/**
 * A zone without a readable fee is dropped. So is one with a single bad point in its polygon,
 * where every point needs at least two numbers, because losing a corner would change the area. A
 * missing or null peak is fine, but a peak whose `from` is 17 instead of text takes the whole zone
 * with it. Other fields of peak pass unchecked.
 */
const zone = record<DeliveryZone>({
  id: key,
  name: nameOrKey,
  fee: needed(number),
  min_order: numberOrZero,
  eta_min: numberOrZero,
  polygon: needed(wholeList(wholeList(number, 2))),
  peak: binding(
    record<Partial<DeliveryZone["peak"]>>({ days: weekdays, from: binding(text), to: binding(text) }),
  ),
});

/**
 * Shared by tables and decor. These are plain sieves, so an `x` sent as "12" is removed and the
 * entry stays without it.
 */
const place = { x: number, y: number, w: number, h: number, area: text };
/**
 * `hasOwn` keeps out inherited names such as "toString", which a plain lookup in the object would
 * find.
 */
const featureKind = passing((kind) => typeof kind === "string" && hasOwn(floorFeatures, kind));

const floor = record<FloorLayout>({
  tables: list(record<FloorTable>({ id: key, seats: number, shape: text, ...place })),
  areas: named,
  sections: list(record({ id: key, staff: texts })),
  decor: list(record<FloorFeature>({ kind: needed(featureKind), ...place })),
});

/**
 * Shared by prompts and context rules. Unreadable channels or dayparts drop the rule, which would
 * otherwise show more widely than head office meant.
 */
const upsellRule = { id: key, kind: textOrBlank, text, channels: onlyThese, dayparts: onlyThese };
/**
 * One entry in `skus` that is not text spoils this record, and through `needed` the rule that
 * holds it. An unreadable `deal` is merely removed.
 */
const products = needed(record({ skus: onlyThese, categories: onlyThese, deal: text }));

const upsell = record<UpsellSettings>({
  cfg: record<UpsellSettings["cfg"]>({
    sources: anyRecord,
    prompts: list(record<UpsellPromptRule>({ ...upsellRule, on: products, offer: products })),
    context: list(
      record<UpsellContextRule>({
        ...upsellRule,
        from: binding(text),
        to: binding(text),
        missing: onlyThese,
        offer: products,
      }),
    ),
    holdout_pct: number,
    max_shown: number,
  }),
  rules: list(record({ a: key, b: key, confidence: needed(number), lift: needed(number) })),
});

/** An account with an unreadable credit limit is left out: without the field its credit would be unlimited. */
const account = record<HouseAccount>({
  id: key,
  name: nameOrKey,
  balance: needed(number),
  limit: binding(numberOrNull),
  overdue: number,
});
const resident = record<Resident>({
  number: key,
  tag_uid: text,
  name: textOrBlank,
  account_id: key,
  estate: textOrBlank,
});

/**
 * A price that was sent but cannot be read, such as "4.50", drops the menu entry; only an absent
 * or null price becomes 0.
 */
const meals = record<MealSettings>({
  // One without a price is free.
  menus: list(record({ date: key, daypart: key, option: key, name: textOrBlank, price: binding(number, 0) })),
  cutoffs: list(record({ daypart: key, days_before: numberOrZero, time: key })),
  dayparts: texts,
});

const question = record<QuizQuestion>({
  id: key,
  text: textOrBlank,
  options: listOrEmpty(record({ id: key, label: textOrBlank })),
  explain: text,
});

/**
 * Only `id` and `kind` are required. A walkthrough step with a spoiled target keeps its `say`, and
 * a spoiled question or step leaves the rest of the lesson standing.
 */
const lesson = record({
  id: key,
  kind: key,
  title: text,
  url: text,
  body: text,
  questions: list(question),
  pass_pct: number,
  steps: list(record<WalkthroughStep>({ say: textOrBlank, target: record({ selector: text, text }) })),
  checklist: texts,
});

/**
 * Spoiled lessons are left out one by one, but the course goes when `lessons` is no list at all.
 * It also goes when `roles` is spoiled, since a shortened list could come out empty and stop
 * restricting anything.
 */
const course = record<TrainingCourse>({
  family: key,
  version: orElse(number, () => 1),
  title: textOrBlank,
  about: text,
  step: numberOrZero,
  roles: onlyThese,
  launch: text,
  show: anyRecord,
  media_urls: byKey(text),
  lessons: needed(list(lesson)),
});

/**
 * Text is not parsed here, so any string passes, whether or not it is a date.
 */
const instant = passing((value) => typeof value === "string" || isFiniteNumber(value));

/**
 * `done` is keyed at two levels. An unreadable `passed_at` costs only that field, and a spoiled
 * record only its own key.
 */
const training = record<TrainingSettings>({
  courses: list(course),
  done: byKey(byKey(record<CourseRecord>({ lessons: texts, passed_at: instant, due: text }))),
  settings: anyRecord,
  tips: list(record<TrainingTip>({ url: key, title: textOrBlank })),
});

/**
 * No field here is needed or binding, so a spoiled section disappears alone and the others stay.
 * Strictness starts inside the sections: a discount policy with `max_pct` sent as "10" goes whole
 * rather than lose its cap. Sections without a fault keep their identity: with one bad account,
 * `accounts` and the settings are copied, while `zones` is still the same array.
 */
export const hq = record<HqSettings>({
  regional: record<Partial<Region>>({
    country: filledText,
    currency: filledText,
    locale: filledText,
    timezone: filledText,
    language: filledText,
  }),
  timezone: text,
  store_name: text,
  branding: record<Branding>({ name: text, logo: text, primary: text, secondary: text, font: text }),
  receipt: record<ReceiptSettings>({
    address: text,
    header: texts,
    vat_no: text,
    footer_title: text,
    footer: texts,
    qr_url: text,
    qr_label: text,
  }),
  till_roles: list(record<Role>({ id: key, name: nameOrKey, perms: orElse(anyRecord, () => ({})) })),
  labour: record<HqSettings["labour"]>({
    rules: record<Partial<LabourRules>>({
      daily_ot_after_h: numberOrNull,
      weekly_ot_after_h: numberOrNull,
      ot_multiplier: number,
      sunday_multiplier: number,
      holiday_multiplier: number,
      public_holidays: texts,
    }),
  }),
  services: anyRecord,
  channels: anyRecord,
  delivery_fee: number,
  zones: list(zone),
  kiosk: anyRecord,
  busy_extra_min: number,
  floor,
  discount_policy: record<DiscountPolicy>({
    max_pct: binding(number),
    max_amount: binding(number),
    override_max_pct: number,
    reasons: texts,
  }),
  service_charge: record<ServiceChargeSetting>({ pct: needed(number), min_covers: number }),
  upsell,
  rewards: record<HqSettings["rewards"]>({
    brand: text,
    voucher: record({ points: needed(number), value: needed(number) }),
  }),
  accounts: record<HqSettings["accounts"]>({ list: list(account), vv: numbersByKey, as_of: number }),
  residents: record<HqSettings["residents"]>({ list: list(resident) }),
  meals,
  screens: byKey(anyRecord),
  boards,
  brand_color: text,
  training,
});
