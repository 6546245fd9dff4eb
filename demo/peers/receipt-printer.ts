// A receipt printer whose paper is the terminal that the demo runs in.
import type { AgentPrinter, DerivedOrder } from "#core";
import { eposReceipt } from "../../apps/pos/src/webtill/printing/epos-document.ts";
import { receiptOf } from "../../apps/pos/src/webtill/printing/receipt.ts";
import type { Premises } from "../premises.ts";
import { paperOf, paperWidth } from "./epos-paper.ts";

const name = "Counter";

export class ReceiptPrinter implements AgentPrinter {
  /** Every slip, as its text. */
  readonly printed: string[] = [];
  /**
   * Can be switched off from outside. `lines` then refuses to print, and the till's status reports
   * the fault.
   */
  hasPaper = true;

  constructor(private readonly premises: Premises) {}

  networked(): boolean {
    return true;
  }

  /** The same slip as a web till prints. */
  receipt(order: DerivedOrder, { bill, rewardsLines }: Parameters<AgentPrinter["receipt"]>[1]): string {
    const { store, now } = this.premises;
    // The brand stands in where the catalogue has no store name from head office.
    const storeName = store.catalog.hq?.store_name ?? store.catalog.brand;
    const receipt = receiptOf(order, store.catalog, { storeName, at: now(), bill, extraLines: rewardsLines });
    // The order becomes a receipt, then the document a web till would send, then plain lines. A
    // document that `paperOf` cannot turn into lines is an error, not an empty slip.
    const lines = paperOf(eposReceipt(receipt));
    if (!lines) throw new Error(`The printer ${name} cannot read the receipt`);
    return this.lines(lines);
  }

  lines(lines: string[]): string {
    // Checked first, so a slip that was refused does not appear in `printed`.
    if (!this.hasPaper) throw new Error(`The printer ${name} has no paper`);
    this.printed.push(lines.join("\n"));
    // Two wider than the paper, for the space on either side of the text: at a width of 40 the
    // edge is 42 long. `padEnd` fills short lines to keep the right border straight.
    const edge = "─".repeat(paperWidth + 2);
    this.premises.say(
      [`┌${edge}┐`, ...lines.map((line) => `│ ${line.padEnd(paperWidth)} │`), `└${edge}┘`].join("\n"),
    );
    return name;
  }
}
