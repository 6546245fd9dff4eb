// The table sheet's lists: where an order can move to, whose can join it, and who can take it over.
// They follow the other tills, and each button stays with its table or its name while they do. One choice is made at a
// time, so the buttons need no rest after the press that has opened the list.
import { createMemo, createSignal, For, Show } from "solid-js";
import { translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { holdRowsStill } from "#ui/hold-still.ts";
import { Keyed } from "#ui/keyed.tsx";
import { floorLayout, liveTableOrders, waiterNames } from "./live-floor.ts";
import { mergeIn, moveTo, type TableAction, transferToListed, transferToTyped } from "./table-actions.ts";

/**
 * The lists only build an action and hand it over. Running it, and keeping a second choice from
 * starting meanwhile, is up to the caller.
 */
interface ListProps {
  onChoose: (action: TableAction) => unknown;
}

interface TableListProps extends ListProps {
  table: string;
  /**
   * Only for the text shown; tables are compared by their id in table.
   */
  label: string;
}

/**
 * Pairs each table of the layout, except the given one, with the order that stands there, or
 * undefined. It reads live state, so it has to be called inside a memo or another tracked function
 * for a list to follow the other tills.
 */
function otherTables(table: string) {
  const orders = liveTableOrders("table");
  return floorLayout()
    .tables.filter(({ id }) => id !== table)
    .map(({ id }) => ({ id, order: orders.get(id) }));
}

export function MoveTargets(props: TableListProps) {
  // Any order makes a table unavailable, also a closed one that waits to be cleared. A table that
  // is taken while the list is open keeps its button, marked as gone, so the others do not shift
  // under a finger.
  const free = holdRowsStill(() => otherTables(props.table).flatMap(({ id, order }) => (order ? [] : [id])));
  return (
    <>
      <p>
        {translate("Move {label} to a free table. The order, kitchen tickets and bill go with it.", {
          label: props.label,
        })}
      </p>
      <div class="cells move-targets" data-still>
        <For each={free.drawn()} fallback={<p class="floor-empty muted">{translate("No free tables.")}</p>}>
          {(id) => (
            <Button
              kind="rapid"
              classList={{ gone: free.isGone(id) }}
              onPress={() => props.onChoose(moveTo(id))}
            >
              {id}
            </Button>
          )}
        </For>
      </div>
    </>
  );
}

export function MergeSources(props: TableListProps) {
  // Closed orders cannot be merged in. A paid table that waits to be cleared is therefore in
  // neither list: not free to move to, and no source for a merge. The order's id is the key, so a
  // new party at the same table gets a button of its own.
  const seated = createMemo(() =>
    otherTables(props.table).flatMap(({ order }) =>
      order && order.status !== "closed" ? [{ key: order.id, order }] : [],
    ),
  );
  return (
    <>
      <p>
        {translate(
          "Bring another table's order into {label}. Its guests keep their own seat numbers for splitting.",
          { label: props.label },
        )}
      </p>
      <div class="cells" data-still>
        <Keyed still each={seated()}>
          {(source, isGone) => (
            <Button
              kind="rapid"
              classList={{ gone: isGone() }}
              onPress={() => props.onChoose(mergeIn(source().order))}
            >
              <bdi>{`${source().order.table} · ${formatMoneyPlain(source().order.total)}`}</bdi>
            </Button>
          )}
        </Keyed>
        <Show when={seated().length === 0}>
          <p class="floor-empty muted">{translate("No other seated tables.")}</p>
        </Show>
      </div>
    </>
  );
}

/**
 * The present waiter is left out of the names. Without a server, all names are offered.
 */
export function Waiters(props: ListProps & { server: string | undefined }) {
  const [typed, setTyped] = createSignal("");
  // Trimmed in one place, so that " Zola " is sent as "Zola" and a field with only spaces counts
  // as empty.
  const name = () => typed().trim();
  // Enter in the field comes here without passing the disabled button, so the empty name has to be
  // stopped here too. Typed names go through another action than listed ones.
  const transfer = () => name() && props.onChoose(transferToTyped(name()));
  return (
    <>
      <div class="cells">
        <For each={waiterNames().filter((waiter) => waiter !== props.server)}>
          {(waiter) => (
            <Button kind="rapid" onPress={() => props.onChoose(transferToListed(waiter))}>
              {waiter}
            </Button>
          )}
        </For>
      </div>
      <div class="spread">
        <Field placeholder={translate("Another name")} value={typed()} onText={setTyped} onEnter={transfer} />
        <Button disabled={!name()} onPress={transfer}>
          {translate("Transfer")}
        </Button>
      </div>
    </>
  );
}
