// The pay dialog's primary button, for each way to pay: what it says, when it works, what it does.
import { shortestReference, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { changeOf, type TakenPayment, type Tender } from "../money/payments.ts";
import { qrAppLabels } from "../money/qr-apps.ts";
import { type PayForm, tipSuffix } from "./pay-form.ts";

/** Records what the cashier has taken. */
export type Recorder = (tender: Tender & { amount: number }) => unknown;

export interface TerminalKey {
  linked: () => boolean;
  active: () => unknown;
  mayHaveCharged: () => boolean;
  start: () => unknown;
}

export interface NextStep {
  label: string;
  ready: boolean;
  run: () => unknown;
}

/** For whichever of the ways that the till only records. */
export function takenLabel(taken: TakenPayment): string {
  const { method, amount, tip = 0, qr_app = "other" } = taken;
  const change = changeOf(taken);
  if (change > 0) return translate("Take cash · change {R}", { R: formatMoneyPlain(change) });
  if (method === "cash") return translate("Take cash {R}", { R: formatMoneyPlain(amount + tip) });
  const x = tipSuffix(tip);
  return method === "qr"
    ? translate("Record {app} {R}", { app: qrAppLabels[qr_app], R: formatMoneyPlain(amount) + x })
    : translate("Record card {R}{x}", { R: formatMoneyPlain(amount), x });
}

function cashStep(form: PayForm, record: Recorder): NextStep {
  const ready = form.part() > 0 && form.change() >= 0;
  const taken = {
    method: "cash",
    amount: form.part(),
    tendered: ready ? form.tendered() : undefined,
  } as const;
  return { label: takenLabel({ ...taken, tip: form.tip() }), ready, run: () => record(taken) };
}

function terminalStep(form: PayForm, terminal: TerminalKey): NextStep {
  const label = terminal.active()
    ? translate("On the terminal…")
    : translate("Card {R}{x}", { R: formatMoneyPlain(form.part()), x: tipSuffix(form.tip()) });
  return { label, ready: form.part() > 0 && !terminal.active(), run: terminal.start };
}

/**
 * Whether the next payment is one that was made outside the till. Also at a linked terminal: a card that it has charged
 * may be known to nobody but its slip.
 */
export function recordsReference(form: PayForm, { linked, active, mayHaveCharged }: TerminalKey): boolean {
  if (form.method() !== "card") return form.method() === "qr";
  return !linked() || (mayHaveCharged() && !active() && form.reference() !== "");
}

function referenceStep(form: PayForm, record: Recorder, paid: number | undefined): NextStep {
  const amount = paid ?? form.part();
  const taken: Tender & { amount: number } =
    form.method() === "qr" ? { method: "qr", qr_app: form.qrApp(), amount } : { method: "card", amount };
  const terminal_ref = form.reference();
  return {
    label: takenLabel({ ...taken, tip: form.tip() }),
    ready: paid !== undefined && paid > 0 && terminal_ref.length >= shortestReference,
    run: () => record({ ...taken, terminal_ref }),
  };
}

/** Nothing for the panels that have buttons of their own. `paid` is what a guest has paid outside the till. */
export function paymentStep(
  form: PayForm,
  record: Recorder,
  terminal: TerminalKey,
  paid: () => number | undefined,
): NextStep | undefined {
  if (recordsReference(form, terminal)) return referenceStep(form, record, paid());
  if (form.method() === "cash") return cashStep(form, record);
  return form.method() === "card" ? terminalStep(form, terminal) : undefined;
}
