// A component under test stands without the app, so it gets nothing from the rooms above it.
import { beforeEach } from "vitest";
import { handDown } from "#frame/needs.ts";
import { restAfterPress } from "./component/press-rest.ts";

// The pages of earlier files had the same storage.
localStorage.clear();
sessionStorage.clear();

const Nothing = () => null;

handDown({
  openWebTillLink: () => Promise.reject(new Error("There is no web till in a component test")),
  DeviceMenu: Nothing,
  UnlockedBanner: Nothing,
  openPrinters: () => undefined,
  WebTillMore: Nothing,
});

// One test's last press must be over before the next test's first.
beforeEach(restAfterPress);
