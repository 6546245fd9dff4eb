// A form that was opened because something was to be done says when nothing asks for that any more: another till, or
// the kitchen, may have recorded it already. Whoever did it as well can still send the form.
import { Show } from "solid-js";
import { translate } from "#core";
import { WarningNote } from "#ui/warning-note.tsx";
import type { BackOfficeRun } from "./office-run.ts";

/** What a form is filled in for. */
export interface OnDemand {
  /** Whether it is still asked for. */
  isDue?: () => boolean;
}

export function DoneMeanwhile(props: OnDemand & { run: BackOfficeRun }) {
  return (
    <Show when={props.isDue?.() === false && !props.run.unanswered()}>
      <WarningNote>
        {translate("Somebody may have recorded this already. Record it only if you did it as well.")}
      </WarningNote>
    </Show>
  );
}
