// Every view of the back office, and the steps inside each.
import { test } from "vitest";
import type { BackOfficeView } from "../../../apps/pos/src/backoffice/hub/views.ts";
import { staff } from "../../../demo/store/staff.ts";
import { signIn } from "../cashier.ts";
import { useApp } from "../harness.ts";
import { dialog, fill, longTourMs, type Route, type Step, tour, unfolding } from "./tour.ts";

const app = useApp({
  production: true,
  browserArgs: ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream"],
});
const hub = unfolding(".topbar", "Stock & cash");

function pick(label: string): Step {
  return ({ page }) => page.getByLabel(label).selectOption({ index: 1 });
}

const views: Record<BackOfficeView["key"], Route> = {
  home: [hub, dialog("Stock and cash", "Today's prep")],
  "count-essential": [
    hub,
    /^Count sheet/,
    dialog(/count/, "Review count"),
    "Review count",
    dialog(/count/, "Difference"),
  ],
  "count-full": [
    hub,
    /^Full count/,
    dialog("Full stock count"),
    /^Store room/,
    dialog(/count/, "Review count"),
    "Scan with camera",
    dialog("Scan with the camera"),
    "Done",
  ],
  receive: [
    hub,
    /^Receive stock/,
    dialog("Receive stock", "Scanned invoices"),
    /PO-1041/,
    dialog("Receive stock", "Invoice totals"),
    "More",
    dialog("Receive stock", "Remove the line"),
    "Back",
    /^From Korvu/,
    dialog("Receive stock", "Received"),
    "Back",
    /Invoice HD-20931/,
    dialog("Receive stock", /^Mozzarella up/),
    "Page 1, tap to enlarge",
    dialog("Invoice page"),
    "Invoice page",
    "Back",
    /^Scan the invoice/,
    dialog("Scan the invoice"),
    "Take photos",
    dialog("Photograph the invoice"),
  ],
  waste: [
    hub,
    /^Record wastage/,
    dialog("Record wastage"),
    "An ingredient",
    pick("Add an item"),
    dialog("Record wastage", "Remove"),
  ],
  transfer: [hub, /^Send to a store/, pick("Add an item"), dialog("Send stock to another store")],
  cash: [
    hub,
    /^Cash drawer/,
    dialog("Cash drawer"),
    /^Pay out/,
    dialog(/Pay out|Cash drawer/, "What was it for?"),
    "Back",
    /^Cash up/,
    fill(/^R100$/, "1"),
    dialog(/Cash/, "Counted"),
  ],
  out: [hub, /^What's out/, dialog("Stock — what's out")],
  move: [hub, /^Move stock/, pick("Add an item"), dialog("Move stock")],
  make: [hub, /^Make a batch .+/, dialog("Make a batch")],
  portion: [hub, /^Cut into portions/, fill(/^How much/, "1000"), dialog("Cut into portions")],
  return: [hub, /^Return to supplier/, pick("Add an item"), dialog("Return to supplier")],
  labels: [hub, /^Shelf labels/, "Pizza flour", dialog("Shelf labels")],
  plan: [hub, /^Today's prep/, dialog("Today's prep and orders")],
};

test(
  "every view of the back office",
  async () => {
    const restaurant = await app.restaurant();
    const page = await app.open("/");
    await signIn(page, staff.manager);
    await tour({ page, restaurant }, views);
  },
  longTourMs,
);
