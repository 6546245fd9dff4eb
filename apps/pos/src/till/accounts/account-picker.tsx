// The store's customer accounts, each with what it owes. One that is on hold can be picked: it may still pay.
import { createMemo, createSignal, Index, Show } from "solid-js";
import { cachedPer, findPeople, groupBy, type HouseAccount, tillAccounts, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { standingText } from "./account-words.ts";
import styles from "./accounts.module.css";

/**
 * With six accounts or fewer all the buttons are simply shown. The search field also stays as long
 * as it holds text, even if the list shrinks to six meanwhile, because otherwise the filter would
 * remain with no way to clear it.
 */
const mostWithoutSearch = 6;
/**
 * Fifteen matches give twelve buttons and the line "3 more"; the rest are reached by typing more
 * of the name.
 */
const mostShown = 12;

export interface AccountPickerProps {
  picked: string | undefined;
  onPick: (id: string) => void;
}

/**
 * Reads the store on every call, so a memo or markup that calls it follows catalog changes. Before
 * there is a catalog the list is empty, not an error.
 */
export function customerAccounts(): readonly HouseAccount[] {
  return agentStore.catalog ? tillAccounts(agentStore.catalog) : [];
}

/** Two companies of one name are told apart by their numbers. */
const sharedNames = cachedPer((accounts: readonly HouseAccount[]) => {
  // For Acme, Acme and Zoo the set holds only Acme: a group of one gives an empty array, which
  // flatMap drops.
  const byName = groupBy(accounts, ({ name }) => name);
  return new Set([...byName].flatMap(([name, { length }]) => (length > 1 ? name : [])));
});

/**
 * Names are compared over all accounts and not over those found, so the number does not vanish
 * when a search leaves only one of two namesakes on screen.
 */
function accountName({ id, name }: HouseAccount): string {
  return sharedNames(customerAccounts()).has(name) ? `${name} · ${id}` : name;
}

export function AccountPicker(props: AccountPickerProps) {
  const [search, setSearch] = createSignal("");
  const found = createMemo(() => findPeople(customerAccounts(), search()));

  return (
    <>
      <Show when={customerAccounts().length > mostWithoutSearch || search()}>
        <Field
          class={styles.search}
          placeholder={translate("Find an account")}
          value={search()}
          onText={setSearch}
        />
      </Show>
      <div class={`cells ${styles.accounts}`}>
        <Index
          each={found().slice(0, mostShown)}
          fallback={<p class="muted">{translate("No customer with that name.")}</p>}
        >
          {(account) => (
            <Button
              size="two-line"
              class={account().on_hold ? styles.onHold : ""}
              chosen={account().id === props.picked}
              onPress={() => props.onPick(account().id)}
            >
              <bdi>{accountName(account())}</bdi> <small dir="auto">{standingText(account())}</small>
            </Button>
          )}
        </Index>
      </div>
      <Show when={found().length > mostShown}>
        <p class="aside" role="status">
          {translate("{n} more", { n: found().length - mostShown })}
        </p>
      </Show>
    </>
  );
}
