// What is open on the till when its operator is signed out: a half-entered delivery, say. It waits under the
// sign-in gate for that person. Anybody else gets a clear till, as the sheet was opened with another's rights.
import { type Accessor, createEffect, createSignal, on } from "solid-js";
import { translate } from "#core";
import { closeAllSheets, workIsOpen } from "#ui/layers.ts";
import { toast } from "#ui/toasts.tsx";
import { currentOperator, type Operator } from "../../staff/index.ts";
import type { SheetKind, Sheets } from "../sheets/till-sheet.ts";

/** Signing out is part of what these do, and they have a PIN pad of their own. */
const sheetsWithSignIn: readonly SheetKind[] = ["clock", "closeday"];

interface LeftWork {
  /** Whom it waits for. */
  owner: Accessor<Operator | undefined>;
  /** Closes it, and says so. */
  discard(): void;
}

export function createLeftWork(sheets: Sheets): LeftWork {
  const [leftBy, setLeftBy] = createSignal<Operator>();
  const owner = () => (leftBy() && isOpen() ? leftBy() : undefined);

  function isOpen(): boolean {
    const sheet = sheets.sheet();
    return workIsOpen() || (sheet !== null && !sheetsWithSignIn.includes(sheet.k));
  }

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

  return { owner, discard };
}
