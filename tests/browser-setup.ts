// A component under test stands without the app, so it gets nothing from the rooms above it.
import { handDown } from "#frame/needs.ts";

const Nothing = () => null;

handDown({
  openWebTillLink: () => Promise.reject(new Error("There is no web till in a component test")),
  DeviceMenu: Nothing,
  UnlockedBanner: Nothing,
  openPrinters: () => undefined,
  WebTillMore: Nothing,
});
