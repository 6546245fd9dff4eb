// Photos and PDFs of invoices: made small on the device, then kept by the agent.
import { translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { type PictureLimits, shrinkPicture } from "#ui/shrink-picture.ts";

export const invoiceFileTypes = "image/*,application/pdf";
export const maxInvoicePages = 10;

const maxPdfMegabytes = 10;

/** A file chooser's `accept` is only a hint, and a PDF goes over the link as it is. */
async function prepare(file: Blob, limits: PictureLimits): Promise<string> {
  const isPdf = file.type === "application/pdf";
  if (!isPdf && !file.type.startsWith("image/")) throw new Error(translate("Not a photo"));
  if (isPdf && file.size > maxPdfMegabytes * 1024 * 1024) {
    throw new Error(translate("That PDF is too large: at most {size} MB", { size: maxPdfMegabytes }));
  }
  return shrinkPicture(file, limits);
}

/** A data URL, for the record. */
export function shrinkPhoto(file: Blob): Promise<string> {
  return prepare(file, { longerSide: 1600, quality: 0.8 });
}

/** A data URL, sharp enough to be read by a machine. */
export function downscaleImage(file: Blob): Promise<string> {
  return prepare(file, { longerSide: 2000, quality: 0.82 });
}

export function isPicture(dataUrl: string): boolean {
  return dataUrl.startsWith("data:image/");
}

export function attachFile(data: string, name: string) {
  return agentCommand("attachFile", { data, name }, 20_000);
}
