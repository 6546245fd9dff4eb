// A store-wide fact of which one event per key decides: the first or the latest by id.
// Its view is worked out again only after the deciding event of some key has changed.

export class Register<E extends { id: string }, View> {
  private readonly deciding = new Map<string, E>();
  private cache: { view: View } | undefined;

  constructor(
    private readonly wins: "first" | "latest",
    private readonly viewOf: (deciding: ReadonlyMap<string, E>) => View,
  ) {}

  offer(key: string, event: E): void {
    const held = this.deciding.get(key);
    if (held && (this.wins === "first" ? held.id < event.id : held.id > event.id)) return;
    this.deciding.set(key, event);
    this.invalidate();
  }

  /** For a view that also reads something besides the deciding events. */
  invalidate(): void {
    this.cache = undefined;
  }

  view(): View {
    this.cache ??= { view: this.viewOf(this.deciding) };
    return this.cache.view;
  }
}
