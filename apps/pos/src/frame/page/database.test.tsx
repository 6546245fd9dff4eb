/*
 * Opens one database over two connections, as two tabs would, and takes it through a write, a
 * failed write and a deletion.
 */
import { expect, test } from "vitest";
import { createDatabase } from "./database.ts";

const openTab = () =>
  createDatabase<{ kv: unknown; events: { id: string } }>("database-test", {
    kv: {},
    events: { keyPath: "id" },
  });

test("a write is kept whole or not at all, and a drop reaches every tab", async () => {
  const [first, second] = [openTab(), openTab()];
  await first.write(({ put }) => {
    put("events", { id: "b" });
    put("events", { id: "a" });
    put("kv", 2, "seq");
  });
  const spoiled = first.write(({ put }) => {
    put("events", { id: "c" });
    // Cloning fails while the callback runs, after "c" was put, so only the abort in `transact`
    // keeps "c" out.
    put("kv", () => "a function cannot be stored", "seq");
  });
  await expect(spoiled).rejects.toThrow("could not be cloned");
  // The order is that of the keys, not of the writes.
  expect(await second.getAll("events")).toEqual([{ id: "a" }, { id: "b" }]);
  expect(await second.get("kv", "seq")).toBe(2);

  await first.drop();
  expect(await second.get("kv", "seq")).toBeUndefined();
  expect(await first.getAll("events")).toEqual([]);
});
