// The one place where `askManager`'s questions are shown.
import { type Component, onCleanup, Show } from "solid-js";
import { mayApprove } from "#core";
import { type ApproveMethodsProps, ManagerApproval } from "#ui/manager-approval.tsx";
import { agentStore } from "../agent/agent-store.ts";
import { openQuestion } from "./ask-manager.ts";

/** `methods` draws the face and fingerprint readers that listen beside the keypad. */
export function ApprovalHost(props: { methods?: Component<ApproveMethodsProps> }) {
  // Nobody is left waiting for an answer that can no longer be given.
  onCleanup(() => {
    for (let open = openQuestion(); open; open = openQuestion()) open.answer(false);
  });

  return (
    <Show when={openQuestion()} keyed>
      {({ reason, reasons, permission, answer }) => (
        <ManagerApproval
          reason={reason}
          reasons={reasons}
          methods={props.methods}
          mayApprove={(role) => mayApprove(agentStore.catalog?.hq?.till_roles, role, permission)}
          onOk={(name, picked) => answer({ name, at: Date.now(), reason: picked })}
          onCancel={() => answer(false)}
        />
      )}
    </Show>
  );
}
