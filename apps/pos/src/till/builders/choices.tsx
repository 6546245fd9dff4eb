// The pieces that every builder is laid out with: a named group, a button with small print, and one choice
// out of several with a price on each segment.
import { createUniqueId, type JSX, Show, splitProps } from "solid-js";
import { catalogIndex, ownEntry, type PricingContext, type Product, productPrice, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button, type ButtonProps } from "#ui/button.tsx";
import { FittedText } from "#ui/fitted-text.tsx";
import { Tabs } from "#ui/tabs.tsx";
import type { Hint } from "./option-texts.ts";
import "./choices.css";

export function ChoiceGroup(props: { name: string; hint?: Hint; children: JSX.Element }) {
  const nameId = createUniqueId();
  return (
    <section class="choice-group" aria-labelledby={nameId}>
      <header>
        <h3 id={nameId}>{props.name}</h3>
        <Show when={props.hint}>
          {(hint) => (
            <small dir="auto" data-mark={hint().mark}>
              {hint().text}
            </small>
          )}
        </Show>
      </header>
      {props.children}
    </section>
  );
}

function Note(props: { text?: string }) {
  return <Show when={props.text}>{(text) => <small dir="auto">{text()}</small>}</Show>;
}

interface OptionButtonProps extends ButtonProps {
  name: string;
  note?: string;
  /** While chosen it takes something off the item, and shows that in red. */
  takesOff?: boolean;
}

/** A choice also where it leads on at once and never stays down: "Add" may follow it as quickly. */
export function OptionButton(props: OptionButtonProps) {
  const [own, key] = splitProps(props, ["name", "note", "takesOff", "chosen", "children"]);
  return (
    <Button
      size="two-line"
      class="choice-key"
      classList={{ "takes-off": own.takesOff }}
      chosen={own.chosen ?? false}
      {...key}
    >
      <FittedText text={own.name}>{own.children}</FittedText>
      <Note text={own.note} />
    </Button>
  );
}

interface OneChoiceProps {
  value: string | undefined;
  hint?: Hint;
  onChange: (code: string) => void;
}

export function PricedTabs(
  props: OneChoiceProps & { name: string; places: { code: string; name: string; price?: string }[] },
) {
  return (
    <ChoiceGroup name={props.name} hint={props.hint}>
      <Tabs
        class="priced-tabs"
        label={props.name}
        options={props.places.map(({ code, name, price }) => ({
          value: code,
          label: (
            <>
              <span dir="auto">{name}</span>
              <Note text={price} />
            </>
          ),
        }))}
        value={props.value}
        onChange={props.onChange}
      />
    </ChoiceGroup>
  );
}

interface SizeTabsProps extends OneChoiceProps {
  product: Product;
  sizes: string[];
  /** None where a size costs nothing more. */
  pricing: PricingContext | undefined;
}

export function SizeTabs(props: SizeTabsProps) {
  function place(code: string) {
    const { product, pricing } = props;
    const hasPrice =
      pricing && typeof product.price !== "number" && ownEntry(product.price, code) !== undefined;
    const name = catalogIndex(requireCatalog()).sizes.get(code)?.name ?? code;
    const price = () => formatMoneyPlain(productPrice(requireCatalog(), product, code, pricing).price);
    return { code, name, price: hasPrice ? price() : undefined };
  }
  return <PricedTabs {...props} name={translate("Size")} places={props.sizes.map(place)} />;
}
