// A till that becomes a screen stops its agent, and with it the only way of its unsent sales to anywhere else.
import { type AgentPlugin, agentStatus } from "#native/plugins.ts";
import { actions, button, element, heading } from "./elements.ts";
import { openLayer } from "./layer.ts";

/** Asks first while there is something to lose. An agent that does not run cannot be asked, nor send any more. */
export async function mayStopBeingTill(agent: AgentPlugin | undefined): Promise<boolean> {
  const status = await agentStatus(agent);
  const unsent = (status?.till && status.status?.outbox) || 0;
  return unsent === 0 || askToLeave(unsent);
}

function askToLeave(unsent: number): Promise<boolean> {
  const changes = unsent === 1 ? "1 change" : `${unsent} changes`;
  return new Promise((resolve) => {
    const answer = (leave: boolean) => () => {
      layer.close();
      resolve(leave);
    };
    const layer = openLayer(
      { label: "Sales not sent yet", classes: "shell-scrim", onEscape: answer(false) },
      element(
        "div",
        "shell-sheet",
        heading("Sales not sent yet"),
        element(
          "div",
          "stack shell-body",
          element(
            "p",
            "",
            `This till has ${changes} that head office does not have yet. They are sent only while this device is a till. Connect it to the internet and wait until it says "All saved".`,
          ),
        ),
        actions(
          button("Stop being a till", answer(true), "btn-danger"),
          button("Keep it a till", answer(false), "btn-primary"),
        ),
      ),
    );
  });
}
