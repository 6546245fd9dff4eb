// Shows the back camera in a video element and reports the codes that it sees, with the web view's
// detector where there is one and with the barcode library elsewhere.

import { createBarcodeDetector, hasBarcodeDetector } from "#native/barcode-detector.ts";
import { fetchAhead } from "../lazy.tsx";
import { type BarcodeLibrary, loadBarcodeLibrary } from "./barcode-library.ts";
import { showCamera, whenClosed } from "./camera.ts";

const formats = ["EAN_13", "EAN_8", "UPC_A", "UPC_E", "CODE_128", "CODE_39", "ITF", "QR_CODE"] as const;
const detectEveryMs = 250;
const libraryRestMs = 60;

// Only touch screens offer the camera, and only those without a detector need the library.
if (matchMedia("(pointer: coarse)").matches && !hasBarcodeDetector())
  fetchAhead(loadBarcodeLibrary, ["till"]);

type OnCode = (code: string) => void;

/** Starts reading a playing video, and gives the way to stop. */
type Reader = (video: HTMLVideoElement, onCode: OnCode) => () => void;

function platformReader(): Reader {
  const detect = createBarcodeDetector(formats.map((format) => format.toLowerCase()));
  return (video, onCode) => {
    const rounds = setInterval(async () => {
      for (const code of await detect(video)) onCode(code);
    }, detectEveryMs);
    return () => clearInterval(rounds);
  };
}

function libraryReader({ BarcodeFormat, BrowserMultiFormatReader, DecodeHintType }: BarcodeLibrary): Reader {
  const hints = new Map([[DecodeHintType.POSSIBLE_FORMATS, formats.map((format) => BarcodeFormat[format])]]);
  const reader = new BrowserMultiFormatReader(hints, detectEveryMs);
  // Left to itself it never rests between frames, and the page stops answering fingers.
  reader.timeBetweenDecodingAttempts = libraryRestMs;
  return (video, onCode) => {
    reader.decodeContinuously(video, (result) => result && onCode(result.getText()));
    return () => reader.reset();
  };
}

/** Settles once it is reading. The camera is let go at `closed`, even one that opens only afterwards. */
export async function watchCodes(
  video: HTMLVideoElement,
  onCode: OnCode,
  closed: AbortSignal,
): Promise<void> {
  const read = hasBarcodeDetector() ? platformReader() : libraryReader(await loadBarcodeLibrary());
  if (closed.aborted) return;
  await showCamera(video, { facingMode: "environment" }, closed);
  if (closed.aborted) return;
  const stopReading = read(video, (code) => closed.aborted || onCode(code));
  whenClosed(closed, stopReading);
}
