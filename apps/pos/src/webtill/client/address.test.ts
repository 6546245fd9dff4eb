/*
 * Runs each address through the three functions at once, as on a page registered with store s1.
 */
import { expect, test } from "vitest";
import { setupOfAddress, switchTarget, withoutSetup } from "./address.ts";

/**
 * 26 characters is the shortest token accepted, so the row with `slice(1)`, 25 long, asks for no
 * set-up.
 */
const link = "a".repeat(26);

test.each([
  [`/till/?store=s1#setup=${link}`, { link }, "a new set-up link", "/till/"],
  [`/till/#setup=${link.slice(1)}`, undefined, undefined, "/till/"],
  ["/till/?code=AB-12", { code: "AB-12" }, undefined, "/till/"],
  ["/till/#code=AB-12", { code: "AB-12" }, "a new set-up link", "/till/"],
  ["/till/kds?code=AB-12&store=s2", { code: "AB-12", store: "s2" }, "s2", "/till/kds"],
  ["/till/board?store=s1&pickup=1", { store: "s1" }, undefined, "/till/board?pickup=1"],
])("%s on a screen of store s1", (address, setup, target, kept) => {
  const url = new URL(address, "https://cloud.example");
  // `toEqual` ignores undefined fields, so a code without a store matches `{ code }` alone.
  expect([setupOfAddress(url), switchTarget(url, "s1"), withoutSetup(url)]).toEqual([setup, target, kept]);
});
