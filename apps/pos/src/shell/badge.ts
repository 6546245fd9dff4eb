// The badge at the bottom left that says what the resolver is doing. Held, it opens the settings: on a
// device that finds no agent it is the only way there.
import { element } from "./elements.ts";
import type { ResolverState } from "./resolver.ts";

const holdMs = 2500;

const texts = {
  searching: "Searching for agents…",
  switching: "Switching agent…",
  starting: "Starting this till…",
  none: "No agent found — hold here for settings",
};

function textOf(state: ResolverState): string {
  return state.name === "bound" ? `${state.agent.device || "agent"} · ${state.agent.hp}` : texts[state.name];
}

/** Gives `paint`, which draws the given state, or the last one again. */
export function createBadge(onHold: () => void): (state?: ResolverState) => void {
  const badge = element("div", "shell shell-badge");
  let shown: ResolverState = { name: "searching" };
  watchForHold(badge, onHold);

  return function paint(state = shown) {
    shown = state;
    badge.textContent = textOf(state);
    badge.dataset.state = state.name;
    badge.hidden = state.name === "bound";
    if (!badge.isConnected) document.body?.append(badge);
  };
}

function watchForHold(badge: HTMLElement, onHold: () => void): void {
  let timer: number | undefined;
  badge.addEventListener("pointerdown", () => {
    clearTimeout(timer);
    timer = window.setTimeout(onHold, holdMs);
  });
  for (const end of ["pointerup", "pointerleave", "pointercancel"])
    badge.addEventListener(end, () => clearTimeout(timer));
  // Else a long press selects the text or opens a callout.
  for (const gesture of ["touchstart", "contextmenu"])
    badge.addEventListener(gesture, (event) => event.preventDefault());
}
