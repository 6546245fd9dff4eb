// What each message of the agent link does to this page. Kinds that it does not know do nothing.
import { batch } from "solid-js";
import { type AgentMessage, type HelloMessage, omitAbsent, type PairingState } from "#core";
import { answerCommand } from "./agent-command.ts";
import { headOfficeHandlers } from "./head-office-messages.ts";
import { keepUnchanged } from "./keep-unchanged.ts";
import { currentAgentLink, setPairingState } from "./link-state.ts";
import { agentMirror, introduceAgent } from "./mirrors.ts";
import { keepScreenToken } from "./screen-identity.ts";

export function handleAgentMessage(message: AgentMessage): void {
  switch (message.t) {
    case "hello":
      takeWholePicture(message);
      break;
    case "state":
      agentMirror.replaceState(message.state);
      break;
    case "patch":
      // The next link's `hello` brings the whole state.
      if (!agentMirror.applyPatch(message)) currentAgentLink()?.close();
      break;
    case "status":
      agentMirror.replaceStatus(message.status);
      break;
    case "pairing":
      if (message.forget) keepScreenToken(null);
      showPairing(message);
      break;
    case "paired":
      keepScreenToken(message.token);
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

function takeWholePicture(hello: HelloMessage): void {
  batch(() => {
    setPairingState(null);
    introduceAgent(hello);
    agentMirror.replaceStatus(hello.status);
    agentMirror.replaceState(hello.state, hello.rev ?? 0);
  });
}

function showPairing({ state, device, code, name, error }: PairingState): void {
  setPairingState((before) => keepUnchanged(before, omitAbsent({ state, device, code, name, error })));
}
