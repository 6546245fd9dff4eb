/*
 * Publishes catalogues with and without a brand to a mounted till screen and reads the root
 * element after each one. The three values `look` returns cover the theme attribute, the brand
 * mark and the colour the stylesheet computes from them.
 */
import { createRoot } from "solid-js";
import { expect, test } from "vitest";
import type { Branding } from "#core";
import { testCatalog } from "#core/testing";
import "#ui/styles.css";
import { introduceAgent } from "../agent/mirrors.ts";
import { useBranding } from "./branding.ts";

const root = document.documentElement;
const look = () => [
  root.dataset.theme,
  root.dataset.brand,
  getComputedStyle(root).getPropertyValue("--main"),
];

function publish(branding?: Branding): void {
  introduceAgent({ device: "till-1", role: "till", catalog: testCatalog({ hq: { branding } }) });
}

test("the page follows the catalogue's brand while the till is shown", () => {
  const leave = createRoot((dispose) => {
    useBranding("till");
    return dispose;
  });
  expect(look()).toEqual(["light", undefined, "#16714a"]);
  publish({ source: "chain", primary: "#ff5c50", till_theme: "dark" });
  expect(look()).toEqual(["dark", "chain", "#ff5c50"]);
  publish();
  expect(look()).toEqual(["light", undefined, "#16714a"]);

  publish({ source: "chain", primary: "#ff5c50", till_theme: "dark" });
  // Disposal takes away the style element and the brand mark but leaves `data-theme` on the root,
  // so the page ends on the dark tokens' own green.
  leave();
  expect(look()).toEqual(["dark", undefined, "#227853"]);
  expect(document.getElementById("korvu-brand")).toBeNull();
});
