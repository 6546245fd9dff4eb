// A modal layer above the app. As a native dialog it lies above all that the app draws, and neither the Tab
// key nor a TV's remote can reach the screen beneath it.
import { type Content, element } from "./elements.ts";

interface LayerOptions {
  label: string;
  classes: string;
  /** Is on the page root while the layer is open. */
  pageClass?: string;
  /** Without it, Escape does nothing. */
  onEscape?: () => void;
}

export interface Layer {
  dialog: HTMLDialogElement;
  close(): void;
}

export function openLayer(
  { label, classes, pageClass, onEscape }: LayerOptions,
  ...content: Content[]
): Layer {
  const dialog = element("dialog", `shell shell-layer ${classes}`, ...content);
  const opener = document.activeElement;
  const markPage = (open: boolean) => pageClass && document.documentElement.classList.toggle(pageClass, open);

  Object.assign(dialog, { lang: "en", tabIndex: -1 });
  dialog.setAttribute("aria-label", label);
  dialog.addEventListener("cancel", (event) => event.preventDefault());
  dialog.addEventListener("keydown", (event) => {
    // The app listens on the window for Tab, Escape and barcodes.
    event.stopPropagation();
    if (event.key !== "Escape") return;
    event.preventDefault();
    onEscape?.();
  });
  // The web view closes a dialog when asked twice, however the first request was answered.
  dialog.addEventListener("close", () => dialog.isConnected && dialog.showModal());

  markPage(true);
  document.body.append(dialog);
  dialog.showModal();
  dialog.focus();

  return {
    dialog,
    close() {
      dialog.remove();
      markPage(false);
      if (opener instanceof HTMLElement) opener.focus();
    },
  };
}
