// A kitchen screen has no sign-in, and its cooks must still be able to record the batches it asks them for.
import { runCommand } from "#core";
import type { StandInAgent } from "../store-agent.ts";

export function takeKitchenBatches(agent: StandInAgent): void {
  agent.plug({
    handlers: {
      makeBatch: (args, screen) =>
        runCommand(agent.model, { name: "makeBatch", args, unattended: screen.auth.kind === "kds" }),
    },
  });
}
