// Opening a locked device over the phone: its access code is read to head office, which reads six digits back.
import { batch, createSignal, Show } from "solid-js";
import { type DeviceAccessCode, translate, unlockCodeLength } from "#core";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import { LargeCode } from "#ui/codes.tsx";
import { msLeft } from "#ui/countdown.ts";
import { ErrorLine } from "#ui/fields.tsx";
import { Keypad, type KeypadKey, typeKey } from "#ui/keypad.tsx";
import { createLatest } from "#ui/latest.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { fullyOpen } from "../menu/access.ts";
import styles from "./head-office-code.module.css";

export interface HeadOfficeCodeProps {
  /** What head office must pick from its list. */
  device: string;
  /**
   * Called after an accepted code, and only if the check that sent it is still the current one.
   */
  onOpen: () => void;
  onClose: () => void;
}

/**
 * Holds the state of one opened sheet. Fetching an access code and checking the digits go through
 * the same `request`, so its `busy` covers both, and the keypad and the renew button are disabled
 * during either.
 */
function createUnlocking(onOpen: () => void) {
  const [access, setAccess] = createSignal<DeviceAccessCode>();
  const [digits, setDigits] = createSignal("");
  const [error, setError] = createSignal<string>();
  const request = createOnceAtATime();
  const latest = createLatest();

  async function fetchAccessCode(): Promise<void> {
    setError(undefined);
    // Digits already typed belonged to the former access code.
    setDigits("");
    const answer = await run("deviceAccessCode", {}, { onFailure: setError });
    // A failed fetch also drops the code that was there. The sheet then shows its fallback, with
    // the error and the button to ask again.
    setAccess(answer ? answer.result : undefined);
  }

  function refuse(text: string): void {
    // Batched, so that the sheet is not redrawn between the three changes.
    batch(() => {
      setError(text);
      setDigits("");
      // Recognised by the words of the failure alone, in any case. Without an access code the
      // sheet goes back to its button, and a new code has to be fetched before more digits can be
      // typed. Any other refusal keeps the code and only empties the digits.
      if (/too many/i.test(text)) setAccess(undefined);
    });
  }

  async function check(): Promise<void> {
    // Taken before the wait and asked after it, so that an answer to an outdated check does not
    // call `onOpen`.
    const stillOpen = latest.begin();
    const accepted = await run("deviceUnlock", { code: digits() }, { onFailure: refuse, shown: fullyOpen });
    if (accepted && stillOpen()) onOpen();
  }

  return {
    access,
    digits,
    error,
    busy: request.busy,
    renew: () => request.run(fetchAccessCode),
    press(key: KeypadKey): void {
      setError(undefined);
      setDigits(typeKey(digits(), key, unlockCodeLength));
      // The signal already holds the new key here. The last digit sends the code by itself, so
      // there is no button for it.
      if (digits().length === unlockCodeLength) void request.run(check);
    },
  };
}

export function HeadOfficeCode(props: HeadOfficeCodeProps) {
  const pad = createUnlocking(props.onOpen);
  // With no access code the expiry counts as 0, which is long past. An expired code gives
  // undefined here but stays in `pad.access()`, which is how the fallback knows to say that it has
  // expired.
  const liveCode = () => (msLeft(pad.access()?.expires_at ?? 0) > 0 ? pad.access() : undefined);
  // The first code is fetched as the sheet opens, without a press.
  void pad.renew();

  return (
    <Sheet title={translate("Head office code")} class={styles.sheet} onClose={props.onClose}>
      <Show
        when={liveCode()}
        fallback={
          <div class="stack">
            <ErrorLine text={pad.error()} />
            <Show when={pad.access()}>
              <p>{translate("The access code has expired.")}</p>
            </Show>
            <Button nextStep size="large" busy={pad.busy()} onPress={pad.renew}>
              {translate("New access code")}
            </Button>
          </div>
        }
      >
        {(access) => (
          <div class={styles.halves}>
            <div class="stack">
              <p>{translate("Phone head office (or Korvu support) and read them this access code:")}</p>
              <div class="well">
                <LargeCode code={access().code} />
              </div>
              <p class="aside">
                {translate("In HQ they open")} <b>{translate("Devices")}</b>
                {translate(", pick")}{" "}
                <b>
                  <bdi>{props.device}</bdi>
                </b>
                {translate(", tap")} <b>{translate("Device access")}</b>{" "}
                {translate(
                  "and type it in. They read back a 6-digit unlock code. This access code works until {hhmm}.",
                  { hhmm: hhmm(access().expires_at) },
                )}
              </p>
            </div>
            <div class="stack stack-tight">
              <LargeCode code={[...pad.digits().padEnd(unlockCodeLength, "_")].join(" ")} />
              <div class="pin-error">
                <ErrorLine text={pad.error()} />
              </div>
              <Keypad disabled={pad.busy()} onKey={pad.press} />
              <Button tone="ghost" disabled={pad.busy()} onPress={pad.renew}>
                {translate("New access code")}
              </Button>
            </div>
          </div>
        )}
      </Show>
    </Sheet>
  );
}
