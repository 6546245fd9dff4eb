// Who a delivery or collection order is for. Only Save writes the draft from which the order is opened.
import { Show } from "solid-js";
import { createStore } from "solid-js/store";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { setOrderCustomerDraft } from "../entry/order-entry.ts";
import { type CustomerForm, customerForm, draftOfForm } from "./customer-form.ts";
import { customerIsSettled, shownCustomer } from "./shown-customer.ts";
import "./customer-sheet.css";

export function CustomerSheet(props: { delivery: boolean; onClose: () => void }) {
  const [form, setForm] = createStore(customerForm(shownCustomer()));
  const draft = () => (customerIsSettled() ? undefined : draftOfForm(form, props.delivery));

  function save(): void {
    const customer = draft();
    if (!customer) return;
    setOrderCustomerDraft(customer);
    props.onClose();
  }

  const bound = (field: keyof CustomerForm) => ({
    value: form[field],
    onText: (text: string) => setForm(field, text),
    onEnter: save,
    readOnly: customerIsSettled(),
  });

  return (
    <Sheet
      title={props.delivery ? translate("Delivery customer") : translate("Collection customer")}
      wide={props.delivery}
      class="customer-sheet"
      onClose={props.onClose}
      footer={
        <Button tone="primary" class="btn-xl" disabled={!draft()} onPress={save}>
          {translate("Save")}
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
          placeholder="082 123 4567"
          autofocus
        />
        <Field {...bound("name")} label={translate("Name")} />
        <Show when={props.delivery}>
          <Field
            {...bound("line")}
            label={translate("Address")}
            placeholder={translate("Start typing: 12 Regent Rd…")}
          />
          <Field
            {...bound("unit")}
            label={translate("Unit / complex")}
            placeholder={translate("Unit 4, Ocean View")}
          />
          <Field
            {...bound("notes")}
            class="customer-notes"
            label={translate("Delivery instructions")}
            placeholder={translate("Gate code, which door…")}
          />
        </Show>
      </div>
    </Sheet>
  );
}
