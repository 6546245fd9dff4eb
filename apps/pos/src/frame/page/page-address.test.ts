/*
 * Checks how a page's address leads to its agent's socket address, and that address to the name of
 * a remote till, or null on this device. The second table covers the paths that tell page kinds
 * apart.
 */
import { expect, test } from "vitest";
import { defaultAgentUrl, isCustomerDisplayPath, isWebTillPath, remoteTillOf } from "./page-address.ts";

test.each([
  ["http://10.0.0.5:7101/kds", "ws://10.0.0.5:7101/ui", "10.0.0.5:7101"],
  ["http://10.0.0.5:7102/?agent=", "ws://10.0.0.5:7102/ui", "10.0.0.5:7102"],
  ["http://localhost:7102/", "ws://localhost:7102/ui", null],
  ["http://localhost.example:7102/", "ws://localhost.example:7102/ui", "localhost.example:7102"],
  ["http://[::1]:7101/", "ws://[::1]:7101/ui", null],
  ["http://10.0.0.5:5173/", "ws://127.0.0.1:7101/ui", null],
  ["https://pos.example/", "ws://127.0.0.1:7101/ui", null],
  ["http://10.0.0.5:7101/?agent=7200", "ws://127.0.0.1:7200/ui", null],
  ["http://10.0.0.5:7101/?agent=1@evil.example", "ws://127.0.0.1:7101/ui", null],
  ["http://10.0.0.5:8080/tillx", "ws://127.0.0.1:7101/ui", null],
])("a page at %s looks for its agent at %s", (page, agent, remoteTill) => {
  expect(defaultAgentUrl(new URL(page))).toBe(agent);
  expect(remoteTillOf(agent)).toBe(remoteTill);
});

// A web till path needs the whole segment, so "/tillx" is none. A customer display is known by the
// end of its path, so "/till/customer-display" is both.
test.each([
  ["/till", true, false],
  ["/till/kds", true, false],
  ["/tillx", false, false],
  ["/customer-display/", false, true],
  ["/till/customer-display", true, true],
  ["/customer-display/x", false, false],
])("%s: web till %s, customer display %s", (path, webTill, customerDisplay) => {
  expect([isWebTillPath(path), isCustomerDisplayPath(path)]).toEqual([webTill, customerDisplay]);
});
