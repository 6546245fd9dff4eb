// The phone question at the top of the order panel, and the customer once there is one.
import { createEffect, createMemo, createUniqueId, on, Show } from "solid-js";
import { displayPhone, maskPhone, translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { Button } from "#ui/button.tsx";
import { SearchField } from "#ui/search-field.tsx";
import {
  currentOrderId,
  customerSkipped,
  guestChanged,
  orderMode,
  setCustomerSkipped,
} from "../entry/order-entry.ts";
import { isTabMode } from "../entry/order-modes.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import {
  channelAsksCustomer,
  clearCurrentCustomer,
  currentCustomer,
  phonePromptMode,
  unfinishedOrder,
} from "./current-customer.ts";
import { createCustomerSearch, hitFacts } from "./customer-search.ts";
import { cachedRewards, currentRewardsConfig, loadRewards, rewardsSummary } from "./rewards.ts";
import "./customer-strip.css";

export interface CustomerStripProps {
  sheets: Sheets;
}

/**
 * Each part brings its own leading dot, so the result can follow the phone directly and may be
 * empty. With 3 visits and no rewards it is " · 3 visits"; with 0 visits the count is left out.
 */
function customerFacts(phone: string, visits = 0): string {
  const count =
    visits === 1 ? translate(" · {visits} visit", { visits }) : translate(" · {visits} visits", { visits });
  const rewards = rewardsSummary(cachedRewards(phone));
  return (visits > 0 ? count : "") + (rewards && ` · ${rewards}`);
}

/**
 * Shows the chosen customer. It is built anew for each phone by the keyed Show in CustomerStrip,
 * so props.phone stays the same for as long as it lives.
 */
function ChosenCustomer(props: CustomerStripProps & { phone: string; onChange: () => unknown }) {
  // The button is read out as what it does, then whom it shows.
  const [buttonId, whoId] = [createUniqueId(), createUniqueId()];
  // Reduced to a boolean so that the effect below runs when a programme appears or goes, not on
  // each change to its settings.
  const hasProgramme = createMemo(() => currentRewardsConfig() !== undefined);
  const openHistory = () => props.sheets.open({ k: "history" });
  // Loads the rewards again for each order and not only per customer. The views read them through
  // cachedRewards, so nothing here waits for the answer.
  createEffect(on([hasProgramme, currentOrderId], () => void loadRewards(props.phone, true)));

  return (
    <>
      <Button
        tone="ghost"
        class="customer-who"
        id={buttonId}
        aria-label={translate("Customer history")}
        aria-labelledby={`${buttonId} ${whoId}`}
        onPress={openHistory}
      >
        <span id={whoId}>
          <b>{currentCustomer()?.name || translate("Customer")}</b>{" "}
          <small>
            <bdi>{maskPhone(props.phone)}</bdi>
            {customerFacts(props.phone, currentCustomer()?.visits)}
          </small>
        </span>
      </Button>
      <Show when={hasProgramme() && cachedRewards(props.phone)?.member === false}>
        <Button
          size="small"
          onPress={() =>
            props.sheets.open({ k: "rewards", phone: props.phone, name: currentCustomer()?.name })
          }
        >
          {translate("Join rewards")}
        </Button>
      </Show>
      <Button size="small" onPress={openHistory}>
        {translate("History")}
      </Button>
      <Show when={channelAsksCustomer()}>
        <Button tone="ghost" size="small" onPress={props.onChange}>
          {translate("Change")}
        </Button>
      </Show>
    </>
  );
}

/**
 * Switches between three views: the search field, the "No customer" button after a skip, and the
 * chosen customer. Which one shows follows from the order entry state, so a change of guest
 * elsewhere redraws the strip without a call to it.
 */
export function CustomerStrip(props: CustomerStripProps) {
  const search = createCustomerSearch();
  // A memo, so that other changes to the customer, such as the visit count, do not empty the
  // search field through the effect below.
  const phone = createMemo(() => currentCustomer()?.phone);
  const required = () => phonePromptMode() === "required";
  const asks = () => channelAsksCustomer() && phonePromptMode() !== "off";
  // In a tab mode the strip needs an unfinished order. Beyond that, either the question is asked
  // or there is a customer to show: with the prompt off, a customer who is already chosen still
  // appears.
  const shows = () => (!isTabMode(orderMode()) || unfinishedOrder()) && (asks() || phone());
  let field: HTMLInputElement | undefined;

  // Clears the typed text when the guest or the chosen phone changes, so one guest's digits are
  // not left for the next.
  createEffect(on([guestChanged, phone], () => search.type("")));

  async function skip(): Promise<void> {
    // Noted before the manager is asked, since the answer may take longer than the order. If the
    // guest has changed by then, the approval does not count and the new guest is still asked.
    const guest = guestChanged();
    const reason = translate("This store asks every customer for a phone number. A manager can skip it.");
    if (required() && !(await askManager(reason, { allowed: () => guestChanged() === guest }))) return;
    search.type("");
    setCustomerSkipped("yes");
  }

  // The order matters: while the skip is in force there is no search field. Lifting it makes Solid
  // draw the field and set the ref, and only then can it take the focus.
  function askAgain(): void {
    setCustomerSkipped(null);
    field?.focus();
  }

  // Enter takes the top hit; with no hits it does nothing.
  function chooseFirst(): unknown {
    const [first] = search.hits();
    return first && search.choose(first);
  }

  // A function, so the field is built only when the fallback is needed.
  const question = () => (
    <Show
      when={!customerSkipped()}
      fallback={
        <Button tone="ghost" size="small" onPress={askAgain}>
          {translate("No customer · add one")}
        </Button>
      }
    >
      <SearchField
        ref={(input) => {
          // The field is made anew each time the question returns, so the ref has to be taken
          // again.
          field = input;
        }}
        inputMode="tel"
        placeholder={required() ? translate("Customer phone number") : translate("Phone number (optional)")}
        aria-label={translate("Customer phone number or name")}
        value={search.text()}
        onText={search.type}
        onEnter={chooseFirst}
        onEscape={search.text() ? () => search.type("") : undefined}
        hits={search.hits()}
        hitsLabel={translate("Matching customers")}
        onPick={search.choose}
        note={search.note()}
        resultsClass="customer-hits"
        after={
          <Show when={search.isNewNumber()}>
            <Button
              class="customer-who"
              onPress={() =>
                props.sheets.open({ k: "newcustomer", phone: search.text(), orderId: search.orderId() })
              }
            >
              <span>
                <b>{translate("New customer")}</b> <bdi>{maskPhone(search.text())}</bdi>{" "}
                <small>{translate("Add them with this number")}</small>
              </span>
            </Button>
          </Show>
        }
        beside={
          <Button tone="ghost" size="small" onPress={skip}>
            {required() ? translate("Skip (manager)") : translate("Skip")}
          </Button>
        }
      >
        {(hit) => (
          <>
            <b>{hit().name || translate("No name")}</b>
            <small>
              <bdi>{displayPhone(hit())}</bdi>
            </small>
            <small>{hitFacts(hit())}</small>
          </>
        )}
      </SearchField>
    </Show>
  );

  // Change waits for the customer to be cleared before it asks again, because the search field
  // exists only while there is no chosen phone.
  return (
    <Show when={shows()}>
      <div class="customer-strip" data-name={translate("Customer")}>
        <Show when={phone()} keyed fallback={question()}>
          {(chosen) => (
            <ChosenCustomer
              phone={chosen}
              sheets={props.sheets}
              onChange={() => clearCurrentCustomer().then(askAgain)}
            />
          )}
        </Show>
      </div>
    </Show>
  );
}
