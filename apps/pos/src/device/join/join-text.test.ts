/*
 * Pins down the join text in both directions, what a scan or typing is read as and what a QR code
 * gets to hold, and the order in which a page offers its addresses. The functions are pure, so no
 * store or page is needed.
 */
import { expect, test } from "vitest";
import { joinText, offeredAddresses, parseJoinCode } from "./join-text.ts";

const code = "ABCD-2345";
/**
 * One more than the four that fit, so reading and writing both have to drop e:10.
 */
const five = ["a:10", "b:10", "[fe80::1]:7101", "d:10", "e:10"];

test.each([
  [" korvu-join:abcd2345 ", { code, hosts: [], v2: false }],
  ["abcd-2345", { code, hosts: [], v2: false }],
  ["KORVU-JOIN:ABCD-2345@a:1, 10.0.0.5:7101,x@y:80,V2", { code, hosts: ["10.0.0.5:7101"], v2: true }],
  [`KORVU-JOIN:${code}@${five}`, { code, hosts: five.slice(0, 4), v2: false }],
  ["ABCD 2345", undefined],
  ["ABCD-2345@10.0.0.5:7101", undefined],
  ["6001234567890", undefined],
])("reading %s", (text, read) => {
  expect(parseJoinCode(text)).toEqual(read);
});

test("the text holds at most four usable addresses, and the version last", () => {
  expect(joinText(code, [])).toBe("KORVU-JOIN:ABCD-2345");
  expect(joinText(code, [], true)).toBe("KORVU-JOIN:ABCD-2345@v2");
  // The entry without a port is filtered out before the cut to four, so it takes no place from a
  // usable address.
  expect(joinText(code, ["no port", ...five], true)).toBe(`KORVU-JOIN:${code}@${five.slice(0, 4)},v2`);
});

test("the page's own host is offered first and once, unless it is a loopback name", () => {
  const offer = { code, port: 7101, expires: 0, hosts: ["10.0.0.5:7101", "192.168.1.20:7101"] };
  expect(offeredAddresses(offer, "[::1]")).toEqual(offer.hosts);
  expect(offeredAddresses(offer, "192.168.1.20")).toEqual(["192.168.1.20:7101", "10.0.0.5:7101"]);
});
