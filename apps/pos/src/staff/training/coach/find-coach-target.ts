// Finds the control that a walkthrough means, among those that a finger could press right now.
// One that is folded away behind "More" is brought into view.
import { translateLabel, type WalkthroughStep } from "#core";
import { unfoldTo } from "#ui/fold.tsx";
import { isCovered } from "#ui/layers.ts";
import { bestLabelMatches } from "./label-match.ts";

const coachCandidates = 'button, [role="button"], a[href], .btn, .tile, [data-train]';

function isOfTheTill(element: Element): boolean {
  return !element.closest(".train-ui");
}

/** Nothing for a selector that the page rejects. */
function selected(selector: string): Element[] | undefined {
  try {
    return [...document.querySelectorAll(selector)].filter(isOfTheTill);
  } catch {
    return undefined;
  }
}

function outermostControls(): Element[] {
  return (selected(coachCandidates) ?? []).filter(
    (control) => !control.parentElement?.closest(coachCandidates),
  );
}

function elementLabel(element: Element): string {
  // biome-ignore lint/performance/useDomNodeTextContent: a label is matched by its first drawn line
  const text = (element instanceof HTMLElement && element.innerText) || element.textContent;
  return text?.trim() || element.getAttribute("aria-label") || "";
}

function isShown(element: Element): boolean {
  const { width, height, top, right, bottom, left } = element.getBoundingClientRect();
  if (width < 2 || height < 2 || bottom < 0 || right < 0 || top > innerHeight || left > innerWidth)
    return false;
  const { visibility, opacity } = getComputedStyle(element);
  return visibility !== "hidden" && Number(opacity) > 0.05;
}

function isHitTestable(element: Element): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  const topmost = document.elementsFromPoint(left + width / 2, top + height / 2).find(isOfTheTill);
  return topmost !== undefined && element.contains(topmost);
}

function bringWithinReach(element: Element): boolean {
  if (!isCovered(element)) unfoldTo(element);
  return isShown(element) && isHitTestable(element);
}

export function findCoachTarget({ selector, text }: WalkthroughStep["target"] = {}): Element | undefined {
  const named = selector ? selected(selector) : undefined;
  if (!text) return named?.find(bringWithinReach);
  const candidates = named ?? outermostControls();
  // One course may serve stores of several languages, and then names the till's buttons in English.
  return [...new Set([text, translateLabel(text)])]
    .flatMap((label) => bestLabelMatches(candidates, elementLabel, label))
    .find(bringWithinReach);
}
