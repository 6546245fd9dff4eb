// Finding a resident by number, by name or by their tag.
import { type Accessor, createMemo, createSignal, type JSX } from "solid-js";
import { findPeople, findResident, type Resident, residentsConfig, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { isCovered } from "#ui/layers.ts";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { SearchField } from "#ui/search-field.tsx";
import styles from "./residents.module.css";

export interface ResidentSearchProps {
  most: number;
  /** Lists the first residents while nothing is typed. */
  browsing?: boolean;
  autofocus?: boolean;
  onPick: (resident: Resident) => void;
  children: (resident: Accessor<Resident>) => JSX.Element;
}

export function ResidentSearch(props: ResidentSearchProps) {
  const [text, setText] = createSignal("");
  const wanted = () => text().trim() !== "";
  const matches = createMemo(() =>
    wanted() || props.browsing ? findPeople(residentsConfig(requireCatalog())?.list ?? [], text()) : [],
  );

  function note(): string | undefined {
    if (matches().length === 0) return wanted() ? translate("No resident matches.") : undefined;
    const left = matches().length - props.most;
    return left > 0 ? translate("{n} more", { n: left }) : undefined;
  }

  function pickByTag(read: string): void {
    const resident = findResident(requireCatalog(), read);
    if (resident) props.onPick(resident);
  }

  let field: HTMLInputElement | undefined;
  onScannerInput(pickByTag, () => !isCovered(field), { leaveTyping: true });

  // A tag that is read while the field has the focus is typed into it, and ends with Enter.
  function pickTyped(): void {
    // Selected, an unknown tag is replaced by the next one.
    field?.select();
    pickByTag(text());
  }

  return (
    <SearchField
      ref={(input) => {
        field = input;
      }}
      class={styles.search}
      autofocus={props.autofocus}
      placeholder={translate("Resident number or name")}
      value={text()}
      onText={setText}
      onEnter={pickTyped}
      hits={matches().slice(0, props.most)}
      onPick={props.onPick}
      note={note()}
    >
      {props.children}
    </SearchField>
  );
}
