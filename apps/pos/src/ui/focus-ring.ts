// The root has the class "keys" from the first Tab to the next pointer press, and only then do buttons show
// a focus ring. `:focus-visible` is missing from old web views, and lights up for a barcode scanner.

const root = document.documentElement;

/** For a screen on which other keys than Tab move the focus. */
export const showFocusRing = () => root.classList.add("keys");
export const focusRingShown = () => root.classList.contains("keys");

window.addEventListener("keydown", (event) => event.key === "Tab" && showFocusRing(), true);
window.addEventListener("pointerdown", () => root.classList.remove("keys"), true);
