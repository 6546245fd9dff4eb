// What the set-up dialogs have in common: a manager opens them, one action runs at a time, and an action that
// the agent wants approved goes out in that manager's name, or in that of whoever approves it instead.
import { type Accessor, createSignal, onMount } from "solid-js";
import { type AgentCommandName, type ArgsOf, needsApproval, translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { type Done, type RunOptions, run } from "#frame/commands/run.ts";
import { createDialogError } from "#ui/dialog-error.ts";
import { createLatest } from "#ui/latest.ts";

export interface SetUpDialogProps {
  /** A manager who has just approved. */
  approver?: string;
  onClose: () => void;
}

interface SendOptions<N extends AgentCommandName> extends Pick<RunOptions<N>, "timeoutMs" | "okText"> {
  /** What the manager is asked. Without it the command carries no approver. */
  reason?: string;
}

export interface SetUpSession {
  /** The key of the action under way. */
  running: Accessor<string | undefined>;
  error: Accessor<string | undefined>;
  setError(text: string | undefined): void;
  /** Does nothing while another action runs. */
  act(key: string, action: () => Promise<unknown>): Promise<void>;
  /** A failure becomes the error. */
  send<N extends AgentCommandName>(
    name: N,
    args: ArgsOf<N>,
    options?: SendOptions<N>,
  ): Promise<Done<N> | false>;
}

/** The dialog closes again when no manager approves, or when `load` gives false. */
export function createSetUpSession(
  dialog: SetUpDialogProps,
  opening: { reason: string; load: () => Promise<boolean> },
): SetUpSession {
  const [running, setRunning] = createSignal<string>();
  const [error, setError] = createDialogError();
  const stillOpen = createLatest().begin();
  const { onClose } = dialog;
  let { approver } = dialog;

  onMount(async () => {
    approver ??= ((await askManager(opening.reason)) || undefined)?.name;
    const loaded = approver !== undefined && (await opening.load());
    if (!loaded && stillOpen()) onClose();
  });

  return {
    running,
    error,
    setError,
    async act(key, action) {
      if (running()) return;
      setRunning(key);
      setError(undefined);
      await action().finally(() => setRunning(undefined));
    },
    send: (name, args, { reason, ...options } = {}) =>
      run(name, reason ? { ...args, approved_by: approver } : args, {
        ...options,
        question: (message) => (needsApproval({ message }) ? reason : undefined),
        onApproved(stamp) {
          approver = stamp.name;
        },
        onCancel: () => setError(translate("Not approved")),
        onFailure: setError,
      }),
  };
}
