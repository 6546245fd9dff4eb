// Money paid into an account, in cash or by a card slip: a customer settles up, or a resident tops up.
// A form serves one account, so draw it anew for another.
import { batch, createSignal, Show } from "solid-js";
import { type ArgsOf, shortestReference, translate } from "#core";
import { homeTill } from "#frame/agent/screen-home.ts";
import { homeShift, needsFloat } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { accountPayments } from "../money/account-payments.ts";
import styles from "./accounts.module.css";

type Request = ArgsOf<"receiveOnAccount">;

export interface AccountPaymentFormProps {
  accountId: string;
  source?: Request["source"];
  amountLabel: string;
  cardLabel: string;
  onReceived?: () => void;
}

/** While another till's agent answers, nobody can open a shift on the drawer at hand. */
const hasNoDrawer = () => !homeShift() && !needsFloat();

export function AccountPaymentForm(props: AccountPaymentFormProps) {
  const { accountId, source, onReceived } = props;
  const [typedAmount, setTypedAmount] = createSignal<number>();
  const [cashGiven, setCashGiven] = createSignal<number>();
  const [slipReference, setSlipReference] = createSignal("");
  const amount = () => typedAmount() || 0;

  const busy = () => accountPayments.busy(accountId);

  accountPayments.tell(accountId, () =>
    batch(() => {
      setTypedAmount(undefined);
      setCashGiven(undefined);
      setSlipReference("");
      onReceived?.();
    }),
  );

  function receive(tender: Pick<Request, "method" | "tendered" | "terminal_ref">): Promise<unknown> {
    // Else an agent that stands in, by now or when it is sent again, would take it for its own drawer.
    const drawer = homeTill();
    return accountPayments.send({ account_id: accountId, amount: amount(), source, drawer, ...tender });
  }

  return (
    <div class="stack">
      <MoneyField
        placeholder={props.amountLabel}
        disabled={busy()}
        value={typedAmount()}
        onValue={setTypedAmount}
      />
      <div class={styles.tenders}>
        <section class="well stack">
          <h3>{translate("Cash")}</h3>
          <MoneyField
            label={translate("Cash given (R), if more")}
            disabled={busy()}
            value={cashGiven()}
            onValue={setCashGiven}
          />
          <Button
            nextStep
            size="large"
            busy={busy()}
            disabled={amount() <= 0 || Number.isNaN(cashGiven()) || hasNoDrawer()}
            onPress={() => receive({ method: "cash", tendered: cashGiven() ?? amount() })}
          >
            {translate("Cash {x}", { x: amount() > 0 ? formatMoneyPlain(amount()) : "" })}
          </Button>
          <Show when={hasNoDrawer()}>
            <p class="aside">{translate("Open a shift on this drawer first (Stock & cash → Cash).")}</p>
          </Show>
        </section>
        <section class="well stack">
          <h3>{translate("Card")}</h3>
          <Entry
            label={translate("Card slip reference")}
            maxLength={80}
            disabled={busy()}
            value={slipReference()}
            onText={setSlipReference}
          />
          <Button
            nextStep
            size="large"
            busy={busy()}
            disabled={amount() <= 0 || slipReference().trim().length < shortestReference}
            onPress={() => receive({ method: "card", terminal_ref: slipReference().trim() })}
          >
            {props.cardLabel}
          </Button>
        </section>
      </div>
    </div>
  );
}
