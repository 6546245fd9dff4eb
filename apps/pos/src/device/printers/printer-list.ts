// The list of printers while it is edited: changing it, and what is wrong with it.
import { cutText, ownEntry, type PrinterConfig, type PrinterKind, translate } from "#core";

export const defaultPrinterPort = 9100;
export const defaultBaud = 9600;

export interface Station {
  code: string;
  name: string;
}

/** A printer that has no name yet. */
type Connection = Omit<PrinterConfig, "id">;

/**
 * Built on each call, so the labels are translated when they are asked for, not when the module
 * loads.
 */
const kindLabels = (): Record<PrinterKind, string> => ({
  network: translate("Network"),
  usb: "USB",
  cups: translate("CUPS queue"),
  windows: translate("Windows printer"),
  serial: translate("Serial"),
  virtual: translate("Virtual (dev)"),
  builtin: translate("Built-in"),
});

export function kindLabel(kind: PrinterKind): string {
  return ownEntry(kindLabels(), kind) ?? kind;
}

/**
 * samePrinter compares these texts, so a change to the wording here also changes which printers
 * count as the same.
 */
export function printerAddress(printer: Connection): string {
  switch (printer.kind) {
    case "network":
      // An empty host becomes a question mark, but only a missing port gets the default: no host
      // and no port gives ?:9100.
      return `${printer.host || "?"}:${printer.port ?? defaultPrinterPort}`;
    case "usb":
      return printer.device || translate("first USB printer");
    case "cups":
      return printer.queue ?? "";
    case "windows":
      return printer.printer ?? "";
    case "serial":
      return `${printer.device ?? ""} · ${printer.baud ?? defaultBaud}`;
    default:
      return printer.dir ?? "";
  }
}

/** A port that the field marks would be sent as none, and another one tried or saved in its place. */
export function hasWrongPort({ port }: Connection): boolean {
  // A missing port passes, since undefined is not NaN. withoutEmpty does not drop NaN, so this
  // check has to come before sending.
  return Number.isNaN(port);
}

/**
 * Defaults are filled in first: a network printer without a port equals one on the same host with
 * port 9100.
 */
export function samePrinter(one: Connection, other: Connection): boolean {
  return one.kind === other.kind && printerAddress(one) === printerAddress(other);
}

/** As it is sent. False and 0 stay. */
export function withoutEmpty(printer: PrinterConfig): PrinterConfig {
  // A shallow copy, so that deleting fields leaves the edited printer as it was.
  const kept = { ...printer };
  for (const [field, value] of Object.entries(kept)) {
    const empty = value == null || value === "" || (Array.isArray(value) && value.length === 0);
    if (empty) Reflect.deleteProperty(kept, field);
  }
  return kept;
}

/** Only one printer prints receipts. */
export function changePrinter(
  printers: readonly PrinterConfig[],
  place: number,
  change: Partial<PrinterConfig>,
): PrinterConfig[] {
  // Turning receipts on for one printer turns them off on the others. Turning them off, or
  // changing another field, leaves the others untouched.
  return printers.map((printer, at) => {
    if (at === place) return { ...printer, ...change };
    return change.receipt ? { ...printer, receipt: false } : printer;
  });
}

const nameKey = (name: string) => name.trim().toLowerCase();

export function addPrinter(
  printers: readonly PrinterConfig[],
  config: Partial<Connection>,
  label: string,
): PrinterConfig[] {
  const taken = new Set(printers.map(({ id }) => nameKey(id)));
  let id = cutText(label, 30);
  // Counts up until the name is free: with Bar and bar 2 taken, the label Bar becomes Bar 3.
  // Cutting to 26 leaves room for a space and three digits within 30.
  for (let count = 2; taken.has(nameKey(id)); count++) id = `${cutText(label, 26)} ${count}`;
  const printsReceipts = !printers.some(({ receipt }) => receipt);
  // The id and receipt come after the spread, so config cannot set them, while its kind does
  // replace network. The new printer gets the receipts only if no other has them; otherwise the
  // field is undefined, which withoutEmpty drops.
  return [...printers, { kind: "network", ...config, id, receipt: printsReceipts || undefined }];
}

export function printsFor(printer: PrinterConfig, station: Station): boolean {
  return printer.stations?.includes(station.code) ?? false;
}

export function printerName({ id }: PrinterConfig): string {
  return id || translate("a printer without a name");
}

/** Why the list cannot be saved: the agent tells printers apart by their names alone. */
export function nameRefusal(printers: readonly PrinterConfig[]): string | undefined {
  const keys = printers.map(({ id }) => nameKey(id));
  if (keys.includes("")) return translate("Give every printer a name.");
  // indexOf finds the first place of a key, so a later place means a repeat: for Bar and bar the
  // keys are equal, 0 is less than 1, and the second name is reported.
  const repeated = printers.find(({ id }, place) => keys.indexOf(nameKey(id)) < place);
  return (
    repeated && translate("Two printers are called {name}. Give each its own name.", { name: repeated.id })
  );
}

export function printerWarnings(printers: readonly PrinterConfig[], stations: readonly Station[]): string[] {
  if (printers.length === 0) return [];
  const warnings: string[] = [];
  const namesFor = (station: Station) => printers.filter((each) => printsFor(each, station)).map(printerName);

  if (!printers.some(({ receipt }) => receipt))
    warnings.push(
      translate("No printer prints receipts: receipts won't print and the cash drawer won't open."),
    );

  for (const station of stations) {
    const names = namesFor(station);
    if (names.length < 2) continue;
    // Names follow the order of the list, so the first printer that ticks the station is the one
    // said to print it.
    const values = { name: station.name, x: names.join(translate(" and ")), x2: names[0] ?? "" };
    warnings.push(translate("{name} is ticked on {x}: only {x2} will print it.", values));
  }

  const unserved = stations.filter((station) => namesFor(station).length === 0).map(({ name }) => name);
  if (unserved.length > 0) {
    const why = unserved.length > 1 ? translate(" (no printer for those stations)") : "";
    warnings.push(translate("{x} items won't print{x2}.", { x: unserved.join(", "), x2: why }));
  }

  for (const { id, stations: ticked = [] } of printers) {
    const gone = ticked.filter((code) => !stations.some((station) => station.code === code));
    if (gone.length === 0) continue;
    const values = { x: id || translate("A printer"), x2: gone.join(", ") };
    warnings.push(translate("{x} has {x2}, which is not a station on this menu any more.", values));
  }
  return warnings;
}
