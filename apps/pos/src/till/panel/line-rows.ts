// The rows of the order panel: which lines share one, and the small print under its name.
import {
  buildParts,
  type DerivedOrder,
  formatVoucherCode,
  type LineItem,
  type OrderLine,
  translate,
} from "#core";
import { type DisplayGroup, groupLines } from "#frame/display/order-display.ts";
import { courseLabel } from "./courses.ts";

interface LineTag {
  text: string;
  tone?: "sent" | "held";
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

function choicesOf({ name, build, slots }: LineItem): string[] {
  if (slots?.length) return slots.map((slot) => buildParts(slot.build).join(", "));
  const parts = buildParts(build);
  return parts[0] === name ? parts.slice(1) : parts;
}

/** `voucher` is the code that was issued for the line. */
export function lineTags({ item, note, seat, course, override }: OrderLine, voucher?: string): LineTag[] {
  const tags = choicesOf(item).map((text): LineTag => ({ text }));
  if (note) tags.push({ text: translate("Note: {note}", { note }) });
  if (seat) tags.push({ text: translate("Seat {seat}", { seat }) });
  if (course) tags.push({ text: courseLabel(course) });
  if (override) tags.push({ text: translate("Price changed"), tone: "held" });
  else if (item.price_list) tags.push({ text: item.price_list.name, tone: "sent" });
  if (voucher) tags.push({ text: formatVoucherCode(voucher), secret: true });
  return tags;
}

export function kitchenTag({ sent, fired }: OrderLine): LineTag | undefined {
  if (!sent) return undefined;
  return fired ? { text: translate("Sent"), tone: "sent" } : { text: translate("Held"), tone: "held" };
}
