// The brand's customers: the regulars from before today, and whatever the store's log has added to them.
import {
  buildItem,
  type Consent,
  CustomerBook,
  type CustomerCard,
  type CustomerRef,
  customerIdForPhone,
  dayMinuteIn,
  dayMs,
  type HistoryOrder,
  type HistorySummary,
  historySummary,
  isEventOf,
  lineValue,
  localCardSearch,
  maskPhone,
  normalisePhone,
  omitAbsent,
  ordersFromEvents,
  sumBy,
} from "#core";
import type { Premises } from "../premises.ts";
import { type Regular, regulars } from "../store/customers.ts";

/**
 * Regulars are listed without ids, so each one's id is worked out from the phone number and
 * compared.
 */
export function regularWithId(id: string): Regular | undefined {
  return Object.values<Regular>(regulars).find(({ phone }) => customerIdForPhone(phone) === id);
}

/**
 * An explicit id wins over one derived from the phone. With neither, or with no customer at all,
 * the answer is undefined.
 */
export function idOfCustomer({ id, phone }: CustomerRef = {}): string | undefined {
  return id ?? (phone ? customerIdForPhone(phone) : undefined);
}

/**
 * Makes up one past order for each entry in `visits`, which counts days back from now: an entry of
 * 7 gives an order dated `now() - 7 * dayMs`. They all share the same lines, priced from the
 * present catalog.
 */
function earlierOrders(
  { store, setting, now }: Premises,
  { name, phone, usual, visits }: Regular,
): HistoryOrder[] {
  const customer = { id: customerIdForPhone(phone), phone: normalisePhone(phone), name };
  const lines = usual.map((input) => ({ qty: 1, item: buildItem(store.catalog, input) }));
  return visits.map((daysAgo) => {
    const at = now() - daysAgo * dayMs;
    return {
      order_id: `${customer.id}-${daysAgo}`,
      store: store.id,
      at,
      business_day: dayMinuteIn(at, setting.timezone).day,
      channel: "phone",
      total: sumBy(lines, lineValue),
      lines,
      customer,
    };
  });
}

/**
 * Keeps the log's order, which `customerHistory` relies on to let a later answer replace an
 * earlier one.
 */
function answersGiven({ store }: Premises, id: string): Consent[] {
  return store.log.flatMap((event) =>
    isEventOf(event, ["CustomerConsent"]) && event.data.customer_id === id ? [event.data.channels] : [],
  );
}

/**
 * Joins what the log says of a customer with the regular's made-up past. Null means that no id
 * could be found, or no phone number for it.
 */
export function customerHistory(premises: Premises, who: CustomerRef): HistorySummary | null {
  const id = idOfCustomer(who);
  if (!id) return null;
  const { log } = premises.store;
  const regular = regularWithId(id);
  const saved = new CustomerBook().applyAll(log).byId(id);
  // Orders from the log come first, so the phone and name fallbacks below prefer them to the
  // regular's.
  const orders = [
    ...ordersFromEvents(log, (customer) => idOfCustomer(customer) === id),
    ...(regular ? earlierOrders(premises, regular) : []),
  ];
  const phone = saved?.phone ?? orders[0]?.customer.phone;
  if (!phone) return null;
  // The regular's own address is a fallback, used only when the log has saved none.
  const home = regular?.address && { ...regular.address, id: `${id}-home`, last_used: 0 };
  // Consent is merged channel by channel, the regular's first and then each logged answer: a yes
  // followed by a logged no ends as no, while channels that the later answer leaves out stay as
  // they were.
  const customer = omitAbsent({
    id,
    phone,
    name: saved?.name ?? orders.find((order) => order.customer.name)?.customer.name,
    addresses: saved?.addresses.length ? saved.addresses : home ? [home] : [],
    consent: Object.assign({}, regular?.consent, ...answersGiven(premises, id)),
    allergies: regular?.allergies,
  });
  return historySummary(customer, orders, "cloud");
}

/** With whole phone numbers, for the copy that a till keeps. */
export function customerCards(premises: Premises): CustomerCard[] {
  const { store } = premises;
  // One customer can be a regular, be saved in the book and have orders too; the set keeps a
  // single card for each id. Orders that name no customer add nothing.
  const ids = new Set([
    ...Object.values(regulars).map(({ phone }) => customerIdForPhone(phone)),
    ...new CustomerBook()
      .applyAll(store.log)
      .all()
      .map((saved) => saved.customer_id),
    ...Object.values(store.state().orders).flatMap((order) => idOfCustomer(order.opened.customer) ?? []),
  ]);
  return [...ids].flatMap((id) => {
    const history = customerHistory(premises, { id });
    if (!history) return [];
    const { customer, visits, last_visit, favourites } = history;
    const favourite = favourites[0]?.name;
    return omitAbsent({ id, phone: customer.phone, name: customer.name, visits, last_visit, favourite });
  });
}

export function searchCustomers(premises: Premises, text: string): CustomerCard[] {
  // Masking comes after the search, so that the search works on whole numbers while the caller
  // sees only masked ones.
  const found = localCardSearch(customerCards(premises), text);
  return found.map((card) => ({ ...card, phone: maskPhone(card.phone), source: "cloud" }));
}
