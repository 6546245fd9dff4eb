/*
 * Holds the arithmetic of fitText against what the browser really lays out, in several scripts and
 * with words longer than a line. A second test pins sizes and hyphens.
 */
import { expect, test } from "vitest";
import { fitText } from "./text-fit.ts";
import "./styles.css";

const tatar = "Tatar vom Rinderfilet mit Wachteleigelb, Kapern und geröstetem Bauernbrot (180 g)";

/** As the page lays it out. */
function drawn(text: string, size: number, width: number): HTMLElement {
  // Only an element in the document has a layout, and a b element is bold, like the weight 700
  // that is measured.
  const box = document.body.appendChild(document.createElement("b"));
  box.textContent = text;
  box.style.cssText = `display: block; width: ${width}px; font-size: ${size}px; line-height: 1.2; overflow-wrap: anywhere`;
  return box;
}

test.each([
  ["Tea", 140, 100],
  [tatar, 140, 130],
  [tatar, 90, 130],
  ["Kräuter-Knoblauchbutter, überbacken", 110, 80],
  ["Donaudampfschifffahrtsgesellschaft", 120, 60],
  ["مشاوي مشكلة مع الأرز البسمتي والخضار المشوية (شخصان)", 120, 90],
  ["पनीर बटर मसाला और तंदूरी रोटी के साथ बासमती चावल", 120, 90],
])("%s has room where it is said to have", (text, width, height) => {
  const family = getComputedStyle(document.body).fontFamily;
  const face = { family, weight: 700, lineHeight: 1.2 };
  const fitted = fitText(text, face, { width, height, largest: 22, smallest: 13 });
  const box = drawn(fitted.text, fitted.size, width);
  expect(box.scrollWidth).toBeLessThanOrEqual(width);
  // offsetHeight is a whole number while the fitted height may be a fraction, hence the rounding
  // up.
  expect(box.offsetHeight).toBeLessThanOrEqual(Math.ceil(fitted.height));
  // At 13, the smallest size, the text may need more height than the room has.
  if (fitted.size > 13) expect(fitted.height).toBeLessThanOrEqual(height);
  box.remove();
});

test("a text is as large as it can be, and only a word longer than a line is divided", () => {
  const face = { family: "sans-serif", weight: 400, lineHeight: 1.2 };
  const size = (text: string, width: number, height: number) =>
    fitText(text, face, { width, height, largest: 22, smallest: 13 });
  expect(size("Tea", 100, 30)).toMatchObject({ text: "Tea", size: 22 });
  // Two lines at 13 take 2 × 1.2 × 13 = 31.2 px and three take 46.8, so more than 40 means at
  // least three.
  expect(size(tatar, 140, 40).size).toBe(13);
  expect(size(tatar, 140, 40).height).toBeGreaterThan(40);
  expect(size("Cumberlandsauce mit Brot", 60, 200).text).toBe("Cum\u00adber\u00adland\u00adsauce mit Brot");
});
