// What the till room offers the others: the order being rung up. Its screen comes through frame/screens.ts.
export {
  currentOrder,
  currentOrderId,
  orderMode,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderMode,
} from "./entry/order-entry.ts";
export type { OrderMode } from "./entry/order-modes.ts";
