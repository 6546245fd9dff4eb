/*
 * Checks which addresses the shell takes over, given the signs of a device that it runs on.
 */
import { expect, test } from "vitest";
import { isShellPage } from "./own-page.ts";

const browser = { hasBridge: false, hasSettings: false, orderReady: false };
/**
 * With all signs set, a false result can only come from the path.
 */
const everySign = { hasBridge: true, hasSettings: true, orderReady: true };

// A row names just the signs that differ from a plain browser.
test.each([
  ["/kds?mock=1", {}, false],
  ["/?korvu-settings=0", {}, false],
  ["/?korvu-settings=1", {}, true],
  ["/?korvu-setup=1", {}, true],
  ["/kds", { hasBridge: true }, true],
  ["/tills", { hasSettings: true }, true],
  ["/", { orderReady: true }, true],
  ["/till?korvu-setup=1", everySign, false],
  ["/till/kds", everySign, false],
  ["/customer-display/", everySign, false],
])("%s with %o is the shell's: %s", (path, signs, expected) => {
  expect(isShellPage(new URL(path, "https://app"), { ...browser, ...signs })).toBe(expected);
});
