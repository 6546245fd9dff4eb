// What the cashier has chosen and typed in one opening of the pay dialog, and the amounts that follow from it.
import { batch, createMemo, createSignal } from "solid-js";
import { type DerivedOrder, type QrApp, translate, typedCents } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { type PayMethod, takesTip } from "./pay-methods.ts";
import { type PaySplit, payPart, seatBalances } from "./pay-part.ts";
import { tenderedCash, typedTip } from "./tender.ts";

export type PayForm = ReturnType<typeof createPayForm>;

export function tipSuffix(tip: number): string {
  return tip > 0 ? translate(" + tip {R}", { R: formatMoneyPlain(tip) }) : "";
}

export function createPayForm(order: () => DerivedOrder, firstMethod: PayMethod) {
  const [method, setMethod] = createSignal(firstMethod);
  const [split, setSplit] = createSignal<PaySplit>();
  const [pickedTip, setTip] = createSignal(0);
  const [tipText, setTipText] = createSignal("");
  /** Nothing until the cashier types or picks it. */
  const [cashText, setCashText] = createSignal<string>();
  const [slipReference, setSlipReference] = createSignal("");
  const [qrApp, setQrApp] = createSignal<QrApp>("snapscan");
  const [qrReference, setQrReference] = createSignal("");
  const [changeGiven, setChangeGiven] = createSignal<number>();

  const part = createMemo(() => payPart(order(), split()));
  const seat = () => {
    const chosen = split();
    return chosen?.kind === "seat" ? chosen.seat : undefined;
  };
  /** A wallet, a voucher and an account carry none. */
  const tip = () => (takesTip(method()) ? pickedTip() : 0);
  const charge = () => part() + tip();
  const tendered = () => tenderedCash(cashText() ?? "", charge());

  /** Of a payment that was made outside the till. */
  const reference = () => (method() === "qr" ? qrReference() : slipReference()).trim();

  /** A picked tip keeps its value when the part changes. */
  function pickTip(amount: number, text = ""): void {
    batch(() => {
      setTip(amount);
      setTipText(text);
    });
  }

  return {
    method,
    setMethod,
    split,
    setSplit,
    tip,
    tipText,
    pickTip,
    typeTip: (text: string) => pickTip(typedTip(text), text),
    /** A tip that cannot be read is neither taken nor left out. */
    isTipReadable: () => typedTip(tipText()) === (typedCents(tipText()) ?? 0),
    cashText,
    setCashText,
    slipReference,
    setSlipReference,
    qrApp,
    setQrApp,
    qrReference,
    setQrReference,
    reference,
    changeGiven,
    setChangeGiven,

    part,
    seat,
    seatBalances: () => seatBalances(order()),
    charge,
    tendered,
    /** Negative when the cash is short; NaN while its text is no amount. */
    change: () => tendered() - charge(),

    /** Whether the cashier has entered what a guest hands over. */
    isFilled: () => cashText() !== undefined || slipReference() !== "" || qrReference() !== "",

    /** What was taken is not taken again. */
    clear: () =>
      batch(() => {
        pickTip(0);
        setCashText(undefined);
        setSlipReference("");
        setQrReference("");
        setChangeGiven(undefined);
      }),

    /** The arguments that cash, card and QR payments have in common. */
    share: () => ({ amount: part(), seat: seat(), tip: tip() > 0 ? tip() : undefined }),
  };
}
