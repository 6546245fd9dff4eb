// The agent prints the flash of a day that it has closed. The close counts also when the printer fails.
import { type AgentPrinter, failureText, printTable } from "#core";
import type { Premises } from "../premises.ts";
import type { StandInAgent } from "../store-agent.ts";

export function printFlashAtClose(agent: StandInAgent, printer: AgentPrinter, { say }: Premises): void {
  const { printFlash } = printTable(agent.model, printer).handlers;
  agent.plug({
    handlers: {
      async closeDay(args) {
        const business_day = agent.store.state().business_day;
        const result = await agent.run("closeDay", args, "screen");
        try {
          await printFlash?.({ business_day });
        } catch (failure) {
          say(`The flash was not printed: ${failureText(failure)}`);
        }
        return result;
      },
    },
  });
}
