// The error line of a dialog that may be closed while its command is still under way.
import { type Accessor, createSignal } from "solid-js";
import { createLatest } from "./latest.ts";
import { toast } from "./toasts.tsx";

/** A failure that comes after the calling component has gone is a toast, or nobody would hear of it. */
export function createDialogError(): [Accessor<string | undefined>, (text: string | undefined) => void] {
  const [error, setError] = createSignal<string>();
  const stillOpen = createLatest().begin();

  function show(text: string | undefined): void {
    if (stillOpen()) setError(text);
    else if (text) toast(text, "err");
  }
  return [error, show];
}
