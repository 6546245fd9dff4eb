/*
 * Takes one framed screen through a failure, a retry and the loss of its store, all in the same
 * rendering.
 */
import { expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { introduceAgent } from "../agent/mirrors.ts";
import { ScreenFrame } from "./screen-frame.tsx";

test("a screen that fails can be drawn again, and gives way while the device has no store", async () => {
  vi.spyOn(console, "error").mockImplementation(() => undefined);
  // A plain variable, not a signal: changing it redraws nothing, so only the button can bring the
  // screen back.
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

  // Only an explicit false hides the screen; until here it was drawn without any word on pairing.
  introduceAgent({ device: "till-1", role: "till", paired: false });
  await expect.element(screen.getByText("Selling")).not.toBeInTheDocument();
});
