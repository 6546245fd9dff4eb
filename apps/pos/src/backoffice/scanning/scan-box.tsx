// Three ways to give a barcode: the camera, a typed code, and a scanner, which is heard wherever the focus is.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { Icon } from "#ui/icon.tsx";
import { isCovered } from "#ui/layers.ts";
import { CameraScanner } from "#ui/scan/camera-scanner.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import styles from "./scan-box.module.css";

export const cameraIcon = "M3 7.5h4L8.5 5h7L17 7.5h4V19H3zM8.7 13a3.3 3.3 0 1 0 6.6 0a3.3 3.3 0 1 0-6.6 0";

export interface ScanBoxProps {
  hint?: string;
  /**
   * Gets the codes of all three ways. A typed one is trimmed and not empty; those from the camera
   * and the scanner are passed on as they come.
   */
  onScan: (code: string) => void;
}

export function ScanBox(props: ScanBoxProps) {
  const [typed, setTyped] = createSignal("");
  // A code from the camera does not set this back. The camera view goes when CameraScanner calls
  // onClose.
  const [cameraOpen, setCameraOpen] = createSignal(false);
  // Filled in by the ref when the markup is made. The scanner's condition reads it at each call,
  // so it can be registered below before the element exists.
  let box: HTMLDivElement | undefined;

  // Under the camera or a manager's question, a scan must not change the form.
  onScannerInput(
    (code) => props.onScan(code),
    () => !isCovered(box),
  );

  // The text is taken before the field is emptied, so the next code can be typed at once. Blank
  // input is emptied too but sends nothing: " bun " goes on as "bun", and a second Enter does no
  // more.
  function submit(): void {
    const code = typed().trim();
    setTyped("");
    if (code) props.onScan(code);
  }

  return (
    <div ref={box} class={styles.scanBox}>
      <Button size="small" class="btn-icon" onPress={() => setCameraOpen(true)}>
        <Icon path={cameraIcon} />
        {translate("Scan with camera")}
      </Button>
      <Entry
        aria-label={translate("Barcode")}
        placeholder={props.hint ?? translate("Barcode or item code")}
        enterkeyhint="enter"
        autocapitalize="none"
        spellcheck={false}
        value={typed()}
        onText={setTyped}
        onEnter={submit}
      />
      <p class="aside">{translate("A USB or Bluetooth scanner works anywhere on this screen.")}</p>
      <Show when={cameraOpen()}>
        <CameraScanner onScan={(code) => props.onScan(code)} onClose={() => setCameraOpen(false)} />
      </Show>
    </div>
  );
}
