// A tapped tag brings up its owner, whoever was being served before. Its reader types, as a scanner does.
import { findResident, type Resident } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { onScannerInput } from "#ui/scan/scanner-input.ts";

/** For a sheet that is open for one resident while the next one taps. Any other code is refused. */
export function onResidentTag(bringUp: (owner: Resident) => void, isServing: () => boolean): void {
  const owner = (read: string) => findResident(requireCatalog(), read);
  onScannerInput(
    (read) => {
      const resident = owner(read);
      if (resident) bringUp(resident);
    },
    isServing,
    { takes: (read) => owner(read) !== undefined },
  );
}
