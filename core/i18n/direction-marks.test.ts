/*
 * Checks that the isolate around a left-to-right name closes after its last vowel sign.
 */
import { expect, test } from "vitest";
import { withDirectionMarks } from "./direction-marks.ts";

test("a name keeps the vowel sign that it ends with", () => {
  expect(withDirectionMarks("البيع باسم राधा", "rtl")).toBe("البيع باسم \u2066राधा\u2069");
});
