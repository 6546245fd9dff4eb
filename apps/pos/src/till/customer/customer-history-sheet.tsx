// A customer's earlier orders, and any of them again at today's menu and prices.
import { createSignal, For, onMount, Show } from "solid-js";
import {
  type ArgsOf,
  dotted,
  formatMoment,
  type HistorySummary,
  hasConsentAnswer,
  type ReorderPlan,
  sumBy,
  translate,
} from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { createLatest } from "#ui/latest.ts";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { addLineToOrder } from "../entry/add-line.ts";
import { currentOrderId, priceChannel } from "../entry/order-entry.ts";
import { currentCustomer, rememberCustomer, samePhone } from "./current-customer.ts";
import { lastVisitText } from "./last-visit.ts";
import { MarketingConsent } from "./marketing-consent.tsx";
import { currentRewardsConfig } from "./rewards.ts";
import { RewardsPanel } from "./rewards-views.tsx";
import "./customer-strip.css";

export interface CustomerHistorySheetProps {
  onClose: () => void;
}

type Lines = ArgsOf<"repeatPlan">["lines"];
type Plan = ReorderPlan & { title: string };

/**
 * The number of visits is printed by the caller, so only the word stands here. The double negation
 * turns a spend of 0 into false, as for a part that does not apply.
 */
function historyFacts({ visits, last_visit, spend, source }: HistorySummary): string {
  return dotted(
    visits === 1 ? translate("visit") : translate("visits"),
    !!last_visit && translate("Last {when}", { when: lastVisitText(last_visit) }),
    !!spend && translate("{R} spent", { R: formatMoneyPlain(spend) }),
    source === "local" && translate("This till's orders only (offline)"),
  );
}

/** The current order is the newest in the history: "Repeat last order" would ring up its lines again. */
function withoutCurrentOrder(history: HistorySummary): HistorySummary {
  // Only the list of orders is narrowed; visits, spend and favourites stay as they were answered.
  // Without a current order nothing is taken out.
  return { ...history, orders: history.orders.filter(({ order_id }) => order_id !== currentOrderId()) };
}

/**
 * Favourites and earlier orders both go out through onRepeat, a favourite as a single line with a
 * quantity of 1, so nothing is added to the order from here directly.
 */
function HistoryView(props: {
  history?: HistorySummary | null;
  phone?: string;
  onRepeat: (lines: Lines, title: string) => unknown;
}) {
  const orderTitle = (at: number) =>
    translate("Order of {toLocaleDateString}", { toLocaleDateString: formatMoment(at, "dayMonth") });
  return (
    <div class="stack">
      <Show when={props.history}>
        {(known) => (
          <p>
            <b>{known().visits}</b> {historyFacts(known())}
          </p>
        )}
      </Show>
      <Show when={props.history?.customer.allergies}>
        {(allergies) => (
          <p class="banner">{translate("Allergies: {allergies}", { allergies: allergies() })}</p>
        )}
      </Show>
      <Show when={currentRewardsConfig() && props.phone}>{(phone) => <RewardsPanel phone={phone()} />}</Show>
      <Show when={props.history?.favourites.length}>
        <h3>{translate("Favourites")}</h3>
        <div class="cluster">
          <For each={props.history?.favourites}>
            {({ name, count, line }) => (
              <Button onPress={() => props.onRepeat([{ ...line, qty: 1 }], name)}>
                {`${name} ×${count}`}
              </Button>
            )}
          </For>
        </div>
      </Show>
      <h3>{translate("Last orders")}</h3>
      <For each={props.history?.orders} fallback={<p class="muted">{translate("No orders yet.")}</p>}>
        {({ at, total, lines }) => (
          <Button class="customer-who" onPress={() => props.onRepeat(lines, orderTitle(at))}>
            <span>
              <b>{formatMoment(at, "weekdayDate")}</b> · {formatMoneyPlain(total)}
              <small>
                <bdi>{lines.map(({ qty, item }) => `${qty}× ${item.name}`).join(", ")}</bdi>
              </small>
            </span>
          </Button>
        )}
      </For>
      <Show when={!hasConsentAnswer(props.history?.customer.consent) && props.phone}>
        {(phone) => <MarketingConsent phone={phone()} />}
      </Show>
    </div>
  );
}

/**
 * Shows what would be added and what would not, before anything is. The comparison is by unit
 * price but the amounts are for the whole line: 2 at 8000 that were 7500 show R160.00 and "was
 * R150.00".
 */
function PlanView(props: { plan: Plan }) {
  return (
    <div class="stack">
      <h3>{translate("{title}, on today's menu", { title: props.plan.title })}</h3>
      <For each={props.plan.add}>
        {({ qty, name, unit_price, was }) => (
          <div class="spread">
            <span>
              <bdi>{`${qty}× ${name}`}</bdi>
            </span>
            <span class="num">
              {formatMoneyPlain(unit_price * qty)}{" "}
              <Show when={was !== unit_price}>
                <small class="muted">{translate("was {R}", { R: formatMoneyPlain(was * qty) })}</small>
              </Show>
            </span>
          </div>
        )}
      </For>
      <For each={props.plan.skipped}>
        {({ qty, name, reason }) => (
          <div class="spread muted">
            <s>
              <bdi>{`${qty}× ${name}`}</bdi>
            </s>
            <span>{translate("{reason}: not added", { reason })}</span>
          </div>
        )}
      </For>
    </div>
  );
}

