// One table or tab. It follows the live state: the guest picker while nobody sits there, else the order.
import { createMemo, createSignal, onCleanup, Show } from "solid-js";
import { translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { Sheet } from "#ui/sheet.tsx";
import { type FloorActions, liveTableOrders } from "./live-floor.ts";
import { SeatPicker } from "./seat-picker.tsx";
import { TableOrderView } from "./table-order-view.tsx";
import { type TableKind, tableState, tableStateLabels } from "./table-state.ts";

export interface TableSheetProps extends FloorActions {
  kind: TableKind;
  /** A table's id, or a tab's name. */
  table: string;
  seats: number;
  onClose: () => void;
}

export function TableSheet(props: TableSheetProps) {
  /** The order that an earlier day has left there, once the next guests are to be seated all the same. */
  const [passedOver, setPassedOver] = createSignal<string>();
  const order = createMemo(() => {
    const found = liveTableOrders(props.kind).get(props.table);
    return found?.id === passedOver() ? undefined : found;
  });
  const label = () => (props.kind === "bar" ? translate("Tab {table}", { table: props.table }) : props.table);
  const title = () =>
    order()
      ? `${label()} · ${tableStateLabels()[tableState(order())]}`
      : translate("{label} · Free", { label: label() });

  // An answer may come when the waiter is at another table, or at this one again: that sheet is not its own.
  let open = true;
  onCleanup(() => {
    open = false;
  });
  const close = () => open && props.onClose();

  return (
    <Sheet title={title()} onClose={close}>
      {/* By id: a move or a merge that was begun for one party must not go on with the next. */}
      <Show when={order()?.id} keyed fallback={<SeatPicker {...props} isOpen={() => open} onClose={close} />}>
        {(id) => (
          <Show when={orderById(id)}>
            {(seated) => (
              <TableOrderView
                {...props}
                order={seated()}
                label={label()}
                onSeatNext={() => setPassedOver(id)}
                onClose={close}
              />
            )}
          </Show>
        )}
      </Show>
    </Sheet>
  );
}
