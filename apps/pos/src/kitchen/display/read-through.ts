// A ticket may be higher than its column. With keys alone, a cook reads it page by page before it can be bumped.

/** Shown on two pages, of an item that is itself higher than one. */
const overlap = 0.2;
const slackPx = 1;

/** The ticket that was last looked at, and how far down it has been in sight without a gap. */
let read: { ticket?: Element; to: number } = { to: 0 };

/** Of the bar on each edge beyond which there is more. */
export const markHeight = (column: Element) =>
  Number.parseFloat(getComputedStyle(column).scrollPaddingTop) || 0;
/** What can be seen of the column between its marks. */
const pageHeight = (column: Element) => column.clientHeight - 2 * markHeight(column);

export function scrollPage(column: Element, direction: 1 | -1): void {
  column.scrollBy(0, direction * pageHeight(column) * (1 - overlap));
}

/** All measured from the top of the page. */
function look(ticket: Element) {
  const column = ticket.closest(".kds-scroll");
  const lines = ticket.querySelector(".kds-lines");
  if (!column || !lines) return undefined;
  const start = column.getBoundingClientRect().top + markHeight(column);
  const placeOf = (part: Element) => {
    const { top, bottom } = part.getBoundingClientRect();
    return { top: top - start, bottom: bottom - start };
  };
  const page = pageHeight(column);
  const { top, bottom } = placeOf(lines);
  if (ticket !== read.ticket) read = { ticket, to: 0 };
  if (top + read.to >= -slackPx) read.to = Math.max(read.to, page - top);
  const items = Array.from(lines.querySelectorAll(".build-line, .kds-note"), placeOf);
  return { column, page, top, bottom, items, unread: top + read.to };
}

/** The next page begins with the item that `end` cuts. */
function goOn({ column, page, items }: NonNullable<ReturnType<typeof look>>, end: number): void {
  const cut = items.find(({ bottom }) => bottom > end);
  column.scrollBy(0, cut && cut.top > slackPx ? Math.min(cut.top, end) : end - page * overlap);
}

/** False when there is no more of it in that direction. */
export function turnPage(ticket: Element, direction: 1 | -1): boolean {
  const seen = look(ticket);
  if (!seen) return false;
  const { column, page, top, bottom } = seen;
  const isMore = direction > 0 ? bottom > page + slackPx : top < -slackPx;
  if (isMore && direction > 0) goOn(seen, page);
  else if (isMore) scrollPage(column, -1);
  return isMore;
}

/** Whether all of it has been in sight. If not, it goes on where that ended. */
export function isReadThrough(ticket: Element): boolean {
  const seen = look(ticket);
  if (!seen || seen.unread >= seen.bottom - slackPx) return true;
  goOn(seen, seen.unread);
  return false;
}

/** One that is higher than its column begins at its beginning, from wherever one comes. */
export function bringIntoSight(ticket: Element): void {
  const isBegun = ticket === read.ticket;
  const { page = Infinity } = look(ticket) ?? {};
  const block = !isBegun && ticket.clientHeight > page ? "start" : "nearest";
  ticket.scrollIntoView({ block, inline: "nearest" });
}
