// The open bar tabs, and the field that opens another.
import { createMemo, createSignal, Show } from "solid-js";
import { type DerivedOrder, translate } from "#core";
import { todaysOrders } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import { setOrderSeat } from "../entry/order-entry.ts";
import { startOrder } from "../entry/start-order.ts";
import { createMinutesOpen, type FloorActions } from "./live-floor.ts";
import { FactLine, TableButton, UnsentMark } from "./table-button.tsx";
import { TableSheet } from "./table-sheet.tsx";
import { openTabs, tableState } from "./table-state.ts";

/**
 * Lists the day's open bar tabs as buttons and opens a new tab from a typed name. The memo over
 * the day's orders feeds the list, and pressing a tab puts its name in `chosen`, which brings up
 * the sheet for that tab. Opening goes from the field through `startOrder`; if that succeeds, the
 * seat is set and `onPicked` hands over to the menu. `chosen` also tells a pending opening whether
 * a sheet has come up meanwhile.
 */
export function BarTabs(props: FloorActions) {
  const [name, setName] = createSignal("");
  // Holds the tab's name, not its order's id, because the sheet finds its order by name. Undefined
  // means no sheet.
  const [chosen, choose] = createSignal<string>();
  const tabs = createMemo(() => openTabs(todaysOrders()).map((order) => ({ key: order.id, order })));
  // Enter in the field and the button share this guard, and the button shows its busy state.
  const opening = createOnceAtATime();

  const openTab = () =>
    opening.run(async () => {
      // A name of nothing but spaces trims to nothing, so it gets the toast and no order.
      const tab = name().trim();
      if (!tab) return toast(translate("Name the tab first"), "err");
      // A tab opens with one guest. The callback is read later, when the cashier may have pressed
      // another tab. On failure the typed name stays in the field for another try.
      if (!(await startOrder("bar", tab, 1, () => chosen() === undefined))) return;
      setName("");
      setOrderSeat(1);
      props.onPicked();
    });

  return (
    <div class="floor">
      <div class="spread">
        <Field placeholder={translate("Name on the tab")} value={name()} onText={setName} onEnter={openTab} />
        <Button nextStep busy={opening.busy()} onPress={openTab}>
          {translate("Open tab")}
        </Button>
      </div>
      <div class="tab-keys" data-still>
        <Keyed still each={tabs()} same={(before, after) => before.order === after.order}>
          {(tab, isGone) => (
            <Tab order={tab().order} isGone={isGone()} onPress={() => choose(tab().order.table)} />
          )}
        </Keyed>
        <Show when={tabs().length === 0}>
          <p class="floor-empty muted">{translate("No open tabs. Type a name and tap Open tab.")}</p>
        </Show>
      </div>
      <Show when={chosen()} keyed>
        {(tab) => (
          <TableSheet
            {...props}
            kind="bar"
            table={tab}
            seats={1}
            onClose={() => chosen() === tab && choose()}
          />
        )}
      </Show>
    </div>
  );
}

function Tab(props: { order: DerivedOrder; isGone: boolean; onPress: () => void }) {
  // Passed as a function, so that the minutes follow the order when the prop changes.
  const minutes = createMinutesOpen(() => props.order);
  return (
    <TableButton
      name={props.order.table ?? ""}
      state={tableState(props.order)}
      isGone={props.isGone}
      onPress={props.onPress}
    >
      <FactLine
        text={translate("{minutesOpen} min · {R}", {
          minutesOpen: minutes(),
          R: formatMoneyPlain(props.order.total),
        })}
      />
      <UnsentMark order={props.order} />
    </TableButton>
  );
}
