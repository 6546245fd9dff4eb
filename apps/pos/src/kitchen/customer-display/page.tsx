// The page that faces the customer. It knows nothing of agents, and must import nothing that does:
// all it shows comes from the till's window.
import { type Accessor, createEffect, createMemo, createSignal, Match, on, Show, Switch } from "solid-js";
import { translate } from "#core";
import type { CustomerDisplaySnapshot, DisplayBrand } from "#frame/display/customer-display-snapshot.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { removeBrandStyle, writeBrandStyle } from "#frame/theme/brand-style.ts";
import { createTimer } from "#ui/timer.ts";
import { DisplayOrder } from "./display-order.tsx";
import { DisplayPayments } from "./display-payments.tsx";
import { displayView } from "./display-view.ts";
import { listenToTill } from "./listen-to-till.ts";
import "./page.css";

const tickMs = 500;

/**
 * Before the first snapshot there is no brand: the page is then light, with the plain title and no
 * brand style.
 */
function dressPage(brand: DisplayBrand | undefined): void {
  const theme = brand?.theme ?? "light";
  document.documentElement.dataset.theme = theme;
  // The selector names data-theme twice to outweigh rules that name it once. Without any colour or
  // font the style is removed, so that an earlier brand's does not linger.
  if (brand?.primary || brand?.secondary || brand?.font)
    writeBrandStyle(":root[data-theme][data-theme]", brand, theme);
  else removeBrandStyle();
  document.title = brand?.name
    ? translate("{name} · Customer display", { name: brand.name })
    : translate("Customer display");
}

export function CustomerDisplay() {
  const { snapshot, off } = listenToTill();
  // A memo, so the page is dressed again just when the brand is another object, not at each
  // snapshot.
  const brand = createMemo(() => snapshot()?.brand);
  createEffect(() => dressPage(brand()));

  // Its value stays undefined; with `equals: false` each call still wakes whatever reads it.
  const [tick, nextTick] = createSignal(undefined, { equals: false });
  createEffect(() => {
    // Time alone changes the view just after a payment, so no other state needs the tick.
    if (snapshot()?.state === "paid") createTimer().every(tickMs, nextTick);
  });
  const now = createSteadyClock(() => snapshot()?.paid_at);
  // The clock is no signal, so reading `tick` is what makes this run again. With change to give,
  // the view turns to thanks at 10,000 ms and to the welcome at 14,000 ms, each up to one tick
  // late. While the view's name stays the same, the memo passes nothing on.
  const view = createMemo(() => {
    tick();
    return displayView(snapshot(), off(), now());
  });

  // "idle" has no Match and falls to the welcome, as does the time before the first snapshot, when
  // the translated word stands in for the till's text.
  return (
    <main class="customer-display" classList={{ busy: view() === "order" }}>
      <Switch fallback={<Welcome brand={brand()} text={snapshot()?.welcome ?? translate("Welcome")} />}>
        <Match when={view() === "off"}>
          <div class="cd-message">
            <p class="cd-quiet">{translate("The customer display is switched off.")}</p>
          </div>
        </Match>
        <Match when={view() === "order" && snapshot()}>
          {(shown) => <DisplayOrder snapshot={shown()} />}
        </Match>
        <Match when={view() === "change" && snapshot()}>{(shown) => <Change snapshot={shown()} />}</Match>
        <Match when={view() === "thanks" && snapshot()}>{(shown) => <Thanks snapshot={shown()} />}</Match>
      </Switch>
    </main>
  );
}

/** It runs on evenly when the device's clock is set, and goes by that clock again from the next payment. */
function createSteadyClock(paidAt: Accessor<number | undefined>): () => number {
  // The inner memo lets through a changed `paid_at` alone, so a snapshot sent again does not take
  // a new start. If Date.now() is 1,000,000 when performance.now() is 4,000, the start is 996,000;
  // 3,000 ms later the clock gives 996,000 + 7,000 = 1,003,000, even if the device's clock was set
  // in between.
  const start = createMemo(on(createMemo(paidAt), () => Date.now() - performance.now()));
  return () => start() + performance.now();
}

/**
 * Without a brand name the text takes the headline's place, so the page still has one large line.
 */
function Welcome(props: { brand: DisplayBrand | undefined; text: string }) {
  return (
    <div class="cd-message">
      <Show when={props.brand?.logo}>{(logo) => <img class="cd-logo" src={logo()} alt="" />}</Show>
      <Show when={props.brand?.name}>{(name) => <h1 class="cd-headline">{name()}</h1>}</Show>
      <p class={props.brand?.name ? "cd-quiet" : "cd-headline"}>{props.text}</p>
    </div>
  );
}

/**
 * Reached just with a change above 0, as displayView goes straight to the thanks otherwise.
 */
function Change(props: { snapshot: CustomerDisplaySnapshot }) {
  return (
    <div class="cd-message">
      <h1 class="cd-quiet">{translate("Your change")}</h1>
      <strong class="cd-huge num good">{formatMoneyPlain(props.snapshot.change)}</strong>
      <DisplayPayments payments={props.snapshot.payments} />
      <p class="cd-farewell">{translate("Thank you!")}</p>
    </div>
  );
}

/**
 * An order without a number gets the thanks alone.
 */
function Thanks(props: { snapshot: CustomerDisplaySnapshot }) {
  return (
    <div class="cd-message">
      <Show when={props.snapshot.brand.logo}>
        {(logo) => <img class="cd-logo small" src={logo()} alt="" />}
      </Show>
      <h1 class="cd-headline">{translate("Thank you!")}</h1>
      <Show when={props.snapshot.number}>
        <p class="cd-quiet">
          {translate("Your order number is")} <b class="cd-huge">{props.snapshot.number}</b>
        </p>
      </Show>
    </div>
  );
}
