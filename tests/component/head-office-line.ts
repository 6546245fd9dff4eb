// For a component that talks to head office and to the hosting app: a store, a line on which the test plays
// head office, a sale or a form to open, and a desktop app. All of it ends with its test.
import { createRoot } from "solid-js";
import { onTestFinished, vi } from "vitest";
import type { AgentMessage, ScreenMessage } from "#core";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { setCurrentOrderId } from "#frame/agent/current-order.ts";
import { setCurrentAgentLink } from "#frame/agent/link-state.ts";
import type { DesktopCommand } from "#native/bridge.ts";
import { testStore } from "#test-store";
import { coverScreen } from "#ui/layers.ts";

/** One that is not saved. Gives the function that closes it. */
function openForm(): () => void {
  return createRoot((close) => {
    coverScreen({ holdsWork: true });
    onTestFinished(close);
    return close;
  });
}

export function headOfficeLine() {
  const store = testStore();
  const sent: ScreenMessage[] = [];
  setCurrentAgentLink({ send: (message) => void sent.push(message), close() {} });
  const endSale = () => void setCurrentOrderId(null);
  onTestFinished(endSale);
  return {
    store,
    sent,
    tell: (message: AgentMessage) => handleAgentMessage(message),
    openSale: () => void setCurrentOrderId(store.till.open({}, "BURGER")),
    endSale,
    openForm,
  };
}

/** Gives the spy of its calls. A command without an answer succeeds and does nothing. */
export function desktopApp(answers: Partial<Record<DesktopCommand, () => unknown>>) {
  const call = vi.fn(async (command: DesktopCommand) => answers[command]?.());
  window.__korvuDesktop = { call };
  onTestFinished(() => void delete window.__korvuDesktop);
  return () => call.mock.calls.map(([command]) => command);
}

let pressedAt = 0;

/** Presses at once, whatever the fake clock says. */
export function pressNow(name: string): void {
  const buttons = [...document.querySelectorAll("button")];
  const button = buttons.find((each) => (each.getAttribute("aria-label") ?? each.textContent) === name);
  if (!button) throw new Error(`There is no button "${name}"`);
  const click = new MouseEvent("click");
  // Far from the last press, after which the page rests.
  pressedAt += 60_000;
  button.dispatchEvent(Object.defineProperty(click, "timeStamp", { value: pressedAt }));
}

// biome-ignore lint/performance/useDomNodeTextContent: wanted as it is laid out, with breaks between the lines
export const shownText = () => document.body.innerText;
