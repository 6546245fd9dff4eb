// Puts a sandbox in the real agent's place, and gives the real one back. Each switch is one change to the
// screens, and the real order in hand waits meanwhile.
import { batch, createSignal, onCleanup } from "solid-js";
import type { AgentLink, PracticeStart } from "#core";
import { rememberApproval } from "#frame/agent/agent-command.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import { closeAllSheets } from "#ui/layers.ts";
import type { LessonOfCourse } from "../course-words.ts";
import {
  currentPerson,
  practiceStart,
  setPracticeStart,
  setTrainingPerson,
  setTrainingView,
  type TrainingView,
} from "../training-state.ts";

/** How practice borrows the till's order entry. */
export interface PracticeOrderEntry {
  /** Why no practice may begin now: the real guest's food would wait for its end. */
  refusal(): string | undefined;
  /** Sets the real order aside, if it is not already, and starts afresh at the counter with this one. */
  lend(practiceOrderId: string | null): void;
  /** Called once the real agent is back. Restores the earlier mode, and the order if it still exists. */
  giveBack(): void;
}

export type Walkthrough = LessonOfCourse<"walkthrough">;

export interface CoachRun extends Walkthrough {
  /** The current step, from 0. */
  i: number;
  started: number;
  finished?: boolean;
}

export const [coachRun, setCoachRun] = createSignal<CoachRun>();

let orderEntry: PracticeOrderEntry | undefined;
let practiceTimer: number | undefined;

export function practiceRefusal(): string | undefined {
  return practiceStart() ? undefined : orderEntry?.refusal();
}

/** For the life of the calling component, which draws the banner: no practice goes on without it. */
export function borrowOrderEntry(entry: PracticeOrderEntry): void {
  orderEntry = entry;
  onCleanup(() => {
    leavePractice();
    orderEntry = undefined;
  });
}

/** Before the link is switched, so that whatever a closing sheet sends still goes to its own sandbox. */
function windUp(): void {
  clearTimeout(practiceTimer);
  closeAllSheets();
  // What a manager approved for practice approves nothing real.
  rememberApproval("");
}

export function enterPractice(
  link: AgentLink,
  orderInHand: string | undefined,
  start: PracticeStart,
  walkthrough?: Walkthrough,
): void {
  if (practiceStart()) windUp();
  batch(() => {
    orderEntry?.lend(orderInHand ?? null);
    setOverrideLink(link);
    setPracticeStart(start);
    setTrainingView(undefined);
    setCoachRun(walkthrough && { ...walkthrough, i: 0, started: Date.now() });
  });
}

/** Runs `work` after the delay, unless this practice has ended by then. */
export function laterInPractice(delayMs: number, work: () => void): void {
  practiceTimer = window.setTimeout(work, delayMs);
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
