/*
 * Lays out each text on a left-to-right and on a right-to-left page, measures where the browser
 * has put every word, and compares the order seen from the left edge with the expected one. The
 * texts go in as capitals, are swapped for Arabic words before drawing and swapped back after
 * measuring.
 */
import { expect, onTestFinished, test } from "vitest";
import type { Direction } from "#core";
import { keepReadingOrder } from "./reading-order.ts";

/** Words in capitals stand for Arabic ones. */
const arabicWords: Record<string, string> = {
  MAJLIS: "مجلس",
  TABLE: "طاولة",
  GUESTS: "ضيوف",
  ORDER: "الطلب",
  PHONE: "هاتف",
  COLA: "كولا",
  MILLILITRES: "مل",
  LARGE: "كبير",
  OWES: "مدين",
};

const wordsOf = new Map(Object.entries(arabicWords).map(([word, arabic]) => [arabic, word]));

/** What stands on a page of that direction, from the left edge to the right one. */
async function fromTheLeft(text: string, direction: Direction): Promise<string> {
  // A `<bdi>` without `dir` takes its direction from its own first strong character, so the page's
  // direction reaches the order of the words only through the marks.
  const line = document.createElement("bdi");
  const page = document.createElement("div");
  page.dir = direction;
  page.style.whiteSpace = "nowrap";
  page.append(line);
  document.body.append(page);
  onTestFinished(() => page.remove());
  // Must come before the text is set: the observer reports later changes only.
  keepReadingOrder(page, direction);
  // Runs of four capitals or more, so "AED" and "JOD" stay Latin.
  line.textContent = text.replace(/[A-Z]{4,}/g, (word) => arabicWords[word] ?? word);
  // The marks come before the next frame.
  await Promise.resolve();
  const drawn = line.firstChild as Text;
  const range = document.createRange();
  // A run of letters, a run of ASCII digits or any other single sign is one piece; spaces and the
  // invisible marks are none. So "28.00" gives "28 . 00", while Arabic digits, which `\d` does not
  // match, stand singly. The offsets are taken from the marked text, as the range needs them.
  const words = [...drawn.data.matchAll(/\p{L}+|\d+|[^\s\p{Cf}]/gu)].map(({ 0: word, index = 0 }) => {
    range.setStart(drawn, index);
    range.setEnd(drawn, index + word.length);
    return { word: wordsOf.get(word) ?? word, left: range.getBoundingClientRect().left };
  });
  return words
    .sort((a, b) => a.left - b.left)
    .map(({ word }) => word)
    .join(" ");
}

// Each row holds the text, then its order on a left-to-right and on a right-to-left page, both
// listed from the left edge. "GUESTS 3 · Table 5" is thus read from the right: "Table 5" comes
// first and keeps its number on its right.
test.each([
  ["Table MAJLIS 1 · 5 guests", "Table MAJLIS 1 · 5 guests", "5 guests · 1 MAJLIS Table"],
  ["vip MAJLIS 2", "vip MAJLIS 2", "2 MAJLIS vip"],
  ["Table MAJLIS 2 is open.", "Table MAJLIS 2 is open .", ". is open 2 MAJLIS Table"],
  ["Move MAJLIS 1, MAJLIS 2", "Move MAJLIS 1 , MAJLIS 2", "2 MAJLIS , 1 MAJLIS Move"],
  ["Table 5 · 3 GUESTS", "Table 5 · 3 GUESTS", "GUESTS 3 · Table 5"],
  ["TABLE Table 5 · 3 GUESTS", "TABLE Table 5 · 3 GUESTS", "GUESTS 3 · Table 5 TABLE"],
  ["2× COLA 330 MILLILITRES", "2 × MILLILITRES 330 COLA", "MILLILITRES 330 COLA × 2"],
  ["2× 7up", "2 × 7 up", "7 up × 2"],
  ["COLA (LARGE)", ") LARGE ( COLA", ") LARGE ( COLA"],
  ["PHONE +971 4 555 0100", "+ 971 4 555 0100 PHONE", "+ 971 4 555 0100 PHONE"],
  ["Sam (vip) OWES -AED 28.00", "Sam ( vip ) OWES - AED 28 . 00", "- AED 28 . 00 OWES ) vip ( Sam"],
  ["OWES JOD ١٣٫٢٥", "OWES JOD ١ ٣ ٫ ٢ ٥", "JOD ١ ٣ ٫ ٢ ٥ OWES"],
  [
    "ORDER #12 · 20 g · 10:00–23:00",
    "# 12 ORDER · 20 g · 10 : 00 – 23 : 00",
    "10 : 00 – 23 : 00 · 20 g · # 12 ORDER",
  ],
  ["Sam: 14 Marina Walk, Apt 3.", "Sam : 14 Marina Walk , Apt 3 .", "Sam : 14 Marina Walk , Apt 3 ."],
])("%s", async (text, leftToRight, rightToLeft) => {
  expect([await fromTheLeft(text, "ltr"), await fromTheLeft(text, "rtl")]).toEqual([
    leftToRight,
    rightToLeft,
  ]);
});
