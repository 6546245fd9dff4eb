// Flat status information. The dots differ in shape as well as colour.
import { type JSX, Show } from "solid-js";

export type DotTone = "ok" | "warn" | "bad";

export function Dot(props: { tone: DotTone }) {
  return <i class={`dot ${props.tone}`} />;
}

export function Chip(props: { tone?: DotTone; title?: string; children: JSX.Element }) {
  return (
    <span class="chip" data-tone={props.tone} title={props.title}>
      <Show when={props.tone}>{(tone) => <Dot tone={tone()} />}</Show>
      <span>{props.children}</span>
    </span>
  );
}
