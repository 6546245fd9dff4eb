/*
 * Draws a code in the dark theme, photographs it and decodes the picture, then changes the text of
 * the same mounted component, so that a redraw is checked as well as a first drawing.
 */
import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { QrCode } from "./codes.tsx";
import { loadBarcodeLibrary } from "./scan/barcode-library.ts";
import "./styles.css";

test("the barcode reader reads a QR code off a dark screen, and its successor", async () => {
  const { BrowserQRCodeReader } = await loadBarcodeLibrary();
  const [text, setText] = createSignal("");
  render(() => (
    <div class="screen" data-theme="dark">
      <QrCode text={text()} label={text()} />
    </div>
  ));
  // The second text has an accent and markup characters, which must come back unchanged.
  for (const code of ["KORVU-JOIN:ABCD2345@192.168.1.10:7101,v2", "Crème <b> & 50%"]) {
    setText(code);
    const picture = page.getByRole("img", { name: code });
    await expect.element(picture).toBeVisible();
    const shot = await page.screenshot({ element: picture, save: false });
    const read = await new BrowserQRCodeReader().decodeFromImageUrl(`data:image/png;base64,${shot}`);
    expect(read.getText()).toBe(code);
  }
});
