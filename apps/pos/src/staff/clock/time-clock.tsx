// Clocking in and out and taking breaks, beside who is on shift. Whoever clocks in becomes the operator.
import { createMemo, createSignal, For, Match, onCleanup, Show, Switch } from "solid-js";
import { type ClockEntry, clockInRosterGate, translate } from "#core";
import { practising } from "#frame/agent/agent-store.ts";
import { askManager, cancelQuestions } from "#frame/commands/ask-manager.ts";
import { isWebTill } from "#frame/page/page.ts";
import { Button } from "#ui/button.tsx";
import { hhmm, now } from "#ui/clock.ts";
import { ErrorLine } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { Verdict } from "#ui/verdict.tsx";
import { closeWhenIdle } from "../idle-sign-out.ts";
import { currentOperator, endSession, type Operator, setOperator, staffConfigured } from "../operator.ts";
import { type RosterFeed, rosterFeed } from "../roster/roster-feed.ts";
import { rosterContext } from "../roster/roster-shifts.ts";
import { PinPad } from "../sign-in/pin-pad.tsx";
import { FixClockTime } from "./fix-clock-time.tsx";
import { clockEntryOf, onTheClock, sinceFields } from "./on-the-clock.ts";
import { clockInOffRoster, type PunchCommand, punch, shortReason } from "./punch.ts";
import { RosterCard } from "./roster-card.tsx";
import styles from "./time-clock.module.css";

/**
 * onClose follows a finished punch, a change of seller and an idle spell, not just the sheet's own
 * closing.
 */
export interface TimeClockProps {
  /** Somebody who has been identified already. */
  person?: Operator;
  onClose: () => void;
}

export function TimeClock(props: TimeClockProps) {
  // Made once for the dialog and handed to each card, so a change of person doesn't begin another
  // feed.
  const feed = rosterFeed();
  // The given person is only the start: the PIN pad sets another, and "Someone else" clears it and
  // brings the pad back.
  const [person, setPerson] = createSignal(props.person);
  const [fixingManager, setFixingManager] = createSignal<string>();

  function signOut(): void {
    // Signing out ends the operator's session, so the clock must stop acting under it too.
    if (person() === currentOperator()) setPerson(undefined);
    // Must come last, as the comparison above needs the operator who is being signed out.
    setOperator(null);
  }

  async function askToFix(): Promise<void> {
    const approval = await askManager(translate("A manager fixes a missed or wrong clock time."), {
      permission: "clock_fix",
    });
    // A cancelled question changes nothing. A name replaces the whole sheet with the fixing
    // dialog, which also removes the person's card and so runs its cleanup.
    if (approval) setFixingManager(approval.name);
  }

  // Staff that aren't set up come before an identified person, and the PIN pad is left for when
  // neither applies. The person's branch is keyed, so another person gets a new card and not the
  // old one with new props.
  return (
    <Show
      when={fixingManager()}
      keyed
      fallback={
        <Sheet wide title={translate("Time clock")} bodyClass={styles.columns} onClose={props.onClose}>
          <Switch
            fallback={
              <PinPad creds hint={translate("Enter your PIN to clock in or out.")} onPerson={setPerson} />
            }
          >
            <Match when={!staffConfigured()}>
              <ErrorLine
                text={translate(
                  "Staff and PINs are set up in head office (HQ → the store → Tills → Staff and PINs). Until then the time clock can't tell who you are.",
                )}
              />
            </Match>
            <Match when={person()} keyed>
              {(who) => (
                <PersonCard person={who} feed={feed} onDone={props.onClose} onLeave={() => setPerson()} />
              )}
            </Match>
          </Switch>
          <OnShift onSignOut={signOut} onFix={askToFix} />
        </Sheet>
      }
    >
      {(manager) => <FixClockTime manager={manager} onClose={props.onClose} />}
    </Show>
  );
}

/**
 * A break without a start of its own is shown as since the clock-in.
 */
function statusText(entry: ClockEntry | undefined): string {
  if (!entry) return translate("Not clocked in");
  return entry.on_break
    ? translate("On a break since {hhmm}", { hhmm: hhmm(entry.break_since ?? entry.since) })
    : translate("Clocked in since {hhmm} · {sinceText}", sinceFields(entry));
}

