// The dialog of every screen: a title with Close, a body that scrolls, and the next step at the foot.
// Each sheet listens for Escape by itself, so one Escape closes all that are open.
import { children, createUniqueId, type JSX, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "./button.tsx";
import { listenToWindow } from "./listen.ts";
import { Modal } from "./modal.tsx";

export interface SheetProps {
  title: string;
  /** Without it there is no Close and no Escape: the keys of the sheet are the only way out. */
  onClose?: () => void;
  /** Its keys stand in a row, and the last one takes the room that is left. */
  footer?: JSX.Element;
  wide?: boolean;
  class?: string;
  children?: JSX.Element;
}

export function Sheet(props: SheetProps) {
  const titleId = createUniqueId();
  const footer = children(() => props.footer);
  listenToWindow("keydown", (event) => event.key === "Escape" && props.onClose?.());

  return (
    <Modal labelledBy={titleId} class={`${props.wide ? "sheet-wide" : ""} ${props.class ?? ""}`}>
      <header>
        <h2 id={titleId}>
          <bdi>{props.title}</bdi>
        </h2>
        <Show when={props.onClose}>
          <Button tone="ghost" class="btn-sm" onPress={() => props.onClose?.()}>
            {translate("Close")}
          </Button>
        </Show>
      </header>
      <div class="sheet-body">{props.children}</div>
      <Show when={footer.toArray().some(Boolean)}>
        <footer>{footer()}</footer>
      </Show>
    </Modal>
  );
}
