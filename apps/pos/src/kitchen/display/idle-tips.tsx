// Training tips for a kitchen that has had nothing to do for a while.

import { createMemo, createSignal, Show } from "solid-js";
import { minuteMs, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { now } from "#ui/clock.ts";
import { TipPlayer } from "#ui/tips/tip-player.tsx";

const tipsAfterEmptyMs = 5 * minuteMs;

export function IdleTips(props: { empty: boolean }) {
  const tips = () => agentStore.catalog?.hq?.training?.tips ?? [];
  const emptySince = createMemo<number | undefined>((since) =>
    props.empty ? (since ?? agentNow()) : undefined,
  );
  const isDue = () => now() - (emptySince() ?? Number.POSITIVE_INFINITY) >= tipsAfterEmptyMs;

  // Only a lone tip needs a fresh player to run again.
  const [run, setRun] = createSignal(1);
  const replayLoneTip = () => tips().length === 1 && setRun(run() + 1);

  return (
    <Show when={tips().length > 0 && isDue()}>
      <section class="kds-tips" aria-label={translate("Training tip")}>
        <h2>{translate("Training tip")}</h2>
        <Show when={run()} keyed>
          {(_run) => <TipPlayer tips={tips()} onEnded={replayLoneTip} />}
        </Show>
      </section>
    </Show>
  );
}
