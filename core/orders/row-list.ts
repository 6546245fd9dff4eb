// A list of the state that grows for as long as the log does: one row a key, made from the key's first
// event, in the order of event ids. A change makes only its own row; all others keep their identity.
import { compareById } from "../events/compare-by-id.ts";
import { placeOf } from "../values/sorted-list.ts";

export class RowList<E extends { id: string }, Row> {
  private readonly firstByKey = new Map<string, E>();
  /** The event at each index made the row at that index. */
  private readonly events: E[] = [];
  private readonly rows: Row[] = [];
  private shown: Row[] | undefined;

  constructor(private readonly rowOf: (event: E) => Row) {}

  offer(key: string, event: E): void {
    const held = this.firstByKey.get(key);
    if (held && held.id < event.id) return;
    if (held) this.splice(held, 1, []);
    this.splice(event, 0, [event]);
    this.firstByKey.set(key, event);
  }

  /** For a row that also reads something besides its event. */
  remake(key: string): void {
    const event = this.firstByKey.get(key);
    if (event) this.splice(event, 1, [event]);
  }

  /** None while there is no row. A list that was handed out never changes. */
  view(): Row[] | undefined {
    if (this.rows.length > 0) this.shown ??= this.rows.slice();
    return this.shown;
  }

  private splice(at: E, removed: number, added: E[]): void {
    const index = placeOf(this.events, at, compareById);
    this.events.splice(index, removed, ...added);
    this.rows.splice(index, removed, ...added.map(this.rowOf));
    this.shown = undefined;
  }
}
