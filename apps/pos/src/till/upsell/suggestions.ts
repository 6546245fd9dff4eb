// What to suggest with the current order, and what the guest made of it.

import { type Accessor, createEffect, createMemo, createSignal, on, untrack } from "solid-js";
import {
  activeDayparts,
  BoundedMap,
  canGrow,
  liveLines,
  minuteOf,
  omitAbsent,
  storeClock,
  suggestUpsells,
  type UpsellSuggestion,
  type UpsellTag,
  unsentLines,
  upsellArm,
  upsellBasket,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore, orderById, practising } from "#frame/agent/agent-store.ts";
import { isHandWorking } from "#ui/hold-still.ts";
import { createLasting } from "#ui/lasting.ts";
import { currentCustomer } from "../customer/current-customer.ts";
import { addLineToOrder } from "../entry/add-line.ts";
import { currentOrder, currentOrderId } from "../entry/order-entry.ts";
import { canBeOffered } from "./meal-line.ts";
import { UpsellRanker } from "./upsell-ranker.ts";

interface UpsellOrderState {
  /** "h": held out and shown nothing, for head office to compare with. */
  arm: "h" | "t";
  shown: Map<string, UpsellTag>;
  /** The keys of the suggestions that were taken or declined. */
  done: Set<string>;
  current: string[];
  newShown: UpsellTag[];
  newDeclined: string[];
  noted: boolean;
}

type Usuals = { sku: string; count: number }[];

const upsellStates = new BoundedMap<string, UpsellOrderState>(300);
/** Null while the question is out, and after it failed. */
const customerUsualsCache = new BoundedMap<string, Usuals | null>(500);
const [upsellTick, bumpUpsellTick] = createSignal(undefined, { equals: false });
const [customerUsualsTick, bumpUsualsTick] = createSignal(undefined, { equals: false });
const upsellRanker = new UpsellRanker(
  async (question) => (await agentCommand("upsellRank", question, 1500)).order,
);

function upsellConfig() {
  const settings = agentStore.catalog?.hq?.upsell;
  return settings?.cfg?.enabled ? settings : undefined;
}

function upsellStateFor(orderId: string, holdoutPct: number | undefined): UpsellOrderState {
  const known = upsellStates.get(orderId);
  if (known) return known;
  const arm = upsellArm(orderId, holdoutPct);
  const state: UpsellOrderState = {
    arm,
    shown: new Map(),
    done: new Set(),
    current: [],
    newShown: [],
    newDeclined: [],
    noted: false,
  };
  upsellStates.set(orderId, state);
  return state;
}

export function upsellTag({ key, source, rule }: UpsellSuggestion): UpsellTag {
  return omitAbsent<UpsellTag>({ k: key, s: source, r: rule || undefined });
}

async function fetchUsuals(key: string, who: { id?: string; phone?: string }): Promise<void> {
  customerUsualsCache.set(key, null);
  const history = await agentCommand("customerHistory", who, 6000).catch(() => null);
  if (!history) return;
  const favourites = Object.values(history.customer.consent).some(Boolean) ? history.favourites : [];
  customerUsualsCache.set(
    key,
    favourites.flatMap(({ line: { item }, count }) =>
      item.kind === "deal" ? [] : [{ sku: item.sku, count }],
    ),
  );
  bumpUsualsTick();
}

function customerUsuals(): Usuals | undefined {
  customerUsualsTick();
  // Practice knows no customer, and the cache would keep that answer for the real one.
  if (!upsellConfig()?.cfg?.sources?.history || practising()) return undefined;
  const { id, phone } = currentCustomer() ?? {};
  const key = id || phone;
  if (!key) return undefined;
  if (!customerUsualsCache.has(key)) void fetchUsuals(key, { id, phone });
  return customerUsualsCache.get(key) ?? undefined;
}