/**
 * The history is fetched once on opening. Choosing something to repeat asks for a plan, which
 * takes the history's place and changes the footer; only the footer's add button then touches the
 * order.
 */
export function CustomerHistorySheet(props: CustomerHistorySheetProps) {
  // Read once and not tracked: the title, the phone and the fetch stay with the customer the sheet
  // was opened for, even if the till moves on to another.
  const { id, phone, name, visits } = currentCustomer() ?? {};
  /** Undefined until the answer has come. */
  const [history, setHistory] = createSignal<HistorySummary | null>();
  // Undefined means that the history is in view; Back sets it so again.
  const [plan, setPlan] = createSignal<Plan>();
  const [adding, setAdding] = createSignal(false);
  // Begun once for this sheet and asked after each wait, to tell whether there is still a sheet to
  // fill or to close.
  const isOpen = createLatest().begin();
  // The current order is already filtered out, so this is the last one before it.
  const newest = () => history()?.orders[0];

  onMount(async () => {
    // A failure becomes null, which differs from undefined: the loading text ends and an empty
    // history is shown.
    const heard = await agentCommand("customerHistory", { phone, id }, 6000).catch(() => null);
    if (!isOpen()) return;
    setHistory(heard ? withoutCurrentOrder(heard) : null);
    // The till may have another customer by now, and what was heard must not be stored under
    // theirs.
    if (!heard || !phone || !samePhone(phone, currentCustomer()?.phone)) return;
    // Nothing is written when the visits agree and there is no name to learn. If the till knew 3
    // visits and 4 were heard, the customer is remembered again; a name the till already has wins
    // over the one heard.
    if (heard.visits === visits && (name || !heard.customer.name)) return;
    rememberCustomer({ id, phone, name: name || heard.customer.name, visits: heard.visits });
  });

  // Without an answer the plan stays unset, so the history remains in view and another choice can
  // be made.
  async function repeat(lines: Lines, title: string): Promise<void> {
    const answer = await run("repeatPlan", { lines, channel: priceChannel() });
    if (answer) setPlan({ ...answer.result, title });
  }

  // Lines go in one after another, never at once, because the first may open the order that the
  // rest belong to. Whatever was added before a stop stays on the order and is counted.
  async function add(lines: Plan["add"]): Promise<void> {
    setAdding(true);
    let added = 0;
    let orderId: string | null = null;
    for (const { input, qty } of lines) {
      // If the till has moved to another order meanwhile, the remaining lines would land on the
      // wrong one. The first line is not checked, as no order is known yet.
      if (orderId && orderId !== currentOrderId()) break;
      if (!(await addLineToOrder({ ...input, qty }))) break;
      // Read after a line has gone in, since there may have been no order before it, and then held
      // for the rest of the loop.
      orderId ??= currentOrderId();
      added += qty;
    }
    // Counts items, not lines: if lines of 2 and 1 went in and the third was refused, it says 3.
    // When nothing went in, it says nothing.
    if (added > 0) toast(translate("{reduce} item(s) added at today's prices", { reduce: added }));
    if (isOpen()) props.onClose();
  }

  // The count sums quantities, so two lines of 2 and 1 read as 3 items. The total is the plan's
  // own.
  function addText({ add, total }: Plan): string {
    if (adding()) return translate("Adding…");
    const count = sumBy(add, ({ qty }) => qty);
    return translate("Add {reduce} item(s) · {R}", { reduce: count, R: formatMoneyPlain(total) });
  }

  // The repeat button stays disabled until an earlier order is known, which is why the empty list
  // in its handler is only a fallback. A plan in which everything was skipped can only be left by
  // Back or by closing the sheet.
  const footer = (
    <Show
      when={plan()}
      fallback={
        <Button
          nextStep
          size="large"
          disabled={!newest()}
          onPress={() => repeat(newest()?.lines ?? [], translate("Repeat last order"))}
        >
          {translate("Repeat last order")}
        </Button>
      }
    >
      {(shown) => (
        <>
          <Button disabled={adding()} onPress={() => setPlan(undefined)}>
            {translate("Back")}
          </Button>
          <Button
            nextStep
            size="large"
            disabled={adding() || shown().add.length === 0}
            onPress={() => add(shown().add)}
          >
            {addText(shown())}
          </Button>
        </>
      )}
    </Show>
  );

  // While lines are being added the sheet gets no close handler, so it stays until add() closes
  // it.
  return (
    <Sheet
      title={name || translate("Customer")}
      wide
      onClose={adding() ? undefined : props.onClose}
      footer={footer}
    >
      <Show
        when={history() !== undefined}
        fallback={<p role="status">{translate("Loading their orders…")}</p>}
      >
        {/* Hidden rather than removed, so that an answered question is not asked again after Back. */}
        <div hidden={plan() !== undefined}>
          <HistoryView history={history()} phone={phone} onRepeat={repeat} />
        </div>
      </Show>
      <Show when={plan()}>{(shown) => <PlanView plan={shown()} />}</Show>
    </Sheet>
  );
}
