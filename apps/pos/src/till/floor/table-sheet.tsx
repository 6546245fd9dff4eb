// One table or tab. It follows the live state: the guest picker while nobody sits there, else the order.
import { createMemo, Show } from "solid-js";
import { translate } from "#core";
import { Sheet } from "#ui/sheet.tsx";
import { type FloorActions, orderAt } from "./live-floor.ts";
import { SeatPicker } from "./seat-picker.tsx";
import { TableOrderView } from "./table-order-view.tsx";
import { tableState, tableStateLabels } from "./table-state.ts";

export interface TableSheetProps extends FloorActions {
  kind: "table" | "bar";
  /** A table's id, or a tab's name. */
  table: string;
  seats: number;
  onClose: () => void;
}

export function TableSheet(props: TableSheetProps) {
  const order = createMemo(() => orderAt(props.table));
  const label = () => (props.kind === "bar" ? translate("Tab {table}", { table: props.table }) : props.table);

  return (
    <Sheet title={`${label()} · ${tableStateLabels[tableState(order())]}`} onClose={props.onClose}>
      <Show when={order()} fallback={<SeatPicker {...props} />}>
        {(seated) => <TableOrderView {...props} order={seated()} label={label()} />}
      </Show>
    </Sheet>
  );
}
