// The panel's section for a till: the settings of the store agent on this device.
import { defaultCloud } from "#native/build-settings.ts";
import { type AgentPlugin, type AgentSettings, optional } from "#native/plugins.ts";
import { socketForm } from "../addresses.ts";
import { element, fill, labelled, note, textField } from "../elements.ts";
import { mergePrinters, parsePrinters, printersText } from "./printers-text.ts";

/**
 * The section can be placed in the form at once, but `patch` must be called at the time of saving,
 * as its result depends on what has been read and typed by then.
 */
export interface TillSection {
  section: HTMLElement;
  /** Empty while the agent's settings could not be read. Throws when the printers' text is wrong. */
  patch(): AgentSettings;
}

type TillFields = ReturnType<typeof fieldsOf>;

/**
 * Reads the agent's settings in the background and then fills the section. Without an agent it
 * stays empty, and so does the patch.
 */
export function createTillSection(agent: AgentPlugin | undefined): TillSection {
  const section = element("div", "stack shell-till");
  // Stands until the fields exist, so a save before then changes none of the agent's own settings
  // through blank fields.
  let patch = (): AgentSettings => ({});
  if (agent) {
    void optional(async () => {
      const stored = (await agent.getSettings()) ?? {};
      const fields = fieldsOf(stored);
      fill(section, ...rowsOf(fields));
      patch = () => patchOf(fields, stored);
    });
  }
  // Looks `patch` up at each call. Handing out the variable itself would fix it to the empty one
  // above.
  return { section, patch: () => patch() };
}

/**
 * A `cloud` that was never set shows the default address, while null shows an empty field.
 */
function fieldsOf({ device, cloud, createStore, printers }: AgentSettings) {
  // Null is a link that someone cleared, and must not come back with the next save.
  const cloudUrl = cloud === null ? "" : cloud?.url || socketForm(defaultCloud);
  return {
    device: textField({ value: device ?? "" }),
    cloud: textField({ value: cloudUrl }),
    claim: textField({ value: cloud?.claim ?? "" }),
    newStore: textField({ value: createStore?.store ?? "" }),
    printers: textField({ defaultValue: printersText(printers ?? []) }),
  };
}

function rowsOf(fields: TillFields): HTMLElement[] {
  return [
    note(
      "Till mode: sales are saved on this device first and shared with the store's other devices directly. It keeps trading with no server and no internet.",
    ),
    labelled("Device name", fields.device, "Lowercase letters, digits and dashes, unique in the store"),
    labelled("Korvu cloud", fields.cloud, "Optional: online orders, HQ menus and reports"),
    labelled(
      "Store code from HQ",
      fields.claim,
      "Only on the first device of a new store (HQ → store → Connect a till)",
    ),
    labelled(
      "New store id",
      fields.newStore,
      "Only on the first device of a new store; other devices join with a code from that till",
    ),
    labelled(
      "Network printers",
      fields.printers,
      'One per printer, separated by ";": IP address, then stations and/or "receipt". e.g. 192.168.1.50 make,oven,fryer; 192.168.1.51 bar receipt',
    ),
  ];
}

/**
 * A blank device name is left out of the patch, but a blank cloud or new store is sent as null.
 * The store code travels inside `cloud`, so it is dropped when the address is blank.
 */
function patchOf(fields: TillFields, stored: AgentSettings): AgentSettings {
  const device = fields.device.value.trim().toLowerCase();
  const url = fields.cloud.value.trim();
  const claim = fields.claim.value.trim();
  const store = fields.newStore.value.trim();
  const patch: AgentSettings = {
    ...(device && { device }),
    cloud: url ? { url, ...(claim && { claim }) } : null,
    createStore: store ? { store } : null,
  };
  // The text was put in as `defaultValue`, so the field itself tells whether it was edited.
  // Untouched printers are not sent at all.
  if (fields.printers.value === fields.printers.defaultValue) return patch;

  const typed = parsePrinters(fields.printers.value);
  // A string is the parser's message, and throwing it carries it through `applyMode` to the form.
  if (typeof typed === "string") throw new Error(typed);
  // Clearing the text gives an empty typed list: the network printers go, and those without a host
  // stay.
  return { ...patch, printers: mergePrinters(stored.printers ?? [], typed) };
}
