// A card terminal with its driver. A transaction waits for a card until `reply` says how it ends, or ends by
// itself as `answer` says. What the store would refuse to book never reaches the card.
import {
  type CardState,
  type CardTransaction,
  type CommandArgs,
  callerOf,
  decideCommand,
  failureText,
  isCardActive,
  isCardInProgress,
  later,
  permissionFor,
} from "#core";
import type { StandInAgent } from "../store-agent.ts";

const messages = {
  sending: "Sending to the terminal",
  waiting: "Waiting for the card",
  checking: "No answer from the terminal: asking again",
  unknown: "The terminal did not answer. Look at its slip.",
  approved: "Approved",
  declined: "Insufficient funds",
  cancelled: "Cancelled on the terminal",
} satisfies Record<CardState, string>;

const bookedBy = { sale: "addPayment", refund: "refundPayment" };

/** "unrecorded": the card is charged, but the agent fails to book it. */
type TerminalAnswer = Exclude<CardState, "sending" | "waiting"> | "unrecorded";

interface Transaction {
  request: CommandArgs;
  staff: string;
  /** Of a refund. */
  approver?: string;
  entry: CardTransaction;
}

export class CardTerminal {
  /** What the terminal answers by itself, and how long after the start. */
  answer: { with: TerminalAnswer; afterMs: number } | undefined;
  /** Takes the place of that answer, once. */
  next: TerminalAnswer | undefined;
  /** How long a started transaction stays out of the agent's status. */
  listingDelayMs = 0;
  /** False while the till is not set up to reach it. */
  linked = true;
  private readonly started: Transaction[] = [];
  private readonly listed = new Set<Transaction>();
  private readonly firstNumber: number;

  constructor(private readonly agent: StandInAgent) {
    // Beyond every number that an earlier run can have put into the log.
    this.firstNumber = agent.store.log.length + 1;
    agent.model.cards = () => this.transactions();
    agent.plug({
      handlers: {
        startCardPayment: (args) => this.start(args),
        cancelCardPayment: (args) => this.cancel(args),
        resolveCardPayment: (args) => this.resolve(args),
      },
      status: () => (this.linked ? { card: [...this.listed].map(({ entry }) => entry) } : {}),
    });
    agent.pushStatus();
  }

  /** Every time that a card was asked for. */
  transactions(): CardTransaction[] {
    return this.started.map(({ entry }) => entry);
  }

  /** Gives the active transaction this answer. */
  async reply(answer: TerminalAnswer): Promise<void> {
    const transaction = this.started.find(({ entry }) => isCardActive(entry));
    if (!transaction) throw new Error("Nothing is on the terminal");
    await this.end(transaction, answer);
  }

  /** It refuses no second sale for an order: tests want to see every start that a screen lets through. */
  private start(request: CommandArgs): { reference: string } {
    if (!this.linked) throw new Error("This till has no card terminal");
    const { order_id, amount } = request;
    if (typeof order_id !== "string" || typeof amount !== "number")
      throw new Error("Order and amount are needed");
    const kind = request.kind === "refund" ? "refund" : "sale";
    const repeated = this.started.find((earlier) => repeats(earlier, kind, request));
    if (repeated) return { reference: repeated.entry.reference };

    const { model } = this.agent;
    const reference = `C-${this.firstNumber + this.started.length}`;
    const args = { ...request, method: "card", terminal_ref: reference };
    const [booking] = decideCommand(model, { name: bookedBy[kind], args }, model.now());
    if (!booking) throw new Error("That is already recorded on the order");
    const transaction: Transaction = {
      request,
      staff: callerOf(model, request).staff,
      approver: booking.type === "PaymentRefunded" ? booking.data.approved_by : undefined,
      entry: { reference, order_id, kind, amount, state: "sending", message: messages.sending },
    };
    this.started.push(transaction);
    later(this.agent.model, this.listingDelayMs, () => this.askForCard(transaction));
    return { reference };
  }

  private askForCard(transaction: Transaction): void {
    this.listed.add(transaction);
    this.agent.pushStatus();
    if (transaction.entry.state !== "sending") return;
    this.move(transaction, "waiting");
    if (!this.answer) return;
    const answer = this.next ?? this.answer.with;
    this.next = undefined;
    later(this.agent.model, this.answer.afterMs, () => {
      if (isCardInProgress(transaction.entry)) void this.end(transaction, answer);
    });
  }

  private cancel(args: CommandArgs): object {
    const transaction = this.find(args);
    if (!isCardInProgress(transaction.entry)) throw new Error("That card payment has already ended");
    this.move(transaction, "cancelled");
    return {};
  }

  private async resolve(args: CommandArgs): Promise<object> {
    const transaction = this.find(args);
    if (transaction.entry.state !== "unknown")
      throw new Error("That card payment is not waiting for its slip");
    if (!this.isApproved(args)) throw new Error("Manager approval is needed");
    await this.end(transaction, args.approved ? "approved" : "declined");
    return {};
  }

  private isApproved({ approved_by, approval }: CommandArgs): boolean {
    const { guard, catalog } = this.agent.model;
    if (!guard?.people.length) return Boolean(approved_by);
    const approver = guard.approvals.get(approval);
    return !!approver && permissionFor(catalog.hq?.till_roles, approver.role, "tender_correct") === "yes";
  }

  private find({ reference }: CommandArgs): Transaction {
    const transaction = this.started.find(({ entry }) => entry.reference === reference);
    if (!transaction) throw new Error("Unknown card payment");
    return transaction;
  }

  private async end(transaction: Transaction, answer: TerminalAnswer): Promise<void> {
    if (answer !== "approved" && answer !== "unrecorded") return this.move(transaction, answer);
    const terminal_ref = `T-${transaction.entry.reference}`;
    transaction.entry = { ...transaction.entry, terminal_ref };
    try {
      if (answer === "unrecorded") throw new Error("the log could not be written");
      await this.book(transaction, terminal_ref);
      this.move(transaction, "approved");
    } catch (failure) {
      this.move(transaction, "approved", `Approved but not recorded: ${failureText(failure)}`);
    }
  }

  /** The approval was checked at the start, and its token may have run out while the card was awaited. */
  private book({ request, staff, approver, entry }: Transaction, terminal_ref: string) {
    const { model, tables } = this.agent;
    const person = model.guard?.people.find(({ name }) => name === approver);
    const approval = person && model.guard?.approvals.issue(person);
    const vouched = {
      method: "card",
      charged: true,
      terminal_ref,
      approved_by: approver,
      approval,
      operator_id: undefined,
    };
    const args = { ...request, ...vouched };
    return tables.vouchers.runPaying({ name: bookedBy[entry.kind], args, staff, origin: "agent" });
  }

  private move(transaction: Transaction, state: CardState, message: string = messages[state]): void {
    transaction.entry = { ...transaction.entry, state, message };
    this.agent.pushStatus();
  }
}

/** A refund's `payment_id` names the payment, so without a `refund_id` it repeats only one still under way. */
function repeats(
  { request, entry }: Transaction,
  kind: CardTransaction["kind"],
  again: CommandArgs,
): boolean {
  if (entry.kind !== kind || entry.order_id !== again.order_id) return false;
  if (again.refund_id) return request.refund_id === again.refund_id;
  if (request.payment_id !== again.payment_id) return false;
  return kind === "sale"
    ? Boolean(again.payment_id)
    : isCardInProgress(entry) && entry.amount === again.amount;
}
