// Setting up and trying a device's printers, cash drawer and card terminal.
import type { Acts, Answers, NoArgs } from "./command.ts";

export type PrinterKind = "network" | "usb" | "cups" | "windows" | "serial" | "virtual" | "builtin";

export interface PrinterConfig {
  /** Its name. */
  id: string;
  kind: PrinterKind;
  /** "network". */
  host?: string;
  port?: number;
  /** "usb" (absent: the first one) and "serial". */
  device?: string;
  baud?: number;
  flow?: "rts" | "dtr" | "xon" | "none";
  /** "cups". */
  queue?: string;
  /** "windows": its name in the operating system. */
  printer?: string;
  /** "virtual" and "builtin". */
  dir?: string;
  /** It prints receipts and opens the drawer; one printer at most. */
  receipt?: boolean;
  /** The sensor's level while the drawer is open; absent without a sensor. */
  drawer?: "high" | "low";
  /** The kitchen stations whose tickets it prints. */
  stations?: string[];
}

export interface PrinterSetup {
  printers: PrinterConfig[];
  /** What this device can drive. */
  kinds: readonly PrinterKind[];
}

export interface DetectedPrinter {
  label: string;
  kind: PrinterKind;
  detail?: string;
  config: Omit<PrinterConfig, "id">;
}

export interface CardTerminalSettings {
  device_ip?: string;
  device_port?: number;
  /** Head office's key for the terminal has reached this till. */
  key_set: boolean;
  /** Another kind of terminal is set here, and managed elsewhere. */
  other: boolean;
}

type TerminalAddress = { device_ip: string; device_port: number };

export interface HardwareServices {
  printerSetup: Answers<NoArgs, PrinterSetup>;
  detectPrinters: Answers<NoArgs, DetectedPrinter[]>;
  savePrinters: Acts<{ printers: PrinterConfig[] }>;
  /** The three trials take a printer as it is edited, saved or not. */
  testPrint: Acts<{ printer: PrinterConfig }>;
  testDrawer: Acts<{ printer: PrinterConfig }>;
  /** `open` is null when the agent cannot tell. */
  readDrawer: Answers<{ printer: PrinterConfig }, { pin: string | number; open: boolean | null }>;

  terminalSetup: Answers<NoArgs, CardTerminalSettings>;
  testTerminal: Answers<TerminalAddress, { serial: string }>;
  /** Closes the day's card batch. */
  settleTerminal: Answers<NoArgs, { message: string }>;
  saveTerminal: Acts<TerminalAddress | { enabled: false }>;
}
