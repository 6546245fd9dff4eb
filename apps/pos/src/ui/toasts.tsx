// Short messages that go away by themselves. Errors stay twice as long, and screen readers
// announce them at once.
import { createSignal, For } from "solid-js";
import { failureText } from "#core";
import { screenTheme } from "./screen-theme.ts";

export type ToastTone = "ok" | "err";

interface Toast {
  id: number;
  text: string;
  tone: ToastTone;
}

const lifetimeMs: Record<ToastTone, number> = { ok: 2200, err: 4500 };

const [toasts, setToasts] = createSignal<readonly Toast[]>([]);
let lastId = 0;

export function toast(text: string, tone: ToastTone = "ok"): void {
  const id = ++lastId;
  setToasts((shown) => [...shown, { id, text, tone }]);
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

export function Toasts() {
  return (
    <div class="toasts" aria-live="polite" data-theme={screenTheme()}>
      <For each={toasts()}>
        {({ text, tone }) => (
          <div class={`toast toast-${tone}`} role={tone === "err" ? "alert" : undefined}>
            {text}
          </div>
        )}
      </For>
    </div>
  );
}
