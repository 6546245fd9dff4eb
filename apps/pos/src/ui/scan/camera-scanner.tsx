// The whole screen as a barcode scanner, for devices without one. It stays open from code to code,
// and holds the camera only while it is open.
import { createSignal, onCleanup, onMount } from "solid-js";
import { Portal } from "solid-js/web";
import { translate } from "#core";
import { Button } from "../button.tsx";
import { coverScreen, onLayer } from "../layers.ts";
import { isCameraRefused } from "./camera.ts";
import { watchCodes } from "./watch-codes.ts";
import "./camera-scanner.css";

/** A code that stays in front of the camera counts again after this long. */
const repeatAfterMs = 1500;

export interface CameraScannerProps {
  onScan: (code: string) => void;
  onClose: () => void;
  /** Shown until the first code is read. */
  hint?: string;
  /** The caller's own text, such as what became of the last code. */
  status?: string;
}

function cameraProblem(failure: unknown): string {
  if (isCameraRefused(failure)) {
    return translate(
      "The till may not use the camera. Allow it in the device settings, or use a USB scanner.",
    );
  }
  return (failure instanceof Error && failure.message) || translate("No camera");
}

export function CameraScanner(props: CameraScannerProps) {
  const [problem, setProblem] = createSignal("");
  const [lastCode, setLastCode] = createSignal("");
  const reportedAt = new Map<string, number>();
  const cover = coverScreen({ layer: "camera" });
  const closing = new AbortController();
  onCleanup(() => closing.abort());

  function report(code: string): void {
    const now = Date.now();
    if (now - (reportedAt.get(code) ?? 0) < repeatAfterMs) return;
    reportedAt.set(code, now);
    setLastCode(code);
    navigator.vibrate?.(40);
    props.onScan(code);
  }

  function start(video: HTMLVideoElement): void {
    watchCodes(video, report, closing.signal).catch((failure) => setProblem(cameraProblem(failure)));
  }

  const status = () =>
    problem() ||
    props.status ||
    (lastCode() && translate("Scanned {lastCode}", { lastCode: lastCode() })) ||
    props.hint ||
    translate("Point the camera at the barcode");

  return (
    <Portal>
      <section
        ref={cover.ref}
        style={onLayer(cover.layer())}
        class="camera-scanner"
        data-theme="dark"
        role="dialog"
        aria-modal="true"
        aria-label={translate("Scan with the camera")}
        tabIndex={-1}
      >
        <video ref={(video) => onMount(() => start(video))} playsinline muted />
        <footer class="spread">
          <p
            role="status"
            data-remote-mask={problem() ? undefined : ""}
            classList={{ error: problem() !== "" }}
          >
            {status()}
          </p>
          <Button nextStep size="large" onPress={() => props.onClose()}>
            {translate("Done")}
          </Button>
        </footer>
      </section>
    </Portal>
  );
}
