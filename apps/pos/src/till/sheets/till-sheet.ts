// The till shows at most one sheet, and which one is a single value: whatever opens a sheet replaces
// the open one, which does not come back.

import { type Accessor, createSignal } from "solid-js";
import type { Deal, DerivedOrder, LineInput, OrderLine, Product, Resident } from "#core";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import type { Operator } from "../../staff/index.ts";
import type { LineExtras } from "../entry/add-line.ts";

interface ItemChoices {
  p: Product;
  init?: LineInput;
  /** The line being changed. */
  line?: OrderLine;
}

type Nothing = Record<never, never>;

/** What each kind of sheet carries. `m` is the manager who approved opening it. */
interface SheetFields {
  pizza: ItemChoices;
  options: ItemChoices;
  deal: { d: Deal; preset?: Record<number, LineInput>; extra?: LineExtras; onAdded?: () => unknown };
  price: { p: Product };
  line: { l: OrderLine };
  discount: Nothing;
  gift: Nothing;
  pay: Nothing;
  customer: Nothing;
  newcustomer: { phone: string; orderId?: string };
  history: Nothing;
  rewards: { phone: string; name?: string };
  resident: Nothing;
  topup: { resident: Resident };
  meals: Nothing;
  orders: Nothing;
  refund: { id: string; m: string };
  tender: { o: DerivedOrder; m: string };
  accounts: Nothing;
  catering: Nothing;
  office: { manager?: ApprovalStamp };
  stock: Nothing;
  clock: { person?: Operator };
  roster: Nothing;
  closeday: Nothing;
  why: { title: string; reasons: readonly string[]; then: (reason: string) => unknown };
}

export type SheetKind = keyof SheetFields;
export type TillSheet<K extends SheetKind = SheetKind> = { [P in K]: { k: P } & SheetFields[P] }[K];

export interface Sheets {
  sheet: Accessor<TillSheet | null>;
  open(sheet: TillSheet): void;
  /** Only while it is still the open one: a sheet that is done late must not take its successor with it. */
  close(sheet: TillSheet): void;
}

export function createSheets(): Sheets {
  const [sheet, setSheet] = createSignal<TillSheet | null>(null);
  return {
    sheet,
    open: (next) => void setSheet(next),
    close: (own) => void setSheet((open) => (open === own ? null : open)),
  };
}
