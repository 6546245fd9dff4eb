/*
 * Switches the mirrored status between two stores and compares the record in use with one newly
 * read from storage, as after a reload; the entries first stored name no store and fall to the one
 * that answers.
 */
import { expect, test } from "vitest";
import { keptStorage } from "../page/web-storage.ts";
import { createAgentRecord } from "./agent-record.ts";
import { agentMirror } from "./mirrors.ts";

test("what a device remembers of one store is no other's, also after a reload", () => {
  const opened = () => createAgentRecord(keptStorage, "test.record", (stored) => stored);
  keptStorage.writeJson("test.record", { earlier: 1 });
  const record = opened();
  const seenIn = (store: string) => {
    agentMirror.replaceStatus({ store });
    return [record, opened()].map(({ entries }) => Object.fromEntries(entries()));
  };
  expect(seenIn("s1")).toEqual([{ earlier: 1 }, { earlier: 1 }]);
  record.set("order", 2);
  expect(seenIn("s2")).toEqual([{}, {}]);
  expect(seenIn("s1")).toEqual([
    { earlier: 1, order: 2 },
    { earlier: 1, order: 2 },
  ]);
  seenIn("s2");
  // Storage holds one store's entries at a time: this write under `s2` starts from an empty record
  // and replaces those of `s1`.
  record.set("other", 3);
  expect(seenIn("s1")).toEqual([{}, {}]);
});
