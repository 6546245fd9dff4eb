import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import type { DeliveryZone } from "#core";
import { testStaff } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { addLineToOrder } from "../entry/add-line.ts";
import { currentOrder, resetOrderEntry, setOrderCustomerDraft, setOrderMode } from "../entry/order-entry.ts";
import { CustomerSheet } from "./customer-sheet.tsx";
import type { Position } from "./google-maps.ts";

/**
 * Corners are longitude first, then latitude. The square runs from 18 to 19 and from -34 to -33,
 * so home at 18.5, -33.5 lies inside and farm at 20, -30 outside.
 */
const near: DeliveryZone = {
  id: "near",
  name: "Near",
  fee: 1500,
  min_order: 8000,
  eta_min: 30,
  polygon: [
    [18, -34],
    [19, -34],
    [19, -33],
    [18, -33],
  ],
};
const home = { line: "1 Main Rd", notes: "Gate 12", lat: -33.5, lng: 18.5 };
const farm = { line: "9 Far Farm", lat: -30, lng: 20 };
const [anna, ben] = ["0821110001", "0821110002"];
const field = (label: string) => page.getByLabelText(label, { exact: true });

/**
 * Rendering is left to show(), so that a test can first seed a customer, hold an answer or replace
 * a handler. The two delivery fees differ on purpose: outside the zone the 4000 under hq must win
 * over the catalogue's 3500.
 */
function openSheet() {
  const store = testStore({
    catalog: { delivery_fee: 3500, hq: { delivery: true, zones: [near], delivery_fee: 4000 } },
    staff: testStaff,
    operator: "ann",
  });
  // Only Anna's number is known; any other gets null, as a new customer would.
  store.handle("customerLookup", ({ phone }) =>
    phone === anna ? { name: "Anna", phone, addresses: [home, farm] } : null,
  );
  setOrderMode("delivery");
  const onClose = vi.fn();
  return { store, onClose, show: () => store.render(() => <CustomerSheet delivery onClose={onClose} />) };
}

/** What the map's script leaves on the page. `drag` lets the marker go at a place. */
function standInMaps() {
  const marker = { at: { lat: 0, lng: 0 }, dropped: () => {} };
  vi.stubGlobal("google", {
    maps: {
      Map: class {
        addListener() {}
        setCenter() {}
        getZoom = () => 16;
      },
      Marker: class {
        constructor({ position }: { position: Position }) {
          marker.at = position;
        }
        /**
         * The event's name is ignored and the latest listener replaces the one before, so drag()
         * calls whichever was added last.
         */
        addListener = (_event: string, dropped: () => void) => Object.assign(marker, { dropped });
        getPosition = () => ({ lat: () => marker.at.lat, lng: () => marker.at.lng });
        setPosition = (at: Position) => Object.assign(marker, { at });
        setMap() {}
      },
    },
  });
  // The marker is moved before its listener is called, as the listener reads the new place from
  // getPosition().
  return { markerAt: () => marker.at, drag: (at: Position) => Object.assign(marker, { at }).dropped() };
}

// The global, the order mode and the order entry are shared by the tests here; left as they are,
// they would leak into the next one.
afterEach(() => {
  vi.unstubAllGlobals();
  setOrderMode("counter");
  resetOrderEntry();
});

test.each([
  { address: home, shown: "delivery R15.00", fee: 1500, kept: { zone: "Near", notes: "Gate 12" } },
  { address: farm, shown: "Delivery fee R40.00", fee: 4000, kept: { outside_ok_by: "Max" } },
])("the fee shown for $address.line is the fee charged", async ({ address, shown, fee, kept }) => {
  const { store, onClose, show } = openSheet();
  show();
  await field("Phone").fill(anna);
  await press(new RegExp(address.line));
  // The farm is outside the zone, so saving is barred until a manager allows it, and the
  // approver's name is then kept with the customer.
  if (address === farm) {
    await expect.element(key("Save")).toBeDisabled();
    await press("Deliver anyway (manager)");
    await store.approve("9999");
  }
  await expect.element(page.getByText(shown)).toBeVisible();
  await press("Save");
  await expect.poll(() => onClose).toHaveBeenCalled();

  await addLineToOrder({ sku: "COLA" });
  // The product is 2000, so the order comes to 3500 for home and 6000 for the farm.
  expect(currentOrder()?.total).toBe(2000 + fee);
  expect(currentOrder()?.opened.customer).toMatchObject({ name: "Anna", address: address.line, ...kept });
});

