// The order's lines. A row stands for a group of like lines and acts on the last of them. What can be offered lies at
// the lower end of their room, over the hint, so that an offer that comes pushes no line.

import { createEffect, createMemo, Index, on, onCleanup, Show } from "solid-js";
import { type DerivedOrder, liveLines, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { DisplayGroup } from "#frame/display/order-display.ts";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { restMoved } from "#ui/stray-taps.ts";
import { lineEditable } from "../entry/line-product.ts";
import { orderMode } from "../entry/order-entry.ts";
import { voidLineWithApproval } from "../entry/void-line.ts";
import { editLine } from "../sheets/order-sheets.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { setLongRowsSmall } from "./line-room.ts";
import { groupPanelLines, lineTags } from "./line-rows.ts";

const Offers = lazyView(async () => (await import("./offers.tsx")).Offers);

interface OrderLinesProps {
  sheets: Sheets;
  order: DerivedOrder | undefined;
  blind: boolean;
  /** On a phone the list has no size, and cannot scroll, until the panel is opened. */
  open: boolean;
}

/** Scrolling moves the other rows, so that for a moment the list takes no taps that were meant for them. */
function bringIntoView(row: HTMLElement, block: ScrollLogicalPosition): void {
  const list = row.parentElement;
  const scroller = list?.parentElement;
  const top = scroller?.scrollTop;
  row.scrollIntoView({ block });
  if (list && scroller?.scrollTop !== top) restMoved(list);
}

/** The newest line stays in view as the rows and the panel's other parts find their sizes, until somebody scrolls. */
function createNewestInView() {
  let newest: HTMLElement | undefined;
  const sizes = new ResizeObserver(() => newest?.isConnected && bringIntoView(newest, "end"));
  onCleanup(() => sizes.disconnect());
  return {
    show(row: HTMLElement): void {
      newest = row;
      bringIntoView(row, "nearest");
    },
    watch: (part: HTMLElement) => sizes.observe(part),
    letGo(): void {
      newest = undefined;
    },
  };
}

interface LineRowProps extends OrderLinesProps {
  group: DisplayGroup;
  isGone: boolean;
  onNewest: (row: HTMLElement) => void;
}

function LineRow(props: LineRowProps) {
  let row: HTMLLIElement | undefined;
  const line = createMemo(() => props.group.line);
  const voucher = createMemo(
    () => props.order?.vouchers?.find(({ line_id }) => line_id === line().line_id)?.code,
  );
  const tags = createMemo(() => lineTags(line(), requireCatalog().bases, voucher()));
  const opensSheet = createMemo(() => !line().sent && lineEditable(line()));

  function tap(): unknown {
    if (opensSheet()) return editLine(props.sheets, line());
    return props.order && voidLineWithApproval(props.order, line());
  }

  const isNewest = createMemo(() => props.order?.lines.slice(-1)[0]?.line_id === line().line_id);
  createEffect(on([isNewest, () => props.open], ([newest]) => newest && row && props.onNewest(row)));

  return (
    <li ref={row} classList={{ gone: props.isGone }}>
      <Button
        kind={opensSheet() ? "sheet" : "acts"}
        onPress={tap}
        onLongPress={() => props.sheets.open({ k: "line", l: line() })}
      >
        <span class="qty" classList={{ many: props.group.qty > 1 }}>
          {props.group.qty}×
        </span>
        <span class="line-text">
          <b>
            <bdi>{line().item.name}</bdi>
          </b>
          <span class="amount">{props.blind ? "" : formatMoneyPlain(props.group.amount)}</span>
          <Show when={tags().length > 0}>
            <span class="more">
              <Index each={tags()}>
                {(tag) => (
                  <span class={tag().tone}>
                    <bdi data-remote-mask={tag().secret}>{tag().text}</bdi>
                  </span>
                )}
              </Index>
            </span>
          </Show>
        </span>
      </Button>
    </li>
  );
}

function sameRow(a: DisplayGroup, b: DisplayGroup): boolean {
  return a.line === b.line && a.qty === b.qty && a.amount === b.amount;
}

export function OrderLines(props: OrderLinesProps) {
  const groups = createMemo(() => groupPanelLines(liveLines(props.order), props.order));
  const newest = createNewestInView();
  let list: HTMLUListElement | undefined;
  // The rows need their final heights before the newest is scrolled into view.
  createEffect(on(groups, () => list && setLongRowsSmall([...list.querySelectorAll("li")])));
  const emptyText = () =>
    !props.order && orderMode() === "table"
      ? translate("Pick a table to start")
      : translate("Tap an item to start");

  return (
    <div class="order-lines" ref={newest.watch} onPointerDown={newest.letGo} onWheel={newest.letGo}>
      {/* Drawn afresh for each order, which has no use for the empty places of the one before. */}
      <Show
        keyed
        when={groups().length > 0 && props.order?.id}
        fallback={<p class="order-empty">{emptyText()}</p>}
      >
        <ul
          class="rows"
          data-still
          ref={(element) => {
            list = element;
            newest.watch(element);
          }}
        >
          <Keyed still each={groups()} same={sameRow}>
            {(group, isGone) => (
              <LineRow {...props} group={group()} isGone={isGone()} onNewest={newest.show} />
            )}
          </Keyed>
        </ul>
        <p class="order-hint">
          {translate("Tap a line to change or remove it. Press and hold a line to change its price.")}
        </p>
        <Show when={props.order}>{(order) => <Offers order={order()} sheets={props.sheets} />}</Show>
      </Show>
    </div>
  );
}
