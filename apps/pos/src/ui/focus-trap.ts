// Keeps the keyboard inside the topmost dialog, and gives the focus back when that dialog goes.
import { onCleanup } from "solid-js";
import { listenToWindow } from "./listen.ts";

interface Layer {
  dialog: HTMLElement;
  opener: Element | null;
}

const layers: Layer[] = [];
const topmost = () => layers[layers.length - 1]?.dialog;

function tabStops(dialog: HTMLElement): HTMLElement[] {
  const candidates = dialog.querySelectorAll<HTMLElement>(
    "a[href], button, input, select, textarea, summary, [tabindex]",
  );
  return [...candidates].filter(
    (element) =>
      element.tabIndex >= 0 && !element.matches(":disabled") && element.getClientRects().length > 0,
  );
}

function wrapTab(dialog: HTMLElement, event: KeyboardEvent): void {
  const stops = tabStops(dialog);
  if (event.shiftKey) stops.reverse();
  const focused = document.activeElement;
  const atEnd = focused === stops[stops.length - 1] || focused === dialog || !dialog.contains(focused);
  if (!atEnd) return;
  event.preventDefault();
  (stops[0] ?? dialog).focus();
}

function leave(layer: Layer): void {
  const place = layers.indexOf(layer);
  layers.splice(place, 1);
  const { dialog, opener } = layer;
  const above = layers[place];
  if (!above) {
    (opener instanceof HTMLElement && opener.isConnected ? opener : topmost())?.focus({
      preventScroll: true,
    });
  } else if (dialog.contains(above.opener)) {
    // The key that opened the dialog above goes with this one.
    above.opener = opener;
  }
}

/**
 * The focus starts on the dialog's `autofocus` element, else on the dialog itself:
 * never on a key, which a stray Enter would press.
 */
export function trapFocus(dialog: HTMLElement, opener: Element | null): void {
  const layer = { dialog, opener };
  layers.push(layer);
  onCleanup(() => leave(layer));
  listenToWindow("keydown", (event) => event.key === "Tab" && topmost() === dialog && wrapTab(dialog, event));
  if (!dialog.contains(document.activeElement)) {
    (dialog.querySelector<HTMLElement>("[autofocus]") ?? dialog).focus({ preventScroll: true });
  }
}
