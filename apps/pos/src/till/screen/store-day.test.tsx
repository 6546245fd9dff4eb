/*
 * Draws the whole till against a test store and checks what outlasts a change of day, shift or
 * operator: open forms, payments, a counted float, the signed-in person and the guest. Commands
 * run on `store.till` play another till or the agent, while `press` plays the person at this one.
 * Tests with real time wait for the screen through retrying expectations; those with fake timers
 * move the clock themselves and read the state at once. The current order lives outside the drawn
 * tree, so tests that may leave one behind reset it when they finish.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { cleanup } from "vitest-browser-solid";
import { type DeviceRole, dayMs, localDay, minuteMs } from "#core";
import { testStaff } from "#core/testing";
import { override } from "#frame/agent/mirrors.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { key, press, testStore } from "#test-store";
import { setStoreClock } from "#ui/clock.ts";
import { isCovered } from "#ui/layers.ts";
import { currentOperator, setOperator } from "../../staff/index.ts";
import {
  currentOrderId,
  orderAccount,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderAccount,
} from "../entry/order-entry.ts";
import { TillScreen } from "./till-screen.tsx";

const gate = page.getByRole("dialog", { name: "Sign in to sell" });
const float = page.getByRole("textbox", { name: "Float (R)" });
const approval = page.getByRole("dialog", { name: "Manager approval" });

/**
 * No shift is open, so cash needs a float first. The default role is handheld because a "till"
 * would be met by the float prompt, which covers the buttons that these tests press.
 */
function till(operator: string, role: DeviceRole = "handheld") {
  const store = testStore({ agent: { role }, shiftOpen: false, staff: testStaff, operator });
  store.render(TillScreen);
  return store;
}

test("a day that another till closes leaves a half-filled form open, to be saved", async () => {
  const store = till("max");
  await press("Stock & cash");
  await press(/^Cash drawer/);
  const field = page.getByRole("dialog").getByRole("textbox").first();
  await field.fill("750");
  // The typed amount has to count as work before the day closes, since keepWorkPastTheDay closes a
  // sheet that holds none.
  expect(inUse()).toBe("work");
  store.till.run("closeDay", { force: true });
  // This text belongs to OpenDayScreen, so the selling screen is gone while the form above it
  // remains.
  await expect.element(page.getByText(/^Today .* was closed/)).toBeInTheDocument();
  await expect.element(field).toHaveValue("750");
  await expect
    .element(page.getByText(/^Trading day .* closed · Save or close what is open first/))
    .toBeVisible();
  await press("Open shift");
  // Floats are kept in cents: 750 typed in rand becomes 75_000.
  await expect.poll(() => store.till.state.cash?.open).toMatchObject([{ float: 75_000 }]);
});

