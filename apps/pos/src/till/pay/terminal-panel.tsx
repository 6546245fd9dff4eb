// How the transaction on the linked card terminal stands, and what the cashier can do about it.

import { createEffect, createMemo, on, Show } from "solid-js";
import {
  type CardState,
  type CardTransaction,
  capitalised,
  isCardInProgress,
  isCardUnrecorded,
  translate,
} from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Dot, type DotTone } from "#ui/chip.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import "./pay-dialog.css";

/**
 * Shows a card transaction with its state, amount and reference, and offers the actions that its
 * state allows: cancelling while it is in progress, or settling it from the slip while its state
 * is unknown. Neither action changes the state here. Each sends a command with a check on the
 * displayed state, and the display follows the transaction it is given. A separate sheet asks
 * before a card is charged a second time.
 */
function stateWord(state: CardState): string {
  return state === "checking" ? translate("Checking with terminal") : capitalised(state);
}

/**
 * Approval alone is not enough for "ok": an approved charge that is still unrecorded shows as
 * "bad".
 */
function toneOf(transaction: CardTransaction): DotTone {
  if (isCardInProgress(transaction)) return "warn";
  return transaction.state === "approved" && !isCardUnrecorded(transaction) ? "ok" : "bad";
}

/**
 * The terminal part is translated first and put in as x, which stays empty when no terminal
 * reference is known.
 */
function referenceLine({ reference, terminal_ref }: CardTransaction): string {
  const x = terminal_ref ? translate(" · terminal {terminal_ref}", { terminal_ref }) : "";
  return translate("Ref {reference}{x}", { reference, x });
}

export function TerminalPanel(props: { transaction: CardTransaction | undefined }) {
  return (
    <div class="stack">
      <p class="pay-hint">
        {translate(
          "The customer taps or inserts their card on the card machine. The till never sees card details.",
        )}
      </p>
      <Show when={props.transaction}>{(shown) => <TerminalTransaction transaction={shown()} />}</Show>
    </div>
  );
}

export function TerminalTransaction(props: { transaction: CardTransaction }) {
  // Shared by both slip buttons, so both show as busy while either answer is under way.
  const settling = createOnceAtATime();
  // A memo passes on only a changed value, so a fresh transaction object in the same state does
  // not scroll the sheet again.
  const state = createMemo(() => props.transaction.state);

  /** On a phone, a long bill pushes it below the fold. */
  function keepInSight(entry: HTMLElement): void {
    // Runs at the start and at each change of state, when buttons may come or go; "nearest" leaves
    // the sheet alone if the entry is already in full view.
    createEffect(on(state, () => entry.scrollIntoView({ block: "nearest" })));
  }

  async function cancel(): Promise<void> {
    // The state at the press is kept for comparison, since state() goes on changing during the
    // wait.
    const { reference, state: before } = props.transaction;
    // Any move away from that state meets the check, not just a cancellation: the card may have
    // been approved in the meantime.
    await run("cancelCardPayment", { reference }, { shown: () => state() !== before });
  }

  async function settleFromSlip(approved: boolean): Promise<void> {
    // Read before the manager is asked, so the approval applies to the transaction that was shown
    // at the press, even if another takes its place during the wait.
    const { reference } = props.transaction;
    const x = approved ? translate("APPROVED") : translate("DECLINED");
    const approval = await askManager(translate("Mark card payment {x} from the terminal slip.", { x }));
    // Without a manager's approval the command is not sent.
    if (!approval) return;
    // Two different approvals: "approved" is what the slip says about the card, "approved_by"
    // names the manager who allowed the entry, also for a declined slip.
    const args = { reference, approved, approved_by: approval.name };
    await settling.run(() => run("resolveCardPayment", args, { shown: () => state() !== "unknown" }));
  }

  return (
    <div ref={keepInSight} class="well stack pay-transaction">
      <div class="stack stack-tight" role="status">
        <p class="spread title">
          <span>
            <Dot tone={toneOf(props.transaction)} /> {stateWord(state())}
          </span>
          <span class="num">{formatMoneyPlain(props.transaction.amount)}</span>
        </p>
        <p>{props.transaction.message}</p>
        <small class="muted">{referenceLine(props.transaction)}</small>
      </div>
      <Show when={isCardInProgress(props.transaction)}>
        <Button tone="danger" onPress={cancel}>
          {translate("Cancel on terminal")}
        </Button>
      </Show>
      <Show when={state() === "unknown"}>
        <div class="columns">
          <Button busy={settling.busy()} onPress={() => settleFromSlip(true)}>
            {translate("Slip says approved")}
          </Button>
          <Button busy={settling.busy()} onPress={() => settleFromSlip(false)}>
            {translate("Slip says declined")}
          </Button>
        </div>
      </Show>
    </div>
  );
}

/** The safe answer fills the foot, where a repeated tap would land. */
export function ChargeAgain(props: { onYes: () => void; onNo: () => void }) {
  // Closing the sheet counts as no, so only the button in the body leads to another charge.
  return (
    <Sheet
      title={translate("Charge again?")}
      onClose={props.onNo}
      footer={
        <Button nextStep size="large" onPress={props.onNo}>
          {translate("Back")}
        </Button>
      }
    >
      <div class="stack">
        <p>
          {translate("This card may have been charged already. Check the card machine and its slip first.")}
        </p>
        <Button tone="danger" onPress={props.onYes}>
          {translate("Charge again")}
        </Button>
      </div>
    </Sheet>
  );
}
