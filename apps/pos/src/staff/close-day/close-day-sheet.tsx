// What still stands in the way of closing the trading day, beside how the day went.
import { createEffect, createMemo, createSignal, For, on, Show } from "solid-js";
import { type CloseDayCheckItem, rosterRules, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore, currentBusinessDay, unfinishedOrders } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Answered, createAnswer } from "#ui/answer.tsx";
import { Button } from "#ui/button.tsx";
import { CheckItem, Checklist } from "#ui/checklist.tsx";
import { DeskSheet, Pane } from "#ui/desk-sheet.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { Verdict } from "#ui/verdict.tsx";
import { onTheClock } from "../clock/on-the-clock.ts";
import { isManager, type Operator, setOperator, tillPermission } from "../operator.ts";
import { rosterFeed } from "../roster/roster-feed.ts";
import { PinPad } from "../sign-in/pin-pad.tsx";
import { signInPending } from "../sign-in/sign-in-pending.ts";
import styles from "./close-day.module.css";
import { blindCountAhead, closeDay, closingDay, dayEndTimeoutMs } from "./close-day.ts";
import { DayFlashView } from "./day-flash-view.tsx";

/** The cash is counted where it lies. */
function drawersElsewhere(): string {
  // Until the agent's state holds any cash there are no drawers to name, and the line about other
  // tills stays away. With drawers open at till-1 and till-2 and till-1 as home, the text is
  // "till-2".
  const drawers = agentStore.state?.cash?.open.map(({ drawer }) => drawer) ?? [];
  return drawers.filter((drawer) => drawer !== homeTill()).join(", ");
}

/**
 * A manager sees the cash even while a blind count is ahead. It is a function, so that a sign-in
 * or a cashed-up drawer changes the answer while the sheet is open.
 */
const hidesCash = () => blindCountAhead() && !isManager();

function detailText({ kind, detail }: CloseDayCheckItem): string {
  const blind = kind === "open_drawers" && hidesCash();
  // Cuts from " · expected " to the end of each line, so "till-1 · expected 620.00" becomes
  // "till-1". Only the open drawers' lines are cut, and only for somebody who must not know the
  // amount before counting.
  return detail.map((line) => (blind ? line.replace(/ · expected .*$/, "") : line)).join(" · ");
}

export interface CloseDaySheetProps {
  /**
   * Runs only after any sign-in that is needed, and after the role has been looked at again.
   */
  onCashUp: () => unknown;
  onClose: () => void;
}

