// The whole screen as a camera for the pages of an invoice. It holds the camera only while it is open.
import { createSignal, onCleanup, onMount } from "solid-js";
import { Portal } from "solid-js/web";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { isCameraRefused, showCamera } from "#ui/scan/camera.ts";
import "#ui/scan/camera-scanner.css";
import { downscaleImage, maxInvoicePages } from "../invoice-files.ts";
import styles from "./scan.module.css";

/**
 * These are wishes, not demands: a plain facingMode and the ideal sizes let the browser choose the
 * nearest it has, so a device with just a front camera still works.
 */
const rearCamera = { facingMode: "environment", width: { ideal: 2560 }, height: { ideal: 1920 } };

export interface InvoiceCameraProps {
  /** The pages so far. */
  count: number;
  onShot: (page: string) => void;
  onClose: () => void;
}

/**
 * A refusal gets a hint on how to solve it. Other failures show their own message, or "No camera"
 * when they bring none.
 */
function cameraProblem(failure: unknown): string {
  if (isCameraRefused(failure)) {
    return translate(
      "The till may not use the camera. Allow it in the device settings, or pick a file instead.",
    );
  }
  return (failure instanceof Error && failure.message) || translate("No camera");
}

function advice(count: number): string {
  const soFar =
    count === 1
      ? translate("{count} page so far.", { count })
      : translate("{count} pages so far.", { count });
  return translate("Fill the screen with the page, flat and in good light. {x}", {
    x: count > 0 ? soFar : "",
  });
}

/**
 * The canvas takes the size of the video stream, not the size at which it is shown, so the frame
 * keeps the detail that small print needs.
 */
function currentFrame(video: HTMLVideoElement): Promise<Blob> {
  const canvas = document.createElement("canvas");
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext("2d")?.drawImage(video, 0, 0);
  return new Promise((resolve, reject) => {
    // toBlob passes null when it cannot make an image, for example from a canvas without a size.
    const settle = (frame: Blob | null) =>
      frame ? resolve(frame) : reject(new Error(translate("Not a photo")));
    canvas.toBlob(settle, "image/jpeg", 0.92);
  });
}

export function InvoiceCamera(props: InvoiceCameraProps) {
  const [problem, setProblem] = createSignal("");
  const [saving, setSaving] = createSignal(false);
  const cover = coverScreen({ layer: "camera", onEscape: () => props.onClose() });
  // Its signal goes to showCamera and is aborted when the component is removed, so closing the
  // screen also ends a start still in progress.
  const closing = new AbortController();
  let video: HTMLVideoElement | undefined;

  onCleanup(() => closing.abort());
  // The video variable is filled by the ref while the markup is built, so it can be used here but
  // not in the component body.
  onMount(() => {
    if (!video) return;
    // A failure to start becomes the status text, and that text also disables "Take page".
    showCamera(video, rearCamera, closing.signal).catch((failure) => setProblem(cameraProblem(failure)));
  });

  async function takePage(): Promise<void> {
    // The width is 0 until the stream has delivered its size, so an early press does nothing.
    if (!video?.videoWidth) return;
    // Disables the button while the frame is encoded and scaled down, so a second press cannot
    // overlap the first. The finally block enables it again even when that fails.
    setSaving(true);
    try {
      props.onShot(await downscaleImage(await currentFrame(video)));
      // Not every browser has vibrate, hence the optional call.
      navigator.vibrate?.(40);
    } finally {
      setSaving(false);
    }
  }

  return (
    <Portal>
      <section
        ref={cover.ref}
        style={onLayer(cover.layer())}
        class={`camera-scanner ${styles.camera}`}
        data-theme="dark"
        role="dialog"
        aria-modal="true"
        aria-label={translate("Photograph the invoice")}
        tabIndex={-1}
      >
        <video ref={video} playsinline muted />
        <footer>
          <p role="status" classList={{ error: problem() !== "" }}>
            {problem() || advice(props.count)}
          </p>
          <Button size="large" onPress={() => props.onClose()}>
            {translate("Done")}
          </Button>
          <Button
            nextStep
            size="large"
            disabled={saving() || problem() !== "" || props.count >= maxInvoicePages}
            onPress={takePage}
          >
            {saving() ? translate("Saving…") : translate("Take page")}
          </Button>
        </footer>
      </section>
    </Portal>
  );
}
