// The band across the top of the full-screen board: whose it is, what to do, and whether it is up to date.
import { Show } from "solid-js";
import { type ReadyBoardSettings, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isBoardPreview } from "#frame/page/page.ts";
import { branding } from "#frame/theme/branding.ts";
import { hhmm } from "#ui/clock.ts";
import { Picture } from "../signage/picture.tsx";
import { syncedSecond } from "../signage/synced-clock.ts";
import { isUpToDate } from "../signage/up-to-date.ts";
import { averageWaitText } from "./board-look.ts";

/**
 * A missing logo gives way to the catalogue's brand name in text. The values below are functions
 * rather than constants, so that each place that shows them follows the store, the settings and
 * the clock.
 */
export function BoardHeader(props: { opts: ReadyBoardSettings; averageMs: number | undefined }) {
  // The preview has no store to fall behind, so it counts as online.
  const online = () => isBoardPreview || isUpToDate();
  const linkText = () => (online() ? translate("Online") : translate("Showing the last orders received"));
  // Zero is a valid average and passes the check, to be shown as 1 minute; only an absent one, or
  // a setting that is off, hides the text.
  const averageText = () =>
    props.opts.avg_wait && props.averageMs !== undefined && averageWaitText(props.averageMs);
  // An empty message also gives way to the standard advice, because of the `||`.
  return (
    <header class="or-head">
      <div class="or-identity">
        <Picture
          class="or-brand"
          src={branding()?.logo}
          alt={branding()?.name}
          fallback={<b class="or-brand">{agentStore.catalog?.brand}</b>}
        />
        <div>
          <h1>{translate("Order status")}</h1>
          <Show when={agentStore.catalog?.hq?.store_name}>{(name) => <p>{name()}</p>}</Show>
        </div>
      </div>
      <div class="or-advice">
        <Show when={averageText()}>{(text) => <span class="or-average">{text()}</span>}</Show>
        <p>{props.opts.message || translate("Watch for your order number")}</p>
      </div>
      <div class="or-clock">
        <b>{hhmm(syncedSecond())}</b>
        <i class="or-link" classList={{ lit: online() }} role="img" title={linkText()} />
      </div>
    </header>
  );
}
