// The buttons of the grid: one for each product, one for each deal.
import { createMemo, Show } from "solid-js";
import { catalogIndex, type Deal, type PricingContext, type Product } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { compactTill } from "#frame/page/compact-till.ts";
import { Button, type ButtonKind, type PressHandler } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { toast } from "#ui/toasts.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { markSoldOut } from "../sheets/guarded-actions.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { categoryColour, dealsCategory } from "./menu-layout.ts";
import { fitTile, type TileRoom, type TileTexts } from "./tile-fit.ts";
import { dealWindowText, type Refusal, sheetBeforeAdding, tilePrice, tileRefusal } from "./tile-rules.ts";
import "./tiles.css";

/**
 * What product and deal tiles have in common. A `refusal` takes the whole foot, so price, usual
 * price and hours are then not shown.
 */
interface TileProps {
  of: Pick<Product, "name" | "image">;
  colour: string;
  room: TileRoom;
  refusal?: Refusal;
  text?: string;
  /** In cents; absent where it comes in no size. */
  price?: number;
  /** The price without the list that is in force. */
  usual?: number;
  /** When it is sold at that price. */
  hours?: string;
  kind: ButtonKind;
  onPress: PressHandler;
  onLongPress?: PressHandler;
}

/**
 * Gathers the texts a tile could show, lets `fitTile` choose among them, and renders only what it
 * chose. Sizes and texts therefore have to come from `fitted()`; showing something it did not
 * measure could overflow the tile.
 */
function Tile(props: TileProps) {
  const photo = () => (requireCatalog().hq?.till_photos && !compactTill() ? props.of.image : undefined);
  const text = () => (compactTill() ? undefined : props.text);
  // Only an absent amount becomes empty; zero is still written as a price.
  const money = (cents: number | undefined) => (cents === undefined ? "" : formatMoneyPlain(cents));
  // Joined in the order in which they are rendered below, with the same spaces, so that the
  // measured width matches the drawn one. Absent parts and empty hours drop out.
  const allPrices = () => [props.hours, money(props.price), money(props.usual)].filter(Boolean).join(" ");

  // The full wording and the least one for `fitTile`. On a compact till both are empty, which
  // takes no height and leaves the price out, but a refusal is still shown there.
  function foot(): TileTexts["foot"] {
    if (props.refusal) return [props.refusal.text, props.refusal.least];
    return compactTill() ? ["", ""] : [allPrices(), money(props.price)];
  }
  // One memo for the whole tile, because the markup reads it many times and each fit measures
  // text.
  const fitted = createMemo(() =>
    fitTile({ name: props.of.name, photo: photo(), text: text(), foot: foot() }, props.room),
  );
  // Tells which wording `fitTile` settled on. With a price and a usual price, the full foot holds
  // both; if only the least one had room, the texts differ and the struck-out price and the hours
  // are left out. With neither hours nor a usual price the two wordings are equal, and there is
  // nothing extra to show.
  const hasAllPrices = () => fitted().foot.text === allPrices();

  return (
    <Button
      class={`tile ${props.colour}`}
      classList={{ out: props.refusal !== undefined }}
      kind={props.kind}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
    >
      <Show when={fitted().hasMore && photo()}>
        {(image) => <img loading="lazy" src={image()} alt="" draggable={false} />}
      </Show>
      <b style={{ "font-size": `${fitted().name.size}px` }}>
        <bdi>{fitted().name.text}</bdi>
      </b>
      <Show when={fitted().hasMore && text()}>
        <small class="whole-lines">
          <bdi>{props.text}</bdi>
        </small>
      </Show>
      <Show when={fitted().foot.text}>
        <span class="price" style={{ "font-size": `${fitted().foot.size}px` }}>
          <Show when={!props.refusal} fallback={fitted().foot.text}>
            <Show when={hasAllPrices() && props.hours}>
              <span class="window">
                <bdi>{props.hours}</bdi>
              </span>{" "}
            </Show>
            <span class="num">{money(props.price)}</span>
            <Show when={hasAllPrices() && props.usual}>
              {" "}
              <s class="num">{money(props.usual)}</s>
            </Show>
          </Show>
        </span>
      </Show>
    </Button>
  );
}

export function ProductTile(props: {
  product: Product;
  pricing: PricingContext;
  room: TileRoom;
  sheets: Sheets;
}) {
  // Depends on the sold-out marks and on the minute, so a tile goes out or comes back by itself
  // when a daypart begins or ends.
  const refusal = createMemo(() =>
    tileRefusal(requireCatalog(), props.product, agentStore.state?.unavailable ?? [], thisMinute()),
  );
  const price = createMemo(() => tilePrice(requireCatalog(), props.product, props.pricing));
  // Decides both the button's kind and what `press` does, so the two cannot disagree.
  const sheet = createMemo(() => sheetBeforeAdding(requireCatalog(), props.product));

  // The refusal is checked before the sheet: a sold-out pizza answers with a toast and never opens
  // its sheet.
  function press(): void {
    const { product } = props;
    const k = sheet();
    const refused = refusal();
    if (refused) toast(refused.message, "err");
    else if (k) props.sheets.open({ k, p: product });
    // The tile does not wait for the answer: a second tap is a second one sold.
    else void addLineToOrder({ sku: product.sku });
  }

  return (
    <Tile
      of={props.product}
      colour={categoryColour(catalogIndex(requireCatalog()).categories.get(props.product.category))}
      refusal={refusal()}
      text={props.product.desc}
      room={props.room}
      price={price()?.price}
      usual={price()?.list?.was}
      kind={sheet() ? "sheet" : "acts"}
      onPress={press}
      onLongPress={() => markSoldOut(props.product)}
    />
  );
}

/**
 * A deal has no refusal and no long press, and a press always opens its sheet. Slots named "Pizza"
 * and "Drink" give the text "Pizza + Drink". A deal for days 1 to 5 from 11:00 to 14:00 shows
 * "Mon–Fri 11:00–14:00" before its price; one without days or times gives an empty text, which the
 * foot skips.
 */
export function DealTile(props: { deal: Deal; room: TileRoom; sheets: Sheets }) {
  return (
    <Tile
      of={props.deal}
      colour={categoryColour(dealsCategory)}
      text={props.deal.slots.map(({ name }) => name).join(" + ")}
      room={props.room}
      price={props.deal.price}
      hours={dealWindowText(props.deal)}
      kind="sheet"
      onPress={() => props.sheets.open({ k: "deal", d: props.deal })}
    />
  );
}
