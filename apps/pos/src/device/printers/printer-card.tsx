// One printer of the list: how it is reached, what it prints, and the buttons that try it out.
import { For, Show } from "solid-js";
import { dotted, type PrinterConfig, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { Chip, type DotTone } from "#ui/chip.tsx";
import { ChoiceButtons, type ChoiceOption } from "#ui/choice-buttons.tsx";
import { Entry } from "#ui/entry.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { ActionButton } from "../set-up/action-button.tsx";
import { AddressFields } from "../set-up/address-fields.tsx";
import type { PrinterEditor } from "./printer-editor.ts";
import {
  changePrinter,
  defaultBaud,
  defaultPrinterPort,
  hasWrongPort,
  kindLabel,
  printerAddress,
  printerName,
  printsFor,
  type Station,
  samePrinter,
} from "./printer-list.ts";
import styles from "./printers.module.css";

/**
 * Numbers read the same in every language, so this list can be a constant. The two lists below are
 * functions, to translate their labels at the time of drawing.
 */
const serialSpeeds = [9600, 19200, 38400, 57600, 115200].map((baud) => ({ value: baud, label: baud }));

const serialHandshakes = (): ChoiceOption<PrinterConfig["flow"]>[] => [
  { value: "rts", label: translate("Hardware RTS/CTS") },
  { value: "dtr", label: translate("DTR/DSR") },
  { value: "xon", label: translate("XON/XOFF") },
  { value: "none", label: translate("None") },
];

/**
 * "Off" is the value undefined, so a printer that has no drawer field shows as Off, and choosing
 * Off sets the field back to undefined.
 */
const drawerSensorLevels = (): ChoiceOption<PrinterConfig["drawer"]>[] => [
  { value: undefined, label: translate("Off") },
  { value: "high", label: translate("Open when high") },
  { value: "low", label: translate("Open when low") },
];

/**
 * What the card hands to its parts. They report only the fields that change and leave it to the
 * card to put them into the list.
 */
interface PartProps {
  editor: PrinterEditor;
  printer: PrinterConfig;
  onChange: (change: Partial<PrinterConfig>) => void;
}

/** The agent's status of a printer is shown only while the card still describes that printer. */
function standing(printer: PrinterConfig, saved: readonly PrinterConfig[] = []): [DotTone, string] {
  // Id and connection must both match one saved printer. The name field edits the id, so renaming
  // a card makes it "Not saved" at once, even with the same address. Before the set-up is there,
  // the saved list is empty and each card reads "Not saved".
  if (!saved.some((each) => each.id === printer.id && samePrinter(each, printer)))
    return ["warn", translate("Not saved")];
  // The id alone is enough here, since the check above has shown that the card agrees with the
  // saved printer of that id.
  const live = realAgent.status?.printers?.find(({ id }) => id === printer.id);
  // The agent reports nothing on this printer, so the chip says that it is saved without calling
  // it ready or offline.
  if (!live) return ["warn", translate("Saved")];
  return live.online ? ["ok", translate("Ready")] : ["bad", live.error || translate("Offline")];
}

/**
 * Keeps no copy of the printer. An edit goes to the editor as a whole new list and comes back
 * through props.printer, so fields, chip and buttons all follow the same value. The parts for
 * address, serial line, drawer sensor and kitchen tickets appear only when the printer's kind, its
 * receipt tick or the store's stations call for them.
 */
export function PrinterCard(props: { editor: PrinterEditor; printer: PrinterConfig; place: number }) {
  const { editor } = props;
  const { session, frozen } = editor;
  // Finds the printer by its place and not by its id, because the id is the very text that the
  // name field changes with each keystroke. The list and the place are read at the call, so each
  // edit builds on the one before.
  const change: PartProps["onChange"] = (fields) =>
    editor.edit(changePrinter(editor.printers(), props.place, fields));
  // Filters by place as well. Removing place 1 from A, B, C leaves A, C, and C then holds place 1,
  // so a place is good only for the list it was drawn from.
  const remove = () => editor.edit(editor.printers().filter((_, place) => place !== props.place));
  // A function, so that the tone and the text follow both the edits and the agent's status.
  const chip = () => standing(props.printer, editor.setup()?.printers);

  // The test buttons are given props.printer as it stands in the card, so a printer can be tried
  // before it is saved. Their names join the action and the id, as in "test:Bar" and "drawer:Bar",
  // which keeps actions and printers apart within the shared session. A wrong port disables them.
  return (
    <section class={`stack ${styles.card}`} aria-label={printerName(props.printer)}>
      <div class={styles.head}>
        <Entry
          aria-label={translate("Printer name")}
          placeholder={translate("Name, e.g. Front counter")}
          maxLength={40}
          disabled={frozen()}
          value={props.printer.id}
          onText={(id) => change({ id })}
        />
        <Chip tone={chip()[0]}>{chip()[1]}</Chip>
      </div>
      <p class="aside">
        <bdi>{dotted(kindLabel(props.printer.kind), printerAddress(props.printer))}</bdi>
      </p>
      <Show when={props.printer.kind === "network"}>
        <AddressFields
          hostLabel={translate("IP address")}
          host={props.printer.host ?? ""}
          onHost={(host) => change({ host })}
          port={props.printer.port}
          defaultPort={defaultPrinterPort}
          onPort={(port) => change({ port })}
          disabled={frozen()}
        />
      </Show>
      <Show when={props.printer.kind === "serial"}>
        <SerialLine editor={editor} printer={props.printer} onChange={change} />
      </Show>
      <CheckBox
        checked={props.printer.receipt ?? false}
        disabled={frozen()}
        onChange={(receipt) => change({ receipt })}
      >
        {translate("Prints receipts")}{" "}
        <small class="muted">{translate("(the cash drawer opens through it)")}</small>
      </CheckBox>
      <Show when={props.printer.receipt}>
        <DrawerSensor editor={editor} printer={props.printer} onChange={change} />
      </Show>
      <Show when={editor.stations().length > 0}>
        <KitchenTickets editor={editor} printer={props.printer} onChange={change} />
      </Show>
      <div class="cluster">
        <ActionButton
          session={session}
          name={`test:${props.printer.id}`}
          label={translate("Test print")}
          runningLabel={translate("Printing…")}
          disabled={hasWrongPort(props.printer)}
          action={() => editor.testPrint(props.printer)}
        />
        <Show when={props.printer.receipt}>
          <ActionButton
            session={session}
            name={`drawer:${props.printer.id}`}
            label={translate("Open drawer")}
            runningLabel={translate("Opening…")}
            disabled={hasWrongPort(props.printer)}
            action={() => editor.openDrawer(props.printer)}
          />
        </Show>
        {/* Drawn anew once a printer has gone: a second tap is not meant for the one that has moved up. */}
        <Show when={editor.printers().length} keyed>
          <Button tone="plain" disabled={frozen()} onPress={remove}>
            {translate("Remove")}
          </Button>
        </Show>
      </div>
    </section>
  );
}

/**
 * The fields for a printer on a serial port. Speed and handshake show a default when the printer
 * has none, but the default isn't written into the printer: baud and flow stay unset until someone
 * chooses.
 */
function SerialLine(props: PartProps) {
  const { frozen, supports } = props.editor;
  // The port is trimmed on each change, so " COM3" pasted with a space is stored as "COM3". An
  // emptied field is stored as empty text, not as undefined.
  return (
    <>
      <Entry
        label={translate("Port")}
        placeholder={supports("windows") ? translate("COM3") : "/dev/ttyUSB0"}
        dir="ltr"
        disabled={frozen()}
        value={props.printer.device ?? ""}
        onText={(text) => props.onChange({ device: text.trim() })}
      />
      <ChoiceButtons
        headed
        label={translate("Speed")}
        options={serialSpeeds}
        disabled={frozen()}
        value={props.printer.baud ?? defaultBaud}
        onChange={(baud) => props.onChange({ baud })}
      />
      <ChoiceButtons
        headed
        label={translate("Handshake")}
        options={serialHandshakes()}
        disabled={frozen()}
        value={props.printer.flow ?? "rts"}
        onChange={(flow) => props.onChange({ flow })}
      />
      <p class="aside">
        {translate(
          "If long receipts or logos print garbled, try another handshake or speed; Test print shows it.",
        )}
      </p>
    </>
  );
}

/**
 * Drawn only for a printer that prints receipts. Choosing a level edits the printer, while Read
 * sensor only asks for a reading, which is then shown in the hint for comparison.
 */
function DrawerSensor(props: PartProps) {
  const { editor } = props;
  // Looked up by the printer's current id, so a reading kept under an earlier name no longer shows
  // after a rename.
  const reading = () => editor.readings().get(props.printer.id);
  return (
    <>
      <div class={styles.sensor}>
        <ChoiceButtons
          headed
          label={translate("Drawer sensor")}
          options={drawerSensorLevels()}
          disabled={editor.frozen()}
          value={props.printer.drawer}
          onChange={(drawer) => props.onChange({ drawer })}
        />
        <ActionButton
          session={editor.session}
          name={`sensor:${props.printer.id}`}
          label={translate("Read sensor")}
          runningLabel={translate("Reading…")}
          disabled={hasWrongPort(props.printer)}
          action={() => editor.readSensor(props.printer)}
        />
      </div>
      <p class="aside">
        {translate(
          "Lets head office see a drawer left open. Shut the drawer and tap Read sensor, then pick the other level; open it and read again to check.{x}",
          { x: reading() ? ` ${reading()}.` : "" },
        )}
      </p>
    </>
  );
}

/**
 * One tick box for each station of the store. Several printers may serve the same station, so a
 * tick here takes nothing away from another card; the note beside the box names the others.
 */
function KitchenTickets(props: PartProps) {
  const { editor } = props;

  function tick({ code }: Station, on: boolean): void {
    // The code is taken out first in either case, so ticking twice can't list it twice. With "bar"
    // and "grill" stored, ticking "bar" gives "grill", "bar", and unticking it gives "grill". A
    // printer without stations starts from an empty list.
    const others = props.printer.stations?.filter((each) => each !== code) ?? [];
    // Passes on a new array and leaves the printer's own untouched. Unticking the last station
    // gives an empty list, not undefined.
    props.onChange({ stations: on ? [...others, code] : others });
  }

  function alsoOn(station: Station): string {
    // This card's printer is left out by object identity, so props.printer has to be the very
    // object in editor.printers(). A copy would make the card name itself. The id would be a poor
    // test, as it can be edited.
    const others = editor.printers().filter((each) => each !== props.printer && printsFor(each, station));
    // With no other printer the result is empty text, which makes the Show below leave the note
    // out. Two others read like "Front, Grill".
    return others.map(printerName).join(", ");
  }

  // The boxes use printsFor, the same test as the note, so a tick on one card and "also on" on
  // another agree.
  return (
    <div class="stack stack-tight">
      <h3>{translate("Kitchen tickets")}</h3>
      <div class={`cells ${styles.stations}`}>
        <For each={editor.stations()}>
          {(station) => (
            <CheckBox
              checked={printsFor(props.printer, station)}
              disabled={editor.frozen()}
              onChange={(on) => tick(station, on)}
            >
              {station.name}{" "}
              <Show when={alsoOn(station)}>
                {(join) => <small class="muted">{translate("(also on {join})", { join: join() })}</small>}
              </Show>
            </CheckBox>
          )}
        </For>
      </div>
    </div>
  );
}
