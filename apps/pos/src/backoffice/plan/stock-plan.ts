// Head office's forecast of the day: fetching it, and its figures in words.
import { countText, dotted, midSentence, type StockPlan, sumBy, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { type Answer, createAnswer } from "#ui/answer.tsx";

/** A store without a plan, or an agent that cannot give one, leaves it empty. */
export function loadPlan(): Answer<StockPlan | null> {
  return createAnswer(() => agentCommand("plan"));
}

export function planSummary(plan: StockPlan | null | undefined): string {
  if (!plan) return "";
  const toMake = plan.prep.filter(({ batches }) => batches > 0).length;
  const toOrder = sumBy(plan.orders, ({ lines }) => lines.length);
  const summary = dotted(toMake > 0 && `${toMake} to make`, toOrder > 0 && `${toOrder} to order`);
  return summary || translate("Nothing to make or order");
}

export function batchCountText(batches: number): string {
  return countText(batches, "batch", "batches");
}

/** "Lunch (11:00–15:00)" without its remark. */
export function partName({ label }: StockPlan["parts"][number]): string {
  return label.split(" (")[0] ?? label;
}

/** "1 batch before lunch, 2 batches before dinner" */
export function deadlinesText({ parts }: StockPlan, { by }: StockPlan["prep"][number]): string {
  const deadlines = by.map(({ part: id, batches }) => {
    const part = parts.find((each) => each.id === id);
    const name = part ? midSentence(partName(part)) : id;
    return translate("{batches} before {x}", { batches: batchCountText(batches), x: name });
  });
  return deadlines.join(", ");
}
