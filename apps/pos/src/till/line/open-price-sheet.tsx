// Asks what a product without a price of its own costs today, then adds its line.
import { createMemo, createSignal } from "solid-js";
import { type Product, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { openPricePrompt, readOpenPrice } from "./price-entry.ts";
import "./price-sheets.css";

export function OpenPriceSheet(props: { product: Product; onClose: () => void }) {
  const [text, setText] = createSignal("");
  const typed = createMemo(() => readOpenPrice(text(), props.product.open_price));
  const adding = createOnceAtATime();

  async function add(): Promise<void> {
    const line = { sku: props.product.sku, price: typed().price };
    if (line.price !== undefined && (await adding.run(() => addLineToOrder(line)))) props.onClose();
  }

  function addLabel(): string {
    const { price } = typed();
    return translate("Add {x}", { x: price === undefined ? "" : formatMoneyPlain(price) });
  }

  const footer = (
    <Button
      tone="primary"
      class="btn-xl"
      disabled={typed().price === undefined}
      busy={adding.busy()}
      onPress={add}
    >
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
