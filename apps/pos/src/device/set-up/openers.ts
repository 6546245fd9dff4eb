// Opens the set-up of printers and card terminal, which the device menu draws. Every page's first paint
// carries this file.
import { createSignal } from "solid-js";

function createOpener() {
  const [opening, setOpening] = createSignal<{ approver?: string }>();
  /** Without an approver, the dialog asks for one itself. */
  const open = (approver?: string) => void setOpening({ approver });
  return [opening, open, () => void setOpening(undefined)] as const;
}

export const [printersOpen, openPrinters, closePrinters] = createOpener();
export const [cardTerminalOpen, openCardTerminal, closeCardTerminal] = createOpener();
