// How a person at a till says who they are: by PIN, or at a reader that listens beside the keys.
// Whichever knows them first wins, and a pad names one person in its life.
import { type JSX, Show } from "solid-js";
import { isWebTill } from "#frame/page/page.ts";
import { pinLength } from "#ui/pin-check.ts";
import { createPinEntry, PinKeys } from "#ui/pin-entry.tsx";
import { checkOperatorPin, type Operator } from "../operator.ts";
import styles from "./pin-pad.module.css";
import { SignInMethods } from "./readers.tsx";

export interface PinPadProps {
  /** With one, the pad fills a bare dialog, its words on a band above the keys. */
  heading?: JSX.Element;
  hint?: string;
  /** The face and fingerprint readers listen too. */
  creds?: boolean;
  /** Called once. To ask again, draw a new pad. */
  onPerson: (person: Operator) => void;
}

export function PinPad(props: PinPadProps) {
  const entry = createPinEntry({ length: pinLength, check: checkOperatorPin, onAccept: identify });
  let identified = false;

  function identify(person: Operator): void {
    if (identified) return;
    identified = true;
    props.onPerson(person);
  }

  return (
    <div class={"heading" in props ? styles.banded : "stack"}>
      <div class={`stack ${styles.words}`}>
        <div>
          {props.heading}
          <Show when={props.hint}>
            <p class="muted">{props.hint}</p>
          </Show>
        </div>
        <Show when={props.creds && !isWebTill}>
          <SignInMethods onPerson={identify} onError={entry.setError} />
        </Show>
      </div>
      <PinKeys entry={entry} />
    </div>
  );
}
