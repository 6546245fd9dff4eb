// The current order's resident and their wallet, in the order panel.
import { Show } from "solid-js";
import { type Resident, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { restMoved } from "#ui/stray-taps.ts";
import { orderAccount, setOrderAccount } from "../entry/order-entry.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { ResidentName } from "./resident-name.tsx";
import { restForNext } from "./resident-tags.ts";
import { walletOf } from "./wallet.ts";

/**
 * Shows who the order is charged to, with what their wallet has available and, only when it is
 * above zero, what they owe. The card follows orderAccount: it appears when a resident is set, and
 * Remove sets null, which takes it away. Top up opens the till's top-up sheet for the resident
 * shown at that moment.
 */
function walletLine(resident: Resident): string {
  const { available, owing } = walletOf(resident);
  const debt = owing > 0 ? translate(" · owes {R}", { R: formatMoneyPlain(owing) }) : "";
  return translate("Wallet {R} available", { R: formatMoneyPlain(available) }) + debt;
}

export function ResidentCard(props: { sheets: Sheets }) {
  return (
    <Show when={orderAccount()}>
      {(resident) => (
        <div
          class="resident-card"
          ref={(card) => {
            // A tag brings it up where another button was.
            restMoved(card);
            // The ref runs once for the card, which stays when one resident replaces another. So
            // it is handed the accessor and not the resident, or a later change would go
            // unnoticed.
            restForNext(card, orderAccount);
          }}
        >
          <span>
            <ResidentName resident={resident()} /> <small>{walletLine(resident())}</small>
          </span>
          <Button size="small" onPress={() => props.sheets.open({ k: "topup", resident: resident() })}>
            {translate("Top up")}
          </Button>
          <Button size="small" onPress={() => setOrderAccount(null)}>
            {translate("Remove")}
          </Button>
        </div>
      )}
    </Show>
  );
}
