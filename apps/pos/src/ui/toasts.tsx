// Short messages that go away by themselves. Errors stay twice as long, and screen readers
// announce them at once.
import { createSignal, For, Show } from "solid-js";
import { failureText } from "#core";
import { onLayer } from "./layers.ts";
import { screenTheme } from "./screen-theme.ts";

type ToastTone = "ok" | "err";

interface ToastOptions {
  /** Keeps the text from head office's remote view. */
  masked?: boolean;
  /** An amount in the text that is counted out while it shows. */
  large?: string;
  /** What it tells may soon be so no more, and then it goes. */
  stands?: () => boolean;
}

interface Toast extends ToastOptions {
  id: number;
  text: string;
  tone: ToastTone;
}

const lifetimeMs: Record<ToastTone, number> = { ok: 2200, err: 4500 };

const [toasts, setToasts] = createSignal<readonly Toast[]>([]);
let lastId = 0;

export function toast(text: string, tone: ToastTone = "ok", options?: ToastOptions): void {
  const id = ++lastId;
  setToasts((shown) => [...shown, { ...options, id, text, tone }]);
  setTimeout(() => setToasts((shown) => shown.filter((each) => each.id !== id)), lifetimeMs[tone]);
}

/** The pending value, or nothing once its failure has been shown. */
export async function withErrorToast<T>(pending: Promise<T>): Promise<T | undefined> {
  try {
    return await pending;
  } catch (failure) {
    toast(failureText(failure), "err");
    return undefined;
  }
}

/** When not all fit, errors and large amounts come first, and then the newest. */
function rank({ id, tone, large }: Toast): number {
  return tone === "err" || large ? -id : 1_000_000 - id;
}

function ToastText(props: Toast) {
  const { text, large = "" } = props;
  // The last: what was paid in may be as much.
  const at = text.lastIndexOf(large);
  return (
    <span>
      {text.slice(0, at)}
      <b class="num" style={{ "--characters": large.length }}>
        {large}
      </b>
      {text.slice(at + large.length)}
    </span>
  );
}

export function Toasts() {
  return (
    <div class="toasts" style={onLayer("toasts")} aria-live="polite" data-theme={screenTheme()}>
      <For each={toasts()}>
        {(each) => (
          <Show when={each.stands?.() ?? true}>
            <div
              class={`toast toast-${each.tone}`}
              classList={{ "toast-large": each.large !== undefined }}
              role={each.tone === "err" ? "alert" : undefined}
              style={{ order: rank(each) }}
              data-remote-mask={each.masked ? "" : undefined}
            >
              {each.large ? <ToastText {...each} /> : <p class="whole-lines">{each.text}</p>}
            </div>
          </Show>
        )}
      </For>
    </div>
  );
}
