// Checks a voucher and redeems it, in the pay dialog and the discount dialog. A voucher's number is as good
// as its money, so it is masked for head office's remote view wherever it shows.
import { createSignal, Show } from "solid-js";
import { type CheckedVoucher, digitsOf, formatVoucherCode, translate, type UncheckedVoucher } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { ErrorLine, Field } from "#ui/fields.tsx";
import { Keypad, typeKey } from "#ui/keypad.tsx";
import { isCovered } from "#ui/layers.ts";
import { MoneyField } from "#ui/number-field.tsx";
import { CameraScanner } from "#ui/scan/camera-scanner.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { Tabs } from "#ui/tabs.tsx";
import { Verdict } from "#ui/verdict.tsx";
import { PanelButton } from "../pay/panel-button.tsx";
import {
  createVoucherForm,
  type OfflineKind,
  offlineWorth,
  type VoucherForm,
  type VoucherPanelProps,
  voucherDigits,
} from "./voucher-form.ts";
import { voucherDetails, voucherSummary } from "./voucher-words.ts";
import styles from "./vouchers.module.css";

/**
 * A function, so that the labels are translated when they are shown and not once when the module
 * loads.
 */
const offlineKinds = (): { value: OfflineKind; label: string }[] => [
  { value: "gift", label: translate("Gift voucher") },
  { value: "amount", label: translate("Rand off") },
  { value: "percent", label: translate("% off") },
];

/**
 * Puts one form behind four ways in: field, keypad, hand scanner and camera. Typing goes to
 * `form.type`, which also drops the answer to the previous number; Enter, Check and both scanners
 * go to `form.check`. The answer then decides which of the two parts below is shown.
 */
export function VoucherPanel(props: VoucherPanelProps) {
  // The form takes its props apart once. `amount` is an accessor and stays live, but `orderId` is
  // fixed, so another order needs a new panel.
  const form = createVoucherForm(props);
  const [scanning, setScanning] = createSignal(false);
  // Set by the `ref` below during rendering, and undefined until then.
  let panel: HTMLDivElement | undefined;
  // A scan counts only while the camera is closed and nothing covers the panel; otherwise it could
  // change a voucher that the cashier does not see.
  onScannerInput(form.check, () => !scanning() && !isCovered(panel));

  // The camera closes with its first code. Nobody waits for the check, which reports a failure in
  // a toast.
  function checkScanned(text: string): void {
    setScanning(false);
    void form.check(text);
  }

  // Stands wherever there is no answer. Eleven digits still get the plain hint; the error needs
  // all twelve.
  const hint = () => (
    <Show
      when={form.badCheckDigit()}
      fallback={<p class="aside">{translate("Type the number, or scan the QR code on the voucher.")}</p>}
    >
      <ErrorLine text={translate("That number does not add up: check the digits.")} />
    </Show>
  );

  // `keyed` rebuilds the part below for each new answer object. Without it, the parts would go on
  // showing the voucher that they were created with. Field, keypad and Scan are all disabled
  // during a redemption, so that the number cannot change under it.
  return (
    <div class={styles.panel} ref={panel}>
      <div class={`spread ${styles.number}`}>
        <Field
          data-remote-mask
          dir="ltr"
          inputMode="numeric"
          placeholder={translate("Voucher number")}
          disabled={form.redeeming()}
          value={formatVoucherCode(form.typed())}
          onText={form.type}
          onEnter={form.check}
        />
        <Button disabled={form.redeeming()} onPress={() => setScanning(true)}>
          {translate("Scan")}
        </Button>
      </div>
      <Keypad
        disabled={form.redeeming()}
        onKey={(key) => form.type(typeKey(digitsOf(form.typed()), key, voucherDigits))}
        action={
          <Button
            kind="rapid"
            nextStep={!form.answer()}
            busy={form.checking()}
            disabled={!form.mayCheck()}
            onPress={form.check}
          >
            {translate("Check")}
          </Button>
        }
      />
      <div class={styles.answer}>
        <Show when={form.answer()} keyed fallback={hint()}>
          {(answer) =>
            answer.offline ? (
              <Unchecked voucher={answer} form={form} />
            ) : (
              <Checked voucher={answer} form={form} />
            )
          }
        </Show>
      </div>
      <Show when={scanning()}>
        <CameraScanner onScan={checkScanned} onClose={() => setScanning(false)} />
      </Show>
    </div>
  );
}

