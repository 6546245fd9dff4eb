// What a scanned code does on the order screen. Scans of both scanners wait for each other, so that
// their lines arrive in the order they were scanned.

import { type Accessor, createSignal, onCleanup } from "solid-js";
import { findResident, type LineInput, type Resident, resolveScan, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { toast, withErrorToast } from "#ui/toasts.tsx";
import { isManager } from "../../staff/index.ts";
import { addLineToOrder } from "../entry/add-line.ts";
import { priceChannel } from "../entry/order-entry.ts";
import { attachResident } from "../residents/wallet.ts";
import type { Sheets } from "../sheets/till-sheet.ts";

interface Scans {
  scan(code: string): void;
  /** What became of the last one, for the camera's overlay. */
  status: Accessor<string>;
  cameraOpen: Accessor<boolean>;
  openCamera(): void;
  closeCamera(): void;
}

/**
 * Both scanners and the camera overlay share one status text and one queue. Each scan passes
 * through `handle`, which ends in exactly one of five ways: a resident attached, a refusal, an
 * unknown code, a line added or a sheet opened.
 */
export function createScans(sheets: Sheets): Scans {
  const [status, setStatus] = createSignal("");
  const [cameraOpen, setCameraOpen] = createSignal(false);
  let queue: Promise<void> = Promise.resolve();
  // Set when the owner is disposed. Scans still queued then do nothing, while one already past the
  // check in `handle` runs on.
  let ended = false;
  onCleanup(() => {
    ended = true;
  });

  function attach(resident: Resident): void {
    attachResident(resident);
    setStatus(`${resident.number} ${resident.name}`);
  }

  function refuse(message: string): void {
    toast(message, "err");
    setStatus(message);
  }

  function refuseUnknown(code: string): void {
    const unknown = translate("No menu item has barcode {code}", { code });
    const advice = translate("{msg}. Add it to the item in HQ: Menu → Items → the item → Barcodes.", {
      msg: unknown,
    });
    // What is no barcode of the menu may be a voucher's number.
    toast(isManager() ? advice : unknown, "err", { masked: true });
    setStatus(unknown);
  }

  // A falsy result from `addLineToOrder` clears the status, so "Adding…" does not linger when no
  // line was added.
  async function add(name: string, line: LineInput): Promise<void> {
    setStatus(translate("Adding {name}…", { name }));
    setStatus((await addLineToOrder(line)) ? translate("{name} added", { name }) : "");
  }

  async function handle(code: string): Promise<void> {
    if (ended) return;
    const catalog = requireCatalog();
    // Residents come first: a code that matches one is never looked up in the menu.
    const resident = findResident(catalog, code);
    if (resident) return attach(resident);

    const found = resolveScan(catalog, code, {
      unavailable: agentStore.state?.unavailable,
      channel: priceChannel(),
      at: agentNow(),
    });
    if (found.kind === "unknown") return refuseUnknown(found.code);
    if (found.kind === "refused") return refuse(found.message);
    if (found.kind === "add") return add(found.product.name, found.line);

    const { product: p, size, sheet } = found;
    // Only this outcome closes the camera, as a sheet now needs the screen. After the others it
    // stays open for the next scan.
    setCameraOpen(false);
    // An open price goes first: such a product gets the price sheet whatever sheet the scan named,
    // and the scanned size is not passed on.
    if (p.open_price || sheet === "price") sheets.open({ k: "price", p });
    else sheets.open({ k: sheet, p, init: size ? { sku: p.sku, size } : undefined });
  }

  return {
    scan(code) {
      // `handle` starts only when the one before has settled. If A is still being added when B is
      // scanned, B waits for A's line.
      queue = queue.then(() => withErrorToast(handle(code)));
    },
    status,
    cameraOpen,
    openCamera() {
      // Otherwise the overlay would open with the outcome of an earlier scan.
      setStatus("");
      setCameraOpen(true);
    },
    closeCamera: () => void setCameraOpen(false),
  };
}
