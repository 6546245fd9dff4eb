// A cache that cannot grow for ever on a page that runs for weeks.

/** When it is full, a new key pushes out the one that was added first. Setting a key again keeps its place. */
export class BoundedMap<K, V> extends Map<K, V> {
  constructor(private readonly limit: number) {
    super();
  }

  override set(key: K, value: V): this {
    super.set(key, value);
    for (const oldest of this.keys()) {
      if (this.size <= this.limit) break;
      this.delete(oldest);
    }
    return this;
  }
}
