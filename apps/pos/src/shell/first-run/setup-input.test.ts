/*
 * Pins down how set-up text is read: codes are cleaned and cut, links are picked out of a
 * sentence, and till addresses get a port.
 */
import { expect, test } from "vitest";
import { normCode, setupLink, tillAddress } from "./setup-input.ts";

// "abcd 23456" becomes ABCD23456, is cut to eight characters and only then gets its dash, so the 6
// is lost.
test.each([
  ["abcd 23456", "ABCD-2345"],
  ["ab-cd-", "ABCD"],
  ["äbcde2", "BCDE-2"],
])("the code %j is %s", (text, code) => {
  expect(normCode(text)).toBe(code);
});

// "/tills" fails because "/till" must be followed by a slash or the end, and "barcode=" because
// "code=" must follow "?" or "&".
test.each([
  ["Open https://hq/till/s/abc today", "https://hq/till/s/abc"],
  ["https://hq/till#a=1&setup=x", "https://hq/till#a=1&setup=x"],
  ["https://hq/till/kds?code=X", "https://hq/till/kds?code=X"],
  ["https://hq/tills/s/abc?code=X", undefined],
  ["https://hq/till/s/?barcode=X", undefined],
  ["https://[/till/s/abc", undefined],
  ["http://192.168.1.9/till/s/abc", undefined],
])("the link in %j is %s", (text, link) => {
  expect(setupLink(text, false)?.href).toBe(link);
});

test("in development a private address may do without https", () => {
  const hosts = ["localhost:8080", "192.168.1.9", "172.32.0.1", "10.0.0.1.example"];
  expect(hosts.filter((host) => setupLink(`http://${host}/till/s/abc`, true))).toEqual(hosts.slice(0, 2));
});

test.each([
  [" till-1 ", "till-1:7101"],
  ["http://192.168.1.10:7102/kds?x=1", "192.168.1.10:7102"],
  ["me@host:1", undefined],
  ["", undefined],
])("the till at %j is %s", (text, address) => {
  expect(tillAddress(text)).toBe(address);
});
