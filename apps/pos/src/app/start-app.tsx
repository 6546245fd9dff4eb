// The main app: the link first, so that the store is on its way while the screens load.
import { render } from "solid-js/web";
import { connectAgent } from "#frame/agent/agent-link.ts";
import { startBoardPreview } from "#frame/agent/board-preview.ts";
import { reportUncaughtErrors } from "#frame/agent/error-reports.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { finishFirst } from "#frame/interruptions/in-use.ts";
import { handDown } from "#frame/needs.ts";
import { isBoardPreview } from "#frame/page/page.ts";
import { korvuShell, nativePlatform } from "#native/bridge.ts";
import { createLasting } from "#ui/lasting.ts";
import { DeviceMenu, loadOtaUpdates, openPrinters, UnlockedBanner } from "../device/index.ts";
import { startOperatorSession } from "../staff/index.ts";
import { openWebTillLink, WebTillMore } from "../webtill/index.ts";
import { AppRoot } from "./app-root.tsx";
import { followStoreLanguage } from "./follow-language.ts";

export async function start(root: HTMLElement): Promise<void> {
  handDown({ openWebTillLink, DeviceMenu, UnlockedBanner, openPrinters, WebTillMore });
  const shell = korvuShell();
  // A till that has lost its agent can finish nothing, and its settings may be the cure.
  if (shell) shell.finishFirst = () => (linkStatus() === "open" ? finishFirst() : undefined);
  if (isBoardPreview) startBoardPreview();
  else void connectAgent();
  reportUncaughtErrors();
  createLasting(startOperatorSession);
  createLasting(followStoreLanguage);
  render(AppRoot, root);
  if (nativePlatform()) await (await loadOtaUpdates()).startOtaUpdates();
}
