// Pays by charging a customer's account. Over the credit limit, the agent refuses and a manager is asked.
import { createMemo, createSignal, Show } from "solid-js";
import { type HouseAccount, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Field } from "#ui/fields.tsx";
import { PanelButton } from "../pay/panel-button.tsx";
import type { PayPanelProps } from "../pay/pay-methods.ts";
import { AccountPicker, customerAccounts } from "./account-picker.tsx";
import { currentAccountBalance, excessOf, limitText, overLimitQuestion, owedText } from "./account-words.ts";
import styles from "./accounts.module.css";
import { createOrderCharge } from "./order-charge.ts";

/**
 * Only the picked account's id is kept. The account is looked up in the current list at each use,
 * so a hold or a new balance shows at once, and the form disappears if the account leaves the
 * list.
 */
export function AccountCharge(props: PayPanelProps) {
  const [picked, setPicked] = createSignal<string>();
  const [reference, setReference] = createSignal("");
  // The order matters here: onPaid comes after the spread and so takes the place of the caller's,
  // which it then calls itself.
  const charge = createOrderCharge({
    ...props,
    onPaid(amount, dueBefore) {
      // The next guest signs for themselves.
      setReference("");
      props.onPaid(amount, dueBefore);
    },
  });
  // Blanks alone count as no reference: "  " gives undefined, and " PO 7 " gives "PO 7".
  const ref = () => reference().trim() || undefined;
  // An account on hold is never charged from here, nor is an amount of zero. The credit limit is
  // left out on purpose of this check, since a manager may still allow going over it. With
  // ref_required, a field of blanks keeps the button disabled.
  const mayCharge = ({ on_hold, ref_required }: HouseAccount) =>
    props.amount() > 0 && !on_hold && (!ref_required || ref() !== undefined);

  // Pressing the account that is already picked keeps the reference typed so far.
  function pick(id: string): void {
    // One customer's order number must not end up on another's statement.
    if (id !== picked()) setReference("");
    setPicked(id);
  }

  // Amount and reference are read at the press, so the charge carries what the screen shows at
  // that moment.
  const chargeTo = ({ id }: HouseAccount) =>
    charge({ account_id: id, amount: props.amount(), ref: ref() }, { question: overLimitQuestion });

  return (
    <Show when={customerAccounts().length > 0}>
      <div class={styles.charge}>
        <h3>{translate("Customer account")}</h3>
        <AccountPicker picked={picked()} onPick={pick} />
        <Show when={customerAccounts().find(({ id }) => id === picked())}>
          {(account) => (
            <>
              <ChargeSummary account={account()} amount={props.amount()} />
              <Field
                maxLength={80}
                placeholder={
                  account().ref_required
                    ? translate("Order number or who signed (needed)")
                    : translate("Order number or who signed (optional)")
                }
                value={reference()}
                onText={setReference}
              />
              <PanelButton
                orderId={props.orderId}
                disabled={!mayCharge(account())}
                onPress={() => chargeTo(account())}
              >
                {translate("Charge {R} to {name}", {
                  R: formatMoneyPlain(props.amount()),
                  name: account().name,
                })}
              </PanelButton>
              <p class="aside">
                {translate(
                  "The customer signs the receipt. Account sales are not cash: the drawer does not expect them.",
                )}
              </p>
            </>
          )}
        </Show>
      </div>
    </Show>
  );
}

/**
 * Shows what the account owes and how this amount would sit against its limit. The error colour is
 * only a warning: it does not disable the charge button.
 */
function ChargeSummary(props: { account: HouseAccount; amount: number }) {
  // One lookup serves the colour, the balance and the limit text, so the three agree.
  const standing = createMemo(() => currentAccountBalance(props.account.id));
  // An account without an overdue figure counts as 0, which hides the part in brackets.
  const overdue = () => props.account.overdue ?? 0;
  return (
    <p class={`${styles.summary} ${excessOf(standing(), props.amount) > 0 ? "error" : ""}`} dir="auto">
      {translate("{name} owes", { name: props.account.name })} <b>{owedText(standing().balance)}</b>
      <Show when={overdue() > 0}>
        {" ("}
        <b>{formatMoneyPlain(overdue())}</b> {translate("overdue)")}
      </Show>
      .{limitText(standing(), props.amount)}
    </p>
  );
}