test("another number drops the earlier customer, whose late answer changes nothing", async () => {
  const { store, show } = openSheet();
  setOrderCustomerDraft({ name: "Anna", phone: anna, ...home });
  // Held before the sheet is shown, so that the lookup for the seeded number is still open when
  // the number changes.
  const release = store.hold("customerLookup");
  show();
  await field("Phone").fill(ben);
  // One lookup for Anna on opening and one for Ben. Both must be waiting before the release, or
  // Anna's answer would not be late.
  await expect.poll(() => store.commands("customerLookup")).toHaveLength(2);
  release();
  for (const label of ["Name", "Address", "Delivery instructions"]) {
    await expect.element(field(label)).toHaveValue("");
  }
  await expect.element(page.getByText("Saved addresses")).not.toBeInTheDocument();
});

test("a typed address needs a pin, which a suggestion gives; a saved one is listed once", async () => {
  const { store, show } = openSheet();
  // The two lines differ only in case. Were they not merged, the press below, which ignores case,
  // would match two entries.
  store.handle("addressSuggest", () => ({
    local: [{ ...home, source: "saved" }],
    remote: [{ ...home, line: "1 MAIN RD", source: "map" }],
  }));
  show();
  await field("Name").fill("Ben");
  await field("Address").fill("1 main");
  // Text alone gives no coordinates, so the zone cannot be decided yet.
  await expect.element(page.getByText("Pick an address or drop the pin")).toBeVisible();
  await expect.element(key("Save")).toBeDisabled();
  await press(/1 Main Rd/i);
  await expect.element(page.getByText("Pin set from the address.")).toBeVisible();
  await expect.element(key("Save")).toBeEnabled();
});

test("the map's pin follows the address, and where it is dragged decides the zone and goes on the order", async () => {
  const { store, onClose, show } = openSheet();
  const { markerAt, drag } = standInMaps();
  store.setStatus({ maps_key: "key" });
  show();
  await field("Phone").fill(anna);
  // The second address shows that a map already on the page moves its marker, rather than keeping
  // the first place.
  for (const { line, lat, lng } of [home, farm]) {
    await press(new RegExp(line));
    await expect.poll(markerAt).toEqual({ lat, lng });
  }
  await expect.element(field("Map: drag the pin to the exact spot")).toBeVisible();
  await press("Deliver anyway (manager)");
  await store.approve("9999");
  await expect.element(key("Save")).toBeEnabled();

  // Still outside the zone, but somewhere else: the approval was for the farm's place and does not
  // carry over.
  drag({ lat: -29, lng: 21 });
  await expect.element(key("Save")).toBeDisabled();
  // Longitude 18.6 and latitude -33.4 are inside the square, so no approval is needed.
  const gate = { lat: -33.4, lng: 18.6 };
  drag(gate);
  await press("Save");
  await expect.poll(() => onClose).toHaveBeenCalled();
  await addLineToOrder({ sku: "COLA" });
  // The typed line stays the farm's while the zone and coordinates come from the pin.
  expect(currentOrder()?.opened.customer).toMatchObject({ address: farm.line, zone: "Near", ...gate });
});

test("without the internet, a manager allows a new address that cannot be pinned", async () => {
  const { store, onClose, show } = openSheet();
  // With no suggestion to pick and no map set up, the address has no way to a pin.
  store.handle("addressSuggest", () => ({ local: [], remote: [], note: "offline" }));
  show();
  await field("Name").fill("Ben");
  await field("Address").fill("7 New St");
  await press("Deliver anyway (manager)");
  await store.approve("9999");
  await expect.element(page.getByText("Delivery area not checked")).toBeVisible();
  await press("Save");
  await expect.poll(() => onClose).toHaveBeenCalled();

  await addLineToOrder({ sku: "COLA" });
  // No zone was found, so the fee is the 4000 under hq.
  expect(currentOrder()?.total).toBe(2000 + 4000);
  // Compared as a whole, so a zone or coordinates on the customer would fail it.
  expect(currentOrder()?.opened.customer).toEqual({ name: "Ben", address: "7 New St", outside_ok_by: "Max" });
});
