// Asks for the drawer's float before the first sale of a shift. It goes away by itself once the state holds the shift,
// and comes back after a cash-up. As it covers the top bar, it then offers what comes next at the end of a shift: the
// time clock and "Close day". A till that takes no cash is left alone, until somebody takes or gives back cash there.
import { createComputed, createMemo, createSignal, on, onCleanup, Show } from "solid-js";
import { inventorySettings, translate } from "#core";
import { agentStore, currentBusinessDay, practising, requireCatalog } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { floatAsked, homeShift, needsFloat, refuseCash } from "#frame/commands/ask-float.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { HomeTillName } from "#frame/display/home-till-name.tsx";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { Button } from "#ui/button.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import "./opening-float.css";

const noCashKey = "korvu.noCash";

const [takesNoCash, setTakesNoCash] = createSignal(keptStorage.read(noCashKey) === "1");
/** What a trainee answers lasts as long as that practice. */
const [noCashInPractice, setNoCashInPractice] = createSignal(false);

function stopTakingCash(): void {
  refuseCash();
  if (practising()) setNoCashInPractice(true);
  else {
    keptStorage.write(noCashKey, "1");
    setTakesNoCash(true);
  }
}

function awaitsFirstSale(): boolean {
  return Boolean(currentBusinessDay()) && !takesNoCash() && !noCashInPractice() && needsFloat();
}

async function startShift(float: number): Promise<void> {
  if (Number.isNaN(float)) toast(translate("Enter the float in rand, like 500"), "err");
  else if (await runUntilShown("openShift", { float }, homeShift)) {
    toast(translate("Shift opened with a float of {R}", { R: formatMoneyPlain(float) }));
  }
}

function cashedUpBefore(): boolean {
  return agentStore.state?.cash?.closed.some(({ drawer }) => drawer === homeTill()) ?? false;
}

export function OpeningFloat(props: { paused: boolean; sheets: Sheets }) {
  createComputed(on(practising, () => setNoCashInPractice(false)));
  onCleanup(refuseCash);
  // The prompt goes away while somebody signs in, and they have counted the drawer only once.
  const [typed, setTyped] = createSignal<number>();
  const shift = createMemo(() => `${practising()} ${homeTill()} ${homeShift()?.shift_id}`);
  createComputed(on(shift, () => setTyped(undefined)));
  return (
    <Show when={floatAsked() || (!props.paused && awaitsFirstSale())}>
      <FloatPrompt typed={typed()} onTyped={setTyped} sheets={props.sheets} />
    </Show>
  );
}

function FloatPrompt(props: { typed?: number; onTyped: (float: number) => void; sheets: Sheets }) {
  // Follows the catalogue until something is typed: on a first start, the store's own is still on its way.
  const float = () => props.typed ?? inventorySettings(requireCatalog()).cash.default_float;
  return (
    <Sheet
      class="float-sheet"
      title={translate("Opening float for this till")}
      besideTitle={<HomeTillName />}
      footer={
        <>
          <Button tone="ghost" onPress={stopTakingCash}>
            {translate("This till takes no cash")}
          </Button>
          <Button tone="primary" size="large" onPress={() => startShift(float())}>
            {translate("Start shift")}
          </Button>
        </>
      }
    >
      <div class="stack">
        <p>
          {translate(
            "Count the cash in this till's drawer before the first sale. The cash-up at the end of the shift counts against it.",
          )}
        </p>
        <MoneyField
          label={translate("Float (R)")}
          value={float()}
          onValue={(typed = 0) => props.onTyped(typed)}
        />
        {/* In the middle of a payment they would take its place. */}
        <Show when={cashedUpBefore() && !floatAsked()}>
          <div class="columns">
            <Button onPress={() => props.sheets.open({ k: "clock" })}>{translate("Time clock")}</Button>
            <Button onPress={() => props.sheets.open({ k: "closeday" })}>{translate("Close day")}</Button>
          </div>
        </Show>
      </div>
    </Sheet>
  );
}
