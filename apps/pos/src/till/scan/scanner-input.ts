// A USB or Bluetooth scanner is a keyboard to the page. Its keys are only known for a scan at the final
// Enter, so they reach a focused field first and are taken out of it again afterwards.
import { listenToWindow } from "#ui/listen.ts";
import { createKeyBurst } from "./key-burst.ts";

const inputsWithoutText = [
  "button",
  "submit",
  "reset",
  "checkbox",
  "radio",
  "range",
  "color",
  "file",
  "image",
  "hidden",
];

function holdsValue(target: EventTarget | null): target is HTMLInputElement | HTMLTextAreaElement {
  return target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
}

export function isTextField(target: EventTarget | null): boolean {
  if (target instanceof HTMLElement && target.isContentEditable) return true;
  return (
    holdsValue(target) && !target.readOnly && !target.disabled && !inputsWithoutText.includes(target.type)
  );
}

function takeOutOfField(code: string): void {
  const field = document.activeElement;
  if (!holdsValue(field) || !field.value.endsWith(code)) return;
  field.value = field.value.slice(0, -code.length);
  field.dispatchEvent(new Event("input", { bubbles: true }));
}

/** Listens while the calling component lives. With `leaveTyping`, what goes into a text field stays there. */
export function onScannerInput(
  onScan: (code: string) => void,
  enabled: () => boolean = () => true,
  { leaveTyping = false } = {},
): void {
  const burst = createKeyBurst();

  function hear(event: KeyboardEvent): void {
    // Autofill sends key events that name no key.
    if (!event.key) return;
    if (!enabled() || (leaveTyping && isTextField(event.target))) {
      burst.forget();
      return;
    }
    // The key's own time, not the time it is handled: a busy page must not tear a scan in two.
    const code = burst.press(event.key, event.timeStamp);
    if (code === undefined) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    takeOutOfField(code);
    onScan(code);
  }

  listenToWindow("keydown", hear, { capture: true });
}
