// Typing a PIN: it is checked as soon as it is complete. While that check runs the keys do nothing,
// and an answer that comes after the pad has gone is dropped.
import { type Accessor, createSignal, Index, onCleanup } from "solid-js";
import { failureText, translate } from "#core";
import { ErrorLine } from "./fields.tsx";
import { Keypad, type KeypadKey, typeKey } from "./keypad.tsx";
import { createOnceAtATime } from "./once-at-a-time.ts";

/** Whoever types on so soon has not seen yet that their PIN was refused. */
const unseenMs = 500;
/** By then they have looked up, and begin anew. */
const lookUpMs = 1000;

interface PinEntryOptions<T> {
  length: () => number;
  /** Whom the PIN names, or null for a wrong one. */
  check: (pin: string) => Promise<T | null>;
  onAccept: (person: T) => void;
  /** Why no key may be pressed yet, or null. */
  gate?: () => string | null;
}

export interface PinEntry {
  length: Accessor<number>;
  typed: Accessor<number>;
  checking: Accessor<boolean>;
  error: Accessor<string | undefined>;
  /** For the refusals of a face or fingerprint reader that listens beside the keys. */
  setError(text: string | undefined): void;
  press(key: KeypadKey): void;
}

export function createPinEntry<T>(options: PinEntryOptions<T>): PinEntry {
  const [digits, setDigits] = createSignal("");
  const [error, setError] = createSignal<string>();
  const checking = createOnceAtATime();
  let checkedAt = Number.NEGATIVE_INFINITY;
  let typedAt = 0;
  let gone = false;
  onCleanup(() => {
    gone = true;
  });

  async function identify(): Promise<T | null> {
    try {
      const person = await options.check(digits());
      if (person === null) setError(translate("Wrong PIN"));
      return person;
    } catch (failure) {
      setError(failureText(failure));
      return null;
    } finally {
      checkedAt = performance.now();
      setDigits("");
    }
  }

  async function submit(): Promise<void> {
    const person = await identify();
    if (person !== null && !gone) options.onAccept(person);
  }

  function press(key: KeypadKey): void {
    if (checking.busy()) return;
    setError(options.gate?.() ?? undefined);
    if (error()) return;
    const now = performance.now();
    // What was left of a refused PIN would spoil each one after it.
    if (typedAt - checkedAt < unseenMs && now - typedAt > lookUpMs) setDigits("");
    typedAt = now;
    setDigits(typeKey(digits(), key, options.length()));
    if (digits().length === options.length()) void checking.run(submit);
  }

  return {
    length: options.length,
    typed: () => digits().length,
    checking: checking.busy,
    error,
    setError,
    press,
  };
}

function PinDots(props: { length: number; typed: number; shake?: boolean }) {
  return (
    <div class="pin-dots" classList={{ shake: props.shake }} role="status">
      <Index each={Array.from({ length: props.length })}>
        {(_, place) => <i classList={{ lit: place < props.typed }} />}
      </Index>
      <span class="visually-hidden">{`${props.typed}/${props.length}`}</span>
    </div>
  );
}

/** Dots, error line and keypad. The error has its room beforehand, so that no key moves under a finger. */
export function PinKeys(props: { entry: PinEntry }) {
  return (
    <div class="pin-keys" aria-busy={props.entry.checking()}>
      <PinDots
        length={props.entry.length()}
        typed={props.entry.typed()}
        shake={Boolean(props.entry.error())}
      />
      <div class="pin-error">
        <ErrorLine text={props.entry.error()} />
      </div>
      <Keypad onKey={props.entry.press} />
    </div>
  );
}
