// The figures of the day that this page last closed, until the page is loaded again. Anybody passes by them, so
// they keep a blind count blind.
import { Show } from "solid-js";
import { type DayFlash, translate } from "#core";
import { practising } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { ScrollArea } from "#ui/scroll-area.tsx";
import styles from "./close-day.module.css";
import { blindCountAhead, lastClosedFlash } from "./close-day.ts";
import { DayFlashView } from "./day-flash-view.tsx";

function heading({ business_day, z }: DayFlash): string {
  return z
    ? translate("Day {business_day} closed, Z {z}", { business_day, z })
    : translate("Day {business_day} closed", { business_day });
}

async function printAgain(flash: DayFlash): Promise<void> {
  // The slip shows the cash that the card hides.
  if (blindCountAhead() && !(await askManager(heading(flash), { managersOnly: true }))) return;
  await run(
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
            <DayFlashView f={flash} hideCash={blindCountAhead()} />
          </ScrollArea>
          <footer>
            <Button onPress={() => printAgain(flash)}>{translate("Print again")}</Button>
          </footer>
        </section>
      )}
    </Show>
  );
}
