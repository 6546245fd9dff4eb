// What the kitchen room offers the till. Only light things: its screens come through frame/screens.ts.
export { feedCustomerDisplay } from "./customer-display/feed.ts";
