// Setting up by the web till's set-up link.
import { defaultCloud } from "#native/build-settings.ts";
import {
  actions,
  button,
  type Content,
  element,
  heading,
  labelled,
  messageLine,
  onEnter,
  textField,
} from "../elements.ts";
import { followSetupLink } from "./outcomes.ts";
import type { Setup } from "./setup.ts";
import { setupLink } from "./setup-input.ts";

/**
 * Serves both as the empty field's placeholder and in the message for a link that is not accepted.
 */
const example = `${defaultCloud}/till/s/…`;

export function linkStep(setup: Setup): Content[] {
  const field = textField({ type: "url", placeholder: example });
  const message = messageLine();
  const next = button("Open the link", open, "btn-primary");

  function open(): void {
    // Only a URL that setupLink returns gets further. followSetupLink then saves its origin as
    // this device's cloud and replaces the page with its full address.
    const link = setupLink(field.value);
    if (link) void followSetupLink(setup, link);
    else
      message.textContent = `That is not a Korvu set-up link. It starts with https:// and has /till/ in it, e.g. ${example}`;
  }

  // A complaint about the old text goes as soon as the text changes.
  field.addEventListener("input", () => {
    message.textContent = "";
  });
  onEnter(field, next);

  return [
    heading("Open a set-up link"),
    element(
      "p",
      "muted",
      "Paste or type the set-up link from HQ (your store → Web till → Set-up link). To scan its QR code with this device instead, go Back, then Enter a set-up code → Scan the QR code.",
    ),
    labelled("Set-up link", field),
    message,
    actions(
      button("Back", () => setup.show({ name: "home" })),
      next,
    ),
  ];
}
