// The set-up's first step: the three ways to connect a device to its restaurant.
import { button, type Content, choice, element, heading, messageLine, note } from "../elements.ts";
import type { Setup } from "./setup.ts";

/**
 * Also names the dialog around the steps.
 */
export const setupTitle = "Set up this till";

/**
 * Shown as plain text in the note, not as a link.
 */
const vendorSite = "korvu.example";

/**
 * Each choice only shows the next step; nothing is saved here. failure is what saveThenRestart
 * caught when an outcome could not be saved, and without it the message line stays empty. Cancel
 * is drawn only for a set-up that somebody asked for, and loads the start page anew instead of
 * closing the layer.
 */
export function homeStep({ asked, show, leaveForSettings }: Setup, failure?: string): Content[] {
  return [
    heading(setupTitle, "h1"),
    element("p", "muted", "Connect this device to your restaurant. It takes about a minute."),
    messageLine(failure),
    choice(
      "Enter a set-up code",
      "Your manager makes one in Korvu HQ: the store page, Web till or Connect a till. It looks like ABCD-2345.",
      () => show({ name: "code" }),
      "btn-primary",
    ),
    choice(
      "Open a set-up link",
      "Paste the set-up link from HQ (Web till → Set-up link) that your manager sent you.",
      () => show({ name: "link" }),
    ),
    choice(
      "Connect to a till on this network",
      "Add this device to a Korvu till that is already running in the shop, on the same Wi-Fi.",
      () => show({ name: "lan" }),
    ),
    note(
      `Don't have a code? Ask your manager or head office for one. Korvu Till is for restaurants that use Korvu (${vendorSite}).`,
    ),
    element(
      "footer",
      "shell-links",
      button("Device settings", leaveForSettings, "btn-ghost"),
      asked && button("Cancel", () => location.replace("/"), "btn-ghost"),
    ),
  ];
}
