/*
 * Runs the real loader on a script held in a data URL, which sets up a small google.maps and calls
 * back.
 */
import { expect, test, vi } from "vitest";
import { loadGoogleMaps, onMapsKeyRefused } from "./google-maps.ts";

// The fragment keeps the loader's query out of the script's text.
vi.mock("#native/build-settings.ts", () => ({
  mapSearchUrl: "",
  mapScriptUrl: `data:text/javascript,${encodeURIComponent(`
    const maps = { async importLibrary(name) { maps[name === "maps" ? "Map" : "Marker"] = class {}; } };
    window.google = { maps };
    window[new URLSearchParams(document.currentScript.src.split("#")[1]).get("callback")]();
  `)}#`,
}));

test("two loads share one script, and a key that is refused later stays refused", async () => {
  await expect(loadGoogleMaps("")).rejects.toThrow("No map key");
  const [maps, again] = await Promise.all([loadGoogleMaps("a&b"), loadGoogleMaps("a&b")]);
  expect(again).toBe(maps);
  expect(maps.Marker).toBeDefined();
  // The key must be escaped, or its "&" would split the query, and two loads may add only one
  // script tag.
  expect(document.querySelectorAll('script[src*="key=a%26b"]')).toHaveLength(1);

  const told = vi.fn();
  onMapsKeyRefused(told);
  // Refused after loading had succeeded, as a key can be.
  window.gm_authFailure?.();
  expect(told).toHaveBeenCalledOnce();
  await expect(loadGoogleMaps("a&b")).rejects.toThrow("refused");
});
