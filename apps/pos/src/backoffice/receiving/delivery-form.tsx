// A supplier's delivery: the paperwork beside the goods, and in the foot whether the two agree.
import { createMemo, createSignal, Show } from "solid-js";
import { type InvoiceReconciliation, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { Entry } from "#ui/entry.tsx";
import { CheckBox, ErrorLine } from "#ui/fields.tsx";
import { Select } from "#ui/select.tsx";
import { toast } from "#ui/toasts.tsx";
import { CountedAlready } from "../forms/counted-already.tsx";
import { DoneMeanwhile } from "../forms/done-meanwhile.tsx";
import type { FormProps } from "../forms/office-run.ts";
import { supplierOptions } from "../forms/suppliers.ts";
import { ViewSheet } from "../forms/view-sheet.tsx";
import { StockItemPicker } from "../picking/item-picker.tsx";
import { ScanBox } from "../scanning/scan-box.tsx";
import { lookupScan, oneMoreText } from "../scanning/stock-scan.ts";
import type { Receiving } from "./create-receiving.ts";
import { addItem, changeSupplier, editLine, removeLine } from "./delivery.ts";
import { DeliveryLines } from "./delivery-lines.tsx";
import { InvoicePhoto } from "./invoice-photo.tsx";
import { InvoiceTotals, InvoiceVerdict } from "./invoice-totals.tsx";
import {
  canReceive,
  hasMoney,
  invoiceSums,
  isDuplicate,
  isOvertaken,
  isRevised,
  isShort,
  receiptArgs,
} from "./receipt.ts";
import { receivedQty } from "./receive-line.ts";
import { Overtaken, PutItIn, ReceiveButtons } from "./receive-step.tsx";
import styles from "./receiving.module.css";
import { InvoicePages } from "./scan/invoice-pages.tsx";
import { ScanPanel } from "./scan/scan-panel.tsx";
import { matchLine, scanFindings } from "./scan/scanned-delivery.ts";

export interface DeliveryFormProps extends FormProps {
  /**
   * Edits are written to this state and not to signals of the form, so what was typed is still
   * there after the form is closed.
   */
  receiving: Receiving;
  onScan: () => void;
}

/**
 * The credit is named only when it is above zero; a zero or negative one gives the plain message.
 */
function receivedText({ credit_inc }: InvoiceReconciliation): string {
  if (credit_inc <= 0) return translate("Delivery received");
  return translate("Delivery received. {R} credit to claim from the supplier.", {
    R: formatMoneyPlain(credit_inc),
  });
}

/**
 * The last words depend on whether the delivery has an order: a shortage can stay open on an
 * order, while without one there is nothing for it to wait on.
 */
function instructions(ordered: boolean): string {
  return translate(
    "Enter what arrived in good order. Prices are the invoice lines excluding VAT. Refused items are credited; anything short {x}.",
    { x: ordered ? translate("stays on order") : translate("is credited") },
  );
}

/**
 * Both panes and the foot read the same delivery(). Each edit goes through change or fill, which
 * put a new form in its place, and the memos below work out the checks and sums again from that.
 */
export function DeliveryForm(props: DeliveryFormProps) {
  const { receiving } = props;
  // These are functions, so taking them out of receiving loses no reactivity. Values in props are
  // read through props where they are needed.
  const { delivery, change, fill } = receiving;
  // The key of the line whose details show. It is held here because both panes set it: a finding
  // in the scan panel and the button on the row itself.
  const [opened, setOpened] = createSignal<string>();
  // Kept apart from ready, since the form holds only the finished attachment and cannot tell that
  // one is still being saved.
  const [photoSaving, setPhotoSaving] = createSignal(false);
  // Each in a memo of its own, so that a digit typed into one row wakes no other.
  const supplier = createMemo(() => delivery().supplier);
  // Decides two things: whether the foot shows the invoice verdict, and whether rows that lack a
  // price are marked.
  const priced = createMemo(() => hasMoney(delivery()));
  const sums = createMemo(() => invoiceSums(requireCatalog(), delivery()));
  // Compared with the form as it stands, so a corrected row or references that arrive later change
  // the findings without a new scan.
  const findings = createMemo(() => scanFindings(requireCatalog(), delivery(), receiving.references()));
  // Follows the agent's stock as well as the form, so it can turn true while nobody is typing. It
  // marks the invoice number and holds back receiving.
  const duplicate = createMemo(() => isDuplicate(delivery(), agentStore.state?.stock));
  const overtaken = createMemo(() => isOvertaken(requireCatalog(), delivery(), agentStore.state?.stock));
  // Unlike overtaken, this does not hold back receiving. It only tells the DoneMeanwhile notice
  // that it is not due.
  const revised = createMemo(() => isRevised(requireCatalog(), delivery(), agentStore.state?.stock));
  // Lines with nothing received are left out, and so is a quantity that is NaN, as it fails the
  // comparison. A code on two lines is listed twice.
  const received = () => delivery().lines.flatMap((line) => (receivedQty(line) > 0 ? line.code : []));
  const ready = createMemo(() => {
    const form = delivery();
    // canReceive is also told whether an earlier attempt under this receipt id is still
    // unanswered, which the form alone does not show.
    const sendable = canReceive(form, props.run.unanswered(form.receipt_id));
    return sendable && !duplicate() && !overtaken();
  });

  // An unknown barcode leaves the form untouched and only raises an error toast.
  function addScanned(code: string): void {
    const match = lookupScan(code, supplier());
    if (!match) {
      const text = translate(
        "Barcode {code} is not on any stock item. Head office adds barcodes in Stock → Barcodes.",
        { code },
      );
      toast(text, "err");
      return;
    }
    // addItem starts a line if the item has none. Otherwise it counts up: 2 packs become 3 when
    // the scanned pack is the line's own, and if not, the scanned quantity, or 1 without one, is
    // added to the loose amount, so 0.5 becomes 1.5.
    change((catalog, form) => addItem(catalog, form, match));
    toast(oneMoreText(match));
  }

  async function receive(): Promise<void> {
    const args = () => receiptArgs(requireCatalog(), delivery(), receiving.location());
    // The message is worded from the sums before the command is awaited. The form closes only on
    // success; after a failure it keeps its receipt id for the next attempt.
    if (await props.run("receiveStock", args, receivedText(sums()))) props.done();
  }

  // The supplier goes through changeSupplier and not fill, because the lines' packs may hold
  // another number with the new one. A finding names its line by position, which is turned into
  // the key here, as positions shift when a line is removed. A position without a line leaves the
  // opened one as it is.
  const paperwork = () => (
    <Pane kind="side">
      <Show when={overtaken()} fallback={<DoneMeanwhile isDue={() => !revised()} run={props.run} />}>
        <Overtaken />
      </Show>
      <Select
        label={translate("Supplier")}
        options={[{ value: "", label: translate("Not set") }, ...supplierOptions()]}
        value={supplier()}
        onChange={(id) => change((catalog, form) => changeSupplier(catalog, form, id))}
      />
      <div class={styles.invoice}>
        <Entry
          label={translate("Invoice number")}
          placeholder={translate("As printed on the invoice")}
          invalid={duplicate()}
          value={delivery().invoice}
          onText={(invoice) => fill({ invoice })}
        />
        <Entry
          type="date"
          label={translate("Invoice date")}
          value={delivery().invoiceDate}
          onText={(invoiceDate) => fill({ invoiceDate })}
        />
      </div>
      <Show when={duplicate()}>
        <ErrorLine
          text={translate("This invoice number was already received from this supplier. Check the number.")}
        />
      </Show>
      <div class={styles.photo}>
        <InvoicePhoto
          value={delivery().attachment}
          onChange={(attachment) => fill({ attachment })}
          onSaving={setPhotoSaving}
        />
        <Button
          nextStep={!receiving.scan()}
          tone={receiving.scan() ? "plain" : undefined}
          size="small"
          onPress={() => props.onScan()}
        >
          {receiving.scan() ? translate("Scan again") : translate("Scan invoice")}
        </Button>
      </div>
      <Show when={receiving.scan()}>
        {(scan) => (
          <ScanPanel
            scan={scan()}
            findings={findings()}
            unmatched={delivery().unmatched}
            onLine={(index) => setOpened((key) => delivery().lines[index]?.key ?? key)}
            onMatch={(line, code) => change((catalog, form) => matchLine(catalog, form, line, code))}
            onDiscard={() => receiving.discardScan(scan())}
          />
        )}
      </Show>
    </Pane>
  );

  // Codes that have a line are excluded from the picker, because addItem would add 1 to such a
  // line. A picked item comes without a quantity, so its new line is marked as not counted, unlike
  // one from a scanned barcode that brings a quantity.
  const goods = () => (
    <Pane>
      <div class={styles.intake}>
        <PutItIn receiving={receiving} />
        <ScanBox onScan={addScanned} />
      </div>
      <p class={styles.instructions}>{instructions(delivery().order !== undefined)}</p>
      <CountedAlready record="delivery" codes={received()} />
      <div class={styles.goods}>
        <DeliveryLines
          lines={delivery().lines}
          vatRate={requireCatalog().vat_rate}
          priced={priced()}
          opened={opened()}
          onOpen={setOpened}
          onChange={(key, changes) => change((_, form) => editLine(form, key, changes))}
          onRemove={(key) => change((_, form) => removeLine(form, key))}
        />
        <Show when={receiving.pages().length > 0}>
          <InvoicePages pages={receiving.pages()} />
        </Show>
      </div>
      <StockItemPicker
        class={styles.picker}
        exclude={delivery().lines.map(({ code }) => code)}
        onAdd={(code) => change((catalog, form) => addItem(catalog, form, { code }))}
      />
      <InvoiceTotals delivery={delivery()} onChange={fill} />
    </Pane>
  );

  // Going back only clears the chosen source; the delivery itself is kept. The box for closing the
  // order is offered only while the delivery is short.
  return (
    <ViewSheet
      title={translate("Receive stock")}
      step={{ at: 2, of: 2 }}
      side="start"
      class={styles.delivery}
      onClose={props.done}
      footer={
        <>
          <Show when={priced()}>
            <InvoiceVerdict sums={sums()} />
          </Show>
          <Show when={isShort(delivery())}>
            <CheckBox checked={delivery().closeOrder} onChange={(closeOrder) => fill({ closeOrder })}>
              {translate(
                "The supplier won't deliver the rest (close the order; otherwise it stays on back-order)",
              )}
            </CheckBox>
          </Show>
          <ReceiveButtons ready={ready()} held={photoSaving()} onReceive={receive} onBack={receiving.back} />
        </>
      }
    >
      {paperwork()}
      {goods()}
    </ViewSheet>
  );
}
