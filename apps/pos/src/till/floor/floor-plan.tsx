// The store's tables, in the order of head office's layout.
import { createMemo, createSignal, For, Show } from "solid-js";
import { type FloorTable, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { now } from "#ui/clock.ts";
import { type FloorActions, orderAt } from "./live-floor.ts";
import { TableKey } from "./table-key.tsx";
import { TableSheet } from "./table-sheet.tsx";
import { floorTables, minutesOpen, seatsOf, tableState } from "./table-state.ts";

export function FloorPlan(props: FloorActions) {
  const [chosen, choose] = createSignal<FloorTable>();
  return (
    <div class="floor">
      <div class="floor-keys">
        <For each={floorTables(agentStore.catalog?.hq?.floor)}>
          {(table) => <Table table={table} onPress={() => choose(table)} />}
        </For>
      </div>
      <Show when={chosen()} keyed>
        {(table) => (
          <TableSheet
            {...props}
            kind="table"
            table={table.id}
            seats={seatsOf(table)}
            onClose={() => choose()}
          />
        )}
      </Show>
    </div>
  );
}

function Table(props: { table: FloorTable; onPress: () => void }) {
  const order = createMemo(() => orderAt(props.table.id));
  return (
    <TableKey name={props.table.id} state={tableState(order())} onPress={props.onPress}>
      <Show when={order()} fallback={translate("{seats} seats", { seats: seatsOf(props.table) })}>
        {(seated) => (
          <>
            <span>
              {translate("{x} guests · {minutesOpen} min", {
                x: seated().covers ?? "?",
                minutesOpen: minutesOpen(seated(), now()),
              })}
            </span>
            <span>
              <b class="num">{formatMoneyPlain(seated().total)}</b>
              {seated().server && ` · ${seated().server}`}
            </span>
          </>
        )}
      </Show>
    </TableKey>
  );
}
