import type { CommandArgs, IncomingOffer, TableCall, TablePayment } from "#core";

/** What head office tells a store unasked, in the form that it has on a device's link. */
export type OfficeMessage =
  | { kind: "AGG_OFFER"; offer: IncomingOffer; intent: CommandArgs }
  | { kind: "AGG_OFFER_CLOSED"; key: string }
  | { kind: "AGG_ORDER"; key: string; intent: CommandArgs }
  | { kind: "AGG_ACCEPTED"; order_id: string }
  | ({ kind: "TABLE_CALL" } & TableCall)
  | { kind: "TABLE_BILL_ASK"; table: string }
  | { kind: "TABLE_PAY"; pay: TablePayment };

export type Tell = (message: OfficeMessage) => void;
