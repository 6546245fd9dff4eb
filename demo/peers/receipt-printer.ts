// A receipt printer whose paper is the terminal that the demo runs in.
import {
  type AgentPrinter,
  type DerivedOrder,
  formatMoney,
  formatVoucherCode,
  lineValue,
  liveLines,
  type PrinterStatus,
  sumBy,
} from "#core";
import type { Premises } from "../premises.ts";

const name = "Counter";
const width = 42;
const rule = "-".repeat(width);

const centred = (text: string) => text.padStart(Math.floor((width + text.length) / 2));

/** Nothing for an amount of 0. */
function row(label: string, cents = 0): string[] {
  const amount = formatMoney(cents);
  const room = width - amount.length - 1;
  return cents === 0 ? [] : [`${label.slice(0, room).padEnd(room)} ${amount}`];
}

function totals(order: DerivedOrder): string[] {
  return [
    ...row("Discounts", -order.discount_total),
    ...row("Service charge", order.service_charge?.amount),
    ...row("Total", order.total),
    ...order.payments.flatMap(({ method, amount, tip }) => [
      ...row(`Paid ${method}`, amount),
      ...row("Tip", tip),
    ]),
    ...row("Refunded", -order.refunded),
    ...row(
      "Change",
      sumBy(order.payments, ({ change = 0 }) => change),
    ),
    ...(order.vouchers ?? []).flatMap(({ code, amount }) =>
      row(`Gift voucher ${formatVoucherCode(code)}`, amount),
    ),
  ];
}

export class ReceiptPrinter implements AgentPrinter {
  /** Every slip, as its text. */
  readonly printed: string[] = [];
  hasPaper = true;

  constructor(private readonly premises: Premises) {}

  status(): PrinterStatus {
    return { id: name, receipt: true, online: this.hasPaper, error: this.hasPaper ? undefined : "no paper" };
  }

  networked(): boolean {
    return true;
  }

  receipt(order: DerivedOrder, { bill, rewardsLines = [] }: Parameters<AgentPrinter["receipt"]>[1]): string {
    const { hq, brand } = this.premises.store.catalog;
    const { address = "", header = [], footer = [] } = hq?.receipt ?? {};
    const head = [
      hq?.store_name ?? brand,
      address,
      ...header,
      `${bill ? "BILL · " : ""}Order #${order.number}`,
    ];
    return this.lines([
      ...head.map(centred),
      rule,
      ...liveLines(order).flatMap((line) => row(`${line.qty} x ${line.item.name}`, lineValue(line))),
      rule,
      ...totals(order),
      ...rewardsLines,
      "",
      ...footer.map(centred),
    ]);
  }

  lines(lines: string[]): string {
    if (!this.hasPaper) throw new Error(`The printer ${name} has no paper`);
    this.printed.push(lines.join("\n"));
    const edge = "─".repeat(width + 2);
    this.premises.say(
      [`┌${edge}┐`, ...lines.map((line) => `│ ${line.padEnd(width)} │`), `└${edge}┘`].join("\n"),
    );
    return name;
  }
}
