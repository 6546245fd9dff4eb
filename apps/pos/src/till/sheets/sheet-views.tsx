// The table of the till's sheets: for each kind, its component and what that is given.
import { createComponent, type JSX } from "solid-js";
import { lazyView, urgentView } from "#ui/lazy.tsx";
import { ReasonDialog } from "#ui/reason-dialog.tsx";
import { BackOffice, WhatsOutSheet } from "../../backoffice/index.ts";
import { CloseDaySheet, CorrectTenderSheet, RosterSheet, TimeClock } from "../../staff/index.ts";
import { finishPaidOrder } from "../entry/finish-order.ts";
import { orderMode } from "../entry/order-entry.ts";
import type { TillControls } from "../screen/till-controls.ts";
import { builderProps } from "./builder-props.ts";
import { correctTender, refundOrder, voidRefundedOrder } from "./guarded-actions.ts";
import { CurrentLineSheet, onCurrentOrder, payCurrentOrder } from "./order-sheets.tsx";
import type { SheetKind, TillSheet } from "./till-sheet.ts";

/**
 * Each opening gets its own context: the router binds `onClose` to the one sheet object it mounts.
 * A view that calls it late, after another sheet has replaced its own, therefore leaves the newer
 * one open.
 */
export interface SheetContext {
  till: TillControls;
  onClose: () => void;
}

/**
 * The import runs inside the function, so a builder's module is not among the static imports here.
 * Until a view draws something, the router's cover stands in for it.
 */
const DealBuilder = urgentView(async () => (await import("../builders/deal-builder.tsx")).DealBuilder);
const PizzaBuilder = urgentView(async () => (await import("../builders/pizza-builder.tsx")).PizzaBuilder);
const ProductSheet = urgentView(async () => (await import("../builders/product-sheet.tsx")).ProductSheet);
const PayDialog = urgentView(async () => (await import("../pay/pay-dialog.tsx")).PayDialog);
const CateringSheet = lazyView(async () => (await import("../catering/catering-sheet.tsx")).CateringSheet);
const CustomerAccounts = lazyView(
  async () => (await import("../accounts/customer-accounts.tsx")).CustomerAccounts,
);
const CustomerHistorySheet = lazyView(
  async () => (await import("../customer/customer-history-sheet.tsx")).CustomerHistorySheet,
);
const JoinRewardsSheet = lazyView(
  async () => (await import("../customer/rewards-views.tsx")).JoinRewardsSheet,
);
const GiftVoucherSale = lazyView(
  async () => (await import("../vouchers/gift-voucher-sale.tsx")).GiftVoucherSale,
);
const MealBookingSheet = lazyView(
  async () => (await import("../residents/meal-booking-sheet.tsx")).MealBookingSheet,
);
const CustomerSheet = lazyView(async () => (await import("../customer/customer-sheet.tsx")).CustomerSheet);
const NewCustomerSheet = lazyView(
  async () => (await import("../customer/new-customer-sheet.tsx")).NewCustomerSheet,
);
const DiscountDialog = lazyView(async () => (await import("../discount/discount-dialog.tsx")).DiscountDialog);
const OpenPriceSheet = lazyView(async () => (await import("../line/open-price-sheet.tsx")).OpenPriceSheet);
const OrdersSheet = lazyView(async () => (await import("../orders/orders-sheet.tsx")).OrdersSheet);
const RefundDialog = lazyView(async () => (await import("../refund/refund-dialog.tsx")).RefundDialog);
const ResidentPicker = lazyView(
  async () => (await import("../residents/resident-picker.tsx")).ResidentPicker,
);
const WalletTopUp = lazyView(async () => (await import("../residents/wallet-top-up.tsx")).WalletTopUp);

/** The sheet is gone before its answer is acted on, which may open the next sheet. */
function afterClosing<A extends unknown[]>(onClose: () => void, then: (...answer: A) => unknown) {
  // The answer's arguments pass through as they are, and the result of `then` is handed back, so a
  // promise from it can still be awaited by the caller.
  return (...answer: A) => {
    onClose();
    return then(...answer);
  };
}

/**
 * Mapping over `SheetKind` makes the table complete: a kind added to `SheetFields` without a row
 * here does not compile. Each row also sees only the fields of its own kind, so `topup` can read
 * `resident` and `stock` cannot.
 */
type SheetViews = { [K in SheetKind]: (sheet: TillSheet<K>, context: SheetContext) => JSX.Element };

/**
 * The router picks the row by `sheet.k` and calls it once per opening. The fields may be
 * destructured because a sheet is a plain value that is replaced as a whole: a new one mounts a
 * new view instead of updating this one.
 */
