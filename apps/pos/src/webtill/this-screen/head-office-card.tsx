// What only head office can open up: it is read a code from this screen, and answers with the one that unlocks.
import { createSignal, Match, Show, Switch } from "solid-js";
import {
  digitsOf,
  failureText,
  isFiniteNumber,
  translate,
  translateFormatted,
  unlockCodeLength,
  withPlainDigits,
} from "#core";
import { openAppStartPage } from "#native/app-start-page.ts";
import { nativePlatform } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { hhmm, storeNow } from "#ui/clock.ts";
import { LargeCode } from "#ui/codes.tsx";
import { ErrorLine, Field } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { createUnsynced } from "../client/unsynced.ts";
import { webTillClient } from "../client/web-till-client.ts";
import { ForgetButton } from "../forget-button.tsx";

/**
 * Holds the state of the card and its calls to head office. Creating it asks for the current
 * status; after that, request brings a code to read out, and unlock sends back the one that was
 * typed. Both go through call, which shares one error line and one busy flag.
 */
function createAccess() {
  const { headOffice } = webTillClient;
  // The end of the unlocked period on the same scale as storeNow. Zero lies in the past, so access
  // starts closed.
  const [until, setUntil] = createSignal(0);
  const [requestedCode, setRequestedCode] = createSignal<string>();
  const [typed, setTyped] = createSignal("");
  const [error, setError] = createSignal<string>();
  const calls = createOnceAtATime();
  // Anything but a finite number is ignored, and an end already known is never brought forward. A
  // slow answer to the first status call therefore can't cut short an unlock that was granted
  // meanwhile.
  const grant = (end: unknown) => isFiniteNumber(end) && setUntil((known) => Math.max(known, end));

  // The failure is caught inside the work given to calls.run, so it ends up as text on the card
  // and not as a rejected promise. The previous error is cleared first.
  function call(work: () => Promise<void>): Promise<unknown> {
    setError(undefined);
    return calls.run(() => work().catch((failure) => setError(failureText(failure))));
  }

  // A new code makes an answer to the previous one useless, so the typed field is emptied along
  // with it.
  async function request(): Promise<void> {
    const { code } = await headOffice("request");
    setRequestedCode(String(code ?? ""));
    setTyped("");
  }

  async function unlock(): Promise<void> {
    const answer = await headOffice("unlock", withPlainDigits(typed()));
    // A refusal is thrown so that call shows it. The requested code and the typed text stay, and
    // the person can correct a slip without asking again.
    if (!answer.ok) {
      throw new Error(
        translateFormatted(String(answer.error ?? "")) || translate("That unlock code is not right"),
      );
    }
    grant(answer.until);
    // Dropped once access is granted, or the used code would come back on the card when the period
    // ends.
    setRequestedCode(undefined);
  }

  // Without an answer, access stays closed.
  headOffice("status").then(
    ({ full_until }) => grant(full_until),
    () => undefined,
  );

  // Only digits count, so spaces or dashes typed between them don't enable the button early.
  const mayUnlock = () => !calls.busy() && digitsOf(typed()).length >= unlockCodeLength;
  return {
    until,
    requestedCode,
    typed,
    setTyped,
    error,
    busy: calls.busy,
    mayUnlock,
    request: () => call(request),
    // Tested here as well as on the button, because pressing Enter in the field comes straight to
    // this function.
    unlock: () => mayUnlock() && call(unlock),
    // Only puts the card back to its first state; head office is not told.
    cancel: () => setRequestedCode(undefined),
  };
}

/**
 * The first match wins, so an open period hides a code that is still waiting, and the last match
 * is the plain invitation to ask. Removing the screen and the device settings can be reached only
 * during that period.
 */
export function HeadOfficeCard(props: { device: string }) {
  const access = createAccess();
  return (
    <>
      <h3>{translate("Head office")}</h3>
      <Switch>
        <Match when={access.until() > storeNow()}>
          <p class="muted">
            {translate("Unlocked by head office until {slice}.", { slice: hhmm(access.until()) })}
          </p>
          <Show when={nativePlatform()}>
            <DeviceSettings />
          </Show>
          <Removal device={props.device} />
        </Match>
        <Match when={access.requestedCode()}>
          {(code) => (
            <>
              <p>{translate("Read this code to head office (HQ → Devices → Device access):")}</p>
              <LargeCode code={code()} />
              <p class="muted">{translate("It works for 10 minutes, once.")}</p>
              <Field
                data-remote-mask
                aria-label={translate("Unlock code")}
                placeholder={translate("Unlock code from head office")}
                inputmode="numeric"
                value={access.typed()}
                onText={access.setTyped}
                onEnter={access.unlock}
              />
              <div class="cluster">
                <Button disabled={!access.mayUnlock()} onPress={access.unlock}>
                  {translate("Unlock")}
                </Button>
                <Button tone="ghost" onPress={access.cancel}>
                  {translate("Cancel")}
                </Button>
              </div>
            </>
          )}
        </Match>
        <Match when={true}>
          <p class="muted">
            {translate("Removing this screen{x} need head office: ask for an unlock code.", {
              x: nativePlatform() ? translate(" and the app's device settings") : "",
            })}
          </p>
          <div class="cluster">
            <Button tone="ghost" disabled={access.busy()} onPress={access.request}>
              {translate("Ask head office…")}
            </Button>
          </div>
        </Match>
      </Switch>
      <ErrorLine text={access.error()} />
    </>
  );
}

/**
 * Rendered only inside the native app, as it leads to that app's own start page, which a plain
 * browser doesn't have.
 */
function DeviceSettings() {
  return (
    <>
      <h3>{translate("This device")}</h3>
      <p class="muted">
        {translate("Switch this device between the Korvu cloud and store agents on the local network.")}
      </p>
      <div class="cluster">
        <Button tone="ghost" onPress={() => openAppStartPage("korvu-settings")}>
          {translate("Device settings")}
        </Button>
      </div>
    </>
  );
}

/**
 * Removal takes a second press. The question is state of this component, so when access ends and
 * the component goes, a half-confirmed removal is forgotten too.
 */
function Removal(props: { device: string }) {
  const [confirming, setConfirming] = createSignal(false);
  // Undefined until there is a count. The text then shows 0, while the forget button receives the
  // undefined itself.
  const unsynced = createUnsynced(props.device);
  return (
    <>
      <h3>{translate("Remove this screen")}</h3>
      <p class="muted">
        {translate("Forget the store on this browser. Sales not yet synced ({x}) would be lost.", {
          x: unsynced()?.count ?? 0,
        })}
      </p>
      <div class="cluster">
        <Show
          when={confirming()}
          fallback={
            <Button tone="ghost" onPress={() => setConfirming(true)}>
              {translate("Remove this screen…")}
            </Button>
          }
        >
          <ForgetButton tone="danger" label={translate("Yes, remove it")} waitsFor={unsynced()?.count} />
          <Button tone="ghost" onPress={() => setConfirming(false)}>
            {translate("Keep it")}
          </Button>
        </Show>
      </div>
    </>
  );
}
