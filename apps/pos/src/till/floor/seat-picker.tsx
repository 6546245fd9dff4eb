// Seats guests at a free table, which opens its order.

import { createSignal, For } from "solid-js";
import { clamp, maxCovers, ownEntry, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Button } from "#ui/button.tsx";
import { toast } from "#ui/toasts.tsx";
import { currentOperator } from "../../staff/index.ts";
import { signedInStaffName } from "../../webtill/index.ts";
import { setOrderSeat } from "../entry/order-entry.ts";
import { startOrder } from "../entry/start-order.ts";
import type { TableSheetProps } from "./table-sheet.tsx";

interface SeatPickerProps extends TableSheetProps {
  /** Whether the waiter still has the table's sheet in front, whatever that shows by now. */
  isOpen: () => boolean;
}

/** A lock only warns. It names the person who took it or, where nobody signs in, their device. */
function takeLock(table: string): void {
  const lock = () => ownEntry(agentStore.state?.locks ?? {}, table);
  const ownNames = [agentStore.device, signedInStaffName(), currentOperator()?.name];
  const isOwn = () => ownNames.includes(lock()?.by ?? "");
  const { by, until = 0 } = lock() ?? {};
  if (by && until > agentNow() && !isOwn()) {
    toast(translate("{by} is on {table}: changes still merge safely", { by, table }));
  }
  void runUntilShown("takeTableLock", { table }, isOwn);
}

export function SeatPicker(props: SeatPickerProps) {
  const [covers, setCovers] = createSignal(clamp(props.seats, 1, 2));
  const counts = () => Array.from({ length: clamp(props.seats, 8, maxCovers) }, (_, index) => index + 1);

  async function seat(): Promise<void> {
    // The new order takes this picker's place before the opening has been answered.
    const { kind, table, isOpen, onClose, onPicked } = props;
    if (kind === "table") takeLock(table);
    if (!(await startOrder(kind, table, covers(), isOpen))) return;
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
            <Button size="large" chosen={count === covers()} onPress={() => setCovers(count)}>
              {count}
            </Button>
          )}
        </For>
      </div>
      <Button nextStep size="large" class="table-next" onPress={seat}>
        {translate("Seat {covers} at {table}", { covers: covers(), table: props.table })}
      </Button>
    </div>
  );
}
