// The feed as a component that draws nothing, so that the till can load it lazily.
import { currentOrderId } from "#frame/agent/current-order.ts";
import { feedCustomerDisplay } from "./feed.ts";

export interface CustomerDisplayFeedProps {
  /** The pay dialog is open. */
  paying: boolean;
}

export function CustomerDisplayFeed(props: CustomerDisplayFeedProps): null {
  feedCustomerDisplay(() => props.paying, currentOrderId);
  return null;
}
