// The slip of a collected meal, on the screen and on paper.
import { For } from "solid-js";
import { escapeMarkup, formatMoment, isRightToLeft, type MealSlip, translate } from "#core";
import { practising } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { printSlip } from "#ui/print-slip.ts";
import { Sheet } from "#ui/sheet.tsx";
import styles from "./residents.module.css";

/**
 * Turns a meal slip into a list of styled lines and uses that one list twice, as paragraphs on the
 * sheet and as markup for the printer. A line added or changed in slipLines therefore shows in
 * both places.
 */
export interface MealReceiptProps {
  r: MealSlip;
  onClose: () => void;
}

interface SlipLine {
  text: string;
  style?: string;
}

const centred = "text-align:center";
const heading = `${centred};font-weight:bold`;
const ruled = "margin-bottom:.5em;padding-bottom:.5em;border-bottom:1px dashed";

/**
 * Lines without content are left out: no VAT line without a number, and no amount when it is 0. A
 * quantity of 1 reads "1 * " and the text.
 */
function slipLines({ estate, vat_no, at, guest, lines, amount }: MealSlip): SlipLine[] {
  return [
    { text: estate, style: heading },
    ...(vat_no ? [{ text: translate("VAT no. {x}", { x: vat_no }), style: centred }] : []),
    { text: translate("Meal collection receipt"), style: heading },
    { text: formatMoment(at, "dateTime") },
    { text: translate("Guest Name: {guest}", { guest }), style: ruled },
    ...lines.map(({ qty, text }) => ({ text: `${qty} * ${text}` })),
    ...(amount === 0 ? [] : [{ text: formatMoneyPlain(amount) }]),
  ];
}

export function MealReceipt(props: MealReceiptProps) {
  const title = translate("Meal collection receipt");
  // Names and dishes are plain text, so they are escaped before they go into markup; on the sheet,
  // Solid inserts them as text.
  const markup = ({ text, style = "" }: SlipLine) => `<pre style="${style}">${escapeMarkup(text)}</pre>`;
  const direction = isRightToLeft() ? "rtl" : "ltr";
  const print = () => printSlip({ title, body: slipLines(props.r).map(markup).join(""), direction });

  // Printing is disabled while practising; the slip can still be read.
  const footer = (
    <Button nextStep size="large" disabled={practising()} onPress={print}>
      {translate("Print")}
    </Button>
  );

  return (
    <Sheet title={title} onClose={props.onClose} footer={footer}>
      <div class={`well ${styles.slip}`}>
        <For each={slipLines(props.r)}>{({ text, style }) => <p style={style}>{text}</p>}</For>
      </div>
    </Sheet>
  );
}
