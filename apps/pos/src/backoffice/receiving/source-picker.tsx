// The first step of receiving: which delivery is at the door.
import { Index, Show } from "solid-js";
import {
  expectedOrders,
  expectedTransfers,
  type InvoiceScanResult,
  type PurchaseOrder,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { Task, Tasks } from "#ui/task.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { cameraIcon } from "../scanning/scan-box.tsx";
import type { Receiving } from "./create-receiving.ts";
import styles from "./receiving.module.css";

/**
 * The opening carries its own separator, so both forms join the same way: number "PO7" with three
 * lines gives "PO7 · 3 items", without a number "Order · 3 items". It counts lines, not
 * quantities.
 */
function orderNote({ number, lines }: PurchaseOrder): string {
  const opening = number ? `${number} · ` : translate("Order · ");
  return translate("{x}{length} items", { x: opening, length: lines.length });
}

/**
 * Both ends are optional and bring their own separators. Invoice "A12" with four lines, sent on,
 * gives "Invoice A12 · 4 lines · checked by head office"; with neither, only "4 lines" is left.
 */
function scanNote({ invoice, lines, sent_at }: InvoiceScanResult): string {
  return translate("{x}{length} lines{x2}", {
    x: invoice ? translate("Invoice {invoice} · ", { invoice }) : "",
    length: lines.length,
    x2: sent_at ? translate(" · checked by head office") : "",
  });
}

/**
 * Holds no choice of its own: a press hands the order, transfer or waiting scan to receiving, or
 * calls onScan.
 */
export function SourcePicker(props: { receiving: Receiving; onScan: () => void; onClose: () => void }) {
  // Taken out of the props once, so this object has to stay the same while the sheet is open. Its
  // waiting() is still called in the markup, which keeps that list live.
  const { receiving } = props;
  // A function, so that the list follows the catalog and stock as they change. The state can still
  // be absent, and then the stock passed on is undefined.
  const orders = () => expectedOrders(requireCatalog(), agentStore.state?.stock);
  const transfers = () => expectedTransfers(requireCatalog(), agentStore.state?.stock);

  // Index keeps a row for each position and gives its item as a function, so a press opens
  // whatever the row shows at that moment. The two tasks after the lists are always there, even
  // when nothing is expected. A waiting scan is named by its supplier, else by the name read from
  // the paper, else by a fixed text; an empty name is passed over like a missing one.
  return (
    <ViewSheet title={translate("Receive stock")} step={{ at: 1, of: 2 }} onClose={props.onClose}>
      <div class={`stack ${styles.sources}`}>
        <Show when={orders().length + transfers().length > 0}>
          <h3>{translate("Expected|deliveries")}</h3>
        </Show>
        <Tasks>
          <Index each={orders()}>
            {(order) => (
              <Task
                name={order().supplier_name}
                note={orderNote(order())}
                onPress={() => receiving.open(order())}
              />
            )}
          </Index>
          <Index each={transfers()}>
            {(transfer) => (
              <Task
                name={translate("From {from_name}", { from_name: transfer().from_name })}
                note={translate("Transfer · {length} items", { length: transfer().lines.length })}
                onPress={() => receiving.openTransfer(transfer())}
              />
            )}
          </Index>
          <Task
            name={translate("Delivery without an order")}
            note={translate("Pick or scan the items")}
            onPress={() => receiving.open()}
          />
          <Task
            icon={cameraIcon}
            name={translate("Scan the invoice")}
            note={translate("Photo or PDF: the delivery fills in for you to check")}
            onPress={() => props.onScan()}
          />
        </Tasks>
        <Show when={receiving.waiting().length > 0}>
          <h3>{translate("Scanned invoices to receive")}</h3>
          <Tasks>
            <Index each={receiving.waiting()}>
              {(scan) => (
                <Task
                  due
                  name={scan().supplier_name || scan().extracted?.supplier || translate("Supplier not known")}
                  note={scanNote(scan())}
                  onPress={() => receiving.takeWaitingScan(scan())}
                />
              )}
            </Index>
          </Tasks>
        </Show>
      </div>
    </ViewSheet>
  );
}
