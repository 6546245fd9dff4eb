// The main app: the link first, so that the store is on its way while the screens load.
import { render } from "solid-js/web";
import { connectAgent } from "./agent-link.ts";
import { AppRoot } from "./app-root.tsx";
import { startBoardPreview } from "./board-preview.ts";
import { reportUncaughtErrors } from "./error-reports.ts";
import { offeredService } from "./offers.tsx";
import { isBoardPreview } from "./page.ts";

export async function start(root: HTMLElement): Promise<void> {
  if (isBoardPreview) startBoardPreview();
  else void connectAgent();
  reportUncaughtErrors();
  (await offeredService("startOperatorSession"))?.();
  render(AppRoot, root);
  (await offeredService("startOtaUpdates"))?.();
}
