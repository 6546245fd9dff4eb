// Puts a sandbox in the real agent's place, and gives the real one back. Each switch is one change to the
// screens, and the real order in hand waits meanwhile.
import { batch, createSignal, onCleanup } from "solid-js";
import { type AgentCommandName, type CommandArgs, type PracticeStart, translate } from "#core";
import { relayCommand, rememberApproval } from "#frame/agent/agent-command.ts";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import { closeAllSheets } from "#ui/layers.ts";
import { findCoachTarget } from "../coach/find-coach-target.ts";
import type { LessonOfCourse } from "../course-words.ts";
import {
  currentPerson,
  practiceStart,
  setPracticeStart,
  setTrainingPerson,
  setTrainingView,
  type TrainingView,
  trainingPerson,
} from "../training-state.ts";
import { practiceCatalog } from "./practice-seed.ts";
import { TrainingSandbox } from "./training-sandbox.ts";

/** How practice borrows the till's order entry. */
export interface PracticeOrderEntry {
  /** Sets the real order aside, if it is not already, and starts afresh at the counter with this one. */
  lend(practiceOrderId: string | null): void;
  /** Once the real agent is back: the mode and the order from before, if that still exists. */
  giveBack(): void;
}

export type Walkthrough = LessonOfCourse<"walkthrough">;

export interface CoachRun extends Walkthrough {
  /** The current step, from 0. */
  i: number;
  started: number;
  finished?: boolean;
}

const tabDelayMs = 450;
/** A reader waits for a finger for half a minute. */
const fingerTimeoutMs = 35_000;

/** The button that is pressed once practice has started: in the page's language, else in English. */
const practiceTabs: Partial<Record<PracticeStart, string[]>> = {
  pay: [translate("Pay"), "Pay"],
  orders: [translate("Orders"), "Orders"],
  cash: [translate("Stock & cash"), "Stock & cash"],
};

export const [coachRun, setCoachRun] = createSignal<CoachRun>();

let orderEntry: PracticeOrderEntry | undefined;
let tabTimer: number | undefined;

/** For the life of the calling component, which draws the banner: no practice goes on without it. */
export function borrowOrderEntry(entry: PracticeOrderEntry): void {
  orderEntry = entry;
  onCleanup(() => {
    leavePractice();
    orderEntry = undefined;
  });
}

function pressTab(text: string): boolean {
  const control = findCoachTarget({ text });
  control?.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true }));
  return control !== undefined;
}

function forward(name: AgentCommandName, args: CommandArgs): Promise<unknown> {
  return relayCommand(name, args, name === "fingerIdentify" ? fingerTimeoutMs : undefined);
}

/** Before the link is switched, so that whatever a closing sheet sends still goes to its own sandbox. */
function windUp(): void {
  clearTimeout(tabTimer);
  closeAllSheets();
  // What a manager approved for practice approves nothing real.
  rememberApproval("");
}

export function startPractice(start: PracticeStart, walkthrough?: Walkthrough): void {
  const { catalog, device } = agentStore;
  if (!catalog) return;
  if (practiceStart()) windUp();
  const person = trainingPerson() ?? currentPerson();
  const sandbox = new TrainingSandbox({
    catalog: practiceCatalog(catalog),
    device: device || "training",
    store: realAgent.status?.store ?? "",
    staff: () => person?.name ?? "",
    forward,
  });
  const sample = sandbox.seed(start);
  batch(() => {
    orderEntry?.lend(sample ?? null);
    setOverrideLink(sandbox.link);
    setPracticeStart(start);
    setTrainingView(undefined);
    setCoachRun(walkthrough && { ...walkthrough, i: 0, started: Date.now() });
  });
  const labels = practiceTabs[start];
  if (labels) tabTimer = window.setTimeout(() => labels.some(pressTab), tabDelayMs);
}

export function startWalkthrough({ course, lesson }: Walkthrough): void {
  startPractice(lesson.start ?? "counter", { course, lesson });
}

/** With a view, the panel reopens there. */
export function leavePractice(view?: TrainingView): void {
  if (!practiceStart()) return;
  windUp();
  batch(() => {
    setOverrideLink(null);
    orderEntry?.giveBack();
    setPracticeStart(undefined);
    setCoachRun(undefined);
    if (view) setTrainingView(view);
    else if (!currentPerson()) setTrainingPerson(undefined);
  });
}
