// Books goods into stock: against a purchase order, from another store, or without an order.
import { createSignal, Match, Show, Switch } from "solid-js";
import type { FormProps } from "../forms/office-run.ts";
import type { Receiving } from "./create-receiving.ts";
import { DeliveryForm } from "./delivery-form.tsx";
import { InvoiceScan } from "./scan/invoice-scan.tsx";
import { SourcePicker } from "./source-picker.tsx";
import { TransferForm } from "./transfer-form.tsx";

/**
 * The source held in receiving picks the view: none shows the picker, "delivery" the delivery
 * form, and anything else is the transfer itself. The invoice scan sits beside the Switch, so it
 * can be opened from the picker as well as from the delivery form.
 */
export function ReceiveStockScreen(props: FormProps & { receiving: Receiving }) {
  const { run, receiving } = props;
  // A Solid component body runs once, so this happens once each time the screen is opened.
  receiving.start();
  const [scanning, setScanning] = createSignal(false);
  // Gives the scan a supplier and an order to start from; opened from the picker, it gets neither.
  const form = () => (receiving.source() === "delivery" ? receiving.delivery() : undefined);

  // Returns the transfer object, so that the keyed Match builds a new form when another transfer
  // is chosen.
  function transfer() {
    const source = receiving.source();
    return source === "delivery" ? undefined : source;
  }

  return (
    <>
      <Switch
        fallback={
          <SourcePicker receiving={receiving} onScan={() => setScanning(true)} onClose={props.done} />
        }
      >
        <Match when={receiving.source() === "delivery"}>
          <DeliveryForm run={run} done={props.done} receiving={receiving} onScan={() => setScanning(true)} />
        </Match>
        <Match when={transfer()} keyed>
          {(sent) => <TransferForm run={run} done={props.done} receiving={receiving} transfer={sent} />}
        </Match>
      </Switch>
      <Show when={scanning()}>
        <InvoiceScan
          supplier={form()?.supplier || undefined}
          po_id={form()?.order?.id}
          onClose={() => setScanning(false)}
          onDone={(scan, pages) => {
            setScanning(false);
            receiving.takeScan(scan, pages);
          }}
        />
      </Show>
    </>
  );
}
