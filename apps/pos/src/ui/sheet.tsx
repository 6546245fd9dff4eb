// The dialog of every screen: a title with Close, a body that scrolls, and the next step at the foot.
// Which of several open sheets an Escape closes is decided in layers.ts.
import { children, createSignal, createUniqueId, type JSX, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "./button.tsx";
import { Modal, type ModalProps } from "./modal.tsx";

/** What has become of the screen beneath, for whoever still works in a sheet. */
export const [sheetsNote, setSheetsNote] = createSignal<string>();

export interface SheetProps
  extends Pick<ModalProps, "layer" | "role" | "holdsWork" | "class" | "scrimClass"> {
  title: string;
  /** Without it there is no Close and no Escape: the buttons of the sheet are the only way out. */
  onClose?: () => void;
  /** Stands between the title and Close. */
  besideTitle?: JSX.Element;
  /** Its buttons stand in a row, and the last one takes the room that is left. */
  footer?: JSX.Element;
  wide?: boolean;
  bodyClass?: string;
  children?: JSX.Element;
}

export function Sheet(props: SheetProps) {
  const titleId = createUniqueId();
  const footer = children(() => props.footer);

  return (
    <Modal
      labelledBy={titleId}
      class={`${props.wide ? "sheet-wide" : ""} ${props.class ?? ""}`}
      scrimClass={props.scrimClass}
      layer={props.layer}
      role={props.role}
      holdsWork={props.holdsWork}
      onEscape={props.onClose}
    >
      <header>
        <h2 id={titleId}>
          <bdi>{props.title}</bdi>
        </h2>
        {props.besideTitle}
        <Show when={props.onClose}>
          <Button tone="ghost" size="small" onPress={() => props.onClose?.()}>
            {translate("Close")}
          </Button>
        </Show>
      </header>
      <Show when={sheetsNote()}>
        <p class="sheet-note note-warn" role="status">
          {sheetsNote()}
        </p>
      </Show>
      <div class={`sheet-body ${props.bodyClass ?? ""}`}>{props.children}</div>
      <Show when={footer.toArray().some(Boolean)}>
        <footer>{footer()}</footer>
      </Show>
    </Modal>
  );
}
