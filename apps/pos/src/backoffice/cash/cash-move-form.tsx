// Cash that goes into or out of the drawer without a sale: a pay-in, a pay-out or a drop into the safe.
import { type JSX, Show } from "solid-js";
import { createStore } from "solid-js/store";
import { type ArgsOf, dotted, type ResultOf, translate, ulid } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { askFloat, homeShift, needsFloat } from "#frame/commands/ask-float.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { Entry } from "#ui/entry.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { toast } from "#ui/toasts.tsx";
import type { FormProps } from "../forms/office-run.ts";
import styles from "./cash.module.css";
import { DrawerSheet } from "./drawer-sheet.tsx";

/**
 * Taken from the command's own arguments, so a kind added there is missed by the type check until
 * it has its texts below.
 */
export type CashMoveKind = ArgsOf<"cashMove">["kind"];

export interface CashMoveFormProps extends FormProps {
  /**
   * Read once, like the drawer, when the form is created. Whoever shows the form must build a new
   * one for another kind.
   */
  kind: CashMoveKind;
  /** It is booked there, whichever till's agent answers by then. */
  drawer: string;
  onBack: () => void;
  /** The side pane. */
  children: JSX.Element;
  below: JSX.Element;
}

/**
 * What somebody typed, without the two values that stay the same for the form's whole life. Two
 * presses can so be compared by content.
 */
type CashEntry = Omit<ArgsOf<"cashMove">, "move_id" | "drawer">;

interface CashMoveEntries {
  /**
   * In cents: 45,50 is held as 4550. Undefined until something is entered.
   */
  amount?: number;
  reason: string;
  /** "" is "Other". */
  account?: string;
  note: string;
  slip: boolean;
}

/**
 * A function, so that the texts are translated when they are used and not when the module loads.
 */
const texts = (): Record<CashMoveKind, { heading: string; recorded: string }> => ({
  pay_in: { heading: translate("Pay in"), recorded: translate("Pay-in recorded") },
  pay_out: { heading: translate("Pay out"), recorded: translate("Pay-out recorded") },
  drop: { heading: translate("Safe drop"), recorded: translate("Safe drop recorded") },
});

/**
 * Any other rate, or none, reads as "No VAT".
 */
function vatNote(vat: string | undefined): string {
  if (vat === "standard") return translate("VAT included");
  return vat === "zero" ? translate("Zero-rated") : translate("No VAT");
}

/**
 * Falls back to the typed reason where the entry has no account or the catalog no longer lists it.
 */
function firstStandsText({ amount, account, reason }: CashEntry): string {
  const accounts = agentStore.catalog?.inventory?.expense_accounts;
  const name = accounts?.find(({ id }) => id === account)?.name ?? reason;
  return translate(
    "The first entry was already recorded and stands: {entry}. Record any difference separately.",
    { entry: dotted(formatMoneyPlain(amount), name) },
  );
}

/**
 * Takes one cash move from entry to booking. The fields lead to shown(), which builds what would
 * be sent; save() sends it under one fixed id and leaves the form only when the run reports
 * success. After a failure the entries stay, and another press repeats the same move.
 */
