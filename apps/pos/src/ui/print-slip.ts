// Prints on 80 mm paper through the browser's own dialog, from an invisible frame, so that nothing of the
// screen gets onto the paper.
import { type Direction, escapeMarkup } from "#core";
import { markTexts } from "./reading-order.ts";

/** Some browsers go on reading the frame after `print` has returned. */
const frameLifeMs = 60_000;
const pictureWaitMs = 2000;

const pageStyle =
  "@page{size:80mm auto;margin:4mm}" +
  "body{width:72mm;margin:0;font:12px monospace;color:#000}pre{margin:0;font:inherit;white-space:pre-wrap}";

export interface Slip {
  title: string;
  /** Markup: every text in it must have been through `escapeMarkup`. */
  body: string;
  /** Style rules of its own. */
  css?: string;
  /** Of its language, which need not be the page's. */
  direction?: Direction;
}

/** The frame waits for its pictures, and the queue must not wait for a logo on a server that is out of reach. */
function giveUpPictures({ contentDocument }: HTMLIFrameElement): void {
  for (const picture of contentDocument?.images ?? []) if (!picture.complete) picture.removeAttribute("src");
}

/** Settles once the dialog has been opened. Whether anything was printed, the browser does not say. */
export async function printSlip({ title, body, css = "", direction = "ltr" }: Slip): Promise<void> {
  const frame = document.createElement("iframe");
  frame.style.cssText = "position:fixed;width:0;height:0;border:0";
  frame.tabIndex = -1;
  frame.setAttribute("aria-hidden", "true");
  frame.setAttribute("sandbox", "allow-same-origin allow-modals");
  frame.srcdoc = `<!doctype html><html dir="${direction}"><title>${escapeMarkup(title)}</title><style>${pageStyle}${css}</style>${body}`;
  await new Promise((loaded) => {
    frame.onload = loaded;
    document.body.append(frame);
    setTimeout(() => giveUpPictures(frame), pictureWaitMs);
  });
  setTimeout(() => frame.remove(), frameLifeMs);
  if (frame.contentDocument) markTexts(frame.contentDocument.body, direction);

  const focused = document.activeElement;
  try {
    frame.contentWindow?.focus();
    frame.contentWindow?.print();
  } finally {
    // Left in the frame, the focus would take the keys of the scanner with it.
    window.focus();
    if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  }
}
