// Facts about this page, read once at load. Importing them opens no link.
import { isWebTillPath, screenKindOf } from "./page-address.ts";

export const pageUrl = new URL(location.href);
export const urlParams = pageUrl.searchParams;

export const isWebTill = isWebTillPath(pageUrl.pathname);
export const screenKind = screenKindOf(pageUrl.pathname);

/** The page runs on the demo store. */
export const mockMode = urlParams.get("mock") === "1";

/** Head office shows the menu board in a frame, and hands it a catalogue. */
export const isBoardPreview = urlParams.get("preview") === "1" && window.parent !== window;