/**
 * A promotion is sent without an amount, while a gift voucher pays the form's share. With R25.00
 * typed, R10.00 left and R85.00 payable, that is R10.00, and the field keeps the R25.00.
 */
function Checked(props: { voucher: CheckedVoucher; form: VoucherForm }) {
  const { voucher, form } = props;
  const redeem = () => form.redeem(voucher);

  // The refusal is read live: if another payment brings the payable amount to 0, the field and
  // button give way to the reason. An empty amount counts as 0 and disables the button.
  return (
    <>
      <Verdict tone="ok" heading={voucherSummary(voucher)}>
        <p dir="auto">
          <bdi data-remote-mask>{formatVoucherCode(voucher.code)}</bdi>
          {voucherDetails(voucher)}
        </p>
      </Verdict>
      <Show
        when={voucher.kind === "gift"}
        fallback={
          <PanelButton orderId={form.orderId} onPress={redeem}>
            {translate("Apply the discount")}
          </PanelButton>
        }
      >
        <Show when={!form.giftRefusal()} fallback={<ErrorLine text={form.giftRefusal()} />}>
          <MoneyField
            label={translate("Amount to take off the voucher")}
            disabled={form.redeeming()}
            value={form.typedAmount()}
            onValue={form.setTypedAmount}
          />
          <PanelButton orderId={form.orderId} disabled={form.share(voucher) <= 0} onPress={redeem}>
            {translate("Pay {R} with the voucher", { R: formatMoneyPlain(form.share(voucher)) })}
          </PanelButton>
        </Show>
      </Show>
    </>
  );
}

/**
 * Shown when head office was out of reach for the check, or went away during a redemption that
 * began from a checked voucher.
 */
function Unchecked(props: { voucher: UncheckedVoucher; form: VoucherForm }) {
  const { voucher, form } = props;
  // Changing the kind leaves the typed text alone, so a 50 meant as rand is then read as 50 per
  // cent.
  const [kind, setKind] = createSignal<OfflineKind>("gift");
  // Kept as text, so that a half-typed number stays as it is; `offlineWorth` reads it anew for the
  // mark and for the claim.
  const [worth, setWorth] = createSignal("");

  // The limit for a gift voucher is advice only. More may be typed, and `accept` claims no more
  // than what is payable once the manager has approved.
  function placeholder(): string {
    if (kind() === "gift")
      return translate("Amount to use (up to {R})", { R: formatMoneyPlain(form.payable()) });
    return kind() === "percent" ? translate("Percent off") : translate("Rand off");
  }

  // Only NaN marks the entry as invalid, so an undefined worth does not. The button is disabled
  // for blank text alone; an unreadable or zero worth can be pressed and is answered by a toast
  // from `accept`.
  return (
    <>
      <Verdict tone="warn" heading={translate("No internet: the voucher can't be checked now")}>
        <p dir="auto">
          {translate(
            "A manager can accept it. Enter what it is worth (it says so on the voucher). Head office checks it when the till is back online.",
          )}
        </p>
      </Verdict>
      <Tabs label={translate("Voucher")} options={offlineKinds()} value={kind()} onChange={setKind} />
      <Entry
        inputMode="decimal"
        placeholder={placeholder()}
        invalid={Number.isNaN(offlineWorth(kind(), worth()))}
        value={worth()}
        onText={setWorth}
      />
      <PanelButton
        orderId={form.orderId}
        disabled={worth().trim() === ""}
        onPress={() => form.accept(voucher, kind(), worth())}
      >
        {translate("Accept with a manager")}
      </PanelButton>
    </>
  );
}
