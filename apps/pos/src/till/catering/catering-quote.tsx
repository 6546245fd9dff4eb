// The form of a catering quote, which head office numbers and e-mails to the customer.
import { createSignal, For, Show } from "solid-js";
import { translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { createAttemptId } from "#frame/commands/attempt-id.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { toast } from "#ui/toasts.tsx";
import { categoryColour } from "../menu/menu-layout.ts";
import {
  emptyQuote,
  isSendable,
  type QuoteDraft,
  type QuoteLine,
  quoteLineOf,
  quoteRequest,
  quoteTotal,
  withAdded,
  withQty,
} from "./quote-draft.ts";

/** The agent has to hear from head office first. */
const quoteTimeoutMs = 20_000;
/**
 * Kept outside the component, so that it outlives a form that is closed and opened again.
 */
const attempt = createAttemptId();

/**
 * The fields that hold plain text and can share one binding. Service, deposit and lines have
 * controls of their own.
 */
type TextField = "name" | "company" | "phone" | "email" | "date" | "time" | "address" | "notes";

/**
 * Keeps the whole quote in one draft, from which the total, the send button and the request are
 * all worked out. Products adds lines to it and Lines changes them, both by handing back a full
 * new list. Cancel and a quote that was sent both leave through onDone, while the sheet's own
 * closing goes through onClose.
 */
export function CateringQuote(props: { onDone: () => void; onClose: () => void }) {
  const [draft, setDraft] = createSignal(emptyQuote);
  // Makes a new object each time, so the shared emptyQuote is left untouched for the next form.
  const change = (changes: Partial<QuoteDraft>) => setDraft({ ...draft(), ...changes });
  // Cancel is disabled while this is busy, so that the form is not left by that button before the
  // answer is in.
  const sending = createOnceAtATime();
  // Gives an Entry its value and its handler in one spread. Solid tracks a call inside a spread,
  // so the value read here keeps up with the draft.
  const bound = (field: TextField) => ({
    value: draft()[field],
    onText: (text: string) => change({ [field]: text }),
  });

  // Sends the draft as it stands when pressed. If the command does not succeed, the form stays
  // open with everything filled in, ready for another try. The number and total in the message
  // come from the answer, not from the form's own sum, because head office sets the prices.
  async function send(): Promise<void> {
    const request = quoteRequest(draft());
    // The id is asked for by the text of the request, so the text is made before request_id is
    // added. Anything the request carries, down to a changed note, is part of that text.
    const request_id = attempt.of(JSON.stringify(request));
    // The attempt goes along with the command as well as its id. Without a timeout of its own, the
    // wait would not allow for the agent's round trip to head office.
    const done = await run("createQuote", { ...request, request_id }, { attempt, timeoutMs: quoteTimeoutMs });
    if (!done) return;
    const { number, total } = done.result;
    toast(
      translate("Quote {number} sent to head office ({R}). They email it to the customer.", {
        number,
        R: formatMoneyPlain(total),
      }),
    );
    props.onDone();
  }

  return (
    <Sheet
      wide
      holdsWork
      title={translate("Catering")}
      class="quote"
      onClose={props.onClose}
      footer={
        <>
          <b class="quote-total">
            {translate("Total {R} incl. VAT (head office's prices)", {
              R: formatMoneyPlain(quoteTotal(draft())),
            })}
          </b>
          <Button size="large" disabled={sending.busy()} onPress={props.onDone}>
            {translate("Cancel")}
          </Button>
          <Button nextStep size="large" disabled={!isSendable(draft())} onPress={() => sending.run(send)}>
            {translate("Send quote")}
          </Button>
        </>
      }
    >
      <div class="stack quote-fields">
        <h3>{translate("Customer")}</h3>
        <Entry placeholder={translate("Name")} {...bound("name")} />
        <Entry placeholder={translate("Company (optional)")} {...bound("company")} />
        <Entry placeholder={translate("Phone")} inputMode="tel" {...bound("phone")} />
        <Entry placeholder={translate("Email (for the quote)")} inputMode="email" {...bound("email")} />
        <h3>{translate("When")}</h3>
        <div class="quote-when">
          <Entry type="date" aria-label={translate("Date")} {...bound("date")} />
          <Entry type="time" aria-label={translate("Time")} {...bound("time")} />
        </div>
        <Tabs<QuoteDraft["service"]>
          label={translate("Order mode")}
          options={[
            { value: "collection", label: translate("Collection") },
            { value: "delivery", label: translate("Delivery") },
          ]}
          value={draft().service}
          onChange={(service) => change({ service })}
        />
        <Show when={draft().service === "delivery"}>
          <Entry placeholder={translate("Delivery address")} {...bound("address")} />
        </Show>
        <MoneyField
          placeholder={translate("Deposit to ask for (R, optional)")}
          value={draft().deposit}
          onValue={(deposit) => change({ deposit })}
        />
        <Entry placeholder={translate("Notes (optional)")} {...bound("notes")} />
      </div>
      <div class="stack">
        <h3>{translate("Items")}</h3>
        <Products onAdd={(line) => change({ lines: withAdded(draft().lines, line) })} />
        <Lines lines={draft().lines} onChange={(lines) => change({ lines })} />
      </div>
    </Sheet>
  );
}

/**
 * The menu to add from, one category at a time. The lines are made ready while the buttons are
 * drawn, so a press hands on just the name and price that the button shows.
 */
function Products(props: { onAdd: (line: QuoteLine) => void }) {
  // Starts at the first category, or at none if the catalog has no categories.
  const [category, setCategory] = createSignal(requireCatalog().categories[0]?.id);
  // Products with an open price are left out: their price is only settled when they are sold, and
  // a quote line needs one now. Reading the category inside makes the list follow the buttons
  // above it.
  const offered = () =>
    requireCatalog()
      .products.filter((product) => product.category === category() && !product.open_price)
      .map((product) => quoteLineOf(requireCatalog(), product));
  return (
    <>
      <div class="cluster quote-categories">
        <For each={requireCatalog().categories}>
          {(each) => (
            <Button
              size="small"
              class={categoryColour(each)}
              chosen={each.id === category()}
              onPress={() => setCategory(each.id)}
            >
              {each.name}
            </Button>
          )}
        </For>
      </div>
      <div class="cells">
        <For each={offered()}>
          {(line) => (
            <Button kind="rapid" size="two-line" class="quote-product" onPress={() => props.onAdd(line)}>
              <bdi>{line.name}</bdi> <small>{formatMoneyPlain(line.price)}</small>
            </Button>
          )}
        </For>
      </div>
    </>
  );
}

/**
 * The lines chosen so far, each with its quantity and its amount: 3 of an item at 4500 cents show
 * as R135.00. It holds no copy of the list, so each press reports a new one and waits for it to
 * come back through the props.
 */
function Lines(props: { lines: QuoteLine[]; onChange: (lines: QuoteLine[]) => void }) {
  // The new quantity is worked out from the line as shown, so minus on a single item passes 0 to
  // withQty.
  const step = ({ key, qty }: QuoteLine, by: number) => props.onChange(withQty(props.lines, key, qty + by));
  // Drops the line whole, whatever its quantity, and finds it by key rather than by object.
  const remove = (gone: QuoteLine) => props.onChange(props.lines.filter(({ key }) => key !== gone.key));
  return (
    <ul class="catering-list">
      <Keyed each={props.lines}>
        {(line) => (
          <li class="spread">
            <bdi>
              <b>{line().qty}×</b> {`${line().name} · ${formatMoneyPlain(line().price * line().qty)}`}
            </bdi>
            <Button kind="rapid" size="small" onPress={() => step(line(), -1)}>
              −
            </Button>
            <Button kind="rapid" size="small" onPress={() => step(line(), 1)}>
              +
            </Button>
            <Button size="small" onPress={() => remove(line())}>
              {translate("Remove")}
            </Button>
          </li>
        )}
      </Keyed>
    </ul>
  );
}
