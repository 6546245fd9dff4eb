// One of the store's own deliveries. Once it is paid, the cashier hands it to a driver here.
import { createMemo, createSignal, For, Match, Switch } from "solid-js";
import { type DerivedOrder, type Driver, dotted, translate } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Button } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { isHandWorking } from "#ui/hold-still.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { dueText, otherDay } from "../entry/order-day.ts";
import { deliveryStatusText, dispatchStep, isTooEarly, recordedNothing } from "./dispatch.ts";
import { OrderRow } from "./order-rows.tsx";

/** How long two tills may take to learn of each other's choice. */
const rivalChoiceMs = 60_000;

/** Of two drivers chosen at once one stands, on every till. The other's cashier has already sent theirs off. */
async function tellOfOtherDriver(orderId: string, driver: string): Promise<void> {
  const delivery = () => orderById(orderId)?.delivery;
  const isOurs = () => delivery()?.driver === driver;
  // Until then, the order may still show a choice that this one has replaced.
  await until(isOurs);
  if (!(await until(() => delivery()?.driver !== undefined && !isOurs(), rivalChoiceMs))) return;
  const { number = 0 } = orderById(orderId) ?? {};
  const name = delivery()?.driver_name ?? delivery()?.driver ?? "";
  toast(translate("#{number} went to {name} instead", { number, name }), "err");
}

export function DeliveryDispatchRow(props: { o: DerivedOrder }) {
  const [choosing, setChoosing] = createSignal(false);
  const assigning = createOnceAtATime();
  const zone = () => agentStore.catalog?.hq?.timezone;
  const canLeave = () => dispatchStep(props.o) === "ready" && !isTooEarly(props.o, thisMinute(), zone());
  const customer = () => props.o.opened.customer;
  const hasDrivers = () => canLeave() && choosing();
  /** Of the drivers, for as long as a hand works: the deliveries below would slide up under it. */
  const hasRoom = createMemo<boolean>((before) => hasDrivers() || (before && isHandWorking()), false);

  async function assign({ id: driver, name }: Driver): Promise<void> {
    const { id: order_id, number } = props.o;
    const args = { order_id, status: "assigned", driver, driver_name: name } as const;
    const isAssigned = () => orderById(order_id)?.delivery?.driver === driver;
    const done = await runUntilShown("setDeliveryStatus", args, isAssigned);
    if (!done) return;
    if (recordedNothing(done.result))
      return toast(translate("That delivery could not be handed over again"), "err");
    setChoosing(false);
    toast(translate("#{number} → {name}", { number, name }));
    void tellOfOtherDriver(order_id, driver);
  }

  return (
    <OrderRow
      number={props.o.number}
      buttonsBelow={hasRoom()}
      names={[customer()?.name || props.o.opened.channel, otherDay(props.o)]}
      note={
        <span classList={{ error: props.o.delivery?.status === "failed" }}>
          {deliveryStatusText(props.o)} {dueText(props.o)}
        </span>
      }
      details={dotted(customer()?.address, customer()?.phone, customer()?.notes)}
    >
      <Switch>
        <Match when={hasRoom()}>
          <For
            each={agentStore.status?.drivers?.filter((driver) => driver.on_shift)}
            fallback={<small>{translate("No drivers on shift (they log in on the driver app)")}</small>}
          >
            {(driver) => (
              <Button
                tone="ghost"
                classList={{ gone: !hasDrivers() }}
                onPress={() => assigning.run(() => assign(driver))}
              >
                {driver.name}
              </Button>
            )}
          </For>
        </Match>
        <Match when={dispatchStep(props.o) === "unpaid"}>
          <small>{translate("Delivery orders are paid before dispatch")}</small>
        </Match>
        <Match when={canLeave()}>
          <Button kind="rapid" tone="ghost" onPress={() => setChoosing(true)}>
            {translate("Dispatch")}
          </Button>
        </Match>
      </Switch>
    </OrderRow>
  );
}
