// The catering that is coming up, and the way to a new quote.
import { createSignal, For, Show } from "solid-js";
import { formatMoment, translate, type UpcomingCatering } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Answered, createAnswer } from "#ui/answer.tsx";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import { Sheet } from "#ui/sheet.tsx";
import { CateringQuote } from "./catering-quote.tsx";
import "./catering.css";

export interface CateringSheetProps {
  onClose: () => void;
}

/**
 * One of two views stands at a time. ComingUp is taken down while a quote is written and built
 * anew when it is done, so its list is fetched again and can include the new quote.
 */
export function CateringSheet(props: CateringSheetProps) {
  const [quoting, setQuoting] = createSignal(false);
  return (
    <Show when={quoting()} fallback={<ComingUp onQuote={() => setQuoting(true)} onClose={props.onClose} />}>
      <CateringQuote onDone={() => setQuoting(false)} onClose={props.onClose} />
    </Show>
  );
}

function fetchUpcoming(): Promise<UpcomingCatering[]> {
  // A failure that says something is passed on as it is. One that is no Error, or has an empty
  // message, is replaced, so that there is always a text to show.
  return agentCommand("upcomingCatering", {}).catch((failure) => {
    throw failure instanceof Error && failure.message
      ? failure
      : new Error(translate("Not available right now"));
  });
}

/**
 * The order is moment, service, total, state. A booking that is already at the store says so in
 * place of its status.
 */
function factsOf({ event_at, service, total, at_store, status }: UpcomingCatering): string {
  return [
    `${formatMoment(event_at, "weekdayDate")} ${hhmm(event_at)}`,
    service === "delivery" ? translate("delivery") : translate("collection"),
    formatMoneyPlain(total),
    at_store ? translate("on the till") : status,
  ].join(" · ");
}

/**
 * The footer stands outside Answered, so a new quote can be started while the list is loading,
 * empty or failed. The bdi elements keep a right-to-left name from reordering the number and facts
 * around it.
 */
function ComingUp(props: CateringSheetProps & { onQuote: () => void }) {
  const upcoming = createAnswer(fetchUpcoming);
  return (
    <Sheet
      wide
      title={translate("Catering")}
      bodyClass="stack"
      onClose={props.onClose}
      footer={
        <Button nextStep size="large" onPress={props.onQuote}>
          {translate("New quote")}
        </Button>
      }
    >
      <h3>{translate("Coming up")}</h3>
      <Answered answer={upcoming} loading={translate("Loading…")} empty={translate("No catering coming up.")}>
        {(entries) => (
          <ul class="catering-list">
            <For each={entries()}>
              {(entry) => (
                <li>
                  <b>{entry.number}</b> · <bdi>{entry.customer}</bdi>
                  <span class="muted">
                    {" · "}
                    <bdi>{factsOf(entry)}</bdi>
                  </span>
                </li>
              )}
            </For>
          </ul>
        )}
      </Answered>
    </Sheet>
  );
}
