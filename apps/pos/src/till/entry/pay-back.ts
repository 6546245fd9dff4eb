// What a guest has paid too much: a colleague took food off that was paid for, or two tills took the money. It is
// said wherever the order is paid, cleared or found again, for nobody else tells the guest.
import { type DerivedOrder, owedToGuest, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

export function payBackText(order: DerivedOrder): string | undefined {
  return payBackWords(owedToGuest(order));
}

export function payBackWords(amount: number): string | undefined {
  if (amount <= 0) return undefined;
  return translate("{R} must be paid back to the guest.", { R: formatMoneyPlain(amount) });
}
