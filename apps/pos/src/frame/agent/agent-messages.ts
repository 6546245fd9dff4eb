// What each message of the agent link does to this page. Kinds that it does not know do nothing.
import { batch } from "solid-js";
import { type AgentMessage, type HelloMessage, omitAbsent, type PairingState } from "#core";
import { answerCommand } from "./agent-command.ts";
import { headOfficeHandlers } from "./head-office-messages.ts";
import { keepUnchanged } from "./keep-unchanged.ts";
import { agentUrl, currentAgentLink, setPairingState, setUpdateCount } from "./link-state.ts";
import { agentMirror, introduceAgent } from "./mirrors.ts";
import { confirmScreenToken, keepScreenToken } from "./screen-home.ts";

export function handleAgentMessage(message: AgentMessage): void {
  switch (message.t) {
    case "hello":
      updateMirror(() => takeWholePicture(message));
      break;
    case "catalog":
      updateMirror(() => introduceAgent(message));
      break;
    case "state":
      updateMirror(() => agentMirror.replaceState(message.state));
      break;
    case "patch":
      // The next link's `hello` brings the whole state.
      updateMirror(() => agentMirror.applyPatch(message) || currentAgentLink()?.close());
      break;
    case "status":
      updateMirror(() => agentMirror.replaceStatus(message.status));
      break;
    case "pairing":
      showPairing(message);
      break;
    case "paired":
      keepScreenToken(agentUrl() ?? "", message.token);
      setPairingState(null);
      break;
    case "remote":
      headOfficeHandlers.remote?.(message);
      break;
    case "restart":
      headOfficeHandlers.restart?.(message);
      break;
    case "ack":
      answerCommand(message);
      break;
  }
}

/** No error may escape the batch: whatever reads the signals that it wrote would never update again. */
function updateMirror(write: () => unknown): void {
  batch(() => {
    try {
      write();
    } catch (error) {
      console.error("A message of the agent could not be applied", error);
    }
    setUpdateCount((count) => count + 1);
  });
}

/** A device that has yet to join a store has no state, and may have no status. */
function takeWholePicture(hello: HelloMessage): void {
  setPairingState(null);
  confirmScreenToken(agentUrl() ?? "", hello.device);
  introduceAgent({ ...hello, store: hello.status?.store });
  agentMirror.replaceStatus(hello.status ?? null);
  if (hello.state) agentMirror.replaceState(hello.state, hello.rev ?? 0);
  else agentMirror.forgetState();
}

function showPairing({ state, device, code, name, error }: PairingState): void {
  setPairingState((before) => keepUnchanged(before, omitAbsent({ state, device, code, name, error })));
}
