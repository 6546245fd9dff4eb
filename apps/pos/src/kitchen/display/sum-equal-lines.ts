// A round is rung up glass by glass, and made as one: a cook must not count rows with a finger.
import { groupBy, sumBy, type TicketLine } from "#core";

/** One line for all that read the same, with their sum. */
export function sumEqualLines(lines: readonly TicketLine[]): TicketLine[] {
  const asRead = ({ build, kind, note, voided }: TicketLine) => JSON.stringify([build, kind, note, voided]);
  return [...groupBy(lines, asRead).values()].flatMap(([first, ...others]) =>
    first ? { ...first, qty: sumBy([first, ...others], ({ qty }) => qty) } : [],
  );
}
