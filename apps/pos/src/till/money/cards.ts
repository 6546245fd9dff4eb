// The linked card terminal, as the agent's status lists its transactions, and the words for how one ended.
import {
  type ArgsOf,
  activeCardSale,
  type CardTransaction,
  cardSalesOf,
  dotted,
  isCardActive,
  isCardUnrecorded,
  translate,
} from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { Attempt, MoneyWay, Told } from "./attempts.ts";
import { createMoneyWay } from "./money-way.ts";

type Kind = CardTransaction["kind"];

type CardAttempt = Attempt<ArgsOf<"startCardPayment">>;

/** Without one, cards are taken on a machine of their own and recorded by their slips. */
export const terminalLinked = (): boolean => agentStore.status?.card !== undefined;

export function cardTransactions(orderId: string, kind: Kind): CardTransaction[] {
  return agentStore.status?.card?.filter((each) => each.kind === kind && each.order_id === orderId) ?? [];
}

/** "unknown" is no outcome: a manager has to settle it from the slip. */
function terminalWay(
  kind: Kind,
  idField: "payment_id" | "refund_id",
  more: Pick<MoneyWay<"startCardPayment", CardTransaction>, "words" | "follow">,
) {
  /** What the attempt has brought into the list, whether or not its answer came. */
  const transactionOf = ({ args, listed }: CardAttempt) =>
    cardTransactions(args.order_id, kind).find(({ reference }) => !listed.includes(reference));
  const way = createMoneyWay<"startCardPayment", CardTransaction>({
    command: "startCardPayment",
    idField,
    begun: transactionOf,
    find(attempt) {
      const { id, due, args } = attempt;
      const { order_id } = args;
      const transaction = transactionOf(attempt);
      const order = orderById(order_id);
      const booked =
        kind === "sale"
          ? order?.payments.find(({ payment_id }) => payment_id === id)
          : order?.refunds.find(({ refund_id }) => refund_id === id);
      if (transaction) {
        // The order may be the last to hear of its payment. Should the agent die before, the next one asks again.
        const isAwaited = kind === "sale" && isBooked(transaction) && !booked && order?.due === due;
        return isCardActive(transaction) || isAwaited ? undefined : transaction;
      }
      // After a failover, the agent that knows the order may not know the terminal.
      return booked && { reference: id, order_id, kind, amount: booked.amount, state: "approved" };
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
      if (attempt?.state === "started") return !transactionOf(attempt);
      return attempt?.state === "unanswered" && !active(orderId);
    },
    start(args: ArgsOf<"startCardPayment">): Promise<unknown> {
      const asked = way.of(args.order_id)?.agent;
      // Another agent has another terminal. Should both move money, each is booked under an id of its own.
      if (asked && asked !== agentStore.device) way.drop(args.order_id);
      return way.send(args);
    },
  };
}

function cardFailureText(sale: CardTransaction): string {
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
    words: (refund, { order_id }) => [
      isBooked(refund)
        ? refunded.words(refund.amount, order_id)
        : { text: refundFailureText(refund), bad: true },
    ],
    follow: (refund, { order_id }) => isBooked(refund) && refunded.follow(order_id),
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
