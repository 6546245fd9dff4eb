// The store's customer accounts, each with what it owes. One that is on hold can be picked: it may still pay.
import { createSignal, Index, Show } from "solid-js";
import { type HouseAccount, tillAccounts, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { standingText } from "./account-words.ts";
import styles from "./accounts.module.css";

const mostWithoutSearch = 6;
const mostShown = 12;

export interface AccountPickerProps {
  picked: string | undefined;
  onPick: (id: string) => void;
}

export function customerAccounts(): readonly HouseAccount[] {
  return agentStore.catalog ? tillAccounts(agentStore.catalog) : [];
}

export function AccountPicker(props: AccountPickerProps) {
  const [search, setSearch] = createSignal("");
  const shown = () =>
    customerAccounts()
      .filter(({ name }) => name.toLowerCase().includes(search().trim().toLowerCase()))
      .slice(0, mostShown);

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
        <Index each={shown()}>
          {(account) => (
            <Button
              size="two-line"
              class={account().on_hold ? styles.onHold : ""}
              chosen={account().id === props.picked}
              onPress={() => props.onPick(account().id)}
            >
              <bdi>{account().name}</bdi> <small dir="auto">{standingText(account())}</small>
            </Button>
          )}
        </Index>
      </div>
    </>
  );
}
