// A window listener that goes with the component or effect that made it.
import { onCleanup } from "solid-js";

export function listenToWindow<K extends keyof WindowEventMap>(
  type: K,
  listener: (event: WindowEventMap[K]) => void,
  options?: AddEventListenerOptions,
): void {
  window.addEventListener(type, listener, options);
  onCleanup(() => window.removeEventListener(type, listener, options));
}
