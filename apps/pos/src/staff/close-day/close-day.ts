// Closing the trading day. It is no part of the sheet: a closed day takes the selling screen away with every
// sheet on it, and the closed day's flash arrives after that.
import { createSignal } from "solid-js";
import { type DayFlash, inventorySettings, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore, currentBusinessDay, practising, requireCatalog } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { run } from "#frame/commands/run.ts";
import { reconnectMs, runUntilShown } from "#frame/commands/run-until-shown.ts";
import { isWebTill } from "#frame/page/page.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";

/** The agent adds up the whole day, on what may be a slow tablet. */
export const dayEndTimeoutMs = 30_000;

const [closingDay, setClosingDay] = createSignal(false);
/** Of the last real day that this page closed. */
const [lastClosedFlash, setLastClosedFlash] = createSignal<DayFlash | null>(null);

export { closingDay, lastClosedFlash };

/** Whether somebody has yet to count an open drawer without knowing what should be in it. */
export function blindCountAhead(): boolean {
  return Boolean(agentStore.state?.cash?.open.length) && inventorySettings(requireCatalog()).cash.blind_count;
}

/** The close counts without its flash, but an earlier day's card must not stand in for it. */
async function keepFlash(business_day: string): Promise<void> {
  setLastClosedFlash(null);
  await until(() => linkStatus() === "open", reconnectMs);
  setLastClosedFlash(await agentCommand("dayFlash", { business_day }, dayEndTimeoutMs).catch(() => null));
}

/** False once a failure has been shown, or the manager's question was cancelled. */
export async function closeDay(day: string, approver?: string): Promise<boolean> {
  // A manager may take so long that another till has closed it.
  if (closingDay() || currentBusinessDay() !== day) return false;
  const inPractice = practising();
  setClosingDay(true);
  const isClosed = () => currentBusinessDay() !== day;
  const sent = { approved_by: approver };
  const closed = await runUntilShown("closeDay", sent, isClosed, { timeoutMs: dayEndTimeoutMs });
  setClosingDay(false);
  if (!closed) return false;
  toast(translate("Trading day {d} closed", { d: day }));
  if (inPractice) return true;
  await keepFlash(day);
  // A store agent prints the flash by itself at the close; the web till's prints only when it is asked.
  if (isWebTill) void run("printFlash", { business_day: day });
  return true;
}
