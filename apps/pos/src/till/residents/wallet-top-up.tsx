// Takes money for a resident's wallet. It is a payment into their account, and no sale.
import { type Resident, translate } from "#core";
import { Sheet } from "#ui/sheet.tsx";
import { AccountPaymentForm } from "../accounts/account-payment-form.tsx";
import { availableText, detachUnlessServed } from "./wallet.ts";

export interface WalletTopUpProps {
  r: Resident;
  onClose: () => void;
}

export function WalletTopUp(props: WalletTopUpProps) {
  // Read once, so the sheet keeps to the resident it was opened for, even if another one is put on
  // the sale meanwhile.
  const { r, onClose } = props;
  const { number, name } = r;

  // Runs once the form reports the money as received. Closing the sheet without paying calls only
  // onClose, and so leaves the resident on the sale.
  function received(): void {
    detachUnlessServed();
    onClose();
  }

  return (
    <Sheet wide title={translate("Top up · {number} {name}", { number, name })} onClose={onClose}>
      <div class="stack">
        <p class="muted" dir="auto">
          {translate("Wallet {R} available now. The top-up is a payment into the wallet, not a sale.", {
            R: availableText(r),
          })}
        </p>
        <AccountPaymentForm
          accountId={r.account_id}
          source="topup"
          amountLabel={translate("Amount to add (R)")}
          cardLabel={translate("Record card top-up")}
          onReceived={received}
        />
      </div>
    </Sheet>
  );
}
