// This device's choice of small item buttons. Where storage is blocked it lasts as long as the page.
import { createSignal } from "solid-js";
import { keptStorage } from "./web-storage.ts";

const storageKey = "korvu.till.compact";

const [compactTill, setCompact] = createSignal(keptStorage.read(storageKey) === "1");

export { compactTill };

export function setCompactTill(on: boolean): void {
  setCompact(on);
  keptStorage.write(storageKey, on ? "1" : null);
}
