// The roster and the staff list, as the agent gives them. Each sheet asks for its own; when that fails it
// has no roster and no staff, and the clock still works.
import type { Accessor } from "solid-js";
import type { RosterLogEntry, RosterSync, StaffMember } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { createAnswer } from "#ui/answer.tsx";

export interface RosterFeed {
  roster: Accessor<RosterSync | null>;
  /** The changes and the leave that the store has recorded. */
  log: Accessor<readonly RosterLogEntry[]>;
  loading: Accessor<boolean>;
  refetch(): Promise<void>;
}

export function rosterFeed(): RosterFeed {
  const { value, loading, refetch } = createAnswer(() => agentCommand("roster"));
  return { roster: () => value()?.roster ?? null, log: () => value()?.log ?? [], loading, refetch };
}

export function createStaffList(): Accessor<readonly StaffMember[]> {
  const { value } = createAnswer(() => agentCommand("staffList"));
  return () => value() ?? [];
}
