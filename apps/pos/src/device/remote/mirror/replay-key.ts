// One key of head office's. The browser types nothing for a key event that a script raises, so the editing
// of a text field is done here.

type TextField = HTMLInputElement | HTMLTextAreaElement;

const inputsWithoutText = new Set(["checkbox", "radio", "button", "submit", "file", "range", "color"]);

function takesText(element: Element): element is TextField {
  if (element instanceof HTMLInputElement) return !inputsWithoutText.has(element.type);
  return element instanceof HTMLTextAreaElement;
}

export function replayKey(key: string): void {
  const target = document.activeElement ?? document.body;
  const stroke = { key, bubbles: true, cancelable: true, composed: true };
  try {
    const uncancelled = target.dispatchEvent(new KeyboardEvent("keydown", stroke));
    if (uncancelled && takesText(target)) typeInto(target, key);
  } finally {
    target.dispatchEvent(new KeyboardEvent("keyup", stroke));
  }
}

function typeInto(field: TextField, key: string): void {
  if ([...key].length === 1) edit(field, key);
  else if (key === "Backspace") edit(field, "", -1);
  else if (key === "Delete") edit(field, "", 1);
  else if (key !== "Enter") moveCaret(field, key);
  else if (field instanceof HTMLTextAreaElement) edit(field, "\n");
  else field.form?.requestSubmit();
}

/** The place one character on or back, within the text. An emoji takes two places. */
function step(text: string, from: number, direction: -1 | 0 | 1): number {
  if (direction === 0) return from;
  const passed = direction < 0 ? [...text.slice(0, from)].pop() : [...text.slice(from)][0];
  return from + direction * (passed?.length ?? 0);
}

function moveCaret(field: TextField, key: string): void {
  const { value, selectionStart: caret } = field;
  if (caret === null) return;
  const places = new Map([
    ["ArrowLeft", step(value, caret, -1)],
    ["ArrowRight", step(value, caret, 1)],
    ["Home", 0],
    ["End", value.length],
  ]);
  const place = places.get(key);
  if (place !== undefined) field.setSelectionRange(place, place);
}

/** Puts the text in place of the selection; without one, of the character on that side of the caret. */
function edit(field: TextField, text: string, side: -1 | 0 | 1 = 0): void {
  if (field.readOnly || field.disabled) return;
  const { value, selectionStart: start, selectionEnd: end } = field;
  if (start === null || end === null) {
    // A number or e-mail field has no caret to ask for, so it is edited at its end.
    field.value = value.slice(0, step(value, value.length, side)) + text;
  } else {
    const other = start === end ? step(value, start, side) : end;
    field.setRangeText(text, Math.min(start, other), Math.max(start, other), "end");
  }
  const deletion = side < 0 ? "deleteContentBackward" : "deleteContentForward";
  const inputType = text ? "insertText" : deletion;
  field.dispatchEvent(new InputEvent("input", { bubbles: true, inputType, data: text || null }));
}
