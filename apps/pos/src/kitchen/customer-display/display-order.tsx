// The order as the customer follows it: what is rung up on one side, what it comes to on the other.
import { createEffect, createMemo, createSignal, For, on, Show } from "solid-js";
import { translate } from "#core";
import type { CustomerDisplaySnapshot, DisplayLine } from "#frame/display/customer-display-snapshot.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { AmountRow, DisplayPayments } from "./display-payments.tsx";
import "./display-order.css";

type SnapshotProps = { snapshot: CustomerDisplaySnapshot };

/**
 * A blind snapshot leaves the amounts of the lines empty and puts a notice in place of the totals.
 * Paying does not look at `blind`, so the amount due does appear once the state is "paying".
 */
export function DisplayOrder(props: SnapshotProps) {
  const paying = () => props.snapshot.state === "paying";
  return (
    <div class="cd-order" classList={{ paying: paying() }}>
      <header class="spread">
        <Show when={props.snapshot.brand.logo} fallback={<b>{props.snapshot.brand.name}</b>}>
          {(logo) => <img src={logo()} alt={props.snapshot.brand.name} />}
        </Show>
        <Show when={props.snapshot.number}>
          {(number) => <span class="muted">{translate("Order {number}", { number: number() })}</span>}
        </Show>
      </header>
      <Lines lines={props.snapshot.lines} blind={props.snapshot.blind} />
      <section class="cd-summary">
        <p class="cd-count">
          <b>{props.snapshot.count}</b> {props.snapshot.count === 1 ? translate("item") : translate("items")}
        </p>
        <Show when={props.snapshot.blind} fallback={<Totals snapshot={props.snapshot} />}>
          <p class="cd-notice">{translate("Your total shows when you pay")}</p>
        </Show>
        <Show when={paying()}>
          <Paying snapshot={props.snapshot} />
        </Show>
      </section>
    </div>
  );
}

/**
 * Marks a line that was just added and keeps the end of the list in view, by comparing the ids of
 * one snapshot with those of the one before.
 */
function Lines(props: { lines: DisplayLine[]; blind: boolean | undefined }) {
  let list: HTMLUListElement | undefined;
  // Cleared when the animation of the line ends, or when the ids change without a new last line.
  const [addedId, setAddedId] = createSignal<string>();
  // Compared by their joined text, since map makes a new array for each change of the lines. A new
  // quantity or price thus leaves the effect below alone, and the list does not scroll for it.
  const ids = createMemo(() => props.lines.map(({ id }) => id), undefined, {
    equals: (a, b) => a.join() === b.join(),
  });

  createEffect(
    on(ids, (current, previous) => {
      // On the first run there is nothing to compare with: lines that were there when the view
      // opened are not marked as added.
      if (!previous) return;
      const last = current[current.length - 1];
      // From a, b to a, b, c this marks c. From a, b, c to a, b the last is b, which was there
      // before, so the mark is cleared, as it is for an empty list.
      setAddedId(last && !previous.includes(last) ? last : undefined);
      // Effects run after the list is drawn, so the last child is already the new line. "nearest"
      // scrolls no further than needed.
      list?.lastElementChild?.scrollIntoView({ block: "nearest" });
    }),
  );

  return (
    <ul class="cd-lines" ref={list}>
      <For each={props.lines}>
        {(line) => (
          <li classList={{ added: line.id === addedId() }} onAnimationEnd={() => setAddedId(undefined)}>
            <span class="qty num" classList={{ many: line.qty > 1 }}>
              {line.qty}×
            </span>
            <span>
              <b>{line.name}</b>
              <For each={line.details}>{(detail) => <small>{detail}</small>}</For>
            </span>
            <span class="num">{props.blind ? "" : formatMoneyPlain(line.amount)}</span>
          </li>
        )}
      </For>
    </ul>
  );
}

/**
 * The subtotal shows just when a discount or a service row follows it. The discount comes as a
 * positive number and gets its minus from `sign`. The service object is spread into AmountRow, so
 * its fields must bear the names of that row's props.
 */
function Totals(props: SnapshotProps) {
  return (
    <dl class="cd-amounts">
      <Show when={props.snapshot.discount > 0 || props.snapshot.service}>
        <AmountRow label={translate("Subtotal")} amount={props.snapshot.subtotal} />
      </Show>
      <Show when={props.snapshot.discount > 0}>
        <AmountRow class="good" label={translate("Discount")} sign="−" amount={props.snapshot.discount} />
      </Show>
      <Show when={props.snapshot.service}>{(service) => <AmountRow {...service()} />}</Show>
      <Show when={props.snapshot.vat_pct > 0}>
        <AmountRow
          label={translate("VAT {vat_pct}% included", { vat_pct: props.snapshot.vat_pct })}
          amount={props.snapshot.vat}
        />
      </Show>
      <AmountRow class="cd-total" label={translate("Total")} amount={props.snapshot.total} />
    </dl>
  );
}

/**
 * The change row sits inside the payments' Show, so it needs a payment as well as a change above
 * 0. With 60 paid and 40 due the last row reads "Still to pay"; with nothing paid it reads "To
 * pay".
 */
function Paying(props: SnapshotProps) {
  return (
    <>
      <Show when={props.snapshot.payments.length > 0}>
        <DisplayPayments payments={props.snapshot.payments} />
        <Show when={props.snapshot.change > 0}>
          <dl class="cd-amounts">
            <AmountRow class="good" label={translate("Your change")} amount={props.snapshot.change} />
          </dl>
        </Show>
      </Show>
      <dl class="cd-amounts">
        <AmountRow
          class="cd-due"
          label={props.snapshot.paid > 0 ? translate("Still to pay") : translate("To pay")}
          amount={props.snapshot.due}
        />
      </dl>
      <Show when={props.snapshot.card_waiting}>
        <p class="cd-notice" role="status">
          {translate("Please tap, insert or swipe your card on the card machine.")}
        </p>
      </Show>
    </>
  );
}