function PersonCard(props: { person: Operator; feed: RosterFeed; onDone: () => void; onLeave: () => void }) {
  // Fixes the person for the card's whole life, which holds only because the card is rebuilt for
  // each person.
  const { person, feed, onDone } = props;
  // Shared by all punch buttons, so while one command runs the others are busy too and two punches
  // can't cross.
  const acting = createOnceAtATime();
  const entry = () => clockEntryOf(person.id);
  const isOperator = () => currentOperator()?.id === person.id;
  const roster = createMemo(() => rosterContext(feed.roster(), feed.log()));
  // Holds the reason why a clock-in needs a manager, and undefined when none is needed. Somebody
  // already on the clock has none, whatever the roster says, so they can still take a break or
  // clock out. It reads the running time, so the card can change while it is open as a shift comes
  // near.
  const offRoster = createMemo(() => {
    const gate = clockInRosterGate(roster(), person.id, now());
    return gate.ok || entry() ? undefined : shortReason(gate.text);
  });

  // Their PIN began a session at the agent, which must not outlive their turn at the clock.
  let gone = false;
  // Runs however the card goes: after a punch, for someone else, when idle or for the fixing
  // dialog. The session is spared if the operator now sells under it, since ending it would take
  // it from the person at the till.
  onCleanup(() => {
    gone = true;
    if (currentOperator()?.session !== person.session) endSession(person);
  });
  // A question to the manager may be open over the card. It is cancelled before closing, or it
  // would be left behind for a person who has gone.
  closeWhenIdle(() => {
    cancelQuestions();
    onDone();
  });

  async function send(command: PunchCommand): Promise<void> {
    // A known roster refusal goes straight to the manager. Otherwise the punch is tried first, and
    // punch itself asks the manager if the agent refuses for that reason.
    const why = command === "clockIn" && offRoster();
    // A failure keeps the card open for another try. The check of gone has to follow the wait: the
    // card may have been removed meanwhile, and the answer must not make a person who has left the
    // operator.
    if (!(await (why ? clockInOffRoster(person, why) : punch(command, person))) || gone) return;
    // Who sells on this till is real, and a practised punch is not.
    if (command === "clockIn" && !practising()) setOperator(person);
    // Closing comes after the operator is set, because it can remove the card, whose cleanup would
    // otherwise end the session that the operator is to sell under.
    onDone();
  }

  // Changes only who sells: no punch is sent. The operator is set before closing for the same
  // reason as after a clock-in.
  function sellAsMe(): void {
    setOperator(person);
    toast(translate("Selling as {name}", { name: person.name }));
    onDone();
  }

  const punchButton = (command: PunchCommand, label: string) => (
    <Button
      nextStep={command === "clockIn" || command === "endBreak"}
      size="large"
      busy={acting.busy()}
      onPress={() => acting.run(() => send(command))}
    >
      {label}
    </Button>
  );

  // The first match wins: a clock-in through the manager, then the buttons for somebody on the
  // clock, and the plain clock-in if neither applies. "Sell as me" needs an entry on the clock,
  // and is left out on a web till, while practising and for whoever sells already.
  return (
    <div class="stack">
      <h3 class="title">{person.name}</h3>
      <Show when={feed.roster()}>{(sync) => <RosterCard who={person} sync={sync()} log={feed.log()} />}</Show>
      <p>{statusText(entry())}</p>
      <Switch fallback={punchButton("clockIn", translate("Clock in"))}>
        <Match when={offRoster()}>
          <Verdict tone="warn" heading={translate("Not on the roster now — manager can allow")}>
            <p>
              <bdi>{offRoster()}</bdi>
            </p>
          </Verdict>
          {punchButton("clockIn", translate("Clock in (manager)"))}
        </Match>
        <Match when={entry()}>
          <Show when={entry()?.on_break} fallback={punchButton("startBreak", translate("Start break"))}>
            {punchButton("endBreak", translate("End break"))}
          </Show>
          {punchButton("clockOut", translate("Clock out"))}
          <Show when={!isWebTill && !isOperator() && !practising()}>
            <Button kind="rapid" disabled={acting.busy()} onPress={sellAsMe}>
              {translate("Sell as me")}
            </Button>
          </Show>
        </Match>
      </Switch>
      <Button kind="rapid" tone="ghost" disabled={acting.busy()} onPress={props.onLeave}>
        {translate("Someone else")}
      </Button>
    </div>
  );
}

/**
 * Stands beside the card or the PIN pad, so it works without anybody being identified. Signing out
 * here sends no punch: the person stops selling but stays in the list until they clock out.
 */
function OnShift(props: { onSignOut: () => void; onFix: () => Promise<void> }) {
  return (
    <div class={`well stack ${styles.onShift}`}>
      <h3>{translate("On shift now")}</h3>
      <ul class="ruled">
        <For each={onTheClock()} fallback={<li class="muted">{translate("Nobody is clocked in.")}</li>}>
          {(entry) => (
            <li class="spread">
              <span>
                <b>{entry.name}</b>{" "}
                <Show when={entry.on_break}>
                  <span class="badge warn">{translate("break")}</span>
                </Show>
              </span>
              <bdi class="aside">{translate("since {hhmm} · {sinceText}", sinceFields(entry))}</bdi>
            </li>
          )}
        </For>
      </ul>
      <Show when={currentOperator()}>
        {(operator) => (
          <div class="spread">
            <p>
              {translate("This till sells as")} <b>{operator().name}</b>.
            </p>
            <Button kind="rapid" size="small" onPress={props.onSignOut}>
              {translate("Sign out")}
            </Button>
          </div>
        )}
      </Show>
      <Button onPress={props.onFix}>{translate("Fix a time (manager)")}</Button>
    </div>
  );
}
