// The pay dialog's primary button, for each way to pay: what it says, when it works, what it does.
import { isPaidOutside, shortestReference, translate } from "#core";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { changeOf, type TakenPayment, type Tender } from "../money/payments.ts";
import { qrAppLabels } from "../money/qr-apps.ts";
import { type PayForm, tipSuffix } from "./pay-form.ts";
import { type TakenMethod, takesTip } from "./pay-methods.ts";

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
  if (method === "card") return translate("Record card {R}{x}", { R: formatMoneyPlain(amount), x });
  const app = method === "qr" ? qrAppLabels[qr_app] : codeWord(method);
  return translate("Record {app} {R}", { app, R: formatMoneyPlain(amount) + x });
}

interface Paying {
  form: PayForm;
  record: Recorder;
  terminal: TerminalKey;
  /** What a guest has paid outside the till. */
  paid: () => number | undefined;
}

function cashStep({ form, record }: Paying): NextStep {
  const ready = form.part() > 0 && form.change() >= 0;
  const taken = {
    method: "cash",
    amount: form.part(),
    tendered: ready ? form.tendered() : undefined,
  } as const;
  return { label: takenLabel({ ...taken, tip: form.tip() }), ready, run: () => record(taken) };
}

function terminalStep({ form, terminal }: Paying): NextStep {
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
  if (form.method() !== "card") return isPaidOutside(form.method());
  return !linked() || (mayHaveCharged() && !active() && form.reference() !== "");
}

function referenceStep(method: TakenMethod, { form, record, paid }: Paying): NextStep {
  const amount = paid() ?? form.part();
  const taken = { method, qr_app: method === "qr" ? form.qrApp() : undefined, amount };
  const terminal_ref = form.reference();
  return {
    label: takenLabel({ ...taken, tip: form.tip() }),
    ready: (paid() ?? 0) > 0 && terminal_ref.length >= shortestReference,
    run: () => record({ ...taken, terminal_ref }),
  };
}

const steps: Record<TakenMethod, (paying: Paying) => NextStep> = {
  cash: cashStep,
  card: (paying) =>
    recordsReference(paying.form, paying.terminal) ? referenceStep("card", paying) : terminalStep(paying),
  qr: (paying) => referenceStep("qr", paying),
};

/** Nothing for the panels that have buttons of their own. */
export function paymentStep(paying: Paying): NextStep | undefined {
  const method = paying.form.method();
  return takesTip(method) ? steps[method](paying) : undefined;
}
