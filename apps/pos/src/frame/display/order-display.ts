// How an order reads on screens, receipts and the customer display: its lines as rows, the words for an
// item's choices, for a payment and for a delivery platform. Nothing here touches the agent or the page.
import {
  cachedPer,
  canonicalJson,
  type DerivedOrder,
  entryOf,
  giftTotal,
  groupBy,
  isFinished,
  isTabOrder,
  type LineItem,
  lineValue,
  type ModifierPick,
  type OrderLine,
  type OrderPaymentMethod,
  ownEntry,
  type PizzaBase,
  sumBy,
  translate,
  vatOf,
} from "#core";

const paymentMethodLabels = (): Record<OrderPaymentMethod, string> => ({
  cash: translate("Cash"),
  card: translate("Card"),
  qr: translate("QR (SnapScan / Zapper)"),
  voucher: translate("Voucher"),
  account: translate("On account"),
  aggregator: translate("Paid online"),
});

/** Also for a method that only a newer till knows. */
export function paymentMethodLabel(method: string): string {
  return ownEntry(paymentMethodLabels(), method) ?? translate("Paid");
}

export interface DisplayGroup {
  key: string;
  /** The latest of its lines. */
  line: OrderLine;
  lines: OrderLine[];
  qty: number;
  amount: number;
}

export interface GroupingOptions {
  /** Only lines without choices or a note are grouped. */
  plain?: boolean;
  /** Lines that are sent or fired stay apart from those that are not. */
  state?: boolean;
  /** Whether a group stands where its first line does, or its latest. */
  at?: "first" | "last";
}

function hasModifiers({ item, note }: Pick<OrderLine, "item" | "note">): boolean {
  const choices = [item.add, item.remove, item.mods, item.halves, item.slots];
  return Boolean(choices.some((list) => list?.length) || item.open_price || note);
}

/** The lines that a discount or an issued voucher points at. */
function singledOutLineIds(order: DerivedOrder | null | undefined): Set<string | undefined> {
  const lineDiscounts = order?.discounts.filter((discount) => discount.scope === "line") ?? [];
  return new Set([...lineDiscounts, ...(order?.vouchers ?? [])].map((entry) => entry.line_id));
}

function isOneOfAKind({ item, override }: OrderLine): boolean {
  return Boolean(item.kind === "deal" || item.kind === "fee" || item.gift || override);
}

const canonicalItem = cachedPer((item: LineItem) => ({ text: canonicalJson(item) }));

function likeness(line: OrderLine, byState: boolean | undefined): string {
  const state = byState ? [line.sent, line.fired] : [];
  return (
    canonicalItem(line.item).text + JSON.stringify([line.seat ?? 0, line.course ?? 0, line.note ?? "", state])
  );
}

export function groupLines(
  lines: readonly OrderLine[],
  order?: DerivedOrder | null,
  options: GroupingOptions = {},
): DisplayGroup[] {
  const singledOut = singledOutLineIds(order);
  const groups = new Map<string, DisplayGroup>();

  for (const line of lines) {
    const alone = isOneOfAKind(line) || singledOut.has(line.line_id) || (options.plain && hasModifiers(line));
    const key = `${alone ? "line" : "group"}:${line.line_id}`;
    const identity = alone ? key : likeness(line, options.state);
    const group = entryOf(
      groups,
      identity,
      (): DisplayGroup => ({ key, line, lines: [], qty: 0, amount: 0 }),
    );
    group.line = line;
    group.lines.push(line);
    group.qty += line.qty;
    group.amount += lineValue(line);
    if (options.at === "last") {
      groups.delete(identity);
      groups.set(identity, group);
    }
  }
  return [...groups.values()];
}

/** The words among an item's choices: on paper, they are of another language than on some screens. */
export interface DetailWords {
  onBase(name: string): string;
  without(name: string): string;
}

const shownWords: DetailWords = {
  onBase: (name) => translate("{name} base", { name }),
  without: (name) => translate("No {name}", { name }),
};

function baseDetails(
  code: string | undefined,
  bases: readonly PizzaBase[],
  { onBase }: DetailWords,
): string[] {
  if (!code || bases.length === 0 || code === bases[0]?.code) return [];
  const name = bases.find((base) => base.code === code)?.name ?? code;
  return [/base/i.test(name) ? name : onBase(name)];
}

function modifierDetails(mods: readonly ModifierPick[]): string[] {
  const picksByOption = groupBy(mods, (pick) => JSON.stringify([pick.group, pick.option]));
  return [...picksByOption.values()].map((picks) => {
    const qty = sumBy(picks, (pick) => pick.qty);
    const name = picks[0]?.name ?? "";
    return qty > 1 ? `${qty}× ${name}` : name;
  });
}

/** What was chosen with an item, beyond what its name says. For people: the kitchen reads its `build`. */
export function itemDetails(item: LineItem, bases: readonly PizzaBase[] = [], words = shownWords): string[] {
  if (item.slots?.length) {
    return item.slots.map((slot) => {
      const details = itemDetails(slot, bases, words);
      return details.length > 0 ? `${slot.name} (${details.join(", ")})` : slot.name;
    });
  }
  return [
    ...baseDetails(item.base, bases, words),
    ...(item.add ?? []).map(({ name }) => `+ ${name}`),
    ...(item.remove ?? []).map(({ name }) => words.without(name)),
    ...modifierDetails(item.mods ?? []),
  ];
}

/** The VAT inside the total: gift vouchers sold and an untaxed service charge carry none. */
export function orderVat(order: DerivedOrder, rate: number): number {
  const service = order.service_charge;
  const untaxedService = service && !service.taxable ? service.amount : 0;
  return vatOf(order.total - untaxedService - giftTotal(order), rate);
}

export const aggregatorNames = { mrd: "Mr D", ubereats: "Uber Eats" };

export function aggregatorSource(order: DerivedOrder): { name: string; order: string } | undefined {
  const { source = "", display, ref } = order.opened.external ?? {};
  const name = ownEntry(aggregatorNames, source);
  return name ? { name, order: display || ref || "" } : undefined;
}

export function aggregatorLabel(order: DerivedOrder): string {
  const source = aggregatorSource(order);
  return source ? `${source.name} ${source.order}` : "";
}

/** Whether the customer must not see this order's prices yet; `blind` is the store's `blind_order`. */
export function isBlindOrder(order: DerivedOrder | null | undefined, blind: boolean | undefined): boolean {
  if (!order || !blind || order.locked || order.paid !== 0) return false;
  return !isFinished(order) && !isTabOrder(order) && !aggregatorSource(order);
}
