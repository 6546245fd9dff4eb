// What a till installs before its first screen: managers' PINs are checked by the agent, which answers
// with the token that the approved command must carry. The web till installs a check of its own.
import { isRecord } from "#core";
import { agentCommand, rememberApproval } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { checkDefaultManagerPin, setPinCheck } from "#ui/pin-check.ts";
import { staffConfigured } from "./operator.ts";

async function askAgentForApprover(pin: string): Promise<string | null> {
  if (!staffConfigured()) return checkDefaultManagerPin(pin);
  const answer = await agentCommand("checkPin", { pin, approver: true });
  if (!isRecord(answer) || typeof answer.name !== "string") return null;
  rememberApproval(answer.name, typeof answer.approval === "string" ? answer.approval : null);
  return answer.name;
}

export function startOperatorSession(): void {
  if (isWebTill) return;
  setPinCheck(askAgentForApprover, () => agentStore.status?.staff?.pin_len ?? 4);
}
