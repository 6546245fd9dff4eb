// Who is signed in, and the way to sign out.
import { Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { FittedText } from "#ui/fitted-text.tsx";
import { toast } from "#ui/toasts.tsx";
import { currentOperator, setOperator, staffConfigured } from "../operator.ts";
import styles from "./operator-button.module.css";

/**
 * The name comes in as an argument because the operator is already cleared when the toast is
 * written.
 */
function signOut(name: string): void {
  setOperator(null);
  toast(translate("{n} signed out", { n: name }));
}

/**
 * With keyed, the child gets the operator itself and is drawn anew for another one, so the name
 * taken out of it cannot go stale.
 */
export function OperatorButton() {
  return (
    <Show when={staffConfigured() && currentOperator()} keyed>
      {({ name }) => (
        <Button kind="rapid" tone="ghost" size="small" onPress={() => signOut(name)}>
          <span class={styles.lines} data-name={name}>
            <FittedText text={name} lines={1} /> <small>{translate("Sign out")}</small>
          </span>
        </Button>
      )}
    </Show>
  );
}
