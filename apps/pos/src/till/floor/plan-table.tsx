// A table in its place on the plan, between its chairs: one for each seat, filled for each guest.
import { createMemo, For, Show } from "solid-js";
import { type DerivedOrder, type FloorTable, tableWidth, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { DottedText, MiddleDot } from "#ui/dotted-text.tsx";
import { gridArea, seatsOf } from "./floor-layout.ts";
import { createMinutesOpen } from "./live-floor.ts";
import { FactLine, TableButton, UnsentMark } from "./table-button.tsx";
import { tableState } from "./table-state.ts";

const mostChairsDrawn = 24;

export function PlanTable(props: {
  table: FloorTable;
  order: DerivedOrder | undefined;
  onPress: () => void;
}) {
  // The memo keeps a change at another table from redrawing this one.
  const order = createMemo(() => props.order);
  const chairs = () => Array.from({ length: Math.min(seatsOf(props.table), mostChairsDrawn) }, (_, n) => n);
  const side = (parity: number) => (
    <span class="chairs">
      <For each={chairs().filter((chair) => chair % 2 === parity)}>
        {(chair) => <i classList={{ taken: chair < (order()?.covers ?? 0) }} />}
      </For>
    </span>
  );

  return (
    <div
      class="spot"
      style={{ "--place": gridArea(props.table, tableWidth(props.table), props.table.h ?? 1) }}
    >
      {side(0)}
      <TableButton
        name={props.table.id}
        shape={props.table.shape}
        state={tableState(order())}
        onPress={props.onPress}
      >
        <Show
          when={order()}
          fallback={<FactLine text={translate("{seats} seats", { seats: seatsOf(props.table) })} />}
        >
          {(seated) => <OrderFacts order={seated()} />}
        </Show>
      </TableButton>
      {side(1)}
    </div>
  );
}

function OrderFacts(props: { order: DerivedOrder }) {
  const minutes = createMinutesOpen(() => props.order);
  // On the narrowest tables, the currency stands above the amount.
  const amount = () => formatMoneyPlain(props.order.total).replace("\u00a0", " ");
  const guests = () =>
    translate("{x} guests · {minutesOpen} min", {
      x: props.order.covers ?? "?",
      minutesOpen: minutes(),
    });
  return (
    <>
      <span>
        <DottedText text={amount()} />
        <Show when={props.order.server}>
          {(server) => (
            <>
              <MiddleDot />
              {/* Without room, whole lines go. So a long name keeps to one, and is cut. */}
              <bdi class="fact one-line">{server()}</bdi>
            </>
          )}
        </Show>
        <MiddleDot />
        <DottedText text={guests()} />
      </span>
      <UnsentMark order={props.order} />
    </>
  );
}
