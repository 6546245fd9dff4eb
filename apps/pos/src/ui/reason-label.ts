// The model's ready-made reasons are recorded in English, so that head office can add them up across stores,
// and shown in the store's language.
import { ownEntry, translate } from "#core";

/**
 * Built anew at each call, so `translate` runs when a label is asked for; a constant would keep
 * the texts from when the module was loaded. The keys are the reasons as recorded and must match
 * them letter for letter: a reason reworded elsewhere but not here loses its translation.
 */
const labels = (): Record<string, string> => ({
  "Customer changed their mind": translate("Customer changed their mind"),
  "Rung up by mistake": translate("Rung up by mistake"),
  "Kitchen mistake": translate("Kitchen mistake"),
  "Out of stock": translate("Out of stock"),
  "Took too long": translate("Took too long"),
  "Customer left": translate("Customer left"),
  "Wrong order": translate("Wrong order"),
  "Quality complaint": translate("Quality complaint"),
  "Item missing": translate("Item missing"),
  "Charged twice": translate("Charged twice"),
  "Making change": translate("Making change"),
  "Wrong change given": translate("Wrong change given"),
  "Checking the float": translate("Checking the float"),
  "Paying out tips": translate("Paying out tips"),
  "Sale rung up under the wrong tender": translate("Sale rung up under the wrong tender"),
  "Pay-out or drop not recorded": translate("Pay-out or drop not recorded"),
  "Pay-in not recorded": translate("Pay-in not recorded"),
  "Tips taken out or left in": translate("Tips taken out or left in"),
  "Float was wrong": translate("Float was wrong"),
  "Not known": translate("Not known"),
  "Wastage not recorded": translate("Wastage not recorded"),
  "Delivery not recorded or wrong": translate("Delivery not recorded or wrong"),
  "Transfer or move not recorded": translate("Transfer or move not recorded"),
  "Over- or under-portioning": translate("Over- or under-portioning"),
  "Staff meal not recorded": translate("Staff meal not recorded"),
  "Wrong item rung up": translate("Wrong item rung up"),
  "Last count was wrong": translate("Last count was wrong"),
  "Theft suspected": translate("Theft suspected"),
});

/**
 * For display only: `ReasonPicker` shows this label but hands on the reason itself, so what is
 * recorded does not depend on the language.
 */
export function reasonLabel(reason: string): string {
  // A reason without an entry, such as one in somebody's own words, is shown as it stands.
  return ownEntry(labels(), reason) ?? reason;
}
