// Waits until this browser is registered, then gives the link to the web till's own agent.
import { type AgentLink, type AgentPrinter, mayApprove, minuteMs, type StaffMember } from "#core";
import { followClockOf } from "#frame/agent/agent-clock.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { pause } from "#native/pause.ts";
import { openBrowserAgent } from "./agent/browser-agent.ts";
import { database, erase, webTillClient } from "./client/web-till-client.ts";
import { printLines, printOrderReceipt } from "./printing/print.ts";
import { getPrinter, hasPrinter } from "./printing/printer-setting.ts";

function printerOf(storeName: string): AgentPrinter {
  return {
    networked: hasPrinter,
    storeName: () => storeName,
    receipt: async (order, { bill, rewardsLines }) =>
      (await printOrderReceipt(order, requireCatalog(), storeName, bill, rewardsLines)).printer,
    lines: async (lines, title) => (await printLines(lines, title)).printer,
  };
}

/** A line on which head office answers late tells an hour all the same. */
const clockPace = { everyMs: minuteMs, patienceMs: 10_000 };
const clockWaitMs = 3000;

const isApprover = ({ role }: StaffMember) => mayApprove(agentStore.catalog?.hq?.till_roles, role);

export async function openWebTillLink(): Promise<AgentLink> {
  const followed = Promise.race([followClockOf(location.origin, clockPace), pause(clockWaitMs)]);
  const first = await webTillClient.whenRegistered;
  // Nothing is to be recorded before: the trading day and people's hours go by head office's clock, not this device's.
  await followed;
  const link = await openBrowserAgent({
    registration: () => webTillClient.registration() ?? first,
    database,
    signedIn: webTillClient.staff,
    matchPin: (pin, role, approver) =>
      webTillClient.checkPin(pin, role, approver ? { clearsCount: isApprover } : {}),
    printer: printerOf(first.store.name),
    erase,
  });
  // The printer is read only now: the tab that this one has waited for may have changed it.
  getPrinter().catch((failure) => console.warn("The printer's address could not be read", failure));
  return link;
}
