// What needs the cashier's attention, above the menu.
import { Show } from "solid-js";
import { translate } from "#core";
import { agentStore, practising } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { currentOperator, staleTradingDay } from "../../staff/index.ts";
import { CallBanner } from "../calls/call-banner.tsx";
import { UnknownOrders } from "../money/unknown-orders.tsx";
import { AggArrivals } from "../platforms/agg-arrivals.tsx";
import { AggOffers } from "../platforms/agg-offers.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { staleDayText } from "./stale-day-text.ts";

export function needsClockIn(person: { id: string } | null): boolean {
  if (practising() || !agentStore.catalog?.hq?.labour?.require_clock_in) return false;
  return !agentStore.state?.attendance?.on.some(({ staff }) => staff === person?.id);
}

function clockInText(): string {
  const name = currentOperator()?.name;
  const who = name ? translate(" {name} is not clocked in.", { name }) : "";
  return translate("This store needs staff clocked in to sell.{x}", { x: who });
}

export function Banners(props: { sheets: Sheets }) {
  const { open } = props.sheets;
  return (
    <div class="banners">
      <Show when={!isWebTill && needsClockIn(currentOperator())}>
        <div class="banner" role="status">
          <span>{clockInText()}</span>
          <Button size="small" onPress={() => open({ k: "clock" })}>
            {translate("Clock in")}
          </Button>
        </div>
      </Show>
      <Show when={staleTradingDay(agentStore.state?.business_day, now())}>
        {(stale) => (
          <div class="banner" role="alert">
            <span>{staleDayText(stale())}</span>
            <Button size="small" onPress={() => open({ k: "closeday" })}>
              {translate("Close day")}
            </Button>
          </div>
        )}
      </Show>
      <UnknownOrders />
      <CallBanner />
      <AggOffers />
      <AggArrivals onView={() => open({ k: "orders" })} />
    </div>
  );
}
