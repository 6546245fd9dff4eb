// Linking a store that trades by itself to head office: the code to pass on, and what has become of it.
import { Match, Switch } from "solid-js";
import { formatMoment, translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { LargeCode } from "#ui/codes.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import type { StoreSettings } from "./store-settings.ts";

/**
 * Shows one state at a time. `Switch` draws the first `Match` that holds, so their order is a
 * rule: a running request hides everything else, and a link or a pending code hides the error of
 * an earlier attempt. Only when none of those holds does the error appear, with its button to try
 * again.
 */
export function LinkSheet(props: { settings: StoreSettings; onClose: () => void }) {
  // These are signal getters and plain functions, so they can be taken out of the props once and
  // still follow changes. Reading `linking()` here instead would freeze its value.
  const { linking, linkError, requestLink } = props.settings;
  // While a request is running the sheet stays open: its own `onClose` does nothing, and the
  // footer button is disabled. Both work again once `linking()` is false, whether or not a code
  // came.
  return (
    <Sheet
      title={translate("Link this store to head office")}
      onClose={() => linking() || props.onClose()}
      footer={
        <Button tone="ghost" disabled={linking()} onPress={props.onClose}>
          {translate("Close")}
        </Button>
      }
    >
      <div class="stack">
        <Switch>
          <Match when={linking()}>
            <p role="status">{translate("Asking head office for a code…")}</p>
          </Match>
          <Match when={realAgent.status?.hq_link === "linked"}>
            <p class="good" role="status">
              {translate("This store is now linked to head office. Its sales are uploading.")}
            </p>
          </Match>
          {/* A request that timed out may have got its code all the same. */}
          <Match when={realAgent.status?.hq_link === "pending" && realAgent.status.adoption}>
            {(adoption) => (
              <>
                <p>
                  {translate("Give this code to head office. In HQ they open")}{" "}
                  <b>{translate("Organisation → Adopt a store")}</b> {translate("and enter it:")}
                </p>
                <LargeCode code={adoption().code} />
                <p class="aside">
                  {translate(
                    "Valid until {fmt}. The till keeps trading meanwhile; it links by itself once head office adopts the store.",
                    { fmt: formatMoment(adoption().expires_at, "weekdayDateTime") },
                  )}
                </p>
              </>
            )}
          </Match>
          <Match when={linkError()}>
            <ErrorLine text={linkError()} />
            <Button nextStep onPress={requestLink}>
              {translate("Try again")}
            </Button>
          </Match>
        </Switch>
      </div>
    </Sheet>
  );
}
