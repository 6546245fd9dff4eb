// Tells the rest of the app who is signed in here, and how a manager's PIN is checked.
import { setPinCheck } from "#ui/pin-check.ts";
import { askAgentForApprover, setTrainingOperator, setWebTillRole } from "../../staff/index.ts";
import { defaultPinLength } from "../client/registration.ts";
import { webTillClient } from "../client/web-till-client.ts";
import { setStaffSource } from "../staff-names.ts";

export function joinApp(): void {
  const { registration, staff, signOut } = webTillClient;
  setPinCheck(askAgentForApprover, () => registration()?.pin_len ?? defaultPinLength);
  setWebTillRole(() => staff()?.role);
  setTrainingOperator(() => staff() ?? null, signOut);
  setStaffSource(webTillClient);
}
