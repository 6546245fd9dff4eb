// The page when the app's own code did not arrive. It is plain DOM, as the screens' kit may be what is
// missing, and it tries again by itself: nobody can press a button on a television.
import { translate } from "#core";
import { nativePlatform } from "#native/bridge.ts";
import { reloadIfServed } from "./reload-if-served.ts";

const retryMs = 5000;

export function showStartFailure(root: HTMLElement, failure: unknown): void {
  console.error("The app could not be loaded", failure);
  const notice = root.appendChild(document.createElement("p"));
  notice.className = "page-notice";
  notice.setAttribute("role", "alert");
  notice.textContent = translate("Something went wrong on this screen.");
  // The mobile app holds its code itself, so a reload would only close the device's settings.
  if (!nativePlatform()) reloadLater();
}

function reloadLater(): void {
  setTimeout(() => reloadIfServed(reloadLater), retryMs);
}
