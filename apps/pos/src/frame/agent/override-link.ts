// Lets an agent inside the page, the training sandbox, take the real one's place for commands, state and
// status. The agent link stays open behind it.
import { untrack } from "solid-js";
import type { AgentLink } from "#core";
import { answerCommand } from "./agent-command.ts";
import { createMirror } from "./mirror.ts";
import { override, setOverride } from "./mirrors.ts";

export function setOverrideLink(link: AgentLink | null): void {
  const installed = () => untrack(override)?.link ?? null;
  if (link === installed()) return;
  installed()?.close();
  if (!link) {
    setOverride(undefined);
    return;
  }
  const mirror = createMirror();
  link.onmessage = (message) => {
    if (link !== installed()) return;
    if (message.t === "state") mirror.replaceState(message.state);
    else if (message.t === "status") mirror.replaceStatus(message.status);
    else if (message.t === "ack") answerCommand(message);
  };
  setOverride({ link, mirror });
  link.send({ t: "snapshot" });
}
