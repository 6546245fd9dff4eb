// The real till's offers and calls are out of sight in practice and under the training panel, and would run
// out unseen, so both count them.
import { type JSX, Show } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";

export function RealTillWaiting(props: { otherwise: JSX.Element }) {
  const count = () => (realAgent.status?.offers?.length ?? 0) + (realAgent.status?.calls?.length ?? 0);
  return (
    <Show when={count() > 0} fallback={props.otherwise}>
      <span class="badge bad">{translate("Waiting on the real till: {n}", { n: count() })}</span>
    </Show>
  );
}
