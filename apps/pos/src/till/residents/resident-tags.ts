// A tapped tag brings up its owner, whoever was being served before. Its reader types, as a scanner does. In a queue,
// people tap before it is their turn.
import { type Accessor, createEffect } from "solid-js";
import { findResident, hasResidents, lookupCode, type Resident, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { restChanged } from "#ui/stray-taps.ts";
import { toast } from "#ui/toasts.tsx";

const ownerOf = (read: string) => findResident(requireCatalog(), read);

/** What the menu does not know either is a tag that nobody has. */
function isTag(read: string): boolean {
  const catalog = requireCatalog();
  return hasResidents(catalog) && (ownerOf(read) !== undefined || !lookupCode(catalog, read));
}

/** For a sheet that is open for one resident while the next one taps. */
export function onResidentTag(bringUp: (owner: Resident) => void, isServing: () => boolean): void {
  onScannerInput(
    (read) => {
      const owner = ownerOf(read);
      if (owner) bringUp(owner);
      else toast(translate("No resident matches."), "err");
    },
    isServing,
    { takes: isTag },
  );
}

/**
 * For a button, or a part of the page, that acts for whoever is being served. When the next one takes their place, a
 * finger may still be on its way there for the one before. Where nobody was, it acts for the next one at once.
 */
export function restForNext(part: Element, served: Accessor<Resident | null | undefined>): void {
  createEffect<Resident | null | undefined>((before) => {
    const now = served();
    if (before && now && before.number !== now.number) restChanged(part);
    return now;
  }, undefined);
}
