// Seats guests at a free table, which opens its order.
import { createSignal, For } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { setOrderSeat } from "../entry/order-entry.ts";
import { startOrder } from "../entry/start-order.ts";
import type { TableSheetProps } from "./table-sheet.tsx";

export function SeatPicker(props: TableSheetProps) {
  const [covers, setCovers] = createSignal(Math.min(props.seats, 2));
  const counts = () => Array.from({ length: Math.max(8, props.seats) }, (_, index) => index + 1);

  async function seat(): Promise<void> {
    // The new order takes this picker's place before the opening has been answered.
    const { kind, table, onClose, onPicked } = props;
    if (!(await startOrder(kind, table, covers()))) return;
    setOrderSeat(1);
    onClose();
    onPicked();
  }

  return (
    <div class="stack">
      <h3>{translate("How many guests?")}</h3>
      <div class="covers">
        <For each={counts()}>
          {(count) => (
            <Button rapid class="btn-xl" chosen={count === covers()} onPress={() => setCovers(count)}>
              {count}
            </Button>
          )}
        </For>
      </div>
      <Button tone="primary" class="btn-xl table-next" onPress={seat}>
        {translate("Seat {covers} at {table}", { covers: covers(), table: props.table })}
      </Button>
    </div>
  );
}
