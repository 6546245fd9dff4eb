// Asks for the drawer's float before the first sale of a shift. It goes away by itself once the state holds the shift,
// and comes back after a cash-up. As it covers the top bar, it then offers what comes next at the end of a shift: the
// time clock and "Close day". A till that takes no cash, a handheld and a phone are left alone, until somebody takes or
// gives back cash there.
import { createComputed, createMemo, createSignal, Match, on, onCleanup, Show, Switch } from "solid-js";
import { dotted, inventorySettings, translate } from "#core";
import { agentStore, currentBusinessDay, practising, requireCatalog } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { floatAsked, homeShift, needsFloat, refuseCash } from "#frame/commands/ask-float.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { HomeTillName } from "#frame/display/home-till-name.tsx";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { Button } from "#ui/button.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { Sheet, type SheetProps } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { phoneTill } from "#ui/viewport.ts";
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

/** The drawer is beside a till. A phone that is another screen of it would interrupt a round to ask for its float. */
function awaitsFirstSale(): boolean {
  const hasDrawer = agentStore.role === "till" && !phoneTill() && !takesNoCash() && !noCashInPractice();
  return hasDrawer && Boolean(currentBusinessDay()) && needsFloat();
}

function openedText(float: number): string {
  return translate("Shift opened with a float of {R}", { R: formatMoneyPlain(float) });
}

async function startShift(float: number): Promise<boolean> {
  if (Number.isNaN(float)) toast(translate("Enter the float in rand, like 500"), "err");
  else if (await runUntilShown("openShift", { float }, homeShift)) {
    toast(openedText(float));
    return true;
  }
  return false;
}

function cashedUpBefore(): boolean {
  return agentStore.state?.cash?.closed.some(({ drawer }) => drawer === homeTill()) ?? false;
}

export function OpeningFloat(props: { paused: boolean; sheets: Sheets }) {
  /** Somebody may have begun to count the drawer, and is told if a colleague opens the shift meanwhile. */
  const [isCounting, setCounting] = createSignal(false);
  createComputed(
    on([practising, takesNoCash], () => {
      setNoCashInPractice(false);
      setCounting(false);
    }),
  );
  onCleanup(refuseCash);
  // The prompt goes away while somebody signs in, and they have counted the drawer only once.
  const [typed, setTyped] = createSignal<number>();
  const shift = createMemo(() => `${practising()} ${homeTill()} ${homeShift()?.shift_id}`);
  createComputed(on(shift, () => setTyped(undefined)));

  const asks = createMemo(() => !props.paused && awaitsFirstSale());
  createComputed(() => asks() && setCounting(true));
  async function start(float: number): Promise<void> {
    setCounting(false);
    // A colleague may have been quicker.
    setCounting(!(await startShift(float)));
  }
  return (
    <Switch>
      <Match when={floatAsked() || asks()}>
        <FloatPrompt typed={typed()} onTyped={setTyped} onStart={start} sheets={props.sheets} />
      </Match>
      <Match when={!props.paused && isCounting() && homeShift()}>
        {(opened) => (
          <FloatSheet onClose={() => setCounting(false)}>
            <p>{dotted(opened().by, openedText(opened().float))}</p>
          </FloatSheet>
        )}
      </Match>
    </Switch>
  );
}

function FloatSheet(props: Pick<SheetProps, "onClose" | "footer" | "children">) {
  return (
    <Sheet
      class="float-sheet"
      title={translate("Opening float for this till")}
      besideTitle={<HomeTillName />}
      {...props}
    />
  );
}

interface FloatPromptProps {
  typed?: number;
  onTyped: (float: number) => void;
  onStart: (float: number) => Promise<void>;
  sheets: Sheets;
}

function FloatPrompt(props: FloatPromptProps) {
  // Follows the catalogue until something is typed: on a first start, the store's own is still on its way.
  const float = () => props.typed ?? inventorySettings(requireCatalog()).cash.default_float;
  return (
    <FloatSheet
      footer={
        <>
          <Button tone="ghost" onPress={stopTakingCash}>
            {translate("This till takes no cash")}
          </Button>
          <Button nextStep size="large" onPress={() => props.onStart(float())}>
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
    </FloatSheet>
  );
}
