// One subject of the device menu: a heading, the state that it is in, and what can be done about it.
import { type ParentProps, Show } from "solid-js";

export interface SectionProps extends ParentProps {
  heading: string;
  tag?: string;
  /** The tag is good news. */
  good?: boolean;
}

export function Section(props: SectionProps) {
  return (
    <section class="stack" aria-label={props.heading}>
      <div class="spread">
        <h3>{props.heading}</h3>
        <Show when={props.tag}>
          <span class="badge" classList={{ ok: props.good }}>
            {props.tag}
          </span>
        </Show>
      </div>
      {props.children}
    </section>
  );
}
