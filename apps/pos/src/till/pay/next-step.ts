// The pay dialog's primary button, for each way to pay: what it says, when it works, what it does.
import { translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { Tender } from "../money/payments.ts";
import { qrAppLabels } from "../money/qr-apps.ts";
import type { PayForm } from "./pay-form.ts";

export const shortestReference = 3;

/** Records what the cashier has taken. */
export type Recorder = (tender: Tender) => unknown;

export interface TerminalKey {
  linked: () => boolean;
  active: () => unknown;
  start: () => unknown;
}

export interface NextStep {
  label: string;
  ready: boolean;
  run: () => unknown;
}

function cashStep(form: PayForm, record: Recorder): NextStep {
  const ready = form.part() > 0 && form.change() >= 0;
  const label =
    ready && form.change() > 0
      ? translate("Take cash · change {R}", { R: formatMoneyPlain(form.change()) })
      : translate("Take cash {R}", { R: formatMoneyPlain(form.charge()) });
  return { label, ready, run: () => record({ method: "cash", tendered: form.tendered() }) };
}

function terminalStep(form: PayForm, terminal: TerminalKey): NextStep {
  const label = terminal.active()
    ? translate("On the terminal…")
    : translate("Card {R}{x}", { R: formatMoneyPlain(form.part()), x: form.tipSuffix() });
  return { label, ready: form.part() > 0 && !terminal.active(), run: terminal.start };
}

/** Also at a linked terminal: a card that it has charged may be known to nobody but its slip. */
function takesSlip(form: PayForm, { linked, active }: TerminalKey): boolean {
  return !linked() || (!active() && form.slipReference().trim() !== "");
}

function slipStep(form: PayForm, record: Recorder): NextStep {
  const terminal_ref = form.slipReference().trim();
  return {
    label: translate("Record card {R}{x}", { R: formatMoneyPlain(form.part()), x: form.tipSuffix() }),
    ready: form.part() > 0 && terminal_ref.length >= shortestReference,
    run: () => record({ method: "card", terminal_ref }),
  };
}

function qrStep(form: PayForm, record: Recorder): NextStep {
  const terminal_ref = form.qrReference().trim();
  const qr_app = form.qrApp();
  const R = formatMoneyPlain(form.part()) + form.tipSuffix();
  return {
    label: translate("Record {app} {R}", { app: qrAppLabels[qr_app], R }),
    ready: form.part() > 0 && terminal_ref.length >= shortestReference,
    run: () => record({ method: "qr", qr_app, terminal_ref }),
  };
}

/** Nothing for the panels that have buttons of their own. */
export function paymentStep(form: PayForm, record: Recorder, terminal: TerminalKey): NextStep | undefined {
  switch (form.method()) {
    case "cash":
      return cashStep(form, record);
    case "card":
      return takesSlip(form, terminal) ? slipStep(form, record) : terminalStep(form, terminal);
    case "qr":
      return qrStep(form, record);
    default:
      return undefined;
  }
}
