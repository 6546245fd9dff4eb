// The page's one client. On a web till, loading this file reads the registration.
import { createRoot } from "solid-js";
import { type BrowserPage, createWebTillClient } from "./create-client.ts";

export const browserPage: BrowserPage = {
  address: () => new URL(location.href),
  replaceAddress: (address) => history.replaceState(history.state, "", address),
  reload: () => location.reload(),
};

export const { webTillClient, database, pinLockState, erase } = createRoot(() =>
  createWebTillClient(browserPage),
);
