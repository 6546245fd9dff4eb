// The form of "Device settings", and its "Save & restart".

import { failureText } from "#core";
import { korvuShell } from "#native/bridge.ts";
import { optional } from "#native/plugins.ts";
import { modes, type ShellSettings, screens } from "#native/shell-settings.ts";
import { screenAddress } from "../addresses.ts";
import { restartAgent, retireAgent } from "../agent-mode.ts";
import {
  actions,
  button,
  checkbox,
  checkRow,
  element,
  heading,
  labelled,
  messageLine,
  note,
  selectField,
  textField,
} from "../elements.ts";
import { keptHome, type Shell } from "../shell.ts";
import { mayStopBeingTill } from "../unsent-sales.ts";
import { pinningSection } from "./pinning-section.ts";
import { createTillSection, type TillSection } from "./till-section.ts";

/**
 * The keys are the values that the select field gives back, and `settingsIn` looks them up in
 * `modes`.
 */
const modeLabels = {
  till: "This device is a till (keeps the store's data here)",
  agent: "Screen for the store's tills on this network",
  cloud: "Korvu cloud (no store server)",
};
const screenLabels = { "/": "Till", "/kds": "Kitchen screen", "/board": "Menu board" };

type Fields = ReturnType<typeof fieldsOf>;

/**
 * Builds the form from the settings as they are now. Nothing typed reaches the shell or the agent
 * before `save`, so Cancel has nothing to undo.
 */
export function settingsForm(shell: Shell, onCancel: () => void): HTMLElement {
  const fields = fieldsOf(shell.settings);
  const till = createTillSection(shell.plugins.KorvuAgent);
  // The till section is only hidden in other modes, not removed, so what was typed there survives
  // a change of mode and back.
  const followMode = () => till.section.toggleAttribute("hidden", fields.mode.value !== "till");
  fields.mode.addEventListener("change", followMode);
  followMode();

  const body = element("div", "stack shell-body", ...rowsOf(shell, fields, till));
  const saveKey = button("Save & restart", save, "btn-primary");

  // Runs in a fixed order: ask whether the app may be left, read the fields, store them, bring the
  // agent into line, then load the new screen. An error at any step ends in the catch, which shows
  // it in the form and frees the key for another try.
  async function save(): Promise<void> {
    // The busy mark is also the guard against a second press. After a successful save it stays on
    // until the page is replaced.
    if (saveKey.hasAttribute("aria-busy")) return;
    saveKey.setAttribute("aria-busy", "true");
    try {
      // A text returned here is the reason not to go on; it is thrown so that it appears like any
      // other failure.
      const refusal = korvuShell()?.finishFirst?.();
      if (refusal) throw new Error(refusal);
      const settings = settingsIn(fields, shell.settings);
      // Asked before `shell.save`, so a "no" leaves the stored settings as they were and the form
      // open.
      if (settings.mode !== "till" && !(await mayStopBeingTill(shell.plugins.KorvuAgent))) {
        saveKey.removeAttribute("aria-busy");
        return;
      }
      shell.save(settings);
      // Awaited, because replacing the page would cut off the calls to the agent that are still to
      // come.
      await applyMode(shell, till);
      location.replace(shell.settings.mode === "cloud" ? "/" : screenAddress(shell.settings));
    } catch (error) {
      body.appendChild(messageLine(failureText(error))).scrollIntoView();
      saveKey.removeAttribute("aria-busy");
    }
  }

  const keys = actions(button("Cancel", onCancel), saveKey);
  return element("div", "shell-sheet", heading("Device settings"), body, keys);
}

/**
 * The agents are joined here with commas, and `settingsIn` splits and trims them again, so an
 * untouched field does not count as typed.
 */
function fieldsOf(settings: ShellSettings) {
  return {
    mode: selectField(modeLabels, settings.mode),
    store: textField({ value: settings.store }),
    agents: textField({ value: settings.agents.join(", ") }),
    screen: selectField(screenLabels, settings.screen),
    query: textField({ value: settings.query }),
    kiosk: checkbox({ checked: settings.kiosk }),
    autostart: checkbox({ checked: settings.autostart }),
  };
}

function rowsOf({ plugins, found }: Shell, fields: Fields, till: TillSection): HTMLElement[] {
  // Taken once, while the form is built: agents found later do not appear in the open form.
  const agents = [...found.values()].map(
    ({ device, role, hp, store }) => `${device} (${role}) ${hp} · ${store}`,
  );
  return [
    labelled(
      "Connection",
      fields.mode,
      "Cloud: sign in with the store code from HQ; works offline and syncs when back online",
    ),
    labelled("Store id", fields.store, "Blank = adopt the only store found on this network"),
    till.section,
    labelled("Agents", fields.agents, "host:port, comma separated — used with discovery"),
    labelled("Screen", fields.screen),
    labelled("Options", fields.query, "e.g. stations=make,oven"),
    element(
      "div",
      "",
      checkRow("Kiosk mode (full screen, hide system bars)", fields.kiosk),
      checkRow("Start on boot", fields.autostart),
    ),
    pinningSection(plugins.KorvuDevice),
    note(agents.length > 0 ? `Found: ${agents.join("; ")}` : "No agents discovered yet"),
  ];
}

/**
 * Turns the fields into settings and settles store and agents against each other, since an edit to
 * one can make the other stale.
 */
function settingsIn(fields: Fields, before: ShellSettings): Omit<ShellSettings, "cloud"> {
  const store = fields.store.value.trim();
  const agents = fields.agents.value
    .split(",")
    .map((address) => address.trim())
    .filter(Boolean);
  // A store stays adopted only while its field is unchanged; typing another makes it the person's
  // own choice.
  const adopted = before.adopted && store === before.store;
  const { homeStore } = keptHome(before);
  // Whatever somebody types, an address or another store, says where this screen belongs: the other is set aside.
  const areAgentsTyped = String(agents) !== String(before.agents);
  // With home store "s1", typing "s2" and leaving the agents alone empties the agents. Without a
  // known home store, or with agents typed as well, they stay.
  const isOtherStore = store !== "" && store !== before.store && homeStore !== "" && store !== homeStore;
  const setAside = adopted && agents.length > 0 && areAgentsTyped;
  return {
    mode: modes.find((mode) => mode === fields.mode.value) ?? "agent",
    store: setAside ? "" : store,
    adopted: adopted && !setAside,
    agents: isOtherStore && !areAgentsTyped ? [] : agents,
    screen: screens.find((screen) => screen === fields.screen.value) ?? "/",
    query: fields.query.value.trim().replace(/^\?/, ""),
    kiosk: fields.kiosk.checked,
    autostart: fields.autostart.checked,
  };
}

/**
 * Reads the mode from the shell, so it must run after `shell.save`. Without the plugin there is no
 * agent to change.
 */
async function applyMode({ settings, plugins }: Shell, till: TillSection): Promise<void> {
  const agent = plugins.KorvuAgent;
  if (!agent) return;
  if (settings.mode === "till") {
    // The patch is built before the call, so a wrong printers' text throws before the agent is
    // given anything. The restart comes after the new settings are in.
    await agent.setSettings({ mode: "till", ...till.patch() });
    await restartAgent(agent);
  } else if (settings.mode === "agent") {
    // Not wrapped in `optional` as in cloud mode: a failure here goes to the form and keeps the
    // page from being replaced.
    await retireAgent(agent);
  } else {
    // Cloud mode holds whatever the native layer says.
    await optional(() => retireAgent(agent));
  }
}
