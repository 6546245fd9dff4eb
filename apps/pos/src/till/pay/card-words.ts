// What is said of a card sale that did not pay its order.
import { type CardTransaction, isCardUnrecorded, translate } from "#core";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";

export function cardFailureText(sale: CardTransaction): string {
  const { state, amount, message = "" } = sale;
  if (!isCardUnrecorded(sale))
    return translate("Card {state}: {message}", { state: codeWord(state), message });
  return translate(
    "The card was charged {R}, but the order does not show it. Keep the slip and call a manager.",
    { R: formatMoneyPlain(amount) },
  );
}
