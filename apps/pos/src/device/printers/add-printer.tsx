// Getting a printer into the list: one that the agent finds on this device, or one by its network address.
import { createSignal, For, Show } from "solid-js";
import { type DetectedPrinter, dotted, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import type { PrinterEditor } from "./printer-editor.ts";
import { addPrinter, kindLabel, samePrinter } from "./printer-list.ts";

/**
 * 40 seconds, passed to run as the time limit for the printer search alone.
 */
const detectTimeoutMs = 40_000;

/**
 * Both ways of adding go through the editor: addPrinter makes the new list from the current one
 * and edit takes it over. Searching changes no list, so Find printers stays usable while the
 * editor is frozen, unlike the buttons that add.
 */
export function AddPrinter(props: { editor: PrinterEditor }) {
  const { printers, edit, supports, frozen } = props.editor;
  // Undefined means that there is no result yet, and an empty array that a search found nothing.
  // Only the second brings up the "No printers found" text.
  const [found, setFound] = createSignal<DetectedPrinter[]>();
  const [detecting, setDetecting] = createSignal(false);
  // Goes by the configuration and not the label. It reads printers() on each call, so a row turns
  // to "Added" as soon as its printer is in the list.
  const isListed = ({ config }: DetectedPrinter) => printers().some((each) => samePrinter(each, config));

  async function detect(): Promise<void> {
    setDetecting(true);
    // Takes the old rows or the "No printers found" text off the screen while the new search runs.
    setFound(undefined);
    const answer = await run("detectPrinters", {}, { timeoutMs: detectTimeoutMs });
    // Without an answer the result stays undefined, so a search that failed isn't passed off as
    // one that found nothing.
    if (answer) setFound(answer.result);
    setDetecting(false);
  }

  function addByAddress(): void {
    // Starts with an empty host on purpose: the printer's card has the address fields for the
    // "network" kind, where it is filled in.
    edit(addPrinter(printers(), { kind: "network", host: "" }, translate("Network printer")));
  }

  // The list is scrolled to in a microtask because Solid calls a ref when the element is created,
  // before it is in the document, where scrolling would do nothing.
  return (
    <section class="stack">
      <h3>{translate("Add a printer")}</h3>
      <div class="cluster">
        <Button nextStep disabled={detecting()} onPress={detect}>
          {detecting() ? translate("Looking…") : translate("Find printers")}
        </Button>
        <Button disabled={frozen()} onPress={addByAddress}>
          {translate("Add a network printer")}
        </Button>
      </div>
      <Show when={found()?.length === 0}>
        <p class="muted" role="status">
          {translate(
            "No printers found on this device. Check it is plugged in and switched on{x}, or add it by its network address.",
            { x: supports("windows") ? translate(", and installed in Windows (Settings → Printers)") : "" },
          )}
        </p>
      </Show>
      <Show when={found()?.length}>
        <ul class="ruled" ref={(list) => queueMicrotask(() => list.scrollIntoView({ block: "nearest" }))}>
          <For each={found()}>
            {(printer) => (
              <li class="spread">
                <div>
                  <b>
                    <bdi>{printer.label}</bdi>
                  </b>
                  <p class="aside">{dotted(kindLabel(printer.kind), printer.detail)}</p>
                </div>
                <Button
                  disabled={isListed(printer) || frozen()}
                  onPress={() => edit(addPrinter(printers(), printer.config, printer.label))}
                >
                  {isListed(printer) ? translate("Added") : translate("Add")}
                </Button>
              </li>
            )}
          </For>
        </ul>
      </Show>
      <Show when={supports("usb")}>
        <p class="aside">
          {translate(
            "USB printers on Linux need the till's user in the lp group (serial: dialout). The error on Test print says what to run.",
          )}
        </p>
      </Show>
    </section>
  );
}
