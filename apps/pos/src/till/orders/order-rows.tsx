// The pieces that the lists of the orders sheet are made of.
import { type Accessor, For, type JSX, Show } from "solid-js";
import type { DerivedOrder } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { MiddleDot } from "#ui/dotted-text.tsx";
import { holdRowsStill } from "#ui/hold-still.ts";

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
