// Things to be done: a tile that opens one, and a list of sentences that each come with their buttons.
import { type JSX, type ParentProps, Show, splitProps } from "solid-js";
import { Button, type ButtonProps } from "./button.tsx";
import { Icon } from "./icon.tsx";
import "./styles/task.css";

export function Tasks(props: ParentProps) {
  return <div class="tasks">{props.children}</div>;
}

export interface TaskProps extends Omit<ButtonProps, "children" | "classList"> {
  name: string;
  /** One line about it. When it is due, this says so in words. */
  note?: string;
  due?: boolean;
  /** The path of an `Icon`. */
  icon?: string;
}

export function Task(props: TaskProps) {
  const [own, button] = splitProps(props, ["name", "note", "due", "icon"]);
  return (
    <Button {...button} classList={{ task: true, "task-due": own.due }}>
      <Show when={own.icon}>{(path) => <Icon path={path()} />}</Show>
      <b>{own.name}</b>{" "}
      <Show when={own.note}>
        <small>
          <bdi>{own.note}</bdi>
        </small>
      </Show>
    </Button>
  );
}

export function Prompts(props: ParentProps) {
  return (
    <div role="status">
      <ul class="prompts" data-still>
        {props.children}
      </ul>
    </div>
  );
}

/** Its children are its buttons. */
export function Prompt(props: ParentProps<{ title?: string; text: JSX.Element; isGone?: boolean }>) {
  return (
    <li classList={{ gone: props.isGone }}>
      <p>
        <Show when={props.title}>
          <b>{props.title}</b>
        </Show>
        <bdi>{props.text}</bdi>
      </p>
      {props.children}
    </li>
  );
}
