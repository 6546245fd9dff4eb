// Counting without typing: each scan counts one more, and a sheet saved as CSV fills in many items at once.
import { createSignal, For, Show } from "solid-js";
import {
  type CountSheetImport,
  type CountSheetLine,
  importCountSheet,
  stockLocations,
  translate,
} from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { FileButton } from "#ui/file-button.tsx";
import { Icon } from "#ui/icon.tsx";
import { toast } from "#ui/toasts.tsx";
import { ScanBox } from "./scan-box.tsx";
import { lookupScan, oneMoreText } from "./stock-scan.ts";

const fileIcon = "M14 3H6v18h12V7zM14 3v4h4M9 12.5h6M9 16.5h6";
/**
 * Limits the list alone. With 12 faulty rows, 8 are listed and the message still says 12.
 */
const shownErrors = 8;

export interface CountToolsProps {
  /** The location being counted. */
  location?: string;
  /**
   * qty is what one scan stands for: 12 with the pack "Case" for a case of cola, 1 with no pack
   * for a single bun.
   */
  onScan: (code: string, qty: number, pack?: string) => void;
  /**
   * Called with at least one line, and also when other rows of the same sheet were faulty.
   */
  onImport: (lines: CountSheetLine[]) => void;
}

/**
 * The part about faulty rows is translated by itself and put in as {x}, which is empty when no row
 * failed.
 */
function importText({ lines, errors }: CountSheetImport): string {
  const faulty = errors.length > 0 ? translate(", {errors} rows need fixing", { errors: errors.length }) : "";
  return translate("{lines} items filled in from the sheet{x}", { lines: lines.length, x: faulty });
}

export function CountTools(props: CountToolsProps) {
  const [errors, setErrors] = createSignal<CountSheetImport["errors"]>([]);

  // Takes codes from all the ways ScanBox offers. An unknown code returns before onScan, so the
  // count stays as it was.
  function count(code: string): void {
    const match = lookupScan(code);
    if (!match) {
      toast(translate("Barcode {code} is not on any stock item", { code }), "err");
      return;
    }
    props.onScan(match.code, match.qty, match.pack);
    toast(oneMoreText(match));
  }

  async function readSheet(file: File): Promise<void> {
    const { catalog } = agentStore;
    if (!catalog) return;
    // Judged by the name's ending in either case, so "count.XLSX" is stopped before its content is
    // read as text. The error leaves through the promise handed to FileButton.
    if (/\.xlsx?$/i.test(file.name)) {
      throw new Error(
        translate("Save the sheet as CSV in Excel (File → Save as → CSV), or upload it in head office"),
      );
    }
    const options = { location: props.location, locations: stockLocations(catalog) };
    const sheet = importCountSheet(catalog, await file.text(), options);
    // Replaces the whole list, so a sheet without faults clears the rows listed for the one
    // before.
    setErrors(sheet.errors);
    // Good rows are filled in without waiting for the bad ones to be put right. A sheet with no
    // good row leaves the form untouched.
    if (sheet.lines.length > 0) props.onImport(sheet.lines);
    toast(importText(sheet), sheet.errors.length > 0 ? "err" : "ok");
  }

  return (
    <div class="stack">
      <ScanBox hint={translate("Scan or type a barcode to count one")} onScan={count} />
      <FileButton
        size="small"
        class="btn-icon"
        accept=".csv,text/csv,text/plain"
        onFiles={([file]) => readSheet(file)}
      >
        <Icon path={fileIcon} />
        {translate("Fill in from a CSV file")}
      </FileButton>
      <Show when={errors().length > 0}>
        <ul class="stack stack-tight">
          <For each={errors().slice(0, shownErrors)}>
            {(error) => <li class="error">{translate("Row {row}: {message}", error)}</li>}
          </For>
        </ul>
      </Show>
    </div>
  );
}
