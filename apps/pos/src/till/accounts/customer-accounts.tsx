// The customers' accounts, and payments into them.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Sheet } from "#ui/sheet.tsx";
import { AccountPaymentForm } from "./account-payment-form.tsx";
import { AccountPicker, customerAccounts } from "./account-picker.tsx";
import { currentAccountBalance, owedText } from "./account-words.ts";
import styles from "./accounts.module.css";

export interface CustomerAccountsProps {
  onClose: () => void;
}

export function CustomerAccounts(props: CustomerAccountsProps) {
  // Only the id is kept. Name and balance are looked up from it when shown, so they stay current
  // after a payment.
  const [picked, setPicked] = createSignal<string>();
  const none = translate(
    "This store has no customer accounts. Head office sets them up in HQ (Customers → Accounts).",
  );
  // The picker is replaced by the explanation only when the store has no accounts at all; a search
  // without a match has its own text inside the picker.
  return (
    <Sheet wide class={styles.sheet} title={translate("Customer accounts")} onClose={props.onClose}>
      <Show when={customerAccounts().length > 0} fallback={<p class="muted">{none}</p>}>
        <div class="stack">
          <AccountPicker picked={picked()} onPick={setPicked} />
          <Show when={picked()} keyed>
            {(id) => <Payment accountId={id} />}
          </Show>
        </div>
      </Show>
    </Sheet>
  );
}

/**
 * Taking the id out of the props once is sound only because the caller's Show is keyed: picking
 * another customer builds a new Payment, and with it a new form, so an amount typed for one
 * customer does not carry over to the next.
 */
function Payment(props: { accountId: string }) {
  const { accountId } = props;
  // Falls back to the id while the account cannot be looked up.
  const name = () => currentAccountBalance(accountId).account?.name ?? accountId;

  // Called from the markup, so the text follows the store: after 100.00 is received, "Owes
  // R990.00" becomes "Owes R890.00" without a new pick. The limit is left out when it is null.
  function owes(): string {
    const { balance, limit } = currentAccountBalance(accountId);
    return translate("Owes {R}{x}. Statements come from head office.", {
      R: owedText(balance),
      x: limit === null ? "" : translate(" · limit {R}", { R: formatMoneyPlain(limit) }),
    });
  }

  return (
    <>
      <div>
        <h3 class="lead">{translate("Payment from {name}", { name: name() })}</h3>
        <p class="muted" dir="auto">
          {owes()}
        </p>
      </div>
      <AccountPaymentForm
        accountId={accountId}
        amountLabel={translate("Amount paid (R)")}
        cardLabel={translate("Record card payment")}
      />
    </>
  );
}
