// Covers a screen that no till has allowed yet, with the code by which a manager tells it from others.
import { createSignal, createUniqueId, Show } from "solid-js";
import { type PairingState, translate } from "#core";
import { askAgain } from "#frame/agent/agent-link.ts";
import { maxScreenNameLength, renameScreen, screenName } from "#frame/agent/screen-identity.ts";
import { korvuShell } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { LargeCode } from "#ui/codes.tsx";
import { Field } from "#ui/fields.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { screenTheme } from "#ui/screen-theme.ts";
import styles from "./screen-wait.module.css";

export interface ScreenWaitProps extends Pick<PairingState, "state" | "code" | "error"> {
  /** The name of the till that allows or denies this screen. */
  till: string;
}

/**
 * A function and not a constant, so that translate runs when a text is needed and not when the
 * module loads. States without an entry, such as "waiting", show a message only if props.error
 * brings one.
 */
const refusalTexts = (): Partial<Record<PairingState["state"], string>> => ({
  denied: translate("The till turned this screen away."),
  expired: translate("Nobody allowed this screen in the last 10 minutes."),
  busy: translate("Other screens are already waiting at the till. This screen asks again in a moment."),
});

/**
 * The state decides what is on the cover. "waiting" shows the instructions and the code, while
 * "denied" and "expired" offer Ask again. "busy" has only its text, which says that the screen
 * asks again by itself. An error from the props goes before the text kept here, and only "locked"
 * is styled as an error.
 */
export function ScreenWait(props: ScreenWaitProps) {
  // Ties the dialog's aria-labelledby to its h1 without a fixed id that could clash with another
  // on the page.
  const heading = createUniqueId();
  // No onEscape is passed and the cover has no close button. It goes away when the parent stops
  // drawing it, which PairingOverlay does once pairingState() is empty.
  const cover = coverScreen({ layer: "screenWait" });
  // Kept as a function because a component's body runs once in Solid: a plain value would hold the
  // first state for good.
  const waiting = () => props.state === "waiting";
  return (
    <div
      ref={cover.ref}
      style={onLayer(cover.layer())}
      tabIndex={-1}
      class={`page-notice page-cover ${styles.wait}`}
      data-theme={screenTheme()}
      role="dialog"
      aria-modal="true"
      aria-labelledby={heading}
    >
      <h1 id={heading}>
        {waiting()
          ? translate("Waiting for the till to allow this screen")
          : translate("This screen is not connected")}
      </h1>
      <Show when={waiting()}>
        <p>
          {translate("On the till, tap")} <b>{translate("Allow")}</b>{" "}
          {translate("when it shows this code. A manager's PIN is needed.")}
        </p>
        <Show when={props.code}>{(code) => <LargeCode code={code()} />}</Show>
      </Show>
      <Show when={props.error || refusalTexts()[props.state]}>
        {(message) => (
          <p class={props.state === "locked" ? "error" : "muted"} role="status">
            {message()}
          </p>
        )}
      </Show>
      <ScreenName />
      <Show when={props.state === "denied" || props.state === "expired"}>
        <Button nextStep size="large" onPress={askAgain}>
          {translate("Ask again")}
        </Button>
      </Show>
      <Show when={korvuShell()}>
        {(shell) => (
          <Button tone="ghost" onPress={() => shell().openPanel()}>
            {translate("Device settings…")}
          </Button>
        )}
      </Show>
      <small class="muted">{translate("Till {till}", { till: props.till })}</small>
    </div>
  );
}

/**
 * Shows the name with a Rename button, or a field with Save. Both Enter and the button end in
 * save().
 */
function ScreenName() {
  // This one signal is both the name shown and the draft being typed. That works because the label
  // isn't drawn while the field is open.
  const [name, setName] = createSignal(screenName());
  const [editing, setEditing] = createSignal(false);

  function save(): void {
    renameScreen(name());
    // Read back after renameScreen, so that the label shows the name as it is now held and not
    // merely the text that was typed. Reading it before the call would bring back the old name.
    setName(screenName());
    setEditing(false);
  }

  return (
    <div class={`spread ${styles.name}`}>
      <Show
        when={editing()}
        fallback={
          <>
            <span>
              {translate("This screen:")}{" "}
              <b>
                <bdi>{name()}</bdi>
              </b>
            </span>
            <Button tone="ghost" size="small" onPress={() => setEditing(true)}>
              {translate("Rename")}
            </Button>
          </>
        }
      >
        <Field
          aria-label={translate("Screen name")}
          maxLength={maxScreenNameLength}
          autofocus
          value={name()}
          onText={setName}
          onEnter={save}
        />
        <Button onPress={save}>{translate("Save")}</Button>
      </Show>
    </div>
  );
}
