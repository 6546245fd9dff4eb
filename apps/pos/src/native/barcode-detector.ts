// The web view's own reader of barcodes and QR codes. Only some have one, so the DOM library lacks its type.

declare const BarcodeDetector: new (options: {
  formats: readonly string[];
}) => { detect(video: HTMLVideoElement): Promise<{ rawValue: string }[]> };

/** The texts of the codes in the video's current frame. */
export type DetectCodes = (video: HTMLVideoElement) => Promise<string[]>;

export function hasBarcodeDetector(): boolean {
  return "BarcodeDetector" in window;
}

export function createBarcodeDetector(formats: readonly string[]): DetectCodes {
  const detector = new BarcodeDetector({ formats });
  return async (video) => {
    // A frame that cannot be read yet is a frame without a code.
    const codes = await detector.detect(video).catch(() => []);
    return codes.map(({ rawValue }) => rawValue);
  };
}
