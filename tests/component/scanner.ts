// A hand scanner and a file chooser, for component tests.
import { userEvent } from "vitest/browser";

export function scanBarcode(code: string): void {
  // Made beforehand: their own times count, however long the page takes over each.
  const presses = [...code, "Enter"].map((key) => new KeyboardEvent("keydown", { key, bubbles: true }));
  for (const press of presses) document.body.dispatchEvent(press);
}

/** Into the chooser of the topmost sheet. */
export async function chooseFiles(...files: File[]): Promise<void> {
  const chooser = [...document.querySelectorAll("input[type=file]")].pop();
  if (!chooser) throw new Error("No file can be chosen here");
  await userEvent.upload(chooser, files);
}
