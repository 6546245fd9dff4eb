// The settings of a web till that only a manager may change.
import { createSignal, Show } from "solid-js";
import { failureText, translate } from "#core";
import { type ApprovalStamp, askManager, recentApprover } from "#frame/commands/ask-manager.ts";
import { compactTill, setCompactTill } from "#frame/page/compact-till.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox, Field } from "#ui/fields.tsx";
import { toast, withErrorToast } from "#ui/toasts.tsx";
import { CustomerDisplaySection } from "../../kitchen/index.ts";
import { printTestPage, requirePrinterAddress } from "../printing/epos-printer.ts";
import { getPrinter, setPrinter } from "../printing/printer-setting.ts";
import { demoReset } from "./demo-reset.ts";

/**
 * Used both to open the settings and to renew an approval that ran out during a demo reset. False
 * means that no manager approved.
 */
export function askForSettings(): Promise<ApprovalStamp | false> {
  return askManager(translate("This screen's settings are for managers."), { managersOnly: true });
}

/**
 * The approval is needed only by the demo section, which passes it on as the approver of refunds
 * and voids. The other sections rely on not being rendered before there is one.
 */
export function ManagerSettings(props: { approval: ApprovalStamp; demo?: boolean; onClose: () => void }) {
  return (
    <>
      <PrinterSection />
      <section class="stack stack-tight">
        <h3>{translate("Item buttons")}</h3>
        <CheckBox checked={compactTill()} onChange={setCompactTill}>
          {translate("Small buttons: names only (no pictures or prices), more on a page")}
          <br />
          <small class="muted">{translate("For this browser only.")}</small>
        </CheckBox>
      </section>
      <CustomerDisplaySection />
      <Show when={props.demo}>
        <DemoSection approval={props.approval} onDone={props.onClose} />
      </Show>
    </>
  );
}

function PrinterSection() {
  const [address, setAddress] = createSignal("");
  // A first guess from the page's own protocol, replaced by the stored choice once that has been
  // read.
  const [tls, setTls] = createSignal(location.protocol === "https:");
  // The form as it stands now, with spaces around the address removed. Saving and the test page
  // both read it, so a printer can be tried out before it is saved.
  const setting = () => ({ ip: address().trim(), tls: tls() });

  // The section is drawn before the stored printer is known. With nothing stored, the empty
  // address and the guess for https remain.
  void withErrorToast(getPrinter()).then((stored) => {
    if (!stored) return;
    setAddress(stored.ip);
    setTls(stored.tls);
  });

  async function save(): Promise<void> {
    // Taken before the wait, so the toast speaks of the address that was saved even if the field
    // changes meanwhile.
    const { ip } = setting();
    // Checked ahead of setPrinter, so that an address it throws on is not stored. An empty one
    // skips the check, being the way to choose the print dialog.
    if (ip) requirePrinterAddress(ip);
    // Null, not an empty address, stands for having no printer.
    await setPrinter(ip ? setting() : null);
    toast(ip ? translate("Printer saved") : translate("Receipts will use this computer's print dialog"));
  }

  async function printTest(): Promise<void> {
    // Kept from before printing, so that a failure names the printer that was tried and not what
    // has been typed since.
    const ip = address();
    try {
      await printTestPage(setting());
      toast(translate("Test page printed"));
    } catch (failure) {
      toast(translate("Printer {ip}: {message}", { ip, message: failureText(failure) }), "err");
    }
  }

  return (
    <section class="stack">
      <h3>{translate("Receipt printer")}</h3>
      <p class="muted">
        {translate(
          "Epson network printers with ePOS print straight from this browser. Leave empty to use this computer's print dialog.",
        )}
      </p>
      <Field
        aria-label={translate("Printer address")}
        placeholder={translate("Printer address, e.g. 192.168.1.50")}
        inputmode="url"
        autocapitalize="none"
        value={address()}
        onText={setAddress}
      />
      <CheckBox checked={tls()} onChange={setTls}>
        {translate("Printer uses https")}
      </CheckBox>
      <div class="cluster">
        <Button onPress={save}>{translate("Save")}</Button>
        <Button tone="ghost" disabled={!setting().ip} onPress={printTest}>
          {translate("Print a test page")}
        </Button>
      </div>
    </section>
  );
}

/**
 * Runs the demo reset with the approval that opened the settings, and closes the sheet when it has
 * gone through.
 */
function DemoSection(props: { approval: ApprovalStamp; onDone: () => void }) {
  const { onDone } = props;
  const [running, setRunning] = createSignal(false);
  // Replaced when a manager approves again, so the orders that follow use the newer approval.
  let stamp = props.approval;

  /** The manager who opened the settings, until that approval has run out. */
  async function approver(): Promise<string | undefined> {
    // The reset calls this before each order, so a long one may ask again halfway. If the manager
    // declines, the old stamp stays, gives no name, and the reset stops there.
    if (!recentApprover(stamp)) stamp = (await askForSettings()) || stamp;
    return recentApprover(stamp);
  }

  async function reset(): Promise<void> {
    setRunning(true);
    const orders = await demoReset(approver);
    setRunning(false);
    // Stopped for want of an approver: the sheet stays open without a toast, and orders voided
    // before that stay voided. A count of 0 is a finished reset and goes on to the toast.
    if (orders === undefined) return;
    toast(
      orders === 1
        ? translate("Demo reset: {orders} open order voided", { orders })
        : translate("Demo reset: {orders} open orders voided", { orders }),
    );
    onDone();
  }

  return (
    <section class="stack">
      <h3>{translate("Demo")}</h3>
      <p class="muted">
        {translate(
          "Voids every open order of today and clears the kitchen screens, so the next person starts with a clean till.",
        )}
      </p>
      <div class="cluster">
        <Button disabled={running()} onPress={reset}>
          {running() ? translate("Resetting…") : translate("Reset demo day")}
        </Button>
      </div>
    </section>
  );
}
