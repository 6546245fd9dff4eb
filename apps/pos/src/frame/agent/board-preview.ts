// Head office previews a menu board in a frame. There is no agent then: the parent window sends the catalogue.
import { batch } from "solid-js";
import type { Catalog } from "#core";
import { urlParams } from "../page/page.ts";
import { setLinkStatus } from "./link-state.ts";
import { agentMirror, introduceAgent } from "./mirrors.ts";

type PreviewMessage = { type?: string; catalog?: Catalog; store?: string } | null;

export function startBoardPreview(): void {
  window.addEventListener("message", ({ origin, data }: MessageEvent<PreviewMessage>) => {
    if (origin !== location.origin || data?.type !== "korvu-board-preview" || !data.catalog) return;
    batch(() => {
      introduceAgent({ device: `${data.store || "preview"}-preview`, role: "board", catalog: data.catalog });
      agentMirror.replaceStatus({ store: data.store });
      setLinkStatus("open");
    });
  });
  window.parent.postMessage(
    { type: "korvu-board-preview-ready", screen: urlParams.get("screen") },
    location.origin,
  );
}
