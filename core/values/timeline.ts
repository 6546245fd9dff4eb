// Entries in the order of their time, whatever the order in which they were added. Adding only
// appends; the sorting is done at the next read, and reaches back no further than the oldest newcomer.

import { firstIndexWhere } from "./sorted-list.ts";
import { compareText } from "./text.ts";

export interface Timed {
  readonly t: number;
  /** The id of the event behind the entry, which orders entries of one instant. */
  readonly event: string;
}

export function compareTimed(a: Timed, b: Timed): number {
  return a.t - b.t || compareText(a.event, b.event);
}

export class Timeline<T extends Timed> {
  private sorted: T[] = [];
  private added: T[] = [];

  add(entry: T): void {
    this.added.push(entry);
  }

  all(): readonly T[] {
    const oldest = this.added.sort(compareTimed)[0];
    if (!oldest) return this.sorted;
    const overtaken = this.sorted.splice(firstIndexWhere(this.sorted, (e) => compareTimed(e, oldest) > 0));
    const tail = overtaken.length > 0 ? overtaken.concat(this.added).sort(compareTimed) : this.added;
    if (this.sorted.length === 0) this.sorted = tail;
    else for (const entry of tail) this.sorted.push(entry);
    this.added = [];
    return this.sorted;
  }

  /** From the first entry whose time has `started` up to, but without, the first whose time has `ended`. */
  slice(started: (t: number) => boolean, ended: (t: number) => boolean): T[] {
    const all = this.all();
    return all.slice(
      firstIndexWhere(all, ({ t }) => started(t)),
      firstIndexWhere(all, ({ t }) => ended(t)),
    );
  }
}
