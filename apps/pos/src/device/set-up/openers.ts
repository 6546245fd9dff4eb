// Opens the set-up of printers and card terminal, which the device menu draws. Every page's first paint
// carries this file.
import { createSignal } from "solid-js";

function createOpener() {
  const [opening, setOpening] = createSignal<{ approver?: string }>();
  return {
    /** Set while the dialog is open. */
    opening,
    /** Without an approver, the dialog asks for one itself. */
    open: (approver?: string) => void setOpening({ approver }),
    close: () => void setOpening(undefined),
  };
}

export const printersOpener = createOpener();
export const cardTerminalOpener = createOpener();

export const openPrinters = printersOpener.open;
export const openCardTerminal = cardTerminalOpener.open;
