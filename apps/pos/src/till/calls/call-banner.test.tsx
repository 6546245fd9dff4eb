/*
 * Puts up one table's call and checks that its Done button first carries the mark of having moved,
 * and that a click on it then sends dismissCall exactly once.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { testStore } from "#test-store";
import { CallBanner } from "./call-banner.tsx";

test("a table's call that comes under a finger is not dismissed by it", async () => {
  const store = testStore();
  store.render(() => <CallBanner />);
  store.setStatus({ calls: [{ id: "c1", table: "3", call: "bill", at: 0 }] });
  const done = page.getByRole("button", { name: "Done" });
  await expect.element(done).toHaveAttribute("data-rest", "moved");
  await done.click();
  await expect.poll(() => store.commands("dismissCall")).toHaveLength(1);
});
