// What needs the cashier's attention, above the menu.
import { Show } from "solid-js";
import { onClockEntry, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isOffered, offeredView } from "#frame/offers.tsx";
import { isWebTill } from "#frame/page/page.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { currentOperator, staleTradingDay } from "../../staff/index.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { staleDayText } from "./stale-day-text.ts";

const CallBanner = offeredView("CallBanner");
const AggOffers = offeredView("AggOffers");
const AggArrivals = offeredView("AggArrivals");

export function needsClockIn(person: { name: string } | null): boolean {
  if (!agentStore.catalog?.hq?.labour?.require_clock_in) return false;
  return !onClockEntry(agentStore.state?.attendance, person?.name ?? "");
}

function clockInText(): string {
  const name = currentOperator()?.name;
  const x = name ? translate(" {name} is not clocked in.", { name }) : "";
  return translate("This store needs staff clocked in to sell.{x}", { x });
}

export function Banners(props: { sheets: Sheets }) {
  const { open } = props.sheets;
  return (
    <div class="banners">
      <Show when={!isWebTill && needsClockIn(currentOperator())}>
        <div class="banner" role="status">
          <span>{clockInText()}</span>
          <Show when={isOffered("TimeClock")}>
            <Button class="btn-sm" onPress={() => open({ k: "clock" })}>
              {translate("Clock in")}
            </Button>
          </Show>
        </div>
      </Show>
      <Show when={staleTradingDay(agentStore.state?.business_day, now())}>
        {(stale) => (
          <div class="banner" role="alert">
            <span>{staleDayText(stale())}</span>
            <Show when={isOffered("CloseDaySheet")}>
              <Button class="btn-sm" onPress={() => open({ k: "closeday" })}>
                {translate("Close day")}
              </Button>
            </Show>
          </div>
        )}
      </Show>
      <CallBanner />
      <AggOffers />
      <AggArrivals onView={() => open({ k: "orders" })} />
    </div>
  );
}
