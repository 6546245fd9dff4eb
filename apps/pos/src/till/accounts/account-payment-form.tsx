// Money paid into an account, in cash or by a card slip: a customer settles up, or a resident tops up.
// A form serves one account, so draw it anew for another.
import { batch, createSignal, Show } from "solid-js";
import { type AccountPosting, type ArgsOf, isWholeNumber, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { toast } from "#ui/toasts.tsx";
import { createAttempts } from "../pay/attempts.ts";
import { createBooking } from "../pay/booking.ts";
import { shortestReference } from "../pay/next-step.ts";
import styles from "./accounts.module.css";

type Request = ArgsOf<"receiveOnAccount">;

type Received = Pick<AccountPosting, "amount" | "method">;

export interface AccountPaymentFormProps {
  accountId: string;
  source?: Request["source"];
  amountLabel: string;
  cardLabel: string;
  /** The toast, from the amount and the words for the change, if there is any. */
  receivedText: (amount: string, change: string) => string;
  onReceived?: () => void;
}

/** Each remembers the cash that was handed over, which the state does not show. */
const attempts = createAttempts("receiveOnAccount", isWholeNumber, "posting_id");

function drawerIsOpen(): boolean {
  return agentStore.state?.cash?.open.some(({ drawer }) => drawer === agentStore.device) ?? false;
}

function changeText({ amount, method }: Received, tendered: number): string {
  const change = method === "cash" ? tendered - amount : 0;
  return change > 0 ? translate(" · change {R}", { R: formatMoneyPlain(change) }) : "";
}

export function AccountPaymentForm(props: AccountPaymentFormProps) {
  const { accountId, source, receivedText, onReceived } = props;
  const [typedAmount, setTypedAmount] = createSignal<number>();
  const [cashGiven, setCashGiven] = createSignal<number>();
  const [slipReference, setSlipReference] = createSignal("");
  const amount = () => typedAmount() || 0;

  const booking = createBooking(attempts, {
    subject: accountId,
    find: (id): Received | undefined => agentStore.state?.account_postings?.find((each) => each.id === id),
    announce: (received, tendered) =>
      toast(receivedText(formatMoneyPlain(received.amount), changeText(received, tendered))),
    proceed: () =>
      batch(() => {
        setTypedAmount(undefined);
        setCashGiven(undefined);
        setSlipReference("");
        onReceived?.();
      }),
  });

  function receive(tender: Pick<Request, "method" | "tendered" | "terminal_ref">): Promise<void> {
    const request = { account_id: accountId, amount: amount(), source, ...tender };
    return booking.send(request, request, tender.tendered ?? 0);
  }

  return (
    <div class="stack">
      <MoneyField
        placeholder={props.amountLabel}
        disabled={booking.busy()}
        value={typedAmount()}
        onValue={setTypedAmount}
      />
      <div class={styles.tenders}>
        <section class="well stack">
          <h3>{translate("Cash")}</h3>
          <MoneyField
            label={translate("Cash given (R), if more")}
            disabled={booking.busy()}
            value={cashGiven()}
            onValue={setCashGiven}
          />
          <Button
            tone="primary"
            size="large"
            busy={booking.busy()}
            disabled={amount() <= 0 || Number.isNaN(cashGiven()) || !drawerIsOpen()}
            onPress={() => receive({ method: "cash", tendered: cashGiven() ?? amount() })}
          >
            {translate("Cash {x}", { x: amount() > 0 ? formatMoneyPlain(amount()) : "" })}
          </Button>
          <Show when={!drawerIsOpen()}>
            <p class="aside">{translate("Open a shift on this drawer first (Stock & cash → Cash).")}</p>
          </Show>
        </section>
        <section class="well stack">
          <h3>{translate("Card")}</h3>
          <Entry
            label={translate("Card slip reference")}
            maxLength={80}
            disabled={booking.busy()}
            value={slipReference()}
            onText={setSlipReference}
          />
          <Button
            tone="primary"
            size="large"
            busy={booking.busy()}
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
