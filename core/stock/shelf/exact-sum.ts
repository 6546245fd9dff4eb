// A sum that comes out the same in whatever order its terms were added or taken off again, which a
// plain floating-point sum does not: units and billionths are kept apart, both as whole numbers.

const billion = 1e9;

export class ExactSum {
  private units = 0;
  private billionths = 0;

  add(term: number): this {
    const units = Math.trunc(term);
    const fraction = (term - units) * billion;
    this.units += units;
    // Halves round away from zero, so that a term and its negative always cancel.
    this.billionths += fraction < 0 ? -Math.round(-fraction) : Math.round(fraction);
    return this;
  }

  get value(): number {
    return (this.units * billion + this.billionths) / billion;
  }
}

export function exactSumBy<T>(items: Iterable<T>, termOf: (item: T) => number): number {
  const sum = new ExactSum();
  for (const item of items) sum.add(termOf(item));
  return sum.value;
}
