// A dialog on a dimmed screen, without a way out of its own; `Sheet` adds one.
// It is drawn at the end of the body, so that no scrolling strip clips it and the latest lies on top.
import type { JSX } from "solid-js";
import { Portal } from "solid-js/web";
import { type CoverOptions, coverScreen, hostOf, onLayer } from "./layers.ts";
import { screenTheme } from "./screen-theme.ts";
import { restMoved } from "./stray-taps.ts";

export interface ModalProps extends CoverOptions {
  /** The id of its heading. */
  labelledBy?: string;
  /** Its name, where that is not its heading. */
  label?: string;
  /** "alertdialog" for one that comes unasked and wants an answer. */
  role?: "dialog" | "alertdialog";
  class?: string;
  scrimClass?: string;
  children: JSX.Element;
}

export function Modal(props: ModalProps) {
  const cover = coverScreen(props);
  const host = hostOf(cover.layer());
  function attach(dialog: HTMLElement): void {
    cover.ref(dialog);
    if (props.interrupts) restMoved(dialog);
  }
  // The coach looks for its targets outside of `train-ui`.
  const trainingClass = () => (cover.layer() === "training" ? "train-ui" : "");
  return (
    <Portal mount={host}>
      <div
        class={`scrim ${trainingClass()} ${props.scrimClass ?? ""}`}
        style={onLayer(cover.layer())}
        data-theme={screenTheme()}
      >
        {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: both roles are dialogs */}
        <section
          ref={attach}
          class={`sheet ${props.class ?? ""}`}
          role={props.role ?? "dialog"}
          aria-modal="true"
          aria-label={props.label}
          aria-labelledby={props.labelledBy}
          tabIndex={-1}
        >
          {props.children}
        </section>
      </div>
    </Portal>
  );
}
