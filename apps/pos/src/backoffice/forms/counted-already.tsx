// A count explained by "Delivery not recorded" has put the stock right without that delivery. Whoever records it after
// all is told, as the books then hold it twice.
import { For } from "solid-js";
import {
  type CountSummary,
  type ForgottenRecord,
  formatMoment,
  localDay,
  previousDay,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { WarningNote } from "#ui/warning-note.tsx";
import { itemName } from "./stock-items.ts";

export interface CountedAlreadyProps {
  /** What the form records. */
  record: ForgottenRecord;
  /** The items that it has a quantity of. */
  codes: readonly string[];
}

export function CountedAlready(props: CountedAlreadyProps) {
  const settled = ({ forgotten }: CountSummary) =>
    (forgotten?.[props.record] ?? []).filter((code) => props.codes.includes(code));
  const counts = () =>
    (agentStore.state?.stock?.counts ?? []).filter(
      (count) => localDay(count.at) >= previousDay(localDay(agentNow())) && settled(count).length > 0,
    );
  return (
    <For each={counts()}>
      {(count) => (
        <WarningNote>
          {translate(
            "The count of {time} has already put this right: {names}. Leave out what it included, or count again afterwards: it would be booked twice.",
            { time: formatMoment(count.at, "weekdayTime"), names: settled(count).map(itemName).join(", ") },
          )}
        </WarningNote>
      )}
    </For>
  );
}
