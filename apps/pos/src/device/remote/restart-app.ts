// Restarts the app in the best way that this device offers. Each way that fails falls through to the next,
// down to reloading the page.
import { translate } from "#core";
import { inUse } from "#frame/interruptions/in-use.ts";
import { callDesktop, desktopBridge, nativePlugin } from "#native/bridge.ts";
import { pause } from "#native/pause.ts";
import { nativeFailureText } from "#native/plugins.ts";

/** For the last message to head office to leave. */
const sendingMs = 300;
const installingMs = 90_000;
const useLookMs = 1000;
const maxReasonLength = 160;

/** The till stays usable through every wait, so each ends only while nobody uses it. */
async function pauseUntilFree(ms: number): Promise<void> {
  await pause(ms);
  while (inUse()) await pause(useLookMs);
}

async function succeeds(call: () => unknown): Promise<boolean> {
  try {
    await call();
    return true;
  } catch (failure) {
    console.warn("The app did not restart:", nativeFailureText(failure));
    return false;
  }
}

/** With `update`, the desktop app installs that version on the way. */
export async function restartApp(
  update: string | undefined,
  onUpdateFailure: (why: string) => void,
): Promise<void> {
  await pauseUntilFree(sendingMs);
  if (update && desktopBridge()) {
    try {
      await callDesktop("update_now");
      // The app restarts by itself; what follows is in case it does not.
      await pauseUntilFree(installingMs);
    } catch (failure) {
      const reason = nativeFailureText(failure).slice(0, maxReasonLength);
      onUpdateFailure(reason || translate("the update did not start"));
      await pauseUntilFree(sendingMs);
    }
  }
  if (desktopBridge() && (await succeeds(() => callDesktop("restart_app")))) return;
  const agent = nativePlugin("KorvuAgent");
  if (agent?.restart && (await succeeds(() => agent.restart?.()))) return;
  location.reload();
}
