// Figures that are only to be read: flat tiles with one number each, and short columns of words and amounts.
import { children, type JSX, type ParentProps, Show } from "solid-js";
import "./styles/figures.css";

export function Stats(props: ParentProps) {
  return <div class="stats">{props.children}</div>;
}

export interface StatProps {
  label: string;
  value: string;
  note?: JSX.Element;
  /** "main": the largest in a row of `Stats`. "said": alone in a side pane, above the next step. */
  size?: "main" | "said";
}

export function Stat(props: StatProps) {
  const note = children(() => props.note);
  return (
    <dl class={`stat ${props.size ? `stat-${props.size}` : ""}`}>
      <dt>{props.label}</dt>
      <dd style={{ "--characters": props.value.length }}>
        <bdi>{props.value}</bdi>
      </dd>
      <Show when={note()}>
        <dd>
          <bdi>{note()}</bdi>
        </dd>
      </Show>
    </dl>
  );
}

export function Facts(props: ParentProps<{ heading?: string; note?: string; class?: string }>) {
  return (
    <section class={`facts ${props.class ?? ""}`}>
      <Show when={props.heading}>
        <h4>{props.heading}</h4>
      </Show>
      <ul>{props.children}</ul>
      <Show when={props.note}>
        <p class="aside">{props.note}</p>
      </Show>
    </section>
  );
}

export function Fact(props: { label: string; value: JSX.Element; qty?: number }) {
  return (
    <li>
      <span>
        <Show when={props.qty !== undefined}>
          <span class="qty" classList={{ many: (props.qty ?? 0) > 1 }}>
            <bdi>{props.qty}×</bdi>
          </span>{" "}
        </Show>
        <bdi>{props.label}</bdi>
      </span>{" "}
      <bdi>{props.value}</bdi>
    </li>
  );
}
