// What the head of the device menu says of this device.
import { type AgentStatus, type DeviceRole, dotted, ownEntry, translate } from "#core";

/**
 * A function, so the words are translated at each call and not once when the module loads.
 */
const roleLabels = (): Record<DeviceRole, string> => ({
  till: translate("Till"),
  kds: translate("Kitchen screen"),
  board: translate("Menu board"),
  handheld: translate("Handheld"),
  server: translate("Store server"),
});

const platformLabels = (): Record<string, string> => ({
  windows: translate("Windows"),
  linux: translate("Linux"),
  android: translate("Android"),
  ios: "iPad",
  darwin: "macOS",
});

export interface DeviceFacts {
  /** The agent's, not this screen's. */
  device: string;
  /**
   * Null leaves the purpose empty, so purposeLine has only the store to show.
   */
  role: DeviceRole | null;
  status: AgentStatus;
  /** The agent's address, where it runs on another device. */
  remoteTill: string | null;
}

/**
 * Another device's address goes before the role, since such a screen is described by the till it
 * uses. A role without a label is shown as it was sent.
 */
export function purposeLine({ device, role, status: { store }, remoteTill }: DeviceFacts): string {
  const purpose = remoteTill
    ? translate("Uses till {device} ({remoteTill})", { device, remoteTill })
    : role && (ownEntry(roleLabels(), role) ?? role);
  return (purpose ?? "") + (store ? translate(" · store {store}", { store }) : "");
}

/**
 * A platform without a label is shown under the agent's own word for it. Without `app` in the
 * status there is no version to show, and the tag says development build.
 */
export function versionTag({ app }: AgentStatus): string {
  const version = app
    ? dotted(app.version, ownEntry(platformLabels(), app.platform) ?? app.platform)
    : translate("(development build)");
  return translate("Korvu Till {x}", { x: version });
}

/**
 * A missing and an empty address list read the same. For a remote till the name in its status is
 * preferred, with `device` as the fallback.
 */
export function networkLine({ device, status, remoteTill }: DeviceFacts): string {
  if (!status.lan?.length) return translate("Not on a store network (no Wi-Fi or cable)");
  return translate("{x} on the network: {x2}", {
    x: remoteTill ? translate("Till {device}", { device: status.device ?? device }) : translate("This till"),
    x2: status.lan.join(", "),
  });
}

/** None on a screen of another device's agent: they can only be mended there. */
export function deviceWarnings({ status, remoteTill }: DeviceFacts): string[] {
  if (remoteTill) return [];
  // An undefined warning becomes an empty list and drops out, so the order stays: terminal first,
  // then head office.
  return [terminalWarning(status), refusalWarning(status)].flatMap((warning) => warning ?? []);
}

/**
 * An error hides the plain http warning, as a terminal that is not used needs no advice on its
 * link. No terminal, or a link other than "plain", gives no warning.
 */
function terminalWarning({ card_terminal }: AgentStatus): string | undefined {
  if (card_terminal?.error) return translate("Card terminal not used: {why}", { why: card_terminal.error });
  if (card_terminal?.link !== "plain") return undefined;
  return translate(
    "The card terminal answers over plain http on the store network, so its approvals cannot be told from forged ones. Ask the terminal provider for https (with its certificate fingerprint in this till's settings) or a bridge on this till; until then check card payments against the bank.",
  );
}

/**
 * The reason is compared as exact text. If the agent words it differently, the advice to pair
 * again is lost and the bare reason is shown instead.
 */
function refusalWarning({ cloud_refused: why }: AgentStatus): string | undefined {
  if (!why) return undefined;
  return why === "certificate not signed by the store"
    ? translate(
        "Head office refuses this till: another till has since been set up as this store's first till. Pair this till with the main till again.",
      )
    : translate("Head office refuses this till: {why}", { why });
}
