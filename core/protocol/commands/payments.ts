// Money on an order: payments and their corrections, vouchers, and the card terminal.
// A command that carries its own id (`payment_id`, `refund_id`, `redemption_id`) may safely be sent twice.
import type { PaymentMethod, QrApp, tenderChoices } from "../../events/vocabulary.ts";
import type { Acts, Answers, CommandResult, Records } from "./command.ts";

/** A voucher as head office's register has it. */
export interface CheckedVoucher {
  offline?: undefined;
  code: string;
  kind: "gift" | "promo";
  /** A gift voucher's face value; a promotion's cents or per cent. */
  value: number;
  /** What is left on a gift voucher. */
  balance?: number;
  promo_kind?: "amount" | "percent";
  min_spend?: number;
  expires_at?: number;
  customer?: { name?: string };
}

/** Head office could not be asked. A manager may accept the voucher unchecked, under this `redemption_id`. */
export interface UncheckedVoucher {
  offline: true;
  code: string;
  redemption_id?: string;
}

/** Head office's answer to a redemption. */
export interface RedeemedVoucher {
  kind: "gift" | "promo";
  /** What a gift voucher paid, and what is left on it. */
  amount?: number;
  balance?: number;
  promo_kind?: "amount" | "percent";
  value?: number;
  customer?: { name?: string };
}

export interface PaymentCommands {
  addPayment: Records<{
    order_id: string;
    payment_id?: string;
    method: PaymentMethod;
    /** All that is due, when absent. */
    amount?: number;
    tendered?: number;
    tip?: number;
    seat?: number;
    terminal_ref?: string;
    terminal_insecure?: boolean;
    qr_app?: QrApp;
    /**
     * The guest has paid by card or in an app, so the payment is recorded whatever it finds. A screen has to give the
     * reference.
     */
    charged?: boolean;
  }>;
  /** The agent's own: refused from a screen. */
  applyTablePayment: Records<{
    pay_id: string;
    order_id: string;
    amount: number;
    tip?: number;
    last4?: string;
  }>;
  refundPayment: Records<{
    order_id: string;
    refund_id?: string;
    payment_id?: string;
    method?: PaymentMethod | "account";
    amount?: number;
    reason: string;
    terminal_ref?: string;
    terminal_insecure?: boolean;
    /** The agent's own: the terminal has paid it out, so the refund is recorded whatever it finds. */
    charged?: boolean;
  }>;
  correctTender: Records<{
    order_id: string;
    payment_id: string;
    method: (typeof tenderChoices)[number];
    reason: string;
    terminal_ref?: string;
  }>;
  enterTip: Records<{ order_id: string; payment_id: string; tip: number }>;

  addGiftVoucher: Records<{ order_id: string; amount: number }>;
  /** With `offline`, a manager vouches for `kind` and the worth; otherwise head office tells them. */
  redeemVoucher: Answers<
    {
      order_id: string;
      code: string;
      redemption_id?: string;
      amount?: number;
      seat?: number;
      offline?: boolean;
      kind?: "gift" | "promo";
      promo_kind?: "amount" | "percent";
      value?: number;
    },
    (CommandResult & { offline?: undefined; voucher?: RedeemedVoucher }) | UncheckedVoucher
  >;
  /** The agent's own: refused from a screen. `codes` are head office's, by line. */
  issueVouchers: Records<{ order_id: string; codes?: Record<string, string> }>;
}

export interface PaymentServices {
  checkVoucher: Answers<{ code: string; order_id?: string }, CheckedVoucher | UncheckedVoucher>;
  /** The transaction is then followed in the status's `card` list. */
  startCardPayment: Answers<
    {
      order_id: string;
      kind?: "sale" | "refund";
      amount: number;
      /** A sale: the id of this attempt. A refund: the card payment that is refunded. */
      payment_id?: string;
      seat?: number;
      tip?: number;
      /** A refund's. */
      reason?: string;
      refund_id?: string;
    },
    { reference: string }
  >;
  cancelCardPayment: Acts<{ reference: string }>;
  /** A manager's verdict, from the slip, on a transaction whose outcome is unknown. */
  resolveCardPayment: Acts<{ reference: string; approved: boolean }>;
}
