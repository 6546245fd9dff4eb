// An amount that is said aloud: the largest thing on the sheet, with its words small beside it.
import { formatMoneyPlain } from "#frame/display/money.ts";

export interface SpokenAmountProps {
  cents: number;
  /** The whole text around the amount, so that each language can put it where it belongs. */
  words: (amount: string) => string;
  class: string;
}

export function SpokenAmount(props: SpokenAmountProps) {
  const amount = () => formatMoneyPlain(props.cents);
  const around = () => props.words(amount()).split(amount());
  return (
    <p class={`spoken ${props.class}`}>
      {around()[0]}
      <b class="num" style={{ "--characters": amount().length }}>
        {amount()}
      </b>
      {around()[1]}
    </p>
  );
}
