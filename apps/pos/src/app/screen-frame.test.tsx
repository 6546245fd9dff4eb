/*
 * Draws small components inside the screen frame and checks how the failure notice gives way: to a
 * press of the button, or to news from the agent after a rest. It also checks that a device
 * without a store loses its screen. Agent messages go straight to their handler, so no link is
 * needed, and console errors are silenced because the failures are meant.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { introduceAgent } from "#frame/agent/mirrors.ts";
import { ScreenFrame } from "./screen-frame.tsx";

test("a screen that fails can be drawn again, and gives way while the device has no store", async () => {
  vi.spyOn(console, "error").mockImplementation(() => undefined);
  // A plain variable, no signal: changing it redraws nothing until the button is pressed.
  let broken = true;
  const Framed = ScreenFrame(() => {
    if (broken) throw new Error("broken");
    return <p>Selling</p>;
  });
  const screen = render(() => <Framed />);
  await expect.element(screen.getByText("Something went wrong on this screen.")).toBeVisible();

  broken = false;
  await screen.getByRole("button", { name: "Try again" }).click();
  await expect.element(screen.getByText("Selling")).toBeVisible();

  introduceAgent({ device: "till-1", role: "till", paired: false });
  await expect.element(screen.getByText("Selling")).not.toBeInTheDocument();
});

test("a failed screen tries again by itself when the agent has news, but not at every message", () => {
  vi.spyOn(console, "error").mockImplementation(() => undefined);
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const tell = (outbox: number) => handleAgentMessage({ t: "status", status: { outbox } });
  const draw = vi.fn(() => <p>{"•".repeat(agentStore.status?.outbox ?? 0)}</p>);
  const Framed = ScreenFrame(draw);
  introduceAgent({ device: "board-1", role: "board" });
  const { container } = render(() => <Framed />);

  // A negative count makes repeat() throw. A minute's rest without further news brings no second
  // draw.
  tell(-1);
  vi.advanceTimersByTime(60_000);
  expect(draw).toHaveBeenCalledTimes(1);
  // The first message triggers the retry, which fails on -2. The other two fall within the new
  // rest of three seconds, so the good value 2 is drawn only after it.
  for (const outbox of [-2, -3, 2]) tell(outbox);
  expect(draw).toHaveBeenCalledTimes(2);
  expect(container.textContent).toContain("Something went wrong");

  vi.advanceTimersByTime(3000);
  expect(container.textContent).toBe("••");
});
