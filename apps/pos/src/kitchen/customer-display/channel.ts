// What the till and its customer display say to each other, between two windows of one origin.
import {
  type CustomerDisplaySnapshot,
  customerDisplayChannel,
} from "#frame/display/customer-display-snapshot.ts";

export type DisplayMessage =
  /** From the display: send the snapshot, changed or not. */
  { t: "hello" } | { t: "snap"; s: CustomerDisplaySnapshot } | { t: "off" };

let channel: BroadcastChannel | undefined;

/** The till's end, opened on first use and kept for the life of the page. */
export function displayChannel(): BroadcastChannel {
  channel ??= new BroadcastChannel(customerDisplayChannel);
  return channel;
}

export function postToDisplay(message: DisplayMessage): void {
  displayChannel().postMessage(message);
}
