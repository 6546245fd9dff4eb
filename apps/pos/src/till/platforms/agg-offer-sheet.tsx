// One offer, to accept or reject. It has no Close: it goes when the agent takes the offer off its list.

import { createSignal, Index, Show } from "solid-js";
import { type AggregatorOffer, prepTimeChoices, rejectReasons, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, dayOrders } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { aggregatorNames } from "#frame/display/order-display.ts";
import { OfferCountdown } from "#frame/offers/offer-notice.tsx";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Field } from "#ui/fields.tsx";
import { Modal } from "#ui/modal.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import {
  canReject,
  defaultPrepMinutes,
  offerFacts,
  type RejectReason,
  rejectReasonLabels,
} from "./offer-rules.ts";
import { PlatformBadge } from "./platform-badge.tsx";

const acceptTimeoutMs = 10_000;

/**
 * The sheet has two faces, the minutes for accepting and the reasons for rejecting, and
 * rejecting() switches the choices and the footer together. Either way the sheet only sends a
 * command; it does not close itself.
 */
export function AggOfferSheet(props: { offer: AggregatorOffer; count: number }) {
  // Another offer gets another sheet.
  const { key, source, display = "" } = props.offer;
  const platform = aggregatorNames[source];
  // Worked out once, when the sheet appears. Afterwards only a press changes it, so the passing
  // clock does not move the minutes under the hand.
  const [prep, setPrep] = createSignal(defaultPrepMinutes(props.offer, agentNow()));
  // Set by the Reject… button, which sends nothing yet: the command goes only from the second
  // footer.
  const [rejecting, setRejecting] = createSignal(false);
  const [reason, setReason] = createSignal<RejectReason>();
  const [text, setText] = createSignal("");
  // Accepting and rejecting share this one guard, so while either command runs the buttons of both
  // footers are disabled and the offer cannot get two answers from this sheet.
  const { busy, run: once } = createOnceAtATime();
  // True once the agent's status no longer lists this key, and also when there is no status or it
  // has no list of offers. Both commands get it as their sign that the outcome can be seen.
  const shown = () => !agentStore.status?.offers?.some((offer) => offer.key === key);
  /** How many of the day's orders bear its reference: a platform may use a short one again. */
  const namesakes = () =>
    dayOrders().filter(
      ({ opened: { external } }) => external?.source === source && external.display === display,
    ).length;

  // The message and the arguments are fixed at the press. The choice of minutes is not disabled
  // while the command runs, so reading prep() later could name another time than the one that was
  // sent.
  function accept() {
    const okText = translate("{platform} order {x} accepted: ready in {prep} min", {
      platform,
      x: display,
      prep: prep(),
    });
    const args = { key, prep_min: prep() };
    // Counted before sending, because only a rise proves anything. If an earlier order of the day
    // already bears the same reference, the count starts at 1 and the acceptance shows at 2;
    // merely looking for the reference would take the old order for this one.
    const before = namesakes();
    // Where the answer is lost, its order tells that the offer was accepted.
    return runUntilShown("acceptAggOffer", args, () => namesakes() > before, {
      okText,
      shown,
      timeoutMs: acceptTimeoutMs,
    });
  }

  // Unlike an acceptance, a rejection brings no order into the day that could stand in for a lost
  // answer, so this is a plain run.
  function reject() {
    const okText = translate("{platform} order {x} rejected", { platform, x: display });
    // The platform sees the text, so one that is no longer on the screen stays here.
    const why = reason() === "other" ? { text: text().trim() } : {};
    // The reason is set by the time this runs, since canReject keeps the button disabled without
    // one. The text is spread in only for "other", so the remaining reasons go without a text
    // field at all.
    return run("rejectAggOffer", { key, reason: reason(), ...why }, { okText, shown });
  }

  // Clears the reason, so that the reject button is disabled when the reasons are opened again.
  // The typed text and the chosen minutes stay as they were.
  function back(): void {
    setRejecting(false);
    setReason(undefined);
  }

  return (
    <Modal
      interrupts
      layer="platformOffer"
      role="alertdialog"
      label={translate("New {platform} order", { platform })}
      class={`offer ch-edge-${source}`}
    >
      <header>
        <div>
          <h2>
            <PlatformBadge source={source} /> <bdi>{translate("New order {x}", { x: display })}</bdi>
          </h2>
          <p class="muted">
            <bdi>{offerFacts(props.offer)}</bdi>
          </p>
        </div>
        <Show when={props.count > 1}>
          <span class="badge warn">{translate("{n} waiting", { n: props.count })}</span>
        </Show>
      </header>
      <OfferSummary summary={props.offer.summary} platform={platform} />
      <div class="stack offer-choice">
        <OfferCountdown offer={props.offer} />
        <Show
          when={rejecting()}
          fallback={
            <ChoiceButtons
              headed
              class="offer-minutes"
              label={translate("Ready in")}
              options={prepTimeChoices.map((m) => ({ value: m, label: translate("{m} min", { m }) }))}
              value={prep()}
              onChange={setPrep}
            />
          }
        >
          <ChoiceButtons
            headed
            label={translate("Why reject it?")}
            options={rejectReasons.map((value) => ({ value, label: rejectReasonLabels()[value] }))}
            value={reason()}
            onChange={setReason}
          />
          <Show when={reason() === "other"}>
            <Field
              autofocus
              maxLength={160}
              placeholder={translate("Say why (the platform sees this)")}
              value={text()}
              onText={setText}
            />
          </Show>
        </Show>
      </div>
      <Show
        when={rejecting()}
        fallback={
          <footer>
            <Button disabled={busy()} onPress={() => setRejecting(true)}>
              {translate("Reject…")}
            </Button>
            <Button nextStep size="large" disabled={busy()} onPress={() => once(accept)}>
              {translate("Accept · ready in {prep} min", { prep: prep() })}
            </Button>
          </footer>
        }
      >
        <footer>
          <Button disabled={busy()} onPress={back}>
            {translate("Back")}
          </Button>
          <Button
            tone="danger"
            size="large"
            disabled={busy() || !canReject(reason(), text())}
            onPress={() => once(reject)}
          >
            {translate("Reject order")}
          </Button>
        </footer>
      </Show>
    </Modal>
  );
}

/**
 * Index keeps its rows by position, so a renewed summary updates them in place, and each line is
 * an accessor to be called. The price is for one piece: 2 pieces at 4500 cents show 9000, which is
 * R90.00 in rand. The total is taken from the summary and not added up from the lines.
 */
function OfferSummary(props: { summary: AggregatorOffer["summary"]; platform: string }) {
  return (
    <div class="sheet-body stack">
      <Index each={props.summary.lines}>
        {(line) => (
          <div>
            <p class="spread">
              <b>
                <bdi>{`${line().qty} × ${line().name}`}</bdi>
              </b>
              <span class="muted num">{formatMoneyPlain(line().price * line().qty)}</span>
            </p>
            <Show when={line().options}>
              <small class="muted">{line().options}</small>
            </Show>
            <Show when={line().note}>
              <p class="offer-note">{line().note}</p>
            </Show>
          </div>
        )}
      </Index>
      <Show when={props.summary.notes}>
        <p class="offer-note">{props.summary.notes}</p>
      </Show>
      <Index each={props.summary.warnings}>{(warning) => <p class="error">{warning()}</p>}</Index>
      <p class="spread offer-total">
        <span>{translate("Paid on {platform}", { platform: props.platform })}</span>
        <b class="num">{formatMoneyPlain(props.summary.total)}</b>
      </p>
    </div>
  );
}
