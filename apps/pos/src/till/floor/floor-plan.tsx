// The store's rooms as head office has drawn them, with the state of every table.
import { createMemo, createSignal, For, Show } from "solid-js";
import { type FloorTable, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { createElementSize } from "#ui/viewport.ts";
import { signedInStaffName } from "../../webtill/index.ts";
import { FloorDecor } from "./floor-decor.tsx";
import { type FloorPanel, fitSideBySide, floorPanels, isOwnTable, seatsOf } from "./floor-layout.ts";
import { type FloorActions, floorLayout, liveTableOrders } from "./live-floor.ts";
import { PlanTable } from "./plan-table.tsx";
import { TableSheet } from "./table-sheet.tsx";
import { shortStateLabel, type TableState, tableState, tableStates } from "./table-state.ts";

/**
 * Draws the rooms with their tables and opens the sheet of the table that is pressed. The layout
 * and the day's orders are separate memos: the layout and the chosen area decide the panels, while
 * the orders decide the state of the tables. So a change to an order leaves the panels as they are
 * and updates the tables within them. The area tabs narrow the panels, and the "my tables" switch
 * filters the tables inside each panel.
 */
export function FloorPlan(props: FloorActions) {
  // Undefined stands for all areas, and is also the value of the "All" tab.
  const [areaChoice, chooseArea] = createSignal<string>();
  const [onlyMine, setOnlyMine] = createSignal(false);
  // The sheet's `onClose` compares this table object, so a late answer for one table cannot close
  // the sheet of another.
  const [chosen, choose] = createSignal<FloorTable>();
  const size = createElementSize();

  const layout = createMemo(floorLayout);
  // One walk through the day's orders serves all tables; the states, the filter and the buttons
  // look theirs up by table id.
  const orders = createMemo(() => liveTableOrders("table"));
  // Taken from the whole layout, so the legend's counts stay the same whatever area or filter is
  // chosen. A table without an order still gets a state.
  const states = createMemo(() => layout().tables.map(({ id }) => tableState(orders().get(id))));
  // Head office may remove the chosen area.
  const area = () => layout().areas.find(({ id }) => id === areaChoice())?.id;
  // If the chosen area has gone from the layout, `area()` is undefined and the panels fall back to
  // all areas.
  const panels = createMemo(() => floorPanels(layout(), area()));

  // A seated table belongs to its order's server if somebody is signed in, or else to the device
  // that opened the order. A free table belongs to the staff of its section, so with nobody signed
  // in no free table counts.
  function ownOf(tables: FloorTable[]): FloorTable[] {
    const user = { device: agentStore.device, name: signedInStaffName() };
    return tables.filter((table) => isOwnTable(layout(), table, orders().get(table.id), user));
  }

  function room(panel: FloorPanel) {
    // Filters the tables but not the panel's measurements or features, so tables keep their
    // places. In the default layout the last tables stand at y = 4, which makes 5 rows, and 5
    // remain even if one table is left.
    const tables = createMemo(() => (onlyMine() ? ownOf(panel.tables) : panel.tables));
    return (
      <section class="room" aria-label={panel.name} style={{ "--cols": panel.columns, "--rows": panel.rows }}>
        <Show when={panels().length > 1}>
          <h3>{panel.name}</h3>
        </Show>
        <div class="room-grid">
          <For each={panel.features}>{(feature) => <FloorDecor feature={feature} />}</For>
          <For each={tables()}>
            {(table) => (
              <PlanTable table={table} order={orders().get(table.id)} onPress={() => choose(table)} />
            )}
          </For>
          <Show when={tables().length === 0 && panel.features.length === 0}>
            <p class="floor-empty muted">
              {onlyMine()
                ? translate("None of your tables are seated. Tap All tables.")
                : translate("No tables in this area.")}
            </p>
          </Show>
        </div>
      </section>
    );
  }

  // Panels stand in a row only if the measured width holds them: two of 3 columns need 6 × 76 + 32
  // = 488 px.
  return (
    <div class="floor">
      <div class="floor-bar">
        <Show when={layout().areas.length > 1}>
          <Tabs<string | undefined>
            label={translate("Tables")}
            options={[
              { value: undefined, label: translate("All") },
              ...layout().areas.map(({ id, name }) => ({ value: id, label: name })),
            ]}
            value={area()}
            onChange={chooseArea}
          />
        </Show>
        <Button size="small" chosen={onlyMine()} onPress={() => setOnlyMine(!onlyMine())}>
          {onlyMine() ? translate("My tables") : translate("All tables")}
        </Button>
        <Legend states={states()} />
      </div>
      <div
        ref={size.ref}
        class="rooms"
        classList={{ "floor-split": panels().length > 1, "floor-row": fitSideBySide(panels(), size.width()) }}
      >
        <For each={panels()}>{room}</For>
      </div>
      <Show when={chosen()} keyed>
        {(table) => (
          <TableSheet
            {...props}
            kind="table"
            table={table.id}
            seats={seatsOf(table)}
            // A slow printer may answer when another table's sheet is open.
            onClose={() => chosen() === table && choose()}
          />
        )}
      </Show>
    </div>
  );
}

/**
 * States that no table is in are listed too, with a count of 0.
 */
function Legend(props: { states: TableState[] }) {
  return (
    <ul class="legend" aria-label={translate("Table states")}>
      <For each={tableStates}>
        {(state) => (
          <li class={`lg lg-${state}`}>
            {shortStateLabel(state)} <b>{props.states.filter((each) => each === state).length}</b>
          </li>
        )}
      </For>
    </ul>
  );
}
