// Asks what a product without a price of its own costs today, then adds its line,
// or hands it on when the product still wants a choice.
import { createMemo, createSignal } from "solid-js";
import { defaultsSatisfyGroups, type LineInput, type Product, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { openPricePrompt, readOpenPrice } from "./price-entry.ts";
import "./price-sheets.css";

export interface OpenPriceSheetProps {
  product: Product;
  /** Opens the product's options on this line. */
  onChoices: (line: LineInput) => void;
  /**
   * Called on closing the sheet and after a successful add, but not after onChoices: whoever takes
   * the line there also decides what follows this sheet.
   */
  onClose: () => void;
}

/**
 * The typed text is the one source: the price, the problem, the button's label and whether it can
 * be pressed all derive from it through readOpenPrice.
 */
export function OpenPriceSheet(props: OpenPriceSheetProps) {
  const [text, setText] = createSignal("");
  const typed = createMemo(() => readOpenPrice(text(), props.product.open_price));
  // The button and the Enter key both lead to add, so the adding itself goes through one guard,
  // whose busy state the button shows.
  const adding = createOnceAtATime();

  async function add(): Promise<void> {
    const line = { sku: props.product.sku, price: typed().price };
    // Enter gets here even while the button is disabled. The test is against undefined because 0
    // is a price that may be typed.
    if (line.price === undefined) return;
    // The line carries the typed price along to the options. Otherwise the sheet closes only if
    // the adding succeeds, so after a failure the text is still there to try again.
    if (!defaultsSatisfyGroups(requireCatalog(), props.product)) props.onChoices(line);
    else if (await adding.run(() => addLineToOrder(line))) props.onClose();
  }

  // “180” gives “Add R180.00”; a blank or refused text gives “Add” without an amount.
  function addLabel(): string {
    const { price } = typed();
    return translate("Add {x}", { x: price === undefined ? "" : formatMoneyPlain(price) });
  }

  const footer = (
    <Button nextStep size="large" disabled={typed().price === undefined} busy={adding.busy()} onPress={add}>
      {addLabel()}
    </Button>
  );

  return (
    <Sheet title={props.product.name} onClose={props.onClose} footer={footer}>
      <div class="stack">
        <p>{openPricePrompt(props.product.open_price)}</p>
        <Field
          autofocus
          class="price-field"
          inputMode="decimal"
          placeholder={translate("Price (R)")}
          aria-label={translate("Price in rand")}
          aria-invalid={typed().problem !== undefined}
          value={text()}
          onText={setText}
          onEnter={add}
        />
        <p class="price-remark error" aria-live="polite">
          {typed().problem}
        </p>
      </div>
    </Sheet>
  );
}
