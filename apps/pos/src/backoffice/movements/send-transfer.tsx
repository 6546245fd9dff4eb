// Sends stock to another store of the business, which books it in on its own till.
import { createSignal, For, Show } from "solid-js";
import { createStore } from "solid-js/store";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Pane } from "#ui/desk-sheet.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { CountedAlready } from "../forms/counted-already.tsx";
import { LocationSelect } from "../forms/location-select.tsx";
import { knownLocation, onHandText } from "../forms/locations.ts";
import type { FormProps } from "../forms/office-run.ts";
import { firstPack, isSendable } from "../forms/packs.ts";
import { ingredientByCode, itemName } from "../forms/stock-items.ts";
import { StockItemPicker } from "../picking/item-picker.tsx";
import { LineCard } from "./line-card.tsx";
import { MovementSheet } from "./movement-sheet.tsx";

/**
 * Collects a destination store, an optional place to take from and a list of lines, then sends
 * them in one `transferStock` command. The picker leaves out codes already on the form, so each
 * item has a single line whose quantity is edited in place. Changing the place keeps the lines and
 * only renews their on-hand notes and the picker's order.
 */
export function SendTransfer(props: FormProps) {
  const { run } = props;
  const [store, setStore] = createSignal("");
  const [location, setLocation] = createSignal("");
  // A picked item is written at index `lines.length`, which appends it, with its first pack's
  // quantity or 1 when it has no pack. A cleared quantity becomes 0: the line stays on the form,
  // but no longer counts as filled or goes to `CountedAlready`.
  const [lines, setLines] = createStore<{ code: string; qty: number }[]>([]);
  // Empty until a catalogue with inventory stores is there. The select then has nothing to offer,
  // so `store` stays empty and the form cannot be sent.
  const stores = () => agentStore.catalog?.inventory?.stores ?? [];
  const ready = () =>
    store() !== "" &&
    isSendable(
      lines.map(({ qty }) => qty),
      run.unanswered(),
    );

  async function send(): Promise<void> {
    // A function, so the entries are read when `run` calls it. Each line is spread into a plain
    // object, so the command does not carry the store's live proxies.
    const args = () => ({
      direction: "out" as const,
      other_store: store(),
      lines: lines.map((line) => ({ ...line })),
      location: knownLocation(location()),
    });
    const okText = translate("Transfer sent. The other store receives it on its till.");
    // When `run` gives a falsy result the form stays open with its entries, ready to be sent
    // again.
    if (await run("transferStock", args, okText)) props.done();
  }

  return (
    <MovementSheet
      title={translate("Send stock to another store")}
      onClose={props.done}
      submitLabel={translate("Send transfer")}
      ready={ready()}
      onSubmit={send}
    >
      <Pane kind="side">
        <Select
          label={translate("Send to")}
          prompt={translate("Pick a store")}
          owed={!store()}
          options={stores().map(({ id, name }) => ({ value: id, label: name }))}
          value={store()}
          onChange={setStore}
        />
        <LocationSelect
          label={translate("Taken from")}
          none={translate("Each item's usual place")}
          value={location()}
          onChange={setLocation}
        />
      </Pane>
      <Pane>
        <CountedAlready record="transfer" codes={lines.flatMap(({ code, qty }) => (qty > 0 ? code : []))} />
        <Show when={lines.length > 0}>
          <ul>
            <For each={lines}>
              {(line, place) => (
                <LineCard
                  name={itemName(line.code)}
                  note={onHandText(line.code, knownLocation(location()))}
                  filled={line.qty > 0}
                  onRemove={() => setLines((all) => all.filter((_, index) => index !== place()))}
                >
                  <NumberField
                    unit={ingredientByCode(line.code)?.unit}
                    value={line.qty}
                    onValue={(qty = 0) => setLines(place(), { qty })}
                  />
                </LineCard>
              )}
            </For>
          </ul>
        </Show>
        <StockItemPicker
          exclude={lines.map(({ code }) => code)}
          from={knownLocation(location())}
          onAdd={(code) => setLines(lines.length, { code, qty: firstPack(ingredientByCode(code))?.qty ?? 1 })}
        />
      </Pane>
    </MovementSheet>
  );
}
