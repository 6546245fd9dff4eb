// What guests do from their phones at the table: call a waiter, look at the bill, and pay it.
import { minuteMs } from "../../formats/days.ts";
import type { TableCall } from "../../protocol/agent-status.ts";
import { TableBillWatcher } from "../../sales/tables/table-bill.ts";
import { payTableBill, type TablePayment, type TablePayOutcome } from "../../sales/tables/table-payment.ts";
import { nonEmpty } from "../../values/collections.ts";
import { failureText } from "../../values/failures.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import { cutText } from "../../values/text.ts";
import type { AgentTable } from "../agent-table.ts";
import { type HeadOffice, tryHeadOffice } from "../head-office.ts";
import { heldOrder } from "../named-order.ts";
import { isTill, later, type PageAgent } from "../page-agent.ts";
import type { AgentPrinter } from "./printing.ts";
import type { VoucherTable } from "./vouchers.ts";

/**
 * Counted from a call's own `at`: status() keeps a call exactly this old and drops it a
 * millisecond later.
 */
const callLifeMs = 30 * minuteMs;
const longestCallText = 300;
const billWatchEveryMs = 1500;

interface GuestTable extends AgentTable {
  called(call: TableCall): void;
  /** Sends head office the table's bill, and again whenever it changes within `watchMs`. */
  billAsked(table: string, watchMs?: number): void;
  /** Records the payment and reports to head office what became of it. What is refused is paid back there. */
  paid(payment: TablePayment): Promise<void>;
}

export function guestTable(
  agent: PageAgent,
  headOffice: HeadOffice,
  vouchers: VoucherTable,
  printer: AgentPrinter,
): GuestTable {
  // Held in memory only and replaced by a new array at each change, never altered in place.
  let calls: TableCall[] = [];
  // Ids of payments being applied right now. An id leaves as soon as its payment is dealt with, so
  // a later repeat runs again and is reported again.
  const applying = new Set<string>();
  const bills = new TableBillWatcher(() => agent.now());
  const state = () => agent.projector.state();

  function watchBills(): void {
    // Each round arms the next one only while a table is still being followed, so the loop ends by
    // itself and billAsked has to start it anew.
    later(agent, billWatchEveryMs, () => {
      for (const change of bills.changed(state())) void tryHeadOffice(headOffice, "tablepay.bill", change);
      if (bills.size > 0) watchBills();
    });
  }

  async function printReceipt(orderId: string): Promise<void> {
    const order = heldOrder(agent, orderId);
    if (order && printer.networked()) await printer.receipt(order, {});
  }

  async function applyPayment(payment: TablePayment): Promise<void> {
    // Stays false when the command was refused or recorded no events, so a payment reported again
    // does not print a second receipt.
    let recorded = false;
    const report = await payTableBill(state, payment, (args) =>
      vouchers.runPaying({ name: "applyTablePayment", args, staff: args.staff, origin: "agent" }).then(
        ({ events }): TablePayOutcome => {
          recorded = events.length > 0;
          return { ok: true };
        },
        (failure) => ({ ok: false, error: failureText(failure) }),
      ),
    );
    // The guest's phone waits for the report, and a waiter can print the receipt again.
    if (recorded && report.ok) void Promise.allSettled([printReceipt(report.order_id)]);
    await tryHeadOffice(headOffice, "tablepay.applied", report);
  }

  return {
    handlers: {
      dismissCall({ id }) {
        calls = calls.filter((call) => call.id !== id);
        agent.statusChanged?.();
      },
    },

    status() {
      calls = calls.filter(({ at }) => at >= agent.now() - callLifeMs);
      return { calls: nonEmpty(calls) };
    },

    called({ id, table, call, at, text }) {
      // The same call may be delivered more than once: the first one held wins, and its time is
      // not renewed.
      if (calls.some((held) => held.id === id)) return;
      const words = typeof text === "string" ? cutText(text, longestCallText) : undefined;
      calls = [...calls, omitAbsent({ id, table, call, at, text: words })];
      agent.statusChanged?.();
    },

    billAsked(table, watchMs) {
      if (!isTill(agent) || !table) return;
      // Tested before bills.ask, which can make the size non-zero: asked afterwards, the loop
      // would not be started. While other tables are followed their loop serves this one too, and
      // a second would double the checks.
      if (bills.size === 0) watchBills();
      // Zero, NaN and anything that is not a number reach the watcher as undefined, as if no
      // length had been given.
      const bill = bills.ask(state(), table, (isFiniteNumber(watchMs) && watchMs) || undefined);
      void tryHeadOffice(headOffice, "tablepay.bill", { table, bill });
    },

    async paid(payment) {
      // Two reports of one payment can arrive together. The second is dropped here without an
      // answer of its own, since the first is about to send one.
      if (!isTill(agent) || applying.has(payment.id)) return;
      applying.add(payment.id);
      // The id is freed after a failure too, else that payment could not be tried again until a
      // restart.
      await applyPayment(payment).finally(() => applying.delete(payment.id));
    },
  };
}
