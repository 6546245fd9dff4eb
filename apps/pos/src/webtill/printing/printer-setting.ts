// The receipt printer of this browser. Without one, receipts go through the print dialog.
import { isRecord } from "#core";
import { database } from "../client/web-till-client.ts";
import type { PrinterSetting } from "./epos-printer.ts";

let known: PrinterSetting | null = null;

/** As last read or written. */
export function hasPrinter(): boolean {
  return known !== null;
}

export async function getPrinter(): Promise<PrinterSetting | null> {
  const stored = await database.kvGet("printer");
  const { ip, tls } = isRecord(stored) ? stored : { ip: "", tls: false };
  known = ip && typeof ip === "string" ? { ip, tls: tls === true } : null;
  return known;
}

export async function setPrinter(setting: PrinterSetting | null): Promise<void> {
  await database.kvPut("printer", setting);
  known = setting;
}
