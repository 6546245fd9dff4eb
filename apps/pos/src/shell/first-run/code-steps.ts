// Setting up by a code from head office. One that links a till is confirmed by the store's name first;
// any other goes to the web till, which checks it itself.
import { cloudBase } from "../addresses.ts";
import {
  actions,
  button,
  type Content,
  choice,
  element,
  heading,
  labelled,
  messageLine,
  onEnter,
  textField,
} from "../elements.ts";
import { type Claim, lookupClaim } from "./claim-lookup.ts";
import { followSetupLink, linkToStore, toWebTill } from "./outcomes.ts";
import { canScanQr, scanQr } from "./scan-qr.ts";
import type { Setup } from "./setup.ts";
import { isWholeCode, normCode, setupLink } from "./setup-input.ts";

/**
 * Typing, Enter and a scan all lead to submit, while refresh brings the field, button and message
 * in line with checking and the text.
 */
export function codeStep(setup: Setup, placeholder = "ABCD-2345"): Content[] {
  const { shell, show } = setup;
  // Taken while the step is built, as show makes a new signal for each step: asked for after the
  // lookup, it would be the next step's and not aborted.
  const left = setup.leaving();
  const field = textField({ maxLength: 9, placeholder, autocapitalize: "characters" });
  const message = messageLine();
  const next = button("Continue", submit, "btn-primary");
  let checking = false;

  function refresh(text = ""): void {
    field.value = normCode(field.value);
    next.disabled = checking || !isWholeCode(field.value);
    next.textContent = checking ? "Checking…" : "Continue";
    message.textContent = text;
  }

  async function submit(): Promise<void> {
    const code = field.value;
    // Set before refresh, which then disables the button. Enter only clicks that button, so it
    // cannot start a second lookup either.
    checking = true;
    refresh();
    const lookup = await lookupClaim(shell, code);
    checking = false;
    // Whoever pressed Back during the lookup stays where they went, and the answer is dropped.
    if (left.aborted) return;
    if (lookup.kind === "linking") show({ name: "confirm", claim: lookup.claim });
    else if (lookup.kind === "offline")
      refresh("Can't reach Korvu. Check this device's Wi-Fi or mobile data, then try again.");
    else await toWebTill(setup, `${cloudBase(shell.settings)}/till/?code=${encodeURIComponent(code)}`);
  }

  // A link is tried first, as it carries its own cloud; a bare code takes the same path as a typed
  // one.
  function takeScanned(text: string): void {
    const link = setupLink(text);
    if (link) void followSetupLink(setup, link);
    else if (!isWholeCode(text)) refresh("That QR code isn't a Korvu set-up code.");
    else {
      field.value = normCode(text);
      // Called directly, since next may still be disabled for the empty field: a value set by
      // script fires no input event.
      void submit();
    }
  }

  function scan(): void {
    refresh();
    void scanQr(takeScanned);
  }

  field.classList.add("shell-code");
  field.addEventListener("input", () => refresh());
  onEnter(field, next);
  refresh();

  return [
    heading("Enter the set-up code"),
    element(
      "p",
      "muted",
      "From Korvu HQ: your store → Web till (set-up code) or Connect a till. Codes from HQ work once and last a day.",
    ),
    canScanQr() &&
      choice(
        "Scan the QR code",
        "Point the camera at the QR code in HQ (Connect a till, or Web till).",
        scan,
        "shell-main",
      ),
    labelled("Set-up code", field),
    message,
    actions(
      button("Back", () => show({ name: "home" })),
      next,
    ),
  ];
}

/**
 * Nothing is saved until Yes is pressed. Back builds the code step anew, with an empty field. A
 * claim without a name is headed by its store id.
 */
export function confirmStep(setup: Setup, claim: Claim): Content[] {
  // An empty brand leaves no separator behind: brand "Roma" and store "s1" read "Roma · store s1",
  // no brand just "store s1".
  const brand = claim.brand && `${claim.brand} · `;
  return [
    heading("Link this device to"),
    element("p", "shell-store", claim.name || claim.store),
    element(
      "p",
      "muted",
      `${brand}store ${claim.store}. This device becomes the store's till and keeps its sales here, also with no internet.`,
    ),
    claim.replaces &&
      element(
        "p",
        "shell-warning",
        "This store already has a linked till. To add another device to a store that is running, go back and choose Connect to a till on this network. Continue only if this device replaces the store's first till.",
      ),
    actions(
      button("Back", () => setup.show({ name: "code" })),
      button("Yes, link it", () => linkToStore(setup, claim), "btn-primary"),
    ),
  ];
}
