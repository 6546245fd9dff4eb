// Shows the one open sheet. Each opening mounts its sheet afresh, also when it is of the same kind.
import { Show } from "solid-js";
import type { TillControls } from "../screen/till-controls.ts";
import { type SheetContext, sheetViews } from "./sheet-views.tsx";
import type { SheetKind, TillSheet } from "./till-sheet.ts";

function viewOf<K extends SheetKind>(sheet: TillSheet<K>, context: SheetContext) {
  return sheetViews[sheet.k](sheet, context);
}

export function SheetRouter(props: { till: TillControls }) {
  const { till } = props;
  return (
    <Show when={till.sheet()} keyed>
      {(sheet) => viewOf(sheet, { till, onClose: () => till.close(sheet) })}
    </Show>
  );
}
