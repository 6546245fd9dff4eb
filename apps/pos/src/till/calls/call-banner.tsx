// Tables that call for a waiter or the bill. A call stays until the agent drops it.
import { Show } from "solid-js";
import { type TableCall, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import { Keyed } from "#ui/keyed.tsx";
import { restAfterMoves } from "#ui/stray-taps.ts";
import { createButtonRest, unaskedMs } from "../pay/button-rest.ts";
import "./call-banner.css";

const calls = () => agentStore.status?.calls ?? [];

function dismiss(id: string) {
  return run("dismissCall", { id }, { shown: () => calls().every((call) => call.id !== id) });
}

function wish({ call }: TableCall): string {
  return call === "bill" ? translate("asked for the bill") : translate("is calling a waiter");
}

function Call(props: { call: TableCall }) {
  const { rest, admit } = createButtonRest([], unaskedMs);
  return (
    <div class="banner">
      <span>
        <b>{props.call.text || translate("Table {table}", { table: props.call.table })}</b>
        {!props.call.text && ` ${wish(props.call)}`} · <bdi>{hhmm(props.call.at)}</bdi>
      </span>
      <Button
        tone="primary"
        size="small"
        aria-disabled={rest() ? true : undefined}
        data-rest={rest()}
        onPress={() => admit() && dismiss(props.call.id)}
      >
        {translate("Done")}
      </Button>
    </div>
  );
}

export function CallBanner() {
  return (
    <Show when={calls().length > 0}>
      <div class="calls" role="alert" ref={(list) => restAfterMoves(list)}>
        <Keyed each={calls().map((call) => ({ ...call, key: call.id }))}>
          {(call) => <Call call={call()} />}
        </Keyed>
      </div>
    </Show>
  );
}
