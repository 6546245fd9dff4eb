// Pays from a resident's wallet, as far as it goes. It never runs into debt, so no manager is asked.
import { Show } from "solid-js";
import { clamp, type Resident, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { createOrderCharge } from "../accounts/order-charge.ts";
import { orderAccount } from "../entry/order-entry.ts";
import { PanelButton } from "../pay/panel-button.tsx";
import type { PayPanelProps } from "../pay/pay-methods.ts";
import { ResidentName } from "./resident-name.tsx";
import { restForNext } from "./resident-tags.ts";
import { availableText, walletOf } from "./wallet.ts";

/**
 * Whoever is on the sale is read afresh on each use, so the amounts and the button follow when
 * another resident takes over. Between two residents the panel stays the same element, which lets
 * restForNext compare them; with nobody in between it is built anew and does not rest.
 */
export function WalletPay(props: PayPanelProps) {
  const charge = createOrderCharge(props);
  // The smaller of what is due and what the wallet has: with R320.00 available and R500.00 due,
  // the wallet pays R320.00 and R180.00 is left for cash or card. With R20.00 due it pays just
  // that.
  const share = (resident: Resident) => clamp(props.amount(), 0, walletOf(resident).available);
  const rest = (resident: Resident) => props.amount() - share(resident);

  function pay(resident: Resident): unknown {
    // Worked out again at the press, as the wallet or the amount due may have changed since the
    // button was drawn.
    const amount = share(resident);
    // A charge of nothing is never sent. An empty wallet gets a message instead, even though the
    // button is disabled by the same share.
    if (amount > 0) return charge({ account_id: resident.account_id, amount, source: "retail" });
    return toast(translate("The wallet has no balance. Take another payment or top up."), "err");
  }

  return (
    <Show
      when={orderAccount()}
      fallback={<p class="muted">{translate("Tap the resident's tag to pay from their wallet.")}</p>}
    >
      {(resident) => (
        <div class="stack" ref={(panel) => restForNext(panel, orderAccount)}>
          <div class="well stack stack-tight">
            <p>
              <b>
                <ResidentName resident={resident()} />
              </b>
              {" · "}
              <bdi>{translate("wallet {R} available", { R: availableText(resident()) })}</bdi>
            </p>
            <Show when={rest(resident()) > 0}>
              <p class="muted" dir="auto">
                {translate("(wallet pays {R}, {R2} still due by cash or card)", {
                  R: formatMoneyPlain(share(resident())),
                  R2: formatMoneyPlain(rest(resident())),
                })}
              </p>
            </Show>
          </div>
          <PanelButton
            orderId={props.orderId}
            disabled={share(resident()) <= 0}
            onPress={() => pay(resident())}
          >
            {translate("Pay {R} from wallet", { R: formatMoneyPlain(share(resident())) })}
          </PanelButton>
        </div>
      )}
    </Show>
  );
}
