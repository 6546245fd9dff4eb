// Short messages that go away by themselves. Errors stay twice as long, and screen readers
// announce them at once.
import { createSignal, For } from "solid-js";
import { failureText } from "#core";
import { onLayer } from "./layers.ts";
import { screenTheme } from "./screen-theme.ts";

type ToastTone = "ok" | "err";

interface Toast {
  id: number;
  text: string;
  tone: ToastTone;
  masked: boolean;
}

const lifetimeMs: Record<ToastTone, number> = { ok: 2200, err: 4500 };

const [toasts, setToasts] = createSignal<readonly Toast[]>([]);
let lastId = 0;

/** `masked` keeps the text from head office's remote view. */
export function toast(text: string, tone: ToastTone = "ok", { masked = false } = {}): void {
  const id = ++lastId;
  setToasts((shown) => [...shown, { id, text, tone, masked }]);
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

/** When not all fit, errors come first, and then the newest. */
function rank({ id, tone }: Toast): number {
  return tone === "err" ? -id : 1_000_000 - id;
}

export function Toasts() {
  return (
    <div class="toasts" style={onLayer("toasts")} aria-live="polite" data-theme={screenTheme()}>
      <For each={toasts()}>
        {(each) => (
          <div
            class={`toast toast-${each.tone}`}
            role={each.tone === "err" ? "alert" : undefined}
            style={{ order: rank(each) }}
            data-remote-mask={each.masked ? "" : undefined}
          >
            {each.text}
          </div>
        )}
      </For>
    </div>
  );
}
