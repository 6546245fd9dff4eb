// The state of the printers dialog: a copy of the agent's list, and the tests of a printer as it is edited.
import { batch, createSignal } from "solid-js";
import { type PrinterConfig, type PrinterSetup, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { createSetUpSession, type SetUpDialogProps } from "../set-up/set-up-session.ts";
import { nameRefusal, withoutEmpty } from "./printer-list.ts";

const saveTimeoutMs = 10_000;
const trialTimeoutMs = 60_000;
const sensorTimeoutMs = 15_000;

export type PrinterEditor = ReturnType<typeof createPrinterEditor>;

/**
 * Anything but a boolean adds nothing, so the reading then ends after the pin.
 */
function drawerState(open: boolean | null): string {
  if (typeof open !== "boolean") return "";
  return open ? translate(": drawer open") : translate(": drawer shut");
}

export function createPrinterEditor(dialog: SetUpDialogProps) {
  const [setup, setSetup] = createSignal<PrinterSetup>();
  const [printers, setPrinters] = createSignal<readonly PrinterConfig[]>([]);
  const [changed, setChanged] = createSignal(false);
  const [readings, setReadings] = createSignal<ReadonlyMap<string, string>>(new Map());
  const session = createSetUpSession(dialog, {
    reason: translate("Printers are set up by a manager."),
    load,
  });

  // In one batch, so that nothing watching sees the new list still marked as changed, or the old
  // one already marked as saved.
  function take(saved: PrinterSetup): void {
    batch(() => {
      setSetup(saved);
      setPrinters(saved.printers);
      setChanged(false);
    });
  }

  async function load(): Promise<boolean> {
    const answer = await run("printerSetup", {});
    if (answer) take(answer.result);
    // Only false counts as a failure. Another empty answer leaves the state as it was and still
    // returns true.
    return answer !== false;
  }

  async function save(): Promise<void> {
    // Checked before anything is sent, so a list with a blank or repeated name costs no request
    // and stays marked as changed.
    const refusal = nameRefusal(printers());
    if (refusal) return session.setError(refusal);
    // Fixed before the wait: this same list is sent and then taken as the saved one, without its
    // empty fields.
    const list = printers().map(withoutEmpty);
    const reason = translate("Saving printers changes where this till prints. A manager must approve.");
    if (!(await session.send("savePrinters", { printers: list }, { timeoutMs: saveTimeoutMs, reason })))
      return;
    // The list counts as saved even if reading it back fails.
    take({ kinds: setup()?.kinds ?? [], printers: list });
    // A successful read puts the agent's own list in place of the one just taken. The result is
    // not looked at, so the toast comes even when load returns false.
    await load();
    toast(translate("Printers saved"));
  }

  async function readSensor(printer: PrinterConfig): Promise<void> {
    const options = { timeoutMs: sensorTimeoutMs, okText: translate("Sensor read") };
    const answer = await session.send("readDrawer", { printer: withoutEmpty(printer) }, options);
    if (!answer) return;
    const { pin, open } = answer.result;
    const reading = translate("The sensor reads {pin}{x}", { pin, x: drawerState(open) });
    // A new Map each time, since a signal given the same object would not tell its readers.
    // Readings are kept by printer id, so one taken before a rename stays under the old name.
    setReadings((before) => new Map(before).set(printer.id, reading));
  }

  return {
    session,
    /** As the agent has it; nothing until it is loaded. */
    setup,
    printers,
    changed,
    readings,
    stations: () => agentStore.catalog?.stations ?? [],
    // Before the setup is loaded, no kind counts as supported.
    supports: (kind: PrinterConfig["kind"]) => setup()?.kinds.includes(kind) ?? false,
    /** The list that comes back from a save would replace whatever was edited meanwhile. */
    frozen: () => session.running() === "save",
    // An edit marks the list as changed even if it puts back the saved values; only take clears
    // the mark.
    edit(list: readonly PrinterConfig[]): void {
      batch(() => {
        setPrinters(list);
        setChanged(true);
      });
    },
    save,
    readSensor,
    // Sends the printer as it stands in the editor, so it can be tried before it is saved.
    testPrint: (printer: PrinterConfig) =>
      session.send(
        "testPrint",
        { printer: withoutEmpty(printer) },
        { timeoutMs: trialTimeoutMs, okText: translate("Test slip sent to {id}", { id: printer.id }) },
      ),
    openDrawer: (printer: PrinterConfig) =>
      session.send(
        "testDrawer",
        { printer: withoutEmpty(printer) },
        {
          timeoutMs: trialTimeoutMs,
          okText: translate("Drawer kick sent"),
          reason: translate("Opening the cash drawer needs a manager."),
        },
      ),
  };
}
