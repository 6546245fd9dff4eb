// A code for another device or person to read: as a QR code, or in large letters. Both are hidden from
// head office's remote view.
import { createEffect, Show } from "solid-js";
import { createAnswer } from "./answer.tsx";
import { qrSvg } from "./qr-svg.ts";
import "./styles/codes.css";

/** Left out while it cannot be drawn, so the code should stand in letters beside it. */
export function QrCode(props: { text: string; label: string }) {
  const svg = createAnswer(() => qrSvg(props.text));
  createEffect(() => svg.failure() && console.warn("A QR code could not be drawn", svg.failure()));
  return (
    <Show when={svg.value()}>
      {(markup) => (
        <div class="qr-code" role="img" aria-label={props.label} data-remote-mask innerHTML={markup()} />
      )}
    </Show>
  );
}

export function LargeCode(props: { code: string }) {
  return (
    <p class="large-code" data-remote-mask>
      {props.code}
    </p>
  );
}
