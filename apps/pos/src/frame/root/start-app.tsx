// The main app: the link first, so that the store is on its way while the screens load.
import { render } from "solid-js/web";
import { connectAgent } from "../agent/agent-link.ts";
import { startBoardPreview } from "../agent/board-preview.ts";
import { offeredService } from "../offers.tsx";
import { isBoardPreview } from "../page/page.ts";
import { AppRoot } from "./app-root.tsx";
import { reportUncaughtErrors } from "./error-reports.ts";

export async function start(root: HTMLElement): Promise<void> {
  if (isBoardPreview) startBoardPreview();
  else void connectAgent();
  reportUncaughtErrors();
  (await offeredService("startOperatorSession"))?.();
  render(AppRoot, root);
  (await offeredService("startOtaUpdates"))?.();
}
