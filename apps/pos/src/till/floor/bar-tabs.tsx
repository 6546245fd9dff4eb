// The open bar tabs, and the field that opens another.
import { createSignal, Index, Show } from "solid-js";
import { translate } from "#core";
import { dayOrders } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { Field } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import { setOrderSeat } from "../entry/order-entry.ts";
import { startOrder } from "../entry/start-order.ts";
import type { FloorActions } from "./live-floor.ts";
import { TableKey } from "./table-key.tsx";
import { TableSheet } from "./table-sheet.tsx";
import { minutesOpen, openTabs, tableState } from "./table-state.ts";

export function BarTabs(props: FloorActions) {
  const [name, setName] = createSignal("");
  const [chosen, choose] = createSignal<string>();
  const opening = createOnceAtATime();

  const openTab = () =>
    opening.run(async () => {
      const tab = name().trim();
      if (!tab) return toast(translate("Name the tab first"), "err");
      if (!(await startOrder("bar", tab, 1))) return;
      setName("");
      setOrderSeat(1);
      props.onPicked();
    });

  return (
    <div class="floor bar-tabs">
      <div class="spread">
        <Field placeholder={translate("Name on the tab")} value={name()} onText={setName} onEnter={openTab} />
        <Button tone="primary" busy={opening.busy()} onPress={openTab}>
          {translate("Open tab")}
        </Button>
      </div>
      <div class="floor-keys">
        <Index
          each={openTabs(dayOrders())}
          fallback={<p class="muted">{translate("No open tabs. Type a name and tap Open tab.")}</p>}
        >
          {(tab) => (
            <TableKey name={tab().table ?? ""} state={tableState(tab())} onPress={() => choose(tab().table)}>
              {translate("{minutesOpen} min · {R}", {
                minutesOpen: minutesOpen(tab(), now()),
                R: formatMoneyPlain(tab().total),
              })}
            </TableKey>
          )}
        </Index>
      </div>
      <Show when={chosen()} keyed>
        {(tab) => <TableSheet {...props} kind="bar" table={tab} seats={1} onClose={() => choose()} />}
      </Show>
    </div>
  );
}
