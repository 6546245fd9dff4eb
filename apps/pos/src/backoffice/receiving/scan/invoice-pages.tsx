// The pages of the scanned invoice, beside the lines that were read from them.
import { createSignal, For, onCleanup, Show } from "solid-js";
import { Portal } from "solid-js/web";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { isPicture } from "../invoice-files.ts";
import styles from "./scan.module.css";

/**
 * The match is on the whole prefix, and its length is also where the base64 text starts.
 */
const pdfPrefix = "data:application/pdf;base64,";

/** Nothing for any other kind of file: behind a blob address, a web page would run as the till itself. */
function pdfOf(page: string): Blob | undefined {
  if (!page.startsWith(pdfPrefix)) return undefined;
  // atob gives one character for each byte, so its char code is the byte itself. Encoding the
  // string as text would turn every byte above 127 into two.
  const bytes = Uint8Array.from(atob(page.slice(pdfPrefix.length)), (byte) => byte.charCodeAt(0));
  return new Blob([bytes], { type: "application/pdf" });
}

/** Browsers open no data address in a new window. */
function PdfLink(props: { pdf: Blob; x: number }) {
  // Made once, as a component's body runs once. The address keeps the blob in memory until it is
  // revoked, so the two calls belong together.
  const address = URL.createObjectURL(props.pdf);
  onCleanup(() => URL.revokeObjectURL(address));
  return (
    <a href={address} target="_blank" rel="noopener">
      {translate("Open the PDF (page {x})", { x: props.x })}
    </a>
  );
}

function EnlargedPage(props: { page: string; onClose: () => void }) {
  // Escape and a tap on the picture both end in props.onClose, which clears the signal that shows
  // this page.
  const cover = coverScreen({ onEscape: () => props.onClose() });
  return (
    <Portal>
      <div
        ref={cover.ref}
        style={onLayer(cover.layer())}
        class={styles.enlarged}
        role="dialog"
        aria-modal="true"
        aria-label={translate("Invoice page")}
        tabIndex={-1}
      >
        <Button tone="ghost" onPress={() => props.onClose()}>
          <img src={props.page} alt={translate("Invoice page")} />
        </Button>
      </div>
    </Portal>
  );
}

export function InvoicePages(props: { pages: readonly string[] }) {
  // Holds the page's own data and not its number; undefined means that nothing is enlarged.
  const [enlarged, setEnlarged] = createSignal<string>();

  // A PDF becomes a link and a picture a button that enlarges it. Anything else shows nothing, yet
  // still takes up its number, which counts from 1.
  function thumbnail(page: string, x: number) {
    const pdf = pdfOf(page);
    if (pdf) return <PdfLink pdf={pdf} x={x} />;
    return (
      <Show when={isPicture(page)}>
        <Button aria-label={translate("Page {x}, tap to enlarge", { x })} onPress={() => setEnlarged(page)}>
          <img src={page} alt={translate("Invoice page {x}", { x })} />
        </Button>
      </Show>
    );
  }

  return (
    <aside class={styles.thumbnails} aria-label={translate("Invoice pages")}>
      <For each={props.pages}>{(page, index) => <>{thumbnail(page, index() + 1)}</>}</For>
      <Show when={enlarged()}>
        {(page) => <EnlargedPage page={page()} onClose={() => setEnlarged(undefined)} />}
      </Show>
    </aside>
  );
}
