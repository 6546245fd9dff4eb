// Shows the one open sheet. Each opening mounts its sheet afresh, also when it is of the same kind.
import { children, createMemo, Show } from "solid-js";
import { translate } from "#core";
import { Sheet } from "#ui/sheet.tsx";
import type { TillControls } from "../screen/till-controls.ts";
import { type SheetContext, sheetViews } from "./sheet-views.tsx";
import type { SheetKind, TillSheet } from "./till-sheet.ts";

function viewOf<K extends SheetKind>(sheet: TillSheet<K>, context: SheetContext) {
  return sheetViews[sheet.k](sheet, context);
}

/**
 * A sheet whose code is still on its way draws nothing, yet scans are off already and the next sheet would
 * replace it. So the till is covered from the press on, as it will be when the sheet is there.
 */
function OpenSheet(props: { sheet: TillSheet; context: SheetContext }) {
  const { sheet, context } = props;
  const drawn = viewOf(sheet, context);
  const view = children(() => drawn);
  const arrived = createMemo((before) => before || view.toArray().some(Boolean), false);
  return (
    <>
      {view()}
      <Show when={!arrived()}>
        <Sheet title={translate("Loading…")} onClose={context.onClose}>
          <div aria-busy="true" />
        </Sheet>
      </Show>
    </>
  );
}

export function SheetRouter(props: { till: TillControls }) {
  const { till } = props;
  return (
    <Show when={till.sheet()} keyed>
      {(sheet) => <OpenSheet sheet={sheet} context={{ till, onClose: () => till.close(sheet) }} />}
    </Show>
  );
}
