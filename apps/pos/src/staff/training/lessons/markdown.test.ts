/*
 * Renders short texts and compares the whole HTML, for inline marks, links, escaping, lists and
 * the other blocks.
 */
import { expect, test } from "vitest";
import { renderMarkdown } from "./markdown.ts";

/**
 * The address is expected as it stands in the HTML, so a quote in it is given as its entity.
 */
const link = (address: string, label: string) =>
  `<a href="${address}" target="_blank" rel="noopener noreferrer">${label}</a>`;

// A typed U+E000 must come out as an entity, or the 0 between two of them would be swapped for the
// code span. Five hash marks make no heading, so that line joins the paragraph.
test.each([
  [
    "**a** *b* `*$1*` snake_case_name",
    "<p><strong>a</strong> <em>b</em> <code>*$1*</code> snake_case_name</p>",
  ],
  [
    "[**g** `c`](https://x.y/__init__) _i_",
    `<p>${link("https://x.y/__init__", "<strong>g</strong> <code>c</code>")} <em>i</em></p>`,
  ],
  ['<img onerror="x"> [a](javascript:x)', "<p>&lt;img onerror=&quot;x&quot;&gt; [a](javascript:x)</p>"],
  ['[a](https://x.y/"onclick="z)', `<p>${link("https://x.y/&quot;onclick=&quot;z", "a")}</p>`],
  ["`a` \uE0000\uE000", "<p><code>a</code> &#xE000;0&#xE000;</p>"],
  ["- a\r\n  more\n- b\n1. c\ntext", "<ul><li>a more</li><li>b</li></ul>\n<ol><li>c</li></ol>\n<p>text</p>"],
  [
    "# a\n# b\n#### c\n##### d\ne\n\n---\n> f\n>g",
    "<h2>a</h2>\n<h2>b</h2>\n<h4>c</h4>\n<p>##### d e</p>\n<hr>\n<blockquote>f g</blockquote>",
  ],
])("%j", (text, html) => expect(renderMarkdown(text)).toBe(html));
