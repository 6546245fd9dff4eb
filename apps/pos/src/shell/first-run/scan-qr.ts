// Reads one QR code with the back camera and the web view's own detector. Where there is none, the code is
// typed: a reader of our own would be many times the size of the shell.
import { createBarcodeDetector, type DetectCodes, hasBarcodeDetector } from "#native/barcode-detector.ts";
import { pause } from "#native/pause.ts";
import { button, element } from "../elements.ts";
import { openLayer } from "../layer.ts";

const lookEveryMs = 250;
const instruction = "Point the camera at the QR code";

export function canScanQr(): boolean {
  return hasBarcodeDetector() && navigator.mediaDevices?.getUserMedia !== undefined;
}

export async function scanQr(onText: (text: string) => void): Promise<void> {
  const video = Object.assign(element("video", ""), { muted: true, playsInline: true });
  const hint = element("p", "", instruction);
  const bar = element("div", "shell-question", hint, button("Cancel", close));
  const layer = openLayer({ label: instruction, classes: "shell-camera", onEscape: close }, video, bar);
  const isShown = () => layer.dialog.isConnected;
  let camera: MediaStream | undefined;

  function stopCamera(): void {
    for (const track of camera?.getTracks() ?? []) track.stop();
  }

  function close(): void {
    stopCamera();
    layer.close();
  }

  try {
    camera = await navigator.mediaDevices.getUserMedia({ video: { facingMode: "environment" } });
    // "Cancel" can come while the device still asks for permission.
    if (!isShown()) return;
    video.srcObject = camera;
    await video.play();
    const text = await firstCode(createBarcodeDetector(["qr_code"]), video, isShown);
    if (text === undefined) return;
    close();
    onText(text);
  } catch (error) {
    hint.textContent =
      error instanceof DOMException && error.name === "NotAllowedError"
        ? "Korvu Till may not use the camera. Allow it in the device settings, or type the code."
        : "No camera. Type the code instead.";
  } finally {
    stopCamera();
  }
}

async function firstCode(detect: DetectCodes, video: HTMLVideoElement, isShown: () => boolean) {
  while (isShown()) {
    await pause(lookEveryMs);
    const [code] = await detect(video);
    if (code !== undefined && isShown()) return code;
  }
  return undefined;
}
