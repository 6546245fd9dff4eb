// The linked card terminal, as the agent's status lists its transactions, and the words for how one ended.
import {
  type ArgsOf,
  activeCardSale,
  type CardTransaction,
  cardSalesOf,
  dotted,
  isCardActive,
  isCardUnrecorded,
  isRecord,
  isWholeNumber,
  translate,
} from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { type Attempt, createMoneyWay, type MoneyWay, type Told } from "./attempts.ts";

type Kind = CardTransaction["kind"];

/** How things stood when the card was asked for. */
export interface BeforeCard {
  /** The device whose agent was asked. */
  agent?: string;
  due: number;
  /** What the card is asked for, before the tip. */
  amount?: number;
  /** The references that were listed. */
  listed: readonly string[];
}

function isBeforeCard(value: unknown): value is BeforeCard {
  if (!isRecord(value) || (value.agent !== undefined && typeof value.agent !== "string")) return false;
  if (value.amount !== undefined && !isWholeNumber(value.amount)) return false;
  return isWholeNumber(value.due) && Array.isArray(value.listed);
}

/** Without one, cards are taken on a machine of their own and recorded by their slips. */
export const terminalLinked = (): boolean => agentStore.status?.card !== undefined;

export function cardTransactions(orderId: string, kind: Kind): CardTransaction[] {
  return agentStore.status?.card?.filter((each) => each.kind === kind && each.order_id === orderId) ?? [];
}

function beforeCard(orderId: string, kind: Kind): BeforeCard {
  return {
    agent: agentStore.device,
    due: orderById(orderId)?.due ?? 0,
    listed: cardTransactions(orderId, kind).map(({ reference }) => reference),
  };
}

/** What the attempt has brought into the list, whether or not its answer came. */
function transactionOf(orderId: string, kind: Kind, { facts }: Attempt<BeforeCard>) {
  return cardTransactions(orderId, kind).find(({ reference }) => !facts.listed.includes(reference));
}

/** "unknown" is no outcome: a manager has to settle it from the slip. */
function terminalWay(
  kind: Kind,
  idField: "payment_id" | "refund_id",
  more: Pick<MoneyWay<"startCardPayment", BeforeCard, CardTransaction>, "words" | "follow">,
) {
  const way = createMoneyWay<"startCardPayment", BeforeCard, CardTransaction>({
    command: "startCardPayment",
    idField,
    areFacts: isBeforeCard,
    begun: (orderId, attempt) => transactionOf(orderId, kind, attempt),
    find(orderId, attempt) {
      const transaction = transactionOf(orderId, kind, attempt);
      const order = orderById(orderId);
      const booked =
        kind === "sale"
          ? order?.payments.find(({ payment_id }) => payment_id === attempt.id)
          : order?.refunds.find(({ refund_id }) => refund_id === attempt.id);
      if (transaction) {
        // The order may be the last to hear of its payment. Should the agent die before, the next one asks again.
        const isAwaited =
          kind === "sale" && isBooked(transaction) && !booked && order?.due === attempt.facts.due;
        return isCardActive(transaction) || isAwaited ? undefined : transaction;
      }
      // After a failover, the agent that knows the order may not know the terminal.
      return (
        booked && { reference: attempt.id, order_id: orderId, kind, amount: booked.amount, state: "approved" }
      );
    },
    ...more,
  });
  const active = (orderId: string) => cardTransactions(orderId, kind).find(isCardActive);
  return {
    ...way,
    active,
    /** The machine may be asking for the card: also after a failover to an agent that does not know it. */
    unanswered(orderId: string): boolean {
      const attempt = way.of(orderId);
      if (attempt?.state === "started") return !transactionOf(orderId, kind, attempt);
      return attempt?.state === "unanswered" && !active(orderId);
    },
    start(args: ArgsOf<"startCardPayment">): Promise<void> {
      const facts = { ...beforeCard(args.order_id, kind), amount: args.amount };
      const asked = way.of(args.order_id)?.facts.agent;
      // Another agent has another terminal. Should both move money, each is booked under an id of its own.
      if (asked && asked !== facts.agent) way.drop(args.order_id);
      return way.send(args, facts);
    },
  };
}

export function cardFailureText(sale: CardTransaction): string {
  const { state, amount, message = "" } = sale;
  if (!isCardUnrecorded(sale))
    return translate("Card {state}: {message}", { state: codeWord(state), message });
  return translate(
    "The card was charged {R}, but the order does not show it. Keep the slip and call a manager.",
    { R: formatMoneyPlain(amount) },
  );
}

export function unrecordedRefundText(amount: number): string {
  return translate("The card was refunded {R}, but the order does not show it. Keep the slip.", {
    R: formatMoneyPlain(amount),
  });
}

export function refundFailureText(refund: CardTransaction): string {
  const { state, message = "", amount } = refund;
  if (isCardUnrecorded(refund)) return unrecordedRefundText(amount);
  return translate("Card refund {state}: {message}", { state: codeWord(state), message });
}

function isBooked(transaction: CardTransaction): boolean {
  return transaction.state === "approved" && !isCardUnrecorded(transaction);
}

function saleWords(sale: CardTransaction): Told {
  return isBooked(sale)
    ? { text: translate("Card approved {R}", { R: formatMoneyPlain(sale.amount) }) }
    : { text: cardFailureText(sale), bad: true };
}

export const cardSales = terminalWay("sale", "payment_id", { words: (sale) => [saleWords(sale)] });

/** Given by whoever draws refunds, as a refund reads the same whichever way it went. */
export const createCardRefunds = (refunded: {
  words: (amount: number, orderId: string) => Told;
  follow: (orderId: string) => void;
}) =>
  terminalWay("refund", "refund_id", {
    words: (refund, _before, orderId) => [
      isBooked(refund)
        ? refunded.words(refund.amount, orderId)
        : { text: refundFailureText(refund), bad: true },
    ],
    follow: (refund, orderId) => isBooked(refund) && refunded.follow(orderId),
  });

/** From the press until the terminal's last word, whether or not the pay dialog is still open. */
export function cardUnderWay(orderId: string): boolean {
  return cardSales.busy(orderId) || activeCardSale(agentStore.status?.card, orderId) !== undefined;
}

/** For screens that are not paying: the guests have been asked for a card, or its slip is still to be read. */
export function cardOutNotice(orderId: string): string | undefined {
  const sale = activeCardSale(agentStore.status?.card, orderId);
  if (sale?.state === "unknown") return cardFailureText(sale);
  return sale && dotted(translate("Card"), formatMoneyPlain(sale.amount), translate("On the terminal…"));
}

/** The order's latest sale, when it took the customer's money without paying the order. */
export function unrecordedCard(orderId: string): CardTransaction | undefined {
  return cardSalesOf(agentStore.status?.card, orderId).slice(-1).find(isCardUnrecorded);
}

export function unrecordedCardNotice(orderId: string): string | undefined {
  const sale = unrecordedCard(orderId);
  return sale && cardFailureText(sale);
}
