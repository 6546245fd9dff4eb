// This screen waiting to be allowed, or other screens asking to be.
import { Show } from "solid-js";
import { pairingState } from "#frame/agent/link-state.ts";
import { ScreenRequests } from "./screen-requests.tsx";
import { ScreenWait } from "./screen-wait.tsx";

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
