// What the page's address asks of a board, for a screen that head office has not set up.
import { urlParams } from "#frame/page/page.ts";

export const boardParameters = {
  theme: urlParams.get("theme") === "light" ? "light" : "dark",
  /** Seconds a slide. */
  rotate: Number(urlParams.get("rotate")) || undefined,
  hideSoldOut: urlParams.get("soldout") === "hide",
  pickup: urlParams.get("pickup") === "1",
  categories: urlParams.get("categories")?.split(",").filter(Boolean),
} as const;
