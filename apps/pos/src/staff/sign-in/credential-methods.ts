// The ways to say who you are without a PIN: the agent's fingerprint and face readers, and the kinds that
// are reserved. Readers are the real agent's, also while practising.
import { type IdentifyAnswer, omitAbsent, translate } from "#core";
import { agentCommandDirect, rememberApproval } from "#frame/agent/agent-command.ts";
import { realAgent } from "#frame/agent/agent-store.ts";
import {
  registerSignInMethod,
  type SignInMethod,
  type SignInOutcome,
  waitBeforeAskingAgain,
} from "./sign-in-methods.ts";

/**
 * The limit for one identify command. A command that fails rejects through signIn or approve, and
 * the listening loop reports it, waits and asks again.
 */
const identifyTimeoutMs = 35_000;

/**
 * Turns a refusal into an outcome the loop can act on. Without a why it gives null, which ends the
 * listening. Its type holds no person, so it fits both signIn and approve.
 */
function identifyOutcome(answer: IdentifyAnswer | null): SignInOutcome<never> {
  return answer?.why ? omitAbsent({ why: answer.why, message: answer.message }) : null;
}

/** An empty answer is a reader that has waited in vain. An idle till must go on listening all the same. */
async function outcomeWithoutPerson(answer: IdentifyAnswer | null): Promise<SignInOutcome<never>> {
  // A who can arrive here only from approve, when it brought no approval. Such an answer is no
  // vain wait, so it skips the pause.
  if (answer?.who || answer?.why) return identifyOutcome(answer);
  await waitBeforeAskingAgain();
  return { why: "gave_up" };
}

/**
 * The id names the agent's commands and statusField the entry in its status, and for the finger
 * these differ: "finger" sends fingerIdentify and fingerCancel but reads status.fingerprint.
 */
function readerMethod(
  id: "finger" | "face",
  statusField: "fingerprint" | "face",
  looks: Pick<SignInMethod, "label" | "hint" | "icon">,
): SignInMethod {
  const identify = (args: { approver?: true }): Promise<IdentifyAnswer | null> =>
    agentCommandDirect(`${id}Identify`, args, identifyTimeoutMs);
  // Looked up at each call, so ready and enrolled follow the agent's latest status. A missing
  // status counts as nobody enrolled.
  const status = () => realAgent.status?.[statusField];
  const enrolled = () => status()?.count ?? 0;
  return {
    id,
    ...looks,
    // A reader that is present with a count of 0 is not ready: it could recognise nobody.
    ready: () => Boolean(status()?.reader?.present) && enrolled() > 0,
    enrolled,
    async signIn() {
      const answer = await identify({});
      // The empty role is only a default. The spread comes after it, so a role in the answer wins.
      return answer?.who ? { ok: { role: "", ...answer.who } } : outcomeWithoutPerson(answer);
    },
    async approve() {
      const answer = await identify({ approver: true });
      // For an approval, being recognised is not enough: the answer must also carry an approval.
      if (!answer?.who?.approval) return outcomeWithoutPerson(answer);
      // The outcome below holds the name alone, so the approval has to be handed on here, before
      // the caller hears of the person.
      rememberApproval(answer.who.name, answer.who.approval);
      return { ok: { name: answer.who.name } };
    },
    // A reader that does not hear of it gives up by itself.
    cancel: () => void agentCommandDirect(`${id}Cancel`, {}).catch(() => undefined),
  };
}

const readerMethods = [
  readerMethod("finger", "fingerprint", {
    label: () => translate("Fingerprint"),
    hint: () => translate("Or put your finger on the reader"),
    icon: "M4.5 8.5a8.2 8.2 0 0 1 15 0M4 15.5c.4-1 .6-2.1.6-3.3M7.3 19c.6-2 .9-4.2.9-7a3.8 3.8 0 0 1 7.6 0c0 3.4-.3 6.2-1.1 8.8M12 12c0 3.4-.4 6.2-1.3 9M19.4 12c0 2.2-.1 4-.5 5.8",
  }),
  readerMethod("face", "face", {
    label: () => translate("Face"),
    hint: () => translate("Or look at the camera"),
    icon: "M3.5 8V5.5a2 2 0 0 1 2-2H8M16 3.5h2.5a2 2 0 0 1 2 2V8M20.5 16v2.5a2 2 0 0 1-2 2H16M8 20.5H5.5a2 2 0 0 1-2-2V16M9 9.5v1M15 9.5v1M8.8 14.8a4.2 4.2 0 0 0 6.4 0",
  }),
];

/**
 * These have neither signIn nor approve and are never ready, so no pad lists them. A method
 * registered later under the same id takes over its place in the order.
 */
const credentialPlaceholders: SignInMethod[] = [
  {
    id: "rfid",
    label: () => translate("Card|staff card"),
    hint: () => translate("Or tap your card on the reader"),
  },
  { id: "magstripe", label: () => translate("Swipe card"), hint: () => translate("Or swipe your card") },
  {
    id: "qr",
    label: () => translate("QR code"),
    hint: () => translate("Or show your QR code to the camera"),
  },
  { id: "fido2", label: () => translate("Passkey"), hint: () => translate("Or use your passkey") },
  {
    id: "terminal",
    label: () => translate("Access terminal"),
    hint: () => translate("Or use the access terminal"),
  },
].map((method) => ({ ...method, ready: () => false }));

let registered = false;

/**
 * The order of registration is the order in which the ready readers are listed: finger before
 * face. The flag makes a second call do nothing, so it cannot put these back over a method
 * registered since under the same id.
 */
export function registerCredentialMethods(): void {
  if (registered) return;
  registered = true;
  for (const method of [...readerMethods, ...credentialPlaceholders]) registerSignInMethod(method);
}
