// What of the page may leave the device. Screens mark their secrets in two ways: `data-remote-mask` on an
// element hides all that it shows, and the class `keypad` hides which of its buttons is pressed.

const maskedArea = "[data-remote-mask]";
const maxDataImageLength = 200_000;
export const svgNamespace = "http://www.w3.org/2000/svg";

const unsentElements = new Set(
  "script noscript template iframe object embed link meta style base head title".split(" "),
);
const addressAttributes = new Set(["src", "href", "xlink:href", "poster"]);
/** What a finger leaves on a button: it is down, or came too soon to count. */
const pressAttributes = new Set(["data-pressed", "data-rest", "data-rest-told", "aria-disabled"]);
/** These may repeat what the element shows. */
const wordingAttributes = new Set(["placeholder", "title", "alt", "label", "aria-label"]);

interface ValueRecord {
  v: string;
  k?: boolean;
}

function isMasked(element: Element): boolean {
  return element.closest(maskedArea) !== null;
}

/** The length and the word breaks stay. */
function maskText(text: string): string {
  return text.replace(/\S/gu, "•");
}

function isSecretField(element: Element): boolean {
  if (!(element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement)) return false;
  const purpose = element.getAttribute("autocomplete") ?? "";
  return element.type === "password" || /one-time-code|password|cc-/i.test(purpose) || isMasked(element);
}

function shownIn(element: Element, text: string): string {
  return isMasked(element) || isSecretField(element) ? maskText(text) : text;
}

export function textOf(node: Text): string {
  return node.parentElement ? shownIn(node.parentElement, node.data) : node.data;
}

export function valueRecordOf(element: Element): ValueRecord | undefined {
  if (element instanceof HTMLTextAreaElement || element instanceof HTMLSelectElement) {
    return { v: shownIn(element, element.value) };
  }
  if (!(element instanceof HTMLInputElement) || element.type === "file") return undefined;
  const v = shownIn(element, element.value);
  return element.type === "checkbox" || element.type === "radio" ? { v, k: element.checked } : { v };
}

/** Left out with all that is inside it. A drawing in a masked area may be a QR code: only its box is sent. */
export function isUnsent(element: Element): boolean {
  if (element.localName.toLowerCase() === "foreignobject") return true;
  if (element.namespaceURI !== svgNamespace) return unsentElements.has(element.localName);
  return element.localName !== "svg" && isMasked(element);
}

/** Neither its coming nor its going may be told: either names the digit. */
export function isKeyPress(element: Element, attribute: string): boolean {
  return pressAttributes.has(attribute) && element.closest(`.keypad, ${maskedArea}`) !== null;
}

/** The value to send, or undefined for an attribute that is left out. */
export function filterAttribute(element: Element, attribute: string, value: string): string | undefined {
  const name = attribute.toLowerCase();
  if (name.startsWith("on") || name === "srcset" || name === "srcdoc") return undefined;
  if (isKeyPress(element, name)) return undefined;
  if (addressAttributes.has(name)) return isMasked(element) ? undefined : safeUrl(value);
  if (name === "value") return shownIn(element, value);
  return wordingAttributes.has(name) && isMasked(element) ? maskText(value) : value;
}

/** Only what the viewer can load without harm: https addresses, and small pictures that carry their data. */
function safeUrl(value: string): string | undefined {
  const address = value.trim();
  if (address === "" || address.startsWith("#")) return address;
  if (address.startsWith("data:image/")) return address.length <= maxDataImageLength ? address : undefined;
  try {
    const url = new URL(address, document.baseURI);
    return url.protocol === "https:" ? url.href : undefined;
  } catch {
    return undefined;
  }
}
