// Head office, as an agent's tables ask it. The web till speaks to it over a socket; the demo's agent calls its
// stand-in directly.
import type { CustomerService } from "../customers/customer-copy.ts";
import type { AddressSuggestion } from "../protocol/commands/index.ts";
import type { TableBill } from "../sales/tables/table-bill.ts";
import type { TablePayReport } from "../sales/tables/table-payment.ts";
import { failureText } from "../values/failures.ts";
import { isRecord, omitAbsent, type UnknownRecord } from "../values/records.ts";

/** The arguments of each request. */
export interface HeadOfficeRequests {
  "rewards.lookup": { phone: string };
  "voucher.check": { code: string; subtotal?: number };
  "voucher.redeem": {
    code: string;
    redemption_id: string;
    order_id: string;
    amount: number;
    subtotal: number;
    customer?: string;
  };
  "voucher.release": { redemption_id: string };
  "voucher.issue": { order_id: string; lines: { line_id: string; amount: number }[]; staff: string };
  "upsell.rank": { skus: unknown; trigger: unknown; candidates: unknown };
  "tablepay.bill": { table: string; bill?: TableBill };
  "tablepay.applied": TablePayReport;
}

export type HeadOfficeOp = keyof HeadOfficeRequests;

/** A till's answer to a delivery platform's order or offer. */
export type OfferAnswer = { key: string } & (
  | { ok: true; order_id?: string; prep_min?: number }
  | { ok: false; decline?: true; error: string }
);

/**
 * Whatever gives a promise fails with the message "offline" while not connected, with "timeout" when the
 * answer does not come in time, and else with head office's own words, translated.
 */
export interface HeadOffice extends CustomerService {
  connected(): boolean;
  request<Op extends HeadOfficeOp>(op: Op, args: HeadOfficeRequests[Op], timeoutMs: number): Promise<unknown>;
  /** The map's hits for a typed address. */
  addresses(text: string, limit: number): Promise<readonly Omit<AddressSuggestion, "source">[]>;
  /** May get lost. */
  answerOffer(answer: OfferAnswer): void;
}

const timeoutsMs: Record<HeadOfficeOp, number> = {
  "rewards.lookup": 5000,
  "voucher.check": 5000,
  "voucher.redeem": 6000,
  "voucher.release": 8000,
  "voucher.issue": 2500,
  "upsell.rank": 400,
  "tablepay.bill": 8000,
  "tablepay.applied": 8000,
};

/** Undefined when head office cannot be reached; its refusal is thrown. */
export async function askHeadOffice<Op extends HeadOfficeOp>(
  headOffice: HeadOffice,
  op: Op,
  args: HeadOfficeRequests[Op],
): Promise<UnknownRecord | undefined> {
  if (!headOffice.connected()) return undefined;
  try {
    const answer = await headOffice.request(op, omitAbsent(args), timeoutsMs[op]);
    return isRecord(answer) ? answer : {};
  } catch (failure) {
    if (["offline", "timeout"].includes(failureText(failure))) return undefined;
    throw failure;
  }
}

/** For what the till can do without: undefined after a refusal too. */
export function tryHeadOffice<Op extends HeadOfficeOp>(
  headOffice: HeadOffice,
  op: Op,
  args: HeadOfficeRequests[Op],
): Promise<UnknownRecord | undefined> {
  return askHeadOffice(headOffice, op, args).catch(() => undefined);
}
