// Finding and saving customers. The store's own log answers at once; head office adds what it knows.
import { choiceArg, textArg } from "../../commands/arguments.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { customerConsentEvent } from "../../customers/consent.ts";
import { CustomerBook } from "../../customers/customer-book.ts";
import { CustomerCopy, type CustomerCopyHost } from "../../customers/customer-copy.ts";
import { customerSavedEvent, orderCustomerSetEvent } from "../../customers/customer-events.ts";
import type { PastLine } from "../../customers/customer-history.ts";
import { customerIdForPhone, customerIdOf } from "../../customers/phone.ts";
import { planReorder } from "../../customers/reorder.ts";
import type { EventDraft, EventEnvelope } from "../../events/envelope.ts";
import { item } from "../../events/field-kinds.ts";
import { salesChannels } from "../../events/vocabulary.ts";
import { pricingContext } from "../../menu/price-lists.ts";
import type { AddressSuggestions } from "../../protocol/commands/index.ts";
import { failureText } from "../../values/failures.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord, omitAbsent } from "../../values/records.ts";
import type { AgentTable, CommandHandler, CommandHandlers } from "../agent-table.ts";
import type { HeadOffice } from "../head-office.ts";
import type { PageAgent } from "../page-agent.ts";
import { recordDrafts, requireRecording, requireUnwiped } from "../record-drafts.ts";
import { callerOf } from "../sessions.ts";
import { CustomerOrders } from "./customer-orders.ts";

/**
 * Limits only what is asked of head office; local finds come on top.
 */
const mapHitLimit = 6;

/** Where the encrypted copy of head office's cards is kept. */
export interface CustomerFile extends Pick<CustomerCopyHost, "file" | "deviceKey"> {
  /** The events of the customer's orders that the agent no longer folds. */
  pastOrders?(customerId: string): Promise<readonly EventEnvelope[]>;
}

/**
 * Used when the caller gives no file: writing and removing do nothing, and without `pastOrders` no
 * earlier orders are read.
 */
const keptNowhere: CustomerFile = { file: { write() {}, remove() {} }, deviceKey: () => "unused" };

interface CustomerTable extends AgentTable {
  book: CustomerBook;
  copy: CustomerCopy;
}

/** Records the event that `build` makes of a screen's arguments, in the name of who is signed in. */
export async function recordCustomerEvent(
  agent: PageAgent,
  args: CommandArgs,
  build: (input: CommandArgs, now: number) => EventDraft,
): Promise<{ events: number }> {
  // `by` comes last, so the signed-in staff member replaces any `by` that the screen sent along.
  const input = { ...args, by: callerOf(agent, args).staff };
  const events = await recordDrafts(agent, (now) => {
    requireRecording(agent);
    // The agent's id sorts after what the store holds, also when this clock is behind.
    return [{ ...build(input, now), id: undefined }];
  });
  return { events: events.length };
}

/**
 * Checks only what has to hold before a line may go to `planReorder`: a finite quantity and a
 * valid item.
 */
function isPastLine(value: unknown): value is PastLine {
  return isRecord(value) && isFiniteNumber(value.qty) && item(value.item);
}

/**
 * `fold` feeds `book` and `orders` from the agent's events, and the handlers answer from the same
 * two objects. `copy` shares the book and asks `orders` for a customer's events when it needs
 * them, so it sees later ones too.
 */
export function customerTable(agent: PageAgent, headOffice: HeadOffice, kept = keptNowhere): CustomerTable {
  const book = new CustomerBook();
  const orders = new CustomerOrders();
  const copy = new CustomerCopy({
    ...kept,
    book,
    // Asked anew at each use, as the connection comes and goes; undefined means that only local
    // knowledge is left.
    cloud: () => (headOffice.connected() ? headOffice : undefined),
    events: (customerId) => orders.eventsOf(customerId),
  });
  /** The customers whose past orders have been read: those change no more. */
  const recalled = new Set<string>();

  // Puts the events into `orders` only, where `copy` finds them through its `events` callback. The
  // customer is marked after the last event is in, so a read that fails is tried again at the next
  // request.
  async function recallOrders(customerId: string | undefined): Promise<void> {
    if (!customerId || !kept.pastOrders || recalled.has(customerId)) return;
    for (const event of await kept.pastOrders(customerId)) orders.apply(event);
    recalled.add(customerId);
  }

  // Local finds are returned in every case. Being offline or failing at head office only empties
  // `remote` and adds a note.
  async function suggestAddresses(text: string): Promise<AddressSuggestions> {
    const local = book.search(text);
    if (!headOffice.connected()) return { local, remote: [], note: "offline" };
    try {
      const hits = await headOffice.addresses(text, mapHitLimit);
      return { local, remote: hits.map((hit) => ({ ...hit, source: "map" })) };
    } catch (failure) {
      const text = failureText(failure);
      // A timeout reads as "offline" on the screen; any other failure shows its own text.
      return { local, remote: [], note: text === "timeout" ? "offline" : text };
    }
  }

  // The check runs at each call, not when the table is built, so a device wiped in the meantime is
  // refused before the handler reads anything.
  function unlessWiped<Result>(handler: CommandHandler<Result>): CommandHandler<Result> {
    return (args) => {
      requireUnwiped(agent);
      return handler(args);
    };
  }

  // Recording refuses a wiped device by itself.
  const handlers: CommandHandlers = {
    customerSearch: unlessWiped((args) => copy.search(textArg(args, "q") ?? "")),
    addressSuggest: unlessWiped((args) => suggestAddresses(textArg(args, "q") ?? "")),
    customerHistory: unlessWiped(async (args) => {
      const who = omitAbsent({ id: textArg(args, "id"), phone: textArg(args, "phone") });
      // Has to finish before `copy.history` runs, or the history would lack the orders that the
      // agent no longer folds.
      await recallOrders(customerIdOf(who));
      return (await copy.history(who)) ?? null;
    }),
    customerLookup: unlessWiped((args) => {
      const record = book.byPhone(textArg(args, "phone") ?? "");
      return record ? { name: record.name ?? "", phone: record.phone, addresses: record.addresses } : null;
    }),
    repeatPlan: unlessWiped((args) => {
      // Malformed lines are left out without an error, and anything but a list counts as no lines.
      const past = Array.isArray(args.lines) ? args.lines.filter(isPastLine) : [];
      const channel = choiceArg(args, "channel", salesChannels) ?? "counter";
      // Priced for the chosen channel at the present moment, not for the time of the earlier
      // order.
      const pricing = pricingContext(agent.catalog, channel, agent.now());
      return planReorder(agent.catalog, past, agent.projector.state().unavailable, pricing);
    }),
    // `source` follows the spread, so a screen cannot give another one.
    recordConsent: (args) => recordCustomerEvent(agent, { ...args, source: "till" }, customerConsentEvent),
    setOrderCustomer: (args) => recordCustomerEvent(agent, args, orderCustomerSetEvent),
    async saveCustomer(args) {
      await recordCustomerEvent(agent, args, customerSavedEvent);
      // The id is worked out from the phone number, and returned only once the event has been
      // recorded.
      return { customer_id: customerIdForPhone(textArg(args, "phone") ?? "") };
    },
  };

  return {
    book,
    copy,
    handlers,
    status: () => ({ customers: { copy: copy.size, at: copy.copiedAt } }),
    // Both need each event: the book for finding customers, `orders` for their history.
    fold(event) {
      book.apply(event);
      orders.apply(event);
    },
  };
}
