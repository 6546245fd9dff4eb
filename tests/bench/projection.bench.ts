// A web till folds its whole log at every start, also after a year of sales, and takes the state after
// every command. Both figures include the stock ledger and the staff clock.
import { type EventEnvelope, groupBy, Projector } from "#core";
import { restaurantLog, testCatalog } from "#core/testing";
import { compare, prepared, repeated } from "./measure.ts";

const catalog = testCatalog();

function folded(events: readonly EventEnvelope[]): Projector {
  const projector = new Projector(catalog);
  for (const event of events) projector.apply(event);
  const { quarantined, tickets } = projector.state();
  if (quarantined.length > 0 || tickets.length === 0) throw new Error("The log was not folded whole");
  return projector;
}

function wholeLog(log: readonly EventEnvelope[]) {
  const stored = JSON.stringify(log);
  const parse = (): EventEnvelope[] => JSON.parse(stored);
  return compare(prepared("100,000 events and the state", parse, folded), repeated("JSON.parse", parse), {
    atMost: 4,
    rounds: 7,
  });
}

/**
 * A whole day is timed, event by event, so that every kind counts as often as it happens. As in a command,
 * the list of all tickets is not read: whoever reads or sends that pays by its length.
 */
function eventByEvent(name: string, next: () => { projector: Projector; day: readonly EventEnvelope[] }) {
  return {
    name,
    time() {
      const { projector, day } = next();
      const start = performance.now();
      for (const event of day) {
        projector.apply(event);
        projector.state();
      }
      return (performance.now() - start) / day.length;
    },
  };
}

function oneMoreEvent(log: readonly EventEnvelope[]) {
  const days = [...groupBy(log, (event) => event.business_day).values()];
  const veteran = folded(days.slice(0, 100).flat());
  const [veteransDays, novicesDays] = [days.slice(100), days.slice(100)];
  const take = (left: EventEnvelope[][]) => left.shift() ?? [];
  return compare(
    eventByEvent("one more event with 10,000 orders", () => ({
      projector: veteran,
      day: take(veteransDays),
    })),
    eventByEvent("with 100", () => ({ projector: folded(days[99] ?? []), day: take(novicesDays) })),
    { atMost: 1.5, runs: 1 },
  );
}

export default async function* () {
  // As read from storage, where no two events share an object or a text.
  const log: EventEnvelope[] = JSON.parse(JSON.stringify(restaurantLog({ days: 125, ordersPerDay: 100 })));
  yield await wholeLog(log.slice(0, 100_000));
  yield await oneMoreEvent(log);
}
