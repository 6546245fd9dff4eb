// Asks for the drawer's float before the first sale of a shift. It goes away by itself once the state
// holds the shift, and comes back after a cash-up.
import { createSignal, Show } from "solid-js";
import { inventorySettings, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { Button } from "#ui/button.tsx";
import { Field } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { run } from "../entry/commands.ts";
import { centsToRand, randToCents } from "../entry/typed-amount.ts";

const noCashKey = "korvu.noCash";

const [takesNoCash, setTakesNoCash] = createSignal(keptStorage.read(noCashKey) === "1");

function stopTakingCash(): void {
  keptStorage.write(noCashKey, "1");
  setTakesNoCash(true);
}

function floatNeeded(): boolean {
  const { state, role, device } = agentStore;
  if (!state?.business_day || role !== "till" || takesNoCash()) return false;
  return !state.cash?.open.some(({ drawer }) => drawer === device);
}

async function startShift(typed: string): Promise<void> {
  const float = randToCents(typed);
  if (Number.isNaN(float) || float < 0) toast(translate("Enter the float in rand, like 500"), "err");
  else if (await run("openShift", { float })) {
    toast(translate("Shift opened with a float of {R}", { R: formatMoneyPlain(float) }));
  }
}

export function OpeningFloat(props: { paused: boolean }) {
  return (
    <Show when={!props.paused && floatNeeded()}>
      <FloatPrompt />
    </Show>
  );
}

function FloatPrompt() {
  const [typed, setTyped] = createSignal<string>();
  // Follows the catalogue until something is typed: on a first start, the store's own is still on its way.
  const text = () => typed() ?? centsToRand(inventorySettings(requireCatalog()).cash.default_float);
  return (
    <Sheet
      title={translate("Opening float for this till")}
      footer={
        <>
          <Button tone="ghost" onPress={stopTakingCash}>
            {translate("This till takes no cash")}
          </Button>
          <Button tone="primary" class="btn-xl" onPress={() => startShift(text())}>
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
        <Field label={translate("Float (R)")} inputMode="decimal" value={text()} onText={setTyped} />
      </div>
    </Sheet>
  );
}
