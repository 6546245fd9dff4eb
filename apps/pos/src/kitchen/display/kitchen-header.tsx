// The top of the display: its name, the kitchen's pace, the buttons, the time, and the all-day counts.
import { createMemo, Index, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import { type KitchenSummary, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { needs } from "#frame/needs.ts";
import { isWebTill } from "#frame/page/page.ts";
import { branding } from "#frame/theme/branding.ts";
import { Button } from "#ui/button.tsx";
import { hhmm, thisMinute } from "#ui/clock.ts";
import { allDayCounts, itemsOnMenu } from "./all-day-counts.ts";
import type { Bumps } from "./bumps.ts";
import type { KitchenView } from "./kitchen-view.ts";
import { toldApart } from "./told-apart.ts";

/**
 * The others are cut off the list but still take part in telling names apart: of 11 counts, 8 are
 * shown, and the names of all 11 are compared.
 */
const mostCounts = 8;

/**
 * The pace is left out until the agent's status has a kitchen summary. The all-day list is always
 * drawn and decides for itself what to show when it has no counts.
 */
export function KitchenHeader(props: { view: KitchenView; bumps: Bumps; onSettings: () => void }) {
  return (
    <header class="kds-head">
      <div class="kds-name">
        <Show when={branding()?.logo}>{(logo) => <img src={logo()} alt={branding()?.name ?? ""} />}</Show>
        <h1>{titleOf(props.view)}</h1>
      </div>
      <Show when={agentStore.status?.kitchen}>{(summary) => <Pace summary={summary()} />}</Show>
      <div class="kds-keys">
        <Button disabled={!props.bumps.canRecall()} onPress={props.bumps.recall}>
          {translate("Recall last")}
        </Button>
        <Button onPress={props.onSettings}>{translate("Settings")}</Button>
        <Show when={isWebTill}>
          <Dynamic component={needs().WebTillMore} />
        </Show>
        <span class="kds-clock">{hhmm(thisMinute())}</span>
      </div>
      <AllDay view={props.view} />
    </header>
  );
}

/**
 * Takes the view's accessors apart, not their values, so the title still follows later changes. An
 * empty name counts as none because of `||`, and that is what the settings sheet saves for a
 * cleared field. Then a single station gives its own name, while none or several give "Kitchen":
 * ["oven"] is titled by the oven, ["make", "oven"] is not.
 */
function titleOf({ settings, stations, nameOf }: KitchenView): string {
  const [only, second] = stations();
  return settings().name || (only && !second ? nameOf(only) : translate("Kitchen"));
}

/**
 * The oven's part depends on a station with exactly the code "oven" and is left out without one.
 * The backlog is rounded here, 12.6 to 13, but the delay is shown as it comes, and 0 or less reads
 * as on time.
 */
function Pace(props: { summary: KitchenSummary }) {
  return (
    <p class="kds-pace" title={translate("Forecast from the kitchen capacity model")}>
      <Show when={props.summary.stations.find(({ code }) => code === "oven")}>
        {(oven) => (
          <span>
            {translate("Oven")} <b>{`${oven().in_use}/${oven().slots}`}</b>
          </span>
        )}
      </Show>
      <span>
        {translate("Backlog")}{" "}
        <b>{translate("{round} min", { round: Math.round(props.summary.backlog_min) })}</b>
      </span>
      <Show when={props.summary.behind_min > 0} fallback={<span class="good">{translate("On time")}</span>}>
        <span class="kds-behind">
          {translate("Behind by")}{" "}
          <b>{translate("{behind_min} min", { behind_min: props.summary.behind_min })}</b>
        </span>
      </Show>
    </p>
  );
}

function AllDay(props: { view: KitchenView }) {
  // Counts the live tickets of the first column alone; upcoming ones and the other columns add
  // nothing. With no column at all the list is empty, and the fallback below takes over.
  const counts = createMemo(() => allDayCounts(agentStore.catalog, props.view.columns()[0]?.live() ?? []));
  // Also from what may be ordered next: half a portion must not read like a whole one.
  const names = createMemo(() => [
    ...counts().map(({ item }) => item),
    ...(agentStore.catalog ? itemsOnMenu(agentStore.catalog) : []),
  ]);
  // `Index` ties a row to its place, so a changed count updates the row that stands there instead
  // of building a new one. Within a name, the runs that do not tell it from the others get the
  // class `shrinks`.
  return (
    <ul class="kds-all-day">
      <Index each={counts().slice(0, mostCounts)} fallback={<NothingWaiting />}>
        {(entry) => (
          <li>
            <b>{entry().count}</b>
            <bdi>
              <Index each={toldApart(entry().item, names())}>
                {(run) => <span classList={{ shrinks: !run().tells }}>{run().text}</span>}
              </Index>
            </bdi>
          </li>
        )}
      </Index>
    </ul>
  );
}

/** Before the till has answered, nobody knows. */
function NothingWaiting() {
  // An empty list of counts is not enough to go by: without the agent's state the view has no
  // stations, so there is no first column to count either.
  return (
    <Show when={agentStore.state}>
      <li>{translate("All day: nothing waiting")}</li>
    </Show>
  );
}
