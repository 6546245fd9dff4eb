// One line of a form that takes stock somewhere: its name, its fields, and a way to drop it.
import { children, type JSX, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import styles from "./line-card.module.css";

export interface LineCardProps {
  name: string;
  note?: string;
  /** Ticked: it has a quantity. */
  filled: boolean;
  onRemove: () => void;
  /** One or two fields. The last keeps its column in every line. */
  children: JSX.Element;
  below?: JSX.Element;
  ref?: (card: HTMLLIElement) => void;
}

export function LineCard(props: LineCardProps) {
  const below = children(() => props.below);
  return (
    <li ref={props.ref} class={`${styles.card} ${below() ? styles.stacked : ""}`}>
      <p>
        <b class={props.filled ? styles.filled : undefined}>{props.name}</b>
        <Show when={props.note}>
          <small>{props.note}</small>
        </Show>
      </p>
      <div class={styles.fields}>{props.children}</div>
      <Button tone="plain" size="small" onPress={props.onRemove}>
        {translate("Remove")}
      </Button>
      {below()}
    </li>
  );
}
