// What the generated restaurant does beside its orders: meals of residents on account, customers who come again,
// the roster, counts in parts, and a gift voucher that one customer buys every day.

import { addDays } from "../formats/days.ts";
import { giftVoucherItem } from "../sales/vouchers/voucher-lines.ts";
import { testDay, testOpening } from "./events.ts";
import type { Scene } from "./restaurant-scene.ts";

const mealsADay = 20;
const savesADay = 15;
/**
 * With fifteen saves a day among 2000, the same customer comes back over a longer log.
 */
const customers = 2000;

/**
 * Cannot clash with a saved customer: those are numbered below 2000 and padded, so customer 42 has
 * +27820000042.
 */
export const faithfulCustomer = "+27821234567";

/**
 * Built from the date and the place, so the morning that serves a meal can name the booking
 * written the day before without keeping it.
 */
const mealId = (day: string, place: number) => `${day}/meal ${place}`;

/**
 * Runs after opening and before the orders. From the second day on, the meals served are those
 * that the previous morning booked.
 */
export function officeWork(scene: Scene): void {
  serveMeals(scene);
  bookMeals(scene);
  saveCustomers(scene);
  sellVoucher(scene);
  if (scene.troubled) useKiosk(scene);
  const { record, dice, newId, day, now } = scene;
  const staff = { staff: "ann", name: "ann", reason: "Ill", by: "ann", approved_by: "ann" };
  record("till-1", "RosterChanged", { ...staff, change_id: newId(), shift_id: day, day, kind: "sick" });
  // Three mornings in ten start a draft and seven in ten of those finish it, so about 9% of
  // mornings leave a draft open.
  if (dice.chance(0.3)) {
    const draft = { draft_id: newId(), kind: "full" as const, lines: [], started_at: now, by: "ann" };
    record("till-1", "StockCountDrafted", draft);
    const lines = [{ code: "CAN", qty: dice.below(50), at: now }];
    // Spreading the draft gives the count its `draft_id`, which ties the two together; only the
    // lines are replaced.
    if (dice.chance(0.7)) record("till-1", "StockCounted", { ...draft, count_id: newId(), lines });
  }
}

function bookMeals({ record, day }: Scene): void {
  const date = addDays(day, 1);
  for (let place = 0; place < mealsADay; place++) {
    const meal = { date, daypart: "lunch", option: "A", service: "eat_in", estate: "Oaks" } as const;
    record("till-1", "MealBooked", {
      ...meal,
      booking_id: mealId(date, place),
      resident: `R${place}`,
      by: "ann",
    });
  }
}

/** One in twenty stays booked for ever. */
function serveMeals({ record, dice, newId, day }: Scene): void {
  for (let place = 0; place < mealsADay; place++) {
    if (dice.chance(0.05)) continue;
    // The charge and the collection share this record, so both carry the same `posting_id` and
    // amount. A meal that is not collected is charged as well.
    const meal = { booking_id: mealId(day, place), posting_id: newId(), amount: 5000, by: "ann" };
    const account = dice.pick(["oaks", "elms"]);
    record("till-2", "AccountPosted", { ...meal, account, name: account, kind: "charge" });
    record("till-2", dice.chance(0.9) ? "MealCollected" : "MealNoShow", meal);
  }
}

function saveCustomers({ record, dice, now }: Scene): void {
  for (let left = savesADay; left > 0; left--) {
    const customer = dice.below(customers);
    // The street line follows from the customer alone, so one customer can have the same address
    // under up to three ids. Name, address and notes are each left out half of the time, since
    // spreading `false` adds nothing.
    const [id, line] = [`a${dice.below(3)}`, `${customer} Oak Road`];
    record("till-3", "CustomerSaved", {
      customer_id: `c${customer}`,
      phone: `+2782${String(customer).padStart(7, "0")}`,
      ...(dice.chance(0.5) && { name: `Guest ${dice.below(3)}` }),
      ...(dice.chance(0.5) && { address: { id, line, ...(dice.chance(0.5) && { notes: "Bell" }) } }),
      used_at: now,
      by: "ann",
    });
  }
}

function sellVoucher({ record, dice, newId }: Scene): void {
  const [order_id, line_id] = [newId(), newId()];
  record("till-1", "OrderOpened", testOpening(order_id, { customer: { phone: faithfulCustomer } }));
  record("till-1", "LineAdded", { order_id, line_id, qty: 1, item: giftVoucherItem(5000) });
  // The order that buys a voucher also spends one: the discount carries a new voucher id each day.
  const promo = { scope: "order", kind: "amount", value: 500, reason: "voucher", voucher: newId() } as const;
  record("till-1", "DiscountApplied", { order_id, discount_id: newId(), ...promo, by: "ann" });
  record("till-1", "PaymentAdded", { order_id, payment_id: newId(), method: "card", amount: 5000 });
  // Pads to twelve digits with ones, so 42 becomes 111111111142 and a code never starts with a
  // zero.
  const code = String(dice.below(1e9)).padStart(12, "1");
  record("till-1", "VoucherIssued", { code, order_id, line_id, amount: 5000, source: "till", by: "ann" });
  record("till-1", "OrderClosed", { order_id });
}

/** Nobody ever cashes up its drawer. */
function useKiosk({ record, dice, newId, day }: Scene): void {
  const [order_id, payment_id] = [newId(), newId()];
  // The shift is opened on the first day only, under a fixed id, and stays open through all later
  // days.
  if (day === testDay) {
    record("kiosk", "ShiftOpened", { shift_id: "kiosk", drawer: "kiosk", float: 0, by: "ann" });
  }
  record("kiosk", "OrderOpened", testOpening(order_id));
  record("kiosk", "PaymentAdded", { order_id, payment_id, method: "cash", amount: 3000 });
  // Names the payment by id and takes its full 3000 from cash, so the correction moves the whole
  // payment to card.
  const correction = { order_id, payment_id, correction_id: newId(), amount: 3000, from: "cash" } as const;
  const signed = { reason: "Mistake", by: "ann", approved_by: "ann" };
  if (dice.chance(0.5)) record("kiosk", "TenderCorrected", { ...correction, ...signed, to: "card" });
  // Drawn apart from the correction, so a payment can have both, one or neither.
  if (dice.chance(0.5)) record("kiosk", "TipEntered", { order_id, payment_id, tip: 100, by: "ann" });
  record("kiosk", "OrderClosed", { order_id });
}
