/*
 * Renders ScreenRequests in a browser page on a test store and checks which banner texts appear.
 * The cases cover overlong names, names that are no text, and a screen that guests look at. They
 * share one well-formed request, whose code is REAL.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { testStore } from "#test-store";
import { ScreenRequests } from "./screen-requests.tsx";

/**
 * "Kitchen" and 33 marks make 40 characters, so the false code starts at the 41st and has to be
 * cut away.
 */
const name = `Kitchen${"!".repeat(33)}(code FAKE)`;
const status = { screen_requests: [{ id: "r1", name, ip: "10.0.0.4", code: "REAL", till: "bar" }] };

test("a screen's own name is cut, and the till at which it asks is named", async () => {
  testStore({ status }).render(ScreenRequests);
  await expect.element(page.getByText("! (10.0.0.4, code REAL) wants to connect at bar")).toBeVisible();
});

test("a device without a name hides nobody's request", async () => {
  const odd = [undefined, { first: "Kitchen" }].map((nameless, place) => ({
    id: `odd${place}`,
    name: nameless,
    ip: `10.0.0.${place}`,
    code: "ODD",
  }));
  testStore({ status: { screen_requests: [...odd, ...status.screen_requests] } }).render(ScreenRequests);
  await expect.element(page.getByText("(10.0.0.1, code ODD) wants to connect")).toBeVisible();
  await expect.element(page.getByText("(10.0.0.4, code REAL) wants to connect at bar")).toBeVisible();
});

test("guests are shown no request on a menu board", () => {
  testStore({ status, dayOpen: false, agent: { role: "board" } }).render(ScreenRequests);
  expect(page.getByText("wants to connect").query()).toBeNull();
});
