// What all commands have in common.
import type { EventEnvelope } from "../../events/envelope.ts";

/**
 * Any command may carry these. `approved_by` is never required by a type: the agent says when it wants a
 * manager, and the command is then sent again. The link adds the others by itself.
 */
export type CommandStamp = {
  approved_by?: string;
  /** The token of the approver's PIN check. */
  approval?: string;
  staff?: string;
  operator_id?: string;
  operator_session?: string;
};

export interface CommandResult {
  /** None when the command was a repeat. */
  events: EventEnvelope[];
  /** Of the first event. */
  order_id?: string;
  /** The sold-out marks that were lifted because stock came in: skus, or "ing:" and an item's code. */
  back_on?: string[];
}

export interface PrintResult {
  /** "none" when nothing was printed. */
  printer: string;
  training?: true;
}

export type NoArgs = Record<never, never>;

/** A command that is answered with the events it recorded. */
export interface Records<Args> {
  args: Args;
  result: CommandResult;
}

export interface Answers<Args, Result> {
  args: Args;
  result: Result;
}

/** A command of which only success or refusal counts. */
export type Acts<Args> = Answers<Args, unknown>;
