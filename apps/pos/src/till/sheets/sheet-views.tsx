// The table of the till's sheets: for each kind, its component and what that is given.
import { createComponent, type JSX } from "solid-js";
import { offeredView } from "#frame/offers.tsx";
import { ManagerApproval } from "#ui/manager-approval.tsx";
import { ReasonDialog } from "#ui/reason-dialog.tsx";
import { DealBuilder } from "../builders/deal-builder.tsx";
import { PizzaBuilder } from "../builders/pizza-builder.tsx";
import { ProductSheet } from "../builders/product-sheet.tsx";
import { CustomerSheet } from "../customer/customer-sheet.tsx";
import { DiscountDialog } from "../discount/discount-dialog.tsx";
import { orderMode } from "../entry/order-entry.ts";
import { OpenPriceSheet } from "../line/open-price-sheet.tsx";
import { OrdersSheet } from "../orders/orders-sheet.tsx";
import { PayDialog } from "../pay/pay-dialog.tsx";
import type { TillControls } from "../screen/till-controls.ts";
import { builderProps } from "./builder-props.ts";
import { finishPaidOrder } from "./finish-paid-order.ts";
import { correctTender, refundOrder, voidRefundedOrder } from "./guarded-actions.ts";
import { CurrentLineSheet, whileOrderIsCurrent } from "./order-sheets.tsx";
import type { SheetKind, TillSheet } from "./till-sheet.ts";

export interface SheetContext {
  till: TillControls;
  onClose: () => void;
}

const BackOffice = offeredView("BackOffice");
const CateringSheet = offeredView("CateringSheet");
const CloseDaySheet = offeredView("CloseDaySheet");
const CorrectTenderSheet = offeredView("CorrectTenderSheet");
const CustomerAccounts = offeredView("CustomerAccounts");
const CustomerHistorySheet = offeredView("CustomerHistorySheet");
const GiftVoucherSale = offeredView("GiftVoucherSale");
const MealBookingSheet = offeredView("MealBookingSheet");
const RefundDialog = offeredView("RefundDialog");
const ResidentPicker = offeredView("ResidentPicker");
const RosterSheet = offeredView("RosterSheet");
const TimeClock = offeredView("TimeClock");
const WhatsOutSheet = offeredView("WhatsOutSheet");

/** The sheet is gone before its answer is acted on, which may open the next sheet. */
function afterClosing<A extends unknown[]>(onClose: () => void, then: (...answer: A) => unknown) {
  return (...answer: A) => {
    onClose();
    return then(...answer);
  };
}

type SheetViews = { [K in SheetKind]: (sheet: TillSheet<K>, context: SheetContext) => JSX.Element };

export const sheetViews: SheetViews = {
  pizza: (sheet, { onClose }) => createComponent(PizzaBuilder, builderProps(sheet, onClose)),
  options: (sheet, { onClose }) => createComponent(ProductSheet, builderProps(sheet, onClose)),
  deal: ({ d, preset, extra, onAdded }, { onClose }) => (
    <DealBuilder deal={d} preset={preset} extra={extra} onAdded={onAdded} onClose={onClose} />
  ),
  price: ({ p }, { onClose }) => <OpenPriceSheet product={p} onClose={onClose} />,
  line: ({ l }, { till, onClose }) => <CurrentLineSheet line={l} sheets={till} onClose={onClose} />,
  discount: (_, { till, onClose }) =>
    whileOrderIsCurrent(onClose, (id) => (
      <DiscountDialog orderId={id} onPin={till.onPin} onClose={onClose} />
    )),
  pay: (_, { till, onClose }) =>
    whileOrderIsCurrent(onClose, (id) => (
      <PayDialog
        orderId={id}
        onPaid={afterClosing(onClose, () => finishPaidOrder(id, till.nextOrder))}
        onClose={onClose}
      />
    )),
  customer: (_, { onClose }) => <CustomerSheet delivery={orderMode() === "delivery"} onClose={onClose} />,
  orders: (_, { till, onClose }) => (
    <OrdersSheet
      onPick={afterClosing(onClose, till.pickOrder)}
      onRefund={(order) => refundOrder(till, order)}
      onVoid={(order) => voidRefundedOrder(till, order)}
      onTender={(order) => correctTender(till, order)}
      onAccounts={() => till.open({ k: "accounts" })}
      onCatering={() => till.open({ k: "catering" })}
      onClose={onClose}
    />
  ),
  gift: (_, { onClose }) => <GiftVoucherSale onClose={onClose} />,
  history: (_, { onClose }) => <CustomerHistorySheet onClose={onClose} />,
  resident: (_, { onClose }) => <ResidentPicker onClose={onClose} />,
  meals: (_, { onClose }) => <MealBookingSheet onClose={onClose} />,
  refund: ({ id, m }, { onClose }) => <RefundDialog orderId={id} manager={m} onClose={onClose} />,
  tender: ({ o, m }, { onClose }) => <CorrectTenderSheet order={o} manager={m} onClose={onClose} />,
  accounts: (_, { onClose }) => <CustomerAccounts onClose={onClose} />,
  catering: (_, { onClose }) => <CateringSheet onClose={onClose} />,
  office: ({ manager }, { onClose }) => <BackOffice manager={manager} onClose={onClose} />,
  stock: (_, { onClose }) => <WhatsOutSheet onClose={onClose} />,
  clock: ({ person }, { onClose }) => <TimeClock person={person} onClose={onClose} />,
  roster: (_, { onClose }) => <RosterSheet onClose={onClose} />,
  closeday: (_, { till, onClose }) => (
    <CloseDaySheet onPin={till.onPin} onCashUp={() => till.open({ k: "office" })} onClose={onClose} />
  ),
  pin: ({ reason, reasons, then }, { onClose }) => (
    <ManagerApproval
      reason={reason}
      reasons={reasons}
      onOk={afterClosing(onClose, then)}
      onCancel={onClose}
    />
  ),
  why: ({ title, reasons, then }, { onClose }) => (
    <ReasonDialog title={title} reasons={reasons} onOk={afterClosing(onClose, then)} onCancel={onClose} />
  ),
};
