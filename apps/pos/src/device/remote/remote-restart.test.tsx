/*
 * Drives the rendered restart banner as head office, the staff and the desktop app would, under
 * fake time. Each test builds its own till, sends it requests over the line, and lets the clock
 * run. The outcome is read in three places: the text on the screen, the messages sent back, and
 * the commands that reached the desktop app.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { setLinkStatus } from "#frame/agent/link-state.ts";
import {
  desktopApp,
  headOfficeLine,
  pressNow,
  shownText,
} from "../../../../../tests/component/head-office-line.ts";
import { RemoteRestart } from "./remote-restart.tsx";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The async form also lets pending promises settle between timers, which is why ask() passes 0 ms
 * after its message.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

function till(desktop: Parameters<typeof desktopApp>[0] = {}) {
  const line = headOfficeLine();
  const calls = desktopApp(desktop);
  line.store.render(() => <RemoteRestart />);
  async function ask(id: string) {
    line.tell({ t: "restart", op: "ask", id, name: "Thandi" });
    await pass(0);
  }
  // The question whether an update is ready is left out, so that the list holds only commands that
  // change something.
  return { ...line, ask, restarts: () => calls().filter((command) => command !== "update_status") };
}

test("a sale or an unsaved form refuses a restart, lets the staff cancel one, and cancels one that it outlasts", async () => {
  const { store, ask, sent, openSale, endSale, openForm, restarts } = till();
  // A card payment that is still waiting refuses the restart by itself, without openSale().
  store.setStatus({ card: [{ reference: "c", kind: "sale", order_id: "o", amount: 100, state: "waiting" }] });
  await ask("card");
  expect(shownText()).toContain("Head office wanted to restart Korvu; not while a sale is open.");
  store.setStatus({ card: [] });
  const closeForm = openForm();
  await ask("form");
  expect(shownText()).toContain("Restart stopped: Unsaved work is open on the till.");
  closeForm();

  await ask("pressed");
  // With no work open the staff get no Cancel button; the sale opened next brings it while the
  // countdown runs.
  expect(shownText()).not.toContain("Cancel");
  openSale();
  pressNow("Cancel");
  endSale();
  await ask("outlasted");
  openSale();
  // The sale stays open past the end of the count, which cancels the restart instead of postponing
  // it.
  await pass(60_000);
  endSale();
  await ask("form pressed");
  openForm();
  pressNow("Cancel");
  // Extra fields are not compared, but the number and order of the messages are, so an unexpected
  // one fails the test.
  expect(sent).toMatchObject([
    { op: "refused", id: "card" },
    { op: "refused", id: "form", why: "Unsaved work is open on the till" },
    { op: "counting", id: "pressed" },
    { op: "cancelled", id: "pressed", why: "Cancelled at the till: a sale is open" },
    { op: "counting", id: "outlasted" },
    { op: "cancelled", id: "outlasted", why: "A sale was started at the till" },
    { op: "counting", id: "form pressed" },
    { op: "cancelled", id: "form pressed", why: "Unsaved work is open on the till" },
  ]);
  expect(restarts()).toEqual([]);
});

test("head office's end and a lost link drop the countdown", async () => {
  const { ask, tell, restarts } = till();
  await ask("a");
  // An end that names another request leaves this countdown running.
  tell({ t: "restart", op: "end", id: "other" });
  await pass(9500);
  // Of the 10 s, 9.5 are gone; the remaining half second is shown rounded up to 1.
  expect(shownText()).toContain("Head office is restarting Korvu in 1 s · Thandi");
  tell({ t: "restart", op: "end", id: "a", why: "Wrong till." });
  expect(shownText()).toContain("Restart stopped: Wrong till.");
  await ask("b");
  setLinkStatus("closed");
  await pass(60_000);
  expect(restarts()).toEqual([]);
});

test("an update that does not start is reported, and the app restarts without it", async () => {
  const { ask, sent, restarts } = till({
    update_status: () => ({ version: "3.2.0" }),
    // Rejects with a bare string. The reason reported below has lost the "Error:" prefix and the
    // spaces after it.
    update_now: () => Promise.reject("Error:  disk full"),
  });
  await ask("a");
  // A request during a running countdown gets no answer at all, as the list of sent messages
  // shows.
  await ask("ignored");
  expect(shownText()).toContain("Head office is restarting Korvu and updating to 3.2.0 in 10 s");
  // Ten seconds for the countdown, and a little more for the failed update and the restart that
  // follows.
  await pass(10_600);
  expect(sent).toEqual([
    { t: "restart", op: "counting", id: "a", update: "3.2.0" },
    { t: "restart", op: "restarting", id: "a", update: "3.2.0" },
    { t: "restart", op: "restarting", id: "a", why: "disk full" },
  ]);
  expect(restarts()).toEqual(["update_now", "restart_app"]);
});

test("the restart after an update that hangs waits for the sale, and is given up when it does nothing", async () => {
  const { ask, openSale, endSale, restarts } = till({ update_status: () => ({ version: "3.2.0" }) });
  await ask("a");
  await pass(20_000);
  openSale();
  // Five minutes with an open sale bring no restart; it comes within a second of the sale's end.
  await pass(300_000);
  expect(restarts()).toEqual(["update_now"]);
  endSale();
  await pass(1000);
  expect(restarts()).toEqual(["update_now", "restart_app"]);
  expect(shownText()).toContain("Restarting Korvu…");
  // Once the restart has had no effect for two minutes, the till accepts a new request and counts
  // from 10 again.
  await pass(120_000);
  await ask("b");
  expect(shownText()).toContain("in 10 s");
});
