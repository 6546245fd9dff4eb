// Edits a copy of this screen's settings. What was saved comes back with the agent's next status.
import { createSignal, For, type ParentProps } from "solid-js";
import { type ScreenSettings, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox, Field } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { type TabOption, Tabs } from "#ui/tabs.tsx";
import { mayChangeSettings } from "./own-settings.ts";
import { orderKitchenStations, stationName } from "./stations.ts";

/**
 * A function, not a constant, so that the labels are translated when the sheet is drawn and not
 * once as the module loads.
 */
const bumpOptions = (): TabOption<ScreenSettings["bump"]>[] => [
  { value: "advance", label: translate("Send to next station") },
  { value: "complete", label: translate("Mark finished") },
];

/**
 * The value also ends the class name on the display's root element: "M" makes it `kds-size-M`.
 */
const sizeOptions = (): TabOption<ScreenSettings["size"]>[] => [
  { value: "S", label: translate("Small") },
  { value: "M", label: translate("Medium") },
  { value: "L", label: translate("Large") },
];

/**
 * Every field edits the draft, and nothing leaves the sheet before `save`. Cancelling just closes
 * it, and the draft is gone with it.
 */
export function KitchenScreenSheet(props: { current: ScreenSettings; onClose: () => void }) {
  // Takes the settings once, on opening. A status that arrives while somebody is editing therefore
  // does not overwrite the draft.
  const [draft, setDraft] = createSignal(props.current);
  // Makes a new object each time: the signal sees a change, and the settings passed in stay
  // untouched until the agent reports new ones. `change({ size: "L" })` keeps all the other
  // fields.
  const change = (changes: Partial<ScreenSettings>) => setDraft({ ...draft(), ...changes });

  async function save(): Promise<void> {
    // Only the fields listed here are sent, so a new setting has to be added in both lists. A
    // missing name goes out as "", which lets the title fall back to the station or to "Kitchen".
    const { name = "", stations, bump, show_upcoming, sound, size } = draft();
    const options = { okText: translate("Screen settings saved"), allowed: mayChangeSettings };
    // If the command does not succeed, the sheet stays open with the draft in it, so the changes
    // can be tried again.
    if (await run("setScreen", { name, stations, bump, show_upcoming, sound, size }, options))
      props.onClose();
  }

  return (
    <Sheet
      title={translate("This kitchen screen")}
      class="kds-settings"
      onClose={props.onClose}
      footer={
        <>
          <Button size="large" onPress={props.onClose}>
            {translate("Cancel")}
          </Button>
          <Button nextStep size="large" onPress={save}>
            {translate("Save")}
          </Button>
        </>
      }
    >
      <div class="stack">
        <Field
          label={translate("Screen name")}
          placeholder={translate("e.g. Make line, Pass")}
          value={draft().name ?? ""}
          onText={(name) => change({ name })}
        />
        <StationChoice chosen={draft().stations} onChange={(stations) => change({ stations })} />
        <Setting label={translate("When a ticket is tapped")}>
          <Tabs
            label={translate("When a ticket is tapped")}
            options={bumpOptions()}
            value={draft().bump}
            onChange={(bump) => change({ bump })}
          />
        </Setting>
        <Setting label={translate("Ticket size")}>
          <Tabs
            label={translate("Ticket size")}
            options={sizeOptions()}
            value={draft().size}
            onChange={(size) => change({ size })}
          />
        </Setting>
        <CheckBox checked={draft().show_upcoming} onChange={(show_upcoming) => change({ show_upcoming })}>
          {translate("Show upcoming tickets")}
          <br />
          <small class="muted">{translate("Greyed, while they are still at an earlier station")}</small>
        </CheckBox>
        <CheckBox checked={draft().sound} onChange={(sound) => change({ sound })}>
          {translate("Sound when a ticket arrives")}
        </CheckBox>
      </div>
    </Sheet>
  );
}

function Setting(props: ParentProps<{ label: string }>) {
  return (
    <div class="stack stack-tight">
      <h3>{props.label}</h3>
      {props.children}
    </div>
  );
}

/**
 * Keeps no choice of its own: each press hands the whole new list to the draft and comes back as
 * `chosen`. An empty list means every station, not none.
 */
function StationChoice(props: { chosen: string[]; onChange: (chosen: string[]) => void }) {
  // Read once, when the sheet is set up, so the buttons do not shift while somebody is choosing. A
  // station taken off again also keeps its button, since the list below was made from what was
  // chosen at the start.
  const { catalog, state } = agentStore;
  // One that has left the menu is listed too, or nobody could take it off this screen.
  const all = new Set([...orderKitchenStations({ stations: [] }, catalog, state), ...props.chosen]);
  const isChosen = (code: string) => props.chosen.includes(code);
  // Taking off the last one leaves [], which switches to every station: pressing "make" when
  // ["make"] is chosen shows them all. One that is added goes to the end, so ["make"] becomes
  // ["make", "oven"].
  const toggle = (code: string) =>
    props.onChange(isChosen(code) ? props.chosen.filter((each) => each !== code) : [...props.chosen, code]);
  return (
    <Setting label={translate("Shows")}>
      <div class="cluster">
        <Button chosen={props.chosen.length === 0} onPress={() => props.onChange([])}>
          {translate("Every station")}
        </Button>
        <For each={[...all]}>
          {(code) => (
            <Button chosen={isChosen(code)} onPress={() => toggle(code)}>
              {stationName(agentStore.catalog, code)}
            </Button>
          )}
        </For>
      </div>
      <small class="muted">{choiceHint(props.chosen.length)}</small>
    </Setting>
  );
}

/**
 * Goes by how many were picked, not by how many there are: picking every station by hand gives the
 * last text, not the one for the expo.
 */
function choiceHint(chosen: number): string {
  if (chosen === 0) return translate("Expo: one column per station.");
  return chosen === 1
    ? translate("Only tickets at this station.")
    : translate("One column per station shown.");
}
