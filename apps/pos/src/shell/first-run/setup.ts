// What a step of the first-run set-up is given, and the steps it can lead to.
import type { Shell } from "../shell.ts";
import type { Claim } from "./claim-lookup.ts";

export type Step =
  | { name: "home"; failure?: string }
  | { name: "code"; placeholder?: string }
  | { name: "confirm"; claim: Claim }
  | { name: "link" | "lan" | "saving" };

export interface Setup {
  readonly shell: Shell;
  /** Opened on request, not because no agent was found. */
  readonly asked: boolean;
  show(step: Step): void;
  /** Aborts when the step now shown is left: its timers end, and answers it waits for no longer count. */
  leaving(): AbortSignal;
  leaveForSettings(): void;
}
