// Keeps the keyboard inside a dialog.

function tabStops(dialog: HTMLElement): HTMLElement[] {
  const candidates = dialog.querySelectorAll<HTMLElement>(
    "a[href], button, input, select, textarea, summary, [tabindex]",
  );
  return [...candidates].filter(
    (element) =>
      element.tabIndex >= 0 && !element.matches(":disabled") && element.getClientRects().length > 0,
  );
}

export function wrapTab(dialog: HTMLElement, event: KeyboardEvent): void {
  const stops = tabStops(dialog);
  if (event.shiftKey) stops.reverse();
  const focused = document.activeElement;
  const atEnd = focused === stops[stops.length - 1] || focused === dialog || !dialog.contains(focused);
  if (!atEnd) return;
  event.preventDefault();
  (stops[0] ?? dialog).focus();
}

/**
 * The focus starts on the dialog's `autofocus` element, else on the dialog itself:
 * never on a button, which a stray Enter would press.
 */
export function focusInto(dialog: HTMLElement): void {
  if (dialog.contains(document.activeElement)) return;
  (dialog.querySelector<HTMLElement>("[autofocus]") ?? dialog).focus({ preventScroll: true });
}