function suggest(dealOffer: string | undefined): UpsellSuggestion[] {
  const [dev, order, catalog] = [upsellConfig(), currentOrder(), agentStore.catalog];
  const lines = liveLines(order);
  if (!dev || !order || !catalog || !canGrow(order) || lines.length === 0) return [];
  const state = upsellStateFor(order.id, dev.cfg?.holdout_pct);
  const limit = (dev.cfg?.max_shown ?? 0) - (dealOffer ? 1 : 0);
  if (state.arm === "h" || limit <= 0) return [];

  const gone = [...state.shown.keys()].filter((key) => !state.current.includes(key));
  const now = agentNow();
  const { day: weekday, hm } = storeClock(now);
  const minutes = minuteOf(hm);
  const last = unsentLines(order).pop()?.item;
  const { channel, guests } = order.opened;
  const sale = {
    channel,
    basket: upsellBasket(lines),
    trigger: last?.kind === "deal" ? undefined : last?.sku,
  };
  const candidates = suggestUpsells({
    ...sale,
    catalog,
    dev,
    minutes,
    weekday,
    unavailable: agentStore.state?.unavailable ?? [],
    covers: (order.covers ?? guests) || undefined,
    usual: customerUsuals(),
    offered: [...state.done, ...gone, ...(dealOffer ? [`deal:${dealOffer}`] : [])],
    price: { at: now, channel, tz: catalog.hq?.timezone },
  }).filter((suggestion) => canBeOffered(order, suggestion));
  if (!dev.ai || practising() || candidates.length <= limit) return candidates.slice(0, limit);
  const [daypart] = activeDayparts(catalog, minutes);
  return upsellRanker.order({ ...sale, scope: order.id, daypart, candidates }).slice(0, limit);
}

const currentState = () => upsellStates.get(currentOrderId() ?? "");

/** Given the id of the deal that the order panel offers already. */
export function upsellSuggestions(
  dealOfferKey: Accessor<string | undefined>,
): Accessor<readonly UpsellSuggestion[]> {
  const [list, setList] = createSignal<readonly UpsellSuggestion[]>([]);
  const found = createMemo(() => {
    upsellTick();
    return suggest(dealOfferKey());
  });
  // Nothing new comes up under a working hand. What nobody has seen is not reported as shown, and can still be offered.
  createEffect(() => {
    const isStillFound = ({ key }: UpsellSuggestion) => found().some((each) => each.key === key);
    const suggestions = isHandWorking() ? untrack(list).filter(isStillFound) : found();
    setList(suggestions);
    const state = currentState();
    if (!state) return;
    // What waits for the hand to rest is not gone.
    state.current = found().map(({ key }) => key);
    for (const tag of suggestions.map(upsellTag)) {
      if (state.shown.has(tag.k)) continue;
      state.shown.set(tag.k, tag);
      state.newShown.push(tag);
    }
  });
  return list;
}

/** Whether its line was added. */
export async function acceptUpsell(suggestion: UpsellSuggestion): Promise<boolean> {
  const order = currentOrder();
  if (!order || !(await addLineToOrder(suggestion.input, { upsell: upsellTag(suggestion) }))) return false;
  markUpsellDone(suggestion, order.id);
  return true;
}

export function declineUpsell(suggestion: UpsellSuggestion): void {
  const state = currentState();
  if (state && !state.done.has(suggestion.key)) state.newDeclined.push(suggestion.key);
  markUpsellDone(suggestion);
}

/** The suggestion is not made again on that order. */
export function markUpsellDone({ key }: UpsellSuggestion, orderId = currentOrderId()): void {
  upsellStates.get(orderId ?? "")?.done.add(key);
  bumpUpsellTick();
}

/** An order's first report goes out even when empty: it records the order's arm. */
async function flushUpsellNotes(order_id: string): Promise<void> {
  const state = upsellStates.get(order_id);
  // As practice starts and ends, the order that is left belongs to the other agent.
  if (!state || !upsellConfig() || !orderById(order_id)) return;
  const [shown, declined] = [state.newShown.splice(0), state.newDeclined.splice(0)];
  if (state.noted && shown.length + declined.length === 0) return;
  try {
    await agentCommand("noteUpsell", { order_id, shown, declined });
    state.noted = true;
  } catch {
    state.newShown.unshift(...shown);
    state.newDeclined.unshift(...declined);
  }
}

createLasting(() => {
  const settledId = createMemo(() => {
    const order = currentOrder();
    return order?.status === "paid" || order?.status === "closed" ? order.id : undefined;
  });
  createEffect(on(currentOrderId, (_id, left) => left && void flushUpsellNotes(left)));
  createEffect(on(settledId, (id) => id && void flushUpsellNotes(id)));
});
