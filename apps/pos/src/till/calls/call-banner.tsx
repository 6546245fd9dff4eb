// Tables that call for a waiter or the bill. A call stays until the agent drops it.
import { type TableCall, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import { MiddleDot } from "#ui/dotted-text.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { restMoved } from "#ui/stray-taps.ts";

/**
 * Empty until the agent has reported a status, so no banner shows before that.
 */
const calls = () => agentStore.status?.calls ?? [];

/**
 * Takes nothing off the list here. The check given as shown holds once no call in the agent's
 * status has this id, which is also when the banner goes.
 */
function dismiss(id: string) {
  return run("dismissCall", { id }, { shown: () => calls().every((call) => call.id !== id) });
}

/**
 * Any call other than "bill" reads as one for a waiter.
 */
function wish({ call }: TableCall): string {
  return call === "bill" ? translate("asked for the bill") : translate("is calling a waiter");
}

function Call(props: { call: TableCall }) {
  // A call with its own text shows that in place of both the table and the wish. An empty text
  // counts as none.
  const name = () => props.call.text || translate("Table {table}", { table: props.call.table });
  return (
    <FloatingBanner place="corner" name={name()} tone="warn" urgency="awaited" role="alert">
      <p class="whole-lines">
        <b>{name()}</b>
        {!props.call.text && ` ${wish(props.call)}`}
        <MiddleDot />
        <bdi>{hhmm(props.call.at)}</bdi>
      </p>
      <Button nextStep size="small" ref={restMoved} onPress={() => dismiss(props.call.id)}>
        {translate("Done")}
      </Button>
    </FloatingBanner>
  );
}

export function CallBanner() {
  // The id serves as key, so that a call can be matched to its banner when a new status brings
  // fresh objects.
  return (
    <Keyed each={calls().map((call) => ({ ...call, key: call.id }))}>
      {(call) => <Call call={call()} />}
    </Keyed>
  );
}
