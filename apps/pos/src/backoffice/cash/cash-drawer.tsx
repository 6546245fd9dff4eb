// This till's drawer from float to cash-up. A count belongs to one shift and ends with it. Cash that somebody is
// writing down has moved all the same, so that form outlasts a cash-up at another screen.
import { createMemo, createSignal, For, Match, Show, Switch } from "solid-js";
import { inventorySettings, type ShiftView, tenderChoices, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { HomeTillName } from "#frame/display/home-till-name.tsx";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { paymentMethodLabel } from "#frame/display/order-display.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Fact, Facts, Stat } from "#ui/figures.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { Task, Tasks } from "#ui/task.tsx";
import { Verdict } from "#ui/verdict.tsx";
import type { FormProps } from "../forms/office-run.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import styles from "./cash.module.css";
import { CashMoveForm, type CashMoveKind } from "./cash-move-form.tsx";
import {
  cashedUpText,
  countsBlind,
  giftVouchersToday,
  lastCashUp,
  shiftInHand,
  tillAwayText,
  varianceText,
} from "./drawer.ts";
import { createDrawerCount, DrawerCount } from "./drawer-count.tsx";
import { DrawerSheet } from "./drawer-sheet.tsx";
import { createSlipTips, UntippedCardList } from "./untipped-card-list.tsx";

/**
 * Holds which cash move is being written, above the shift itself, and so decides between the form
 * for opening a shift and the running one. The list is keyed by shift_id: new figures for the same
 * shift flow into the screen that is there, while another shift gets a fresh one, with its own
 * count and tips.
 */
export function CashDrawer(props: FormProps) {
  const [moving, setMoving] = createSignal<CashMoveKind>();
  // The memo is given its own last value, so that shiftInHand can take the former shift into
  // account while a move is being written.
  const inHand = createMemo((before: ShiftView | undefined) => shiftInHand(before, moving() !== undefined));
  // At most one entry. The default argument reads the memo at each call, which keeps the list
  // reactive.
  const shifts = (shift = inHand()) => (shift ? [{ key: shift.shift_id, shift }] : []);
  return (
    <Show when={inHand()} fallback={<NoShift {...props} />}>
      <Keyed each={shifts()}>
        {(entry) => <RunningShift {...props} shift={entry().shift} moving={moving()} onMove={setMoving} />}
      </Keyed>
    </Show>
  );
}

/**
 * Shown while no shift is in hand. It reports how the last cash-up came out and opens the next
 * shift with the float in the field. The usual float is read once, when the form appears, and is
 * also the mark by which an altered field counts as work in hand.
 */
function NoShift(props: FormProps) {
  const usual = inventorySettings(requireCatalog()).cash.default_float;
  const [float, setFloat] = createSignal<number | undefined>(usual);
  // An undefined float opens the shift with 0. NaN never gets here, as it disables the button.
  const open = () =>
    props.run("openShift", { drawer: homeTill(), float: float() ?? 0 }, translate("Shift opened"), {
      shown: homeShift,
    });
  return (
    <ViewSheet
      title={translate("Cash drawer")}
      besideTitle={<HomeTillName />}
      // It is what a cash-up leaves on the screen for the night.
      holdsWork={float() !== usual}
      onClose={props.done}
    >
      <div class={`stack stack-loose ${styles.narrow}`}>
        <ErrorLine text={tillAwayText()} />
        <Show when={lastCashUp()?.z}>
          {(z) => (
            <Verdict
              tone={z().variance < 0 ? "warn" : "ok"}
              heading={translate("Last cash-up: {x}", { x: varianceText(z().variance) })}
            >
              <p>
                {translate("Expected {R}, counted {R2}{x}", {
                  // Not the shift's own figure, which follows a tender that was corrected since.
                  R: formatMoneyPlain(z().counted - z().variance),
                  R2: formatMoneyPlain(z().counted),
                  x: z().approved_by
                    ? translate(", approved by {approved_by}", { approved_by: z().approved_by })
                    : "",
                })}
              </p>
            </Verdict>
          )}
        </Show>
        <p class="lead">{translate("Count the float into the drawer, then open the shift.")}</p>
        {/* Not at the foot, where "Close the shift" was: a second tap there would open the next one uncounted. */}
        <div class="columns">
          <MoneyField label={translate("Opening float (R)")} value={float()} onValue={setFloat} />
          <Button nextStep disabled={Number.isNaN(float())} onPress={open}>
            {translate("Open shift")}
          </Button>
        </div>
      </div>
    </ViewSheet>
  );
}

interface RunningShiftProps extends FormProps {
  shift: ShiftView;
  moving: CashMoveKind | undefined;
  /**
   * Called with undefined to leave the form. The value itself lives in CashDrawer.
   */
  onMove: (kind: CashMoveKind | undefined) => void;
}

/**
 * Shows one of three things: a count, a cash move's form or the list of tasks. A count comes first
 * in the Switch, so it would hide a move's form if both were set. The tips and the count are
 * created here, not in those views, so what was typed outlasts the change from one to another.
 */
function RunningShift(props: RunningShiftProps) {
  // Passed on as a function, so that the tips and the count read the shift's latest figures and
  // not those from when this was drawn.
  const shift = () => props.shift;
  // Must come before the count, which takes it in: tips typed in the list are booked as part of
  // the cash-up.
  const tips = createSlipTips(shift, props.run);
  const count = createDrawerCount(shift, props.run, tips);
  // Built once per shift drawn. The first three open a form through CashDrawer's signal, the last
  // two start a count held here.
  const tasks = [
    {
      name: translate("Pay in"),
      note: translate("Cash into the drawer"),
      onPress: () => props.onMove("pay_in"),
    },
    {
      name: translate("Pay out"),
      note: translate("Supplier, petty cash"),
      onPress: () => props.onMove("pay_out"),
    },
    {
      name: translate("Safe drop"),
      note: translate("Cash to the safe"),
      onPress: () => props.onMove("drop"),
    },
    {
      name: translate("Check the drawer"),
      note: translate("X count, shift stays open"),
      // An "x" count leaves the shift open; "z" below closes it.
      onPress: () => count.start("x"),
    },
    {
      name: translate("Cash up"),
      note: translate("Z count, close the shift"),
      onPress: () => count.start("z"),
      due: true,
    },
  ];
  // A function, because the list stands both under the tasks and under a move's form. Each place
  // gets its own elements, over the same tips.
  const untipped = () => <UntippedCardList tips={tips} />;

  // The move's Match is keyed because the form reads its kind once: another kind has to build
  // another form. Its back button clears the kind, which brings the tasks back.
  return (
    <Switch
      fallback={
        <DrawerSheet onClose={props.done} side="start">
          <ShiftSummary shift={props.shift} />
          <Pane>
            <Tasks>
              <For each={tasks}>{(task) => <Task {...task} />}</For>
            </Tasks>
            {untipped()}
          </Pane>
        </DrawerSheet>
      }
    >
      <Match when={count.kind()}>
        <DrawerCount {...props} count={count} />
      </Match>
      <Match when={props.moving} keyed>
        {(kind) => (
          <CashMoveForm
            {...props}
            drawer={props.shift.drawer}
            kind={kind}
            onBack={() => props.onMove(undefined)}
            below={untipped()}
          >
            <ShiftSummary shift={props.shift} />
          </CashMoveForm>
        )}
      </Match>
    </Switch>
  );
}

/** A voucher's money was taken when it was sold. */
const takenBesideCash = tenderChoices.filter((method) => method !== "cash" && method !== "voucher");

/**
 * The shift's figures, beside the tasks and beside a move's form. Card is listed even at zero;
 * refunds and the other tenders appear once they are above it. For a float of R500.00 and a
 * pay-out of R45.50 the drawer should hold R454.50. That total is left out for a blind count,
 * which it would give away. A message that the till is away takes the place of the one about a
 * cash-up.
 */
function ShiftSummary(props: { shift: ShiftView }) {
  return (
    <Pane kind="side">
      <ErrorLine text={tillAwayText() ?? cashedUpText()} />
      <Facts class={styles.summary}>
        <Fact label={translate("Float")} value={formatMoneyPlain(props.shift.float)} />
        <Fact label={translate("Cash sales")} value={formatMoneyPlain(props.shift.cash_sales)} />
        <Show when={props.shift.cash_refunds > 0}>
          <Fact label={translate("Refunds")} value={formatMoneyPlain(props.shift.cash_refunds)} />
        </Show>
        <For each={takenBesideCash}>
          {(method) => (
            <Show when={method === "card" || props.shift[method] > 0}>
              <Fact label={paymentMethodLabel(method)} value={formatMoneyPlain(props.shift[method])} />
            </Show>
          )}
        </For>
        <Fact
          label={translate("Pay-ins / outs")}
          value={`${formatMoneyPlain(props.shift.pay_in)} / ${formatMoneyPlain(props.shift.pay_out)}`}
        />
        <Fact label={translate("Safe drops")} value={formatMoneyPlain(props.shift.drops)} />
      </Facts>
      <Show when={!countsBlind()}>
        <Stat
          size="said"
          label={translate("Should be in the drawer")}
          value={formatMoneyPlain(props.shift.expected)}
        />
      </Show>
      <Show when={giftVouchersToday()}>
        {(sold) => (
          <p class="aside">
            {translate(
              "Gift vouchers sold today: {R}. They are in the takings but are not sales (no VAT until used).",
              {
                R: formatMoneyPlain(sold()),
              },
            )}
          </p>
        )}
      </Show>
    </Pane>
  );
}
