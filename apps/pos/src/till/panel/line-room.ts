// The lines come first: any three neighbours can be read. What the panel shows beside them gets the room that is left,
// in the order of its use, and folds away where there is none. Only the page knows how high a name is, so it is measured.

const readable = 3;
/** The height of a button. So much is kept for each of three lines, also before they are there. */
const leastRowPx = 48;
/** The height of a row whose name takes two lines. Higher rows are set in small type. */
const highRowPx = 78;
/** The line height of the small type, and the padding of a row that is set in it. */
const smallLinePx = 16;
const smallRowEdgesPx = 8;

/** Offers lie over the hint, and fold with it. */
const partsByUse = ["order-place", "order-hint", "resident-card", "customer-strip", "order-details"];

/** Including the margins and the gap that go when the part folds. */
function heightOf(element: HTMLElement | null): number {
  if (!element?.parentElement) return 0;
  const { marginTop, marginBottom } = getComputedStyle(element);
  const { rowGap } = getComputedStyle(element.parentElement);
  const beside = [marginTop, marginBottom, rowGap].map((length) => Number.parseFloat(length) || 0);
  return beside.reduce((sum, length) => sum + length, element.offsetHeight);
}

/** Removing a class that a row does not have would count as a change of the row. */
function unmark(rows: readonly HTMLElement[], mark: string): void {
  for (const row of rows) if (row.classList.contains(mark)) row.classList.remove(mark);
}

export function setLongRowsSmall(rows: readonly HTMLElement[]): void {
  unmark(rows, "tight");
  const high = rows.filter((row) => row.offsetHeight > highRowPx);
  for (const row of high) row.classList.add("tight");
}

function isOverflowing(row: HTMLElement): boolean {
  const words = row.querySelector(".line-text");
  return words !== null && words.scrollHeight > words.clientHeight + smallLinePx / 2;
}

/** What the highest neighbours need. Where that is more than there is, each is cut to its share. */
function neededBy(rows: readonly HTMLElement[], room: number): number {
  const neighbours = Array.from({ length: Math.max(1, rows.length - readable + 1) }, (_, first) =>
    rows.slice(first, first + readable),
  );
  const heightOfAll = (some: readonly HTMLElement[]) => some.reduce((sum, row) => sum + row.offsetHeight, 0);

  unmark(rows, "cut");
  const cut = new Set(neighbours.filter((some) => heightOfAll(some) > room).flat());
  for (const row of cut) row.classList.add("cut");
  unmark(
    [...cut].filter((row) => !isOverflowing(row)),
    "cut",
  );
  return Math.max(readable * leastRowPx, ...neighbours.map(heightOfAll));
}

/** The parts that have to fold. It measures, so all parts must be shown when it is called. */
export function partsWithoutRoom(panel: HTMLElement): HTMLElement[] {
  if (panel.offsetHeight === 0) return [];
  const find = (name: string) => panel.querySelector<HTMLElement>(`.${name}`);
  const besideLines =
    heightOf(find("order-head")) + heightOf(find("order-foot")) - heightOf(find("order-details"));
  const room = panel.clientHeight - besideLines;
  const rows = [...panel.querySelectorAll<HTMLElement>(".rows > li")];
  const share = room / Math.min(readable, rows.length);
  const shareLines = Math.floor((share - smallRowEdgesPx) / smallLinePx);
  panel.style.setProperty("--share-lines", String(shareLines));

  setLongRowsSmall(rows);
  let left = room - neededBy(rows, room);
  return partsByUse.flatMap((name) => {
    const part = find(name);
    const height = heightOf(part);
    // Under an on-screen keyboard there is no room at all.
    if (!part || height <= left || part.querySelector("input:focus")) {
      left -= height;
      return [];
    }
    // Once a part has no room, all that are of less use fold too, even if one of them would fit.
    left = 0;
    return name === "order-hint" ? [part, ...panel.querySelectorAll<HTMLElement>(".offer")] : part;
  });
}
