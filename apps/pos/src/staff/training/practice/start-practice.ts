// Makes a sandbox and starts practising on it. This brings the whole model along, so the till's first paint
// must not import it.
import type { AgentCommandName, CommandArgs, PracticeStart, WalkthroughStep } from "#core";
import { relayCommand } from "#frame/agent/agent-command.ts";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { toast } from "#ui/toasts.tsx";
import { findCoachTarget } from "../coach/find-coach-target.ts";
import { currentPerson, trainingPerson } from "../training-state.ts";
import { enterPractice, laterInPractice, practiceRefusal, type Walkthrough } from "./practice-mode.ts";
import { practiceCatalog } from "./practice-seed.ts";
import { TrainingSandbox } from "./training-sandbox.ts";

const tabDelayMs = 450;
/** A reader waits for a finger for half a minute. */
const fingerTimeoutMs = 35_000;

/** The button that is pressed once practice has started. The coach finds it in any language. */
const practiceTabs: Partial<Record<PracticeStart, string>> = {
  pay: "Pay",
  orders: "Orders",
  cash: "Stock & cash",
};

/** On a phone the order lies behind this button, and "Pay" with it. */
const orderBar = { selector: ".order-bar .btn" };

function pressControl(target: WalkthroughStep["target"]): boolean {
  const control = findCoachTarget(target);
  control?.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
  return control !== undefined;
}

function pressTab(start: PracticeStart): void {
  const press = () => pressControl({ text: practiceTabs[start] });
  if (!press() && start === "pay" && pressControl(orderBar)) laterInPractice(tabDelayMs, press);
}

function forward(name: AgentCommandName, args: CommandArgs): Promise<unknown> {
  return relayCommand(name, args, name === "fingerIdentify" ? fingerTimeoutMs : undefined);
}

export function startPractice(start: PracticeStart, walkthrough?: Walkthrough): void {
  const { catalog } = agentStore;
  if (!catalog) return;
  const refusal = practiceRefusal();
  if (refusal) {
    toast(refusal, "err");
    return;
  }
  const person = trainingPerson() ?? currentPerson();
  const sandbox = new TrainingSandbox({
    catalog: practiceCatalog(catalog),
    device: homeTill() || "training",
    store: realAgent.status?.store ?? "",
    staff: () => person?.name ?? "",
    forward,
  });
  enterPractice(sandbox.link, sandbox.seed(start), start, walkthrough);
  laterInPractice(tabDelayMs, () => pressTab(start));
}

export function startWalkthrough({ course, lesson }: Walkthrough): void {
  startPractice(lesson.start ?? "counter", { course, lesson });
}
