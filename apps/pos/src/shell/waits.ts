// The shell's ways to wait: for a time, for the page's body, and for an answer that may never come.

export { pause } from "#native/pause.ts";
export { within } from "#native/within.ts";

export function whenParsed(action: () => void): void {
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", action);
  else action();
}
