// One item of a ticket: what to make in large type, and its changes as chips.
import { createMemo, For } from "solid-js";
import { readBuild } from "./read-build.ts";

export function BuildLine(props: { qty: number; build: string }) {
  const item = createMemo(() => readBuild(props.build, props.qty));
  return (
    <span class="build-line">
      <b>
        <bdi>{item().main}</bdi>
      </b>
      <span class="build-chips">
        <For each={item().chips}>{({ kind, text }) => <bdi class={`build-chip ${kind}`}>{text}</bdi>}</For>
      </span>
    </span>
  );
}
