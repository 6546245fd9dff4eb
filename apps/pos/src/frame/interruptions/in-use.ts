// "May I interrupt?" Whatever wants to end this screen from outside (an update, head office, another language)
// asks here, and then waits, gives up or says what to do first. Nothing decides it for itself.
import { createSignal } from "solid-js";
import { translate } from "#core";
import { workIsOpen } from "#ui/layers.ts";
import { saleInProgress } from "../agent/current-order.ts";
import { openQuestion } from "../commands/ask-manager.ts";

/** How long a pause in the typing may be. */
const typingPauseMs = 10_000;

const [typing, setTyping] = createSignal(false);
let pauseTimer: ReturnType<typeof setTimeout> | undefined;

function noteTyping(): void {
  setTyping(true);
  clearTimeout(pauseTimer);
  pauseTimer = setTimeout(() => setTyping(false), typingPauseMs);
}

window.addEventListener("input", noteTyping, { capture: true });

interface MoneyUse {
  /** What became of some money is still to be told. */
  isAwaited(): boolean;
  /** And it is told by the agent that answers now. */
  isMoving(): boolean;
}

/** Only the till moves money, and most pages never load it: it says here how to tell. */
const [moneyUse, setMoneyUse] = createSignal<MoneyUse>({ isAwaited: () => false, isMoving: () => false });

export { setMoneyUse };

type Use = "sale" | "work" | "typing";

/**
 * What somebody is in the middle of. "sale": an order, a card or other money on its way. "work": a form that is
 * not saved, or a manager's question. "typing": outside of any form that counts as work.
 */
export function inUse(): Use | undefined {
  return saleInProgress() || moneyUse().isAwaited() ? "sale" : inUseAtThisAgent();
}

/**
 * For what only changes to another agent: an order that is being rung up stays in front, and of a card that this agent
 * does not know, the other one may tell.
 */
export function inUseAtThisAgent(): Use | undefined {
  if (moneyUse().isMoving()) return "sale";
  if (workIsOpen() || openQuestion()) return "work";
  return typing() ? "typing" : undefined;
}

/** For a button that restarts the app: what whoever pressed it must do first. */
export function finishFirst(): string | undefined {
  const use = inUse();
  if (use === "sale") return translate("Finish the current sale first.");
  return use === "work" ? translate("Save or close what is open first.") : undefined;
}
