// What stands in the way of a step, the worst first, each with its way out. It lies in a side pane.
import { type ParentProps, Show } from "solid-js";
import "./styles/checklist.css";

export function Checklist(props: ParentProps) {
  return <ul class="checklist">{props.children}</ul>;
}

export interface CheckItemProps extends ParentProps {
  /** How serious it is, in a word or two. */
  level: string;
  blocks?: boolean;
  text: string;
  detail?: string;
}

export function CheckItem(props: CheckItemProps) {
  return (
    <li classList={{ block: props.blocks }}>
      <p>
        <b class="level">{props.level}</b> <bdi>{props.text}</bdi>
      </p>
      <Show when={props.detail}>
        <p class="detail">
          <bdi>{props.detail}</bdi>
        </p>
      </Show>
      {props.children}
    </li>
  );
}