export const sheetViews: SheetViews = {
  // `builderProps` returns the whole props object, which is handed over as it is. `pizza` and
  // `options` carry the same fields, so both kinds go through it.
  pizza: (sheet, { onClose }) => createComponent(PizzaBuilder, builderProps(sheet, onClose)),
  options: (sheet, { onClose }) => createComponent(ProductSheet, builderProps(sheet, onClose)),
  deal: ({ d, preset, extra, onAdded }, { onClose }) => (
    <DealBuilder deal={d} preset={preset} extra={extra} onAdded={onAdded} onClose={onClose} />
  ),
  // Going on to the choices needs no `onClose`: opening the options sheet replaces this one, and
  // takes the same product along with what was entered so far in `init`.
  price: ({ p }, { till, onClose }) => (
    <OpenPriceSheet
      product={p}
      onChoices={(init) => till.open({ k: "options", p, init })}
      onClose={onClose}
    />
  ),
  // `l` is the line as it was when the sheet opened. CurrentLineSheet looks up how it stands in
  // the order now, and gets the till so that editing can replace this sheet with a builder.
  line: ({ l }, { till, onClose }) => <CurrentLineSheet line={l} sheets={till} onClose={onClose} />,
  // The dialog needs an order id, which may not exist yet at the press. `onCurrentOrder` waits for
  // the order on its way, draws the dialog with its id, and closes when another order becomes
  // current.
  discount: (_, { onClose }) =>
    onCurrentOrder(onClose, (id) => <DiscountDialog orderId={id} onClose={onClose} />),
  // A blind order must be locked before the dialog is drawn; if that fails, the sheet closes
  // instead. `id` stays that of the order paid for, so finishing still concerns that order after
  // the sheet has closed.
  pay: (_, { onClose }) =>
    payCurrentOrder(onClose, (id) => (
      <PayDialog orderId={id} onPaid={afterClosing(onClose, () => finishPaidOrder(id))} onClose={onClose} />
    )),
  customer: (_, { onClose }) => <CustomerSheet delivery={orderMode() === "delivery"} onClose={onClose} />,
  newcustomer: ({ phone, orderId }, { onClose }) => (
    <NewCustomerSheet phone={phone} orderId={orderId} onClose={onClose} />
  ),
  // Picking closes the list first. Refund, void and tender get `onClose` passed in, so the closing
  // is left to those actions, while accounts and catering simply replace the list.
  orders: (_, { till, onClose }) => (
    <OrdersSheet
      onPick={afterClosing(onClose, till.pickOrder)}
      onRefund={(order) => refundOrder(till, order, onClose)}
      onVoid={(order) => voidRefundedOrder(order, onClose)}
      onTender={(order) => correctTender(till, order, onClose)}
      onAccounts={() => till.open({ k: "accounts" })}
      onCatering={() => till.open({ k: "catering" })}
      onClose={onClose}
    />
  ),
  gift: (_, { onClose }) => <GiftVoucherSale onClose={onClose} />,
  history: (_, { onClose }) => <CustomerHistorySheet onClose={onClose} />,
  rewards: ({ phone, name }, { onClose }) => <JoinRewardsSheet phone={phone} name={name} onClose={onClose} />,
  resident: (_, { onClose }) => <ResidentPicker onClose={onClose} />,
  topup: ({ resident }, { onClose }) => <WalletTopUp r={resident} onClose={onClose} />,
  meals: (_, { onClose }) => <MealBookingSheet onClose={onClose} />,
  refund: ({ id, m }, { onClose }) => <RefundDialog orderId={id} manager={m} onClose={onClose} />,
  tender: ({ o, m }, { onClose }) => <CorrectTenderSheet order={o} manager={m} onClose={onClose} />,
  accounts: (_, { onClose }) => <CustomerAccounts onClose={onClose} />,
  catering: (_, { onClose }) => <CateringSheet onClose={onClose} />,
  office: ({ manager }, { onClose }) => <BackOffice manager={manager} onClose={onClose} />,
  stock: (_, { onClose }) => <WhatsOutSheet onClose={onClose} />,
  clock: ({ person }, { onClose }) => <TimeClock person={person} onClose={onClose} />,
  roster: (_, { onClose }) => <RosterSheet onClose={onClose} />,
  // Cashing up replaces this sheet with the back office, which is opened without a `manager`
  // stamp. Closing the back office does not bring this sheet back.
  closeday: (_, { till, onClose }) => (
    <CloseDaySheet onCashUp={() => till.open({ k: "office" })} onClose={onClose} />
  ),
  // `then` runs with the chosen reason once the dialog is closed, so it may open a sheet of its
  // own. Cancelling closes without running it.
  why: ({ title, reasons, then }, { onClose }) => (
    <ReasonDialog title={title} reasons={reasons} onOk={afterClosing(onClose, then)} onCancel={onClose} />
  ),
};
