// Shelf labels on the receipt printer. The terminal draws no bars, so a barcode is printed as its text.
import { type CommandArgs, isRecord } from "#core";
import type { StandInAgent } from "../store-agent.ts";
import type { Printers } from "./printers.ts";

function labelLines(label: unknown): string[] {
  // Anything that is not a record is read as an empty one, so it fails the check below with the
  // same message as an incomplete label.
  const { name, code, barcode, note } = isRecord(label) ? label : {};
  if (typeof name !== "string" || typeof code !== "string" || typeof barcode !== "string") {
    throw new Error("A label needs a name, a code and a barcode");
  }
  // The empty last line sets one label apart from the next on the paper.
  return [name, typeof note === "string" ? `${code} · ${note}` : code, `||| ${barcode} |||`, ""];
}

export function plugLabelPrinting(agent: StandInAgent, printer: Printers): void {
  function printLabels({ labels, copies }: CommandArgs) {
    if (!Array.isArray(labels) || labels.length === 0) throw new Error("Pick the items to print labels for");
    if (typeof copies !== "number" || !Number.isInteger(copies) || copies < 1 || copies > 10) {
      throw new Error("Print 1 to 10 copies of each label");
    }
    // Copies of one label come out together: labels A and B with 3 copies give AAABBB, and the
    // result counts 6. Every label is laid out before the first is printed, so one bad label stops
    // the whole batch with no paper used.
    const all = labels.flatMap((label) => Array.from({ length: copies }, () => labelLines(label)));
    printer.lines(all.flat());
    return { labels: all.length };
  }
  agent.plug({ handlers: { printLabels } });
}
