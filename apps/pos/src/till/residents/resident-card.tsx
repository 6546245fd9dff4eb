// The current order's resident and their wallet, in the order panel.
import { createSignal, Show } from "solid-js";
import { type Resident, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { orderAccount, setOrderAccount } from "../entry/order-entry.ts";
import { ResidentName } from "./resident-name.tsx";
import { walletOf } from "./wallet.ts";

const WalletTopUp = lazyView(async () => (await import("./wallet-top-up.tsx")).WalletTopUp);

function walletLine(resident: Resident): string {
  const { available, owing } = walletOf(resident);
  const debt = owing > 0 ? translate(" · owes {R}", { R: formatMoneyPlain(owing) }) : "";
  return translate("Wallet {R} available", { R: formatMoneyPlain(available) }) + debt;
}

export function ResidentCard() {
  return (
    <Show when={orderAccount()} keyed>
      {(resident) => <Card resident={resident} />}
    </Show>
  );
}

function Card(props: { resident: Resident }) {
  const [toppingUp, setToppingUp] = createSignal(false);
  return (
    <div class="resident-card">
      <span>
        <ResidentName resident={props.resident} /> <small>{walletLine(props.resident)}</small>
      </span>
      <Button size="small" onPress={() => setToppingUp(true)}>
        {translate("Top up")}
      </Button>
      <Button size="small" onPress={() => setOrderAccount(null)}>
        {translate("Remove")}
      </Button>
      <Show when={toppingUp()}>
        <WalletTopUp r={props.resident} onClose={() => setToppingUp(false)} />
      </Show>
    </div>
  );
}
