// Head office may put a till's suggestions in a better order, if it is quick about it.
import type { AgentTable } from "../agent-table.ts";
import { type HeadOffice, tryHeadOffice } from "../head-office.ts";
import type { PageAgent } from "../page-agent.ts";
import { requireUnwiped } from "../record-drafts.ts";

export function upsellTable(agent: PageAgent, headOffice: HeadOffice): AgentTable {
  return {
    handlers: {
      async upsellRank({ skus, trigger, candidates }) {
        requireUnwiped(agent);
        if (!agent.catalog.hq?.upsell?.ai) return { order: null };
        const order = (await tryHeadOffice(headOffice, "upsell.rank", { skus, trigger, candidates }))?.order;
        return { order: Array.isArray(order) ? order.filter((key) => typeof key === "string") : null };
      },
    },
  };
}
