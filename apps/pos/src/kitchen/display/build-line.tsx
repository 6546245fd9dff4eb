// One item of a ticket: what to make in large type, and its changes as chips.
import { createMemo, For } from "solid-js";
import type { TicketLine } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { withHyphens } from "#ui/text-fit.ts";
import { readBuild } from "./read-build.ts";

export function BuildLine(props: { line: TicketLine; build: string }) {
  const item = createMemo(() => readBuild(agentStore.catalog, props.build, props.line));
  return (
    <span class="build-line">
      <b>
        <bdi>{withHyphens(item().main)}</bdi>
      </b>
      <span class="build-chips">
        <For each={item().chips}>
          {({ kind, text }) => <bdi class={`build-chip ${kind}`}>{withHyphens(text)}</bdi>}
        </For>
      </span>
    </span>
  );
}
