// "Is this order paid?" has an answer for each who asks:
//
// - whoever makes, closes and prints it: `isPaidFor`, in the model
// - the pay dialog, which then goes away: `isPaidOff`
// - the pay dialog, which else offers to finish what others have paid: `isReadyToFinish`
// - a payment that was never answered, and is then given up: `owesNothing`
// - the floor plan, where the table can then be cleared: `tableState`
//
// The test beside this file shows where they differ.
import { type DerivedOrder, isFinished, payableAmount } from "#core";

/** The bill of an order that was merged away is still to be paid, elsewhere. */
export function isPaidOff(order: DerivedOrder): boolean {
  return payableAmount(order) === 0 && !order.merged_into;
}

export function isReadyToFinish(order: DerivedOrder): boolean {
  return order.due <= 0 && order.payments.length > 0 && !isFinished(order);
}

export function owesNothing(bill: DerivedOrder | undefined): boolean {
  return bill !== undefined && bill.due <= 0;
}
