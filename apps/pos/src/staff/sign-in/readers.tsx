// The readers beside a keypad: they listen while they are shown. Every page's first paint carries this file.
import { createMemo, For, on, Show } from "solid-js";
import { openQuestion } from "#frame/commands/ask-manager.ts";
import { Icon } from "#ui/icon.tsx";
import type { ApproveMethodsProps } from "#ui/manager-approval.tsx";
import type { Operator } from "../operator.ts";
import { FaceSimulator } from "./face-simulator.tsx";
import styles from "./readers.module.css";
import {
  readyApproveMethods,
  readySignInMethods,
  runSignInMethods,
  type SignInMethod,
} from "./sign-in-methods.ts";

/** A new list restarts every reader, so other news in the agent's status must not make one. */
function steady<Method extends SignInMethod>(ready: () => Method[]): () => Method[] {
  const key = createMemo(() =>
    ready()
      .map(({ id, enrolled }) => `${id} ${enrolled?.()}`)
      .join(),
  );
  return createMemo(on(key, ready));
}

export function SignInMethods(props: {
  onPerson: (person: Operator) => void;
  onError: (text: string) => void;
}) {
  // A finger that answers a manager's question must not sign in at the pad under it.
  const methods = steady(() => (openQuestion() ? [] : readySignInMethods()));
  runSignInMethods(methods, (method) => method.signIn(), props.onPerson, props.onError);
  return <ReaderHints methods={methods()} />;
}

export function ApproveMethods(props: ApproveMethodsProps) {
  const methods = steady(readyApproveMethods);
  runSignInMethods(
    methods,
    (method) => method.approve(),
    ({ name }) => props.onApprove(name),
    props.onError,
    props.gate,
  );
  return <ReaderHints methods={methods()} />;
}

function ReaderHints(props: { methods: readonly SignInMethod[] }) {
  return (
    <Show when={props.methods.length > 0}>
      <ul class={styles.readers}>
        <For each={props.methods}>
          {({ icon = "", hint }) => (
            <li class="finger-hint">
              <Icon path={icon} />
              {hint()}
            </li>
          )}
        </For>
      </ul>
      <Show when={props.methods.some(({ id }) => id === "face")}>
        <FaceSimulator />
      </Show>
    </Show>
  );
}