export function CloseDaySheet(props: CloseDaySheetProps) {
  const { onClose } = props;
  const checks = createAnswer(() => agentCommand("closeDayCheck"));
  // Asked apart from the checks: a slow or failed flash leaves the checklist and the close button
  // working, since the button waits for the checks alone.
  const flash = createAnswer(() => agentCommand("dayFlash", {}, dayEndTimeoutMs));
  const { roster } = rosterFeed();
  // The step that a missing sign-in has held up. Setting it opens the PIN sheet, and clearing it
  // closes that sheet again.
  const [afterSignIn, setAfterSignIn] = createSignal<() => unknown>();
  const day = () => currentBusinessDay() ?? "";
  // Undefined until the checks have arrived, which reads like "not found". The close button
  // therefore also tests that there is an answer at all.
  const found = (kind: CloseDayCheckItem["kind"]) => checks.value()?.items.some((item) => item.kind === kind);
  const reload = () => Promise.all([checks.refetch(), flash.refetch()]);

  // Other tills settle their orders and drawers while this sheet waits for them.
  const unsettled = createMemo(() => `${unfinishedOrders().length} ${agentStore.state?.cash?.open.length}`);
  // The memo joins two counts, such as "2 1" for two unfinished orders and one open drawer, so
  // other news from the agent asks nothing anew. The first run is deferred because opening the
  // sheet already asks for both answers.
  createEffect(on(unsettled, reload, { defer: true }));

  // Clocking everybody out has signed the operator out too, and the gate waits for this sheet.
  function onceSignedIn(step: () => unknown): unknown {
    // A Solid setter calls a function that it is given, to work out the next value. The extra
    // arrow makes it store the step instead of running it.
    return signInPending() ? setAfterSignIn(() => step) : step();
  }

  function signIn(person: Operator): void {
    // The step is read before the signal is cleared, or it would be lost. The operator is set
    // before it runs, because both closing and cashing up look at who is signed in.
    const step = afterSignIn();
    setOperator(person);
    setAfterSignIn(undefined);
    step?.();
  }

  async function close(): Promise<unknown> {
    // The day is fixed before the manager is asked. If another till closes it meanwhile, closeDay
    // finds a different current day and returns false, rather than closing the next one.
    const closing = day();
    // With every drawer cashed up no approval is needed. A close that fails keeps the sheet open
    // and asks for the checks again, since what stands in the way may have changed.
    if (!found("open_drawers")) return (await closeDay(closing)) ? onClose() : checks.refetch();
    const approval = await askManager(
      translate("A drawer is not cashed up. A manager may close the day anyway."),
      { permission: "cash_variance", inPlaceOf: onClose },
    );
    // A cancelled question gives nothing to go on, so no command is sent. Otherwise the manager's
    // name travels with the close as its approver.
    return approval && closeDay(closing, approval.name);
  }

  // Only a plain "no" takes the button away; any other answer from tillPermission leaves it there.
  const mayCashUp = () => tillPermission("stock_access") !== "no";
  // With nobody signed in the button shows, so the role is looked at again after the PIN.
  const cashUp = () => onceSignedIn(() => mayCashUp() && props.onCashUp());

  async function clockThemOut(): Promise<void> {
    const okText = translate("Clocked out: marked automatic for a manager to check in the time clock");
    // Handed to runUntilShown as the sign that the command has worked: an empty clock counts as
    // done.
    const nobodyLeft = () => onTheClock().length === 0;
    // The effect above watches orders and drawers but not the clock, so the checklist has to be
    // asked for again here.
    if (await runUntilShown("autoClockOut", { mode: "close" }, nobodyLeft, { okText })) await reload();
  }

  function closeLabel(): string {
    // Open orders come first because they disable the button altogether, while an open drawer only
    // calls for a manager. With both found, the label names the orders.
    if (found("open_orders")) return translate("Close the open orders first");
    return found("open_drawers") ? translate("Close day (manager)") : translate("Close day");
  }

  // Draws one row of the checklist. Open drawers and people on the clock bring their own way to
  // settle them. The cash-up button and the line about other tills are tested separately, so both
  // can show when drawers are open here and elsewhere.
  const checkItem = (item: CloseDayCheckItem) => (
    <CheckItem
      level={item.level === "block" ? translate("Must do") : translate("Check|warning")}
      blocks={item.level === "block"}
      text={item.text}
      detail={detailText(item)}
    >
      <Show when={item.kind === "open_drawers"}>
        <Show when={homeShift() && mayCashUp()}>
          <Button size="small" onPress={cashUp}>
            {translate("Cash up")}
          </Button>
        </Show>
        <Show when={drawersElsewhere()}>
          <p>{translate("Cash it up at {till}", { till: drawersElsewhere() })}</p>
        </Show>
      </Show>
      <Show when={item.kind === "clocked_in"}>
        <Show when={rosterRules(roster()?.rules).auto_clock_out !== "off"}>
          <p class="aside">
            {translate("Closing the day clocks them out automatically (head office's roster settings).")}
          </p>
        </Show>
        <Button size="small" disabled={closingDay()} onPress={clockThemOut}>
          {translate("Clock them out now")}
        </Button>
      </Show>
    </CheckItem>
  );

  // The PIN sheet lies inside this one, and closing it drops the step that was held up without
  // closing the day sheet. "Try again" asks for both answers, whichever of them failed.
  return (
    <DeskSheet
      title={translate("Close trading day {day}", { day: day() })}
      side="start"
      class={styles.closing}
      holdsWork={false}
      onClose={onClose}
      footer={
        <>
          <p class="aside">
            {translate(
              "Closing prints the flash and sends it to head office; the Owner app's end-of-day alert carries the day's figures.",
            )}
          </p>
          <Button
            nextStep={!found("open_orders")}
            size="large"
            disabled={!checks.value() || found("open_orders")}
            busy={closingDay()}
            onPress={() => onceSignedIn(close)}
          >
            {closeLabel()}
          </Button>
        </>
      }
    >
      <Pane kind="side">
        <Answered answer={checks} loading={translate("Checking…")}>
          {(checked) => (
            <Show when={checked().items.length > 0} fallback={<AllDone />}>
              <Checklist>
                <For each={checked().items}>{checkItem}</For>
              </Checklist>
            </Show>
          )}
        </Answered>
        <Show when={checks.failure() || flash.failure()}>
          <Button onPress={reload}>{translate("Try again")}</Button>
        </Show>
      </Pane>
      <Pane>
        <h3 class="lead">{translate("Day-end flash so far")}</h3>
        <Answered answer={flash} loading="…">
          {(f) => <DayFlashView f={f()} hideCash={hidesCash()} />}
        </Answered>
      </Pane>
      <Show when={afterSignIn()}>
        <Sheet title={translate("Sign in on the till first")} onClose={() => setAfterSignIn(undefined)}>
          <PinPad creds hint={translate("Enter your PIN to sign in.")} onPerson={signIn} />
        </Sheet>
      </Show>
    </DeskSheet>
  );
}

/**
 * Shown only once the checks have arrived with an empty list, never while they are loading.
 */
function AllDone() {
  return (
    <Verdict tone="ok">
      <p class="good">
        {translate("Everything is done: no open orders, every drawer cashed up, nobody clocked in.")}
      </p>
    </Verdict>
  );
}
