// Asks a manager to approve, by PIN or by a reader that listens beside the keys. However many of them
// answer, and whenever, it approves at most once, and never after it was closed.
import { type Component, createSignal, onCleanup, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import { translate } from "#core";
import { checkApproverPin, pinLength } from "./pin-check.ts";
import { createPinEntry, PinKeys } from "./pin-entry.tsx";
import { isValidReason, ReasonPicker } from "./reason-picker.tsx";
import { ScrollArea } from "./scroll-area.tsx";
import { Sheet } from "./sheet.tsx";

export interface ApproveMethodsProps {
  /** Only for somebody whom the agent has accepted as an approver. */
  onApprove: (name: string) => void;
  onError: (text: string) => void;
  /** Why nobody can approve yet, or null. */
  gate: () => string | null;
}

export interface ManagerApprovalProps {
  /** What needs approval. */
  reason: string;
  /** Keeps the reason from remote view. */
  masked?: boolean;
  /** With these, a reason must be chosen first. */
  reasons?: readonly string[];
  /** The readers beside the keypad. */
  methods?: Component<ApproveMethodsProps>;
  /** The PIN check names any member of staff, a cashier too. */
  mayApprove: (role: string) => boolean;
  /** The owner removes the dialog; a second question needs a new one. */
  onOk: (approver: string, reason?: string) => void;
  onCancel: () => void;
}

export function ManagerApproval(props: ManagerApprovalProps) {
  const [reason, setReason] = createSignal("");
  const gate = () => (props.reasons && !isValidReason(reason()) ? translate("Pick a reason first") : null);
  const entry = createPinEntry({ length: pinLength, check, onAccept: approve, gate });
  let settled = false;
  onCleanup(() => {
    settled = true;
  });

  async function check(pin: string): Promise<string | null> {
    const person = await checkApproverPin(pin);
    if (!person) return null;
    if (!props.mayApprove(person.role)) throw new Error(translate("That PIN cannot approve this"));
    return person.name;
  }

  function approve(approver: string): void {
    if (settled) return;
    // The reason can be taken back while the PIN is being checked.
    entry.setError(gate() ?? undefined);
    if (entry.error()) return;
    settled = true;
    props.onOk(approver, props.reasons && reason().trim());
  }

  function cancel(): void {
    settled = true;
    props.onCancel();
  }

  return (
    <Sheet
      title={translate("Manager approval")}
      class={`approval-sheet ${props.reasons ? "approval-with-reasons" : ""}`}
      onClose={cancel}
    >
      <div class="approval stack">
        <div class="stack">
          <ScrollArea class="approval-reason">
            <p data-remote-mask={props.masked || undefined}>{props.reason}</p>
          </ScrollArea>
          <Dynamic component={props.methods} onApprove={approve} onError={entry.setError} gate={gate} />
          <Show when={props.reasons}>
            {(reasons) => <ReasonPicker reasons={reasons()} value={reason()} onChange={setReason} />}
          </Show>
        </div>
        <PinKeys entry={entry} />
      </div>
    </Sheet>
  );
}
