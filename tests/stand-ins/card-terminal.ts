// A card terminal with its driver, linked to a stand-in agent. A transaction waits for a card until the test
// says how it ends, or ends by itself as `answer` says.
import {
  type CardState,
  type CardTransaction,
  type CommandArgs,
  failureText,
  isCardActive,
  isCardInProgress,
} from "#core";
import type { StandInAgent } from "./store-agent.ts";

const messages = {
  sending: "Sending to the terminal",
  waiting: "Waiting for the card",
  checking: "No answer from the terminal: asking again",
  unknown: "The terminal did not answer. Look at its slip.",
  approved: "Approved",
  declined: "Insufficient funds",
  cancelled: "Cancelled on the terminal",
} satisfies Record<CardState, string>;

/** "unrecorded": the card is charged, but the agent fails to book it. */
export type TerminalAnswer = Exclude<CardState, "sending" | "waiting"> | "unrecorded";

interface Sale {
  request: CommandArgs;
  entry: CardTransaction;
}

export class CardTerminal {
  /** What the terminal answers by itself, and how long after the start. */
  answer: { with: TerminalAnswer; afterMs: number } | undefined;
  /** How long a started transaction stays out of the agent's status. */
  listingDelayMs = 0;
  private readonly sales: Sale[] = [];
  private readonly listed = new Set<Sale>();

  constructor(private readonly agent: StandInAgent) {
    agent.handle("startCardPayment", (args) => this.start(args));
    agent.handle("cancelCardPayment", (args) => this.cancel(args));
    agent.handle("resolveCardPayment", (args) => this.resolve(args));
    this.publish();
  }

  /** Every time that a card was asked for. */
  transactions(): CardTransaction[] {
    return this.sales.map(({ entry }) => entry);
  }

  /** Gives the active transaction this answer. */
  async reply(answer: TerminalAnswer): Promise<void> {
    const sale = this.sales.find(({ entry }) => isCardActive(entry));
    if (!sale) throw new Error("Nothing is on the terminal");
    await this.end(sale, answer);
  }

  /** It refuses no second sale for an order: tests want to see every start that a screen lets through. */
  private start(request: CommandArgs): { reference: string } {
    const { order_id, amount, payment_id } = request;
    if (typeof order_id !== "string" || typeof amount !== "number")
      throw new Error("Order and amount are needed");
    const repeated = this.sales.find((sale) => payment_id && sale.request.payment_id === payment_id);
    if (repeated) return { reference: repeated.entry.reference };

    const reference = `C-${this.sales.length + 1}`;
    const sale: Sale = {
      request,
      entry: { reference, order_id, kind: "sale", amount, state: "sending", message: messages.sending },
    };
    this.sales.push(sale);
    setTimeout(() => this.askForCard(sale), this.listingDelayMs);
    return { reference };
  }

  private askForCard(sale: Sale): void {
    this.listed.add(sale);
    this.publish();
    if (sale.entry.state !== "sending") return;
    this.move(sale, "waiting");
    const { answer } = this;
    if (answer) setTimeout(() => isCardInProgress(sale.entry) && this.end(sale, answer.with), answer.afterMs);
  }

  private cancel(args: CommandArgs): object {
    const sale = this.find(args);
    if (!isCardInProgress(sale.entry)) throw new Error("That card payment has already ended");
    this.move(sale, "cancelled");
    return {};
  }

  private async resolve(args: CommandArgs): Promise<object> {
    const sale = this.find(args);
    if (sale.entry.state !== "unknown") throw new Error("That card payment is not waiting for its slip");
    if (!args.approved_by) throw new Error("Manager approval is needed");
    await this.end(sale, args.approved ? "approved" : "declined");
    return {};
  }

  private find({ reference }: CommandArgs): Sale {
    const sale = this.sales.find(({ entry }) => entry.reference === reference);
    if (!sale) throw new Error("Unknown card payment");
    return sale;
  }

  private async end(sale: Sale, answer: TerminalAnswer): Promise<void> {
    if (answer !== "approved" && answer !== "unrecorded") return this.move(sale, answer);
    const terminal_ref = `T-${sale.entry.reference}`;
    sale.entry = { ...sale.entry, terminal_ref };
    try {
      if (answer === "unrecorded") throw new Error("the log could not be written");
      await this.agent.run("addPayment", { ...sale.request, method: "card", terminal_ref });
      this.move(sale, "approved");
    } catch (failure) {
      this.move(sale, "approved", `Approved but not recorded: ${failureText(failure)}`);
    }
  }

  private move(sale: Sale, state: CardState, message: string = messages[state]): void {
    sale.entry = { ...sale.entry, state, message };
    this.publish();
  }

  private publish(): void {
    this.agent.setStatus({ card: [...this.listed].map(({ entry }) => entry) });
  }
}
