// Guests with their phones at a table: they call a waiter, or look at the bill and pay it.
import { formatMoney, type HeadOfficeRequests, type TablePayReport, ulid } from "#core";
import type { Premises } from "../premises.ts";
import type { Tell } from "./messages.ts";

const tipShare = 0.1;

export class Guests {
  private readonly aboutToPay = new Set<string>();

  constructor(
    private readonly premises: Premises,
    private readonly tell: Tell,
  ) {}

  call(table: string, call: "waiter" | "bill"): void {
    const at = this.premises.now();
    this.tell({ kind: "TABLE_CALL", id: ulid(at), table, call, at });
  }

  /** They pay all that is due, with a tip, once the store has sent them the bill. */
  pay(table: string): void {
    this.aboutToPay.add(table);
    this.tell({ kind: "TABLE_BILL_ASK", table });
  }

  billed({ table, bill }: HeadOfficeRequests["tablepay.bill"]): object {
    if (!this.aboutToPay.delete(table)) return {};
    if (bill?.due) {
      const { order_id, due: amount } = bill;
      const id = ulid(this.premises.now());
      const tip = Math.round(amount * tipShare);
      this.tell({ kind: "TABLE_PAY", pay: { id, order_id, table, amount, tip, last4: "4242" } });
    } else this.premises.say(`Guest: table ${table} has nothing to pay.`);
    return {};
  }

  applied(report: TablePayReport): object {
    this.premises.say(report.ok ? `Guest: paid ${formatMoney(report.applied)}.` : `Guest: ${report.error}.`);
    return {};
  }
}
