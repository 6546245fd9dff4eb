// The "Stock and cash" hub: a home view of tasks, each of which takes its place until it is done or closed.
import { createSignal, type JSX, Show } from "solid-js";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { tillPermission } from "../../staff/index.ts";
import { CashDrawer } from "../cash/cash-drawer.tsx";
import { CountView } from "../count/stock-count.tsx";
import { runWithApproval } from "../forms/office-run.ts";
import { ShelfLabels } from "../labels/shelf-labels.tsx";
import { MoveStockForm } from "../movements/move-stock-form.tsx";
import { RecordWastage } from "../movements/record-wastage.tsx";
import { SendTransfer } from "../movements/send-transfer.tsx";
import { PrepPlan } from "../plan/prep-plan.tsx";
import { loadPlan } from "../plan/stock-plan.ts";
import { MakeBatchForm } from "../prepare/make-batch-form.tsx";
import { PortionForm } from "../prepare/portion-form.tsx";
import { createReceiving } from "../receiving/create-receiving.ts";
import { ReceiveStockScreen } from "../receiving/receive-stock-screen.tsx";
import { ReturnToSupplier } from "../returns/return-to-supplier.tsx";
import { WhatsOutSheet } from "../whats-out/whats-out-sheet.tsx";
import { Home } from "./home.tsx";
import type { BackOfficeView } from "./views.ts";

/**
 * What the till's frame hands to the hub.
 */
export interface BackOfficeProps {
  /** The approval that opened it. While it is recent, no manager is asked again. */
  manager?: ApprovalStamp;
  onClose: () => void;
}

/**
 * Holds what has to outlast a single view: which view is shown, the loaded plan and the deliveries
 * that were begun. Each view gets a run function to send its commands and a done function to
 * return home. All of this ends when the hub itself is removed.
 */
export function BackOffice(props: BackOfficeProps) {
  // Kept as an object because draw compares by identity: only this very one makes the home view
  // rise. Returning home creates a new object with the same key, which takes its place without
  // motion.
  const opening: BackOfficeView = { key: "home" };
  const [view, open] = createSignal<BackOfficeView>(opening);
  const plan = loadPlan();
  // Created here and not in the receiving view, so a half-filled delivery survives going back,
  // closing the form or opening another task.
  const receiving = createReceiving();

  // Runs once for each view object. The shown value stays fixed for the drawn view, so its
  // callbacks keep knowing which view they belong to, whatever is open by then.
  function draw(shown: BackOfficeView): JSX.Element {
    // The stamp is passed as a function so that the current property can be read when a command is
    // run.
    const run = runWithApproval(() => props.manager);
    // If wastage is closed while its answer is awaited and a transfer is opened, view() is the
    // transfer's object and this call does nothing. A second call from the same view has no effect
    // either.
    function done(): void {
      // The answer to a form that was closed meanwhile must not close the next one.
      if (view() === shown) open({ key: "home" });
    }
    const home = () => (
      <Home plan={plan.value()} rises={shown === opening} open={open} onClose={props.onClose} />
    );

    switch (shown.key) {
      case "home":
        return home();
      case "count-essential":
        return <CountView kind="essential" preset={shown.preset} run={run} done={done} />;
      case "count-full":
        return <CountView kind="full" preset={shown.preset} run={run} done={done} />;
      case "receive":
        return <ReceiveStockScreen receiving={receiving} run={run} done={done} />;
      case "waste":
        return <RecordWastage run={run} done={done} />;
      case "transfer":
        return <SendTransfer run={run} done={done} />;
      case "cash":
        return <CashDrawer run={run} done={done} />;
      case "out":
        // This sheet takes the opening approval itself instead of the shared run function.
        return <WhatsOutSheet manager={props.manager} onClose={done} />;
      case "move":
        return <MoveStockForm preset={shown.preset} run={run} done={done} />;
      case "make":
        // The plan would go on asking for a batch that has just been made.
        return <MakeBatchForm preset={shown.preset} run={run} done={done} onMade={plan.refetch} />;
      case "portion":
        return <PortionForm run={run} done={done} />;
      case "return":
        return <ReturnToSupplier run={run} done={done} />;
      case "labels":
        return <ShelfLabels done={done} />;
      case "plan": {
        // The plan's choice goes into the batch form as a preset, so both the item and the number
        // of batches are filled in.
        const make = (code: string, batches: number) => open({ key: "make", preset: { code, batches } });
        // Until there is a plan, the home view stands in for it. Only a "no" withholds the making:
        // a role that needs approval still gets the button's handler.
        return (
          <Show when={plan.value()} fallback={home()}>
            {(loaded) => (
              <PrepPlan
                plan={loaded()}
                onMake={tillPermission("make_batch") === "no" ? undefined : make}
                done={done}
              />
            )}
          </Show>
        );
      }
    }
  }

  // Keyed by the view object, so opening the same task twice draws it afresh instead of reusing
  // the old form and its entries.
  return (
    <Show when={view()} keyed>
      {draw}
    </Show>
  );
}
