/*
 * Checks the counting of leave days and each refusal's text, varying one base request that runs
 * from a Friday to a Monday.
 */
import { expect, test } from "vitest";
import { LeaveError, validateLeaveRequest } from "./leave.ts";

const fridayToMonday = { staff: " ann ", kind: "annual", from: "2024-03-08", to: "2024-03-11" };

// Of the four calendar days two are worked in a five-day week, three if Saturday counts, and one
// if Monday is a holiday. Given days round to halves: 1.3 becomes 1.5. An empty or null `days`
// counts as not given.
test.each([
  [{}, {}, 2],
  [{ days: "" }, { daysWeek: 6 }, 3],
  [{ days: null }, { holidays: new Set(["2024-03-11"]) }, 1],
  [{ to: undefined }, {}, 1],
  [{ days: 1.3 }, {}, 1.5],
])("%j in the week %o counts %d days", (rest, week, days) => {
  expect(validateLeaveRequest({ ...fridayToMonday, ...rest }, week)).toMatchObject({
    staff: "ann",
    days,
    reason: "",
  });
});

test.each([
  [{ staff: " " }, "Pick the staff member"],
  [{ kind: "garden" }, "Pick the kind of leave"],
  [{ to: "2024-03-07" }, "From and to as YYYY-MM-DD, from first"],
  [{ from: "2024-02-31" }, "From and to as YYYY-MM-DD, from first"],
  [{ to: "2025-03-10" }, "At most a year at a time"],
  [{ from: "2024-03-09", to: "2024-03-10" }, "Days: a half day or more"],
  [{ days: "some" }, "Days: a half day or more"],
])("%j is refused: %s", (rest, text) => {
  expect(() => validateLeaveRequest({ ...fridayToMonday, ...rest })).toThrow(new LeaveError(text));
});
