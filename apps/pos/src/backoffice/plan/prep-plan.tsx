// Today's forecast: what to make, what will be busy, what to order. Orders are sent from head office.
import { For, Show } from "solid-js";
import { formatDay, ownEntry, type StockPlan, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { type Column, DataTable } from "#ui/data-table.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { scaledQuantity } from "../forms/scaled-quantity.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import styles from "./prep-plan.module.css";
import { batchCountText, deadlinesText, partName } from "./stock-plan.ts";

export interface PrepPlanProps {
  plan: StockPlan;
  /**
   * Without it the prep table shows no "Make" buttons. `batches` is what the first deadline needs,
   * or the row's whole count when it has no deadlines.
   */
  onMake?: (code: string, batches: number) => void;
  done: () => void;
}

/**
 * Cuts the list from its start: of 30 items the first 12 are shown. Nothing is sorted here, so the
 * plan's own order decides which ones those are.
 */
const busiestShown = 12;

/**
 * Shared by the prep table and the order lines, so that a quantity reads the same in both.
 */
const planQty = (qty: number, unit: string) => scaledQuantity(qty, unit, 1);
const planDayName = (day: string) => formatDay(day, "longWeekdayDate");

/**
 * Only a `null` forecast leaves out the sales clause; a forecast of 0 is still written. The clause
 * brings its own colon, so the sentence reads well with or without it.
 */
function heading({ day, sales }: StockPlan): string {
  return translate("For {dayName}{x}. From head office's forecast and the stock on this till.", {
    dayName: planDayName(day),
    x:
      sales === null
        ? ""
        : translate(": about {R} in sales (excl. VAT) forecast", { R: formatMoneyPlain(sales) }),
  });
}

/**
 * An empty prep or order list is replaced by a sentence saying so, while the busiest items
 * disappear together with their heading.
 */
export function PrepPlan(props: PrepPlanProps) {
  return (
    <ViewSheet
      title={translate("Today's prep and orders")}
      onClose={props.done}
      side="end"
      class={styles.plan}
    >
      <Pane>
        <p class="lead">{heading(props.plan)}</p>
        <h3>{translate("Prep")}</h3>
        <Show
          when={props.plan.prep.length > 0}
          fallback={<p class="muted">{translate("No prepared items are forecast to run short today.")}</p>}
        >
          <PrepTable plan={props.plan} onMake={props.onMake} />
        </Show>
        <Show when={props.plan.items.length > 0}>
          <h3>{translate("Busiest items today")}</h3>
          <BusiestItems plan={props.plan} />
        </Show>
      </Pane>
      <Pane kind="side">
        <h3>{translate("Suggested orders")}</h3>
        <Show
          when={props.plan.orders.length > 0}
          fallback={<p class="muted">{translate("Nothing needs ordering before the next deliveries.")}</p>}
        >
          <For each={props.plan.orders}>{(order) => <SuggestedOrder order={order} />}</For>
          <p class="aside">{translate("A manager confirms and sends orders in HQ (Planning → Orders).")}</p>
        </Show>
      </Pane>
    </ViewSheet>
  );
}

function PrepTable(props: Omit<PrepPlanProps, "done">) {
  // Built once, when the table is created. Each cell gets its row as an accessor and calls it
  // within the JSX, so the figures follow a changed plan without new columns.
  const columns: Column<StockPlan["prep"][number]>[] = [
    {
      head: translate("Item"),
      // A row without deadlines gives an empty text, which `Show` treats as false, so no empty
      // small print is drawn.
      cell: (row) => (
        <>
          {row().name}
          <Show when={deadlinesText(props.plan, row())}>{(text) => <small>{text()}</small>}</Show>
        </>
      ),
    },
    { head: translate("Use today"), end: true, cell: (row) => <bdi>{planQty(row().usage, row().unit)}</bdi> },
    { head: translate("On hand"), end: true, cell: (row) => <bdi>{planQty(row().on_hand, row().unit)}</bdi> },
    {
      head: translate("Make|still to make"),
      end: true,
      // 0 batches reads "Enough", 2 reads "2 batches".
      cell: (row) => <bdi>{row().batches ? batchCountText(row().batches) : translate("Enough")}</bdi>,
    },
    {
      head: "",
      whole: true,
      width: 112,
      // Needs both something to make and a handler. With 3 batches in the row and deadlines of 1
      // before lunch and 2 before dinner, the column says 3 but the button passes 1: the most
      // urgent part, if the plan lists the earliest deadline first.
      cell: (row) => (
        <Show when={row().batches && props.onMake}>
          <Button
            nextStep
            size="small"
            class={styles.make}
            onPress={() => props.onMake?.(row().code, row().by[0]?.batches ?? row().batches)}
          >
            {translate("Make")}
          </Button>
        </Show>
      ),
    },
  ];
  // The item code identifies a row, so it has to be unique within `prep`.
  return <DataTable columns={columns} rows={props.plan.prep} keyOf={({ code }) => code} />;
}

/**
 * One column for each part of the day, then the day's figure. A part that is missing or 0 is left
 * blank, to keep the table easy to scan. The last column is the plan's own `qty`, not a sum made
 * here from the parts.
 */
function BusiestItems(props: { plan: StockPlan }) {
  return (
    <table class="table">
      <thead>
        <tr>
          <th>{translate("Item")}</th>
          <For each={props.plan.parts}>{(part) => <th class="num">{partName(part)}</th>}</For>
          <th class="num">{translate("Day")}</th>
        </tr>
      </thead>
      <tbody>
        <For each={props.plan.items.slice(0, busiestShown)}>
          {(item) => (
            <tr>
              <td>{item.name}</td>
              <For each={props.plan.parts}>
                {({ id }) => <td class="num">{ownEntry(item.parts, id) || ""}</td>}
              </For>
              <td class="num">
                <b>{item.qty}</b>
              </td>
            </tr>
          )}
        </For>
      </tbody>
    </table>
  );
}

/**
 * A line reads as packs when it has a pack count, such as "3 × " and the pack, and otherwise as a
 * quantity with its unit. The late note appears only for a line with a `runs_out` day.
 */
function SuggestedOrder(props: { order: StockPlan["orders"][number] }) {
  // Called without an argument, so the default reads `props.order` anew at each call and the text
  // stays reactive. A `null` total drops the price, a total of 0 does not.
  const arrival = ({ arrive, total } = props.order) =>
    translate("· arrives {dayName}{x}", {
      dayName: planDayName(arrive),
      x: total === null ? "" : translate(" · about {R} excl. VAT", { R: formatMoneyPlain(total) }),
    });
  return (
    <section>
      <p>
        <b>{props.order.name}</b> <span class="muted">{arrival()}</span>
      </p>
      <table class="table">
        <tbody>
          <For each={props.order.lines}>
            {({ name, runs_out, packs, pack, qty, unit }) => (
              <tr>
                <td>
                  {name}
                  {runs_out && (
                    <small class={styles.late}>
                      {translate("Runs out {dayName}, before it can arrive", {
                        dayName: planDayName(runs_out),
                      })}
                    </small>
                  )}
                </td>
                <td class="num">
                  <bdi>{packs ? `${packs} × ${pack}` : planQty(qty, unit)}</bdi>
                </td>
              </tr>
            )}
          </For>
        </tbody>
      </table>
    </section>
  );
}
