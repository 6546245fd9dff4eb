// Something that a screen has to ask for, and what it shows meanwhile: loading, failed, empty or the answer.
// Unlike a resource of the framework, it neither suspends the screen around it nor throws into it.
import { type Accessor, batch, createComputed, createSignal, type JSX, Match, Switch } from "solid-js";
import { failureText } from "#core";
import { ErrorLine } from "./fields.tsx";
import { createLatest } from "./latest.ts";

export interface Answer<T> {
  /** Nothing before the first answer and after a failure. It stays while `refetch` is under way. */
  value: Accessor<T | undefined>;
  loading: Accessor<boolean>;
  /** The text of the failure, when the latest question failed. */
  failure: Accessor<string | undefined>;
  refetch(): Promise<void>;
}

/** Asks at once, and afresh whenever a signal changes that `ask` reads before its first `await`. */
export function createAnswer<T>(ask: () => Promise<T>): Answer<T> {
  const [outcome, setOutcome] = createSignal<{ value?: T; failure?: string }>({});
  const [loading, setLoading] = createSignal(true);
  const latest = createLatest();

  async function refetch(): Promise<void> {
    const isLatest = latest.begin();
    setLoading(true);
    let next: { value?: T; failure?: string };
    try {
      next = { value: await ask() };
    } catch (failure) {
      next = { failure: failureText(failure) };
    }
    if (!isLatest()) return;
    batch(() => {
      setOutcome(next);
      setLoading(false);
    });
  }

  createComputed(() => {
    // The answer to another question must not stand in for this one.
    setOutcome({});
    void refetch();
  });

  return { value: () => outcome().value, failure: () => outcome().failure, loading, refetch };
}

export interface AnsweredProps<T> {
  answer: Answer<T>;
  /** The text until the first answer. */
  loading: string;
  /** In place of the failure's own text. */
  failed?: string;
  /** The text for an empty list, or for no value at all. */
  empty?: string;
  children: (value: Accessor<NonNullable<T>>) => JSX.Element;
}

export function Answered<T extends object | null | undefined>(props: AnsweredProps<T>) {
  function shown(): T | undefined {
    const value = props.answer.value();
    return props.empty && Array.isArray(value) && value.length === 0 ? undefined : value;
  }
  const waiting = () => props.answer.loading() && !props.answer.value();
  return (
    <Switch
      fallback={
        <p class="muted" role="status">
          {waiting() ? props.loading : props.empty}
        </p>
      }
    >
      <Match when={!waiting() && props.answer.failure()}>
        {(text) => <ErrorLine text={props.failed ?? text()} />}
      </Match>
      <Match when={shown()}>{(value) => props.children(value)}</Match>
    </Switch>
  );
}
