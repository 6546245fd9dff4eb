// Counting the drawer by notes and coins: an X count checks it, a Z count closes the shift.
import { batch, createMemo, createSignal, Index, Show } from "solid-js";
import { type ShiftView, translate, varianceReasons } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeShift } from "#frame/commands/ask-float.ts";
import { createAttemptId } from "#frame/commands/attempt-id.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Stat } from "#ui/figures.tsx";
import { isValidReason, ReasonPicker } from "#ui/reason-picker.tsx";
import { Stepper } from "#ui/stepper.tsx";
import { toast } from "#ui/toasts.tsx";
import type { BackOfficeRun, FormProps } from "../forms/office-run.ts";
import styles from "./cash.module.css";
import {
  countedTotal,
  countsBlind,
  type DrawerCounts,
  notesAndCoins,
  tillAwayText,
  varianceText,
} from "./drawer.ts";
import { DrawerSheet } from "./drawer-sheet.tsx";
import { type SlipTips, UntippedCardList } from "./untipped-card-list.tsx";

/** It outlives the view, so that "Back" keeps what has been counted. */
export function createDrawerCount(shift: () => ShiftView, run: BackOfficeRun, tips: SlipTips) {
  // Undefined means that no count is under way: "Back" sets it so, while the counts below stay for
  // the next start.
  const [kind, start] = createSignal<"x" | "z">();
  // Keyed by the denomination's cents. A note or coin that was never touched has no key and adds
  // nothing to the total.
  const [counts, setCounts] = createSignal<DrawerCounts>({});
  const [reason, setReason] = createSignal("");
  /** In a blind count, staff learn of a difference only from the agent's refusal. */
  const [refusedBlind, setRefusedBlind] = createSignal(false);
  // Its key is the kind and the counts, not the reason. It is settled after a success only, never
  // after a failure.
  const attempt = createAttemptId();

  // In cents: three notes of 1000 and four coins of 50 give 3200. One unreadable count is NaN and
  // makes the whole total NaN.
  const total = () => countedTotal(counts());
  // Below zero the drawer is short: 3200 counted against 3500 expected gives -300.
  const variance = () => total() - shift().expected;
  // An X count never asks for one. A blind Z count asks only after a refusal, since asking sooner
  // would give the difference away; it then goes on asking, even for corrected counts, until the
  // shift is closed. An unreadable total asks for nothing, because NaN > 0 is false.
  const needsReason = () =>
    kind() === "z" && (refusedBlind() || (!countsBlind() && Math.abs(variance()) > 0));

  async function submit(): Promise<void> {
    // Nothing takes a tip once the shift is closed.
    if (kind() === "z" && !(await tips.saveAll())) return;
    // Read after the tips are saved, not before: if "Back" was pressed during that wait, the kind
    // is now undefined and nothing is sent.
    const counting = kind();
    if (!counting) return;
    if (needsReason() && !isValidReason(reason())) {
      toast(translate("Pick a reason for the difference"), "err");
      return;
    }
    const closing = counting === "z";
    // The agent ignores a repeated id, so a corrected count needs a new one.
    const count_id = attempt.of(JSON.stringify([counting, counts()]));
    // A reason picked earlier is dropped when a corrected count balances, so the agent never gets
    // a reason without a need for one.
    const variance_reason = needsReason() ? reason().trim() : undefined;
    // Taken before the command is sent, so that `isBooked` goes on looking for the shift that was
    // counted even if `shift()` has moved on by then.
    const { shift_id, drawer } = shift();
    // Looks for the count in the agent's state. A Z count shows as its shift among the closed
    // ones, an X count as its own id on the shift that is still open.
    const isBooked = () =>
      closing
        ? agentStore.state?.cash?.closed.some((closed) => closed.shift_id === shift_id)
        : homeShift()?.x_count_ids?.includes(count_id);
    const counted = await run(
      "countDrawer",
      { drawer, count_id, kind: counting, denominations: counts(), variance_reason },
      closing ? translate("Drawer cashed up") : translate("Drawer checked"),
      {
        shown: isBooked,
        // Only a refusal in a blind Z count brings up the reason picker. Another kind of failure
        // says nothing about the difference, so it is just shown.
        onFailure(text, failure) {
          toast(text, "err");
          if (closing && countsBlind() && failure instanceof CommandRefusal) setRefusedBlind(true);
        },
      },
    );
    // After a failure the counts and the reason stay as they are, ready to be corrected or sent
    // again.
    if (!counted) return;
    attempt.settle();
    // One update for all four, so that no view is drawn with the counts emptied but the count
    // still open.
    batch(() => {
      start(undefined);
      setCounts({});
      setReason("");
      setRefusedBlind(false);
    });
  }

  // Makes a new object, since a signal given the same one back would wake nobody. A count put back
  // to zero keeps its key, with 0.
  const setCount = (cents: number, count: number) => setCounts((held) => ({ ...held, [cents]: count }));
  return { kind, start, counts, setCount, reason, setReason, total, variance, needsReason, submit, tips };
}

