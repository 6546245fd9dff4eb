// The one place where `askManager`'s questions are shown.
import { type Component, onCleanup, Show } from "solid-js";
import { mayApprove, roleTier } from "#core";
import { type ApproveMethodsProps, ManagerApproval } from "#ui/manager-approval.tsx";
import { agentStore } from "../agent/agent-store.ts";
import { type AskOptions, cancelQuestions, openQuestion } from "./ask-manager.ts";

function approves(role: string, { permission, managersOnly }: AskOptions): boolean {
  const roles = agentStore.catalog?.hq?.till_roles;
  return managersOnly ? roleTier(roles, role) === "manager" : mayApprove(roles, role, permission);
}

/** `methods` draws the face and fingerprint readers that listen beside the keypad. */
export function ApprovalHost(props: { methods?: Component<ApproveMethodsProps> }) {
  // Nobody is left waiting for an answer that can no longer be given.
  onCleanup(cancelQuestions);

  return (
    <Show when={openQuestion()} keyed>
      {({ reason, reasons, answer, ...options }) => (
        <ManagerApproval
          reason={reason}
          reasons={reasons}
          masked={options.masked}
          methods={props.methods}
          mayApprove={(role) => approves(role, options)}
          onOk={(name, picked) => answer({ name, at: Date.now(), reason: picked })}
          onCancel={() => answer(false)}
        />
      )}
    </Show>
  );
}
