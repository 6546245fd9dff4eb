// Who a delivery or collection order is for. Only Save writes the draft from which the order is opened.

import { createEffect, createMemo, createSignal, For, type JSX, on, Show } from "solid-js";
import { createStore } from "solid-js/store";
import {
  addressLine,
  type CustomerAddress,
  currentCountry,
  isFullPhone,
  normalisePhone,
  type ResultOf,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { createLatest } from "#ui/latest.ts";
import { Sheet } from "#ui/sheet.tsx";
import { setOrderCustomerDraft } from "../entry/order-entry.ts";
import { AddressField } from "./address-field.tsx";
import { samePhone } from "./current-customer.ts";
import {
  addressOfForm,
  type CustomerForm,
  customerForm,
  type DeliveryTerms,
  deliveryTerms,
  draftOfForm,
  pinOf,
  type TextField,
} from "./customer-form.ts";
import { MapPin } from "./map-pin.tsx";
import { customerIsSettled, shownCustomer } from "./shown-customer.ts";
import "./customer-sheet.css";
import "./customer-strip.css";

/**
 * Built on each call, so translate runs when the sheet renders and not when the module loads. The
 * translated text itself is what form.label holds, and a button shows as chosen only on an exact
 * match.
 */
const addressLabels = () => [translate("Home"), translate("Work"), translate("Other")];

/**
 * Turns the outcome of deliveryTerms into the line under the form. "inside" and "approved" show
 * their fee, "anywhere" shows nothing, and what is left is an error with a way round it. That
 * button needs a street line, so a manager is not asked to approve a blank address.
 */
function zoneLine(area: DeliveryTerms, form: CustomerForm, onApprove: () => unknown): JSX.Element {
  if (area.kind === "inside") {
    const { zone, delivery_fee, min_order, eta_min } = area.terms;
    const values = { R: formatMoneyPlain(delivery_fee), R2: formatMoneyPlain(min_order), eta_min };
    return (
      <p class="good">
        <b>{zone}</b> {translate("· delivery {R} · minimum order {R2} · about {eta_min} min", values)}
      </p>
    );
  }
  // The pin tells two approvals apart: with one, the spot lies outside the area; without one,
  // there was nothing to check.
  if (area.kind === "approved") {
    const values = { override: area.terms.outside_ok_by, R: formatMoneyPlain(area.terms.delivery_fee) };
    return (
      <p class="good">
        <b>{pinOf(form) ? translate("Outside the delivery area") : translate("Delivery area not checked")}</b>
        {translate(", approved by {override}. Delivery fee {R}.", values)}
      </p>
    );
  }
  if (area.kind === "anywhere") return null;
  return (
    <div class="spread">
      <p class="error">
        {area.kind === "outside"
          ? translate("Outside the delivery area.")
          : translate("Pick an address or drop the pin to check the delivery area.")}
      </p>
      <Show when={form.line.trim()}>
        <Button onPress={onApprove}>{translate("Deliver anyway (manager)")}</Button>
      </Show>
    </div>
  );
}

function approvalQuestion(form: CustomerForm): string {
  return pinOf(form)
    ? translate("This address is outside the store's delivery area. A manager must approve delivering there.")
    : translate(
        "This address could not be checked against the delivery area. A manager must approve delivering there.",
      );
}

export function CustomerSheet(props: { delivery: boolean; onClose: () => void }) {
  // A snapshot of the customer from when the sheet opened. The store gets a copy, because setForm
  // writes into the object it was given and forgetCustomerOf still needs the untouched values to
  // compare with.
  const saved = customerForm(shownCustomer());
  const [form, setForm] = createStore({ ...saved });
  const [known, setKnown] = createSignal<ResultOf<"customerLookup">>(null);
  const [busy, setBusy] = createSignal(false);
  const lookup = createLatest();
  const isOpen = createLatest().begin();
  const area = createMemo(() => deliveryTerms(form, agentStore.catalog, agentNow()));
  // Undefined while the order's customer is settled or the form does not yet make a draft. That
  // disables the Save button and also stops save() when it is called by Enter in a field.
  const draft = () => (customerIsSettled() ? undefined : draftOfForm(form, props.delivery, area()));
  // As a memo it changes only when the normalised number does, so two spellings of one number do
  // not start another lookup.
  const fullPhone = createMemo(() => (isFullPhone(form.phone) ? normalisePhone(form.phone) : undefined));
  // A saved address may have no unit while the form holds an empty string; the default makes the
  // two equal.
  const isChosen = ({ line, unit = "" }: Pick<CustomerAddress, "line" | "unit">) =>
    line === form.line && unit === form.unit;

  // Sets where the order goes. Without a line the street stays, as when the pin is moved; without
  // coordinates the old pin is dropped, as when the street is retyped. Either way a manager's
  // approval lapses, since it was given for the earlier place.
  function place({ line = form.line, lat, lng }: Partial<CustomerAddress>): void {
    setForm({ line, lat, lng, outside_ok_by: "" });
  }

  // Replaces the whole address. Missing parts become empty, so the gate code or unit of the
  // address before does not stay behind. With only an empty line it clears all the address fields.
  function takeAddress(address: Partial<CustomerAddress>): void {
    place(address);
    setForm({ unit: address.unit ?? "", notes: address.notes ?? "", label: address.label ?? "" });
  }

  /** What came with a number, from the draft or from the lookup, goes with it. What was typed here stays. */
  function forgetCustomerOf(phone: string): void {
    const draftIsTheirs = samePhone(saved.phone, phone);
    // A name is cleared only while it still equals the one that came with the number. If the
    // lookup gave "Anna" and the cashier made it "Anna B", it stays.
    if (known()?.name === form.name || (draftIsTheirs && saved.name === form.name)) setForm("name", "");
    // By the street alone: a corrected unit does not make the address, or its gate code, somebody else's.
    const theirs = [...(known()?.addresses ?? []), ...(draftIsTheirs ? [saved] : [])];
    if (theirs.some(({ line }) => line === form.line)) takeAddress({ line: "" });
    // Last, because both checks above read what the lookup had found.
    setKnown(null);
  }

  // Runs when the full number changes. On the first run there is no earlier number, so the saved
  // details stay. Deleting a digit makes fullPhone undefined and forgets the old customer;
  // completing another number then has nothing more to forget and only looks up.
  createEffect(
    on(fullPhone, async (phone, earlierPhone) => {
      // Taken before any return, so an edit that leaves the number incomplete also outdates an
      // answer still on its way.
      const isLatest = lookup.begin();
      if (earlierPhone) forgetCustomerOf(earlierPhone);
      if (!phone || customerIsSettled()) return;
      // A failed lookup counts as nobody found, and the cashier can go on by hand.
      const found = await agentCommand("customerLookup", { phone: form.phone }, 5000).catch(() => null);
      if (!isLatest()) return;
      setKnown(found);
      // Only an empty name is filled. Saved addresses are offered as buttons and not put into the
      // form, since the customer may want another one.
      if (found?.name && !form.name) setForm("name", found.name);
    }),
  );

  // Keeps the manager's name in the form, where the next reading of the delivery terms picks it
  // up. A dismissed question changes nothing.
  async function approve(): Promise<void> {
    const manager = await askManager(approvalQuestion(form));
    if (manager) setForm("outside_ok_by", manager.name);
  }

  async function save(): Promise<void> {
    const customer = draft();
    if (!customer || busy()) return;
    setBusy(true);
    // The draft first: after a slow answer the till may be serving somebody else.
    setOrderCustomerDraft(customer);
    // A collection order passes no address, and without a full number there is no customer record
    // to save: the draft alone then carries the details.
    const address = props.delivery ? addressOfForm(form) : undefined;
    if (fullPhone()) await run("saveCustomer", { phone: form.phone, name: customer.name, address });
    if (isOpen()) props.onClose();
  }

  // Fields are also locked while saving, because the draft has already been written and later
  // typing would not reach it.
  const locked = () => customerIsSettled() || busy();
  // Call it inside a JSX spread, where Solid evaluates it again as the form changes. Kept in a
  // constant, it would freeze value and readOnly.
  const bound = (field: TextField) => ({
    value: form[field],
    onText: (text: string) => setForm(field, text),
    onEnter: save,
    readOnly: locked(),
  });

  return (
    <Sheet
      title={props.delivery ? translate("Delivery customer") : translate("Collection customer")}
      wide={props.delivery}
      class="customer-sheet"
      onClose={props.onClose}
      footer={
        <Button nextStep size="large" disabled={!draft() || busy()} onPress={save}>
          {busy() ? translate("Saving…") : translate("Save")}
        </Button>
      }
    >
      <Show when={customerIsSettled()}>
        <p class="banner customer-settled" role="status">
          {translate("An open order keeps these details: to change them, clear it and start a new one.")}
        </p>
      </Show>
      <div class="stack customer-fields">
        <Field
          {...bound("phone")}
          label={translate("Phone")}
          type="tel"
          placeholder={currentCountry() === "ZA" ? "082 123 4567" : undefined}
          autofocus
        />
        <Field {...bound("name")} label={translate("Name")} />
        <Show when={!props.delivery && known()}>
          <p class="good">{translate("Returning customer")}</p>
        </Show>
        <Show when={props.delivery}>
          <Show when={known()?.addresses.length}>
            <div class="stack stack-tight customer-wide">
              <h3>{translate("Saved addresses")}</h3>
              <For each={known()?.addresses}>
                {(address) => (
                  <Button
                    class="customer-who"
                    chosen={isChosen(address)}
                    disabled={locked()}
                    onPress={() => takeAddress(address)}
                  >
                    <span>
                      <b>{address.label || translate("Address")}</b> <bdi>{addressLine(address)}</bdi>{" "}
                      <small>{address.notes}</small>
                    </span>
                  </Button>
                )}
              </For>
            </div>
          </Show>
          <AddressField
            line={form.line}
            readOnly={locked()}
            onText={(line) => place({ line })}
            onPick={(address) => {
              // Unlike takeAddress, this keeps the typed unit, notes and label; a picked address
              // replaces the unit only if it has one.
              place(address);
              if (address.unit) setForm("unit", address.unit);
            }}
          />
          <Field
            {...bound("unit")}
            label={translate("Unit / complex")}
            placeholder={translate("Unit 4, Ocean View")}
          />
          <div class="labelled">
            <span class="label">{translate("Label")}</span>
            <div class="columns">
              <For each={addressLabels()}>
                {(label) => (
                  <Button
                    chosen={form.label === label}
                    disabled={locked()}
                    onPress={() => setForm("label", form.label === label ? "" : label)}
                  >
                    {label}
                  </Button>
                )}
              </For>
            </div>
          </div>
          <Field
            {...bound("notes")}
            class="customer-wide"
            label={translate("Delivery instructions")}
            placeholder={translate("Gate code, which door…")}
          />
          <Show when={!customerIsSettled()}>
            <MapPin at={pinOf(form)} onMove={place} />
          </Show>
        </Show>
      </div>
      <Show when={props.delivery && !customerIsSettled() && area().kind !== "anywhere"}>
        <div class="customer-zone" role="status">
          {zoneLine(area(), form, approve)}
        </div>
      </Show>
    </Sheet>
  );
}
