// Follows one subject's attempts to their end, for as long as a form is open. An attempt has worked once the
// agent says so or the state shows it, so a lost answer ends like any other, and is reported exactly once.
import { batch, createEffect, untrack } from "solid-js";
import type { ArgsOf } from "#core";
import { until } from "#ui/until.ts";
import type { Attempts, MoneyCommand, SendOptions } from "./attempts.ts";

interface BookingSteps<Entry, Facts> {
  subject: string;
  /** What the state holds under an attempt's id. */
  find: (id: string) => Entry | undefined;
  /** Tells the cashier. Also called for what was booked while no form was open, lest it be entered again. */
  announce: (entry: Entry, facts: Facts) => void;
  /** The form's next step. A slow answer calls it after the form has gone. */
  proceed: (entry: Entry, facts: Facts) => void;
}

export function createBooking<Name extends MoneyCommand, Facts, Entry>(
  attempts: Attempts<Name, Facts>,
  { subject, find, announce, proceed }: BookingSteps<Entry, Facts>,
) {
  const attempt = () => attempts.of(subject);

  function foundWithoutAnswer() {
    const open = attempt();
    const entry = open && open.state !== "sent" && find(open.id);
    return entry && { ...open, entry };
  }

  function conclude(id: string, entry: Entry, facts: Facts): void {
    batch(() => {
      if (!attempts.settle(subject, id)) return;
      announce(entry, facts);
      proceed(entry, facts);
    });
  }

  const earlier = untrack(foundWithoutAnswer);
  if (earlier && attempts.settle(subject, earlier.id)) announce(earlier.entry, earlier.facts);

  createEffect(() => {
    const found = foundWithoutAnswer();
    if (found) untrack(() => conclude(found.id, found.entry, found.facts));
  });

  return {
    busy: () => attempt()?.state === "sent",
    unanswered: () => attempt()?.state === "unanswered",
    conclude,

    /** `expected` serves while the state lags. The state knows better: it may hold an earlier try. */
    async send(args: ArgsOf<Name>, expected: Entry, facts: Facts, options?: SendOptions<Name>) {
      const answer = await attempts.send(args, facts, options);
      if (!answer) return;
      await until(() => find(answer.id));
      conclude(answer.id, find(answer.id) ?? expected, facts);
    },
  };
}
