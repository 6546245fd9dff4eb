// The heading over the ways to pay, with the button that opens the ways to split the bill.
import { createMemo, createSignal, For, Index, Show } from "solid-js";
import { translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import type { PayForm } from "./pay-form.ts";
import { evenSplits, splitLabel } from "./pay-part.ts";

/**
 * Lets the cashier choose what the next payment covers: the whole bill, an even share or one seat.
 * The choice lives in the form; only whether the list is open is kept here, and choosing does not
 * close it. Seats come from the form's balances, so a seat's button turns to paid and is disabled
 * once nothing is left on it.
 */
export function SplitPicker(props: { form: PayForm }) {
  const { split, setSplit, seat } = props.form;
  const [open, setOpen] = createSignal(false);
  const balances = createMemo(props.form.seatBalances);
  // The button names the chosen split, so the choice stays readable while the list is closed.
  const toggleLabel = () => {
    const chosen = split();
    return chosen ? splitLabel(chosen) : translate("Split bill");
  };

  // An even split is marked by identity, which works because the buttons hand over the very
  // objects in evenSplits; an equal object built elsewhere would not be marked. A seat split is
  // built anew at each press, so seats are compared by number.
  return (
    <>
      <div class="spread">
        <h3>{translate("Payment method")}</h3>
        <Button size="small" chosen={!!split()} aria-expanded={open()} onPress={() => setOpen(!open())}>
          {toggleLabel()}
        </Button>
      </div>
      <Show when={open()}>
        <div class="pay-splits pay-shares">
          <Button chosen={!split()} onPress={() => setSplit(undefined)}>
            {translate("Whole bill")}
          </Button>
          <For each={evenSplits}>
            {(even) => (
              <Button chosen={split() === even} onPress={() => setSplit(even)}>
                {splitLabel(even)}
              </Button>
            )}
          </For>
        </div>
        <div class="pay-splits pay-seats">
          <Index each={balances()}>
            {(entry) => (
              <Button
                size="two-line"
                chosen={seat() === entry().seat}
                disabled={entry().balance <= 0}
                onPress={() => setSplit({ kind: "seat", seat: entry().seat })}
              >
                {splitLabel({ kind: "seat", seat: entry().seat })}
                <small class="num">
                  {entry().balance > 0 ? formatMoneyPlain(entry().balance) : translate("paid")}
                </small>
              </Button>
            )}
          </Index>
        </div>
      </Show>
    </>
  );
}
