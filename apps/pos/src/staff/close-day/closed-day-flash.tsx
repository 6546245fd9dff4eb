// The figures of the day that this page last closed, until the page is loaded again.
import { Show } from "solid-js";
import { type DayFlash, translate } from "#core";
import { practising } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { ScrollArea } from "#ui/scroll-area.tsx";
import styles from "./close-day.module.css";
import { lastClosedFlash } from "./close-day.ts";
import { DayFlashView } from "./day-flash-view.tsx";

function heading({ business_day, z }: DayFlash): string {
  return z
    ? translate("Day {business_day} closed, Z {z}", { business_day, z })
    : translate("Day {business_day} closed", { business_day });
}

function printAgain(flash: DayFlash) {
  return run(
    "printFlash",
    { business_day: flash.business_day, flash },
    { okText: translate("Flash printed") },
  );
}

export function ClosedDayFlash() {
  return (
    <Show when={!practising() && lastClosedFlash()} keyed>
      {(flash) => (
        <section class={`sheet ${styles.closed}`} aria-label={heading(flash)}>
          <header>
            <h2>{heading(flash)}</h2>
          </header>
          <ScrollArea class="sheet-body">
            <DayFlashView f={flash} />
          </ScrollArea>
          <footer>
            <Button onPress={() => printAgain(flash)}>{translate("Print again")}</Button>
          </footer>
        </section>
      )}
    </Show>
  );
}
