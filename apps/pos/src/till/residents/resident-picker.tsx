// Chooses the resident whose wallet pays.
import { Show } from "solid-js";
import { hasResidents, type Resident, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Sheet } from "#ui/sheet.tsx";
import { ResidentName } from "./resident-name.tsx";
import { ResidentSearch } from "./resident-search.tsx";
import styles from "./residents.module.css";
import { attachResident, availableText, walletOf } from "./wallet.ts";

/**
 * Lets the cashier find a resident and attaches the one picked, then closes itself. ResidentSearch
 * does the finding and calls pick; each match is drawn with the name, the available amount and a
 * short note on the wallet. When the catalog has no residents, a hint below says where to add
 * them.
 */
export interface ResidentPickerProps {
  onClose: () => void;
}

/**
 * A debt takes the place of the usual note, so it is seen before the resident is chosen. It does
 * not keep them from being picked.
 */
function walletNote(resident: Resident): string {
  const { owing } = walletOf(resident);
  return owing > 0 ? translate("owes {R}", { R: formatMoneyPlain(owing) }) : translate("wallet available");
}

export function ResidentPicker(props: ResidentPickerProps) {
  function pick(resident: Resident): void {
    // Attached before the sheet is closed, and with no question in between: a single pick is final
    // here.
    attachResident(resident);
    props.onClose();
  }

  return (
    <Sheet class={styles.picker} title={translate("Resident")} onClose={props.onClose}>
      <div class="stack">
        <p class="muted">
          {translate(
            "Tap the resident's tag, or search by number or name. Their prepaid wallet pays the sale.",
          )}
        </p>
        <ResidentSearch autofocus browsing most={10} onPick={pick}>
          {(resident) => (
            <>
              <span class="spread">
                <span>
                  <ResidentName resident={resident()} />
                </span>{" "}
                <b class="num">{availableText(resident())}</b>
              </span>{" "}
              <small>{walletNote(resident())}</small>
            </>
          )}
        </ResidentSearch>
        <Show when={!hasResidents(requireCatalog())}>
          <p class="muted">
            {translate(
              "No residents on this store yet. Add them in head office under Customers → Residents.",
            )}
          </p>
        </Show>
      </div>
    </Sheet>
  );
}
