/*
 * Plays the two ends of joining a device against a test store: the screen that scans or types a
 * code, and the page that makes one. Both tests press real buttons and then compare the commands
 * that reached the store. They also hold on to what must not happen, such as a second offer to an
 * older till or a code made without a manager.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { testStaff } from "#core/testing";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { key, press, testStore } from "#test-store";
import { JoinStore } from "./join-store.tsx";
import { PairScreen } from "./pair-screen.tsx";

/**
 * One keydown for each character and then Enter, all on the body, so no field needs the focus.
 */
function scan(text: string): void {
  for (const key of [...text, "Enter"]) document.body.dispatchEvent(new KeyboardEvent("keydown", { key }));
}

test("a scan joins at once, and a till with older pairing gets the code only when asked, once", async () => {
  const store = testStore();
  const older = "10.0.0.9:7101";
  // Waits until `count` pair commands have arrived, then answers the newest by its rid with a
  // refusal that names the older till.
  const refuseWithOlder = async (count: number) => {
    await expect.poll(() => store.commands("pair")).toHaveLength(count);
    const rid = store.received.at(-1)?.rid ?? "";
    handleAgentMessage({ t: "ack", rid, ok: false, error: "That till is older", result: { older } });
  };
  store.hold("pair");
  store.render(JoinStore);
  scan("6001234567890");
  await expect.element(page.getByText("That isn't a Korvu join code.")).toBeVisible();

  scan("KORVU-JOIN:abcd2345@10.0.0.9:7101,v2");
  await refuseWithOlder(1);
  await press(`Send the code to ${older}`);
  await refuseWithOlder(2);
  await expect.element(key("Join store")).toBeEnabled();
  // The second refusal names the same older till again, yet the offer must not come back.
  expect(key(`Send the code to ${older}`).query()).toBeNull();

  await userEvent.fill(page.getByLabelText("Join code"), "wxyz6789");
  await press("Join store");
  const scanned = { code: "ABCD-2345", hosts: [older], secure: true };
  // The scan's v2 mark became `secure`, and `older` is added only after the press. The typed code
  // carries neither.
  expect(store.commands("pair")).toEqual([scanned, { ...scanned, older }, { code: "WXYZ6789", hosts: [] }]);
});

test("the page for adding a device needs a manager for a code, and again once that code has run out", async () => {
  const createJoinCode = () => ({ code: "ABCD-2345", port: 7101, expires: Date.now() + 600_000 });
  const store = testStore({ staff: testStaff, handlers: { createJoinCode } });
  store.render(PairScreen);
  await press("kds");
  await press("Make a join code");
  await press("Close");
  await press("Make a join code");
  expect(store.commands("createJoinCode")).toEqual([]);
  await store.approve("9999");
  await expect.element(page.getByRole("img", { name: "QR code for join code ABCD-2345" })).toBeVisible();
  expect(store.commands("createJoinCode")).toEqual([{ role: "kds" }]);
  // Moves the clock on by 600,000 ms: the code has run out, and so has the approval, which counts
  // for 160,000 ms.
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 600_000);
  onTestFinished(() => clock.mockRestore());
  await press("Make a join code");
  await expect.element(page.getByText("settings are for managers")).toBeVisible();
});
