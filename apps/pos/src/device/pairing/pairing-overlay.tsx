// This screen waiting to be allowed, or other screens asking to be.
import { Show } from "solid-js";
import { pairingState } from "#frame/agent/link-state.ts";
import { everyScreen, lazyView } from "#ui/lazy.tsx";
import { ScreenRequests } from "./screen-requests.tsx";

/**
 * Loaded through a dynamic import, apart from this module, whereas ScreenRequests is imported
 * directly.
 */
const ScreenWait = lazyView(async () => (await import("./screen-wait.tsx")).ScreenWait, everyScreen);

/**
 * Show isn't keyed, so ScreenWait stays mounted while one pairing state follows another, and a
 * half-typed screen name survives the change.
 */
export function PairingOverlay() {
  return (
    <Show when={pairingState()} fallback={<ScreenRequests />}>
      {(pairing) => (
        <ScreenWait
          state={pairing().state}
          code={pairing().code}
          error={pairing().error}
          till={pairing().device}
        />
      )}
    </Show>
  );
}
