// Collects the pages of an invoice, and has the agent store and read them.
import { createSignal, For, Show } from "solid-js";
import { type InvoiceScanResult, omitAbsent, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { Button } from "#ui/button.tsx";
import { FileButton } from "#ui/file-button.tsx";
import { createLatest } from "#ui/latest.ts";
import { Sheet } from "#ui/sheet.tsx";
import {
  attachFile,
  downscaleImage,
  invoiceFileTypes,
  isPicture,
  maxInvoicePages,
} from "../invoice-files.ts";
import { InvoiceCamera } from "./invoice-camera.tsx";
import styles from "./scan.module.css";

/**
 * Three minutes, for the reading alone; discarding a scan gets ten seconds.
 */
const readingTimeoutMs = 180_000;

export interface InvoiceScanProps {
  supplier?: string;
  po_id?: string;
  /**
   * The pages are the ones that were sent for this scan, in the same order.
   */
  onDone: (scan: InvoiceScanResult, pages: readonly string[]) => void;
  onClose: () => void;
}

/**
 * Three pages give "Read 3 pages". One gives "Read the invoice", and so does none, though the
 * button is disabled then.
 */
function readLabel(pages: number): string {
  const what = pages > 1 ? translate("{pages} pages", { pages }) : translate("the invoice");
  return translate("Read {x}", { x: what });
}

export function InvoiceScan(props: InvoiceScanProps) {
  const [pages, setPages] = createSignal<readonly string[]>([]);
  // The text is also the busy flag: empty means idle. Whoever sets it has to clear it on every way
  // out, or the buttons stay disabled.
  const [busyText, setBusyText] = createSignal("");
  const [cameraOpen, setCameraOpen] = createSignal(false);
  // begin() gives a check that read asks after its waits, to learn whether anybody still wants the
  // result.
  const reading = createLatest();
  // A plain variable, since nothing on the screen depends on it. It tells read that the user
  // cancelled, which alone calls for discarding the scan.
  let cancelled = false;
  const busy = () => busyText() !== "";
  // Cuts at the end, so pages already held stay and the newest ones beyond the limit are dropped.
  const add = (more: string[]) => setPages((held) => [...held, ...more].slice(0, maxInvoicePages));

  // The sheet's own close comes through here as well as the button. Cancel stays enabled during
  // the reading, so a read may still be waiting when the flag is set.
  function cancel(): void {
    cancelled = true;
    props.onClose();
  }

  async function pick(files: File[]): Promise<void> {
    setBusyText(translate("Preparing…"));
    try {
      // Collected apart and added in one go: if one file cannot be prepared the error leaves
      // through finally, and no page of this pick is added. Files beyond the room that is left are
      // not even decoded.
      const prepared: string[] = [];
      // One at a time: a tablet has no memory for ten decoded photos.
      for (const file of files.slice(0, maxInvoicePages - pages().length)) {
        prepared.push(await downscaleImage(file));
      }
      add(prepared);
    } finally {
      setBusyText("");
    }
  }

  // Stores the pages one by one, then asks for one scan of them all. Each wait may outlast the
  // sheet, so the check follows it before anything else is done.
  async function read(): Promise<void> {
    const stillOpen = reading.begin();
    // The same list is stored and handed to onDone, so the pages shown later match the scan.
    const sent = pages();
    const known = omitAbsent({ supplier: props.supplier, po_id: props.po_id });
    setBusyText(translate("Saving the pages…"));
    try {
      const files: string[] = [];
      // In turn and not together, so that the ids keep the order of the pages. Names count from 1:
      // index 0 is stored as invoice-page-1.
      for (const [index, page] of sent.entries()) {
        files.push((await attachFile(page, `invoice-page-${index + 1}`)).id);
        // No scan has been asked for yet, so there is none to discard.
        if (!stillOpen()) return;
      }
      setBusyText(translate("Reading the invoice…"));
      const scan = await agentCommand("scanInvoice", { files, ...known }, readingTimeoutMs);
      // After Cancel the delivery is entered by hand, and a scan that went on waiting would be received as another.
      if (stillOpen()) props.onDone(scan, sent);
      // Where that fails it waits on the agent, and the receiving form says that its order has come.
      else if (cancelled) await agentCommand("discardInvoiceScan", { id: scan.id }, 10_000).catch(() => {});
    } finally {
      // Runs after the early return and after a failure too, so the pages can be changed or read
      // again.
      setBusyText("");
    }
  }

  return (
    <Sheet
      title={translate("Scan the invoice")}
      wide
      holdsWork={pages().length > 0 || cameraOpen()}
      onClose={cancel}
      footer={
        <>
          <Button tone="ghost" size="large" onPress={cancel}>
            {translate("Cancel")}
          </Button>
          <Button nextStep size="large" disabled={busy() || pages().length === 0} onPress={read}>
            {busyText() || readLabel(pages().length)}
          </Button>
        </>
      }
    >
      <div class="stack stack-loose">
        <p>
          {translate(
            "Photograph every page of the invoice, or pick a PDF or photo. Head office reads it and fills in the delivery for you to check.",
          )}
        </p>
        <div class="columns">
          <Button
            nextStep
            disabled={busy() || pages().length >= maxInvoicePages}
            onPress={() => setCameraOpen(true)}
          >
            {translate("Take photos")}
          </Button>
          <FileButton accept={invoiceFileTypes} multiple disabled={busy()} onFiles={pick}>
            {translate("Pick a file")}
          </FileButton>
        </div>
        <ul class={styles.pages}>
          <For each={pages()}>
            {(page, index) => {
              // A function, because For keeps a row when an earlier page is removed and only its
              // index changes: page 3 then has to read as page 2.
              const name = () => translate("Page {x}", { x: index() + 1 });
              // Remove goes by position. The same photo added twice gives two equal strings, and
              // comparing them would remove both.
              return (
                <li>
                  <Show when={isPicture(page)} fallback={<b>{translate("PDF")}</b>}>
                    <img src={page} alt={name()} />
                  </Show>
                  <span>{name()}</span>
                  <Button
                    tone="ghost"
                    size="small"
                    disabled={busy()}
                    onPress={() => setPages((held) => held.filter((_, at) => at !== index()))}
                  >
                    {translate("Remove")}
                  </Button>
                </li>
              );
            }}
          </For>
        </ul>
      </div>
      <Show when={cameraOpen()}>
        <InvoiceCamera
          count={pages().length}
          onShot={(page) => add([page])}
          onClose={() => setCameraOpen(false)}
        />
      </Show>
    </Sheet>
  );
}
