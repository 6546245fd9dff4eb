/*
 * Drives the till's side of the customer display in a real browser, with the desktop bridge and
 * the channel's postMessage mocked. Orders and card states go in through agentMirror, and what the
 * feed would tell the display is read back from the recorded posts. Fake timers step over the
 * feed's 100 ms wait. The on/off switch, the channel and localStorage outlive a single test, so
 * the order of the clean-up matters.
 */
import { createSignal } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { till } from "#core/testing";
import { agentMirror } from "#frame/agent/mirrors.ts";
import type { DesktopBridge } from "#native/bridge.ts";
import { displayChannel } from "./channel.ts";
import { feedCustomerDisplay } from "./feed.ts";
import { CustomerDisplaySection } from "./section.tsx";
import { customerDisplayNote, reopenCustomerDisplay, switchCustomerDisplay } from "./switch.ts";

const call = vi.fn<DesktopBridge["call"]>();
/**
 * displayChannel keeps one channel for the page, so this spy sits on the very object that the feed
 * posts to.
 */
const posted = vi.spyOn(displayChannel(), "postMessage").mockImplementation(() => undefined);
/**
 * Dispatched by hand, as a BroadcastChannel does not deliver to itself what it posts.
 */
const hello = () => displayChannel().dispatchEvent(new MessageEvent("message", { data: { t: "hello" } }));

beforeEach(() => {
  window.__korvuDesktop = { call: call.mockReset().mockResolvedValue({ screen: "second" }) };
});

afterEach(async () => {
  vi.useRealTimers();
  // Switching off posts an "off" message of its own, so the record is cleared after it and not
  // before.
  await switchCustomerDisplay(false);
  posted.mockClear();
});

test("the display is told what changed, at most every 100 ms, and only while it is on", async () => {
  vi.useFakeTimers();
  const shop = till();
  const order_id = shop.open({ channel: "counter" }, "CHIPS");
  agentMirror.replaceState(shop.state);
  const [current, setCurrent] = createSignal<string | null>(order_id);
  const { unmount } = render(() => {
    feedCustomerDisplay(() => false, current);
    return null;
  });
  // Lets the feed's wait run out, then takes the recorded posts away, so each call returns just
  // what came since the last one.
  const sent = () => {
    vi.advanceTimersByTime(100);
    return posted.mock.calls.splice(0).map(([message]) => message.s);
  };

  // While the display is off there is no latest snapshot, so even a hello gets no answer.
  hello();
  expect(sent()).toEqual([]);
  await switchCustomerDisplay(true);
  // Nine changes inside one wait: the first starts the timer and the rest join it, so a single
  // snapshot goes out with 1 + 9 = 10 items.
  for (let more = 0; more < 9; more++) {
    shop.add(order_id, "CHIPS");
    agentMirror.replaceState(shop.state);
  }
  expect(sent()).toMatchObject([{ state: "order", count: 10 }]);
  // The snapshot is made anew but its JSON is the same, so nothing is sent. The hello after it
  // skips that comparison.
  agentMirror.replaceStatus({ card: [] });
  expect(sent()).toEqual([]);
  hello();
  expect(sent()).toHaveLength(1);

  // A card sale in state "unknown" still counts as under way, and shows as paying though the pay
  // dialog is closed.
  agentMirror.replaceStatus({
    card: [{ reference: "C", order_id, kind: "sale", amount: 1, state: "unknown" }],
  });
  expect(sent()).toMatchObject([{ state: "paying", card_waiting: true }]);
  setCurrent(null);
  // Unmounted before the 100 ms are over: the feed's clean-up sends the idle state at once.
  unmount();
  expect(sent()).toMatchObject([{ state: "idle" }]);
});

test("of two tabs, the display follows the one in which somebody pressed last", async () => {
  vi.useFakeTimers();
  await switchCustomerDisplay(true);
  const { unmount } = render(() => {
    feedCustomerDisplay(
      () => false,
      () => null,
    );
    return null;
  });
  const answers = () => {
    vi.advanceTimersByTime(100);
    hello();
    return posted.mock.calls.splice(0).length > 0;
  };
  const key = "korvu.customerDisplay.tab";
  // A browser fires storage events in the other tabs, not in the one that wrote, so the other
  // tab's press is played by hand.
  const otherTabPresses = (newValue: string | null) =>
    window.dispatchEvent(new StorageEvent("storage", { key, newValue }));

  expect(answers()).toBe(true);
  otherTabPresses("other");
  expect(answers()).toBe(false);
  window.dispatchEvent(new PointerEvent("pointerdown"));
  expect(answers()).toBe(true);
  otherTabPresses("other");
  // Null is what a tab leaves behind when its page goes away; with no holder, this tab feeds again
  // without a press.
  otherTabPresses(null);
  expect(answers()).toBe(true);
  unmount();
  // The press above stored this tab's id, and unmounting does not remove it.
  localStorage.removeItem(key);
});

test("the section switches the desktop's second screen and says how that went", async () => {
  const screen = render(() => <CustomerDisplaySection />);
  await screen.getByRole("button", { name: "Switch on" }).click();
  await expect.element(screen.getByText("Showing full screen on the second screen.")).toBeVisible();
  expect(call).toHaveBeenCalledWith("customer_display", {
    on: true,
    url: `${location.origin}/customer-display`,
  });
  expect(localStorage.getItem("korvu.customerDisplay")).toBe("1");

  // Switching on while already on asks the desktop again, and the note follows the new answer.
  call.mockResolvedValue({ screen: "window" });
  await switchCustomerDisplay(true);
  expect(customerDisplayNote()).toMatch(/^Only one screen was found/);
  call.mockRejectedValue(new Error("no monitor"));
  await switchCustomerDisplay(true);
  expect(customerDisplayNote()).toBe("The customer display couldn't open: no monitor");

  await switchCustomerDisplay(false);
  expect(call).toHaveBeenLastCalledWith("customer_display", { on: false });
  expect(posted).toHaveBeenLastCalledWith({ t: "off" });
  expect([customerDisplayNote(), localStorage.getItem("korvu.customerDisplay")]).toEqual(["", null]);
});

test("a browser opens a pop-up, says when that is blocked, and closes it again", async () => {
  delete window.__korvuDesktop;
  // A browser returns null from open when it blocks the pop-up.
  const open = vi.spyOn(window, "open").mockReturnValueOnce(null);
  await switchCustomerDisplay(true);
  expect(customerDisplayNote()).toMatch(/^The browser blocked/);

  // The test's own window plays the pop-up below, so close must do nothing or it would act on the
  // test page.
  const close = vi.spyOn(window, "close").mockImplementation(() => undefined);
  open.mockReturnValueOnce(window);
  await reopenCustomerDisplay();
  expect(customerDisplayNote()).toMatch(/^Opened in a new window/);
  await switchCustomerDisplay(false);
  expect(close).toHaveBeenCalledOnce();
});
