// A USB or Bluetooth scanner is a keyboard to the page. Its keys are only known for a scan at the final
// Enter, so they reach a focused field first and are taken out of it again afterwards.
import { onCleanup } from "solid-js";
import { translate } from "#core";
import { toast } from "../toasts.tsx";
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

function isTextField(target: EventTarget | null): boolean {
  if (target instanceof HTMLElement && target.isContentEditable) return true;
  return (
    holdsValue(target) && !target.readOnly && !target.disabled && !inputsWithoutText.includes(target.type)
  );
}

/** Nobody types a whole barcode as fast as a scanner, but the end of a name or a phone number may come as fast. */
const shortestBarcode = 8;

interface Detector {
  onScan: (code: string) => void;
  enabled: () => boolean;
  leaveTyping: boolean;
  takes?: (code: string) => boolean;
}

/** The latest first, so a sheet's own comes before that of the screen under it. */
let detectors: readonly Detector[] = [];
const burst = createKeyBurst();
/** Puts the focused field back as it was before the burst, wherever the caret stood. */
let undoTyping: (() => void) | undefined;

function rememberField(field: EventTarget | null): (() => void) | undefined {
  if (!holdsValue(field)) return undefined;
  const { value } = field;
  return () => {
    if (field.value === value) return;
    field.value = value;
    field.dispatchEvent(new InputEvent("input", { bubbles: true, inputType: "historyUndo" }));
  };
}

function hear(event: KeyboardEvent): void {
  // Autofill sends key events that name no key.
  if (!event.key || detectors.length === 0) return;
  const detector = detectors.find(({ enabled }) => enabled());
  if (detector?.leaveTyping && isTextField(event.target)) {
    burst.forget();
    return;
  }
  // The key's own time, not the time it is handled: a busy page must not tear a scan in two.
  const code = burst.press(event.key, event.timeStamp);
  if (event.key.length === 1 && burst.justBegun()) undoTyping = rememberField(event.target);
  if (code === undefined) return;
  const takesAll = detector !== undefined && !detector.takes;
  if (!takesAll && code.length < shortestBarcode && isTextField(event.target)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  undoTyping?.();
  if (takesAll || detector?.takes?.(code)) detector.onScan(code);
  // The scanner has beeped all the same, and who heard it hands the item over.
  else toast(translate("Save or close what is open first."), "err");
}

window.addEventListener("keydown", hear, true);

/**
 * Listens while the calling component lives. A scan that no enabled detector takes is refused, and dropped
 * whole: its digits and its Enter would otherwise act on the open sheet. With `leaveTyping`, what goes into a text
 * field stays there while this detector is the one listening. With `takes`, it takes only those codes.
 */
export function onScannerInput(
  onScan: (code: string) => void,
  enabled: () => boolean = () => true,
  { leaveTyping = false, takes }: Partial<Pick<Detector, "leaveTyping" | "takes">> = {},
): void {
  const detector = { onScan, enabled, leaveTyping, takes };
  detectors = [detector, ...detectors];
  onCleanup(() => {
    detectors = detectors.filter((each) => each !== detector);
  });
}
