/*
 * Checks that the media of signage are collected from screens, layouts and wall scenes, each file
 * once.
 */
import { expect, test } from "vitest";
import type { BoardLayout, SignageContent } from "../catalog/signage.ts";
import { contentMediaFiles, signageMediaFiles } from "./media-files.ts";

const src = (file: string, url = file) => ({ file, url, mime: "image/png" });
const cell = (file: string, kind = "media") => ({ kind, src: src(file) });
const layout = (file: string, url?: string): BoardLayout => ({
  id: "L",
  regions: [{ id: "r", kind: "image", src: src(file, url) }],
});

test("every file is listed once, with the record met first", () => {
  // The cell with an empty file name, the null and the "price" cell must all be passed over.
  const scene = {
    id: "s",
    items: [cell("e"), cell("")],
    cells: [null, cell("x", "price")],
    fly: cell("d"),
    cell: cell("c"),
  };
  const content: SignageContent = {
    layouts: [layout("b"), layout("a")],
    walls: [{ id: "w", scenes: [scene] }],
  };
  const media = signageMediaFiles({
    screens: [{ screen: "board1", store: "s1", layout_def: layout("a", "first") }],
    content,
    scheduled: [{ id: "later", from: 1, content: { layouts: [layout("f")] } }],
  });
  // File "a" occurs twice, and the address "first" shows that the screen's record beat the one in
  // the content. The scene gives c, d and e in the order cell, fly, items, whatever the order of
  // its keys.
  expect(media.map(({ url }) => url)).toEqual(["first", "b", "c", "d", "e", "f"]);
  expect(contentMediaFiles(content)).toEqual(["b", "a", "c", "d", "e"]);
});
