// A dialog over the whole screen that holds the focus, without a way out of its own; `Sheet` adds one.
// It is drawn at the end of the body, so that no scrolling strip clips it and the latest lies on top.
import { type JSX, onMount } from "solid-js";
import { Portal } from "solid-js/web";
import { trapFocus } from "./focus-trap.ts";
import { screenTheme } from "./screen-theme.ts";

export interface ModalProps {
  /** The id of its heading. */
  labelledBy: string;
  class?: string;
  children: JSX.Element;
}

export function Modal(props: ModalProps) {
  const opener = document.activeElement;
  return (
    <Portal>
      <div class="scrim" data-theme={screenTheme()}>
        <section
          ref={(dialog) => onMount(() => trapFocus(dialog, opener))}
          class={`sheet ${props.class ?? ""}`}
          role="dialog"
          aria-modal="true"
          aria-labelledby={props.labelledBy}
          tabIndex={-1}
        >
          {props.children}
        </section>
      </div>
    </Portal>
  );
}
