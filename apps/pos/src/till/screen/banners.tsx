// What needs the cashier's attention, in the till's room for notices.
import { Show } from "solid-js";
import { dotted, orderDuty, translate } from "#core";
import { agentStore, currentBusinessDay, orderById, practising } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { Banner } from "#ui/banner.tsx";
import { now } from "#ui/clock.ts";
import { currentOperator, staleTradingDay } from "../../staff/index.ts";
import { CallBanner } from "../calls/call-banner.tsx";
import { overdueOrders } from "../entry/keep-orders.ts";
import { orderNumbers } from "../entry/order-labels.ts";
import { UnknownOrders } from "../money/unknown-orders.tsx";
import { AggArrivals } from "../platforms/agg-arrivals.tsx";
import { AggOffers } from "../platforms/agg-offers.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { staleDayText } from "./stale-day-text.ts";

/**
 * With nobody signed in no entry can match, so the answer is true wherever the store requires
 * clocking in. It is also true while the attendance is not there yet. In practice, or without a
 * catalog, nobody needs to.
 */
export function needsClockIn(person: { id: string } | null): boolean {
  if (practising() || !agentStore.catalog?.hq?.labour?.require_clock_in) return false;
  return !agentStore.state?.attendance?.on.some(({ staff }) => staff === person?.id);
}

/**
 * The name comes as a sentence of its own with its leading space, so without an operator the text
 * simply ends after the first sentence.
 */
function clockInText(): string {
  const name = currentOperator()?.name;
  const who = name ? translate(" {name} is not clocked in.", { name }) : "";
  return translate("This store needs staff clocked in to sell.{x}", { x: who });
}

/** The till that took the money may be dead, and its guests are waiting: any other can send their food. */
function ForgottenFood(props: { onView: () => void }) {
  // An order that is overdue but can't be found by its id is dropped here. Of the others, only
  // those whose next duty is sending are shown.
  const forgotten = () =>
    overdueOrders()
      .flatMap((id) => orderById(id) ?? [])
      .filter((order) => orderDuty(order) === "send");
  // The joined numbers are both the condition and the content, and they name the banner too.
  return (
    <Show when={orderNumbers(forgotten())}>
      {(orders) => (
        <Banner
          name={orders()}
          text={dotted(orders(), translate("paid, not sent to the kitchen"))}
          action={translate("Orders")}
          onPress={props.onView}
        />
      )}
    </Show>
  );
}

/**
 * The notices stand in this order, from top to bottom. A web till is never asked to clock in. The
 * stale day is checked against the running clock, so its banner can appear while nobody touches
 * the till.
 */
export function Banners(props: { sheets: Sheets }) {
  const { open } = props.sheets;
  return (
    <>
      <Show when={!isWebTill && needsClockIn(currentOperator())}>
        <Banner
          role="status"
          urgency="selling"
          text={clockInText()}
          action={translate("Clock in")}
          onPress={() => open({ k: "clock" })}
        />
      </Show>
      <Show when={staleTradingDay(currentBusinessDay(), now())}>
        {(stale) => (
          <Banner
            text={staleDayText(stale())}
            action={translate("Close day")}
            onPress={() => open({ k: "closeday" })}
          />
        )}
      </Show>
      <ForgottenFood onView={() => open({ k: "orders" })} />
      <UnknownOrders />
      <CallBanner />
      <AggOffers />
      <AggArrivals onView={() => open({ k: "orders" })} />
    </>
  );
}