/**
 * NaN comes from a count that cannot be read, and it is shown as a question mark rather than as
 * money.
 */
const amountText = (cents: number) => (Number.isNaN(cents) ? "?" : formatMoneyPlain(cents));

export function DrawerCount(
  props: FormProps & { shift: ShiftView; count: ReturnType<typeof createDrawerCount> },
) {
  // Safe to take out of the props once: its members are functions that read the signals when
  // called.
  const { count } = props;
  const denominations = createMemo(notesAndCoins);
  /** The widest texts that a row may have to hold, in characters. */
  const widths = createMemo(() => {
    // Each amount is measured for 99 pieces, so a row for a 1000-cent note has room for 99000
    // cents. The columns then keep their width while somebody types.
    const longest = (texts: string[]) => Math.max(...texts.map(({ length }) => length));
    return {
      "--label": longest(denominations().map(({ label }) => label)),
      "--amount": longest(denominations().map(({ cents }) => amountText(99 * cents))),
    };
  });
  // The first coin in list order, so it relies on the denominations running from large to small.
  // Outside the rand no entry is marked as a coin, and no row gets the extra class.
  const largestCoin = () => denominations().find(({ coin }) => coin)?.cents;
  const closing = () => count.kind() === "z";
  // Also holds back the button that submits, so a NaN total does not reach the agent from here.
  const readable = () => !Number.isNaN(count.total());
  // Without the check for NaN, `varianceText` would call an unreadable count "over", as NaN is
  // neither 0 nor below it. A blind count does not show this line at all.
  const comparison = () =>
    translate("Expected {R} · {x}", {
      R: formatMoneyPlain(props.shift.expected),
      x: readable() ? varianceText(count.variance()) : "?",
    });

  return (
    <DrawerSheet
      onClose={props.done}
      side="end"
      footer={
        <>
          <Button size="large" onPress={() => count.start(undefined)}>
            {translate("Back")}
          </Button>
          <Button nextStep size="large" disabled={!readable()} onPress={count.submit}>
            {closing() ? translate("Close the shift") : translate("Save check")}
          </Button>
        </>
      }
    >
      <Pane>
        <ErrorLine text={tillAwayText()} />
        <p class="lead">
          {closing()
            ? translate("Count everything in the drawer to close the shift.")
            : translate("Count the drawer to check it mid-shift. The shift stays open.")}
        </p>
        <ul class={styles.denoms} style={widths()}>
          <Index each={denominations()}>
            {(each) => {
              // Only a missing count becomes 0. NaN passes through `??`, so the amount in that row
              // turns into a question mark.
              const held = () => count.counts()[each().cents] ?? 0;
              return (
                <li class={each().cents === largestCoin() ? styles.firstCoin : undefined}>
                  <b class={each().coin ? styles.coin : styles.note}>
                    <bdi>{each().label}</bdi>
                  </b>
                  <Stepper
                    typed
                    label={each().label}
                    value={held()}
                    onChange={(now) => count.setCount(each().cents, now)}
                  />
                  <span classList={{ muted: held() === 0 }}>
                    <bdi>{amountText(held() * each().cents)}</bdi>
                  </span>
                </li>
              );
            }}
          </Index>
        </ul>
        <Show when={closing()}>
          <UntippedCardList tips={count.tips} />
        </Show>
      </Pane>
      <Pane kind="side" class={styles.result}>
        <Stat
          size="said"
          label={translate("Counted")}
          value={amountText(count.total())}
          note={countsBlind() ? undefined : comparison()}
        />
        <Show when={count.needsReason()}>
          <ReasonPicker
            label={translate("Why is the drawer short or over?")}
            reasons={varianceReasons}
            value={count.reason()}
            onChange={count.setReason}
          />
        </Show>
      </Pane>
    </DrawerSheet>
  );
}
