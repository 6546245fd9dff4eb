// A till for tests: a projection, commands run as an agent runs them, and a clock that gains a second with
// each. It neither signs nor stores, so it answers at once and a refusal is simply thrown.

import type { PageAgent } from "../agent/page-agent.ts";
import { recordDraftsNow } from "../agent/record-drafts.ts";
import { decideCommand } from "../agent/run-command.ts";
import type { CommandName } from "../agent/till-commands.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { CommandArgs } from "../commands/context.ts";
import type { EventDraft, StoreEvent } from "../events/envelope.ts";
import { isStoreEvent } from "../events/validate-event.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { Projector } from "../orders/projector.ts";
import type { TillState } from "../orders/till-state.ts";
import { testCatalog } from "./catalog.ts";
import { testDay, testDayStart } from "./events.ts";

export interface TillOptions extends Partial<Omit<PageAgent, "now">> {
  /** False: `testDay` is not opened. */
  dayOpen?: boolean;
}

export class TestTill {
  readonly agent: PageAgent;
  now = testDayStart;
  staff = "Ann";

  constructor(catalog: Catalog, options: Partial<PageAgent>) {
    const projector = new Projector(catalog);
    const now = () => this.now;
    this.agent = {
      projector,
      catalog,
      device: "till-1",
      store: "store-1",
      seq: 0,
      now,
      sign: () => "",
      ...options,
    };
  }

  get state(): TillState {
    return this.agent.projector.state();
  }

  order(id: string): DerivedOrder {
    const order = this.state.orders[id];
    if (!order) throw new Error(`The till has no order ${id}`);
    return order;
  }

  /** Gives the events that the command recorded. It is the agent's own run, so it may play the cloud. */
  run(name: CommandName, args: CommandArgs = {}): StoreEvent[] {
    return this.record(
      decideCommand(this.agent, { name, args, staff: this.staff, origin: "agent" }, this.agent.now()),
    );
  }

  /** For events that no command of the till makes. */
  record(drafts: readonly EventDraft[]): StoreEvent[] {
    const events = recordDraftsNow(this.agent, drafts);
    this.now += 1000;
    return events.filter(isStoreEvent);
  }

  /** Opens an order with a line for each sku, and gives its id. */
  open(args: CommandArgs = {}, ...skus: string[]): string {
    const [opened] = this.run("openOrder", args);
    if (opened?.type !== "OrderOpened") throw new Error("No order was opened");
    for (const sku of skus) this.add(opened.data.order_id, sku);
    return opened.data.order_id;
  }

  /** Adds a line and gives its id. */
  add(order_id: string, sku: string, args: CommandArgs = {}): string {
    const [added] = this.run("addLine", { order_id, line: { sku }, ...args });
    if (added?.type !== "LineAdded") throw new Error("No line was added");
    return added.data.line_id;
  }
}

/** A till over `testCatalog(catalog)`, with the trading day open. */
export function till(
  catalog: Partial<Catalog> = {},
  { dayOpen = true, ...options }: TillOptions = {},
): TestTill {
  const made = new TestTill(testCatalog(catalog), options);
  if (dayOpen) made.run("openDay", { business_day: testDay });
  return made;
}
