// Waits until this browser is registered, then gives the link to the web till's own agent.
import { createEffect, createRoot } from "solid-js";
import {
  type AgentLink,
  type AgentPrinter,
  type Catalog,
  mayApprove,
  minuteMs,
  type ScreenMessage,
  type StaffMember,
  setLocalZone,
} from "#core";
import { clockSettled, followClockOf } from "#frame/agent/agent-clock.ts";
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

/** The day and people's hours are the store's also on a computer that is set to another time zone. */
const keepZoneOf = ({ hq }: Catalog) => setLocalZone(hq?.timezone);
createRoot(() => createEffect(() => agentStore.catalog && keepZoneOf(agentStore.catalog)));

const isApprover = ({ role }: StaffMember) => mayApprove(agentStore.catalog?.hq?.till_roles, role);

function sendOnceClockIsRight(link: AgentLink): void {
  const { send } = link;
  let turn = Promise.resolve();
  link.send = (message) => {
    // The screen may go on changing a record that it has sent.
    const copy: ScreenMessage = JSON.parse(JSON.stringify(message));
    turn = turn.then(clockSettled);
    void turn.then(() => send(copy));
  };
}

export async function openWebTillLink(): Promise<AgentLink> {
  const followed = Promise.race([followClockOf(location.origin, clockPace), pause(clockWaitMs)]);
  const first = await webTillClient.whenRegistered;
  // Before the screen hears of the day: it would ask to close it.
  keepZoneOf(first.catalog);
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
  sendOnceClockIsRight(link);
  // The printer is read only now: the tab that this one has waited for may have changed it.
  getPrinter().catch((failure) => console.warn("The printer's address could not be read", failure));
  return link;
}
