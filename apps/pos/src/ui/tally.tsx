// A list that is walked through and counted. What has been counted stands on the end edge.
import { children, type JSX, type ParentProps, Show } from "solid-js";
import "./styles/tally.css";

/** Its heading stays in view while its rows scroll by. */
export function Tally(props: ParentProps<{ heading?: string }>) {
  return (
    <section class="tally">
      <Show when={props.heading}>
        <h3>{props.heading}</h3>
      </Show>
      <ul>{props.children}</ul>
    </section>
  );
}

export interface TallyRowProps {
  name: string;
  badge?: string;
  counted: boolean;
  /** The count, or words for its absence. */
  sum: string;
  /** One or two fields. The last keeps its column in every row. */
  children: JSX.Element;
  /** A well under the row. */
  details?: JSX.Element;
  /** It only keeps its room: for the rows of a long list that are far out of sight. */
  blank?: boolean;
  ref?: (row: HTMLLIElement) => void;
}

export function TallyRow(props: TallyRowProps) {
  return (
    <li ref={props.ref} classList={{ counted: props.counted }}>
      <Show when={!props.blank}>
        <TallyCells {...props} />
      </Show>
    </li>
  );
}

function TallyCells(props: TallyRowProps) {
  const details = children(() => props.details);
  return (
    <>
      <p class="tally-name">
        <b>{props.name}</b>{" "}
        <Show when={props.badge}>
          <span class="badge">{props.badge}</span>
        </Show>
      </p>
      <p class="tally-sum">
        <bdi>{props.sum}</bdi>
      </p>
      <div class="tally-fields">{props.children}</div>
      <Show when={details()}>
        <div class="well">{details()}</div>
      </Show>
    </>
  );
}
