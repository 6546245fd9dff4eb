// The order's lines. A row stands for a group of like lines and acts on the last of them.

import { createEffect, createMemo, Index, on, Show } from "solid-js";
import { type DerivedOrder, liveLines, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { DisplayGroup } from "#frame/display/order-display.ts";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { restAfterMoves, restMoved } from "#ui/stray-taps.ts";
import { lineEditable } from "../entry/line-product.ts";
import { orderMode } from "../entry/order-entry.ts";
import { removeLine } from "../entry/void-line.ts";
import { editLine } from "../sheets/order-sheets.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { groupPanelLines, kitchenTag, lineTags } from "./line-rows.ts";

interface OrderLinesProps {
  sheets: Sheets;
  order: DerivedOrder | undefined;
  blind: boolean;
  /** On a phone the list has no size, and cannot scroll, until the panel is opened. */
  open: boolean;
}

function LineRow(props: OrderLinesProps & { group: DisplayGroup }) {
  const line = createMemo(() => props.group.line);
  const voucher = createMemo(
    () => props.order?.vouchers?.find(({ line_id }) => line_id === line().line_id)?.code,
  );
  const tags = createMemo(() => lineTags(line(), voucher()));
  const opensSheet = createMemo(() => !line().sent && lineEditable(line()));

  function tap(): unknown {
    if (opensSheet()) return editLine(props.sheets, line());
    return props.order && removeLine(props.order, line());
  }

  return (
    <li>
      <Button
        rapid={opensSheet()}
        aria-haspopup={opensSheet() ? "dialog" : undefined}
        onPress={tap}
        onLongPress={() => props.sheets.open({ k: "line", l: line() })}
      >
        <span class="qty" classList={{ many: props.group.qty > 1 }}>
          {props.group.qty}×
        </span>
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
        <Show when={kitchenTag(line())}>{(tag) => <span class={tag().tone}>{tag().text}</span>}</Show>
      </Button>
    </li>
  );
}

function sameRow(a: DisplayGroup, b: DisplayGroup): boolean {
  return a.line === b.line && a.qty === b.qty;
}

export function OrderLines(props: OrderLinesProps) {
  let scroller: HTMLDivElement | undefined;
  let list: HTMLUListElement | undefined;
  const groups = createMemo(() => groupPanelLines(liveLines(props.order), props.order));
  const newestLineId = createMemo(() => props.order?.lines.slice(-1)[0]?.line_id);

  createEffect(
    on([newestLineId, () => props.open], ([id]) => {
      const place = groups().findIndex(({ line }) => line.line_id === id);
      const top = scroller?.scrollTop;
      list?.children[place]?.scrollIntoView({ block: "nearest" });
      if (list && scroller?.scrollTop !== top) restMoved(list);
    }),
  );

  const emptyText = () =>
    !props.order && orderMode() === "table"
      ? translate("Pick a table to start")
      : translate("Tap an item to start");

  return (
    <div class="order-lines" ref={scroller}>
      <Show when={groups().length > 0} fallback={<p class="order-empty">{emptyText()}</p>}>
        <ul
          class="rows"
          ref={(rows) => {
            list = rows;
            restAfterMoves(rows);
          }}
        >
          <Keyed each={groups()} same={sameRow}>
            {(group) => <LineRow {...props} group={group()} />}
          </Keyed>
        </ul>
        <p class="order-hint">
          {translate("Tap a line to change or remove it. Press and hold a line to change its price.")}
        </p>
      </Show>
    </div>
  );
}
