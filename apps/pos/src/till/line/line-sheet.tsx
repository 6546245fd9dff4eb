// One line of the order, pressed and held: change its price with a reason, remove it, or go on to its options.

import { createMemo, createSignal, For, Show } from "solid-js";
import {
  type DerivedOrder,
  discountPolicy,
  lineAsItStands,
  type OrderLine,
  type PriceChangeReason,
  priceChangeReasons,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { billOf } from "../entry/ended-order.ts";
import { allowedUnless, lowerTotalRefusal, nothingTakenOff } from "../entry/lower-total.ts";
import { lineTitle } from "../entry/order-labels.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import {
  currentPriceText,
  fixedPriceText,
  priceChange,
  priceReasonLabel,
  typedPrice,
} from "./price-entry.ts";
import "./price-sheets.css";

export interface LineSheetProps {
  order: DerivedOrder;
  line: OrderLine;
  /** Only for a line whose options can still be changed. */
  onEdit?: () => void;
  /**
   * The result is not waited for: the sheet closes right after the call.
   */
  onRemove: () => unknown;
  onClose: () => void;
}

export function LineSheet(props: LineSheetProps) {
  // Taken from the order as it is now, so the title, price and limits follow when another till
  // changes the line while the sheet is open.
  const line = createMemo(() => lineAsItStands(props.order, props.line));
  const [priceText, setPriceText] = createSignal("");
  const [note, setNote] = createSignal("");
  // An item with an open price starts with its reason already picked; for others the waiter has to
  // choose. This is only the starting value, so a later change to the line does not undo the
  // choice.
  const [reason, setReason] = createSignal<PriceChangeReason | undefined>(
    line().item.open_price && "market_price",
  );

  // Undefined as long as the text is no price. An empty field is not marked as invalid, but it
  // does not make the button ready either.
  const price = () => typedPrice(priceText());
  // When there is such a text, it takes the place of the whole form, and the button to change the
  // price goes too.
  const fixedText = () => fixedPriceText(props.order, line());
  // Supplies the remark under the field. Going over the limit only colours that remark; it does
  // not hold the button back.
  const change = () => priceChange(line(), price(), discountPolicy(requireCatalog()).override_max_pct);
  // Compares with undefined and not for truth, so that a price of 0 is not taken for a missing
  // one. The present price is no change and keeps the button disabled.
  const ready = () => reason() && price() !== undefined && price() !== line().item.unit_price;

  // Sends the new price, and on success names it in a toast and closes the sheet. The line, price,
  // reason, order and onClose are all read before the wait, because the fields and props can
  // change while the command is under way.
  async function changePrice(): Promise<void> {
    const changed = line();
    const newPrice = price();
    const picked = reason();
    const { order, onClose } = props;
    if (!picked) return toast(translate("Pick a reason"), "err");
    if (newPrice === undefined) return;
    const { line_id, item } = changed;
    const args = {
      order_id: order.id,
      line_id,
      price: newPrice,
      reason: picked,
      note: note().trim() || undefined,
    };
    // Tells from the order itself whether the change has taken hold, by finding the line again and
    // comparing its unit price.
    const hasPrice = (now: DerivedOrder) => lineAsItStands(now, changed).item.unit_price === newPrice;
    // Set up from the order as it was before the command; it is asked only when the price goes
    // down.
    const changeRefusal = nothingTakenOff(order);
    // Only a lower price can be refused here. From 5000 to 4500, lowerTotalRefusal is asked first,
    // and changeRefusal only if that has no objection; from 5000 to 5500 neither is asked.
    const done = await runOnOrder("overridePrice", args, hasPrice, {
      inPlaceOf: onClose,
      allowed: allowedUnless(() =>
        newPrice < item.unit_price ? (lowerTotalRefusal(order) ?? changeRefusal()) : undefined,
      ),
    });
    if (!done) return;
    // The order held here is from before the change and lacks the new approval, so the bill is
    // looked up again. If it cannot be found, the old order serves and the toast may go without
    // the approver.
    const approved_by = lineAsItStands(billOf(order.id) ?? order, changed).override?.approved_by;
    const approval = approved_by ? translate(", approved by {approved_by}", { approved_by }) : "";
    toast(`${item.name}: ${formatMoneyPlain(newPrice)}${approval}`);
    onClose();
  }

  // Asks for no reason of its own; whatever must be checked before a line goes is up to onRemove.
  function remove(): void {
    props.onRemove();
    props.onClose();
  }

  // Remove is offered also when the price is fixed, while the options button depends on the caller
  // giving onEdit.
  const footer = (
    <>
      <Button tone="danger" onPress={remove}>
        {translate("Remove")}
      </Button>
      <Show when={props.onEdit}>
        <Button onPress={props.onEdit}>{translate("Change options")}</Button>
      </Show>
      <Show when={!fixedText()}>
        <Button nextStep size="large" disabled={!ready()} onPress={changePrice}>
          {translate("Change price")}
        </Button>
      </Show>
    </>
  );

  return (
    <Sheet title={lineTitle(line())} class="line-sheet" onClose={props.onClose} footer={footer}>
      <div class="stack">
        <p>{currentPriceText(line())}</p>
        <Show when={!fixedText()} fallback={<p class="muted">{fixedText()}</p>}>
          <h3>{translate("New price each")}</h3>
          <div class="stack stack-tight">
            <Field
              class="price-field"
              inputMode="decimal"
              placeholder={translate("R")}
              aria-label={translate("New price in rand")}
              aria-invalid={priceText().trim() !== "" && price() === undefined}
              value={priceText()}
              onText={setPriceText}
            />
            <p class={`price-remark ${change()?.overLimit ? "error" : "muted"}`} aria-live="polite">
              {change()?.text}
            </p>
          </div>
          <h3>{translate("Reason")}</h3>
          <div class="cells">
            <For each={priceChangeReasons}>
              {(each) => (
                <Button chosen={each === reason()} onPress={() => setReason(each)}>
                  {priceReasonLabel(each)}
                </Button>
              )}
            </For>
          </div>
          <Field placeholder={translate("Note (optional)")} value={note()} onText={setNote} />
          <small class="muted">
            {translate(
              "Every price change is recorded with your name and reason, and shows in head office's staff exceptions.",
            )}
          </small>
        </Show>
      </div>
    </Sheet>
  );
}
