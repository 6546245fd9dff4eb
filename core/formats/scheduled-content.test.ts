/*
 * One schedule is asked at three instants around its windows' edges; `toStrictEqual` also fails on
 * a key that is present but undefined.
 */
import { expect, test } from "vitest";
import { scheduledContent } from "./scheduled-content.ts";

test("the open window that began last wins, the first listed on a tie, else the standing content", () => {
  const scheduled = [
    { id: "summer", from: 10, content: "ices", release: 2 },
    { id: "match", from: 20, to: 30, content: "wings" },
    { id: "rival", from: 20, to: 30, content: "ribs" },
  ];
  const at = (instant: number) => scheduledContent({ content: "menu", release: 1, scheduled }, instant);
  expect(at(9)).toStrictEqual({ content: "menu", release: 1 });
  expect(at(20)).toStrictEqual({ content: "wings", window: "match" });
  // An end is exclusive: at 30 both short windows are closed and the endless one is left.
  expect(at(30)).toStrictEqual({ content: "ices", release: 2, window: "summer" });
});
