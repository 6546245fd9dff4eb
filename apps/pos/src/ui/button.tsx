// The button that everything is pressed with. Two guards keep a press from counting twice: after one that acts, the
// whole page rests for 300 ms, and a button is busy until the promise of its handler settles. A choice holds up no
// other press, and is held up by none: were it dropped, the next step would act on the old one.
import { createEffect, createSignal, type JSX, on, splitProps } from "solid-js";
import { lacksFlexGap } from "./flex-gap.ts";
import "./audio.ts";
import "./focus-ring.ts";
import { watchPresses } from "./press.ts";
import { onRest, restAt, restChanged } from "./stray-taps.ts";
import { pressMs, type Rest } from "./tap-rule.ts";
import { createTimer } from "./timer.ts";
import { withErrorToast } from "./toasts.tsx";

type ButtonTone = "ghost" | "danger" | "plain";

/** What a press does, and so which guards it needs. */
export type ButtonKind =
  /** It changes the store's records, or what the screen is about. */
  | "acts"
  /** It is harmless when pressed twice, or meant to be: neither guard applies. */
  | "rapid"
  /** It makes a choice that a next step goes by. */
  | "choice"
  /** It only opens a dialog. Quick hands go straight on there, so it is as `rapid`, and counts also where it has just slid. */
  | "sheet";

/** The classes are also names that training courses find buttons by. */
const sizeClasses = { large: "btn-xl", small: "btn-sm", "two-line": "btn-two" };

type ButtonSize = keyof typeof sizeClasses;

/** May give a promise: the button is then busy until it settles, and its failure shows as a toast. */
export type PressHandler = () => unknown;

export interface ButtonProps
  extends Omit<JSX.ButtonHTMLAttributes<HTMLButtonElement>, "type" | "onClick" | "ref"> {
  onPress?: PressHandler;
  onLongPress?: PressHandler;
  /** When absent, a button with `chosen` is a choice, and any other acts. */
  kind?: ButtonKind;
  /** What its dialog or panel is there for. It goes by the choices made there, and has the accent. */
  nextStep?: boolean;
  tone?: ButtonTone;
  size?: ButtonSize;
  /**
   * What a press is about, where its words do not tell. One that changes is looked at before it is pressed again; the
   * next step of the same thing may be pressed at once where the step before was.
   */
  about?: string;
  /** Busy for a reason that its own handler does not know of. */
  busy?: boolean;
  /** Makes it a button that stays down while it is chosen. */
  chosen?: boolean;
  ref?: (key: HTMLButtonElement) => void;
}

/** Web views without flex gap cannot make a button a grid either, so there an inner element is the grid. */
const needsFace = lacksFlexGap();

let lastPressAt = Number.NEGATIVE_INFINITY;

export function Button(props: ButtonProps) {
  const [own, attributes] = splitProps(props, [
    "onPress",
    "onLongPress",
    "kind",
    "nextStep",
    "tone",
    "size",
    "about",
    "busy",
    "chosen",
    "class",
    "classList",
    "ref",
    "children",
  ]);
  const [pending, setPending] = createSignal(false);
  const [rest, setRest] = createSignal<{ why: Rest["why"]; isTold: boolean }>();
  const restTimer = createTimer();
  const busy = () => own.busy || pending();
  const inert = () => props.disabled || busy();
  const kind = () => own.kind ?? (own.chosen === undefined ? "acts" : "choice");
  let chosenAt = Number.NEGATIVE_INFINITY;

  function showRest(shown: Rest | undefined, isTold: boolean): void {
    setRest(shown && { why: shown.why, isTold });
    if (shown) restTimer.after(shown.until - performance.now(), () => setRest(undefined));
  }

  /** A press that is not admitted says why, but for a choice: that has been made by then. */
  function admits(key: HTMLButtonElement, pressedAt: number): boolean {
    // Either way: one press whose time lay ahead would otherwise silence the page until then.
    const isSoonAfter = (earlier: number) => Math.abs(pressedAt - earlier) < pressMs;
    if (kind() === "choice" && isSoonAfter(chosenAt)) return false;
    const pageRests = kind() === "acts" && isSoonAfter(lastPressAt);
    const unlooked = restAt(key, pressedAt);
    const shown = unlooked ?? (pageRests ? { why: "pressed", until: lastPressAt + pressMs } : undefined);
    if (shown) showRest(shown, true);
    return !shown;
  }

  function fire(key: HTMLButtonElement, handler: PressHandler | undefined, pressedAt: number): void {
    if (!handler || inert() || !admits(key, pressedAt)) return;
    // Read before the handler runs: it may remove this button, and its properties with it.
    const pressed = kind();
    if (pressed === "choice") chosenAt = pressedAt;
    if (pressed === "acts") lastPressAt = pressedAt;
    navigator.vibrate?.(8);

    const result = handler();
    if (!(result instanceof Promise)) return;
    setPending(pressed === "acts" || pressed === "choice");
    void withErrorToast(result).then(() => setPending(false));
  }

  function attach(key: HTMLButtonElement): void {
    onRest(key, showRest);
    watchPresses(key, {
      inert,
      canHold: () => own.onLongPress !== undefined,
      press: (at) => fire(key, own.onPress, at),
      hold: (at) => fire(key, own.onLongPress, at),
    });
    createEffect(
      on(
        () => own.about,
        () => restChanged(key),
        { defer: true },
      ),
    );
    own.ref?.(key);
  }

  function classes(): string {
    const switched = Object.entries(own.classList ?? {}).flatMap(([name, on]) => (on ? [name] : []));
    return [
      "btn",
      own.nextStep && "btn-primary",
      own.tone && `btn-${own.tone}`,
      own.size && sizeClasses[own.size],
      own.chosen && "on",
      own.class,
      ...switched,
    ]
      .filter(Boolean)
      .join(" ");
  }

  return (
    <button
      ref={attach}
      type="button"
      class={classes()}
      aria-busy={busy() || undefined}
      aria-pressed={own.chosen}
      aria-disabled={rest() ? true : undefined}
      data-rest={rest()?.why}
      data-rest-told={rest()?.isTold || undefined}
      aria-haspopup={kind() === "sheet" ? "dialog" : undefined}
      data-kind={kind()}
      data-next-step={own.nextStep || undefined}
      data-about={own.about}
      {...attributes}
    >
      {needsFace ? <span class="btn-face">{own.children}</span> : own.children}
    </button>
  );
}
