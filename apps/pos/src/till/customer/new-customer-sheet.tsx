// Adds a customer whose number the search did not find.
import { createSignal, Show } from "solid-js";
import { normalisePhone, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { createLatest } from "#ui/latest.ts";
import { Sheet } from "#ui/sheet.tsx";
import { setCurrentCustomer, unfinishedOrder } from "./current-customer.ts";
import { MarketingConsent } from "./marketing-consent.tsx";
import { currentRewardsConfig, enrolRewards } from "./rewards.ts";
import { RewardsConsent } from "./rewards-views.tsx";

/**
 * Saves the customer first and only then makes them the current one, enrolling them in rewards
 * alongside if the box is ticked. The marketing answer is recorded by its own buttons and does not
 * wait for the save.
 */
export function NewCustomerSheet(props: { phone: string; orderId?: string; onClose: () => void }) {
  const [typedName, setTypedName] = createSignal("");
  const [joins, setJoins] = createSignal(false);
  const latest = createLatest();
  // Read once, when the sheet opens: the customer belongs to the order served at that moment, even
  // if the till has turned to another by the time the save is answered.
  const servedOrderId = props.orderId ?? unfinishedOrder()?.id;

  async function add(): Promise<void> {
    // Taken before the first wait, so that the save and the steps after it use the same values. A
    // name of spaces only counts as none.
    const [phone, name] = [props.phone, typedName().trim() || undefined];
    const stillOpen = latest.begin();
    if (!(await run("saveCustomer", { phone, name })) || !stillOpen()) return;
    // Without a programme or a tick, the second entry is just a falsy value, which `Promise.all`
    // accepts. A refused enrolment resolves to false and does not keep the sheet open.
    await Promise.all([
      setCurrentCustomer({ phone: normalisePhone(phone), name, visits: 0 }, servedOrderId),
      currentRewardsConfig() && joins() && enrolRewards(phone, name, servedOrderId),
    ]);
    if (stillOpen()) props.onClose();
  }

  return (
    <Sheet
      // The number was typed before it opened.
      holdsWork
      title={translate("New customer")}
      onClose={props.onClose}
      footer={
        <Button nextStep size="large" onPress={add}>
          {translate("Add customer")}
        </Button>
      }
    >
      <div class="stack">
        <bdi class="figure">{props.phone}</bdi>
        <Field label={translate("Name (optional)")} value={typedName()} onText={setTypedName} autofocus />
        <Show when={currentRewardsConfig()}>
          <RewardsConsent checked={joins()} onChange={setJoins} />
        </Show>
        <MarketingConsent phone={props.phone} />
      </div>
    </Sheet>
  );
}
