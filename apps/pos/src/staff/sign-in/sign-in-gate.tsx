// Covers the till until somebody has signed in. The last digit is the next step, so no button is solid.
import { batch, createUniqueId, Show } from "solid-js";
import { translate } from "#core";
import { OfferNotice } from "#frame/offers/offer-notice.tsx";
import { Button } from "#ui/button.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { Modal } from "#ui/modal.tsx";
import { toast } from "#ui/toasts.tsx";
import { type Operator, setOperator } from "../operator.ts";
import { PinPad } from "./pin-pad.tsx";
import styles from "./sign-in-gate.module.css";
import { signInPending } from "./sign-in-pending.ts";

const TrainingEntry = lazyView(async () => (await import("../training/training-entry.tsx")).TrainingEntry);

export interface SignInGateProps {
  /** Opens the time clock, for that person if there is one. */
  onClock: (person?: Operator) => void;
  needsClockIn: (person: Operator) => boolean;
  /** A sheet is open that may be used with nobody signed in. */
  paused: boolean;
  /** Whose unfinished work lies under the gate. */
  workLeftBy?: string;
}

export function SignInGate(props: SignInGateProps) {
  const headingId = createUniqueId();

  function signIn(person: Operator): void {
    batch(() => {
      setOperator(person);
      if (props.needsClockIn(person)) props.onClock(person);
      else toast(translate("Selling as {name}", { name: person.name }));
    });
  }

  return (
    <Show when={signInPending() && !props.paused}>
      <Modal layer="signIn" labelledBy={headingId} class={styles.gate}>
        <PinPad
          creds
          heading={<h2 id={headingId}>{translate("Sign in to sell")}</h2>}
          hint={translate("Enter your PIN to sign in.")}
          onPerson={signIn}
        />
        <OfferNotice class={styles.notice} />
        <Show when={props.workLeftBy} keyed>
          {(name) => (
            <p class={`note-warn ${styles.notice}`}>
              {translate("{name} left unsaved work open. It is kept only if they sign in next.", { name })}
            </p>
          )}
        </Show>
        <div class={`spread ${styles.foot}`}>
          <Button size="large" onPress={() => props.onClock()}>
            {translate("Clock in")}
          </Button>
          <TrainingEntry />
        </div>
      </Modal>
    </Show>
  );
}
