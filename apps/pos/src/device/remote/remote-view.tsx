// Lets head office see and work this screen: asks the staff first, and shows for as long as it is there.
import { createEffect, createSignal, type JSX, Match, on, Show, Switch } from "solid-js";
import { Portal } from "solid-js/web";
import { dotted, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { secondsLeft } from "#ui/countdown.ts";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { hostOf, onLayer } from "#ui/layers.ts";
import { Modal } from "#ui/modal.tsx";
import { screenTheme } from "#ui/screen-theme.ts";
import { createTimer } from "#ui/timer.ts";
import { LiveDot, LiveLine, NoteBanner } from "./head-office-banner.tsx";
import styles from "./remote.module.css";
import { requesterLabel } from "./requester.ts";
import { createViewing, type RemoteAsk, type RemoteSession } from "./viewing.ts";

/**
 * How long the banner stays at full size before it shrinks to the small HQ button.
 */
const fullSizeMs = 6000;

export function RemoteView(): JSX.Element {
  const viewing = createViewing();
  // An open question goes before a running viewing, and the note is shown only when there is
  // neither.
  return (
    <Switch fallback={<NoteBanner text={viewing.note()} />}>
      {/* Keyed: a finger that is down on one request's "Allow" must not answer the next. */}
      <Match when={viewing.ask()} keyed>
        {(ask) => <Consent ask={ask} onAnswer={viewing.answer} />}
      </Match>
      <Match when={viewing.session()} keyed>
        {(session) => <ViewingBanner session={session} control={viewing.control()} onEnd={viewing.endHere} />}
      </Match>
    </Switch>
  );
}

/**
 * Asks the staff for an answer and passes it on. Only the two buttons call onAnswer; the time
 * limit is merely shown here, and its expiry is handled where the request is kept.
 */
function Consent(props: { ask: RemoteAsk; onAnswer: (answer: "allow" | "deny") => void }) {
  // Read once, which is enough because the keyed match builds a new dialog for each request.
  const toControl = props.ask.mode === "control";
  const wish = toControl ? translate("see and use") : translate("see");
  const meaning = toControl
    ? translate(
        "They will see this screen as it changes, and can tap and type on it. You see everything they do.",
      )
    : translate("They will see this screen as it changes. They cannot tap or type on it.");
  // The seconds are worked out inside the markup from the time in "until", so the line counts down
  // while the dialog is open.
  return (
    <Modal
      layer="headOfficeConsent"
      interrupts
      role="alertdialog"
      label={translate("Head office wants to see this till")}
    >
      <header>
        <h2>{translate("Head office wants to {x} this till", { x: wish })}</h2>
      </header>
      <div class={`sheet-body stack ${styles.consent}`}>
        <b>
          <bdi>{requesterLabel(props.ask)}</bdi>
        </b>
        <p>
          {translate("{x} Only Korvu is shared, nothing else on this device. You can end it at any time.", {
            x: meaning,
          })}
        </p>
        <p class="muted">
          {translate("No answer in {max} s means no.", { max: secondsLeft(props.ask.until) })}
        </p>
      </div>
      <footer>
        <Button size="large" onPress={() => props.onAnswer("deny")}>
          {translate("Deny")}
        </Button>
        <Button nextStep size="large" onPress={() => props.onAnswer("allow")}>
          {translate("Allow")}
        </Button>
      </footer>
    </Modal>
  );
}

/**
 * Shown for as long as the viewing lasts. It can be made small but not dismissed: the small form
 * leads back to the full one, where End is.
 */
function ViewingBanner(props: { session: RemoteSession; control: boolean; onEnd: () => void }) {
  const [small, setSmall] = createSignal(false);
  const shrinking = createTimer();

  // Used both by the effect below and by a press on the small button, so either way the banner
  // shrinks again after 6 s.
  function enlarge(): void {
    setSmall(false);
    shrinking.after(fullSizeMs, () => setSmall(true));
  }
  // Runs once at the start, which begins the first countdown to the small form, and again whenever
  // control goes on or off, so that the staff see the change at full size. Only props.control is
  // tracked.
  createEffect(on(() => props.control, enlarge));

  // Control that is on outranks the mode. Mode "control" by itself only means that head office can
  // use the till, and has a wording of its own.
  function text(): string {
    if (props.control) return translate("Head office is using this till");
    return props.session.mode === "control"
      ? translate("Head office is viewing and can use this till")
      : translate("Head office is viewing this till");
  }

  return (
    <Show when={!small()} fallback={<Pip control={props.control} onPress={enlarge} />}>
      <FloatingBanner place="bottom" tone={props.control ? "bad" : undefined}>
        <LiveLine text={text()} requester={props.session} />
        {/* Rapid, so that head office's own taps cannot keep the staff's press from counting. */}
        <Button kind="rapid" tone="danger" size="small" onPress={props.onEnd}>
          {translate("End")}
        </Button>
        <Button
          tone="ghost"
          size="small"
          aria-label={translate("Make it small")}
          onPress={() => setSmall(true)}
        >
          ⌄
        </Button>
      </FloatingBanner>
    </Show>
  );
}

function Pip(props: { control: boolean; onPress: () => void }) {
  // The button shows just "HQ", so the state is spelled out for screen readers: "HQ · Head office
  // is viewing this till: tap for more".
  const label = () =>
    props.control
      ? translate("Head office is using this till: tap for more")
      : translate("Head office is viewing this till: tap for more");
  // The portal puts the button into the layer's host, away from the place where the view is
  // rendered, so it carries its stacking order and theme itself.
  return (
    <Portal mount={hostOf("headOfficeBanner")}>
      <div class={styles.pip} style={onLayer("headOfficeBanner")} data-theme={screenTheme()}>
        <Button
          kind="rapid"
          size="small"
          class={props.control ? styles.inControl : ""}
          aria-label={dotted(translate("HQ"), label())}
          onPress={props.onPress}
        >
          <span>
            <LiveDot />
            {translate("HQ")}
          </span>
        </Button>
      </div>
    </Portal>
  );
}
