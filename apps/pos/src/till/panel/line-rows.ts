// The rows of the order panel: which lines share one, and the small print under its name.
import { type DerivedOrder, formatVoucherCode, type OrderLine, type PizzaBase, translate } from "#core";
import { type DisplayGroup, groupLines, itemDetails } from "#frame/display/order-display.ts";
import { courseLabel } from "./courses.ts";

interface LineTag {
  text: string;
  tone?: "held";
  /** Hidden from head office's remote view. */
  secret?: true;
}

export function groupPanelLines(
  lines: readonly OrderLine[],
  order: DerivedOrder | undefined,
): DisplayGroup[] {
  // A line that no longer shares its row, for its price say, stays where it is.
  return groupLines(lines, order, { state: true }).map((group) => ({
    ...group,
    key: group.lines[0]?.line_id ?? group.key,
  }));
}

/** `voucher` is the code that was issued for the line. */
export function lineTags(
  { item, note, seat, course, override, sent, fired }: OrderLine,
  bases?: readonly PizzaBase[],
  voucher?: string,
): LineTag[] {
  const tags: LineTag[] = [];
  // First, or a long row would be cut before it tells whose it is.
  if (seat) tags.push({ text: translate("Seat {seat}", { seat }) });
  if (course) tags.push({ text: courseLabel(course) });
  tags.push(...itemDetails(item, bases).map((text) => ({ text })));
  if (note) tags.push({ text: translate("Note: {note}", { note }) });
  if (override) tags.push({ text: translate("Price changed"), tone: "held" });
  else if (item.price_list) tags.push({ text: item.price_list.name });
  if (voucher) tags.push({ text: formatVoucherCode(voucher), secret: true });
  if (sent) tags.push(fired ? { text: translate("Sent") } : { text: translate("Held"), tone: "held" });
  return tags;
}
