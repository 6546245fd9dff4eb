// A line must be as quick to add on the hundredth day as on the first: the whole road, from the
// command to the state that the screen is sent.
import { type PageAgent, Projector, runCommand } from "#core";
import { restaurantLog, testCatalog } from "#core/testing";
import { type Contender, compare, prepared } from "./measure.ts";

const catalog = testCatalog();
const linesPerOrder = 10;

async function addingLines(name: string, days: number): Promise<Contender> {
  const projector = new Projector(catalog);
  const log = restaurantLog({ days, ordersPerDay: 100 });
  for (const event of log) projector.apply(event);
  let now = log.at(-1)?.device_time ?? 0;
  const agent: PageAgent = {
    projector,
    catalog,
    device: "bench",
    store: "bench",
    seq: 0,
    now: () => ++now,
    sign: () => "",
  };
  const run = (command: string, args = {}) => runCommand(agent, { name: command, args, staff: "Ann" });
  if (!projector.state().business_day) await run("openDay", { business_day: "2030-01-01" });

  return prepared(
    name,
    () => run("openOrder"),
    async ({ order_id }) => {
      for (let line = 0; line < linesPerOrder; line++)
        await run("addLine", { order_id, line: { sku: "BURGER" } });
      return projector.state();
    },
  );
}

export default async function* () {
  const veteran = await addingLines(`${linesPerOrder} × addLine with 10,000 orders`, 100);
  const novice = await addingLines("with 100", 1);
  // Every run opens an order, so there must be few of them for the small store to stay small.
  yield await compare(veteran, novice, { atMost: 1.5, runs: 2 });
}
