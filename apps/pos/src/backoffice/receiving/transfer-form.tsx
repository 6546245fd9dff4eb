// Stock from another store of the business: only the quantities are checked.
import { createSignal, onCleanup, Show } from "solid-js";
import { expectedTransfers, type IncomingTransfer, omitAbsent, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { DataTable } from "#ui/data-table.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { CountedAlready } from "../forms/counted-already.tsx";
import { DoneMeanwhile } from "../forms/done-meanwhile.tsx";
import type { FormProps } from "../forms/office-run.ts";
import { isSendable } from "../forms/packs.ts";
import { ingredientByCode, itemName } from "../forms/stock-items.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import type { Receiving } from "./create-receiving.ts";
import { Overtaken, PutItIn, ReceiveButtons } from "./receive-step.tsx";
import styles from "./receiving.module.css";

export function TransferForm(props: FormProps & { receiving: Receiving; transfer: IncomingTransfer }) {
  // Read once: the form works on the transfer it was opened with, and later stock updates do not
  // overwrite typed quantities.
  const { transfer, receiving } = props;
  // The key is the line's position at opening and not its code, so two lines of one item stay
  // apart. No row is added or removed, so keys stay valid.
  const [rows, setRows] = createSignal(transfer.lines.map((line, index) => ({ key: String(index), line })));
  const lines = () => rows().map(({ line }) => line);
  // Runs however the form is left, after a booking too. The lines are read at that moment, so
  // receiving gets the quantities as last typed.
  onCleanup(() => receiving.leaveTransfer({ ...transfer, lines: lines() }));
  // While an answer is outstanding, an arrival from this transfer may be this form's own booking,
  // so overtaken must not count it.
  const unanswered = () => props.run.unanswered(transfer.id);
  // A second booking would replace the quantities that another till has counted.
  const overtaken = () =>
    !unanswered() && agentStore.state?.stock?.arrivals?.some(({ source }) => source === transfer.id);
  // Asked of the current stock, not of the transfer held here, so it turns false once the transfer
  // is no longer expected.
  const isDue = () =>
    expectedTransfers(requireCatalog(), agentStore.state?.stock).some(({ id }) => id === transfer.id);
  const ready = () =>
    !overtaken() &&
    isSendable(
      lines().map(({ qty }) => qty),
      unanswered(),
    );

  // Only the edited row becomes a new object, and it keeps its key, by which the table knows it.
  function setQty(key: string, qty: number): void {
    setRows((all) => all.map((row) => (row.key === key ? { key, line: { ...row.line, qty } } : row)));
  }

  async function receive(): Promise<void> {
    // A function, so the quantities and the place are read when run asks for them. An empty
    // location becomes undefined and is left out.
    const args = () =>
      omitAbsent({
        direction: "in" as const,
        transfer_id: transfer.id,
        other_store: transfer.from_store,
        lines: lines(),
        location: receiving.location() || undefined,
      });
    // Anything but success leaves the form open with its quantities.
    if (await props.run("transferStock", args, translate("Transfer received"))) props.done();
  }

  // Only items with a quantity above zero are looked up as counted already: BUN at 0 and COLA at 4
  // give just COLA.
  return (
    <ViewSheet
      title={translate("Receive stock")}
      step={{ at: 2, of: 2 }}
      onClose={props.done}
      footer={<ReceiveButtons ready={ready()} onReceive={receive} onBack={receiving.back} />}
    >
      <div class={`stack ${styles.transfer}`}>
        <h3>{translate("From {from_name}", { from_name: transfer.from_name })}</h3>
        <Show when={overtaken()} fallback={<DoneMeanwhile isDue={isDue} run={props.run} />}>
          <Overtaken />
        </Show>
        <PutItIn receiving={receiving} />
        <CountedAlready record="transfer" codes={lines().flatMap(({ code, qty }) => (qty > 0 ? code : []))} />
        <DataTable
          rows={rows()}
          keyOf={({ key }) => key}
          columns={[
            { head: translate("Item"), cell: (row) => <bdi>{itemName(row().line.code)}</bdi> },
            {
              head: translate("Received"),
              width: 200,
              whole: true,
              // The default turns an undefined value into 0, so an emptied field means that none
              // came.
              cell: (row) => (
                <NumberField
                  showZero
                  unit={ingredientByCode(row().line.code)?.unit}
                  value={row().line.qty}
                  onValue={(qty = 0) => setQty(row().key, qty)}
                />
              ),
            },
          ]}
        />
      </div>
    </ViewSheet>
  );
}
