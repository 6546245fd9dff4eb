// A store-wide fact of which the latest event of each key decides, by id.
// Its view is worked out again only after the deciding event of some key has changed.
import { compareText } from "../values/text.ts";

export class Register<E extends { id: string }, View extends object> {
  private readonly deciding = new Map<string, E>();
  private cache: View | undefined;

  constructor(private readonly viewOf: (sortedByKey: [key: string, event: E][]) => View) {}

  offer(key: string, event: E): void {
    const held = this.deciding.get(key);
    if (held && held.id > event.id) return;
    this.deciding.set(key, event);
    this.cache = undefined;
  }

  view(): View {
    this.cache ??= this.viewOf([...this.deciding].sort(([a], [b]) => compareText(a, b)));
    return this.cache;
  }
}
