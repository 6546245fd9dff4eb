// The cash drawers as screens and commands see them, in cents. Tips count with their payment.
import type { PaymentMethod } from "../events/vocabulary.ts";

export interface UntippedPayment {
  order: string;
  payment_id: string;
  amount: number;
}

export interface DrawerCount {
  at: number;
  counted: number;
  variance: number;
}

/** What was not taken in cash stands under its method. */
export interface ShiftView extends Record<Exclude<PaymentMethod, "cash"> | "other", number> {
  shift_id: string;
  drawer: string;
  float: number;
  by: string;
  opened_at: number;
  cash_sales: number;
  cash_refunds: number;
  pay_in: number;
  pay_out: number;
  drops: number;
  /** Of its pay-ins, pay-outs and drops, ascending: a movement that is sent again is known by them. */
  move_ids?: string[];
  expected: number;
  orders: number;
  x_counts: DrawerCount[];
  /** Ascending: an X count that is sent again is known by them. */
  x_count_ids?: string[];
  z?: DrawerCount & { by: string; approved_by?: string };
  /** Only until the Z count, as is `untipped`. */
  card_tips?: number;
  untipped?: UntippedPayment[];
}

export interface CashView {
  open: ShiftView[];
  /** The latest 20, oldest first. */
  closed: ShiftView[];
}

export interface ShiftInfo {
  shift_id: string;
  drawer: string;
  opened_at: number;
  z_at?: number;
}
