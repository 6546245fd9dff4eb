import { afterEach, vi } from "vitest";
import { defaultRegion, keepBooksIn, setRegionSource } from "#core";

// The next file runs in the same process.
afterEach(() => {
  vi.useRealTimers();
  setRegionSource(() => undefined);
  keepBooksIn(defaultRegion);
});
