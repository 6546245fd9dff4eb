// The buttons of the grid: one for each product, one for each deal.
import { createMemo, type JSX, Show } from "solid-js";
import {
  catalogIndex,
  type Deal,
  type PricingContext,
  type Product,
  productAvailability,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { compactTill } from "#frame/page/compact-till.ts";
import { Button, type PressHandler } from "#ui/button.tsx";
import { toast } from "#ui/toasts.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { markSoldOut } from "../sheets/guarded-actions.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { categoryColour, dealsCategory } from "./menu-layout.ts";
import { dealWindowText, sheetBeforeAdding, tilePrice } from "./tile-rules.ts";
import "./tiles.css";

const longName = 24;

interface TileProps {
  of: Pick<Product, "name" | "image">;
  colour: string;
  /** Why it cannot be sold. */
  out?: string;
  text?: string;
  price: JSX.Element;
  opensSheet: boolean;
  onPress: PressHandler;
  onLongPress?: PressHandler;
}

function Tile(props: TileProps) {
  return (
    <Button
      class={`tile ${props.colour}`}
      classList={{ long: props.of.name.length > longName, out: props.out !== undefined }}
      opensSheet={props.opensSheet}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
    >
      <Show when={!compactTill() && requireCatalog().hq?.till_photos && props.of.image}>
        {(image) => <img loading="lazy" src={image()} alt="" draggable={false} />}
      </Show>
      <b>
        <bdi>{props.of.name}</bdi>
      </b>
      <Show when={!compactTill() && props.text}>
        <small>
          <bdi>{props.text}</bdi>
        </small>
      </Show>
      <Show when={props.out ?? !compactTill()}>
        <span class="price">{props.out ?? props.price}</span>
      </Show>
    </Button>
  );
}

export function ProductTile(props: { product: Product; pricing: PricingContext; sheets: Sheets }) {
  const availability = createMemo(() =>
    productAvailability(requireCatalog(), props.product, agentStore.state?.unavailable ?? []),
  );
  const sheet = createMemo(() => sheetBeforeAdding(requireCatalog(), props.product));

  function press(): void {
    const { product } = props;
    const { available, reason = translate("unavailable") } = availability();
    const k = sheet();
    if (!available) toast(`${product.name}: ${reason}`, "err");
    else if (k) props.sheets.open({ k, p: product });
    // The tile does not wait for the answer: a second tap is a second one sold.
    else void addLineToOrder({ sku: product.sku });
  }

  return (
    <Tile
      of={props.product}
      colour={categoryColour(catalogIndex(requireCatalog()).categories.get(props.product.category))}
      out={availability().available ? undefined : (availability().reason ?? translate("Sold out"))}
      text={props.product.desc}
      price={
        <Show when={tilePrice(requireCatalog(), props.product, props.pricing)} keyed>
          {({ price, list }) => (
            <>
              <span class="num">{formatMoneyPlain(price)}</span>{" "}
              {list && <s class="num">{formatMoneyPlain(list.was)}</s>}
            </>
          )}
        </Show>
      }
      opensSheet={sheet() !== undefined}
      onPress={press}
      onLongPress={() => markSoldOut(props.product)}
    />
  );
}

export function DealTile(props: { deal: Deal; sheets: Sheets }) {
  return (
    <Tile
      of={props.deal}
      colour={categoryColour(dealsCategory)}
      text={props.deal.slots.map(({ name }) => name).join(" + ")}
      price={
        <>
          <span class="window">
            <bdi>{dealWindowText(props.deal)}</bdi>
          </span>{" "}
          <span class="num">{formatMoneyPlain(props.deal.price)}</span>
        </>
      }
      opensSheet
      onPress={() => props.sheets.open({ k: "deal", d: props.deal })}
    />
  );
}
