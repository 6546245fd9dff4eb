// The printers that one till drives, and their set-up. Two can be found on the device and one on the network;
// what any of them prints comes out of the one `ReceiptPrinter`.
import {
  type AgentPrinter,
  type CommandArgs,
  type DetectedPrinter,
  isOneOf,
  isRecord,
  type PrinterConfig,
  type PrinterStatus,
} from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";
import type { StandInAgent } from "../store-agent.ts";
import { requireManager } from "./approver.ts";
import type { ReceiptPrinter } from "./receipt-printer.ts";

/**
 * Both the check on incoming printers and the choice offered by `printerSetup` come from this
 * list.
 */
const kinds = ["network", "usb", "serial"] as const;
const usb = { kind: "usb", device: "/dev/usb/lp0" } as const;
const serial = { kind: "serial", device: "/dev/ttyUSB0" } as const;
export const networkPrinterHost = "192.168.1.50";

const attached: DetectedPrinter[] = [
  { label: "USB receipt printer", kind: "usb", detail: usb.device, config: usb },
  { label: "Serial printer", kind: "serial", detail: serial.device, config: serial },
];

export const counterPrinter: PrinterConfig = { id: "Counter", ...usb, receipt: true, drawer: "high" };

/**
 * Commands and saved lists carry unknown values. This guard turns them into a `PrinterConfig` by
 * their id and kind.
 */
function isPrinter(value: unknown): value is PrinterConfig {
  return isRecord(value) && typeof value.id === "string" && isOneOf(kinds, value.kind);
}

/** Why nothing can be sent to it. */
function connectionFault({ kind, host, port = 9100, device }: PrinterConfig): string | undefined {
  // The port falls back to 9100, so the right host without a port is reached, while the same host
  // on 9101 gives "no answer".
  if (kind === "network")
    return host === networkPrinterHost && port === 9100 ? undefined : `no answer from ${host ?? "?"}:${port}`;
  // A USB printer may leave its device out and gets the default path. A serial one must name its
  // path exactly.
  const plugged = kind === "usb" ? (device ?? usb.device) === usb.device : device === serial.device;
  return plugged ? undefined : "not plugged in";
}

export class Printers implements AgentPrinter {
  private readonly saved: KeptRecord<PrinterConfig[]>;
  /** It is pushed shut once its sensor has been read. */
  private drawerOpen = false;

  constructor(
    private readonly paper: ReceiptPrinter,
    private readonly premises: Premises,
    first: PrinterConfig[],
  ) {
    // `first` is the list to start from; from here on the printers are read from and written to
    // this record.
    this.saved = premises.folder.record("printers", first);
  }

  /** Apart from the constructor, because the agent is made with its printer. */
  plugInto(agent: StandInAgent): void {
    agent.plug({
      handlers: {
        printerSetup: () => ({ printers: this.saved.read(), kinds }),
        detectPrinters: () => attached,
        savePrinters: (args) => {
          requireManager(agent, args);
          this.save(args.printers);
          agent.pushStatus();
          return {};
        },
        // Goes straight to the paper and not through `lines`, so a printer that is not set to
        // print receipts can be tested too. `reach` runs while the text is being built, and throws
        // before anything is printed.
        testPrint: (args) => ({ printer: this.paper.lines([`Test slip for ${this.reach(args).id}`]) }),
        testDrawer: (args) => {
          requireManager(agent, args);
          // `reach` throws for a printer that cannot be reached, so the drawer is not marked open
          // in that case.
          this.premises.say(`The drawer at ${this.reach(args).id} springs open.`);
          this.drawerOpen = true;
          return {};
        },
        readDrawer: (args) => this.readDrawer(this.reach(args)),
      },
      status: () => ({ printer_setup: true, printers: this.saved.read().map((each) => this.statusOf(each)) }),
    });
  }

  /** Without a receipt printer a sale ends without a slip, and only a press on Print is refused. */
  networked(): boolean {
    return this.saved.read().some(({ receipt }) => receipt);
  }

  receipt(...slip: Parameters<AgentPrinter["receipt"]>): string {
    // The receipt printer is looked up first, so a missing or unplugged one refuses the slip
    // before any paper is used. The id returned is the one from the set-up, not the name that the
    // paper gives itself.
    const { id } = this.receiptPrinter();
    this.paper.receipt(...slip);
    return id;
  }

  lines(lines: string[]): string {
    const { id } = this.receiptPrinter();
    this.paper.lines(lines);
    return id;
  }

  private receiptPrinter(): PrinterConfig {
    const printer = this.saved.read().find(({ receipt }) => receipt);
    if (!printer) throw new Error("This till has no receipt printer");
    // Wrapped to look like a command's arguments, so that a saved printer passes the same checks
    // as one sent by a screen.
    return this.reach({ printer });
  }

  private reach({ printer }: CommandArgs): PrinterConfig {
    if (!isPrinter(printer)) throw new Error("That is no printer that this device can drive");
    const fault = connectionFault(printer);
    if (fault) throw new Error(`The printer ${printer.id} cannot be reached: ${fault}`);
    return printer;
  }

  private statusOf(printer: PrinterConfig): PrinterStatus {
    // A connection fault hides a lack of paper, and `online` is simply the absence of both.
    const error = connectionFault(printer) ?? (this.paper.hasPaper ? undefined : "no paper");
    return { id: printer.id, receipt: printer.receipt, online: !error, error };
  }

  private save(printers: unknown): void {
    // All checks come before the write, so a refused list leaves the saved one as it was. An empty
    // list passes, and the till then has no receipt printer.
    if (!Array.isArray(printers) || !printers.every(isPrinter))
      throw new Error("Every printer needs a name, and a kind that this device can drive");
    // Ids A, B and A make a Set of 2 from 3 printers, which is refused.
    if (new Set(printers.map(({ id }) => id)).size < printers.length)
      throw new Error("Two printers have the same name");
    // `receiptPrinter` takes the first match, so there must not be a second one to choose from.
    if (printers.filter(({ receipt }) => receipt).length > 1)
      throw new Error("Only one printer can print receipts");
    this.saved.write(printers);
  }

  /** This drawer's sensor is high while it is open. */
  private readDrawer({ drawer }: PrinterConfig) {
    // The pin is taken before the drawer is shut again, so a drawer opened by `testDrawer` reads
    // "high" once and "low" after that.
    const pin = this.drawerOpen ? "high" : "low";
    this.drawerOpen = false;
    // `drawer` is the level that the set-up takes to mean open. With "high", an open drawer gives
    // true; with "low", the same drawer gives false, which shows that the setting does not fit it.
    // Without a setting the answer is null.
    return { pin, open: drawer ? drawer === pin : null };
  }
}
