// UNBUILT
// What to suggest with the current order, and what the guest made of it.
import type { Accessor } from "solid-js";
import type { UpsellSuggestion } from "#core";

/** Given the id of the deal that the order panel offers already. */
export function upsellSuggestions(
  _dealOfferKey: Accessor<string | undefined>,
): Accessor<readonly UpsellSuggestion[]> {
  return () => [];
}

/** Whether its line was added. */
export async function acceptUpsell(_suggestion: UpsellSuggestion): Promise<boolean> {
  return false;
}

export function declineUpsell(_suggestion: UpsellSuggestion): void {}

/** The suggestion was taken up some other way: it is not made again on the current order. */
export function markUpsellDone(_suggestion: UpsellSuggestion): void {}
