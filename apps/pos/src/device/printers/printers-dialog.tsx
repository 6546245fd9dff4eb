// Where a manager sets up the printers that this till drives. Nothing changes at the agent before Save.
import { createEffect, createSignal, For, Index, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { ConfirmSheet } from "#ui/confirm-sheet.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { WarningNote } from "#ui/warning-note.tsx";
import { ActionButton } from "../set-up/action-button.tsx";
import type { SetUpDialogProps } from "../set-up/set-up-session.ts";
import { AddPrinter } from "./add-printer.tsx";
import { PrinterCard } from "./printer-card.tsx";
import { createPrinterEditor, type PrinterEditor } from "./printer-editor.ts";
import { hasWrongPort, printerWarnings } from "./printer-list.ts";
import styles from "./printers.module.css";

/**
 * Shows nothing until the editor has loaded the setup. From then on the cards, the add form and
 * Save share one editor. Save is off while nothing has changed or while some port is wrong.
 */
export function PrintersDialog(props: SetUpDialogProps) {
  const editor = createPrinterEditor(props);
  // True while the question about leaving is open. The sheet stays beneath it, so a save already
  // running can still finish and clear the changed mark.
  const [leaving, setLeaving] = createSignal(false);
  // The sheet's own closing and the Close button both come here, so neither drops unsaved edits
  // without asking.
  const close = () => (editor.changed() ? setLeaving(true) : props.onClose());
  // A save that was under way has answered the question.
  createEffect(() => leaving() && !editor.changed() && props.onClose());

  // The outer Show is not keyed: when a save puts a new setup in place, the sheet stays as it is
  // instead of being built again.
  return (
    <Show when={editor.setup()}>
      <Sheet
        title={translate("Printers")}
        wide
        holdsWork={editor.changed()}
        onClose={close}
        footer={
          <>
            <span class={`note-warn ${styles.unsaved}`}>
              {editor.changed() && translate("Not saved yet")}
            </span>
            <Button tone="plain" size="large" onPress={close}>
              {translate("Close")}
            </Button>
            <ActionButton
              session={editor.session}
              name="save"
              nextStep
              size="large"
              label={translate("Save")}
              runningLabel={translate("Saving…")}
              disabled={!editor.changed() || editor.printers().some(hasWrongPort)}
              action={editor.save}
            />
          </>
        }
      >
        <div class="stack stack-loose">
          <PrinterList editor={editor} />
          <AddPrinter editor={editor} />
        </div>
      </Sheet>
      <Show when={leaving()}>
        <ConfirmSheet
          title={translate("Leave without saving?")}
          confirm={translate("Leave without saving")}
          cancel={translate("Keep editing")}
          onConfirm={props.onClose}
          onCancel={() => setLeaving(false)}
        >
          <p>{translate("The changes to the printers are not saved. The till keeps printing as before.")}</p>
        </ConfirmSheet>
      </Show>
    </Show>
  );
}

/** The button that failed may be several cards above the error, or in the foot. */
function bringIntoView(element: HTMLElement): void {
  // A ref runs before the element is in the document, where scrolling to it would do nothing, so
  // the scroll waits for a microtask. The error's Show is keyed, so a different text builds a new
  // element and scrolls again. With nearest, the page stays still if the error is already in view.
  queueMicrotask(() => element.scrollIntoView({ block: "nearest" }));
}

/**
 * Index keeps each card by its place in the list. An edit replaces the printer object, and For
 * would then build a new card and lose the field being typed in.
 */
function PrinterList(props: { editor: PrinterEditor }) {
  const { editor } = props;
  return (
    <div class="stack">
      <Show when={editor.printers().length === 0}>
        <p class="muted">
          {translate(
            "No printers yet. Find the printers plugged into this till, or add a network printer by its address.",
          )}
        </p>
      </Show>
      <Index each={editor.printers()}>
        {(printer, place) => <PrinterCard editor={editor} printer={printer()} place={place} />}
      </Index>
      <Show when={editor.session.error()} keyed>
        {(error) => (
          <div ref={bringIntoView}>
            <ErrorLine text={error} />
          </div>
        )}
      </Show>
      <For each={printerWarnings(editor.printers(), editor.stations())}>
        {(warning) => <WarningNote>{warning}</WarningNote>}
      </For>
    </div>
  );
}
