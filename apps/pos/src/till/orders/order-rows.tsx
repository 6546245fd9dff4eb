// The pieces that the lists of the orders sheet are made of.
import { type Accessor, For, type JSX, Show } from "solid-js";
import { type DerivedOrder, formatMoment, isPromisedAfter, translate } from "#core";
import { agentStore, currentBusinessDay, orderById } from "#frame/agent/agent-store.ts";
import { hhmm } from "#ui/clock.ts";
import { MiddleDot } from "#ui/dotted-text.tsx";
import { holdRowsStill } from "#ui/hold-still.ts";

function isForOtherDay({ business_day, opened }: DerivedOrder): boolean {
  return isPromisedAfter(business_day, opened.promised_at, agentStore.catalog?.hq?.timezone);
}

/**
 * When the order is for, unless that is the day on which it was ordered. Of another that an earlier day has left, that
 * day: today may have one with its number.
 */
export function otherDay(order: DerivedOrder): string | undefined {
  if (isForOtherDay(order)) return formatMoment(order.opened.promised_at, "weekdayDateTime");
  return order.business_day === currentBusinessDay() ? undefined : order.business_day;
}

/** When it is for on the day on which it was ordered. */
export function dueText(order: DerivedOrder): string | undefined {
  const { promised_at } = order.opened;
  if (promised_at === undefined || isForOtherDay(order)) return undefined;
  return translate("· due {hhmm}", { hhmm: hhmm(promised_at) });
}

interface EachOrderProps {
  of: readonly { id: string }[];
  fallback?: JSX.Element;
  children: (order: Accessor<DerivedOrder>) => JSX.Element;
}

/** By id, so that a row keeps its state, and the button under the finger, when its order changes or leaves the list. */
export function EachOrder(props: EachOrderProps) {
  const rows = holdRowsStill(() => props.of.map(({ id }) => id));
  return (
    <For each={rows.drawn()} fallback={props.fallback}>
      {(id) => <Show when={orderById(id)}>{(order) => props.children(order)}</Show>}
    </For>
  );
}

interface OrderSectionProps {
  heading: string;
  /** To jump to it. */
  id?: string;
  bad?: boolean;
  children: JSX.Element;
}

export function OrderSection(props: OrderSectionProps) {
  return (
    <section class="order-section" data-still id={props.id} aria-label={props.heading}>
      <h3 classList={{ error: props.bad }}>{props.heading}</h3>
      {props.children}
    </section>
  );
}

interface OrderRowProps {
  /** Only its place is left. */
  isGone?: boolean;
  number: number;
  /** What follows the number; empty ones are left out. */
  names?: (string | undefined)[];
  note: JSX.Element;
  /** What somebody reads off to hand the order over. */
  details?: string;
  /** For buttons that replace another: a second tap meant for that one must not land on them. */
  buttonsBelow?: boolean;
  /** Likewise, where the row itself takes the place of the one that was pressed. */
  buttonsFirst?: boolean;
  /** Its buttons. */
  children?: JSX.Element;
}

export function OrderRow(props: OrderRowProps) {
  return (
    <div class="order-row" classList={{ gone: props.isGone }}>
      <p>
        <b class="num">#{props.number}</b>
        <For each={props.names?.filter(Boolean)}>
          {(name) => (
            <>
              <MiddleDot />
              <bdi>{name}</bdi>
            </>
          )}
        </For>{" "}
        <small>{props.note}</small>
        <Show when={props.details}>
          <bdi class="order-details">{props.details}</bdi>
        </Show>
      </p>
      <div
        class="cluster"
        classList={{ "buttons-below": props.buttonsBelow, "buttons-first": props.buttonsFirst }}
      >
        {props.children}
      </div>
    </div>
  );
}
