// Network printers as one line of text: "192.168.1.50 make,oven; 192.168.1.51:9101 bar receipt".
// The text cannot say all that the agent keeps of its printers, so an edit is merged into the stored list.
import type { StoredPrinter } from "#native/plugins.ts";

const defaultPort = 9100;

interface NetworkPrinter {
  id: string;
  host: string;
  port: number;
  stations: string[];
  receipt: boolean;
}

/** The printers, or what is wrong with the first entry that is not a printer. */
export function parsePrinters(text: string): NetworkPrinter[] | string {
  const printers: NetworkPrinter[] = [];
  for (const entry of text.split(";").filter((part) => part.trim())) {
    const [address = "", ...words] = entry.split(/[\s,]+/).filter(Boolean);
    const [host = "", portText] = address.split(":");
    const port = portText ? Number(portText) : defaultPort;
    const name = `Printer ${printers.length + 1}`;
    if (!/^[a-z0-9.-]+$/i.test(host)) return `${name}: start with its IP address`;
    if (!Number.isInteger(port) || port < 1 || port > 65535) return `${name}: bad port`;
    const stations = words.filter((word) => word !== "receipt");
    printers.push({ id: `net-${host}`, host, port, stations, receipt: words.includes("receipt") });
  }
  return printers;
}

/** Leaves out printers without a host, whose first station would read back as one. */
export function printersText(printers: readonly StoredPrinter[]): string {
  return printers
    .filter((printer) => printer.host)
    .map(({ host, port, stations = [], receipt }) => {
      const address = port && port !== defaultPort ? `${host}:${port}` : host;
      return [address, stations.join(","), receipt && "receipt"].filter(Boolean).join(" ");
    })
    .join("; ");
}

/** Printers that are not on the network stay, and one at a known address keeps its name and drawer. */
export function mergePrinters(stored: readonly StoredPrinter[], typed: NetworkPrinter[]): StoredPrinter[] {
  const merged = stored.filter((printer) => !printer.host);
  for (const printer of typed) {
    const known = stored.find(
      ({ host, port }) => host === printer.host && (port || defaultPort) === printer.port,
    );
    let id = known?.id ?? printer.id;
    const isTaken = (other: StoredPrinter) => other !== known && other.id === id;
    while (merged.some(isTaken) || stored.some(isTaken)) id += `-${printer.port}`;
    merged.push({ ...known, ...printer, id });
  }
  return merged;
}
