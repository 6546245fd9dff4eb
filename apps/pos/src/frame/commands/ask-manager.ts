// Asking for a manager's approval, from anywhere on the page. Questions wait in line, and the one
// `ApprovalHost` shows the first of them over whatever is open.
import { createSignal, untrack } from "solid-js";
import type { PermissionId } from "#core";
import { approvalLifeMs } from "../agent/agent-command.ts";

/** Who approved, and when. */
export interface ApprovalStamp {
  name: string;
  at: number;
}

interface Approval extends ApprovalStamp {
  /** The one picked from `reasons`. */
  reason?: string;
}

export interface AskOptions {
  /** The manager must pick one of these first. */
  reasons?: readonly string[];
  /** What the approver's role must allow. Without it, any role above a cashier's approves. */
  permission?: PermissionId;
  /** Only a role that may do everything approves. */
  managersOnly?: boolean;
  /** The question holds a code, which remote view must not see. */
  masked?: boolean;
  /** Closes the asking sheet, for a question that takes its place instead of lying over it. */
  inPlaceOf?: () => void;
  /**
   * What must hold for the step. Fetching a manager takes a while, and meanwhile an order can be paid, grow or go to
   * another table: so it is asked before the question and again after the answer. It says why not itself.
   */
  allowed?: () => boolean;
}

interface Question extends AskOptions {
  reason: string;
  answer(approval: Approval | false): void;
}

const [questions, setQuestions] = createSignal<readonly Question[]>([]);

export function openQuestion(): Question | undefined {
  return questions()[0];
}

/** For when nobody can use an answer any more: those who asked go on as after Cancel. */
export function cancelQuestions(): void {
  for (const question of untrack(questions)) question.answer(false);
}

/** False on Cancel, and when the step is not allowed, or no longer. */
export async function askManager(reason: string, options: AskOptions = {}): Promise<Approval | false> {
  const { allowed = () => true } = options;
  return allowed() && (await answerTo(reason, options).then((approval) => approval && allowed() && approval));
}

function answerTo(reason: string, options: AskOptions): Promise<Approval | false> {
  return new Promise((resolve) => {
    const question: Question = {
      ...options,
      reason,
      answer(approval) {
        setQuestions((waiting) => waiting.filter((each) => each !== question));
        resolve(approval);
      },
    };
    setQuestions((waiting) => [...waiting, question]);
    options.inPlaceOf?.();
  });
}

/** The stamp's manager, for as long as their approval can be used again. */
export function recentApprover(stamp: ApprovalStamp | undefined): string | undefined {
  return stamp && Date.now() - stamp.at < approvalLifeMs ? stamp.name : undefined;
}