test("a customer whose cash is in hand as another till closes the day can still pay", async () => {
  const store = till("ann");
  // With a shift already open, even at a float of 0, the payment is not interrupted by the float
  // prompt.
  store.till.run("openShift", { float: 0 });
  const order_id = store.till.open({ channel: "counter" }, "BURGER");
  setCurrentOrderId(order_id);
  onTestFinished(resetOrderEntry);
  await press(/^Pay R65/);
  await press(/^R100/);
  store.till.run("closeDay", { force: true });
  await expect.element(page.getByText(/^Trading day .* closed · Save or close/)).toBeVisible();
  // R100 in hand for an order of R65 leaves R35 change. The day is already closed at this point.
  await press(/^Take cash · change R35/);
  await expect.poll(() => store.till.order(order_id).status).toBe("closed");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("a float that was counted is still there after whoever counted it had to sign in again", async () => {
  const store = till("max", "till");
  await float.fill("640");
  const max = currentOperator();
  // The pending sign-in pauses OpeningFloat and takes its prompt away. The typed amount survives
  // because it is held in OpeningFloat, not in the prompt.
  setOperator(null);
  await expect.element(gate).toBeVisible();
  setOperator(max);
  await expect.element(float).toHaveValue("640.00");
  await press("Start shift");
  await expect.poll(() => store.till.state.cash?.open).toMatchObject([{ float: 64_000 }]);
});

test("a handheld's drawer is opened by the first cash that it takes", async () => {
  const store = till("ann", "handheld");
  const order_id = store.till.open({ channel: "counter" }, "BURGER");
  setCurrentOrderId(order_id);
  onTestFinished(resetOrderEntry);
  await press(/^Pay R65/);
  // A handheld is not asked in advance. Only taking cash brings up the prompt, and starting the
  // shift then lets the same payment go through.
  expect(float.query()).toBeNull();
  await press(/^Take cash/);
  await press("Start shift");
  await expect.poll(() => store.till.order(order_id).status).toBe("closed");
  expect(store.till.state.cash?.open).toMatchObject([{ cash_sales: 6500 }]);
});

test("a till's phone asks for no float, and whoever counts it at the till is told who has opened the shift", async () => {
  const desk = () => page.viewport(1280, 800);
  onTestFinished(desk);
  await page.viewport(390, 844);
  const store = till("ann", "till");
  // Waits until the till is drawn. The query after it does not retry, and would also find nothing
  // on an empty page.
  await expect.element(page.getByRole("button", { name: "Stock & cash" })).toBeInTheDocument();
  expect(float.query()).toBeNull();
  // On the wide screen the till has a drawer to count, so the prompt appears and OpeningFloat
  // notes that somebody is counting. That is why Ben's shift is announced and does not just make
  // the prompt vanish.
  await desk();
  await expect.element(float).toBeVisible();
  store.till.staff = "Ben";
  store.till.run("openShift", { float: 20_000 });
  await expect.element(page.getByText("Ben · Shift opened with a float of R200.00")).toBeVisible();
  await press("Close");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("who is clocked out from afar leaves no manager's question behind, nor a sheet that is used by nobody", async () => {
  const store = till("ann");
  store.till.run("clockIn", { staff_id: "ann" });
  await press("Stock & cash");
  await expect.element(approval).toBeVisible();
  store.till.run("clockOut", { staff_id: "ann" });
  await expect.element(gate).toBeVisible();
  // In order: nobody is signed in, the manager's question is gone, and no sheet is left to close.
  // The visible gate shows that the clock-out has arrived, so one reading is enough.
  expect([currentOperator(), approval.query(), key("Close").query()]).toEqual([null, null, null]);
});

test("a form that is answered after its operator has left does not lead past the sign-in gate", async () => {
  const store = till("max");
  store.till.run("clockIn", { staff_id: "max" });
  await press("Stock & cash");
  await press(/^Cash drawer/);
  // Holds back the reply to "openShift" until `answer()` is called, so that the operator is gone
  // before it comes.
  const answer = store.hold("openShift");
  await press("Open shift");
  store.till.run("clockOut", { staff_id: "max" });
  await expect.element(gate).toBeVisible();
  answer();
  // Shows that the late reply did move the form on, without which the gate's staying in front
  // would prove nothing.
  await expect.element(page.getByRole("button", { name: /^Pay out/ })).toBeInTheDocument();
  expect(isCovered(gate.element())).toBe(false);
});

test("neither who closed the day nor its last order and guest are there the next morning, though the tablet has slept", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Starting at nine keeps the first eight hours within the same date: they end at 17:00.
  vi.setSystemTime(new Date().setHours(9));
  const store = till("max");
  // Setting the system time fires no timers, which is how a sleeping tablet behaves. The touch
  // afterwards is the first that the page notices of the time gone by.
  const nightPasses = () => {
    vi.setSystemTime(Date.now() + 8 * 3_600_000);
    document.body.dispatchEvent(new PointerEvent("pointerdown"));
    return currentOperator()?.name;
  };
  // Eight idle hours alone, on the same date and with the day open, sign nobody out.
  expect(nightPasses()).toBe("Max");
  const order_id = store.till.open({ channel: "counter" }, "COLA");
  setCurrentOrderId(order_id);
  store.till.run("addPayment", { order_id, method: "cash" });
  store.till.run("closeOrder", { order_id });
  store.till.run("closeDay");
  expect(currentOrderId()).toBeNull();
  setOrderAccount({ number: "12", name: "Mrs Dube", account_id: "w12", estate: "Oaks" });
  // Another eight hours lead from 17:00 to one in the morning, after the day was closed.
  expect(nightPasses()).toBeUndefined();
  store.till.run("openDay", { business_day: "2099-01-01" });
  // The guest was set after closing, so it is the new trading day that clears it, there being no
  // current order to keep it for.
  expect(orderAccount()).toBeNull();

  // This one still sleeps as another till opens the next day.
  setOperator({ id: "max", name: "Max", role: "manager" });
  store.till.run("closeDay");
  // No touch follows this jump, so the opening of the next day has to sign Max out by itself.
  vi.setSystemTime(Date.now() + 8 * 3_600_000);
  store.till.run("openDay", { business_day: "2099-01-02" });
  expect(currentOperator()).toBeNull();

  // And this one hears of that only after somebody has touched it.
  setOperator({ id: "max", name: "Max", role: "manager" });
  // The closing and opening below stay unknown to this device until `hear()`. Until then the touch
  // leaves Max signed in.
  const hear = store.holdState();
  store.till.run("closeDay");
  store.till.run("openDay", { business_day: "2099-01-04" });
  expect(nightPasses()).toBe("Max");
  hear();
  expect(currentOperator()).toBeNull();

  // Nobody has closed this day.
  setOperator({ id: "max", name: "Max", role: "manager" });
  store.till.run("closeDay");
  store.till.run("openDay", { business_day: "2001-01-01" });
  expect(nightPasses()).toBeUndefined();

  // Nor this one, and the tablet has slept all night.
  setOperator({ id: "max", name: "Max", role: "manager" });
  store.till.run("closeDay");
  store.till.run("openDay", { business_day: localDay(Date.now()) });
  document.body.dispatchEvent(new PointerEvent("pointerdown"));
  // At 36 hours the date has changed whatever the hour was before.
  vi.setSystemTime(Date.now() + 36 * 3_600_000);
  const pressed = vi.fn();
  document.body.addEventListener("pointerdown", pressed, { once: true });
  document.body.dispatchEvent(new PointerEvent("pointerdown"));
  expect(currentOperator()).toBeNull();
  // The touch that ends the sleep must not reach the page, where it could press something for a
  // person who is no longer signed in.
  expect(pressed).not.toHaveBeenCalled();

  // Here the browser was closed, and brings back its tab.
  setOperator({ id: "max", name: "Max", role: "manager" });
  store.till.run("closeDay");
  cleanup();
  vi.setSystemTime(Date.now() + 8 * 3_600_000);
  store.till.run("openDay", { business_day: "2099-01-03" });
  store.render(TillScreen);
  expect(currentOperator()).toBeNull();
});

test("whoever sells while the device's date is put right stays signed in", () => {
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    setStoreClock(0);
  });
  till("max");
  setOperator({ id: "max", name: "Max", role: "manager" });
  const jumpMs = 2 * dayMs;
  vi.setSystemTime(Date.now() + jumpMs);
  setStoreClock(0);
  // The offset cancels the jump: two days forward on the device and two days back make the store's
  // time what it was.
  setStoreClock(-jumpMs);
  vi.advanceTimersByTime(minuteMs);
  expect(currentOperator()?.name).toBe("Max");

  // The counter-check: without the offset the two days do count, and the same minute of timers
  // signs Max out.
  setStoreClock(0);
  vi.advanceTimersByTime(minuteMs);
  expect(currentOperator()).toBeNull();
});

test("a platform's order is heard and seen with no day open, and heard while somebody practises", () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // Each chime creates one oscillator here, so the calls count the chimes.
  const chime = vi.spyOn(AudioContext.prototype, "createOscillator");
  onTestFinished(() => chime.mockRestore());
  const store = testStore({ agent: { role: "handheld" }, dayOpen: false });
  store.render(TillScreen);
  const offer = { key: "k", source: "mrd", via: "direct", service: "delivery", auto_accept: false } as const;
  const summary = { lines: [], total: 0 };
  store.setStatus({ offers: [{ ...offer, summary, expires_at: Date.now() + 90_000 }] });
  expect(chime).toHaveBeenCalledTimes(1);
  expect(page.getByText("New Mr D order").query()).not.toBeNull();

  setOverrideLink({ send: vi.fn(), close: vi.fn() });
  onTestFinished(() => setOverrideLink(null));
  // The practice's own status holds no offers, so the second chime can come only from the real
  // store's order. At 15 seconds that offer, which lasts 90, is still open.
  override()?.mirror.replaceStatus({});
  vi.advanceTimersByTime(15_000);
  expect(chime).toHaveBeenCalledTimes(2);
});