export function CashMoveForm(props: CashMoveFormProps) {
  const { kind, drawer } = props;
  const [form, setForm] = createStore<CashMoveEntries>({ reason: "", note: "", slip: false });
  // Made once per form, not per press: a second press after a lost answer carries the same id and
  // cannot take the money twice.
  const move_id = ulid();
  /** What the last press sent, which may be booked though its answer was lost. */
  let earlier: CashEntry | undefined;
  // The entry known to be in the books. Once set it stays, whatever is typed afterwards.
  let booked: CashEntry | undefined;

  // Expense accounts matter for a pay-out alone; for the other kinds the list is empty and the
  // choice is not shown.
  const accounts = () => (kind === "pay_out" && agentStore.catalog?.inventory?.expense_accounts) || [];
  const awaitsAccount = () => accounts().length > 0 && form.account === undefined;
  const account = () => (accounts().length > 0 && form.account) || undefined;
  // With accounts to choose from, nothing chosen asks for no reason yet, an account replaces it,
  // and "Other" requires one. Without accounts, a pay-in or pay-out always needs it. A drop has a
  // fixed reason.
  const needsReason = () => kind !== "drop" && !account() && !awaitsAccount();
  // An amount of NaN fails the comparison too, so unreadable text keeps Save disabled, as do zero
  // and an empty field.
  const complete = () =>
    (form.amount ?? 0) > 0 && !awaitsAccount() && (!needsReason() || form.reason.trim() !== "");

  // Leaves out what belongs to a choice since changed: a reason typed under "Other" is dropped
  // once an account is picked, and slip and note go only with an account.
  function shown(): CashEntry {
    const amount = form.amount ?? 0;
    const reason = kind === "drop" ? translate("safe drop") : needsReason() ? form.reason : "";
    const booking = account()
      ? { account: account(), slip: form.slip, note: form.note.trim() || undefined }
      : {};
    return { kind, amount, reason, ...booking };
  }

  async function save(): Promise<void> {
    // Somebody may have cashed the drawer up since this form was opened.
    if (needsFloat() && !(await askFloat())) return;
    const entry = shown();
    // The shift lists this id, so the previous press was booked although its answer never came.
    // This has to be read before the line below replaces that entry.
    if (homeShift()?.move_ids?.includes(move_id)) booked ??= earlier;
    const before = booked ?? earlier;
    earlier = entry;
    // The agent books an id once. What was changed since then is not in the books, and must not pass for it.
    const saidOf = ({ events }: ResultOf<"cashMove">) => {
      // No events means that the agent booked nothing new. If R45.50 was booked and the form now
      // says R50.00, the cashier is told that the R45.50 stands. An unchanged repeat counts as
      // recorded. The comparison relies on shown() building its keys in the same order each time.
      const isRepeat = before && events.length === 0 && JSON.stringify(before) !== JSON.stringify(entry);
      if (!isRepeat) return texts()[kind].recorded;
      toast(firstStandsText(before), "err");
      return undefined;
    };
    // The drawer is the one the form was opened for, even if the shift has changed since.
    if (await props.run("cashMove", () => ({ move_id, drawer, ...shown() }), saidOf)) props.onBack();
  }

  return (
    <DrawerSheet
      onClose={props.done}
      side="start"
      footer={
        <>
          <Button size="large" onPress={props.onBack}>
            {translate("Back")}
          </Button>
          <Button nextStep size="large" disabled={!complete()} onPress={save}>
            {translate("Save")}
          </Button>
        </>
      }
    >
      {props.children}
      <Pane class={styles.move}>
        <p class="lead">{texts()[kind].heading}</p>
        <Show when={accounts().length > 0}>
          <ChoiceButtons
            headed
            label={translate("What was it for?")}
            options={[
              ...accounts().map(({ id, name, vat }) => ({ value: id, label: name, note: vatNote(vat) })),
              {
                value: "",
                label: translate("Other"),
                note: translate("Supplier paid in cash, anything else"),
              },
            ]}
            value={form.account}
            onChange={(account) => setForm({ account })}
          />
        </Show>
        <MoneyField
          class={styles.amount}
          label={translate("Amount (R)")}
          value={form.amount}
          onValue={(amount) => setForm({ amount })}
        />
        <Show when={needsReason()}>
          <Entry
            label={translate("Reason")}
            placeholder={
              kind === "pay_out"
                ? translate("e.g. driver fuel, supplier paid in cash")
                : translate("e.g. float top-up")
            }
            value={form.reason}
            onText={(reason) => setForm({ reason })}
          />
        </Show>
        <Show when={account()}>
          <Entry
            label={translate("Note (optional)")}
            placeholder={translate("e.g. what was bought, where")}
            maxLength={200}
            value={form.note}
            onText={(note) => setForm({ note })}
          />
          <CheckBox checked={form.slip} onChange={(slip) => setForm({ slip })}>
            {translate("There is a slip or invoice (keep it with the cash-up)")}
          </CheckBox>
        </Show>
        {props.below}
      </Pane>
    </DrawerSheet>
  );
}
