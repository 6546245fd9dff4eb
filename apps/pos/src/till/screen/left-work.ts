// What is open on the till when its operator is signed out: a half-entered delivery, say. It waits under the
// sign-in gate for that person. Anybody else gets a clear till, as the sheet was opened with another's rights.
import { type Accessor, createEffect, createSignal, on, onCleanup } from "solid-js";
import { translate } from "#core";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { toast } from "#ui/toasts.tsx";
import { currentOperator, type Operator, signInPending } from "../../staff/index.ts";
import type { SheetKind, Sheets, TillSheet } from "../sheets/till-sheet.ts";

/** Signing out is part of what these do, and they have a PIN pad of their own. */
const sheetsWithSignIn: readonly SheetKind[] = ["clock", "closeday"];

interface LeftWork {
  /** Whom it waits for. */
  owner: Accessor<Operator | undefined>;
  /** Closes it, and says so. */
  discard(): void;
}

/** The open sheet, if it is one that takes somebody who is signed in. */
export function sheetOfOperator({ sheet }: Sheets): TillSheet | undefined {
  const open = sheet();
  return open && !sheetsWithSignIn.includes(open.k) ? open : undefined;
}

export function createLeftWork(sheets: Sheets): LeftWork {
  const [leftBy, setLeftBy] = createSignal<Operator>();
  const isOpen = () => workIsOpen() || sheetOfOperator(sheets) !== undefined;
  const owner = () => (leftBy() && isOpen() ? leftBy() : undefined);

  function discard(): void {
    const name = owner()?.name;
    setLeftBy(undefined);
    if (name === undefined) return;
    closeAllSheets();
    toast(translate("What {name} left open was closed without saving", { name }), "err");
  }

  createEffect(
    on(currentOperator, (operator, before) => {
      if (!operator) setLeftBy(before && isOpen() ? before : undefined);
      else if (operator.id === leftBy()?.id) setLeftBy(undefined);
      // Within an effect, a sheet that comes back as another closes is not there yet to be closed too.
      else queueMicrotask(discard);
    }),
  );
  // Whoever asked for a sheet may be signed out before it opens.
  const opened = () => sheetOfOperator(sheets);
  createEffect(on(opened, (sheet) => sheet && signInPending() && sheets.close(sheet)));
  // Practice, which anybody may start from the gate, draws the till afresh.
  onCleanup(discard);

  return { owner, discard };
}
