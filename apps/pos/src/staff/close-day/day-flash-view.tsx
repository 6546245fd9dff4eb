// A day's figures: sales, tenders, what was corrected, what sold and what runs low.
import { For, Show } from "solid-js";
import { type DayFlash, type LowStockEntry, stockAmountText, translate } from "#core";
import { formatMoneyPlain as money } from "#frame/display/money.ts";
import { Fact, Facts, Stat, Stats } from "#ui/figures.tsx";
import { hoursText } from "../clock/durations.ts";
import { tenderLabel } from "../tender/tender-label.ts";
import styles from "./close-day.module.css";

/**
 * Sets what is left against the item's level, both in the item's own unit: 3 on hand with a level
 * of 10 reads as "3 of 10" in that unit.
 */
function lowStockFact({ name, on_hand, level, unit }: LowStockEntry) {
  const amounts = { stockAmt: stockAmountText(on_hand, unit), stockAmt2: stockAmountText(level, unit) };
  return <Fact label={name} value={translate("{stockAmt} of {stockAmt2}", amounts)} />;
}

/**
 * Serves the top items and the slowest ones alike, so a change to the row changes both lists.
 */
function sellerFact({ qty, name, sales }: DayFlash["top"][number]) {
  return <Fact qty={qty} label={name} value={money(sales)} />;
}

function labourStat({ pct, minutes, cost }: NonNullable<DayFlash["labour"]>) {
  // Both tests are against null, so 0% and a cost of zero still show. With a pct of 28 and a known
  // cost, the value is "28%" and the note gives cost and hours. With a null pct the hours become
  // the value, and with a null cost there is no note.
  return (
    <Stat
      label={translate("Labour")}
      value={pct === null ? hoursText(minutes) : `${pct}%`}
      note={cost !== null && `${money(cost)} · ${hoursText(minutes)}`}
    />
  );
}

function unsoldText(unsold: number | undefined): string | undefined {
  // Zero and undefined both give no note. The caller hides the whole block of slowest items when
  // there are no such items either.
  if (!unsold) return undefined;
  // One and many are separate sentences, so that each can be translated whole.
  return unsold === 1
    ? translate("{unsold} menu item on sale sold none.", { unsold })
    : translate("{unsold} menu items on sale sold none.", { unsold });
}

/**
 * Under `hideCash` only the tender keyed "cash" turns into a dash, and the other amounts stay
 * readable. The row itself stays, so it is still plain that cash is one of the tenders.
 */
function tenderFacts({ tenders, tips, service_charge, gift_vouchers: gifts }: DayFlash, hideCash?: boolean) {
  // The note hangs on the same test as the voucher row below, so it appears only together with the
  // figure that it explains.
  const giftsNote = translate("In the tenders, but not sales: no VAT until a voucher is used.");
  // Tenders come in the order of the object's keys, and one with a zero amount still gets its row.
  // Tips, service charge and vouchers are left out when they are zero or absent.
  return (
    <Facts class={styles.tenders} heading={translate("Tenders")} note={gifts?.value ? giftsNote : undefined}>
      <For each={Object.entries(tenders)}>
        {([method, amount]) => (
          <Fact label={tenderLabel(method)} value={hideCash && method === "cash" ? "—" : money(amount)} />
        )}
      </For>
      {tips ? <Fact label={translate("Tips")} value={money(tips)} /> : null}
      {service_charge ? <Fact label={translate("Service charge")} value={money(service_charge)} /> : null}
      {gifts?.value ? (
        <Fact
          label={translate("Gift vouchers sold ({count})", { count: gifts.count })}
          value={money(gifts.value)}
        />
      ) : null}
    </Facts>
  );
}

/**
 * Unlike tips, these rows stay at zero, so a day without exceptions says so. Voids, discounts and
 * overrides carry their count in the label and money as the value; voided orders and tender
 * corrections are bare counts.
 */
function exceptionFacts({ voids, voided_orders, discounts, overrides, corrections }: DayFlash) {
  return (
    <Facts heading={translate("Exceptions")}>
      <Fact label={translate("Voided items ({count})", { count: voids.count })} value={money(voids.value)} />
      <Fact label={translate("Voided orders")} value={voided_orders} />
      <Fact
        label={translate("Discounts ({count})", { count: discounts.count })}
        value={money(discounts.value)}
      />
      <Fact
        label={translate("Price overrides ({count})", { count: overrides.count })}
        value={money(overrides.value)}
      />
      <Fact label={translate("Tender corrections")} value={corrections} />
    </Facts>
  );
}

/** `hideCash`: for somebody who has yet to count the drawer blind. */
export function DayFlashView(props: { f: DayFlash; hideCash?: boolean }) {
  // The props are read inside the markup, so Solid draws the figures again when a new flash
  // arrives or the cash may be shown. Taking them apart at the top of the component would freeze
  // the first values.
  return (
    <div class={styles.flash}>
      <Show when={props.f.z}>
        {(z) => (
          <p class="muted">
            {translate("Z {z}: only what happened since the last close today.", { z: z() })}
          </p>
        )}
      </Show>
      <Stats>
        <Stat size="main" label={translate("Net sales")} value={money(props.f.net)} />
        <Stat label={translate("Orders")} value={String(props.f.orders)} />
        <Stat label={translate("Refunds")} value={money(props.f.refunds)} />
        {props.f.labour && labourStat(props.f.labour)}
      </Stats>
      <div class={styles.columns}>
        {tenderFacts(props.f, props.hideCash)}
        {exceptionFacts(props.f)}
        <Facts
          heading={translate("Top items")}
          note={props.f.top.length ? undefined : translate("No sales yet.")}
        >
          <For each={props.f.top}>{sellerFact}</For>
        </Facts>
        <Show when={props.f.bottom?.length || props.f.unsold}>
          <Facts
            class={styles.slowest}
            heading={translate("Slowest items")}
            note={unsoldText(props.f.unsold)}
          >
            <For each={props.f.bottom}>{sellerFact}</For>
          </Facts>
        </Show>
        <Show when={props.f.low_stock?.length}>
          <Facts class={styles.low} heading={translate("Low stock")}>
            <For each={props.f.low_stock}>{lowStockFact}</For>
          </Facts>
        </Show>
      </div>
    </div>
  );
}
