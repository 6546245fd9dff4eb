// Receipts, bills and the day-end flash, on whatever printer the agent has.
import { flashReportLines } from "../../day-end/flash-report.ts";
import { regionFromConfig } from "../../formats/region.ts";
import { translate } from "../../i18n/translate.ts";
import type { DerivedOrder } from "../../orders/derived-order.ts";
import type { PrintResult } from "../../protocol/commands/command.ts";
import { BoundedMap } from "../../values/bounded-map.ts";
import { entryOf } from "../../values/collections.ts";
import type { AgentTable } from "../agent-table.ts";
import { namedOrder } from "../named-order.ts";
import type { PageAgent } from "../page-agent.ts";
import { runCommand } from "../run-command.ts";
import { askedFlash } from "./day-end.ts";
import type { RewardsTable } from "./rewards.ts";

/** Printing gives the name of the printer that took it, or fails with the printer's words. */
export interface AgentPrinter {
  /** False where printing opens a dialog, which only a person's own press may do. */
  networked(): boolean;
  /** What heads the flash. The catalogue's name of the store when absent. */
  storeName?(): string;
  receipt(order: DerivedOrder, form: { bill?: true; rewardsLines?: string[] }): string | Promise<string>;
  lines(lines: string[], title: string): string | Promise<string>;
}

const receiptsKept = 200;

export function printTable(agent: PageAgent, printer: AgentPrinter, rewards?: RewardsTable): AgentTable {
  /** By order: the receipt of its closing, which a screen asks for again when the answer was lost. */
  const closings = new BoundedMap<string, Promise<PrintResult>>(receiptsKept);

  async function printReceipt(order: DerivedOrder): Promise<PrintResult> {
    return { printer: await printer.receipt(order, { rewardsLines: rewards?.receiptLines(order) }) };
  }

  return {
    handlers: {
      async printReceipt(args) {
        const order = namedOrder(agent, args);
        if (!printer.networked() && args.manual !== true) return { printer: "none" };
        if (args.once !== true) return printReceipt(order);
        const printing = entryOf(closings, order.id, () => printReceipt(order));
        // What the printer refused can be tried again.
        return printing.catch((failure) => {
          closings.delete(order.id);
          throw failure;
        });
      },
      async printBill(args) {
        const result = await runCommand(agent, { name: "printBill", args });
        await printer.receipt(namedOrder(agent, args), { bill: true });
        return result;
      },
      async printFlash(args) {
        const { catalog } = agent;
        const flash = askedFlash(agent, args);
        const storeName = printer.storeName?.() ?? catalog.hq?.store_name ?? catalog.brand;
        const lines = flashReportLines(flash, storeName, regionFromConfig(catalog));
        const title = translate("Day-end flash {business_day}", { business_day: flash.business_day });
        return { printer: await printer.lines(lines, title) };
      },
    },
  };
}
